import { execFile } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';

const root = '../../';
const compiler = 'node_modules/typescript/bin/tsc';

/** For tests: keeps what clients really answer, and has the compiler compare it with the types they declare. */
export function watchReplies() {
  const lines = [
    'type Reply<Call extends (...input: never) => unknown> =',
    '  [Awaited<ReturnType<Call>>] extends [void] ? unknown : Awaited<ReturnType<Call>>;',
  ];

  function keep(type: string, reply: unknown) {
    const name = `reply${lines.length}`;
    // By way of a constant, which may have more fields than its type: services add some.
    lines.push(`const ${name} = ${JSON.stringify(reply) ?? 'undefined'};`, `(${name}) satisfies ${type};`);
  }

  return {
    /** The client's functions, each of them watched. `module` is its file's name. */
    watch<Client extends object>(module: string, client: Client): Client {
      const watched = Object.entries(client).map(([name, run]) => {
        if (typeof run !== 'function') return [name, run];
        const type = `Reply<typeof import('${root}src/services/api/${module}').${name}>`;
        const runWatched = (...input: unknown[]) => {
          const output = run(...input);
          Promise.resolve(output)
            .then((reply) => keep(type, reply))
            .catch(() => {});
          return output;
        };
        return [name, runWatched];
      });
      return Object.fromEntries(watched);
    },

    /** The compiler's complaints. */
    async findMisfits(): Promise<string> {
      mkdirSync('.cache', { recursive: true });
      const folder = mkdtempSync('.cache/replies-');
      writeFileSync(`${folder}/replies.ts`, lines.join('\n'));
      writeFileSync(
        `${folder}/tsconfig.json`,
        JSON.stringify({ extends: `${root}tsconfig.json`, include: ['*'] }),
      );
      const complaints = await new Promise<string>((resolve) => {
        execFile(process.execPath, [compiler, '-p', folder], (failure, output) =>
          resolve(output || (failure?.message ?? '')),
        );
      });
      rmSync(folder, { recursive: true });
      return complaints;
    },
  };
}
