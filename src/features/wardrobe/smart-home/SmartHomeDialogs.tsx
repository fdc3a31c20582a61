import { WardrobeConfirmModal } from '../dialogs/WardrobeConfirmModal';
import { activeHome, type HomesEvent, type HomesState } from './homes';
import { WardrobeEditModal } from './WardrobeEditModal';
import { WardrobeNameModal } from './WardrobeNameModal';

interface SmartHomeDialogsProps {
  state: HomesState;
  onChange: (event: HomesEvent) => void;
}

/** One of them at most is open. */
export function SmartHomeDialogs({ state, onChange }: SmartHomeDialogsProps) {
  const cancel = () => onChange({ type: 'cancel' });
  const answers = {
    onCancelPress: cancel,
    onBackdropPress: cancel,
    onConfirmPress: () => onChange({ type: 'confirm' }),
  };
  const nameField = {
    value: state.nameDraft,
    onChangeText: (name: string) => onChange({ type: 'write', name }),
  };
  return (
    <>
      <WardrobeEditModal
        visible={state.openDialog === 'edit'}
        nameValue={activeHome(state)?.label}
        onNamePress={() => onChange({ type: 'rename' })}
        onClearPress={() => onChange({ type: 'clear' })}
        onDeletePress={() => onChange({ type: 'delete' })}
        {...answers}
      />
      <WardrobeNameModal visible={state.openDialog === 'add'} title="添加家居" {...nameField} {...answers} />
      <WardrobeNameModal
        visible={state.openDialog === 'rename'}
        title="修改名称"
        {...nameField}
        {...answers}
      />
      <WardrobeConfirmModal
        visible={state.openDialog === 'clear'}
        title="清空家居"
        message="此操作将清空衣橱所有衣物，请谨慎操作"
        {...answers}
      />
      <WardrobeConfirmModal
        visible={state.openDialog === 'delete'}
        title="删除家居"
        message="此操作将删除该衣橱，请谨慎操作"
        {...answers}
      />
    </>
  );
}
