/*
 * Takes accounts through whole journeys, from registration, closets and garments to outfits on the
 * calendar, against a local service. The clients are called through the wrappers of one shared
 * watcher, which the last test asks for misfits, so that test has to come after the others. Each
 * journey uses a phone number of its own, but inside a journey the steps build on one another:
 * codes, ids and addresses from one reply go into later requests.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestService, type TestService } from '../../../local-service/testing';
import { configureService } from '../config';
import { clearSession, saveLoginSession } from '../session';
import * as accountClient from './account';
import * as calendarClient from './calendar';
import { isPicture, readPhoto } from './pictures.testing';
import * as wardrobeClient from './wardrobe';
import * as tagsClient from './wardrobeTags';
import { watchReplies } from './watchReplies.testing';

/**
 * Calls have to go through the wrappers below to be watched; the imported modules themselves are
 * otherwise used for types only.
 */
const replies = watchReplies();
const account = replies.watch('account', accountClient);
const calendar = replies.watch('calendar', calendarClient);
const wardrobe = replies.watch('wardrobe', wardrobeClient);
const tags = replies.watch('wardrobeTags', tagsClient);

let service: TestService;
beforeAll(async () => {
  service = await startTestService({ seed: 'empty' });
  configureService({ origin: service.url });
});
afterAll(() => service.close());

/**
 * The service starts empty; the seed of each account decides whether its journey begins with demo
 * closets and garments, as one with a fixed id such as 101 needs.
 */
async function signIn(phone: string, seed: 'demo' | 'empty' = 'demo') {
  await saveLoginSession(await service.openAccount(phone, seed));
}

test('an account from its first code to its end', async () => {
  const { SMS_PURPOSE } = account;
  const [phone, newPhone] = ['13800040001', '13800040002'];
  // No text message can be read here, so the code that was sent is fetched from the service's
  // control side.
  const receiveCode = async (to: string, purpose: accountClient.SmsPurpose) => {
    await account.sendSmsVerification({ phone: to, purpose });
    return (await service.control('GET', `/sms?phone=${to}`)).code;
  };
  const verify = async (to: string, purpose: accountClient.SmsPurpose) =>
    account.verifySmsCode({ phone: to, purpose, code: await receiveCode(to, purpose) });
  // Takes the new number, so it works only after the change of phone below.
  const signInWith = async (password: string) =>
    saveLoginSession(await account.login({ phone: newPhone, loginType: 'password', password }));

  // The session comes from the registration itself, not from signIn: the account doesn't exist
  // before.
  const code = await receiveCode(phone, SMS_PURPOSE.register);
  await saveLoginSession(await account.register({ phone, code, password: 'linen-shirt' }));
  expect(await account.getCurrentUser()).toMatchObject({ phone, gender: 0, hasPassword: true });
  expect(await account.getCurrentUserDnaProfile()).toBeNull();
  const avatarUrl = await account.uploadCurrentUserAvatar(await readPhoto('user/avatar.jpg'));
  const answers = { gender: 2, birthday: '1998-05-21', height: 165, weight: 52 };
  const user = { ...answers, nickname: '小满', avatarUrl, styles: ['极简'], onboardingCompleted: true };
  // genderDesc isn't sent: the service adds 女 for gender 2.
  expect(await account.updateCurrentUser(user)).toMatchObject({ ...user, genderDesc: '女' });
  const profile = { ...answers, waist: 64, provinceCode: '330000', stylePreferenceTagIds: [61] };
  expect(await account.updateCurrentUserDnaProfile(profile)).toMatchObject(profile);
  expect(await account.getCurrentUserDnaProfile()).toMatchObject({ agentLevel: 1, feedbackCount: 0 });
  expect(await account.getGarmentQuota()).toMatchObject({ currentCount: 0, usagePercentage: 0 });

  await verify(phone, SMS_PURPOSE.bindPhone);
  await verify(newPhone, SMS_PURPOSE.bindPhone);
  expect(await account.updateCurrentUser({ phone: newPhone })).toMatchObject({ phone: newPhone });
  const friend = { phone: '13800040000', bindToken: 'demo-wechat' };
  const bindCode = await receiveCode(friend.phone, SMS_PURPOSE.bindPhone);
  // The tokens in this reply aren't saved, so the session stays with the account of this journey
  // while the friend's number is bound.
  const bound = await account.bindPhoneAfterOAuth({ ...friend, code: bindCode });
  expect(bound).toMatchObject({ phone: friend.phone, accessToken: expect.any(String) });

  await verify(newPhone, SMS_PURPOSE.resetPassword);
  await account.setPassword('wool-coat');
  await account.logout();
  await expect(account.getCurrentUser()).rejects.toMatchObject({ statusCode: 401 });

  // Proves both changes at once: the new number and the password set before the logout.
  await signInWith('wool-coat');
  const reset = await receiveCode(newPhone, SMS_PURPOSE.resetPassword);
  await account.resetPassword({ phone: newPhone, code: reset, newPassword: 'silk-scarf' });
  await signInWith('silk-scarf');
  const { userId } = await account.getCurrentUser();
  await account.cancelCurrentUser({ userId, confirmDelete: true });
  // The same password worked a moment ago, so the refusal comes from the deletion.
  await expect(signInWith('silk-scarf')).rejects.toThrow('手机号或密码错误');
  await clearSession();
});

test('a closet is made, named, covered, cleared and given away', async () => {
  await signIn('13800040003', 'empty');
  // The closet that an empty account already has. At the end it must be the only one left, and
  // unchanged.
  const [first] = await wardrobe.getWardrobeClosets();
  const coverFile = await readPhoto('closets/weekend.jpg');
  const id = await wardrobe.createWardrobeCloset({ name: '出差行李', coverFile });
  // Reads the list anew each time, so that the checks see what the service stored and not what an
  // update answered.
  const find = async () => (await wardrobe.getWardrobeClosets()).find((closet) => closet.id === id);
  const made = await find();
  expect(made).toMatchObject({ name: '出差行李', sortNo: 1, clothesCount: 0 });

  expect(await wardrobe.updateWardrobeCloset({ id, name: '度假' })).toMatchObject({ id, name: '度假' });
  await wardrobe.uploadClosetCover({ file: coverFile, closetId: id });
  const { coverUrl } = (await find()) ?? {};
  // The same photo is uploaded again, so a new address, not a new picture, is the sign that the
  // cover was replaced.
  expect(coverUrl).not.toBe(made?.coverUrl);
  expect(await isPicture(coverUrl)).toBe(true);

  await wardrobe.createWardrobeGarment({ name: '草帽', closetId: id });
  expect(await find()).toMatchObject({ name: '度假', clothesCount: 1 });
  await wardrobe.clearWardrobeCloset({ id });
  expect(await find()).toMatchObject({ clothesCount: 0 });
  await wardrobe.deleteWardrobeCloset({ id });
  expect(await wardrobe.getWardrobeClosets()).toEqual([first]);
});

test('a photo becomes a garment that the dictionaries describe', async () => {
  await signIn('13800040004');
  const [, closet] = await wardrobe.getWardrobeClosets();
  const file = await readPhoto('garments/rose-dress.jpg');
  const seen = await wardrobe.uploadWardrobeGarment({ ...file, needCutout: true });
  expect(await isPicture(seen.cutoutImageUrl)).toBe(true);

  const ofGarments = { domain: 'garment' };
  const categories = await tags.getWardrobeLevelOneTags({ ...ofGarments, type: 'category' });
  // The category that the service gave to the uploaded photo, looked up in the dictionary.
  const category = categories.find(({ id }) => id === seen.categoryL1TagId);
  const children = await tags.getWardrobeChildTags({ ...ofGarments, parentId: Number(category?.id) });
  // The tree has to agree with the two flat calls: the same category, with the same children laid
  // into it.
  expect(await tags.getWardrobeTagTree(ofGarments)).toContainEqual({ ...category, children });
  const seasons = await tags.getWardrobeSeasons();
  expect(await tags.getWardrobeLevelOneTags({ ...ofGarments, type: 'season' })).toEqual(seasons);
  const dictionaries = await Promise.all([
    tags.getWardrobeOccasions(),
    tags.getWardrobeStatuses(),
    tags.getWardrobeStyles(),
    tags.getWardrobeMaterials(),
    tags.getWardrobeSizes(),
    tags.getWardrobeColors(),
  ]);
  // In the order of the calls above; a call moved there has to move here, too. The last entry of
  // each dictionary is taken.
  const [occasion, status, style, material, size, color] = dictionaries.map((entries) => entries.at(-1));

  // Sent with the confirmation and expected back from the search, so a field that gets lost on the
  // way shows.
  const fields = {
    name: '玫瑰连衣裙',
    closetId: closet?.id,
    categoryL2TagId: children[0]?.id,
    seasonTagIds: [Number(seasons[1]?.id)],
    primaryColor: color?.name,
    occasionTagId: occasion?.id,
    statusTagId: status?.id,
    styleTagId: style?.id,
    materialTagId: material?.id,
    sizeTagId: size?.id,
  };
  await wardrobe.confirmUploadWardrobeGarment({ id: seen.id, uploadType: seen.uploadType, ...fields });
  const searchRequest = { closetId: closet?.id, color: color?.name, sort: 0 };
  const page = await wardrobe.getWardrobeGarmentsPage({ pageNo: 1, pageSize: 5, searchRequest });
  // The lengths must match as well: closet and colour have to narrow the demo wardrobe to this one
  // garment.
  expect(page.rows).toMatchObject([{ id: seen.id, ...fields }]);
});

test('a garment is liked, moved, compared and given away', async () => {
  await signIn('13800040005');
  const id = 101;
  const listFavourites = async () => {
    const page = await wardrobe.getFavoriteWardrobeGarments({ pageNo: 1, pageSize: 100 });
    return page.rows.map((garment) => garment.id);
  };
  const [, closet] = await wardrobe.getWardrobeClosets();
  const changes = { favoriteStatus: 1, closetId: closet?.id, wearCount: 3 };
  expect(await wardrobe.updateWardrobeGarment({ id, ...changes })).toMatchObject({ id, ...changes });
  expect(await listFavourites()).toContain(id);
  await wardrobe.removeFavoriteWardrobeGarment(id);
  expect(await listFavourites()).not.toContain(id);

  const garment = await wardrobe.getWardrobeGarmentDetail(id);
  // Only the liking was taken back; the closet and the wear count of the first update still stand.
  expect(garment).toMatchObject({ ...changes, favoriteStatus: 0 });
  const { categoryL1TagId } = garment;
  const [similar] = await wardrobe.getSimilarWardrobeGarments(id);
  expect(similar?.id).not.toBe(id);
  expect(similar?.categoryL1TagId).toBe(categoryL1TagId);
  const matching = await wardrobe.getWardrobeRecommendations(id);
  // Similar garments share the category of this one; the recommended ones must all be of another.
  expect(matching.map((other) => other.categoryL1TagId)).not.toContain(categoryL1TagId);
  const recommended = await wardrobe.getWardrobeRecommendPage({ pageNo: 1, pageSize: 3 });
  expect(recommended.rows).toHaveLength(3);
  expect(await wardrobe.getWardrobeFirstScreen()).toHaveProperty('garments');
  const [card] = await wardrobe.getHomeGarmentCarousel();
  expect(await isPicture(card?.imageUrl)).toBe(true);

  // Counted just before the deletion, so the expected number doesn't depend on how many garments
  // the demo wardrobe has.
  const count = await wardrobe.getWardrobeGarmentCount({ categoryL1TagId });
  await wardrobe.deleteWardrobeGarment(id);
  expect(await wardrobe.getWardrobeGarmentCount({ categoryL1TagId })).toBe(count - 1);
  await expect(wardrobe.getWardrobeGarmentDetail(id)).rejects.toThrow('衣物不存在或已被删除');
});

test('an outfit finds its weather, its day and its way into the favourites', async () => {
  await signIn('13800040006');
  const provinces = await calendar.getAdministrativeProvinces();
  const province = provinces.find(({ name }) => name === '浙江省');
  // Province, city and district hang together by code, each list asked for with the code of the
  // level above.
  const [city] = await calendar.getAdministrativeAreaChildren(province?.code ?? '');
  const districts = await calendar.getAdministrativeAreaChildren(city?.code ?? '');
  const district = districts.find(({ name }) => name === '西湖区');
  // Longitude first: 120.13 couldn't be a latitude. The name of the district with its city must
  // lead to the same place.
  const place = await calendar.getCalendarWeatherLocationId('120.13,30.25');
  const picked = { location: district?.name ?? '', adm: city?.name };
  expect(await calendar.getCalendarWeatherLocationId(picked)).toEqual(place);

  const location = {
    weatherLocationId: place?.locationId,
    longitude: Number(place?.longitude),
    latitude: Number(place?.latitude),
    country: place?.country,
    province: place?.adm1,
    city: place?.adm2,
    district: place?.name,
    isCurrentLocation: 1,
  };
  const saved = await calendar.saveCalendarOutfitLocation(location);
  expect(await calendar.getCalendarOutfitLocation()).toEqual([saved]);

  const date = '2026-05-01';
  const locationId = place?.locationId ?? '';
  const weather = await calendar.getCalendarWeather({ date, locationId });
  const hours = await calendar.getCalendarHourlyWeather({ locationId });
  expect(hours?.items).toHaveLength(24);
  const imageUrl = await calendar.uploadCalendarOutfitImage(await readPhoto('user/avatar.jpg'));
  const fields = {
    outfitDate: date,
    occasionTagId: 48,
    garmentIds: '101,118',
    note: '假日',
    imageUrl,
    dayWeatherType: weather?.textDay,
    nigitWeatherType: weather?.textNight,
    tempMax: Number(weather?.tempMax),
    tempMin: Number(weather?.tempMin),
  };
  const outfit = await calendar.createCalendarOutfit(fields);
  expect(outfit).toMatchObject(fields);
  expect((await calendar.getCalendarOutfits({ noteKeyword: '假日' })).rows).toEqual([outfit]);
  expect(await calendar.getCalendarOutfitsByDate(date)).toEqual([outfit]);
  // Asked one after the other; the week and the month have to show the same day with this outfit
  // and its photo as the cover.
  for (const days of [
    await calendar.getCalendarWeekView(date, locationId),
    await calendar.getCalendarMonthView(2026, 5, locationId),
  ]) {
    const day = days.find((candidate) => candidate.date === date);
    expect(day).toMatchObject({ hasOutfits: true, coverImageUrl: imageUrl, outfits: [outfit] });
    expect(day?.weather).toMatchObject({ tempMax: weather?.tempMax, tempMin: weather?.tempMin });
  }

  const { id = 0 } = outfit;
  const liked = { outfitDate: date, favoriteStatus: 1 };
  // imageUrl isn't among the changes, so its presence shows that an update keeps what it doesn't
  // mention.
  expect(await calendar.updateCalendarOutfit(id, liked)).toMatchObject({ id, ...liked, imageUrl });
  expect(await calendar.getCalendarOutfitDetail(id)).toMatchObject(liked);
  const listFavourites = async () =>
    (await calendar.getFavoriteCalendarOutfits({ page: 1, pageSize: 20 })).rows;
  expect(await listFavourites()).toContainEqual(expect.objectContaining({ id }));
  await calendar.deleteCalendarOutfit(id);
  expect(await listFavourites()).not.toContainEqual(expect.objectContaining({ id }));
});

test('every reply is of the type that its function declares', async () => {
  // The replies come from the tests above; run alone, this test would have none to look at. An
  // empty text means no misfits.
  expect(await replies.findMisfits()).toBe('');
});
