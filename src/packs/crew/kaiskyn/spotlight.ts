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

const { eOut, ell, lerp, lighter, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { sin, PI } = Math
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

function spin(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const back = eOut(seg(t, 0.02, 0.24))
  const blow = seg(t, 0.42, 0.54)
  const since = seg(t, 0.54, 0.92)
  const jolt = since > 0 && since < 0.4 ? 2 * sin(80 * t) : 0
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, Kit.CX, ICE, 1, 90)
  S.lamp({ at: [160, -60], colour: '#d8f0ff', reach: 150, shadow: '#181238', depth: 0.5 })
  g.save()
  g.translate(Math.round(jolt), 0)
  const pose = blow > 0 ? Kit.between('raise', 'strike', blow) : Kit.between('stand', 'raise', back)
  // The last three, in a row.
  for (const [i, x] of [190, 226, 262].entries()) {
    ell(g, 'rgba(0, 0, 0, 0.4)', x, 211, 18, 4)
    if (since > 0) {
      const far = since * (150 + 50 * i)
      S.fig(hero, x + far, 186 - 150 * sin(0.5 * PI * since) - 20 * i + 90 * since * since, {
        k: 1,
        rot: 7 * since + i,
        grows: true,
      })
      Kit.sparks(g, x, 160, since, ICE, 7, 61 + i)
    } else {
      plinth(g, x, 208)
      S.fig(hero, x, 206, { k: 1 })
    }
  }
  Kit.guest(
    S,
    hero,
    96,
    0.68,
    {
      pose,
      v: { mood: 'flat' },
      holds({ x, y }) {
        Kit.hammer(g, x, y, 2, lerp(lerp(0.4, -0.7, back), 1.5, blow))
      },
    },
    214,
  )
  if (blow > 0 && since < 0.6) Kit.swoosh(g, '#d8f0ff', 12, 106, 124, 104, 98, -2, -2 + 2.2 * blow)
  Kit.impact(g, 188, 150, 54, since, ICE, 5)
  g.restore()
  Kit.vignette(g, 0.4)
}

/** A cut diamond whose girdle is at the point. */
const gem = Kit.thing((g) => {
  const [r, table, point] = [27, -17, 32]
  poly(g, '#8acaf4', [-r, 0, 0, point, -0.35 * r, 0])
  poly(g, '#c8ecff', [-0.35 * r, 0, 0, point, 0.35 * r, 0])
  poly(g, '#4c90cc', [0.35 * r, 0, 0, point, r, 0])
  poly(g, '#a4d8f8', [-r, 0, -0.6 * r, table, -0.35 * r, 0])
  poly(g, '#f4fcff', [-0.35 * r, 0, -0.6 * r, table, 0.6 * r, table, 0.35 * r, 0])
  poly(g, '#68acdc', [r, 0, 0.6 * r, table, 0.35 * r, 0])
  rect(g, '#ffffff', -r, -1, 2 * r, 1)
  rect(g, '#ffffff', -9, table + 2, 10, 2)
})

const CATCHES = Kit.poseOf([4, 6, [-46, 52], [46, 76], [-8, -2], [8, 2]], 'catches without looking')
const OFFERS = Kit.poseOf([-2, 2, [-46, 52], [58, 112], [-8, -2], [8, 2]], 'has caught it')

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const fallen = seg(t, 0, 0.32) ** 2
  const landed = seg(t, 0.3, 0.7)
  Kit.poseShot(S, hero, ICE, {
    x: 128,
    pose: t < 0.3 ? 'stand' : Kit.between(CATCHES, OFFERS, eOut(seg(t, 0.36, 0.5))),
    // She doesn't look.
    v: t > 0.62 ? { mood: 'flat' } : { closed: true, mood: 'flat' },
    holds(hand) {
      const [x, y] = t < 0.3 ? [212, 130] : [hand.x + 2, hand.y - 4]
      gem(S, x, lerp(-40, y - 30 - (t > 0.9 ? Math.round(16 * Math.abs(sin(2.6 * T))) : 0), fallen), 1)
      shine(g, x, y - 34, 80, '#c8f0ff', 0.9 * (1 - landed) * Number(t > 0.3) + 0.25 * fallen)
      Kit.sparks(g, x, y - 30, landed, ICE, 18, 87)
      if (landed > 0) Kit.star4(g, x - 12, y - 50, 6 + 4 * sin(5 * T), '#ffffff')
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
