import type * as types from './types';

export const WebPage: types.WebPage = ({ url, title }) => (
  <iframe src={url} title={title} style={{ flex: 1, width: '100%', border: 0 }} />
);
