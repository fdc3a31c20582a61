export function servePage(root: string): Promise<{ url: string; folder: string; close: () => Promise<void> }>;
