/** Keys are made of offsets, so that they stay the same while the text grows. */
export type MessageSegment =
  { key: string; type: 'text'; text: string } | { key: string; type: 'image'; url: string; alt?: string };

const MARKDOWN_IMAGE_PATTERN = /!\[([^\]]*)\]\(([^\s)]+(?:\?[^)]*)?)\)/g;
/** The extension is looked for after the host: "img.gifs.example" is no picture. */
const BARE_IMAGE_URL_PATTERN =
  /https?:\/\/[^\s<>"'`/]+\/[^\s<>"'`]*?\.(?:png|jpe?g|webp|gif)(?:\?[^\s<>"'`)，。；、!?！？]*)?/gi;
const UNFINISHED_MARKDOWN_IMAGE = /!\[[^\]]*\]\([^)]*$/;
const UNFINISHED_ADDRESS = /https?:\/\/[^\s<>"'`)，。；、！？]*$/i;

/**
 * A message as texts and pictures, at least one segment. While it is `growing`, an address at its end is held
 * back: each further character would be another address to fetch.
 */
export function parseMessageContent(message: string, growing = false): MessageSegment[] {
  const text = growing ? message.replace(UNFINISHED_ADDRESS, '') : message;
  const segments: MessageSegment[] = [];
  let cursor = 0;
  const addText = (part: string) =>
    part && segments.push({ key: `text-${cursor}`, type: 'text', text: part });

  for (const { start, end, ...picture } of findPictures(text)) {
    // The address inside a markdown picture is found as a bare one, too.
    if (start < cursor) continue;
    addText(text.slice(cursor, start));
    segments.push({ key: `image-${start}`, type: 'image', ...picture });
    cursor = end;
  }
  addText(text.slice(cursor).replace(UNFINISHED_MARKDOWN_IMAGE, ''));
  return segments.length > 0 ? segments : [{ key: 'text-0', type: 'text', text: '' }];
}

export const drawsPicture = (segments: MessageSegment[], url: string) =>
  segments.some((segment) => segment.type === 'image' && segment.url === url);

function findPictures(text: string) {
  return [...text.matchAll(MARKDOWN_IMAGE_PATTERN), ...text.matchAll(BARE_IMAGE_URL_PATTERN)]
    .map(({ 0: whole, 1: alt, 2: url = whole, index }) => ({
      start: index,
      end: index + whole.length,
      url,
      ...(alt && { alt }),
    }))
    .sort((a, b) => a.start - b.start);
}
