import type { FilePart } from '../../platform/http/types';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { currentSession } from '../http/tokenStore';
import { singleFlight } from '../singleFlight';
import { getCurrentUser } from './account';
import { firstList, requestList, requestRecord } from './replies';

const SPACE = '/wardrobe_new/space';
const GARMENTS = '/wardrobe_new/garments';
const IMPORTS = '/wardrobe_new/imports/addGarments';

/** What the user can say of a garment. */
export interface GarmentFields {
  /** None until an import is confirmed. */
  closetId?: number | null;
  name?: string;
  categoryL1TagId?: number;
  /** A child of the level-1 tag. */
  categoryL2TagId?: number;
  seasonTagIds?: number[];
  purchaseChannel?: string;
  purchaseDate?: string;
  /** In yuan. */
  purchasePrice?: number;
  /** Colours by name. */
  primaryColor?: string;
  accentColor?: string;
  occasionTagId?: number;
  statusTagId?: number;
  styleTagId?: number;
  materialTagId?: number;
  sizeTagId?: number;
  wearCount?: number;
  lastWornAt?: string;
  description?: string;
  favoriteStatus?: number | boolean;
}

export interface WardrobeGarment extends GarmentFields {
  id: number;
  userId?: number;
  /** Counts when `seasonTagIds` is empty. */
  seasonTagId?: number;
  imageUrl?: string;
  cutoutImageUrl?: string;
  images?: { url?: string; path?: string; isPrimary?: boolean; type?: string }[];
  createdAt?: string;
  /** Of an import, sent back when it is confirmed. */
  uploadType?: number;
  /** Names for tags that the dictionaries don't know. */
  category?: string;
  season?: string;
  occasionLabel?: string;
  style?: string;
  styleName?: string;
  styleTagName?: string;
  styleLabel?: string;
  material?: string;
  materialName?: string;
  materialLabel?: string;
  size?: string;
  sizeLabel?: string;
  sizeName?: string;
}

export interface WardrobeCloset {
  id: number;
  userId: number;
  name: string;
  type?: unknown;
  /** From 0. */
  sortNo?: number;
  description?: string;
  coverPath?: string;
  coverUrl?: string;
  clothesCount?: number;
}

/** Without a `userId` it is the signed-in user's closet. */
type ClosetBody = Pick<WardrobeCloset, 'id'> & Partial<WardrobeCloset>;

export interface HomeCarouselItem {
  imageUrl?: string;
  remark?: string;
}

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
function resolveCurrentUser() {
  if (readUserSession !== currentSession()) {
    readUserSession = currentSession();
    readUser = singleFlight(getCurrentUser);
  }
  return readUser();
}

async function fillUserId<Body extends object>(body: Body) {
  return 'userId' in body ? body : { ...body, userId: (await resolveCurrentUser()).userId };
}

export async function getWardrobeClosets(userId?: number | null): Promise<WardrobeCloset[]> {
  const owner = userId ?? (await resolveCurrentUser()).userId;
  return requestList(`${SPACE}/${encodeURIComponent(owner)}/closets`);
}

/** Ends with the new closet's id. */
export const createWardrobeCloset = ({ name, coverFile }: { name: string; coverFile?: FilePart }) =>
  request<number>({
    path: `${SPACE}/closets`,
    method: 'POST',
    contentType: 'multipart',
    body: { name, file: coverFile },
  });

export async function updateWardrobeCloset(changes: ClosetBody): Promise<WardrobeCloset> {
  const body = await fillUserId(changes);
  const reply = await request<Partial<WardrobeCloset> | null>({ path: SPACE, method: 'PUT', body });
  return resolveClosetMutationResponse(reply, body);
}

/** The closet after a change, without the fields that neither the reply nor the sent body knows. */
export function resolveClosetMutationResponse(
  reply: Partial<WardrobeCloset> | null,
  sent: Partial<WardrobeCloset>,
): WardrobeCloset {
  const { type, coverPath, coverUrl } = reply ?? {};
  const sortNo = reply?.sortNo ?? sent.sortNo;
  const description = reply?.description ?? sent.description;
  return {
    id: Number(reply?.id ?? sent.id),
    userId: Number(reply?.userId ?? sent.userId),
    name: reply?.name ?? sent.name ?? '',
    ...withoutAbsent({ type, sortNo, description, coverPath, coverUrl }),
  };
}

export const deleteWardrobeCloset = async (closet: ClosetBody) =>
  request<void>({ path: SPACE, method: 'DELETE', body: await fillUserId(closet) });

/** Deletes the closet's garments and keeps the closet. */
export const clearWardrobeCloset = async (closet: ClosetBody) =>
  request<unknown>({ path: `${SPACE}/clear`, method: 'DELETE', body: await fillUserId(closet) });

export const uploadClosetCover = ({ file, closetId }: { file: FilePart; closetId: number }) =>
  request<void>({
    path: `${SPACE}/uploadClosetCover`,
    method: 'POST',
    contentType: 'multipart',
    body: { file, closetId },
  });

/** Read the replies of the two garment lists with `extractWardrobeGarments`. */
export const getWardrobeGarmentsPage = (body: GarmentPageRequest) =>
  request<unknown>({ path: `${GARMENTS}/page`, method: 'POST', body });

export const getFavoriteWardrobeGarments = (query: { pageNo?: number; pageSize?: number } = {}) =>
  request<unknown>({ path: `${GARMENTS}/favorites${buildQuery(query)}`, method: 'POST' });

export const extractWardrobeGarments = (reply: unknown): WardrobeGarment[] =>
  firstList(reply, ['data', 'items', 'list', 'records', 'rows']);

export const getWardrobeGarmentDetail = (id: number) => request<WardrobeGarment>({ path: garmentPath(id) });

export const createWardrobeGarment = (body: GarmentFields) =>
  request<WardrobeGarment>({ path: GARMENTS, method: 'POST', body });

export const updateWardrobeGarment = async (changes: GarmentFields & { id: number; userId?: number }) =>
  request<WardrobeGarment>({ path: GARMENTS, method: 'PUT', body: await fillUserId(changes) });

export const deleteWardrobeGarment = (id: number) =>
  request<void>({ path: garmentPath(id), method: 'DELETE' });

export const removeFavoriteWardrobeGarment = (id: number) =>
  request<void>({ path: `${garmentPath(id)}/favorite`, method: 'DELETE' });

/** The garment itself may be among them. */
export const getSimilarWardrobeGarments = (id: number, limit = 4) =>
  requestList<WardrobeGarment>(`${GARMENTS}/similar${buildQuery({ id, limit })}`);

export const getHomeGarmentCarousel = () => requestList<HomeCarouselItem>(`${GARMENTS}/home/carousel`);

export const getWardrobeFirstScreen = () => request<unknown>({ path: `${GARMENTS}/first-screen` });

export const getWardrobeGarmentCount = async (query: GarmentSearch & { userId?: number }) =>
  request<unknown>({ path: `${GARMENTS}/count`, method: 'POST', body: await fillUserId(query) });

export const getWardrobeRecommendations = (id: number) =>
  request<unknown>({ path: `${GARMENTS}/recommendations/${encodeURIComponent(id)}` });

/** Read the reply with `extractWardrobeRecommends`. */
export const getWardrobeRecommendPage = (body: { pageNo: number; pageSize: number }) =>
  request<unknown>({ path: '/wardrobe_new/garments_recommend/page', method: 'POST', body });

export const extractWardrobeRecommends = (reply: unknown): unknown[] => firstList(reply, ['items']);

/** Ends with what was recognised. The garment joins the wardrobe once that is confirmed. */
export const uploadWardrobeGarment = (file: FilePart & { needCutout?: boolean }) =>
  requestRecord<WardrobeGarment>('id', {
    path: IMPORTS,
    method: 'POST',
    contentType: 'multipart',
    body: { file, needCutout: file.needCutout },
  });

export const confirmUploadWardrobeGarment = (body: GarmentFields & { id: number; uploadType?: number }) =>
  request<void>({ path: `${IMPORTS}/confirm`, method: 'POST', body });

const garmentPath = (id: number) => `${GARMENTS}/${encodeURIComponent(id)}`;

/** A record laid over another one must not empty its fields. */
function withoutAbsent<Fields extends object>(fields: Fields): Partial<Fields> {
  const present: Partial<Fields> = { ...fields };
  for (const name in present) {
    if (present[name] === undefined || present[name] === null) delete present[name];
  }
  return present;
}
