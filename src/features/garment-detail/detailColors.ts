export const detailColors = {
  danger: '#D81E06',
  /** What a row without a value shows. */
  muted: '#C8C1BA',
  rowIcon: '#948A82',
  chevron: '#8F8983',
  divider: '#F1EEEB',
  /** A row that is chosen, pressed or being edited. */
  tint: '#FAF7F3',
  backdrop: 'rgba(15, 14, 17, 0.32)',
} as const;
