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

const { ell, eOut, hx, lerp, poly, rect, rgba, seg, shine, sm } = Kit
const { sin, cos, PI } = Math
const BLUE = '#5a8aff'
const GLASS = { x: 80, y: 18, w: 160, h: 158 }
const GOLD = '#d8a848'

function paintDressingRoom(g: Kit.Context): void {
  Kit.wash(g, '#2a1a2c', '#140c18')
  for (let x = -40; x < 380; x += 40) rect(g, rgba('#000000', 0.25), x, 0, 1, 190)
  const { x, y, w, h } = GLASS
  rect(g, '#3c2418', x - 9, y - 9, w + 18, h + 18)
  rect(g, '#a87838', x - 8, y - 8, w + 16, h + 16)
  rect(g, '#e0b860', x - 8, y - 8, w + 16, 2)
  rect(g, '#6a4420', x - 2, y - 2, w + 4, h + 4)
  for (const left of [x - 30, x + w + 13]) rect(g, '#3a2630', left, 16, 18, 156)
}

function mirror(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const blink = (from: number, shut: number, open: number, end: number): number => seg(t, from, shut) - seg(t, open, end)
  const { x, y, w, h } = GLASS
  Kit.bgLayer(g, 'dressing room', paintDressingRoom)
  const lit = seg(t, 0.12, 0.45)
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
    shine(g, 160, 90, 120, '#ffe8c0', 0.35 * lit)
    S.bust(hero, 160, 196, 140, { flip: true })
    if (lit < 1) S.bust(hero, 160, 196, 140, { flip: true, tint: '#101828', a: 0.5 * (1 - lit) })
    if (lit === 1) Kit.wink(S, hero, 160, 196, 140, blink(0.6, 0.68, 0.72, 0.8) + blink(1.1, 1.16, 1.2, 1.3), { flip: true })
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
      shine(g, bulb, 30 + 26 * row, 20, '#ffd890', 0.6 * on)
    }
  }
  Kit.vgrad(g, 184, Kit.LH, [
    [0, '#7a4c30'],
    [1, '#3a2018'],
  ])
  rect(g, '#b88050', 0, 184, Kit.LW, 2)
  // A medal's case, a bottle, and the speech, which is long.
  rect(g, '#24408c', 40, 176, 30, 14)
  rect(g, '#3a68d0', 40, 176, 30, 4)
  ell(g, GOLD, 55, 183, 3, 3)
  rect(g, '#e8f0f8', 262, 170, 9, 18)
  rect(g, '#8ab4e0', 264, 165, 5, 5)
  rect(g, '#f6efdc', 96, 190, 128, 50)
  for (let i = 0; i < 6; i++) rect(g, rgba('#403850', 0.6), 102, 195 + 6 * i, 112 - 22 * hx(i, 1, 3), 2)
  Kit.vignette(g, 0.45)
}

function door(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const open = seg(t, 1.5, 1.8)
  const settling = seg(t, 1.4, 1.7)
  const way = t < 1.4 ? 84 * sin(4.5 * t) : lerp(84 * sin(6.3), 0, settling)
  Kit.wash(g, '#0c0a18', '#05040c')
  rect(g, '#141026', 0, 206, Kit.LW, 34)
  shine(g, 160, 208, lerp(50, 110, open), '#ffd890', lerp(0.5, 0.9, open))
  rect(g, '#241a30', 124, 38, 72, 170)
  rect(g, '#ffe8b0', 130, 44, 60, 163)
  const leaf = lerp(58, 30, eOut(open))
  poly(g, '#3a2a44', [130, 44, 130 + leaf, 44 + 8 * open, 130 + leaf, 205 + 7 * open, 130, 205])
  for (const top of [58, 128]) {
    poly(g, '#2c2036', [136, top, 124 + leaf, top + 7 * open, 124 + leaf, top + 56 + 6 * open, 136, top + 56])
  }
  ell(g, GOLD, 130 + leaf - 6, 128, 3, 3)
  Kit.lettering(g, 'СЦЕНА', 160, 32, `bold 10px ${Kit.SERIF}`, '#ffd890')
  // The light falls through the door in a wedge.
  Kit.lighter(g, () =>
    poly(g, rgba('#ffd890', 0.1 + 0.22 * open), [132 + leaf, 207, 190, 207, 214 + 40 * open, 240, 120 - 20 * open, 240]),
  )
  Kit.guest(
    S,
    hero,
    160 + way,
    0.6,
    { tint: '#0a0816', ta: 0.4 - 0.2 * open, flip: t < 1.4 && cos(4.5 * t) < 0, pose: t < 1.7 ? Kit.walking(t, 4) : 'reach' },
    228,
  )
  Kit.vignette(g, 0.5)
}

function wind(g: Kit.Context, a: number, T: number, rightward: boolean): void {
  for (let i = 0; i < 7; i++) {
    const run = (160 * T * (1 + 0.2 * (i % 3)) + 97 * i) % 480
    const x = rightward ? run - 110 : 400 - run
    Kit.path(g, rgba('#e4f2ff', a * (0.5 + 0.5 * hx(i, 1, 8))), 1, [x, 40 + 24 * i, x + 30, 38 + 24 * i, x + 56, 41 + 24 * i])
  }
}

function parade(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const gust = seg(t, 0.02, 0.4)
  Kit.stageFloor(g, T, 0.75)
  for (const [i, x] of [70, 140, 210].entries()) Kit.beam(g, x, i % 2 ? '#ffffff' : BLUE, 0.6 + 0.4 * sin(2 * T + i), 38)
  rect(g, GOLD, 24, 20, 272, 2)
  for (let i = 0; i < 6; i++) {
    const x = 30 + 44 * i
    const sway = (side: number): number => x + 20 + 20 * side - 14 * gust + 4 * (0.3 + gust) * side * sin(6 * T + i)
    poly(g, i % 2 ? '#f4f6ff' : '#2c58c8', [x, 22, x + 40, 22, sway(1), 54, (sway(1) + sway(-1)) / 2, 46, sway(-1), 54])
    Kit.diamond(g, GOLD, x + 20 - 5 * gust, 33, 4, 6)
  }
  if (gust < 1) wind(g, sin(PI * gust), 2 * T, false)
  for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
    const going = seg(t, 0.4 + 0.25 * i, 1 + 0.25 * i)
    const x = lerp(-90, 164 - 58 * i, sm(going))
    Kit.guest(S, Kit.lookOf(id, S.game, false), x, 0.56, {
      pose: Kit.arriving(t, going, (['cheer', 'proud', 'lift'] as const)[i]),
    })
  }
  Kit.guest(S, hero, 252, 0.66, { pose: 'open', flip: true, v: { mood: 'smile', mouth: 'open' } })
  const falling = seg(t, 1.2, 1.4)
  for (let i = 0; falling > 0 && i < 40; i++) {
    const y = 200 * ((0.4 * T + hx(i, 1, 61)) % 1)
    const col = rgba(['#ffffff', BLUE, '#ffd060'][i % 3], falling)
    rect(g, col, Math.round(Kit.across(g, hx(i, 2, 61)) + 6 * sin(3 * T + i)), Math.round(y), 2, sin(5 * T + i) > 0 ? 3 : 1)
  }
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const raised = eOut(seg(t, 0.2, 0.6))
  Kit.poseShot(S, hero, BLUE, {
    behind() {
      for (let i = 0; i < 26; i++) {
        const x = Kit.across(g, 1 - ((0.12 * T * (0.5 + hx(i, 3, 37)) + hx(i, 2, 37)) % 1))
        const y = Kit.LH * ((0.3 * T + hx(i, 1, 37)) % 1)
        Kit.plus(g, Math.round(x), Math.round(y), 2 + (i % 2), '#ffffff', 0.7)
      }
    },
    before() {
      Kit.hand(g, 250, lerp(250, 114, raised), 1.3, raised, true, hero)
      wind(g, 0.5, T, true)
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
