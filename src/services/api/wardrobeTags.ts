import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { requestList } from './replies';

const DICT = '/wardrobe_new/dict';

/** What a garment's tag ids stand for: an entry of a dictionary, a category or a season. */
export interface WardrobeTag {
  id: number;
  code?: string;
  name: string;
  iconImageUrl?: string;
  /** The service answers without them. */
  children?: WardrobeTag[];
}

type TagQuery = { domain?: string; type?: string };

/** For `domain` "garment" the types are "category" and "season". */
export const getWardrobeLevelOneTags = (query: TagQuery) =>
  requestList<WardrobeTag>(`${DICT}/tags/level1${buildQuery(query)}`);

export const getWardrobeChildTags = (query: { domain: string; parentId: number }) =>
  requestList<WardrobeTag>(`${DICT}/tags/children${buildQuery(query)}`);

export const getWardrobeTagTree = (query: TagQuery = {}) =>
  request<unknown>({ path: `${DICT}/tags/tree${buildQuery(query)}` });

export const getWardrobeStatuses = () => requestList<WardrobeTag>(`${DICT}/statuses`);
export const getWardrobeSeasons = () => requestList<WardrobeTag>(`${DICT}/seasons`);
export const getWardrobeOccasions = () => requestList<WardrobeTag>(`${DICT}/occasions`);
export const getWardrobeColors = () => requestList<WardrobeTag>(`${DICT}/colors`);
export const getWardrobeStyles = () => requestList<WardrobeTag>(`${DICT}/styles`);
export const getWardrobeSizes = () => requestList<WardrobeTag>(`${DICT}/sizes`);
export const getWardrobeMaterials = () => requestList<WardrobeTag>(`${DICT}/materials`);
