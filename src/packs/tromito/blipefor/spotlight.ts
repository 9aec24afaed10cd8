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

const { ell, eOut, hx, lerp, line, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { sin, PI, floor } = Math
const BAR = 240 / 86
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
  const x = lerp(-90, 112, eOut(seg(t, 0.2, 0.9)))
  const nod = 0.3 * sm(seg(t, 0.9, 1.5))
  const wary = t > 1.5
  busCabin(g, T)
  const rattle = Math.round(0.8 * sin(23 * T))
  placed(g, 0, rattle, 0, 1, () => {
    // She looks back over her seat.
    S.bust('shozhim', 250, 170, 104, { v: { mood: wary ? 'flat' : 'calm' } })
    if (wary) Kit.bubble(g, 250, 44, '. . .', seg(t, 1.5, 1.65))
    Kit.seatBack(g, 190, 156, 130, 90)
    placed(g, x, 240, nod, 1, () => S.bust(student(), 0, 0, 168, { v: nod > 0.12 ? { closed: true } : undefined }))
    for (let i = 0; nod > 0.15 && i < 3; i++) {
      const k = (0.8 * T + i / 3) % 1
      const size = 10 + 3 * i
      Kit.lettering(
        g,
        'z',
        190 + 12 * i + 5 * sin(3 * T + i),
        112 - 34 * k,
        `bold ${size}px ${Kit.FONT}`,
        rgba('#d83a78', sin(PI * k)),
      )
    }
  })
  Kit.seatBack(g, -60, 212, 250, 40)
  Kit.vignette(g, 0.3)
}

const paintedGadget = Kit.prop(
  (g, _, T) => {
    poly(g, '#14101c', [-3, -2, 5, -2, 4, 10, -4, 10])
    rect(g, '#14101c', -5, -9, 24, 9)
    rect(g, '#3c3450', -4, -8, 22, 3)
    rect(g, '#ff6aa8', -4, -4, 16, 2)
    const on = floor(6 * T) % 2
    rect(g, on ? '#8af4ff' : '#2a90b0', 15, -7, 4, 5)
    shine(g, 18, -4, 14, '#5ae8f8', 0.4 + 0.4 * on)
  },
  { loop: 1 / 3, pictures: 2 },
)

/** Her gadget, which looks like a small pistol, with its grip at the point. */
function gadget(g: Kit.Context, x: number, y: number, s: number, T: number): void {
  paintedGadget(g, x, y, { s, rot: -0.25, t: T })
}

function snap(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const change = seg(t, 0.06, 0.55)
  Kit.corridor(g, T, t > 0.06 ? '#ff3a5a' : '#ffe8c8')
  shine(g, 160, 140, 130, RED, t < 0.06 ? 0 : lerp(0.8, 0.2, seg(t, 0.1, 0.9)))
  for (const from of [0.06, 0.18]) {
    const k = seg(t, from, from + 0.55)
    if (k > 0 && k < 1) Kit.lighter(g, () => Kit.ring(g, rgba('#ff8aa8', 1 - k), 3, 160, 130, lerp(20, 150, eOut(k))))
  }
  if (t < 1.35) {
    const push = 1 + 0.06 * t
    Kit.zoom(g, 160, 120, push, () => {
      if (change < 1) Kit.guest(S, student(), 160, 0.68, { tint: RED, ta: change / 2, a: 1 - change ** 3 })
      if (change > 0) Kit.guest(S, hero, 160, 0.68, { a: change })
    })
    if (t < 0.1) Kit.spark(g, 184, 132, 16, '#ffffff', 1 - t / 0.1)
  } else {
    // Close: the glasses are gone, and the gadget is on.
    const up = eOut(seg(t, 1.35, 1.6))
    S.bust(hero, 130, 250, 176, { v: { mood: 'sly' } })
    const [x, y] = [244, lerp(250, 150, up)]
    Kit.hand(g, x, y, 1.1, 1, true, hero)
    gadget(g, x - 4, y + 2, 2, T)
  }
  Kit.flash(g, RED, 0.8 * (1 - seg(t, 0.06, 0.34)) * Number(t > 0.05))
  Kit.flash(g, '#ffffff', 0.5 * (1 - seg(t, 1.35, 1.47)) * Number(t > 1.35))
  Kit.vignette(g, 0.45)
}

function paintVault(g: Kit.Context): void {
  Kit.wash(g, '#1a0c34', '#0a0618')
  Kit.lighter(g, () => Kit.glow(g, 160, 110, 190, '#6a3ad0', 0.4))
  Kit.arc(g, '#7a58c8', 3, 160, 178, 196, 164, PI, 2 * PI)
  for (let i = 1; i < 9; i++) {
    const angle = PI + (PI * i) / 9
    line(g, rgba('#a088ff', 0.22), 1, 160, 178, 160 + 196 * Math.cos(angle), 178 + 164 * sin(angle))
  }
  Kit.vgrad(g, 178, Kit.LH, [
    [0, '#38246c'],
    [1, '#120a28'],
  ])
  rect(g, '#8a6ad8', 0, 178, Kit.LW, 1)
  for (const [y, half, col] of [
    [150, 17, '#e8e0f8'],
    [154, 13, '#a898cc'],
    [196, 20, '#7c6ca8'],
  ] as const) {
    rect(g, col, 160 - half, y, 2 * half, y === 154 ? 42 : 5)
  }
  rect(g, '#d8a848', 150, 164, 20, 8)
}

function gem(g: Kit.Context, x: number, y: number, T: number, s = 1): void {
  shine(g, x, y, (24 + 3 * sin(6 * T)) * s, '#ff4a6a', 0.8)
  poly(g, '#8a1030', [x - 9 * s, y - 3 * s, x - 5 * s, y - 8 * s, x + 5 * s, y - 8 * s, x + 9 * s, y - 3 * s, x, y + 9 * s])
  poly(g, '#ff3a5a', [x - 8 * s, y - 3 * s, x, y - 7 * s, x + 4 * s, y - 3 * s, x, y + 8 * s])
  poly(g, '#ffb0c0', [x - 5 * s, y - 7 * s, x + s, y - 7 * s, x - 3 * s, y - 3 * s, x - 7 * s, y - 3 * s])
}

/** The receipt that stays where the gem was. */
function receipt(g: Kit.Context, k: number): void {
  if (k <= 0) return
  placed(g, 160, lerp(100, 135, k), 0.5 * sin(7 * k) * (1 - k), 1, () => {
    rect(g, '#c8bca0', -12, -15, 26, 30)
    rect(g, '#fff8e4', -13, -16, 26, 30)
    for (const row of [-12, -8]) rect(g, '#6a5a70', -9, row, 18, 1)
    Kit.catSticker(g, 0, 4, 0.75)
  })
}

function vault(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const thrown = Kit.along(t, 0.3, 0.75, 78, 150, 296, 204, 60)
  const taken = sm(seg(t, 1.2, 1.6))
  const gone = seg(t, 1.9, 2.25)
  Kit.bgLayer(g, 'vault', paintVault)
  Kit.stars(g, T, 40, 17, 0.9, 130)
  if (taken < 1) gem(g, lerp(160, 104, taken), lerp(138 + 2 * sin(3 * T), 150, taken) - 18 * sin(PI * taken), T)
  receipt(g, eOut(seg(t, 1.5, 1.9)))
  // The guard turns to whatever has clinked.
  Kit.guest(S, 'klidryfax', 248, 0.55, { flip: t > 0.75, pose: gone > 0.5 ? 'reach' : 'proud' }, 216)
  if (t > 0.75 && t < 1.5) Kit.mark(g, '?', 268, 62, 20, '#ffe080')
  if (gone > 0.5) Kit.mark(g, '!', 234, 62, 24, '#ff8a8a')
  if (t > 0.3 && t < 1.2) {
    const left = 1 - seg(t, 0.9, 1.2)
    shine(g, thrown.x, thrown.y, 18, RED, left)
    ell(g, rgba('#ff6a80', left), thrown.x, thrown.y, 3, 3)
    if (thrown.k === 1) Kit.spark(g, thrown.x, thrown.y, 22, '#ff8aa0', 1 - seg(t, 0.75, 1))
  }
  const x = lerp(56, 86, eOut(seg(t, 0.6, 1)))
  Kit.portal(g, x, 140, 96 * eOut(seg(t, 1.6, 1.85)) * (1 - seg(t, 2.2, 2.5)), 0.9, T)
  if (gone < 1) {
    Kit.guest(S, hero, x, 0.55, { a: 1 - gone, pose: taken === 1 ? 'proud' : 'reach' }, 216)
    if (taken === 1) gem(g, x + 18, 150, T, 1 - gone)
  }
  Kit.vignette(g, 0.45)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lit = seg(t, 0.02, 0.12)
  const near = lerp(0.72, 1, eOut(seg(t, 0.4, 1.2)))
  const y = lerp(236, 238, eOut(seg(t, 0.4, 1.2)))
  const shut = seg(t, 0.72 * BAR, 0.78 * BAR) - seg(t, 0.95 * BAR, BAR)
  const hail = eOut(seg(t, 0.9, 1.3)) * (1 - seg(t, 1.75, 2))
  const burst = seg(t, 0.75 * BAR, BAR)
  Kit.stageFloor(g, T, 0.7)
  Kit.beam(g, 160, '#ff3a5a', lit, 70)
  Kit.motes(g, 160, T, lit)
  Kit.closeUp(S, hero, 150, y, 196, { s: near, v: { mood: 'sly' } })
  Kit.wink(S, hero, 150, y, 196, shut, { s: near, side: -1, v: { mood: 'sly' } })
  if (hail > 0) Kit.hand(g, 250, lerp(260, 128, hail), 1.3, 1, true, hero)
  for (let i = 0; burst > 0 && burst < 1 && i < 9; i++) {
    const angle = (2 * PI * i) / 9 + 2 * burst
    const size = 15 * (1 - burst ** 2)
    Kit.star4(g, 76 + 62 * burst * Math.cos(angle), 104 + 52 * burst * sin(angle), size, i % 2 ? '#ffd850' : '#fff4c8')
  }
  if (burst > 0) Kit.catSticker(g, 254, 96, 2.6 * Math.min(1, eOut(burst * 2.5) * 1.08))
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
