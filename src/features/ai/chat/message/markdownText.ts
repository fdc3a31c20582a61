export interface MarkdownRun {
  /** Made of its offset, so that it stays the same while the text grows. */
  key: string;
  text: string;
  bold?: true;
}

const BOLD_TEXT_PATTERN = /\*\*([^*]+)\*\*/g;

/** Headings lose their marks, list items get a bullet, and no more than one line stays empty. */
export const normalizeMarkdownText = (text: string): string =>
  text
    .replace(/^[ \t]*#{1,6}[ \t]+/gm, '')
    .replace(/^[ \t]*[-*][ \t]+/gm, '• ')
    .replace(/\n{3,}/g, '\n\n');

/** Plain and bold runs, at least one. Asterisks whose closing pair is still to come are not shown. */
export function parseMarkdownText(markdown: string): MarkdownRun[] {
  const text = normalizeMarkdownText(markdown);
  const runs: MarkdownRun[] = [];
  let cursor = 0;
  const plainUpTo = (end: number) =>
    runs.push({ key: `text-${cursor}`, text: text.slice(cursor, end).replaceAll('**', '') });

  for (const { 0: span, 1: words = '', index } of text.matchAll(BOLD_TEXT_PATTERN)) {
    if (index > cursor) plainUpTo(index);
    runs.push({ key: `bold-${index}`, text: words, bold: true });
    cursor = index + span.length;
  }
  if (cursor < text.length || runs.length === 0) plainUpTo(text.length);
  return runs;
}
