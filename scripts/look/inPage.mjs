/**
 * Runs in the page, before the app. It reaches the coordinator through React's own tree, so that the app needs no
 * door for it.
 */
export function installHandles() {
  function findApp(fiber) {
    if (!fiber) return undefined;
    const { value } = fiber.memoizedProps ?? {};
    return value?.cells && value.navigate ? value : (findApp(fiber.child) ?? findApp(fiber.sibling));
  }

  window.look = {
    app() {
      const root = document.getElementById('root');
      const key = Object.keys(root).find((name) => name.startsWith('__reactContainer'));
      return findApp(root[key]?.stateNode.current);
    },
  };
}
