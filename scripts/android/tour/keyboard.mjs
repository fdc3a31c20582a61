// How a text field and a Chinese keyboard deal with each other on Android.
const TEXT = 0x1;
const CLASS = 0xf;
const PASSWORD = 0x80;
const NUMBER_PASSWORD = 0x10;
const VISIBLE_PASSWORD = 0x90;

export const HIDDEN_PASSWORD = TEXT | PASSWORD;
/** A keyboard offers no words for it. */
export const SHOWN_PASSWORD = TEXT | VISIBLE_PASSWORD;

const types = {
  numeric: 0x3002,
  'number-pad': 0x2,
  'decimal-pad': 0x2002,
  'phone-pad': 0x3,
  'email-address': 0x21,
  'visible-password': VISIBLE_PASSWORD,
  url: 0x10,
};
const withNumberPassword = (type) =>
  type & types.numeric && type & PASSWORD ? (type & ~PASSWORD) | NUMBER_PASSWORD : type;

/** What these props make of a field's input type: ReactTextInputManager.kt. */
const setters = {
  secureTextEntry: (type, isSecure) => (type & ~VISIBLE_PASSWORD) | (isSecure ? PASSWORD : 0),
  keyboardType: (type, name) => (type & ~CLASS) | (types[name] ?? TEXT),
};

/** The input types that a field can have after the changes, as these arrive in no fixed order. */
export function inputTypesAfter(changes, former = [TEXT]) {
  const names = Object.keys(setters).filter((name) => changes?.[name] !== undefined);
  const apply = (type, order) =>
    order.reduce((so, name) => withNumberPassword(setters[name](so, changes[name])), type);
  return [...new Set(former.flatMap((type) => [apply(type, names), apply(type, names.toReversed())]))];
}

/** Types pinyin into the field, letter by letter, and then chooses the word that takes its place. */
export async function compose(phone, view, pinyin, word) {
  const { text: before = '', maxLength = Infinity } = phone.find(view).props;
  let text = before;
  let unfinished = [text.length, text.length];

  async function put(letters) {
    const [start, end] = unfinished;
    const fitting = letters.slice(0, Math.max(maxLength - start - (text.length - end), 0));
    text = text.slice(0, start) + fitting + text.slice(end);
    const caret = start + fitting.length;
    // Letters that the field's limit has cut lose the mark that they are unfinished, and stay.
    unfinished = [fitting === letters ? start : caret, caret];
    phone.type(phone.find(view), text);
    await phone.wait(0);
    const { text: written } = phone.find(view).props;
    if (written === text) return;
    text = written;
    unfinished = [text.length, text.length];
  }

  for (let length = 1; length <= pinyin.length; length++) await put(pinyin.slice(0, length));
  await put(word);
}
