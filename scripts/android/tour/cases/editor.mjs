import assert from 'node:assert/strict';
import sharp from 'sharp';
import { controlLike, operate, textsOf } from '../controls.mjs';

/** The open garment's picture as the service holds it, not as the app remembers it. */
async function storedPicture(phone) {
  const garment = phone.exported('selectedGarment')(phone.app().cells.get());
  const reading = phone.exported('getWardrobeGarmentDetail')(garment.id);
  await phone.wait(100);
  const { uri } = phone.exported('resolveEditableGarmentImageTarget')(await reading);
  const { width, height } = await sharp(await (await fetch(uri)).arrayBuffer()).metadata();
  return { uri, width, height };
}

/** Edits the closet's first garment with one tool and saves. `check` gets the stored picture and the former one. */
const saving = (tool, edit, check) => ({
  start: 'clothesHome',
  async play(phone) {
    await operate(phone, /press ClothesItemCard/);
    const former = await storedPicture(phone);
    await operate(phone, /HeroCard.*编辑/);
    await operate(phone, new RegExp(`EditorFooter.* ${tool}`));
    await edit(phone);
    await operate(phone, /EditorFooter.* 保存/);
    assert.match(textsOf(phone).join(' '), /图片编辑结果已保存/);
    const stored = await storedPicture(phone);
    assert.notEqual(stored.uri, former.uri, 'The garment still has its former picture');
    check(stored, former);
  },
});

export const cases = {
  'a crop is stored': saving(
    '裁剪',
    async (phone) => {
      await operate(phone, /CropPanel.* (0:0|自由)/);
      await operate(phone, /drag CropHandle/);
    },
    (stored, former) =>
      assert(stored.width < former.width && stored.height < former.height, 'Nothing was cut off'),
  ),
  'a turn is stored': saving(
    '旋转',
    async (phone) => {
      await operate(phone, /左右翻转/);
      await operate(phone, /向右旋转/);
    },
    (stored, former) =>
      assert(stored.width > former.width && stored.height > former.height, 'The turned corners have no room'),
  ),
  'a paint is stored': saving(
    '涂抹',
    async (phone) => {
      await operate(phone, /drag .*涂抹区域/);
      assert(controlLike(phone, /撤销/), 'The stroke left nothing to undo');
    },
    (stored, former) => assert.deepEqual([stored.width, stored.height], [former.width, former.height]),
  ),
};
