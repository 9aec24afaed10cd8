// Blipefor arrives as a student, loses the disguise, moves the main exhibit one table to the left, and winks about it.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

/** A bar of the hero's own theme. */
const MK = 240 / 86

Kit.CUTS.blipefor = {
  brief: 'pose',
  beats: scene({
    bus: `${MK}: 0.05 rumble, 0.55 step, 1.6 debuff`,
    snap: `${MK}: 0.02 snap, 0.1 ult, 1.5 tech`,
    vault: `${MK}: 0.4 whoosh, 1.05 glint, 1.9 warp`,
    pose: `${MK}: 0.02 lever, 1.0 select, ${0.75 * MK} glint, ${0.8 * MK} star5`,
  }),
}

const { ell, eOut, hx, lerp, line, placed, poly, rect, rgba, seg, addGlow, sm } = Kit
const { sin, PI, floor } = Math
const RED = Kit.HER.blipefor
const student = (): Kit.Look => Kit.lookOf('blipefor', undefined, false)

/** The bus from inside; its windows are holes. */
function paintCabin(g: Kit.Context): void {
  const wall = '#d8c8a8'
  rect(g, wall, 0, 0, Kit.LW, 26)
  Kit.vgrad(g, 100, Kit.LH, [
    [0, '#d0bc98'],
    [0.4, '#a89070'],
    [1, '#5c4a40'],
  ])
  rect(g, '#8a7458', 0, 12, Kit.LW, 2)
  rect(g, '#fff4d8', 0, 6, Kit.LW, 3)
  for (const y of [23, 100]) rect(g, '#6a5a4c', 0, y, Kit.LW, 4)
  for (let x = -80; x < 400; x += 80) {
    rect(g, '#b8a484', x, 24, 8, 80)
    rect(g, '#6a5a4c', x + 8, 24, 1, 80)
    rect(g, '#d04838', x + 36, 14, 9, 4)
    line(g, '#6a5a4c', 1, x + 40.5, 18, x + 40.5, 30)
  }
}

function busCabin(g: Kit.Context, T: number): void {
  Kit.vgrad(g, 24, 102, [
    [0, '#7ac0ec'],
    [0.7, '#dceef0'],
    [0.72, '#7aa858'],
    [1, '#5a5a66'],
  ])
  for (let i = 0; i < 12; i++) rect(g, '#f4ecd0', ((((40 * i - 220 * T) % 480) + 480) % 480) - 80, 92, 18, 2)
  for (let i = 0; i < 8; i++) {
    const x = ((((74 * i - 160 * T) % 592) + 592) % 592) - 120
    rect(g, '#5a4030', x - 1.5, 64, 3, 20)
    ell(g, '#3c7a4a', x, 58, 13 + 5 * hx(i, 1, 3), 15)
    ell(g, '#58a05c', x - 4, 53, 7, 8)
  }
  Kit.bgLayer(g, 'convention bus', paintCabin)
}

function bus(S: Kit.CineStage): void {
  const { g, t, T } = S
  const nod = sm(seg(t, 0.9, 1.5))
  busCabin(g, T)
  S.bust('shozhim', 262, 168, 70)
  Kit.wink(S, 'shozhim', 262, 168, 70, 0.5 * seg(t, 1.4, 1.9))
  Kit.seatBack(g, 196, 150, 124, 90)
  const x = lerp(-70, 128, eOut(seg(t, 0.2, 0.9)))
  placed(g, x, 236, 0.32 * nod, 1, () => S.bust(student(), 0, 0, 141))
  for (let i = 0; nod > 0.5 && i < 3; i++) {
    const k = (0.8 * T + i / 3) % 1
    Kit.lettering(g, 'z', 190 + 10 * i, 118 - 30 * k, `bold 14px ${Kit.FONT}`, rgba('#ff6aa8', 1 - k))
  }
  Kit.seatBack(g, 0, 214, 196, 26)
}

const paintedGadget = Kit.prop(
  (g, _, T) => {
    poly(g, '#14101c', [-3, -2, 5, -2, 4, 10, -4, 10])
    rect(g, '#14101c', -5, -9, 24, 9)
    rect(g, '#3c3450', -4, -8, 22, 3)
    rect(g, '#ff6aa8', -4, -4, 16, 2)
    const on = floor(6 * T) % 2
    rect(g, on ? '#8af4ff' : '#2a90b0', 15, -7, 4, 5)
    addGlow(g, 18, -4, 14, '#5ae8f8', 0.4 + 0.4 * on)
  },
  { loop: 1 / 3, pictures: 2 },
)

function snap(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const change = seg(t, 0.06, 0.55)
  const snapped = t > 0.06
  Kit.corridor(g, T, snapped ? '#ff3a5a' : undefined)
  if (snapped) addGlow(g, 160, 140, 120, RED, lerp(0.8, 0.15, seg(t, 0.1, 0.9)))
  for (const from of [0.06, 0.18]) {
    const k = seg(t, from, from + 0.5)
    if (k > 0 && k < 1) Kit.lighter(g, () => Kit.ring(g, rgba('#ff8aa8', 1 - k), 2, 160, 140, lerp(20, 140, k)))
  }
  if (change < 1) Kit.guest(S, student(), 160, 0.68, { tint: RED, ta: change / 2 })
  if (snapped) Kit.guest(S, hero, 160, 0.68, { a: change, holds: (hand) => paintedGadget(g, hand.x, hand.y, { t: T }) })
  else Kit.spark(g, 182, 132, 12, '#ffffff', 1 - t / 0.1)
  if (snapped) Kit.flash(g, RED, 0.8 * (1 - seg(t, 0.06, 0.3)))
  Kit.vignette(g, 0.45)
}

function paintVault(g: Kit.Context): void {
  Kit.wash(g, '#1a0c34', '#0a0618')
  g.fillStyle = '#2c1858'
  g.beginPath()
  g.ellipse(160, 150, 190, 150, 0, PI, 2 * PI)
  g.fill()
  for (let i = 1; i < 10; i++) {
    const angle = PI + (PI * i) / 10
    line(g, rgba('#a088ff', 0.22), 1, 160, 150, 160 + 190 * Math.cos(angle), 150 + 150 * sin(angle))
  }
  Kit.vgrad(g, 180, Kit.LH, [
    [0, '#38246c'],
    [1, '#120a28'],
  ])
  rect(g, '#e8e0f8', 143, 156, 34, 5)
  rect(g, '#a898cc', 147, 161, 26, 40)
  rect(g, '#7c6ca8', 140, 201, 40, 6)
}

function gem(g: Kit.Context, x: number, y: number, T: number, s = 1): void {
  addGlow(g, x, y, (14 + 3 * sin(6 * T)) * s, '#ff4a6a', 0.8)
  poly(g, '#8a1030', [x - 9 * s, y - 3 * s, x - 5 * s, y - 8 * s, x + 5 * s, y - 8 * s, x + 9 * s, y - 3 * s, x, y + 9 * s])
  poly(g, '#ff3a5a', [x - 8 * s, y - 3 * s, x, y - 7 * s, x + 4 * s, y - 3 * s, x, y + 8 * s])
  poly(g, '#ffb0c0', [x - 5 * s, y - 7 * s, x + s, y - 7 * s, x - 3 * s, y - 3 * s, x - 7 * s, y - 3 * s])
}

function vault(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const x = lerp(70, 96, seg(t, 0.6, 1))
  const thrown = Kit.along(t, 0.3, 0.75, 84, 150, 290, 206, 60)
  const taken = seg(t, 1.2, 1.7)
  const gone = seg(t, 1.9, 2.3)
  const closing = seg(t, 1.7, 2.4)
  Kit.bgLayer(g, 'vault', paintVault)
  Kit.stars(g, T, 40, 17, 0.9, 130)
  // The guard turns to whatever has clinked.
  Kit.guest(S, 'klidryfax', 252, 0.55, { flip: t < 0.75 }, 214)
  if (t > 0.3 && t < 1.2) {
    addGlow(g, thrown.x, thrown.y, 14, RED, 1 - seg(t, 0.75, 1.2))
    ell(g, rgba('#ff6a80', 1 - seg(t, 0.75, 1.2)), thrown.x, thrown.y, 3, 3)
  }
  if (t > 1.6 && closing < 1) Kit.lighter(g, () => Kit.ring(g, '#ff5a78', 3, x, 150, 40 * (1 - closing)))
  if (gone < 1) Kit.guest(S, hero, x, 0.55, { a: 1 - gone }, 214)
  gem(g, lerp(160, 96, taken), lerp(142, 170, taken), T, 1 - gone)
  Kit.vignette(g, 0.45)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lit = seg(t, 0.02, 0.12)
  const push = eOut(seg(t, 0.4, 1.2))
  const [y, s] = [lerp(240, 262, push), lerp(2.2, 3.2, push) / 3.2]
  const shut = seg(t, 0.72 * MK, 0.78 * MK) - seg(t, 0.95 * MK, MK)
  const raised = seg(t, 0.9, 1.4) - seg(t, 1.9, 2.3)
  const burst = seg(t, 0.75 * MK, MK)
  Kit.stageFloor(g, 0.7)
  Kit.beam(g, 160, '#ff3a5a', lit, 70)
  Kit.motes(g, 160, T, lit)
  S.bust(hero, 160, y, 205, { s })
  Kit.wink(S, hero, 160, y, 205, shut, { s, side: -1 })
  if (raised > 0) {
    const eye = Kit.bustAt(hero, 160, y, 205 * s, 1)
    Kit.hand(g, eye.x + 44, lerp(260, eye.y + 8, raised), 1.2, raised, true, hero)
    line(g, rgba('#ffffff', raised), 1, eye.x - 12, eye.y - 18, eye.x + 14, eye.y - 20)
  }
  for (let i = 0; burst > 0 && burst < 1 && i < 6; i++) {
    const angle = (PI * i) / 3 + 2 * burst
    const gold = rgba('#ffd850', 1 - burst)
    Kit.lozenge(g, gold, 236 + 30 * burst * Math.cos(angle), 110 + 26 * burst * sin(angle), 3, 5)
  }
  Kit.vignette(g, 0.4)
}

Kit.PAINTERS.blipefor = { bus, snap, vault, pose }
Kit.CUT_LINES.blipefor = {
  bus: 'Просто студентка. Просто еду. Хр-р...',
  snap: 'Лекция окончена. Начинается выставка.',
  vault: 'Не украдено, а переставлено. Подпись: кошка.',
  pose: 'Расписка за ваше внимание: взято всё.',
}
Kit.QUOTES.blipefor = 'Расписка: взят один поезд, с экипажем. Верну, когда надоест. Кошка.'
