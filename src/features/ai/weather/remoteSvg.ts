import { sanitizeRemoteSvgXml } from '../../../design/image/remote-drawing/sanitizeRemoteSvgXml';
import { attempt } from '../../../services/http/attempt';

/** A drawing's cleaned text, or nothing when there is none that can be drawn. Asked without the person's token. */
export async function fetchRemoteSvg(address: string): Promise<string | undefined> {
  try {
    const body = await attempt(async (signal) => {
      const response = await fetch(address, { signal });
      return response.ok ? response.text() : '';
    });
    return sanitizeRemoteSvgXml(body);
  } catch {
    return undefined;
  }
}
