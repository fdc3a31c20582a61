/*
 * Exercises copying an outfit to a day against the local test service, with failures ordered in
 * advance. Before each test a new sign-in opens the record screen from the month calendar, because
 * the copy does nothing on another screen. The tests then compare what was stored with what the
 * person is told and where they end up.
 */
import { beforeEach, expect, test } from 'vitest';
import { getCalendarOutfitsByDate } from '../../services/api/calendar';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import { openOutfitRecord } from '../community/openOutfitCalendar';
import type { App } from '../coordinator/app';
import { handleHardwareBack } from '../navigation/back';
import { copyOutfitToDay } from './outfitRecord';

const DAY = '2031-05-20';
const FAILED = '同步搭配失败，请稍后重试';
const MONTH = 'communityOutfitCalendarMonth';

const service = await connectTestService();

let app: App;
let phone: string;
let notices: string[];
beforeEach(async () => {
  ({ app, phone } = await signedInApp(service, 'empty'));
  notices = [];
  openOutfitRecord(app, MONTH, DAY);
});

const fault = (answer: object) =>
  service.control('POST', '/faults', { method: 'POST', path: '/calendar_new/outfits', phone, ...answer });

/**
 * Collects the notices of the record screen itself; they are used only while that screen hasn't
 * been left.
 */
const copy = () =>
  copyOutfitToDay(app, { id: 1, coverImageUrl: 'https://example.com/a.jpg' }, DAY, (text) =>
    notices.push(text),
  );

test.each([{ cut: true }, { status: 503 }, { status: 400 }])(
  'after the answer %j the next press leaves one copy, and a later visit may add another',
  async (answer) => {
    await fault(answer);
    await copy();
    expect(notices).toEqual([FAILED]);
    await copy();
    expect(await getCalendarOutfitsByDate(DAY)).toHaveLength(1);
    expect(app.cells.get()).toMatchObject({ currentScreen: MONTH, toastMessage: '搭配同步成功' });

    // The successful copy has moved on to the calendar, so the record screen must be opened again
    // before another copy can start.
    openOutfitRecord(app, MONTH, DAY);
    await copy();
    expect(await getCalendarOutfitsByDate(DAY)).toHaveLength(2);
  },
);

test.each([
  [{}, '搭配同步成功'],
  [{ status: 400 }, FAILED],
])(
  'a copy that ends with %j after its screen was left is told of, and moves nobody',
  async (answer, toastMessage) => {
    await fault(answer);
    // Not awaited, so that the screen is left while the copy is under way. Opening it again for
    // another day must not count as having stayed.
    const copying = copy();
    handleHardwareBack(app);
    openOutfitRecord(app, MONTH, '2031-05-21');
    await copying;
    expect(app.cells.get()).toMatchObject({ currentScreen: 'communityOutfitRecord', toastMessage });
  },
);
