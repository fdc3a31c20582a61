export interface Size {
  width: number;
  height: number;
}

export interface Frame extends Size {
  left: number;
  top: number;
}

/** Where a picture stands that is fitted whole into the middle of a box. `aspect` is its width by its height. */
export function containFrame(box: Size, aspect: number): Frame {
  const width = Math.min(box.width, box.height * aspect);
  const height = width / aspect;
  return { left: (box.width - width) / 2, top: (box.height - height) / 2, width, height };
}
