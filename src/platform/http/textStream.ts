import type { PostTextStream } from './types';

/** The phone's fetch hands over an answer only when it is whole, so this listens to a growing request. */
export const postTextStream: PostTextStream = ({ url, headers, body, signal, onText }) =>
  new Promise((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    let read = 0;

    const isAccepted = () => xhr.status >= 200 && xhr.status < 300;
    const readNewText = () => {
      if (!isAccepted() || xhr.responseText.length === read) return;
      const piece = xhr.responseText.slice(read);
      read += piece.length;
      onText(piece);
    };
    const abort = () => {
      reject(new Error('The request was aborted'));
      xhr.abort();
    };

    // A connection that breaks off also reaches the state "done" with status 200. Only these events tell how
    // a request ended.
    xhr.addEventListener('progress', readNewText);
    xhr.addEventListener('load', () => {
      readNewText();
      resolve({ status: xhr.status, refusal: isAccepted() ? undefined : xhr.responseText });
    });
    for (const failure of ['error', 'timeout', 'abort']) {
      xhr.addEventListener(failure, () => reject(new Error(`The request ended with: ${failure}`)));
    }
    xhr.addEventListener('loadend', () => signal?.removeEventListener('abort', abort));

    xhr.open('POST', url);
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);
    if (signal?.aborted) return abort();
    signal?.addEventListener('abort', abort);
    xhr.send(body);
  });
