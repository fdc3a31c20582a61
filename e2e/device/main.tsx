// Not part of the product: a button for everything that the app does with a device, and what came of it.
import { useState } from 'react';
import { AppRegistry, StyleSheet, Text, TextInput, View } from 'react-native';
import { PermissionBanner } from '../../src/design/frame/PermissionBanner';
import { PressArea } from '../../src/design/touch/PressArea';
import { VideoPlayer } from '../../src/design/video/VideoPlayer';
import { permissions } from '../../src/platform/permissions/permissions';
import { getDeviceLocation } from '../../src/services/device/deviceLocation';
import {
  pickAvatarImage,
  pickSingleImageFromCamera,
  pickSingleImageFromLibrary,
} from '../../src/services/device/imagePicker';
import { saveJpegUpload } from '../../src/services/device/jpegUpload';
import { permissionBanner } from '../../src/services/device/permissionBanner';
import { saveImageToPhotoLibrary } from '../../src/services/device/photoLibrary';
import { loadSourceImage } from '../../src/services/device/sourceImage';
import { useStillCamera } from '../../src/services/device/useStillCamera';
import { startVoiceRecording, stopVoiceRecording } from '../../src/services/device/voiceRecording';

/**
 * The keys become the labels of the buttons, in this order. Whatever an action does, `run` calls
 * it with the text of the address field, and those that need no address ignore it.
 */
const actions: Record<string, (address: string) => Promise<unknown>> = {
  相册: pickSingleImageFromLibrary,
  头像: pickAvatarImage,
  系统相机: pickSingleImageFromCamera,
  定位: getDeviceLocation,
  录音: startVoiceRecording,
  停止录音: stopVoiceRecording,
  保存: (url) => saveImageToPhotoLibrary({ url, filename: '试穿.jpg' }),
  修图: editPicture,
};

/** As the editor does: upright, smaller, cut, and encoded. */
async function editPicture(address: string) {
  // An empty field leads to the photo library instead. If that pick rejects, so does the whole
  // edit, and `run` shows the message.
  const image = await loadSourceImage(address || (await pickSingleImageFromLibrary()).uri);
  // Taken out as plain numbers before the resize, so the result reports the size of the loaded
  // picture and not that of the edited one.
  const { width, height } = image;
  // Rounded because half of an odd side is no whole number: 4032 by 3023 becomes 2016 by 1512.
  await image.resize(Math.round(width / 2), Math.round(height / 2));
  await image.crop(0, 0, image.width, image.width);
  const file = await saveJpegUpload(image, { quality: 92, prefix: 'editor' });
  // Has to wait for the encoding, which still reads the picture.
  image.dispose();
  return { width, height, file };
}

/**
 * Errors are sorted out first, because JSON.stringify makes "{}" of them. For undefined it returns
 * undefined, and then '完成' stands in; null still shows as "null".
 */
const describe = (outcome: unknown) =>
  outcome instanceof Error ? outcome.message : (JSON.stringify(outcome) ?? '完成');

function Device() {
  const [address, setAddress] = useState('');
  const [outcome, setOutcome] = useState('');
  // One value for both views, so they exclude each other. The camera's button clears whatever is
  // shown: with the video open, its first press closes the video and its second opens the camera.
  const [shown, setShown] = useState<'相机' | '视频'>();
  // The resolver is wrapped in an object because React would call a bare function given to the
  // setter as an updater.
  const [question, setQuestion] = useState<{ answer: (isGranted: boolean) => void }>();

  // The catch turns a rejection into a plain value, so that `describe` handles success and failure
  // on one path.
  const run = async (action: (address: string) => Promise<unknown>) => {
    setOutcome('……');
    setOutcome(describe(await action(address).catch((error: unknown) => error)));
  };

  /** Browsers ask by themselves. From here on the page asks, as a phone's system does. */
  const askLikeAPhone = () => {
    // This overwrites methods of the shared `permissions` object, so it lasts until the page is
    // loaded again.
    permissions.isGranted = async () => false;
    // The promise stays open until 允许 or 拒绝 calls `answer`. Then `finally` removes both buttons
    // and passes the answer on.
    permissions.request = () =>
      new Promise<boolean>((answer) => setQuestion({ answer })).finally(() => setQuestion(undefined));
  };

  return (
    <View style={styles.page}>
      <TextInput accessibilityLabel="地址" value={address} onChangeText={setAddress} style={styles.address} />
      <View style={styles.buttons}>
        {Object.entries(actions).map(([name, action]) => (
          <Button key={name} name={name} onPress={() => void run(action)} />
        ))}
        <Button name="打开相机" onPress={() => setShown(shown ? undefined : '相机')} />
        <Button name="播放" onPress={() => setShown('视频')} />
        <Button name="像手机一样询问" onPress={askLikeAPhone} />
        {question && <Button name="允许" onPress={() => question.answer(true)} />}
        {question && <Button name="拒绝" onPress={() => question.answer(false)} />}
      </View>
      <Text role="status" numberOfLines={5}>
        {outcome}
      </Text>
      {shown === '相机' && <StillCamera onOutcome={(reached) => setOutcome(describe(reached))} />}
      {shown === '视频' && <VideoPlayer uri={address} paused={false} muted />}
      <PermissionBanner banner={permissionBanner} />
    </View>
  );
}

function StillCamera({ onOutcome }: { onOutcome: (outcome: unknown) => void }) {
  const camera = useStillCamera({ prefix: 'camera', onCapture: onOutcome });
  // The preview is mounted in the other states only, while 拍照 stays, so a capture can be tried
  // without a preview too.
  const isLive = camera.status !== 'absent' && camera.status !== 'locked';
  return (
    <View style={styles.camera}>
      <Text>{camera.errorText || camera.status}</Text>
      <Button name="拍照" onPress={() => void camera.capture()} />
      {isLive && <camera.View {...camera.viewProps} style={styles.camera} />}
    </View>
  );
}

const Button = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.button}>
    <Text>{name}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 80, gap: 12, backgroundColor: '#FFF6EC' },
  address: { borderWidth: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { padding: 12, backgroundColor: '#FFFFFF' },
  camera: { flex: 1 },
});

// The name has to be registered before it is run, and must be the same in both calls.
AppRegistry.registerComponent('Device', () => Device);
AppRegistry.runApplication('Device', { rootTag: document.getElementById('root') });
