/** React tells its developer tools of every drawing: this keeps the first element of each component that drew. */
export function noteRedraws() {
  const PERFORMED_WORK = 1;
  window.redrawn = [];
  const elementOf = (fiber) =>
    !fiber || fiber.stateNode instanceof Element ? fiber?.stateNode : elementOf(fiber.child);
  const visit = (parent) => {
    if (parent.child === parent.alternate?.child) return;
    for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
      if (fiber.flags & PERFORMED_WORK) window.redrawn.push(elementOf(fiber));
      visit(fiber);
    }
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer, root) => visit(root.current),
  };
}

/** How many components draw while `act` runs, within a part of the page and outside it. */
export async function countRedraws(part, act) {
  await part.evaluate(() => window.redrawn.splice(0));
  await act();
  return part.evaluate((element) => {
    const drawn = window.redrawn.filter((one) => one?.isConnected);
    const within = drawn.filter((one) => element.contains(one)).length;
    return { within, outside: drawn.length - within };
  });
}
