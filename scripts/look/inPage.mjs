/**
 * Runs in the page, before the app. It reaches the coordinator through React's own tree, so that the app needs no
 * door for it.
 */
export function installHandles() {
  function allProps() {
    const root = document.getElementById('root');
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'));
    const found = [];
    const visit = (first) => {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        if (fiber.memoizedProps) found.push(fiber.memoizedProps);
        visit(fiber.child);
      }
    };
    visit(root[key]?.stateNode.current);
    return found;
  }

  function drawBar(text, style) {
    const bar = document.body.appendChild(document.createElement('div'));
    bar.textContent = text;
    bar.style.cssText = `position: fixed; inset-inline: 0; z-index: 2147483647; white-space: pre; ${style}`;
  }

  window.look = {
    app: () => allProps().find(({ value }) => value?.cells && value.navigate)?.value,
    /** Shows what the system's bars would cover, and whether the clock could be read. */
    drawSystemBars() {
      const light = allProps().findLast(({ barStyle }) => barStyle)?.barStyle === 'light-content';
      drawBar('    9:41', `top: 0; font: bold 13px/24px sans-serif; color: ${light ? '#fff' : '#222'}`);
      drawBar(
        '◁                ○                □',
        'bottom: 0; font: 16px/48px sans-serif; text-align: center; color: #555; background: #8883',
      );
    },
  };
}
