// Behind Klehogyth on the banner: the city at night, and the giant who is in no hurry either.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { clip } from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { sin } = Math

Fives.addBackdrop('klehogyth', {
  col: '#b48aff',
  scenery(g) {
    Fives.grethaxTowers(g, 190)
    Fives.terrace(g, 190)
  },
  motion(g, { ax, left, right }, t) {
    clip(g, left, 0, right, 240, () => Fives.risingLanterns(g, t, 190))
    Fives.lordGiant(g, ax - 76, 230, 1.2, 0.55 + 0.05 * sin(1.5 * t), t)
    if (Math.floor(1.5 * t) % 6 === 0) Kit.bolt(g, ax + 66, 0, ax + 66, 150, Math.floor(t), Fives.LIGHTNING, 1.5)
  },
})
