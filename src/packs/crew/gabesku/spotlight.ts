// Gabesku rehearses before a mirror and a door, and leads the parade of the heroines under a fresh wind.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.gabesku = {
  brief: 'parade',
  jury: 'pose',
  beats: scene({
    mirror: `${Kit.BAR}: 0.05 lever, 0.15 select, 0.25 select, 0.35 select, 0.7 text`,
    door: `${Kit.BAR}: 0.1 step, 0.45 step, 0.8 step, 1.15 step, 1.5 door`,
    parade: `${Kit.BAR}: 0.05 whoosh, 0.3 cheer, 0.6 step, 0.9 step, 1.2 buff, 1.5 clap`,
    pose: `${Kit.BAR}: 0.05 lever, 0.3 whoosh, 0.5 cheer, 0.9 shutter, 1.4 star5`,
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg, addGlow, sm } = Kit
const { abs, sin, cos, PI } = Math
const BLUE = '#5a8aff'
const GLASS = { x: 80, y: 22, w: 160, h: 150 }
const GOLD = '#d8a848'

function paintDressingRoom(g: Kit.Context): void {
  Kit.wash(g, '#2a1a2c', '#140c18')
  for (let x = -40; x < 380; x += 40) rect(g, rgba('#000000', 0.25), x, 0, 1, 190)
  const { x, y, w, h } = GLASS
  rect(g, '#3c2418', x - 9, y - 9, w + 18, h + 18)
  rect(g, '#a87838', x - 8, y - 8, w + 16, h + 16)
  rect(g, '#e0b860', x - 8, y - 8, w + 16, 2)
  rect(g, '#6a4420', x - 2, y - 2, w + 4, h + 4)
}

function mirror(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const blink = (from: number, shut: number, open: number, end: number): number => seg(t, from, shut) - seg(t, open, end)
  const { x, y, w, h } = GLASS
  Kit.bgLayer(g, 'dressing room', paintDressingRoom)
  Kit.clip(g, x, y, w, h, () => {
    Kit.vgrad(
      g,
      y,
      y + h,
      [
        [0, '#5a7494'],
        [1, '#26344c'],
      ],
      x,
      w,
    )
    S.bust(hero, 160, 196, 134, { flip: true })
    Kit.wink(S, hero, 160, 196, 134, blink(0.6, 0.68, 0.72, 0.8) + blink(1.1, 1.16, 1.2, 1.3), { flip: true, bare: true })
    for (const [from, wide] of [
      [92, 16],
      [116, 6],
    ]) {
      poly(g, rgba('#ffffff', 0.12), [from, y + h, from + wide, y + h, from + wide + 50, y, from + 50, y])
    }
  })
  for (let row = 0; row < 6; row++) {
    const on = seg(t, 0.12 + 0.05 * row, 0.16 + 0.05 * row)
    for (const bulb of [x - 21, x + w + 22]) {
      ell(g, on > 0 ? '#fff4d0' : '#5a4a4c', bulb, 30 + 26 * row, 6, 6)
      addGlow(g, bulb, 30 + 26 * row, 14, '#ffd890', 0.5 * on)
    }
  }
  rect(g, '#5a3624', 0, 188, Kit.LW, 52)
  rect(g, '#b88050', 0, 188, Kit.LW, 2)
  rect(g, '#3a68d0', 40, 178, 30, 12)
  rect(g, '#e8f0f8', 262, 174, 9, 16)
  Kit.vignette(g, 0.45)
}

function door(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const open = seg(t, 1.5, 1.8)
  const pacing = t < 1.4
  Kit.wash(g, '#0c0a18', '#05040c')
  rect(g, '#141026', 0, 206, Kit.LW, 34)
  addGlow(g, 160, 208, lerp(50, 90, open), '#ffd890', lerp(0.4, 0.8, open))
  rect(g, '#241a30', 124, 38, 74, 170)
  // The light within, and the leaf that leaves a slit of it.
  rect(g, open > 0.5 ? '#fff2cc' : '#ffe8b0', 130, 44, 62, 163)
  rect(g, '#3a2a44', 130, 44, 60 - 14 * open, 162)
  for (const top of [58, 128]) rect(g, '#2c2036', 136, top, 48 - 14 * open, 58)
  ell(g, GOLD, 183 - 14 * open, 128, 3, 3)
  Kit.guest(S, hero, 160 + 80 * sin(4.5 * Math.min(t, 1.4)) * (1 - seg(t, 1.4, 1.7)), 0.6, {
    tint: '#0a0816',
    ta: 0.35,
    flip: pacing && cos(4.5 * t) < 0,
    hop: pacing ? 1.5 * abs(sin(12 * t)) : 0,
  })
  Kit.vignette(g, 0.5)
}

/** One pale streak of it. */
const wind = (g: Kit.Context, x: number, y: number, a: number): void =>
  Kit.path(g, rgba('#e4f2ff', a), 1, [x, y, x + 26, y - 2, x + 50, y + 1])

function parade(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const gust = seg(t, 0.02, 0.4)
  Kit.stageFloor(g, 0.6)
  for (const [i, x] of [70, 140, 210].entries()) Kit.beam(g, x, i % 2 ? '#ffffff' : BLUE, 0.6 + 0.4 * sin(2 * T + i), 34)
  rect(g, GOLD, 36, 20, 248, 2)
  for (let i = 0; i < 6; i++) {
    const x = 38 + 41 * i
    const sway = 4 * (0.3 + gust) * sin(6 * T)
    poly(g, i % 2 ? '#f4f6ff' : '#2c58c8', [x, 22, x + 40, 22, x + 40 - sway, 46, x + sway, 46])
  }
  for (let i = 0; gust < 1 && i < 6; i++) wind(g, 320 - 400 * gust + 30 * (i % 3), 50 + 24 * i, 0.7 * sin(PI * gust))
  for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
    const going = seg(t, 0.4 + 0.25 * i, 1 + 0.25 * i)
    Kit.guest(S, Kit.lookOf(id, S.game, false), lerp(-30, 70 + 52 * i, sm(going)), 0.56, { hop: Kit.bounce(t, going) })
  }
  Kit.guest(S, hero, 252, 0.66)
  const falling = seg(t, 1.2, 1.4)
  for (let i = 0; falling > 0 && i < 24; i++) {
    const x = 320 * hx(i, 2, 61) + 6 * sin(3 * T + i)
    const y = 200 * ((0.4 * T + hx(i, 1, 61)) % 1)
    rect(g, rgba(['#ffffff', BLUE, '#ffd060'][i % 3], falling), Math.round(x), Math.round(y), 2, 2)
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const raised = eOut(seg(t, 0.2, 0.6))
  Kit.poseShot(S, hero, BLUE, {
    behind() {
      for (let i = 0; i < 20; i++) {
        const x = (((320 * hx(i, 2, 37) - 40 * T * (0.5 + hx(i, 3, 37))) % 320) + 320) % 320
        const y = Kit.LH * ((0.3 * T + hx(i, 1, 37)) % 1)
        Kit.plus(g, Math.round(x), Math.round(y), 2, '#ffffff', 0.7)
      }
    },
    before() {
      Kit.hand(g, 200, lerp(240, 150, raised), 1, raised, true, hero)
      for (let i = 0; i < 5; i++) wind(g, ((160 * T + 80 * i) % 400) - 50, 40 + 30 * i, 0.5)
    },
  })
}

Kit.PAINTERS.gabesku = { mirror, door, parade, pose }
Kit.CUT_LINES.gabesku = {
  mirror: 'Достопочтенное зеркало, я начинаю.',
  door: 'Многоуважаемая дверь... нет. Короче.',
  parade: 'Дамы, господа, любезный ветер... Марш.',
  pose: 'Глубокочтимый фотограф... Снимайте.',
}
Kit.QUOTES.gabesku = 'Почтеннейшая публика, любезнейшие стены, милейший сквозняк! Ворота открыты.'
