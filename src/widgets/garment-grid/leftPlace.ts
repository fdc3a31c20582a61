/** The scrolling page that was left last. */
let left: { place: string; offset: number } | null = null;

export function rememberPlace(place: string, offset: number) {
  left = { place, offset };
}

export function forgetPlace() {
  left = null;
}

/** Where the page of that name opens. */
export const offsetOfPlace = (place: string) => (place && place === left?.place ? left.offset : 0);
