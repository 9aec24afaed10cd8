// Behind Nefeth on the banner: the garden at dusk.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('nefeth', {
  col: '#ff8aa0',
  scenery(g, { ax, across }) {
    Fives.garden(g, 206)
    Fives.wideBeam(g, ax, 80, '#ffd8b0', 0.25)
    for (let i = 0; i < 12; i++) Fives.rose(g, across(130 + 16.5 * i), 230, 6)
  },
  motion(g, { across, right }, t) {
    Fives.petals(g, 0.6 * t, 40, 2, '#ff9ab0', across(120), right, 0, 240)
  },
})
