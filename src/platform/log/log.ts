/** Never the person's own words, tokens or codes: a device's log can be read by others. */
type Details = Record<string, unknown>;

function write(level: 'info' | 'warn' | 'error', area: string, message: string, details?: Details) {
  // biome-ignore lint/suspicious/noConsole: the one place that writes to the console
  console[level](`[${area}] ${message}`, ...(details ? [details] : []));
}

export const log = {
  info: (area: string, message: string, details?: Details) => write('info', area, message, details),
  warn: (area: string, message: string, details?: Details) => write('warn', area, message, details),
  error: (area: string, message: string, details?: Details) => write('error', area, message, details),
};
