/*
 * Checks the chat stream reader and the wording of refusals on plain strings, without a network.
 * Answers are cut into pieces, pushed through `read` and compared by the events handed on or the
 * error thrown at the end. One test counts the characters searched instead of measuring time, so
 * its result doesn't depend on the machine's speed.
 */
import { describe, expect, it, vi } from 'vitest';
import { type ChatStreamEvent, createChatEventReader, createRefusalError } from './chatEvents';

const said = (eventData: string): ChatStreamEvent => ({ eventType: 1001, eventData });
const line = (event: unknown) => `data:${JSON.stringify(event)}`;

/**
 * Leaves `finish` to the caller, so a test can look at what was delivered before the answer ended.
 * `events` is the live array: finishing may still add the last event to it.
 */
function read(pieces: string[]) {
  const events: ChatStreamEvent[] = [];
  const answer = createChatEventReader((event) => events.push(event));
  for (const piece of pieces) answer.push(piece);
  return { events, finish: () => answer.finish(200) };
}

/** The length of all the texts that `run` searches, splits or parses. */
function countSearchedCharacters(run: () => void) {
  // These methods search the string they are called on, so the text is the mock's context. `exec`
  // and `JSON.parse` get it as their first argument, and `exec` also stands behind a regular
  // expression's `test` and `replace`.
  const methods = ['indexOf', 'lastIndexOf', 'includes', 'split'] as const;
  const onText = methods.map((method) => vi.spyOn(String.prototype, method));
  const givenText = [vi.spyOn(RegExp.prototype, 'exec'), vi.spyOn(JSON, 'parse')];
  run();
  const texts = [
    ...onText.flatMap(({ mock }) => mock.contexts),
    ...givenText.flatMap(({ mock }) => mock.calls.map(([text]) => text)),
  ];
  vi.restoreAllMocks();
  return texts.join('').length;
}

describe('an answer', () => {
  const hat = { eventType: 1003, eventData: { IMAGE_URL: 'http://a/b.png' } };
  it.each([
    {
      form: 'lines that end in CR LF',
      text: `${line(said('你'))}\r\n\r\ndata:[DONE]\r\n`,
      events: [said('你')],
    },
    {
      form: 'no line break at its end',
      text: `${line(said('你'))}\n${line(said('好'))}`,
      events: [said('你'), said('好')],
    },
    {
      form: 'a closing mark without a line break',
      text: `${line(said('你'))}\ndata: [DONE]`,
      events: [said('你')],
    },
    {
      form: 'bare JSON among lines of other kinds',
      text: `event: message\nid: 3\n\n{"eventData":"好"}\n不是\n{"a":1}\n`,
      events: [{ eventData: '好' }],
    },
    {
      form: 'events in envelopes',
      text: `${line({ code: 200, message: '', timestamp: 1, data: hat })}\n`,
      events: [hat],
    },
    {
      form: 'values of the wrong kind',
      text: '{"eventType":"1001","eventData":7}\n{"eventType":1002,"eventData":null}\n',
      events: [{}, { eventType: 1002, eventData: null }],
    },
    { form: 'one event over several lines', text: JSON.stringify(hat, null, 2), events: [hat] },
    { form: 'nothing but the closing mark', text: ': ping\n\ndata:[DONE]\n', events: [] },
  ])('of $form reads the same however it is broken up', ({ text, events }) => {
    for (let size = 1; size <= text.length; size++) {
      // `[^]` matches line breaks too, where `.` would drop them. Five characters at size 2 give
      // pieces of 2, 2 and 1, so every possible size also splits marks such as CR LF and `[DONE]`.
      const answer = read(text.match(new RegExp(`[^]{1,${size}}`, 'g')) ?? []);
      answer.finish();
      // `toEqual` ignores keys that are undefined. That is why `{}` stands for an event whose type
      // and data were both of the wrong kind.
      expect(answer.events).toEqual(events);
    }
  });

  it('hands on each event as soon as its line is complete', () => {
    const text = line(said('你好'));
    // The JSON is whole here, but without a line break the reader can't know that, and holds it
    // back. Below, the break releases it while the next line's `data:{"ev` waits.
    expect(read([text.slice(0, 20), text.slice(20)]).events).toEqual([]);
    expect(read([text.slice(0, 20), `${text.slice(20)}\n${text.slice(0, 9)}`]).events).toEqual([
      said('你好'),
    ]);
  });

  // The record over several lines and the HTML page end in a line break, so no unfinished line
  // remains. They fail only because `finish` parses the whole text, which is kept as long as no
  // event has come.
  it.each([
    {
      text: `${line(said('你'))}\ndata:{"eventType":10`,
      error: { message: '对话响应解析失败', statusCode: 200 },
    },
    { text: '{"ok":true}', error: { message: '对话响应解析失败' } },
    { text: '{"code":401,"data":{"msg":"请登录"}}', error: { message: '请登录', code: 401 } },
    { text: '{"code":500,"message":"太忙了","timestamp":1}\n', error: { message: '太忙了', code: 500 } },
    { text: '{"code":500,"msg":"太忙了"}\n', error: { message: '太忙了', code: 500 } },
    { text: '{\n  "code": 401,\n  "msg": "请登录"\n}\n', error: { message: '请登录', code: 401 } },
    { text: '<html>\n<p>请先登录网络</p>\n</html>\n', error: { message: '对话响应解析失败' } },
  ])('that ends as $text fails', ({ text, error }) => {
    expect(read([text]).finish).toThrow(expect.objectContaining(error));
  });

  it('does work that grows with its length only', () => {
    // One character per piece makes 2039 pieces. `lastIndexOf` sees each once, then `split`,
    // `replace` and `JSON.parse` each see the joined line once: about 4 times the length, well
    // under the limit of 20.
    const pieces = [...line(said('长'.repeat(2000))), '\n'];
    const searched = countSearchedCharacters(() => read(pieces).finish());
    // Guards the count itself: a total below one character per piece would mean that the spies
    // missed the work.
    expect(searched).toBeGreaterThanOrEqual(pieces.length);
    // Searching what came before again with each piece makes it a thousand times the length.
    expect(searched).toBeLessThan(20 * pieces.length);
  });
});

// A blank message counts as missing, so the search moves on to `msg`, `error` and then the nested
// `data`, which also supplies the code 7. Plain text is trimmed and shown, while markup, JSON and
// event lines give way to the general message.
it.each([
  { body: '{"msg":"额度已用完"}', message: '额度已用完' },
  { body: '{"message":" ","data":{"error":"内容不合规","code":7}}', message: '内容不合规', code: 7 },
  { body: ' 服务维护中 ', message: '服务维护中' },
  { body: '', message: '对话请求失败' },
  { body: '{}', message: '对话请求失败' },
  { body: '<!doctype html>\n<p>502', message: '对话请求失败' },
  { body: 'event: error\ndata: {"x":1}', message: '对话请求失败' },
])('words the refusal $body', ({ body, message, code }) => {
  expect(createRefusalError(500, body)).toMatchObject({ message, code, statusCode: 500 });
});
