/** The green monitor of the cabinet: its screen, text, bright text, lesser text, and frames. Text on it has no shadow. */
export const CRT = { bg: '#021006', fg: '#5aff7a', hi: '#b8ffc8', mid: '#3ac85a', dim: '#1e6a30' } as const
