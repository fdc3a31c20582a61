import { createStore } from 'zustand/vanilla';
import {
  type DnaProfile,
  getCurrentUserDnaProfile,
  updateCurrentUserDnaProfile,
} from '../../../services/api/account';
import { fitMetric, optionalBodyMetricEditorItems } from './bodyMetrics';
import {
  type BodyValues,
  buildDnaProfilePayload,
  isGenderStated,
  resolveGenderFromProfile,
  resolveMetricsFromDnaProfile,
} from './bodyValues';

interface BodyProfileState {
  /** Absent until the service has answered. Someone who has none yet has an empty one. */
  profile?: DnaProfile;
  /** What the person has touched. A measurement that was cleared is here, as undefined. */
  edits: BodyValues;
}

export type BodyProfile = ReturnType<typeof createBodyProfile>;

export const savedValues = ({ profile }: BodyProfileState): BodyValues =>
  profile
    ? { gender: resolveGenderFromProfile(profile.gender), ...resolveMetricsFromDnaProfile(profile) }
    : {};

export const workingValues = (state: BodyProfileState): BodyValues => ({
  ...savedValues(state),
  ...state.edits,
});

const readProfile = async (): Promise<DnaProfile> => (await getCurrentUserDnaProfile()) ?? {};

/** The stored body profile with the person's edits laid over it, so that no reply can take an edit away. */
export function createBodyProfile() {
  const store = createStore<BodyProfileState>(() => ({ edits: {} }));
  const { getState, setState } = store;
  let latestLoad = 0;

  /** A failure changes nothing: a save asks again. */
  async function load() {
    const thisLoad = ++latestLoad;
    const profile = await readProfile().catch(() => undefined);
    if (profile && thisLoad === latestLoad) setState({ profile });
  }

  function apply(profile: DnaProfile) {
    // A load that is on its way may be older than this.
    latestLoad += 1;
    setState({ profile });
  }

  function edit<Key extends keyof BodyValues>(key: Key, value: BodyValues[Key]) {
    if (workingValues(getState())[key] !== value)
      setState(({ edits }) => ({ edits: { ...edits, [key]: value } }));
  }

  /** Brings typed measurements into their ranges. On a phone a press on a button doesn't end the typing. */
  function fitEdits() {
    for (const item of optionalBodyMetricEditorItems) {
      const typed = getState().edits[item.key];
      if (typed !== undefined) edit(item.key, fitMetric(item, typed));
    }
  }

  function hasChanges() {
    const saved = savedValues(getState());
    return Object.entries(getState().edits).some(([key, value]) => saved[key as keyof BodyValues] !== value);
  }

  /** Ends with the values that were sent. Once `signal` is aborted nothing more is sent or changed. */
  async function save(signal: AbortSignal): Promise<BodyValues | undefined> {
    fitEdits();
    const { edits } = getState();
    const shown = workingValues(getState());
    // The service takes the profile whole, and another page or device may have changed it since.
    const profile = await readProfile();
    if (signal.aborted) return;
    apply(profile);

    // A default, a ruler's or the gender's, counts only if the form has shown it.
    const height = edits.height ?? profile.height ?? shown.height;
    const weight = edits.weight ?? profile.weight ?? shown.weight;
    if (height === undefined || weight === undefined) throw new Error('请先补全身高和体重');
    if (!shown.gender && !isGenderStated(profile.gender)) throw new Error('请选择性别');
    const values = { ...workingValues({ profile, edits }), height, weight };
    const stored = await updateCurrentUserDnaProfile(buildDnaProfilePayload(values, profile));
    if (signal.aborted) return;
    apply(stored);
    if (getState().edits === edits) discardEdits();
    return values;
  }

  const discardEdits = () => setState({ edits: {} });

  return { store, load, edit, fitEdits, hasChanges, discardEdits, save };
}
