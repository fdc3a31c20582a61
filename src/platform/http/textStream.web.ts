/*
 * Posts with fetch and hands on the body chunk by chunk; a failed or aborted read rejects. An
 * answer outside 2xx is read whole and returned as the refusal.
 */
import type { PostTextStream } from './types';

export const postTextStream: PostTextStream = async ({ url, headers, body, signal, onText }) => {
  const response = await fetch(url, { method: 'POST', headers, body, signal });
  const { status } = response;
  if (!response.ok) return { status, refusal: await response.text() };

  const reader = response.body?.getReader();
  // Characters may be cut in two where one piece ends.
  const decoder = new TextDecoder();
  // Without a body there is no reader, and the loop ends at once.
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    onText(decoder.decode(part.value, { stream: true }));
  }
  return { status };
};
