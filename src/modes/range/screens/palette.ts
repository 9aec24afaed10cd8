// The colours of the training range: a cabinet of violet glass and pink neon.
export const RANGE = {
  accent: '#ff7ad8',
  /** Values as they usually are, and those that the player has changed. */
  number: '#5ad8ff',
  changed: '#ffd471',
  dim: '#8a7aaa',
  light: '#efe6ff',
  weak: '#6aff9a',
  resist: '#ff8a7a',
  boss: '#ff7070',
  elite: '#f2dc9a',
  back: '#120a20',
  /** What stands out of the background, and what lies under it. */
  panel: '#1d1232',
  well: '#0c0617',
  edge: '#4a3470',
  lit: 'rgba(255, 122, 216, 0.2)',
} as const

export const TIER_TAG = { boss: 'Б', elite: 'Э', normal: '' } as const
export const TIER_COL = { boss: RANGE.boss, elite: RANGE.elite, normal: RANGE.dim } as const
