// What the train Rudazara is known by, whoever paints it: a claret stripe between gold lines, warm windows, the gold star,
// a chimney under a gold cap, a ringed headlamp and a cow-catcher. Only the body's tone is each picture's own.
export const LIVERY = {
  claret: '#8a1a26',
  gold: '#d8a848',
  pane: '#ffd890',
  chimney: '#1a1c28',
  lens: '#fff6dc',
  bronze: '#4a3c34',
} as const

/** How far the star's inner corners are from its middle, as a share of its rays. */
export const STAR_WAIST = 0.24
