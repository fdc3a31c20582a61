import { buildQuery } from '../http/query';
import { requestList } from './pages';
import { iconAddress, list, number, type Reader, record, text, words } from './readers';

const DICT = '/wardrobe_new/dict';

/** What a garment's tag ids stand for: an entry of a dictionary, a category or a season. */
export interface WardrobeTag {
  id: number;
  code?: string;
  name: string;
  iconImageUrl?: string;
  /** Of the service's replies only the tree has them. */
  children?: WardrobeTag[];
}

const readTag: Reader<WardrobeTag> = record(
  {
    id: number,
    code: text,
    name: words,
    iconImageUrl: iconAddress,
    children: list((child) => readTag(child)),
  },
  'id',
  'name',
);

type TagQuery = { domain?: string; type?: string };

/** For `domain` "garment" the types are "category" and "season". */
export const getWardrobeLevelOneTags = (query: TagQuery) =>
  requestList(readTag, `${DICT}/tags/level1${buildQuery(query)}`);

export const getWardrobeChildTags = (query: { domain: string; parentId: number }) =>
  requestList(readTag, `${DICT}/tags/children${buildQuery(query)}`);

export const getWardrobeTagTree = (query: TagQuery = {}) =>
  requestList(readTag, `${DICT}/tags/tree${buildQuery(query)}`);

export const getWardrobeStatuses = () => requestList(readTag, `${DICT}/statuses`);
export const getWardrobeSeasons = () => requestList(readTag, `${DICT}/seasons`);
export const getWardrobeOccasions = () => requestList(readTag, `${DICT}/occasions`);
export const getWardrobeColors = () => requestList(readTag, `${DICT}/colors`);
export const getWardrobeStyles = () => requestList(readTag, `${DICT}/styles`);
export const getWardrobeSizes = () => requestList(readTag, `${DICT}/sizes`);
export const getWardrobeMaterials = () => requestList(readTag, `${DICT}/materials`);
