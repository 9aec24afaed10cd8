// Kaiskyn inspects the figures that are sold of her, and has them cleared.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.kaiskyn = {
  brief: 'spin',
  jury: 'pose',
  beats: scene({
    dolls: `${Kit.BAR}: 0.1 step, 0.5 scan, 1.0 text, 1.3 deny`,
    spin: `${Kit.BAR / 2}: 0.05 swing, 0.3 swing, 0.55 break_obj`,
    pose: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 break, 0.5 star4`,
  }),
}

const { eOut, ell, lerp, lighter, path, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { cos, min, sin, PI } = Math
const ICE = '#a8d8ff'

/** The top of the table. */
const SHELF = 166

function plinth(g: Kit.Context, x: number, y: number): void {
  ell(g, '#2a1c44', x, y + 1, 12, 4)
  ell(g, '#8a68c0', x, y - 1, 11, 3.4)
  ell(g, '#b498e0', x, y - 2, 9, 2.4)
}

const STALL = { x: 142, w: 168 }

const paintedStall = Kit.thing((g) => {
  rect(g, '#2c1e4a', STALL.x, SHELF, STALL.w, 55)
  for (let i = 0; i < 6; i++)
    poly(g, '#3c2a64', [
      STALL.x + 28 * i,
      SHELF,
      STALL.x + 28 * i + 20,
      SHELF,
      STALL.x + 28 * i + 14,
      221,
      STALL.x + 28 * i + 4,
      221,
    ])
  rect(g, '#c8b0f0', STALL.x - 3, SHELF, STALL.w + 6, 4)
})

function stall(g: Kit.Context): void {
  Kit.ell(g, 'rgba(0, 0, 0, 0.4)', STALL.x + STALL.w / 2, 222, 0.56 * STALL.w, 5)
  paintedStall(g, 0, 0)
  rect(g, '#fff4e0', STALL.x + 44, SHELF + 14, 80, 19)
  Kit.lettering(g, 'ФИГУРКИ', STALL.x + 84, SHELF + 28, `bold 12px ${Kit.SERIF}`, '#6a3a9c')
}

const PLACES = [164, 195, 226, 257, 288]

function dolls(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const going = seg(t, 0, 0.5)
  const scan = seg(t, 0.5, 0.9)
  const tag = eOut(seg(t, 0.95, 1.2))
  Kit.hallShot(S, () => {
    stall(g)
    for (const x of PLACES) {
      plinth(g, x, SHELF - 1)
      S.fig(hero, x, SHELF - 2, { k: 0.6 })
    }
    Kit.guest(S, hero, lerp(-30, 84, sm(going)), 0.6, { pose: Kit.arriving(t, going, 'reach') })
    if (scan > 0 && scan < 1) {
      const x = lerp(146, 304, scan)
      lighter(g, () => {
        rect(g, rgba('#50f0ff', 0.22), 146, 104, x - 146, 62)
        rect(g, '#a8ffff', x, 100, 2, 68)
      })
      shine(g, x, 134, 30, '#50f0ff', 0.7)
    }
    if (tag <= 0) return
    placed(g, 226, 76, -0.08, tag, () => {
      rect(g, 'rgba(0, 0, 0, 0.4)', -42, -20, 88, 46)
      rect(g, '#1a1430', -44, -23, 88, 46)
      rect(g, '#50f0ff', -44, -23, 88, 1)
      Kit.lettering(g, 'СХОДСТВО', 0, -11, `bold 9px ${Kit.FONT}`, '#a8ffff')
      Kit.lettering(g, '70%', 0, 16, `bold 26px ${Kit.SERIF}`, '#ff5a5a')
    })
  })
}

/** Where a figure that has been knocked off the table lies. */
const LANDING = [-8, 30, 290, 328]

function spin(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const turn = 18 * t
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, Kit.CX, ICE, 1, 60)
  const [hx0, hy0] = [Kit.CX + 52 * cos(turn), 150 + 12 * sin(turn)]
  const hammer = (): void => Kit.hammer(g, hx0, hy0, 1.5, (PI / 2) * cos(turn))
  if (sin(turn) < 0) hammer()
  Kit.guest(S, hero, Kit.CX, 0.62, { flip: cos(turn) < 0, pose: 'thrust' })
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      Kit.arc(g, rgba('#e0f4ff', 0.75 - 0.2 * i), 4 - i, Kit.CX, 150, 62 + 11 * i, 16 + 4 * i, turn - 2.4, turn)
    }
  })
  if (sin(turn) >= 0) hammer()
  for (const [i, to] of LANDING.entries()) {
    const k = seg(t, 0.45 + 0.04 * i, 0.9)
    if (k <= 0) continue
    const from = Kit.CX + (i < 2 ? -30 : 30)
    const rot = (i < 2 ? -1 : 1) * min(1, k) * (2 * PI + PI / 2)
    S.fig(hero, lerp(from, to, k), lerp(156, 206, k * k) - 70 * sin(PI * k), { k: 0.6, rot, flip: i % 2 === 1 })
    Kit.sparks(g, from, 150, seg(t, 0.45 + 0.04 * i, 0.75 + 0.04 * i), ICE, 6, 61 + i)
  }
  Kit.vignette(g, 0.4)
}

/** A cut diamond whose girdle is at the point. */
function gem(g: Kit.Context, x: number, y: number, r: number): void {
  const table = y - 0.6 * r
  const point = y + 1.2 * r
  poly(g, '#3a78b8', [x - r - 1, y, x - 0.6 * r, table - 1, x + 0.6 * r, table - 1, x + r + 1, y, x, point + 1.5])
  poly(g, '#8acaf4', [x - r, y, x, point, x - 0.35 * r, y])
  poly(g, '#c8ecff', [x - 0.35 * r, y, x, point, x + 0.35 * r, y])
  poly(g, '#68acdc', [x + 0.35 * r, y, x, point, x + r, y])
  poly(g, '#b4e2fc', [x - r, y, x - 0.6 * r, table, x - 0.35 * r, y])
  poly(g, '#f4fcff', [x - 0.6 * r, table, x + 0.6 * r, table, x + 0.35 * r, y, x - 0.35 * r, y])
  poly(g, '#90ccf0', [x + r, y, x + 0.6 * r, table, x + 0.35 * r, y])
  path(g, '#ffffff', 1, [x - r, y, x + r, y])
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const fallen = seg(t, 0, 0.32) ** 2
  Kit.poseShot(S, hero, ICE, {
    behind() {
      for (let i = 0; i < 9; i++) {
        const x = Kit.across(g, (i + 0.5) / 9)
        const sway = 3 * sin(1.4 * T + 2 * i)
        placed(g, x, 40 + 22 * (i % 3) + sway, 0.3 * sin(i), 1, () => {
          poly(g, rgba('#d8f0ff', 0.7), [-2.5, 0, 0, -16, 2.5, 0, 0, 12])
          poly(g, rgba('#7ab8e8', 0.7), [0, -16, 2.5, 0, 0, 12])
        })
      }
    },
    before() {
      const landed = seg(t, 0.3, 0.7)
      const dip = 6 * sin(PI * seg(t, 0.3, 0.5))
      Kit.hand(g, 254, 128 + dip, 1.25, eOut(seg(t, 0, 0.2)), true, hero)
      gem(g, 254, lerp(-60, 70, fallen) + dip, 27)
      shine(g, 254, 78, 60, '#c8f0ff', 0.9 * (1 - landed) * Number(t > 0.3) + 0.25 * fallen)
      Kit.sparks(g, 254, 78, landed, ICE, 18, 87)
      if (landed > 0) Kit.star4(g, 240, 54 + dip, 5 + 3 * sin(5 * T), '#ffffff')
    },
  })
}

Kit.PAINTERS.kaiskyn = { dolls, spin, pose }
Kit.CUT_LINES.kaiskyn = {
  dolls: 'Даю три слова. Не я. Брак.',
  spin: 'Одно слово. Распродажа.',
  pose: 'Ноль слов.',
}
Kit.QUOTES.kaiskyn = 'Даю шесть слов. Аплодисменты скучные. Алмаз нормальный. Дальше. Выход.'
