/*
 * Sorts the results of an event into videos and pictures and adds them to an answer. The key or
 * the file ending makes an address a video, and other web addresses count as pictures.
 * attachResources leaves out pictures that the text draws itself, and addNew drops addresses the
 * answer already holds.
 */
import type { AiMessage } from '../../features/ai/chat/aiMessage';
import { drawsPicture, parseMessageContent } from '../../features/ai/chat/message/messageSegments';

// The service names its results: an address under each key.

const AI_VIDEO_URL_KEY_PATTERN = /^VIDEO_URL(?:_.*)?$/;
/**
 * The ending may be followed by a query or a fragment: a.MP4?s=1 matches, a.mp4.png does not.
 */
const AI_VIDEO_FILE_PATTERN = /\.mp4(?:[?#].*)?$/i;

const isAiHttpUrl = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\//i.test(value.trim());

const isAiVideoResource = (key: string, value: unknown): value is string =>
  isAiHttpUrl(value) && (AI_VIDEO_URL_KEY_PATTERN.test(key) || AI_VIDEO_FILE_PATTERN.test(value.trim()));

export const findVideos = (resources: object = {}) =>
  Object.entries(resources).flatMap(([key, value]) =>
    isAiVideoResource(key, value)
      ? { url: value.trim(), title: key.startsWith('VIDEO_URL') ? '视频生成结果' : key }
      : [],
  );

const findPictures = (resources: object): { url: string; alt?: string }[] =>
  Object.entries(resources).flatMap(([key, value]) => {
    // Pictures are not checked for a file ending, so videos must be ruled out first or they would
    // appear in both lists.
    if (isAiVideoResource(key, value) || !isAiHttpUrl(value)) return [];
    return { url: value.trim(), alt: key.startsWith('imageUrl') ? '穿搭效果图' : undefined };
  });

/** A growing answer with the pictures and videos of an event, each of them once. */
export function attachResources(answer: AiMessage, resources: object): AiMessage {
  const [pictures, videos] = [findPictures(resources), findVideos(resources)];
  // With nothing found the same object goes back, and isPairing stays as it was.
  if (pictures.length + videos.length === 0) return answer;
  const segments = parseMessageContent(answer.text, true);
  return {
    ...answer,
    isPairing: false,
    images: addNew(
      'image',
      answer.images,
      pictures.filter(({ url }) => !drawsPicture(segments, url)),
    ),
    videos: addNew('video', answer.videos, videos),
  };
}

function addNew<Item extends { url: string }>(
  kind: string,
  held: (Item & { key: string })[] = [],
  found: Item[],
) {
  // The copy leaves the earlier message's list unchanged.
  const all = [...held];
  for (const item of found) {
    // The search covers items added in this round too, so an address under two keys is taken once.
    if (all.some(({ url }) => url === item.url)) continue;
    // The growing length tells apart items added within the same millisecond.
    all.push({ ...item, key: `assistant-${kind}-${all.length}-${Date.now()}` });
  }
  return all;
}
