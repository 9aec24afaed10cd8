// The tutorial's own colours, beside those of the databank.
export const HUE = {
  /** Highlighted words: on dark, on the light sheet, and in the coach's banner. */
  orange: '#f4a040',
  orangeDark: '#b85608',
  orangeLight: '#ffc478',
  /** Of what is done, and of advanced trials. */
  teal: '#2fb8a8',
  tealLight: '#a0f0e4',
  tealDark: '#17565a',
  /** An icon on a light disc; a darker one loses its lines. */
  steel: '#66789f',
  white: '#ffffff',
  outline: '#0a0e1c',
} as const
