import type { PhotoAlbum } from './types';

const REVOKE_AFTER_MS = 1000;

function download(href: string, filename: string) {
  const link = Object.assign(document.createElement('a'), { href, download: filename, hidden: true });
  document.body.append(link);
  link.click();
  link.remove();
}

/** Safari opens no window once a press has waited for a reply. A link wouldn't tell. */
function openInWindow(url: string) {
  const opened = window.open(url, '_blank');
  if (!opened) throw new Error('浏览器没有打开图片，请允许弹出窗口后重试');
  opened.opener = null;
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
      openInWindow(url);
      return 'web-open';
    }
    const address = URL.createObjectURL(picture);
    download(address, filename);
    setTimeout(() => URL.revokeObjectURL(address), REVOKE_AFTER_MS);
    return 'web-download';
  },
};
