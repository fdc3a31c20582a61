// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import calendarIllustrationFile from './calendar-illustration.png';
import weekDay1File from './week-day-1.jpg';
import recommendItemTopMonthFile from './recommend-item-top-month.png';
import recommendItemBottomMonthFile from './recommend-item-bottom-month.png';
import weekDay2File from './week-day-2.jpg';
import recommendItemTopWeekFile from './recommend-item-top-week.png';
import recommendItemBottomWeekFile from './recommend-item-bottom-week.png';
import recordPhotoFile from './record-photo.jpg';
import weekDay3File from './week-day-3.jpg';
import weekDay4File from './week-day-4.jpg';
import weekDay5File from './week-day-5.jpg';
import weekDay6File from './week-day-6.jpg';
import weekDay7File from './week-day-7.jpg';

export const calendarIllustration = /* @__PURE__ */ bitmap(calendarIllustrationFile, 200, 200);
export const weekDay1 = /* @__PURE__ */ bitmap(weekDay1File, 200, 273);
export const recommendItemTopMonth = /* @__PURE__ */ bitmap(recommendItemTopMonthFile, 200, 200);
export const recommendItemBottomMonth = /* @__PURE__ */ bitmap(recommendItemBottomMonthFile, 200, 200);
export const weekDay2 = /* @__PURE__ */ bitmap(weekDay2File, 200, 273);
export const recommendItemTopWeek = /* @__PURE__ */ bitmap(recommendItemTopWeekFile, 200, 200);
export const recommendItemBottomWeek = /* @__PURE__ */ bitmap(recommendItemBottomWeekFile, 200, 200);
export const recordPhoto = /* @__PURE__ */ bitmap(recordPhotoFile, 891, 1089);
export const weekDay3 = /* @__PURE__ */ bitmap(weekDay3File, 200, 273);
export const weekDay4 = /* @__PURE__ */ bitmap(weekDay4File, 200, 273);
export const weekDay5 = /* @__PURE__ */ bitmap(weekDay5File, 200, 273);
export const weekDay6 = /* @__PURE__ */ bitmap(weekDay6File, 200, 273);
export const weekDay7 = /* @__PURE__ */ bitmap(weekDay7File, 200, 273);
