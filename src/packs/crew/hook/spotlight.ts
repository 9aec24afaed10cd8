// Todrem marches into the convention with her gang, and wins at hide-and-seek with a drill.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.hook = {
  brief: 'hide',
  jury: 'pose',
  beats: scene({
    march: `${Kit.BAR}: 0.1 step, 0.35 step, 0.6 step, 0.85 step, 1.2 cheer`,
    hide: `${Kit.BAR / 2}: 0.05 whoosh, 0.5 break_obj, 0.6 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 ult, 0.45 star4`,
  }),
}

const { eOut, hx, lerp, path, poly, rect, rgba, seg } = Kit
const { abs, sin, PI } = Math
const FIRE = '#ff8a3a'

const paintedDrill = Kit.prop(
  (g, _, T) => {
    rect(g, '#3c2418', -6, -18, 12, 18)
    rect(g, '#8a5430', -5, -18, 10, 17)
    for (const grip of [-13, -9, -5]) rect(g, '#5a3420', -5, grip, 10, 1.4)
    rect(g, '#a87418', -8, -23, 16, 6)
    rect(g, '#ffd060', -8, -23, 16, 2)
    poly(g, '#4a5060', [-10.6, -23, 0, -55, 10.6, -23])
    poly(g, '#b4bccc', [-9.6, -23, 0, -53, 9.6, -23])
    poly(g, '#e8eef8', [-9.6, -23, 0, -53, -2, -23])
    for (let i = 0; i < 4; i++) {
      const up = (40 * T + 7 * i) % 28
      const half = 9.6 * (1 - up / 30)
      path(g, '#5a6274', 1.6, [-half, -23 - up, half, -26 - up])
    }
  },
  { loop: 7 / 40 },
)

/** A hand drill that stands on its handle; its thread runs up while it turns. */
function drill(g: Kit.Context, x: number, y: number, s: number, T: number): void {
  paintedDrill(g, x, y, { s, t: T })
}

/** Its brim is at the point. */
const hardHat = Kit.thing((g) => {
  poly(g, '#f0c030', [-14, 0, -13, -8, -7, -13, 7, -13, 13, -8, 14, 0])
  rect(g, '#d89c20', -16, -1, 32, 3)
})

function march(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 1.3)
  const x = lerp(-20, 200, going)
  const drop = seg(t, 1.2, 1.5)
  const step = (way: number, i: number): number => (going < 1 ? way * abs(sin(12 * T + i)) : 0)
  Kit.hallShot(S, () => {
    for (const [i, shirt] of ['#f0c040', '#5a9ae8', '#f07ab0'].entries())
      Kit.kid(g, x - 54 - 46 * i, 204, shirt, step(4, i + 1), 2.1)
    Kit.guest(S, hero, x, 0.56, {
      hop: step(2, 0),
      v: Kit.unarmed({ look: hero }),
      holds: (hand) => drill(g, hand.x, hand.y + 8, 1.2, T),
    })
    Kit.guest(S, 'pugrigre', 280, 0.58)
    if (drop > 0) hardHat(g, 280, lerp(30, 76, eOut(drop)))
  })
}

const TOP = 168

const table = Kit.thing((g) => {
  rect(g, '#7c2c3c', 113, TOP + 6, 114, 48)
  for (let i = 0; i < 7; i++) rect(g, '#983a4c', 116 + 16 * i, TOP + 6, 9, 47)
  rect(g, '#c08850', 110, TOP, 120, 6)
})

function hide(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const down = seg(t, 0.05, 0.2)
  const up = eOut(seg(t, 0.45, 0.6))
  Kit.hallShot(S, () => {
    for (const [id, x] of [
      ['shozhim', 60],
      ['klidryfax', 270],
    ] as const) {
      Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.58, { hop: up > 0 ? 3 * abs(sin(10 * T)) : 0 })
      if (down === 1 && up === 0) Kit.mark(g, '?', x, 62, 26, '#ffd060')
    }
    Kit.shadow(g, 170, 222, 120)
    table(g, 0, 0)
    if (down < 1 || up > 0)
      Kit.clip(g, 60, -10, 200, 186, () =>
        S.fig(hero, 170, 224 + 80 * (down - up), { k: 1.6875, v: Kit.unarmed({ look: hero }) }),
      )
    Kit.diamondBurst(g, 170, 150, seg(t, 0.45, 0.85), '#ffd060', 14, 31)
    for (let i = 0; up > 0 && i < 4; i++)
      rect(g, '#8a5c34', 167 + 80 * up * (hx(i, 1, 73) - 0.5), 175 + 60 * up * (hx(i, 2, 73) - 0.5), 6, 3)
  })
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, hero, FIRE, {
    behind() {
      Kit.lighter(g, () => {
        for (let i = 0; i < 18; i++) {
          const k = (0.7 * T + hx(i, 1, 19)) % 1
          Kit.lozenge(g, rgba(i % 2 ? FIRE : '#ffd060', 0.8 * up * sin(PI * k)), 320 * hx(i, 2, 19), 240 - 200 * k, 2, 3)
        }
      })
    },
    before() {
      drill(g, 250, lerp(270, 220, up), 2.2, T)
    },
  })
}

Kit.PAINTERS.hook = { march, hide, pose }
Kit.CUT_LINES.hook = {
  march: 'Вуртаны! Захватываем конвекцию!',
  hide: 'Под столом никого! Я проверила!',
  pose: 'Великий Мрак! И Великий Бур!',
}
Kit.QUOTES.hook = 'Великий Мрак победила. Приз принимает печеньем.'
