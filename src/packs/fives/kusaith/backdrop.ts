// Behind Kusaith on the banner: the yard of the night court, and her tail looking over her shoulder.
import * as Fives from '../scenes/kit.ts'

Fives.addBackdrop('kusaith', {
  col: '#5affb0',
  scenery(g) {
    Fives.greenNight(g, 0, 200)
    Fives.courtLanterns(g, 0, 2)
  },
  motion(g, { ax, across }, t) {
    for (let i = 0; i < 6; i++) Fives.talisman(g, across(150 + 28 * i), 110 + 5 * Math.sin(1.5 * t + i), 0.3 * Math.sin(t + i), 1)
    Fives.tailSpirit(g, ax + across(70), 236, 1.4, t, 0.55)
  },
})
