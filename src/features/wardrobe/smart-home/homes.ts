export interface SmartHomeItem {
  key: string;
  label: string;
}

export interface HomesState {
  homes: SmartHomeItem[];
  /** Without one the first home is the active one. */
  selectedKey?: string;
  sheetOpen: boolean;
  openDialog: 'none' | 'add' | 'edit' | 'rename' | 'clear' | 'delete';
  /** The text of the name field. */
  nameDraft: string;
  /** Gives new homes their keys. */
  addedCount: number;
}

export type HomesEvent =
  | { type: 'open sheet' | 'close sheet' | 'add' | 'edit' | 'rename' | 'clear' | 'delete' }
  | { type: 'cancel' | 'confirm' }
  | { type: 'select'; key: string }
  | { type: 'write'; name: string };

export const startHomes: HomesState = {
  homes: [
    { key: 'main', label: '主卧·我的衣橱' },
    { key: 'secondary', label: '次卧·我的衣橱' },
    { key: 'wardrobe', label: '衣柜·我的衣橱' },
  ],
  sheetOpen: false,
  openDialog: 'none',
  nameDraft: '',
  addedCount: 0,
};

export const activeHome = ({ homes, selectedKey }: HomesState): SmartHomeItem | undefined =>
  homes.find(({ key }) => key === selectedKey) ?? homes[0];

/** Sheet and dialogs take turns; every dialog but the one that adds returns to the edit dialog. */
export function changeHomes(state: HomesState, event: HomesEvent): HomesState {
  switch (event.type) {
    case 'open sheet':
      return { ...state, sheetOpen: true };
    case 'close sheet':
      return { ...state, sheetOpen: false };
    case 'select':
      return { ...state, sheetOpen: false, selectedKey: event.key };
    case 'add':
      return { ...state, sheetOpen: false, openDialog: 'add', nameDraft: '' };
    case 'edit':
      return { ...state, sheetOpen: false, openDialog: 'edit' };
    case 'rename':
      return { ...state, openDialog: 'rename', nameDraft: activeHome(state)?.label ?? '' };
    case 'clear':
    case 'delete':
      return { ...state, openDialog: event.type };
    case 'write':
      return { ...state, nameDraft: event.name };
    case 'cancel':
      return { ...state, openDialog: returnsToEdit(state) ? 'edit' : 'none' };
    case 'confirm':
      return { ...confirmDialog(state), openDialog: state.openDialog === 'rename' ? 'edit' : 'none' };
  }
}

const returnsToEdit = ({ openDialog }: HomesState) => ['rename', 'clear', 'delete'].includes(openDialog);

/** Homes hold nothing yet, so that clearing one changes nothing. */
function confirmDialog(state: HomesState): HomesState {
  const { homes, openDialog, addedCount } = state;
  const active = activeHome(state);
  const label = state.nameDraft.trim();
  if (openDialog === 'delete') {
    return { ...state, homes: homes.filter((home) => home !== active), selectedKey: undefined };
  }
  if (openDialog === 'rename' && label) {
    return { ...state, homes: homes.map((home) => (home === active ? { ...home, label } : home)) };
  }
  if (openDialog === 'add' && label) {
    const home = { key: `added-${addedCount + 1}`, label };
    return { ...state, homes: [...homes, home], addedCount: addedCount + 1 };
  }
  return state;
}
