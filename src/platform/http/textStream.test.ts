/*
 * Runs both halves of `postTextStream` through the same promises: pieces arrive once and in order,
 * a refusal stays apart from the answer, and a broken or aborted request rejects. The browser's
 * half talks to a real local server, whose answers wait for the reader to have heard the first
 * piece. The phone's half gets a scripted request in place of `XMLHttpRequest`, and the test fires
 * its events by hand. Both `ask` helpers start a request and return while it is still running.
 */
import { EventEmitter, once } from 'node:events';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { postTextStream } from './textStream';

const question = { headers: { Accept: 'text/event-stream' }, body: '{}' };

describe('in the browser', () => {
  const server = createServer();
  afterEach(() => {
    // Closing a server leaves open connections alone, so an unfinished answer has to be cut off
    // first.
    server.closeAllConnections();
    server.close();
  });

  async function ask(
    answer: (response: ServerResponse, heard: Promise<unknown>) => unknown,
    signal?: AbortSignal,
  ) {
    const reader = new EventEmitter();
    // Registered before the request starts, so the first piece can't slip by unheard.
    const heard = once(reader, 'text');
    // The server is shared, so the previous answer's listener has to go or both would write to one
    // response.
    server.removeAllListeners('request').on('request', (_request, response) => answer(response, heard));
    await new Promise<void>((resolve) => server.listen(0, resolve));
    const pieces: string[] = [];
    const url = `http://localhost:${(server.address() as AddressInfo).port}`;
    reader.on('text', (piece) => pieces.push(piece));
    const reply = postTextStream({ ...question, url, signal, onText: (piece) => reader.emit('text', piece) });
    // The reply travels inside an object because an async function would otherwise wait for it
    // before returning.
    return { pieces, reply };
  }

  it('reads characters that are cut in two', async () => {
    // Both characters take three bytes in UTF-8. The first four bytes hold 你 and one byte of 好,
    // which the decoder must keep until the other two arrive.
    const bytes = Buffer.from('你好');
    const { pieces, reply } = await ask(async (response, heard) => {
      response.write(bytes.subarray(0, 4));
      // Without this wait both writes could arrive as one chunk, and the cut would go untested.
      await heard;
      response.end(bytes.subarray(4));
    });
    expect(await reply).toEqual({ status: 200 });
    expect(pieces).toEqual(['你', '好']);
  });

  it('keeps the body of a refusal out of the answer', async () => {
    const { pieces, reply } = await ask((response) => response.writeHead(500).end('太忙了'));
    expect(await reply).toEqual({ status: 500, refusal: '太忙了' });
    expect(pieces).toEqual([]);
  });

  it('fails when the connection breaks off or the caller gives up', async () => {
    const broken = await ask(async (response, heard) => {
      response.write('你');
      await heard;
      response.destroy();
    });
    await expect(broken.reply).rejects.toThrow();
    expect(broken.pieces).toEqual(['你']);
    // The second `ask` listens again, which a server that is still listening refuses.
    server.close();

    // This answer is left open, so the signal is what ends it.
    const stopped = await ask((response) => response.write('你'), AbortSignal.timeout(50));
    await expect(stopped.reply).rejects.toThrow();
  });
});

describe('on the phone', () => {
  /** Reports as React Native's request does: a failure, too, first has status 200 and a text. */
  class PhoneRequest extends EventTarget {
    static last: PhoneRequest;
    status = 0;
    responseText = '';
    open = vi.fn();
    setRequestHeader = vi.fn();
    send = vi.fn();
    constructor() {
      super();
      PhoneRequest.last = this;
    }
    /**
     * The text accumulates as in a real request, so the reader has to cut off what it has already
     * handed on.
     */
    grow(text: string, status = 200) {
      this.status = status;
      this.responseText += text;
      this.dispatchEvent(new Event('progress'));
    }
    /**
     * Status and text stay as they are, so a failure can arrive with status 200.
     */
    end(event: string) {
      this.dispatchEvent(new Event('readystatechange'));
      this.dispatchEvent(new Event(event));
      this.dispatchEvent(new Event('loadend'));
    }
    abort = vi.fn(() => {
      this.status = 0;
      this.responseText = '';
      this.end('abort');
    });
  }

  async function ask(signal?: AbortSignal) {
    vi.stubGlobal('XMLHttpRequest', PhoneRequest);
    // The full file name picks the phone's half, where a plain import finds the browser's.
    const phone = await vi.importActual<typeof import('./textStream')>('./textStream.ts');
    const pieces: string[] = [];
    const onText = (piece: string) => pieces.push(piece);
    const reply = phone.postTextStream({ ...question, url: 'http://service', signal, onText });
    return { pieces, reply, request: PhoneRequest.last };
  }
  afterEach(() => {
    vi.unstubAllGlobals();
  });

  it('hands on each piece once', async () => {
    const { pieces, reply, request } = await ask();
    expect(request.send).toHaveBeenCalledWith('{}');
    request.grow('你');
    request.grow('好');
    // This text comes without a progress event. Two characters are read by then, so the load
    // handler has to hand on the slice from 2.
    request.responseText += '。';
    request.end('load');
    expect(await reply).toEqual({ status: 200 });
    expect(pieces).toEqual(['你', '好', '。']);
  });

  it('keeps the body of a refusal out of the answer', async () => {
    const { pieces, reply, request } = await ask();
    request.grow('太忙', 500);
    request.grow('了', 500);
    request.end('load');
    expect(await reply).toEqual({ status: 500, refusal: '太忙了' });
    expect(pieces).toEqual([]);
  });

  it.each(['error', 'timeout'])('fails on %s, whatever came before', async (event) => {
    const { pieces, reply, request } = await ask();
    request.grow('你');
    // The failure text replaces the answer while the status is still 200. Code that read it on
    // `readystatechange` would pass it on as a piece.
    request.responseText = 'unexpected end of stream';
    request.end(event);
    await expect(reply).rejects.toThrow();
    expect(pieces).toEqual(['你']);
  });

  it('stops when the caller gives up, and sends nothing when that was before', async () => {
    const controller = new AbortController();
    const running = await ask(controller.signal);
    controller.abort();
    await expect(running.reply).rejects.toThrow();
    expect(running.request.abort).toHaveBeenCalledOnce();

    // The signal is already aborted here, so the request is opened and given up before `send`.
    const late = await ask(controller.signal);
    await expect(late.reply).rejects.toThrow();
    expect(late.request.send).not.toHaveBeenCalled();
  });
});
