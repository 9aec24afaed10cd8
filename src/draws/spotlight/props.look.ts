// The places and props of the guests' turns.
import type { Context } from '../../art/canvas.ts'
import { LH, LW, WIDE_SHIFT, WIDE_W } from '../../art/numbers.ts'
import { stage } from '../../cine/stage.ts'
import type { Looks, Sheet } from '../../look.ts'
import * as Kit from './kit.ts'

type Prop = (g: Context, T: number, S: Kit.CineStage) => void

const PLACES: Record<string, Prop> = {
  hall: (_, __, S) =>
    Kit.hallShot(S, () => {
      Kit.guest(S, 'lablun', 80)
      Kit.guest(S, 'hidreskan', 160, 0.5)
      Kit.kid(S.g, 240, 224, '#e05a4a', 6, 1.8)
    }),
  corridor(g, T) {
    Kit.corridor(g, T)
    Kit.door(g, 60, 70, 0)
    Kit.door(g, 180, 70, 0.8)
  },
  pose(g, T, S) {
    S.t = 0.42
    Kit.poseShot(S, 'gabesku', '#5a8aff', { before: () => Kit.hand(g, 240, 170, 1.1) })
    Kit.pathStencil(g, 'nyden', 60, 200, '#ffd060', 1)
    Kit.motes(g, 160, T, 1)
  },
  stage(g, T) {
    Kit.stageFloor(g, 1)
    for (const [i, col] of Object.values(Kit.HER).entries()) Kit.beam(g, 80 + 80 * i, col, 1)
    Kit.audience(g, T)
  },
}

const PROPS: Record<string, Prop> = {
  hands(g) {
    Kit.hand(g, -28, -10, 1)
    Kit.hand(g, 26, -10, 1.3, 1, true, { skin: '#f8e2d6', gloves: '#ffffff', top: '#ff6aa8' })
  },
  wink(_, __, S) {
    S.bust('gabesku', 0, 62, 124)
    Kit.wink(S, 'gabesku', 0, 62, 124, 1, { side: -1 })
    Kit.wink(S, 'gabesku', 0, 62, 124, 0.5, { side: 1 })
  },
  kid: (g) => Kit.kid(g, 0, 50, '#4a90e0', 0, 2.4),
  sparks: (g) => Kit.diamondBurst(g, 0, -10, 0.4, '#ffd060', 24, 3),
  hearts(g) {
    for (const [i, size] of [8, 14, 24].entries()) Kit.heartAt(g, 34 * i - 34, 0, size, 1)
  },
  phone: (g) => Kit.phone(g, 0, 0, 2.4, 0.1),
  easel: (g) => Kit.easel(g, 0, 56, 0.8),
  hat: (g) => Kit.hat(g, 0, 0, 2),
  hammer: (g) => Kit.hammer(g, 0, 30, 1.4, 0.2),
  syringe: (g) => Kit.syringe(g, -28, 20, -0.4, 0.9),
  tablet: (g, T) => Kit.tablet(g, 0, 0, 2.4, T),
  brush: (g) => Kit.brush(g, 0, 4, 1.7, 0.4),
  tiles(g) {
    for (let i = 0; i < 4; i++) Kit.tile(g, 28 * i - 42, 0, 2, i, i < 3)
  },
  giftBox: (g) => Kit.giftBox(g, 0, 4, 3, '#4a70d8'),
  blade: (g) => Kit.blade(g, -20, 30, 70, 0.6, '#c8e8ff'),
  fireball: (g, T) => Kit.fireball(g, T, 0, 10, 16),
  cup: (g, T) => Kit.cup(g, 0, 36, 3, T + 0.4, 1),
  suitcases(g) {
    Kit.suitcase(g, -26, 40, 0)
    Kit.suitcase(g, 26, 40, 1)
  },
  seatBack: (g) => Kit.seatBack(g, -50, -50, 100, 100),
  catSticker: (g) => Kit.catSticker(g, 0, 4, 4),
  marks: (g) => Kit.mark(g, '!?', 0, 16, 48),
  plus: (g) => Kit.plus(g, 0, 0, 20, '#9affb8', 1),
  wand: (g) => Kit.wand(g, 0, -20, 2, 0.2),
  gynoid: (_, __, S) => Kit.gynoidAt(S, 0, 58, 116),
  tresodrun: (_, __, S) => Kit.tresodrunAt(S, 0, 58, 0.7),
}

const sheet =
  (props: Record<string, Prop>, size: readonly [number, number], wide = false): Sheet =>
  () =>
    Object.entries(props).map(([label, prop]) => ({
      label,
      size,
      back: '#242a44',
      paint(g, time) {
        g.save()
        if (size[0] === size[1]) g.translate(size[0] / 2, size[1] / 2)
        g._wide = wide
        if (wide) g.translate(WIDE_SHIFT, 0)
        prop(g, time, stage(g, undefined, time))
        g.restore()
      },
    }))

export default {
  'spot-places': sheet(PLACES, [LW, LH]),
  'spot-places-wide': sheet(PLACES, [WIDE_W, LH], true),
  'spot-props': sheet(PROPS, [124, 124]),
} satisfies Looks
