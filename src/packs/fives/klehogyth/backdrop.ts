// Behind Klehogyth on the banner: the city at night, and the giant who is in no hurry either.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { hx, path } = Kit

Fives.addBackdrop('klehogyth', {
  col: '#b48aff',
  scenery(g) {
    Fives.grethaxTowers(g, 190)
    Fives.floor(g, 190)
  },
  motion(g, { ax, across, px }, t) {
    Fives.risingLanterns(g, t, 190)
    Fives.lordGiant(g, ax + across(50), 230, 1.2, 0.35 + 0.05 * Math.sin(1.5 * t), t)
    if (Math.floor(1.5 * t) % 6) return
    const steps = Array.from({ length: 7 }, (_, i) => [ax + px(120 + (i && 20 * hx(i, Math.floor(t), 1))), px(30 * i)])
    path(g, Fives.LIGHTNING, 2, steps.flat())
  },
})
