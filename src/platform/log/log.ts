/** Never the person's own words, tokens or codes: a device's log can be read by others. */
type Details = Record<string, unknown>;

type Level = 'info' | 'warn' | 'error';

function write(level: Level, area: string, message: string, details?: Details) {
  // biome-ignore lint/suspicious/noConsole: the one place that writes to the console
  console[level](`[${area}] ${message}`, ...(details ? [describeErrors(details)] : []));
}

/** An error's fields may hold what the service answered. */
const describeErrors = (details: Details): Details =>
  Object.fromEntries(
    Object.entries(details).map(([name, value]) => [
      name,
      value instanceof Error ? (value.stack ?? String(value)) : value,
    ]),
  );

export const log = {
  info: (area: string, message: string, details?: Details) => write('info', area, message, details),
  warn: (area: string, message: string, details?: Details) => write('warn', area, message, details),
  error: (area: string, message: string, details?: Details) => write('error', area, message, details),
};
