import { Readable } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import type { Account } from '../core/accounts';
import { originOf } from '../core/addresses';
import { caller } from '../core/api';
import { need, number, text, textUpTo } from '../core/fields';
import { refuse } from '../core/refusal';
import type { Family, Service } from '../core/service';
import { figureOf } from './avatars';
import { dress } from './avatars/figures';
import { type Answer, answerTo, customerOf } from './chat/answers';
import {
  addTurn,
  chatTables,
  countTurns,
  findConversation,
  groupConversations,
  readTurns,
  saveTurn,
  startConversation,
} from './chat/conversations';
import { seedConversations } from './chat/demo';
import { nameFor, pickGarment } from './chat/looks';
import { CLOSING, speak } from './chat/speaking';
import { feelingAt, precautionFor } from './chat/weather';
import { moveToScene } from './tryon';
import { listGarments } from './wardrobe/garments';

/** Conversations with the stylist. */
export const chat: Family = {
  name: 'chat',
  prefix: '/aigc',
  migrations: chatTables,
  routes(api, service) {
    addSessionCalls(api, service);
    addQuestionCalls(api, service);
    addAdviceCalls(api, service);
  },
  seedDemo: (account, { db }) => seedConversations(db, account),
};

const LONGEST_QUESTION = 20_000;
const ofSession = { sessionId: text };

function addSessionCalls(api: FastifyInstance, { db }: Service) {
  api.post('/session', async (request) => {
    const title = '新对话';
    return {
      sessionId: String(startConversation(db, caller(request), title)),
      title,
      describe: '我是你的专属搭配师，今天想穿什么？',
      examples: ['今天适合穿什么？', '搭配一套通勤穿搭', '怎么穿显瘦又显高？'].map((describe) => ({
        describe,
      })),
    };
  });

  api.put('/session', async (request) => {
    const { sessionId, title } = need(request.query, { sessionId: text, title: text });
    const { id } = findConversation(db, caller(request), sessionId);
    db.run('UPDATE conversation SET title = ? WHERE id = ?', title, id);
  });

  api.delete('/session', async (request) => {
    const { id } = findConversation(db, caller(request), need(request.query, ofSession).sessionId);
    db.run('DELETE FROM conversation WHERE id = ?', id);
  });

  api.get('/session/history', async (request) => groupConversations(db, caller(request)));

  api.get('/session/:sessionId', async (request) => {
    const { id } = findConversation(db, caller(request), need(request.params, ofSession).sessionId);
    return readTurns(db, id);
  });
}

function addQuestionCalls(api: FastifyInstance, service: Service) {
  const { db } = service;
  /** Answers under way, by their conversation. */
  const running = new Map<number, AbortController>();

  api.addHook('preClose', async () => {
    for (const run of running.values()) run.abort(CLOSING);
  });

  api.post('/chat', async (request, reply) => {
    const account = caller(request);
    const { question, sessionId } = need(request.body, {
      question: textUpTo(LONGEST_QUESTION),
      sessionId: text,
    });
    if (!question.trim()) refuse(400, '请输入对话内容');
    const { id } = findConversation(db, account, sessionId);
    const answer = answerTo(question, customerOf(db, account, countTurns(db, id) / 2));
    answer.picture = await draw(service, account, answer);
    const run = new AbortController();
    running.get(id)?.abort();
    running.set(id, run);

    addTurn(db, id, { type: 'USER', content: question });
    const turnId = addTurn(db, id, { type: 'ASSISTANT', content: '' });
    const events = speak(answer, originOf(request), run.signal, (said) => {
      saveTurn(db, id, turnId, said);
      if (running.get(id) === run) running.delete(id);
    });
    reply.type('text/event-stream; charset=utf-8').header('Cache-Control', 'no-cache');
    return Readable.from(events);
  });

  api.post('/chat/stop', async (request) => {
    const { id } = findConversation(db, caller(request), need(request.query, ofSession).sessionId);
    running.get(id)?.abort();
  });
}

/** The address of the picture that belongs to an answer, if one does. */
async function draw(service: Service, account: Account, { look, montage }: Answer) {
  const { db, files } = service;
  const picture = montage
    ? await moveToScene(service, account, montage)
    : look && (await dress(files, figureOf(db, account), look));
  return picture && files.savePicture(account, picture);
}

function addAdviceCalls(api: FastifyInstance, { db }: Service) {
  api.post('/session/clothes-advice', async (request) => {
    const { temp, text: words } = need(request.body, { temp: number, text });
    // The app says 小雨天 for 小雨.
    const sky = words.replace(/天$/, '');
    const { season, wear } = feelingAt(temp);
    const garments = listGarments(db, caller(request));
    const garment = pickGarment(garments, season === '夏季' ? '上装' : '外套', { season }, 0);
    return `${temp}℃，${sky}，${wear}${precautionFor(sky)}。${garment ? `你的「${nameFor(garment)}」可以派上用场。` : ''}`;
  });
}
