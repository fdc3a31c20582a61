import type { FilePart } from '../../platform/http/types';
import { HttpError } from '../http/errors';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { currentSession, ensureSession } from '../http/tokenStore';
import { singleFlight } from '../singleFlight';
import { getCurrentUser } from './account';
import { requestList, requestPage } from './pages';
import {
  bit,
  fieldsOf,
  flag,
  id,
  list,
  number,
  or,
  type Read,
  type Reader,
  type RecordOf,
  record,
  text,
} from './readers';
import { requestRecord, requestSaved } from './replies';

const SPACE = '/wardrobe_new/space';
const GARMENTS = '/wardrobe_new/garments';
const IMPORTS = '/wardrobe_new/imports/addGarments';

const describingFields = {
  /** None until an import is confirmed. */
  closetId: id,
  name: text,
  categoryL1TagId: number,
  /** A child of the level-1 tag. */
  categoryL2TagId: number,
  seasonTagIds: list(number),
  purchaseChannel: text,
  purchaseDate: text,
  /** In yuan. */
  purchasePrice: number,
  /** Colours by name. */
  primaryColor: text,
  accentColor: text,
  occasionTagId: number,
  statusTagId: number,
  styleTagId: number,
  materialTagId: number,
  sizeTagId: number,
  wearCount: number,
  lastWornAt: text,
  description: text,
  /** 1 for a favourite. */
  favoriteStatus: bit,
};
/** What the user can say of a garment. */
export type GarmentFields = RecordOf<typeof describingFields>;

const pictureFields = {
  imageUrl: text,
  cutoutImageUrl: text,
  /** Stand in for missing addresses. */
  imagePath: text,
  cutoutImagePath: text,
  images: list(record({ url: text, path: text, isPrimary: flag, type: text })),
};
export type GarmentPictures = RecordOf<typeof pictureFields>;

const garmentFields = {
  ...describingFields,
  ...pictureFields,
  id,
  userId: id,
  /** Counts when `seasonTagIds` is empty. */
  seasonTagId: number,
  createdAt: text,
  /** Of an import, sent back when it is confirmed. */
  uploadType: number,
  /** Names for tags that the dictionaries don't know. */
  category: text,
  season: text,
  occasionLabel: text,
  style: text,
  styleName: text,
  styleTagName: text,
  styleLabel: text,
  material: text,
  materialName: text,
  materialLabel: text,
  size: text,
  sizeLabel: text,
  sizeName: text,
};
const readGarment = record(garmentFields, 'id');
const readPartOfGarment = record(garmentFields);
export type WardrobeGarment = Read<typeof readGarment>;

const closetFields = {
  id,
  userId: id,
  name: text,
  type: text,
  /** From 0. */
  sortNo: number,
  description: text,
  coverPath: text,
  coverUrl: text,
};
/** Only the list's count of garments can be trusted. */
const readChangedCloset = record(closetFields);
const readCloset = record({ ...closetFields, name: or(text, ''), clothesCount: number }, 'id');
export type WardrobeCloset = Read<typeof readCloset> & { userId: number };

const readCarouselItem = record({ imageUrl: text, remark: text });
export type HomeCarouselItem = Read<typeof readCarouselItem>;

/** Without a `userId` it is the signed-in user's closet. */
type ClosetBody = Pick<WardrobeCloset, 'id'> & Partial<WardrobeCloset>;

export interface GarmentSearch {
  keyword?: string;
  color?: string;
  categoryL1TagId?: number;
  categoryL2TagId?: number;
  seasonTagIds?: number[];
  occasionTagId?: number;
  statusTagId?: number;
  /** 0 puts the latest upload first. */
  sort?: number;
  closetId?: number;
  page?: number;
  pageSize?: number;
}

export interface GarmentPageRequest {
  pageNo: number;
  pageSize: number;
  searchRequest: GarmentSearch;
}

let readUserSession: number | undefined;
let readUser = getCurrentUser;

/** Calls that start together share one reading of the user, as long as it is the same user. */
async function resolveCurrentUser() {
  const session = currentSession();
  if (readUserSession !== session) {
    readUserSession = session;
    readUser = singleFlight(getCurrentUser);
  }
  const user = await readUser();
  ensureSession(session);
  return user;
}

async function fillUserId<Body extends object>(body: Body) {
  return 'userId' in body ? body : { ...body, userId: (await resolveCurrentUser()).userId };
}

export async function getWardrobeClosets(userId?: number | null): Promise<WardrobeCloset[]> {
  const owner = userId ?? (await resolveCurrentUser()).userId;
  const closets = await requestList(readCloset, `${SPACE}/${encodeURIComponent(owner)}/closets`);
  return closets.map((closet) => ({ userId: owner, ...closet }));
}

/** Ends with the new closet's id. */
export async function createWardrobeCloset({ name, coverFile }: { name: string; coverFile?: FilePart }) {
  const reply = await request({
    path: `${SPACE}/closets`,
    method: 'POST',
    contentType: 'multipart',
    body: { name, file: coverFile },
  });
  // Accepted without an id, the closet is found by its name, which no other one has.
  const closetId =
    id(reply) ??
    id(fieldsOf(reply).id) ??
    (await getWardrobeClosets()).find((closet) => closet.name === name)?.id;
  if (!closetId) throw new HttpError('', { data: reply });
  return closetId;
}

/** Ends with the fields that were sent or answered, to be laid over the known closet. */
export async function updateWardrobeCloset(changes: ClosetBody): Promise<ClosetBody> {
  const body = await fillUserId(changes);
  return { ...(await requestSaved(readChangedCloset, { path: SPACE, method: 'PUT', body })), id: changes.id };
}

export const deleteWardrobeCloset = async (closet: ClosetBody) =>
  request<void>({ path: SPACE, method: 'DELETE', body: await fillUserId(closet) });

/** Deletes the closet's garments and keeps the closet. */
export const clearWardrobeCloset = async (closet: ClosetBody) =>
  request<void>({ path: `${SPACE}/clear`, method: 'DELETE', body: await fillUserId(closet) });

export const uploadClosetCover = ({ file, closetId }: { file: FilePart; closetId: number }) =>
  request<void>({
    path: `${SPACE}/uploadClosetCover`,
    method: 'POST',
    contentType: 'multipart',
    body: { file, closetId },
  });

/** A row needn't repeat what it was asked for by. */
const readGarmentWith =
  (asked: Partial<WardrobeGarment>): Reader<WardrobeGarment> =>
  (row) => {
    const garment = readGarment(row);
    return garment && { ...asked, ...garment };
  };

export function getWardrobeGarmentsPage(body: GarmentPageRequest) {
  const { closetId } = body.searchRequest;
  const read = closetId ? readGarmentWith({ closetId }) : readGarment;
  return requestPage(read, { path: `${GARMENTS}/page`, method: 'POST', body }, body);
}

export const getFavoriteWardrobeGarments = (query: { pageNo?: number; pageSize?: number } = {}) =>
  requestPage(
    readGarmentWith({ favoriteStatus: 1 }),
    { path: `${GARMENTS}/favorites${buildQuery(query)}`, method: 'POST' },
    query,
  );

export const getWardrobeGarmentDetail = async (id: number): Promise<WardrobeGarment> => ({
  ...(await requestRecord(readPartOfGarment, { path: garmentPath(id) })),
  id,
});

export const createWardrobeGarment = (body: GarmentFields) =>
  requestSaved(readPartOfGarment, { path: GARMENTS, method: 'POST', body });

/** Ends with the fields that were sent or answered, to be laid over the known garment. */
export async function updateWardrobeGarment(
  changes: GarmentFields & GarmentPictures & { id: number; userId?: number },
): Promise<WardrobeGarment> {
  const body = await fillUserId(changes);
  return {
    ...(await requestSaved(readPartOfGarment, { path: GARMENTS, method: 'PUT', body })),
    id: changes.id,
  };
}

export const deleteWardrobeGarment = (id: number) =>
  request<void>({ path: garmentPath(id), method: 'DELETE' });

export const removeFavoriteWardrobeGarment = (id: number) =>
  request<void>({ path: `${garmentPath(id)}/favorite`, method: 'DELETE' });

/** The garment itself may be among them. */
export const getSimilarWardrobeGarments = (id: number, limit = 4) =>
  requestList(readGarment, `${GARMENTS}/similar${buildQuery({ id, limit })}`);

export const getHomeGarmentCarousel = () => requestList(readCarouselItem, `${GARMENTS}/home/carousel`);

/** Its form is the service's own: give it a reader before a screen shows it. */
export const getWardrobeFirstScreen = () => request<unknown>({ path: `${GARMENTS}/first-screen` });

export const getWardrobeGarmentCount = async (query: GarmentSearch & { userId?: number }) =>
  requestRecord(number, { path: `${GARMENTS}/count`, method: 'POST', body: await fillUserId(query) });

export const getWardrobeRecommendations = (id: number) =>
  requestList(readGarment, `${GARMENTS}/recommendations/${encodeURIComponent(id)}`);

export const getWardrobeRecommendPage = (body: { pageNo: number; pageSize: number }) =>
  requestPage(readGarment, { path: '/wardrobe_new/garments_recommend/page', method: 'POST', body }, body);

/** Ends with what was recognised. The garment joins the wardrobe once that is confirmed. */
export const uploadWardrobeGarment = (file: FilePart & { needCutout?: boolean }) =>
  requestRecord(readGarment, {
    path: IMPORTS,
    method: 'POST',
    contentType: 'multipart',
    body: { file, needCutout: file.needCutout },
  });

export const confirmUploadWardrobeGarment = (body: GarmentFields & { id: number; uploadType?: number }) =>
  request<void>({ path: `${IMPORTS}/confirm`, method: 'POST', body });

const garmentPath = (id: number) => `${GARMENTS}/${encodeURIComponent(id)}`;
