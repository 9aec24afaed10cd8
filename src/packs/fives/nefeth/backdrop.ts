// Behind Nefeth on the banner: the garden at dusk.
import { clip } from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('nefeth', {
  col: '#ff8aa0',
  scenery(g, { ax, left, right }) {
    Fives.garden(g, 206)
    Fives.beam(g, ax, 80, '#ffd8b0', 0.25)
    clip(g, left, 0, right, 240, () => Fives.roseBed(g, 0, 236, 12))
  },
  motion(g, { across, right }, t) {
    Fives.petals(g, 0.6 * t, 40, 2, '#ff9ab0', across(120), right, 0, 240)
  },
})
