/** The route of a view, and the steps behind it. */
export const readView = (view) => view.split('>').map((part) => part.trim());

/** The routes that a view names, at its start and in its steps. */
export function routesIn(view) {
  const [place, ...steps] = readView(view);
  return [place.split('/')[0], ...steps.flatMap((step) => step.match(/^go:(.*)$/)?.[1] ?? [])];
}

/**
 * Takes the steps, each as `ways` does its kind, and lets the `screen` settle after it. Gives what went wrong: after
 * a step that fails, the rest is left out.
 */
export async function takeSteps(screen, steps, ways, settle) {
  for (const step of steps) {
    const [, kind, rest] = step.match(/^(\w+):(.*)$/s) ?? [];
    const [way, text] = step === 'end' ? ['end'] : kind in ways ? [kind, rest] : ['tap', step];
    try {
      await ways[way](screen, text);
    } catch (error) {
      return [`${step}: ${error.message.split('\n')[0]}`];
    }
    await settle();
  }
  return [];
}
