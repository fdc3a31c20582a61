import type { ComponentType } from 'react';

export interface WebPageProps {
  url: string;
  /** What the page is, for screen readers. */
  title: string;
}

/** Shows a page of the web in the room that its parent gives. */
export type WebPage = ComponentType<WebPageProps>;
