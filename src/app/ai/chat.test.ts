/*
 * Runs the chat, history and voice actions against a local test service, with the recorder and its
 * permission replaced. A test opens an app through openChat, plans replies with fault, calls the
 * actions as a screen would, and then looks at the cells, the shown texts or the requests the
 * service recorded. Many tests start actions without awaiting them, because the order in which
 * they overlap is what is being tested.
 */
import { afterEach, expect, test, vi } from 'vitest';
import {
  formatImageCreatorQuestion,
  formatVideoCreatorQuestion,
} from '../../features/ai/chat/creator/creatorQuestion';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { getAigcSessionDetail } from '../../services/api/chat';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import { resetAccountState } from '../session/signOut';
import {
  AI_VIDEO_RECHECK_DELAY_MS,
  loadAiSessionHistory,
  openAiHistorySession,
  startNewAiChat,
} from './chatSessions';
import { sendAiMessage, stopAiGeneration } from './chatTurn';
import { shownMessages } from './conversations';
import { openAiConversation, openAiHome } from './openAiConversation';
import { cancelAiVoiceInput, releaseAiVoiceInput, startAiVoiceInput } from './voiceInput';

/**
 * Mock factories are moved above the imports, so what they share must be hoisted with them. The
 * tests read on and set allowed.
 */
const microphone = vi.hoisted(() => ({ on: false, allowed: true }));
vi.mock('../../platform/permissions/permissions', () => ({
  permissions: { isGranted: async () => microphone.allowed, request: async () => false },
}));
vi.mock('../../platform/recorder/recorder', () => ({
  recorder: {
    // Sound is handed over as soon as the recorder starts, so even a very short press has
    // something to recognise.
    async start(hear: (bytes: Uint8Array) => void) {
      microphone.on = true;
      hear(new Uint8Array(32_000).fill(9));
    },
    async stop() {
      microphone.on = false;
    },
  },
}));

const service = await connectTestService();
// The microphone object outlives a test. Without this reset, one refused permission would carry
// over into the tests after it.
afterEach(() => {
  vi.restoreAllMocks();
  microphone.allowed = true;
});

/**
 * The service answers this with a short text that begins with 不客气 and ends in a full stop, which
 * the patterns below rely on.
 */
const THANKS = '谢谢';
const VIDEO = "帮我生成视频：prompt：'',fileUrl：'http://x/a.png',ratio:'1:1',duration:'5s'";
/**
 * Polls on the real clock, with a limit wide enough for an answer that is typed out slowly.
 */
const soon = (check: () => unknown) => vi.waitFor(check, { timeout: 30_000, interval: 10 });
/**
 * Asks the service and not the cells, so a question that is shown but was not stored does not
 * pass.
 */
const storedQuestions = async (sessionId: string | null) =>
  (await getAigcSessionDetail(sessionId ?? '')).flatMap(({ type, content }) =>
    type === 'USER' ? content : [],
  );

async function openChat() {
  const { app, phone } = await signedInApp(service, 'empty');
  const state = app.cells.get;
  const texts = () => shownMessages(state()).map(({ text }) => text);
  return {
    app,
    state,
    texts,
    // A planned reply is tied to the phone of this app's account, and calls filters by the same
    // phone, so requests of other accounts do not mix in.
    fault: (method: string, path: string, fault: object) =>
      service.control('POST', '/faults', { method, path, phone, ...fault }),
    // The query is cut off before comparing, so the path must match as a whole: /aigc/chat does
    // not take in /aigc/chat/stop.
    calls: async (path: string): Promise<unknown[]> =>
      (await service.control('GET', `/requests?phone=${phone}`)).filter(
        (call: { path: string }) => call.path.split('?')[0] === path,
      ),
    /** Ends once the answer has begun. */
    async beginLongAnswer() {
      // The promise is returned inside an object on purpose. An async function that returns a bare
      // promise waits for it, and the caller would get control only after the answer had ended.
      const ended = sendAiMessage(app, '长文测试');
      await soon(() => expect(texts().at(-1)?.length).toBeGreaterThan(4));
      return { ended };
    },
    /** Leaves a conversation in the history, and none live. */
    async storeConversation() {
      await sendAiMessage(app, THANKS);
      const sessionId = state().chatSessionId ?? '';
      // Emptying the cells directly forgets the live conversation here while the service keeps it.
      app.cells.set({ chatSessionId: null, chatMessages: [] });
      return sessionId;
    },
  };
}

test('two quick presses ask once, and the first question names the conversation', async () => {
  const { app, state, texts } = await openChat();
  // The question is 2 + 17 = 19 characters and then an emoji of two code units. A cut at 20 units
  // would halve the emoji, so the title is expected to stop at 19.
  const question = `${THANKS}${'啦'.repeat(17)}👗`;
  await startNewAiChat(app);
  // Both calls start before either has finished. The second has to find the first one under way
  // and give up, or the question would be stored twice.
  await Promise.all([sendAiMessage(app, question), sendAiMessage(app, question)]);
  await sendAiMessage(app, THANKS);
  await loadAiSessionHistory(app);

  expect(await storedQuestions(state().chatSessionId)).toEqual([question, THANKS]);
  expect(texts()).toEqual([question, expect.stringMatching(/^不客气.*。$/), THANKS, expect.any(String)]);
  expect(state().chatHistory).toMatchObject([{ group: '当天', title: question.slice(0, 19) }]);
});

const PHOTO = 'http://x/a.png';
const picture = (prompt: string) => formatImageCreatorQuestion({ mainImageUrl: PHOTO, prompt });
const video = (prompt: string) =>
  formatVideoCreatorQuestion({ fileUrl: PHOTO, ratio: '1:1', duration: '5s', prompt });

// The title comes from the prompt inside a creator's question, cut to 20 characters in the first
// case. An empty or blank prompt falls back to a name for the kind of creator.
test.each([
  [picture('让她站在海边的礁石上，身后是一轮快要落下的太阳'), '让她站在海边的礁石上，身后是一轮快要落下'],
  [picture(''), 'AI生图'],
  [video('在街角转身'), '在街角转身'],
  [video(' '), '生成视频'],
])('a conversation that begins with %s is called "%s"', async (question, title) => {
  const { app, calls } = await openChat();
  // The spy lets the requests through and merely records them. The title is read from the address
  // of the request that creates the session.
  const fetches = vi.spyOn(globalThis, 'fetch');
  await sendAiMessage(app, question);
  const titles = fetches.mock.calls.flatMap(([url]) => new URL(String(url)).searchParams.get('title') ?? []);
  expect(titles).toEqual([title]);
  // Shortening is for the title alone, and the chat request carries the whole question.
  expect(await calls('/aigc/chat')).toMatchObject([{ body: { question } }]);
});

test.each([
  ['a question', '明天穿什么', { inputValue: '明天穿什么', inputMode: 'text' }],
  ['a creator keeps its own', VIDEO, { inputValue: '', inputMode: 'voice' }],
])('what cannot be sent lands in the input: %s', async (_name, question, input) => {
  const { app, state, fault } = await openChat();
  // The failure hits the creation of the session, before there is a conversation to show the
  // question in. A typed question goes back to the input and switches it to text. A creator's
  // question does not, and the input stays in voice mode.
  await fault('POST', '/aigc/session', { status: 500, message: '太忙了' });
  await sendAiMessage(app, question);
  expect(state()).toMatchObject({ ...input, chatMessages: [], isSending: false, toastMessage: '太忙了' });
});

// A connection that is cut may break before or after some text has arrived. The second pattern
// therefore accepts the beginning of the real answer as well as the error text.
test.each([
  ['refused', { status: 400, message: '问题不合规' }, '问题不合规', /^问题不合规$/],
  ['broken off', { cut: true }, '对话请求失败', /^(不客|对话请求失败)/],
])('an answer that is %s leaves the question standing', async (_name, trouble, toastMessage, answer) => {
  const { app, state, texts, fault } = await openChat();
  await fault('POST', '/aigc/chat', trouble);
  await sendAiMessage(app, THANKS);
  expect(texts()).toEqual([THANKS, expect.stringMatching(answer)]);
  expect(state()).toMatchObject({ isSending: false, toastMessage, toastVariant: 'error' });
});

test('a stop that fails lets the answer go on; one that succeeds keeps what was typed', async () => {
  const { app, state, texts, fault, calls, beginLongAnswer } = await openChat();
  const { ended } = await beginLongAnswer();
  // A question sent during a running answer is ignored, which leaves one question and one answer.
  await sendAiMessage(app, THANKS);
  expect(texts()).toHaveLength(2);
  await fault('POST', '/aigc/chat/stop', { status: 500, message: '停不下来' });
  await stopAiGeneration(app);
  expect(state()).toMatchObject({ isSending: true, chatStopping: false, toastMessage: '停不下来' });

  // The two stops share one request. Together with the one that failed, that makes the two calls
  // counted below.
  await Promise.all([stopAiGeneration(app), stopAiGeneration(app), ended]);
  expect(state()).toMatchObject({ isSending: false, toastMessage: '已停止输出', toastVariant: 'info' });
  // The long answer's opening words are still there, so stopping did not empty the message.
  expect(texts()[1]).toContain('今天');
  expect(await calls('/aigc/chat/stop')).toHaveLength(2);
});

test('a screen reader says each answer once, and whole, to someone who has the conversation open', async () => {
  const { app, state, texts, fault, beginLongAnswer } = await openChat();
  const announce = vi.spyOn(screenReader, 'announce');
  // Announcements depend on the conversation being open, so it is opened before the first
  // question.
  openAiConversation(app);
  await sendAiMessage(app, THANKS);
  expect(announce.mock.calls).toEqual([[texts()[1]]]);

  announce.mockClear();
  await fault('POST', '/aigc/chat', { status: 400, message: '问题不合规' });
  await sendAiMessage(app, THANKS);
  const { ended } = await beginLongAnswer();
  await Promise.all([stopAiGeneration(app), ended]);
  // Opening a stored conversation shows old answers again, and these must stay silent. The last
  // question is left before its answer ends, so that answer is silent too. What remains is the
  // refusal and the stop.
  await openAiHistorySession(app, state().chatSessionId ?? '');
  const answered = sendAiMessage(app, THANKS);
  app.navigate('clothesHome');
  await answered;
  expect(announce.mock.calls).toEqual([['问题不合规'], ['已停止输出']]);
});

// The new conversation holds THANKS alone, which shows that the long question stayed with the
// earlier one. The single stop request belongs to the answer that was interrupted.
test('a fresh question stops the running answer, and goes to a conversation of its own', async () => {
  const { app, state, texts, calls, beginLongAnswer } = await openChat();
  await beginLongAnswer();
  openAiConversation(app, THANKS);
  await sendAiMessage(app, THANKS);
  expect(texts()).toEqual([THANKS, expect.stringMatching(/^不客气/)]);
  expect(await storedQuestions(state().chatSessionId)).toEqual([THANKS]);
  expect(await calls('/aigc/chat/stop')).toHaveLength(1);
});

// Opening the old conversation does not end the live one. After openAiHome the third question
// joins the first, in the session that chatSessionId still names.
test('a question is stored in the conversation that is shown', async () => {
  const { app, state, storeConversation } = await openChat();
  const old = await storeConversation();
  await sendAiMessage(app, '谢谢，新的');
  await openAiHistorySession(app, old);
  await sendAiMessage(app, '谢谢，旧的');
  openAiHome(app);
  await sendAiMessage(app, '谢谢，又是新的');
  expect(await storedQuestions(old)).toEqual([THANKS, '谢谢，旧的']);
  expect(await storedQuestions(state().chatSessionId)).toEqual(['谢谢，新的', '谢谢，又是新的']);
});

test('a slow reading neither takes a running answer away nor fills another conversation', async () => {
  const { app, state, texts, fault, storeConversation } = await openChat();
  const old = await storeConversation();
  // The delayed reading reports half an answer, as if it had been taken while the answer was being
  // written. If it replaced the shown messages, the text would end as 半句.
  const halfAnswered = [
    { type: 'USER', content: '谢谢，再问' },
    { type: 'ASSISTANT', content: '半句' },
  ];
  await fault('GET', `/aigc/session/${old}`, { delayMs: 200, data: halfAnswered });
  const opened = openAiHistorySession(app, old);
  await Promise.all([opened, sendAiMessage(app, '谢谢，再问')]);
  // Exactly one full stop is allowed, at the end, so an answer that is cut short or typed twice
  // fails.
  const whole = expect.stringMatching(/^不客气[^。]*。$/);
  expect(texts()).toEqual([THANKS, whole, '谢谢，再问', whole]);

  // The reading is overtaken by openAiHome. Its messages must not appear when it ends.
  const reopened = openAiHistorySession(app, old);
  openAiHome(app);
  await reopened;
  expect(state()).toMatchObject({ historyMessages: [], chatMessages: [] });
});

test('a conversation that is opened again while its answer runs shows its messages', async () => {
  const { app, state, texts, fault, storeConversation } = await openChat();
  const [old, other] = [await storeConversation(), await storeConversation()];
  await openAiHistorySession(app, old);
  const before = texts();
  // The chat request is held until service.release, which gives the test time to leave and return
  // before any text arrives.
  await fault('POST', '/aigc/chat', { held: true });
  const ended = sendAiMessage(app, '长文测试');
  await soon(() => expect(state().chatTurn).not.toBeNull());
  openAiHome(app);
  // Not awaited, because the messages have to be there at once and not after the reading. The last
  // text is the empty answer that is still to come.
  void openAiHistorySession(app, old);
  expect(texts()).toEqual([...before, '长文测试', '']);

  // What arrives while another conversation is shown is not lost, and the answer grows on.
  await openAiHistorySession(app, other);
  await service.release();
  // The text that arrives for a conversation out of sight is collected in closedConversation. The
  // two texts on screen are those of the other conversation.
  await soon(() => expect(state().closedConversation?.messages.at(-1)?.text).toBeTruthy());
  expect(texts()).toHaveLength(2);
  const reopened = openAiHistorySession(app, old);
  // What had been typed at the moment of return. The answer must grow beyond it, and the final
  // text must still contain it.
  const begun = texts()[3] ?? '';
  expect(begun).not.toBe('');
  await soon(() => expect(texts()[3]?.length).toBeGreaterThan(begun.length));

  await Promise.all([stopAiGeneration(app), ended, reopened]);
  expect(texts()).toEqual([...before, '长文测试', expect.stringContaining(begun)]);
});

test('a slow new chat leaves alone the conversation that was opened meanwhile', async () => {
  const { app, state, fault, storeConversation } = await openChat();
  const old = await storeConversation();
  // Creating the session takes 200 ms, so the history conversation is open before the new one
  // exists. The late session must not take its place.
  await fault('POST', '/aigc/session', { delayMs: 200 });
  await Promise.all([startNewAiChat(app), openAiHistorySession(app, old)]);
  expect(state()).toMatchObject({ historySessionId: old, chatSessionId: null, sessionCreating: false });
});

/** Ends with a function that gives the planned looks for a video, to be called when their time has come. */
function watchLooks() {
  // The timers are recorded and also run as usual. The delay is too long to wait for, so a test
  // picks the planned looks by their delay and calls them by hand.
  const timers = vi.spyOn(globalThis, 'setTimeout');
  return () => {
    // The looks are gathered at this point, so one that a new chat later cancels can still be
    // called, to prove that it then does nothing. Timers set afterwards are not in the list.
    const looks = timers.mock.calls.filter(([, delay]) => delay === AI_VIDEO_RECHECK_DELAY_MS);
    return () => {
      // Requests have as long a time-out, which does nothing to those that were answered.
      for (const [run] of looks) (run as () => void)();
    };
  };
}

// The first function runs while the answer is being written and the second after it. The last
// column tells whether the look should still find the video.
test.each([
  ['for who stays', () => {}, () => {}, true],
  [
    'for who leaves while the answer is written, and comes back after it',
    openAiHome,
    openAiConversation,
    true,
  ],
  ['for who leaves after the answer', () => {}, openAiHome, true],
  ['but not after a new chat', () => {}, startNewAiChat, false],
])('a video that is being made is looked for once more %s', async (_name, during, after, isFound) => {
  const { app, state } = await openChat();
  const findLook = watchLooks();
  const answered = sendAiMessage(app, VIDEO);
  await soon(() => expect(state().chatTurn).not.toBeNull());
  // The turn must exist first, or leaving would happen before there was an answer to leave.
  during(app);
  await answered;
  await soon(() => expect(state().videoPollTarget).not.toBeNull());
  const look = findLook();
  await after(app);
  // Read after the second step, since a new chat changes the session. The look itself must not
  // change it again.
  const { chatSessionId } = state();
  look();
  if (isFound)
    await soon(() => expect(state().chatMessages[1]?.videos).toMatchObject([{ title: '视频生成结果' }]));
  expect(state()).toMatchObject({ chatSessionId, videoPollTarget: null });
});

test('each video of a conversation is looked for, also after a look that failed', async () => {
  const { app, state, fault } = await openChat();
  const findLook = watchLooks();
  // Waits for due, which shows that the look for this very video is planned and not yet used up.
  const ask = async () => {
    await sendAiMessage(app, VIDEO);
    await soon(() => expect(state().videoPollTarget?.due).toBe(true));
  };
  const videos = () => state().chatMessages.flatMap(({ videos = [] }) => videos.length);
  await ask();
  findLook()();
  await soon(() => expect(state().videoPollTarget).toBeNull());
  // The entries are the question and the answer, of which the answer now has one video.
  expect(videos()).toEqual([0, 1]);

  await ask();
  await fault('GET', `/aigc/session/${state().chatSessionId}`, { status: 500 });
  findLook()();
  // The look is spent as soon as it starts, before the failed reply is in. Asking once more makes
  // it due again.
  expect(state().videoPollTarget?.due).toBe(false);
  await ask();
  // The recorder still holds the timers of the earlier rounds, so they are called again too. The
  // one reading that follows has to bring the videos of all three answers, including the one whose
  // look failed.
  findLook()();
  await soon(() => expect(videos()).toEqual([0, 1, 0, 1, 0, 1]));
});

test('the end of the session stops the answer, and nothing of it stays', async () => {
  const { app, state, beginLongAnswer } = await openChat();
  const fetches = vi.spyOn(globalThis, 'fetch');
  const { ended } = await beginLongAnswer();
  await resetAccountState(app);
  await ended;
  // The address must end in /aigc/chat, which picks the streaming request. Its signal shows that
  // the connection was really given up, not just hidden from the cells.
  const [, stream] = fetches.mock.calls.find(([url]) => String(url).endsWith('/aigc/chat')) ?? [];
  expect(stream?.signal?.aborted).toBe(true);
  // There is no message about stopping, since the user did not ask for a stop.
  expect(state()).toMatchObject({ chatMessages: [], isSending: false, toastMessage: null });
});

test('a button that is released while the microphone opens still asks what was heard', async () => {
  const { app, texts, fault } = await openChat();
  await fault('POST', '/aigc/audio/stt', { data: { text: THANKS } });
  const spoken = startAiVoiceInput(app);
  // The release comes in the same tick as the press, before the permission has been answered. It
  // must be remembered until the recorder is running and then end the recording.
  releaseAiVoiceInput(app);
  await spoken;
  expect([microphone.on, texts()[0]]).toEqual([false, THANKS]);
});

test.each([
  ['sliding up', cancelAiVoiceInput, true],
  ['sliding up before the microphone is open', cancelAiVoiceInput, false],
  ['the end of the session', resetAccountState, true],
])('%s switches the microphone off and sends nothing', async (_name, interrupt, isRecording) => {
  const { app, state, calls } = await openChat();
  const spoken = startAiVoiceInput(app);
  // Without this wait the interruption falls into the opening of the microphone. The recorder must
  // then end up switched off, although it may start after the cancel.
  if (isRecording) await soon(() => expect(state().voiceRecording).toBe(true));
  await interrupt(app);
  await spoken;
  expect(microphone.on).toBe(false);
  expect(state()).toMatchObject({ voiceRecording: false, voiceRecognizing: false, toastMessage: null });
  // The toast and flags alone would not show whether sound had left the device, so the recorded
  // requests are checked as well.
  expect(await calls('/aigc/audio/stt')).toEqual([]);
});

const NOT_ALLOWED = '未获得麦克风权限，请在系统设置中开启后重试';

test.each([
  ['the button was released', releaseAiVoiceInput, NOT_ALLOWED],
  ["the system's question took the touch away", cancelAiVoiceInput, NOT_ALLOWED],
  ['the session ended', resetAccountState, null],
])('a microphone that is refused after %s', async (_name, meanwhile, toastMessage) => {
  const { app, state } = await openChat();
  microphone.allowed = false;
  // The second action runs while the permission is still being asked for. Releasing or losing the
  // touch does not hide the reason for the refusal, but the end of the session does.
  await Promise.all([startAiVoiceInput(app), meanwhile(app)]);
  expect(state()).toMatchObject({ toastMessage, voicePressHeld: false, voiceRecording: false });
});

// An empty text counts as nothing heard and gets a message of its own, while a failure shows the
// service's message. The question list stays empty in both.
test.each([
  [{ data: { text: '' } }, '未识别到有效语音内容'],
  [{ status: 500, message: '没听清' }, '没听清'],
])('speech that is answered with %j asks nothing', async (reply, toastMessage) => {
  const { app, state, fault } = await openChat();
  await fault('POST', '/aigc/audio/stt', reply);
  await Promise.all([startAiVoiceInput(app), releaseAiVoiceInput(app)]);
  expect(state()).toMatchObject({ chatMessages: [], voiceRecognizing: false, toastMessage });
});

test('a recognition that hangs is given up after 20 seconds, and its late words ask nothing', async () => {
  const { app, state, fault, calls } = await openChat();
  await fault('POST', '/aigc/audio/stt', { held: true });
  const timers = vi.spyOn(globalThis, 'setTimeout');
  const spoken = Promise.all([startAiVoiceInput(app), releaseAiVoiceInput(app)]);
  // Finds the time limit among the recorded timers by its delay. Calling it by hand saves the test
  // from waiting 20 seconds.
  const limit = () => timers.mock.calls.find(([, delay]) => delay === 20_000)?.[0];
  // The limit is set some steps after the release, so the test has to poll for it.
  await expect.poll(limit).toBeDefined();
  limit()?.();
  await spoken;
  expect(state()).toMatchObject({ voiceRecognizing: false, toastMessage: '语音识别超时，请稍后重试' });
  await service.release();
  // Status 200 shows that the held request was answered after all. Only then does the check that
  // nothing was asked mean something.
  await expect.poll(() => calls('/aigc/audio/stt')).toMatchObject([{ status: 200 }]);
  expect(state()).toMatchObject({ chatMessages: [], inputValue: '' });
});

test('words that are recognised after another conversation was opened wait in the input', async () => {
  const { app, state, storeConversation } = await openChat();
  const old = await storeConversation();
  // All three start in one tick, so the old conversation is opened before the words come back.
  // They are not asked there, where the user did not speak them, but are kept in the input for the
  // user to decide.
  await Promise.all([startAiVoiceInput(app), releaseAiVoiceInput(app), openAiHistorySession(app, old)]);
  expect(state()).toMatchObject({ inputValue: '今天适合穿什么？', inputMode: 'text' });
  expect(await storedQuestions(old)).toEqual([THANKS]);
});
