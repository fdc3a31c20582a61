import { runnerImport } from 'vite';
import { median } from './page.mjs';

const ROUNDS = 200;
/** Characters that an event brings, and characters that a piece of the network brings. */
const EVENT = 4;
const PIECE = 90;

/** An answer as it arrives: in small events, cut wherever the network cuts them. */
function streamOf(length) {
  const event = `data:${JSON.stringify({ eventType: 1001, eventData: '衣'.repeat(EVENT) })}\n\n`;
  const text = `${event.repeat(length / EVENT)}data:[DONE]\n\n`;
  return text.match(new RegExp(`[^]{1,${PIECE}}`, 'g'));
}

function timeReading(createReader, length) {
  const pieces = streamOf(length);
  const times = Array.from({ length: ROUNDS }, () => {
    let characters = 0;
    const start = performance.now();
    const answer = createReader(({ eventData }) => {
      characters += eventData.length;
    });
    for (const piece of pieces) answer.push(piece);
    answer.finish(200);
    if (characters !== length) throw new Error(`${characters} of ${length} characters arrived`);
    return performance.now() - start;
  });
  return median(times);
}

export async function measure() {
  const { module } = await runnerImport('./src/services/api/chatEvents.ts', {
    resolve: { extensions: ['.web.ts', '.ts'] },
  });
  const short = timeReading(module.createChatEventReader, 10_000);
  const long = timeReading(module.createChatEventReader, 40_000);
  return [
    { what: 'reading a streamed answer of 10,000 characters', value: short, unit: 'ms', bar: 50 },
    // Reading everything anew with each piece would take 16 times as long.
    { what: '  of 40,000 characters, times as long', value: long / short, unit: '×', bar: 6 },
  ];
}
