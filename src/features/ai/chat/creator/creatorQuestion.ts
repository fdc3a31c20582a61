// A request for a picture or a video travels as the text of a question, and is read back from it to be drawn.

export type CreatorKind = 'picture' | 'video';
export const CREATOR_NAMES: Record<CreatorKind, string> = { picture: 'AI生图', video: '生成视频' };

export const VIDEO_QUESTION_PREFIX = '帮我生成视频';
export const DEFAULT_PICTURE_PROMPT =
  '请将空白背景的人物照片，无缝融合到风景照片，效果绝对自然，比例绝对真实。禁止修改用户穿搭和五官';

export interface PictureCreatorPayload {
  mainImageUrl: string;
  /** The scene to put the person into. */
  refImageUrl?: string;
  prompt: string;
}

export interface VideoCreatorPayload {
  type: 'video';
  mainImageUrl?: string;
  refImageUrl?: string;
  ratio: string;
  duration: string;
  scene?: string;
  prompt: string;
}

export const normalizeAigcReferenceImageUrl = (address: string) => address.trim().replace(/\?.*/s, '');

export const formatImageCreatorQuestion = ({ mainImageUrl, refImageUrl, prompt }: PictureCreatorPayload) =>
  JSON.stringify({
    mainImageUrl: normalizeAigcReferenceImageUrl(mainImageUrl),
    refImageUrl: refImageUrl ? normalizeAigcReferenceImageUrl(refImageUrl) : undefined,
    prompt: prompt.trim() || DEFAULT_PICTURE_PROMPT,
  });

export function formatVideoCreatorQuestion(
  video: Record<'fileUrl' | 'prompt' | 'ratio' | 'duration', string>,
) {
  const prompt = video.prompt.trim().replaceAll("'", '’');
  const fileUrl = normalizeAigcReferenceImageUrl(video.fileUrl).replaceAll("'", '%27');
  return `${VIDEO_QUESTION_PREFIX}：prompt：'${prompt}',fileUrl：'${fileUrl}',ratio:'${video.ratio}',duration:'${video.duration}'`;
}

export function parseImageCreatorQuestionPayload(text: string): PictureCreatorPayload | undefined {
  const { type, mainImageUrl, refImageUrl, prompt } = readTextFields(text);
  if (type === 'video' || mainImageUrl === undefined || prompt === undefined) return undefined;
  return { mainImageUrl, refImageUrl, prompt };
}

export const parseVideoCreatorQuestionPayload = (text: string) =>
  parseVideoCreatorJsonPayload(text) ?? parseVideoCreatorTextPayload(text);

export const parseCreatorQuestion = (text: string) =>
  parseImageCreatorQuestionPayload(text) ?? parseVideoCreatorQuestionPayload(text);

/** What was typed for a picture or a video, or else the creator's name. Undefined for any other question. */
export function nameCreatorQuestion(text: string): string | undefined {
  const payload = parseCreatorQuestion(text);
  if (!payload) return undefined;
  const typed = payload.prompt === DEFAULT_PICTURE_PROMPT ? '' : payload.prompt;
  return typed || CREATOR_NAMES['type' in payload ? 'video' : 'picture'];
}

/** The app doesn't write this form, but stored conversations may hold it. */
function parseVideoCreatorJsonPayload(text: string): VideoCreatorPayload | undefined {
  const { type, mainImageUrl, refImageUrl, ratio, duration, scene, prompt } = readTextFields(text);
  if (type !== 'video' || ratio === undefined || duration === undefined || prompt === undefined) {
    return undefined;
  }
  return { type, mainImageUrl, refImageUrl, ratio, duration, scene, prompt };
}

/** One pattern for the whole line, so that a prompt may itself speak of "duration:". */
const VIDEO_LINE = new RegExp(
  `^${VIDEO_QUESTION_PREFIX}[：:]\\s*${['prompt', 'fileUrl', 'ratio', 'duration']
    .map((name) => `${name}[：:]\\s*'([^']*)'`)
    .join(',\\s*')}`,
);

function parseVideoCreatorTextPayload(text: string): VideoCreatorPayload | undefined {
  const [, prompt = '', mainImageUrl, ratio, duration] =
    text.match(VIDEO_LINE)?.map((value) => value.trim()) ?? [];
  return mainImageUrl && ratio && duration
    ? { type: 'video', mainImageUrl, ratio, duration, prompt }
    : undefined;
}

/** Those fields of a JSON record that are texts. Anything else that was typed has none. */
function readTextFields(text: string): Partial<Record<string, string>> {
  if (!text.trimStart().startsWith('{')) return {};
  try {
    const fields = Object.entries(JSON.parse(text));
    return Object.fromEntries(
      fields.filter((field): field is [string, string] => typeof field[1] === 'string'),
    );
  } catch {
    return {};
  }
}
