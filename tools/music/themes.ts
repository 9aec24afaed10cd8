// Themes that several tracks share.

/** Asked for one more tomorrow: it climbs the hill every evening. */
export const TOMORROW = 'd5/1 c5/.5 bb4 a4/1 bb4/.5 c5 | d5/1 f5 e5/2 | d5/1 c5/.5 bb4 a4/1 f4 | g4/1 a4 bb4/2'
export const TOMORROW_CHORDS = 'Dm | Bb C | Dm F | Gm'
