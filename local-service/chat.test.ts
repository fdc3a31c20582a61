/*
 * Talks to the stylist as the app does and checks both the streamed answer and what the
 * conversation keeps of it. `openConversation` opens an account with one session; its `ask` sends
 * a question and takes the stream apart into events and text, and `readTurns` reads the kept turns
 * back. The tests run side by side on one service, so each has accounts of its own and must not
 * change anything that all accounts share.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

/**
 * An event is either a piece of the answer, with type and data, or the report of a failure, with a
 * message. The data is a string for text (1001) and an object for a picture (1003).
 */
interface Event {
  eventType?: number;
  eventData?: string | Record<string, string>;
  message?: string;
}

/** Opens an account with a conversation, and gives what the stylist answers there. */
async function openConversation(phone: string, seed?: 'demo') {
  const { call, accessToken } = await service.openAccount(phone, seed);
  const { sessionId } = (await call('POST', '/aigc/session')).data;

  async function ask(question: string, session = sessionId, onceBegun?: () => Promise<unknown>) {
    // Uses `fetch` directly because the reply is a stream of events and has to be read as text.
    const response = await fetch(`${service.url}/api/v1/aigc/chat`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` },
      body: JSON.stringify({ question, sessionId: session }),
    });
    // `fetch` resolves once the headers are there, so this runs while the answer may still be
    // under way. It has to come before the body is read, which waits for the end.
    await onceBegun?.();
    // A blank line ends each event, so the split leaves an empty piece at the end, which the
    // filter removes.
    const lines = (await response.text()).split('\n\n').filter(Boolean);
    const done = lines.at(-1) === 'data:[DONE]';
    // The end mark is not JSON and must be cut off before parsing. Without it the last event stays
    // in, which is how the report of a failure is seen. The 5 is the length of `data:`.
    const events: Event[] = lines.slice(0, done ? -1 : undefined).map((line) => JSON.parse(line.slice(5)));
    const text = events.map(({ eventType, eventData }) => (eventType === 1001 ? eventData : '')).join('');
    return { done, events, text };
  }
  const readTurns = async () => (await call('GET', `/aigc/session/${sessionId}`)).data;
  return { call, sessionId, ask, readTurns };
}

test.concurrent('an answer names the user’s own garments, shows them worn, and is kept', async () => {
  const { call, ask, readTurns } = await openConversation('13600000001', 'demo');
  const question = '今天适合穿什么？';
  const { done, events, text } = await ask(question);
  expect(done).toBe(true);
  expect(events.length).toBeGreaterThan(20);

  const names = [...text.matchAll(/\*\*(.+?)\*\*，?/g)].map(([, name]) => name);
  const { records } = (await call('POST', '/wardrobe_new/garments/page', { pageSize: 100 })).data;
  const owned = records.map(({ name }: { name: string }) => name);
  // Bold text need not be a garment, so only names found in the wardrobe count.
  expect(names.filter((name) => owned.includes(name)).length).toBeGreaterThanOrEqual(4);

  const picture = events.at(-1);
  expect(picture).toEqual({ eventType: 1003, eventData: { imageUrl1: expect.any(String) } });
  // `Object` makes an empty object of a missing picture and spares the check whether the data is a
  // string.
  const { imageUrl1 } = Object(picture?.eventData);
  expect((await fetch(imageUrl1)).headers.get('Content-Type')).toBe('image/jpeg');
  // The kept answer is the streamed text, a blank line and the picture as a Markdown image, so
  // both survive when the conversation is read again.
  expect(await readTurns()).toEqual([
    { type: 'USER', content: question },
    { type: 'ASSISTANT', content: `${text}\n\n![穿搭效果图](${imageUrl1})` },
  ]);
  expect((await ask(question)).text).not.toBe(text);
});

test.concurrent('answers fit their questions', async () => {
  const { call, ask } = await openConversation('13600000002', 'demo');
  // With the `s` flag a dot also matches line breaks, so a pattern can span a whole list. No
  // pattern has the `m` flag, so `^` and `$` mean the start and end of the entire answer. The
  // negative lookaheads reject a word anywhere later: wool or a coat in summer, or a hooded
  // garment counted as a hat.
  const cases: [question: string, answer: RegExp][] = [
    ['28度穿什么', /28℃，有点热.*重磅纯棉白T恤/s],
    ['推荐一个去海边旅游穿搭', /海边度假.*墨镜/s],
    ['约会穿搭搭配什么配饰最合适', /约会.*淡水珍珠项链/s],
    ['怎么穿显瘦？', /显瘦显高.*腰线/s],
    ['蓝色怎么搭配', /^蓝色和白色、卡其色最合拍/],
    ['白衬衫怎么搭', /「白色府绸衬衫」.*http:\S+\/poplin-shirt\.png\?sign=\w+\n/s],
    ['我有几件衣服？', /一共有 \*\*\d+ 件\*\*衣物.*上装：\*\*\d+ 件/s],
    ['白色的衬衫有哪些', /\*\*1 件\*\*白色衬衫：\n\n- \*\*白色府绸衬衫\*\*$/],
    ['黑色裙子有几条', /还没有黑色裙子/],
    ['我有几顶帽子', /^你有 \*\*\d 顶\*\*帽子(?!.*连帽)/s],
    ['蓝色的有哪些', /件\*\*蓝色的衣物：/],
    ['推荐一双鞋', /^你的「.*鞋」很好搭/],
    ['夏天穿什么', /^夏天(?!.*(羊绒|大衣|毛衣|围巾))/s],
    ['冬天怎么穿', /^冬天.*外套：/s],
    ['零下5度穿什么', /^-5℃，天很冷/],
    ['红色旗袍怎么搭', /^你的衣橱里还没有红色旗袍/],
    ['我有风衣吗', /^你有 \*\*\d 件\*\*风衣/],
    ['今天天气怎么样', /^\S+今天.*℃[^\n]*$/],
    ['明天上班穿什么', /^\S+明天\S+℃/],
    ['你是谁', /^我是你的 AI 搭配师/],
    ['明天股票会涨吗', /没听懂/],
    ['毛衣怎么洗', /没听懂/],
  ];
  const answers = cases.map(async ([question, answer]) => {
    // Each question gets a new session, so that all of them can be asked at once.
    const { sessionId } = (await call('POST', '/aigc/session')).data;
    expect((await ask(question, sessionId)).text).toMatch(answer);
  });
  await Promise.all(answers);

  const advise = async () =>
    (await call('POST', '/aigc/session/clothes-advice', { temp: '26', text: '小雨天' })).data;
  const advice = await advise();
  expect(advice).toMatch(/^26℃，小雨，.*带伞.*「.+」/);
  const { records } = (await call('POST', '/wardrobe_new/garments/page', { pageSize: 100 })).data;
  // The advice puts garment names in 「」, and searching with these brackets avoids a name that is
  // merely part of a longer one.
  const garment = records.find(({ name }: { name: string }) => advice.includes(`「${name}」`));
  await call('PUT', '/wardrobe_new/garments', { id: garment.id, name: '' });
  // A garment without a name is called by its kind, so the advice never shows empty brackets here.
  expect(await advise()).toContain('「上装」');
});

test.concurrent('a stopped answer ends, and what was said is kept', async () => {
  const { call, sessionId, ask, readTurns } = await openConversation('13600000003');
  const stop = () => call('POST', `/aigc/chat/stop?sessionId=${sessionId}`);
  // Stopping when nothing is being said is no error.
  expect(await stop()).toMatchObject({ status: 200 });

  // The session is passed only to reach the third parameter; it is the default anyway.
  const { text, done } = await ask('长文测试', sessionId, async () => {
    expect(await stop()).toMatchObject({ status: 200 });
  });
  // A stopped answer still closes with the end mark, unlike a failed one. Its short text shows
  // that the stop took effect.
  expect(done).toBe(true);
  expect(text.length).toBeLessThan(2000);
  // Turn 0 is the question and turn 1 the answer, which must hold exactly the text that was sent
  // before the stop.
  expect((await readTurns())[1].content).toBe(text);
});

test.concurrent('an answer that goes wrong says so after its first words', async () => {
  const { ask } = await openConversation('13600000004');
  const { events, text, done } = await ask('失败测试');
  expect(text).toBe('让我想一想，');
  // The first words have already gone out with the response's status, so the failure can only be
  // told as an event. No end mark follows it.
  expect(events.at(-1)).toMatchObject({ code: 500, message: '搭配师开小差了，请稍后再问' });
  expect(done).toBe(false);
});

test.concurrent('a video is there when the conversation is read again', async () => {
  const { ask, readTurns } = await openConversation('13600000005');
  const photo = `${service.url}/media/demo/user/face.jpg`;
  const question = `帮我生成视频：prompt：'',fileUrl：'${photo}',ratio:'9:16',duration:'10s'`;
  const { text } = await ask(question);
  expect(text).toContain('视频正在生成中');
  // This first reading must come before the next one: it expects turns without `params`, and only
  // the second reading has to bring the video's address.
  expect(await readTurns()).toEqual([
    { type: 'USER', content: question },
    { type: 'ASSISTANT', content: text },
  ]);
  const { VIDEO_URL } = (await readTurns())[1].params;
  expect((await fetch(VIDEO_URL)).headers.get('Content-Type')).toMatch(/^video/);
});

test.concurrent('a picture question puts the person of a try-on into the scene', async () => {
  const { call, ask } = await openConversation('13600000006', 'demo');
  const [scene] = (await call('GET', '/ai/scene')).data;
  const [{ outputUrls }] = (await call('GET', '/ai/tasks?taskType=TRYON')).data.items;
  // A picture question travels as JSON inside the ordinary question text. The main picture is a
  // try-on result of the demonstration account, the reference is a scene.
  const question = { mainImageUrl: outputUrls[0], refImageUrl: scene.url, prompt: '站在门口' };
  const { events } = await ask(JSON.stringify(question));
  const { imageUrl1 } = Object(events.at(-1)?.eventData);
  expect((await fetch(imageUrl1)).headers.get('Content-Type')).toBe('image/jpeg');

  // A scene is no try-on result, so it is refused as the main picture. The refusal is an ordinary
  // reply with a status, not a stream, so `call` can read it.
  const gone = await call('POST', '/aigc/chat', {
    question: JSON.stringify({ ...question, mainImageUrl: scene.url }),
    sessionId: (await call('POST', '/aigc/session')).data.sessionId,
  });
  expect(gone).toMatchObject({ status: 400, message: '参考图片已失效，请重新选择' });
});

test.concurrent('the history has the conversations that began, by time, and nobody else’s', async () => {
  const { call, sessionId } = await openConversation('13600000007', 'demo');
  const { data } = await call('GET', '/aigc/session/history');
  // The order of the keys is checked too, since the groups run from the newest to the oldest.
  expect(Object.keys(data)).toEqual(['当天', '最近30天', '最近1年', '更早']);
  const [today] = data.当天;
  expect(today).toEqual({
    sessionId: expect.any(String),
    title: '今天适合穿什么？',
    updateTime: expect.any(String),
  });

  await call('PUT', `/aigc/session?sessionId=${today.sessionId}&title=${encodeURIComponent('上班穿什么')}`);
  // Exactly one entry may be listed for today, so the session opened above, in which nothing was
  // asked, must not appear.
  expect((await call('GET', '/aigc/session/history')).data.当天).toMatchObject([{ title: '上班穿什么' }]);
  const other = await openConversation('13600000008');
  expect(await other.call('GET', `/aigc/session/${sessionId}`)).toMatchObject({ status: 404 });
  await call('DELETE', `/aigc/session?sessionId=${today.sessionId}`);
  // A group that has lost its last conversation is left out, not given as an empty list.
  expect((await call('GET', '/aigc/session/history')).data.当天).toBeUndefined();
});
