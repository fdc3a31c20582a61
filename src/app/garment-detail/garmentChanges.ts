/*
 * Saves edits of a garment's fields, status and favourite flag. The exported functions turn the
 * input into fields and pass them to saveChange, which queues the change in unsavedChanges, waits
 * for its turn, sends it and merges the answer. The page lays queued changes over the stored
 * garment, so a refusal needs no rollback: removing the change is enough.
 */
import type { FieldCommitPayload } from '../../features/garment-detail/fields/fieldRules';
import { type GarmentFields, updateWardrobeGarment } from '../../services/api/wardrobe';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { until } from '../coordinator/cells';
import { mergeGarmentUpdate } from '../garments/garmentRecords';
import { isFavoriteGarment, selectedGarment } from '../garments/garments';
import { FIELD_COMMITS } from './fieldCommits';
import type { ChangeKey, GarmentChange } from './state';

/**
 * Finds the oldest pending change of that field, which is the one whose turn it is.
 */
const findUnsaved = ({ unsavedChanges }: AppState, garmentId: number, key: ChangeKey) =>
  unsavedChanges.find((change) => change.garmentId === garmentId && change.key === key);

/** An edit may end after another garment was opened, so it names the garment that it was made on. */
export async function commitGarmentField(app: App, garmentId: number, payload: FieldCommitPayload) {
  const { cells, showToast } = app;
  const { key } = payload;
  const text = payload.value.trim();
  const { name, read, unreadable, keepsDraft } = FIELD_COMMITS[key];
  const fields = read({ ...payload, value: text }, cells.get());

  // Drafts belong to the open garment, so an edit ending late must not write one onto its
  // successor. Storing undefined clears an earlier draft of this field.
  if (garmentId === cells.get().selectedGarmentId) {
    const draft = !fields && keepsDraft ? text : undefined;
    cells.set(({ labelDrafts }) => ({ labelDrafts: { ...labelDrafts, [key]: draft } }));
  }
  if (fields)
    await saveChange(app, { garmentId, key, fields }, `${name}已更新`, `${name}更新失败，请稍后重试`);
  else if (unreadable) showToast(unreadable);
}

export async function changeGarmentStatus(app: App, statusKey: string) {
  const garment = selectedGarment(app.cells.get());
  // While a status change is pending, another press is dropped instead of queued.
  if (!garment || findUnsaved(app.cells.get(), garment.id, 'status')) return;
  const statusTagId = Number(statusKey);
  // Written as a negation so that NaN from a non-numeric key is caught along with 0 and negatives.
  if (!(statusTagId > 0)) return app.showToast('衣物状态配置异常，请稍后重试', 'error');
  await saveChange(
    app,
    { garmentId: garment.id, key: 'status', fields: { statusTagId } },
    '衣物状态已更新',
    '衣物状态更新失败，请稍后重试',
  );
}

export async function toggleFavorite(app: App) {
  const garment = selectedGarment(app.cells.get());
  if (!garment || findUnsaved(app.cells.get(), garment.id, 'favorite')) return;
  // The stored flag can be trusted to match the shown one, since the check above rules out a
  // pending toggle.
  const favoriteStatus = isFavoriteGarment(garment) ? 0 : 1;
  await saveChange(
    app,
    { garmentId: garment.id, key: 'favorite', fields: { favoriteStatus } },
    favoriteStatus ? '已加入收藏' : '已取消收藏',
    '收藏状态更新失败，请稍后重试',
  );
}

/** The change shows at once. It reaches the stored garment only when accepted, so a refused one simply goes. */
async function saveChange(app: App, change: GarmentChange, success: string, fallback: string) {
  const { cells, showToast } = app;
  const { garmentId: id, key, fields } = change;
  const garment = cells.get().garmentsById[id];
  if (!garment) return;
  const alive = app.begin();
  // Runs before the first await, so the change is visible as soon as the caller gets its promise
  // back.
  cells.set(({ unsavedChanges }) => ({ unsavedChanges: [...unsavedChanges, change] }));
  try {
    // Two changes of one field must reach the service in their order.
    await until(cells, (state) => findUnsaved(state, id, key) === change, alive.signal);
    if (!alive()) return;
    const { userId } = garment;
    const reply = await updateWardrobeGarment({ id, ...(userId && { userId }), ...fields });
    // The garment may have been deleted during the request; merging the reply would bring its
    // record back.
    if (!alive() || !cells.get().garmentsById[id]) return;
    // The id is added last because the filter drops it, as it is not among the sent fields.
    mergeGarmentUpdate(cells, { ...answersTo(fields, reply), id });
    showToast(success, 'success');
  } catch (error) {
    if (alive()) showToast(resolveErrorText(error, fallback), 'error');
  } finally {
    // Runs on every outcome, also after an early return, or later changes of this field would wait
    // on. On success the merge has come first, so the old value does not flash up. Comparing by
    // identity leaves an equal change of the same field in the queue.
    cells.set(({ unsavedChanges }) => ({ unsavedChanges: unsavedChanges.filter((one) => one !== change) }));
  }
}

/** The reply's other fields may be older than a change that has been answered meanwhile. */
const answersTo = (sent: GarmentFields, reply: GarmentFields): GarmentFields =>
  Object.fromEntries(Object.entries(reply).filter(([field]) => field in sent));
