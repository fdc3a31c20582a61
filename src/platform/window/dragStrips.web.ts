/** A mouse that has travelled so many points pulls, and is no click. */
const TREMBLE = 10;

/** A plain mouse has no sideways wheel, and the strips no bar: so it pulls them, as a finger does. */
export function dragStripsByMouse() {
  let strip: HTMLElement | undefined;
  let [startX, startLeft] = [0, 0];
  let pulled = false;
  let snapping = '';

  const end = () => {
    if (pulled && strip) {
      // A row of pages glides on to the nearest one.
      strip.style.scrollBehavior = 'smooth';
      strip.style.scrollSnapType = snapping;
      void strip.scrollLeft;
      strip.style.scrollBehavior = '';
      // The click comes at once, if at all: what was pressed may be gone. The next pull may have begun by then.
      setTimeout(() => {
        if (!strip) pulled = false;
      });
    }
    strip = undefined;
  };
  const listen = <Type extends 'mousedown' | 'mousemove' | 'mouseup' | 'click'>(
    type: Type,
    hear: (event: WindowEventMap[Type]) => void,
  ) => window.addEventListener(type, hear, true);

  listen('mousedown', ({ button, target, clientX }) => {
    end();
    pulled = false;
    if (button !== 0) return;
    strip = findStrip(target);
    startX = clientX;
    startLeft = strip?.scrollLeft ?? 0;
  });
  listen('mousemove', ({ buttons, clientX }) => {
    if (!strip) return;
    if (!(buttons & 1)) return end();
    if (!pulled) {
      if (Math.abs(clientX - startX) < TREMBLE) return;
      pulled = true;
      snapping = strip.style.scrollSnapType;
      strip.style.scrollSnapType = 'none';
    }
    strip.scrollLeft = startLeft - (clientX - startX);
  });
  listen('mouseup', end);
  listen('click', (event) => {
    if (pulled) event.stopPropagation();
  });
}

function findStrip(target: EventTarget | null) {
  if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) return undefined;
  for (let part = target instanceof Element ? target : null; part; part = part.parentElement) {
    const isWider = part.scrollWidth > part.clientWidth;
    if (part instanceof HTMLElement && isWider && /auto|scroll/.test(getComputedStyle(part).overflowX))
      return part;
  }
  return undefined;
}
