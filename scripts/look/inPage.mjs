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

  window.look = {
    app: () => allProps().find(({ value }) => value?.cells && value.navigate)?.value,
  };
}
