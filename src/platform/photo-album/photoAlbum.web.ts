import type { PhotoAlbum } from './types';

const REVOKE_AFTER_MS = 1000;

function follow(address: string, attributes: Partial<HTMLAnchorElement>) {
  const link = Object.assign(document.createElement('a'), attributes, {
    href: address,
    hidden: true,
    rel: 'noopener noreferrer',
  });
  document.body.append(link);
  link.click();
  link.remove();
}

async function fetchPicture(url: string): Promise<Blob | null> {
  try {
    const response = await fetch(url);
    return response.ok ? await response.blob() : null;
  } catch {
    // Another origin may show its pictures without letting pages read them.
    return null;
  }
}

export const photoAlbum: PhotoAlbum = {
  async save({ url, filename }) {
    if (typeof document === 'undefined') throw new Error('当前环境缺少浏览器下载能力');
    const { protocol } = new URL(url, location.href);
    if (!['http:', 'https:', 'blob:', 'data:'].includes(protocol))
      throw new Error('当前没有可保存的图片地址');

    const picture = await fetchPicture(url);
    if (!picture) {
      follow(url, { target: '_blank' });
      return 'web-open';
    }
    const address = URL.createObjectURL(picture);
    follow(address, { download: filename });
    setTimeout(() => URL.revokeObjectURL(address), REVOKE_AFTER_MS);
    return 'web-download';
  },
};
