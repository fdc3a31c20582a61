import type { AiMessage } from '../aiMessage';
import { parseMarkdownText } from './markdownText';
import { drawsPicture, parseMessageContent } from './messageSegments';

/** A message as a screen reader says it: without its marks and addresses, and with the names of its pictures. */
export function spokenMessage({ text, images = [], videos = [] }: AiMessage): string {
  const segments = parseMessageContent(text);
  const pictures = images.filter(({ url }) => !drawsPicture(segments, url));
  return [
    ...segments.map((segment) =>
      segment.type === 'image'
        ? segment.alt || '图片'
        : parseMarkdownText(segment.text)
            .map((run) => run.text)
            .join('')
            .trim(),
    ),
    ...pictures.map(({ alt }) => alt || '图片'),
    ...videos.map(({ title }) => title),
  ]
    .filter(Boolean)
    .join('\n');
}
