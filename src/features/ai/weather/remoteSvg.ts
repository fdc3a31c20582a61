import { parse } from 'react-native-svg';
import { attempt } from '../../../services/http/attempt';

/** No icon is longer, and the patterns below needn't search a page that is. */
const MAX_LENGTH = 200_000;

/** Takes out what a phone can't draw: filters, and fonts by name. Colours and shapes stay. */
export const sanitizeRemoteSvgXml = (xml: string) =>
  xml
    .replace(/<(?:filter|fe[a-z]+)(?:\s[^>]*)?\/>/gi, '')
    .replace(/<(filter|fe[a-z]+)[\s>][\s\S]*?<\/\1\s*>/gi, '')
    .replace(/\s(?:filter|font-?family)\s*=\s*(?:"[^"]*"|'[^']*')/gi, '')
    .replace(/\sstyle\s*=\s*(?:"([^"]*)"|'([^']*)')/gi, (attribute, double?: string, single?: string) => {
      const kept = (double ?? single ?? '')
        .split(';')
        .filter((rule) => rule.trim() && !/^\s*[a-z-]*filter\s*:/i.test(rule));
      const quote = attribute.at(-1);
      return kept.length > 0 ? ` style=${quote}${kept.join(';')}${quote}` : '';
    });

/** A drawing's cleaned text, or nothing when there is none that can be drawn. Asked without the person's token. */
export async function fetchRemoteSvg(address: string): Promise<string | undefined> {
  try {
    const body = await attempt(async (signal) => {
      const response = await fetch(address, { signal });
      return response.ok ? response.text() : '';
    });
    if (body.length > MAX_LENGTH || !body.includes('<svg')) return undefined;
    const xml = sanitizeRemoteSvgXml(body);
    // An error page may hold a drawing too.
    return parse(xml)?.tag === 'svg' ? xml : undefined;
  } catch {
    return undefined;
  }
}
