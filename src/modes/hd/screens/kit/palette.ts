/**
 * The green monitor of the cabinet: its screen, text, bright text, lesser text, frames, what can't be chosen, and the second
 * colour of its tube. Text on it has no shadow.
 */
export const CRT = {
  bg: '#021006',
  fg: '#5aff7a',
  hi: '#b8ffc8',
  mid: '#4cc06a',
  dim: '#1e6a30',
  off: '#7c9a84',
  amber: '#ffcf6a',
} as const
