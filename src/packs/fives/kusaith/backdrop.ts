// Behind Kusaith on the banner: the yard of the night court, and her tail looking over her shoulder.
import * as Fives from '../scenes/kit.ts'

const { sin } = Math

Fives.addBackdrop('kusaith', {
  col: '#5affb0',
  scenery(g) {
    Fives.courtYard(g, 200)
    Fives.courtLanterns(g, 0, 2)
  },
  motion(g, { ax, across }, t) {
    for (let i = 0; i < 6; i++)
      Fives.talisman(g, across(150 + 28 * i), 90 + 18 * (i % 2) + 5 * sin(1.5 * t + i), 0.3 * sin(t + i), 0.9)
    Fives.tailSpirit(g, ax - 66, 236, 1.8, t, 0.7)
  },
})
