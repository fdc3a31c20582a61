// Android's network and blob modules, as NetworkingModule.kt and BlobModule.kt behave.
import { randomUUID } from 'node:crypto';

/** A streamed answer arrives in so many pieces, one soon after the other. */
const PIECES = 6;

/** `files` holds the phone's files by address. Every call of the service goes to `origin`. */
export function createNetwork({ origin, files, emit, inTurn, later, count, onRequest }) {
  const blobs = new Map();
  const aborted = new Set();
  const store = (bytes) => {
    const blobId = randomUUID();
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length };
  };
  const read = ({ blobId, offset, size }) => {
    if (!blobs.has(blobId)) throw new Error('The specified blob is invalid');
    return blobs.get(blobId).subarray(offset, offset + size);
  };
  const readFile = (uri) => {
    if (!files.has(uri)) throw new Error(`File not found for ${uri}`);
    return files.get(uri);
  };

  /** Only a form may hold a file in its address, as a recording does. */
  const readPart = (uri) =>
    uri.startsWith('data:') ? Buffer.from(uri.split(',')[1], 'base64') : readFile(uri);

  function bodyOf({ string, formData }, headers) {
    if (string !== undefined && !headers.has('content-type')) {
      throw new Error('Payload is set but no content-type header specified');
    }
    if (!formData) return string;
    const form = new FormData();
    for (const { fieldName, string: text, uri, name, type } of formData) {
      if (text !== undefined) form.append(fieldName, text);
      else if (type) form.append(fieldName, new Blob([readPart(uri)], { type }), name);
      else throw new Error('Binary FormData part needs a content-type header.');
    }
    return form;
  }

  /** Gives the text of an answer that is still to be streamed. */
  async function send(method, url, id, pairs, data, responseType, isIncremental) {
    const address = url.replace(/^(https?:\/\/[^/]+)?\/api\//, `${origin}/api/`);
    if (!address.startsWith('http')) {
      const bytes = readFile(url);
      emit('didReceiveNetworkResponse', [id, 200, {}, url]);
      return emit('didReceiveNetworkData', [id, store(bytes)]);
    }
    if (!address.startsWith(origin)) throw new Error(`Unable to resolve host of ${url}`);
    count('requests');
    onRequest(url);
    const headers = new Headers(pairs.map((pair) => [...pair]));
    const response = await fetch(address, { method, headers, body: bodyOf(data, headers) });
    emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
    if (responseType === 'blob') {
      return emit('didReceiveNetworkData', [id, store(Buffer.from(await response.arrayBuffer()))]);
    }
    const text = await response.text();
    if (!isIncremental) return emit('didReceiveNetworkData', [id, text]);
    return text;
  }

  function finish(id, streamed = '') {
    const length = Math.ceil(streamed.length / PIECES);
    const deliver = (from) => {
      if (aborted.has(id)) return;
      if (from >= streamed.length) return emit('didCompleteNetworkResponse', [id, null]);
      emit('didReceiveNetworkIncrementalData', [id, streamed.slice(from, from + length), 0, -1]);
      later(() => deliver(from + length), 24);
    };
    deliver(0);
  }

  return {
    Networking: {
      sendRequest(method, url, id, headers, data, responseType, isIncremental) {
        void inTurn(async () => {
          if (aborted.has(id)) return;
          try {
            finish(id, await send(method, url, id, headers, data, responseType, isIncremental));
          } catch (error) {
            emit('didCompleteNetworkResponse', [id, error.message]);
          }
        });
      },
      abortRequest: (id) => aborted.add(id),
    },
    BlobModule: {
      createFromParts(parts, id) {
        const bytes = parts.map(({ type, data }) => (type === 'blob' ? read(data) : Buffer.from(data)));
        blobs.set(id, Buffer.concat([...bytes]));
      },
      release: (id) => blobs.delete(id),
    },
    FileReaderModule: {
      // Native work too: timers that are due fire before the text of an answer is there.
      readAsText: (blob) => inTurn(() => read(blob).toString()),
      readAsDataURL: async (blob) => `data:application/octet-stream;base64,${read(blob).toString('base64')}`,
    },
  };
}
