// Shots of the station under siege: the attack, and the two who walk through it to the vault.
import type { Context } from '../../art/canvas.ts'
import { grobraxLook } from '../../art/people/look-of.ts'
import {
  BAR,
  bamos,
  between,
  cl,
  eIn,
  ell,
  embers,
  eOut,
  flash,
  glitch,
  glow,
  grip,
  handOf,
  hexShield,
  hx,
  LH,
  LW,
  leaving,
  lerp,
  lighter,
  line,
  path,
  placed,
  poly,
  prop,
  rect,
  rgba,
  ring,
  seg,
  shadow,
  shards,
  sm,
  smoke,
  stride,
  unarmed,
} from '../kit.ts'
import { foreground } from '../sets/foreground.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { flames } from './grethax/brush.ts'
import { LOW, skofyblakGlyph } from './pieces.ts'

/** A small ship of the swarm, its nose to the right. */
const dart = prop((g) => {
  lighter(g, () => {
    line(g, 'rgba(176, 80, 255, 0.5)', 4, -44, 0, -10, 0)
    glow(g, -14, 0, 10, '#c87aff', 1)
  })
  poly(g, '#3c2c5c', [17, 0, -12, -10, -5, 0, -12, 10])
  poly(g, '#a888e0', [15, 0, -9, -8, -4, -1])
  poly(g, '#6a4c9c', [15, 0, -4, 1, -9, 8])
  rect(g, '#ff7ad0', 2, -1, 4, 2)
})

/** The swarm dives at the station. */
export const attack: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { station: { x: 176, y: 126, s: lerp(1.15, 1.3, t / 3.4), hit: true } })
  const opacity = g.globalAlpha
  for (let i = 0; i < 7; i++) {
    const q = (0.55 * t + i / 7) % 1
    const [x, y, s] = [lerp(-60, 210, q) + 8 * i, 36 + 23 * i - 12 * q, 0.6 + 0.26 * ((3 * i) % 4)]
    // They come out of the dark and are lost in the station's light; each fires once.
    g.globalAlpha = opacity * cl(9 * Math.min(q, 1 - q))
    if (q > 0.45 && q < 0.56) lighter(g, () => line(g, '#ff9ae8', 2, x + 16, y, 176, 120))
    dart(S, x, y, { s, rot: 0.12 })
  }
  g.globalAlpha = opacity
  for (let i = 0; i < 3; i++) {
    const k = (0.8 * t + 0.37 * i) % 1
    shards(g, k, 150 + 26 * i, 108 + 14 * ((2 * i) % 3), 8, 31 + i, '#b8bed0', 46, '#ffb060')
  }
  if ((2.5 * t) % 1 < 0.12) flash(g, '#ffb070', 0.2)
}

/** A piece of the ceiling. */
const slab = prop((g) => {
  poly(g, '#2c3452', [-19, -9, 17, -12, 20, 8, -14, 11])
  poly(g, '#4a5478', [-17, -7, 15, -10, 17, 4, -12, 7])
  path(g, '#2c3452', 1, [-6, -9, -3, 0, -7, 8])
  for (const x of [-12, 10]) ell(g, '#8a96b8', x, 2, 1.2, 1.2)
  rect(g, '#d8b868', -16, -7, 30, 2)
})

/** Somebody nearly had the word out: the ceiling comes down beside him, and the light goes. */
export const interrupted: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = seg(t, 1.75, 2.5)
  if (!k) return
  for (const [i, x] of [196, 236, 284].entries())
    slab(S, x, lerp(-20 - 30 * i, 214, Math.min(1, 1.5 * k) ** 2), { rot: 0.6 * i + 2 * k, s: 1.7 })
  smoke(g, T, 240, 214, 9, 70, '#8a7a90', 0.6 * k)
  flash(g, '#ffd0a0', 0.7 * (1 - seg(t, 1.75, 2)))
  flash(g, '#0a0616', 0.45 * seg(t, 1.95, 2.1))
}

/** The hole's edge, seen from its middle. */
const TORN = [-78, -30, -56, -42, 70, -42, 82, -22, 66, -8, 78, 12, 52, 30, 36, 22, 16, 40, -12, 30, -30, 38, -42, 20, -64, 24, -56, 2, -76, -8] // biome-ignore format: one outline

/** The hole in the hall's window, with fire and the stars behind it; `k` is how far it has opened. */
function breach(g: Context, t: number, k: number): void {
  if (k <= 0) return
  const hole = (r: number): number[] => TORN.map((at, i) => (i % 2 ? 74 : 160) + k * r * at)
  poly(g, '#e8f4ff', hole(1.06))
  poly(g, '#ff8a3a', hole(1.03))
  poly(g, '#140818', hole(0.96))
  lighter(g, () => {
    glow(g, 160, 92, 74 * k, '#ff6a20', 0.75 + 0.12 * Math.sin(11 * t))
    glow(g, 160, 100, 34 * k, '#ffe0a0', 0.6)
  })
  // What is left of the window's posts.
  for (const [x, top, bent] of [
    [128, 34, 12],
    [190, 34, -9],
  ] as const)
    path(g, '#3a4262', 5, [x, top, x + 0.3 * bent, top + 22, x + bent, top + 32])
}

const CROWD = ['scientist', 'staff_cook', 'officer', 'staff_med', 'kaiskyn', 'staff_cargo', 'staff_trainee'] as const

/** A blast breaks the hall's window, and whoever stood there runs. */
export const blast: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.8 && t < 1.3 ? 3 : 0)
  S.bg('station', T, { kind: 'hall', alert: true, fire: true })
  breach(g, T, eOut(seg(t, 0.8, 0.95)))
  if (t > 0.8) {
    for (let i = 0; i < 3; i++) smoke(g, T + 2 * i, 110 + 50 * i, 70 - 10 * i, 8, 50, '#2a2430', 0.55 * seg(t, 0.8, 1.6))
    S.lamp({ at: [160, 84], colour: '#ffb060', reach: 130, shadow: '#2a1438', depth: 0.7 })
  }
  for (let row = 0; row < 3; row++) {
    for (let i = row; i < 7; i += 3) {
      const [s, x, y] = [0.44 + 0.07 * row, lerp(206 + 32 * i, -70 + 26 * i, t / 2.6), 174 + 15 * row]
      shadow(g, x, y, 50 * s)
      // The blast throws them forward, and they run on.
      const thrown = i === 4 ? seg(t, 0.85, 1.05) * (1 - seg(t, 1.4, 1.7)) : 0
      const pose = thrown ? between('run', 'crawl', thrown) : stride(t + 0.23 * i, 5)
      S.fig(CROWD[i]!, x, y, { k: 2, s, flip: true, pose })
    }
  }
  foreground(g, 'luggage', '#ff8a60')
  shards(g, seg(t, 0.8, 2.2), 160, 80, 46, 7, '#a8d8ff', 190, '#ffffff')
  lighter(g, () => glow(g, 160, 84, 210, '#ffd090', 0.9 * seg(t, 0.8, 0.86) * (1 - seg(t, 0.86, 1.3))))
  g.restore()
}

/** The guard drives the last ones to the pods. */
export const pods: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', alert: true })
  for (let i = 0; i < 4; i++) {
    const [x, y, s] = [lerp(-30 - 36 * i, 340 - 30 * i, t / 2.2), 190 + 8 * (i % 2), i % 2 ? 0.6 : 0.56]
    shadow(g, x, y, 34)
    S.fig(CROWD[i]!, x, y, { k: 2, s, pose: stride(T + 0.3 * i) })
  }
  const beat = 0.5 - 0.5 * Math.cos(5 * T)
  S.fig('peretrain', lerp(84, 96, t / 2.2), 236, {
    k: 2,
    s: 0.98,
    pose: between('stand', 'reach', 0.7 + 0.3 * beat),
    v: { ...unarmed({ look: S.look('peretrain') }), mood: 'stern', mouth: 'open' },
  })
  foreground(S.g, 'luggage', '#d85a70')
}

/** A shield of ice stops a beast among the crates: it strikes, and the ice cracks but holds. */
export const iceShield: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  const struck = seg(t, 0.5, 0.58) * (1 - seg(t, 0.62, 1.1))
  S.shake(t, 4 * struck)
  S.bg('station', T, { kind: 'tumrabet', alert: true })
  const leap = eIn(seg(t, 0.08, 0.5))
  S.foe('reaver', lerp(300, 238, leap) + 16 * eOut(seg(t, 0.55, 0.9)), 206 - 26 * Math.sin(Math.PI * leap), 122, {
    rot: lerp(0.16, -0.22, leap) + 0.26 * seg(t, 0.55, 0.8),
    flash: 0.7 * struck,
  })
  shadow(g, 92, 212, 56)
  S.fig('dashas', 92 - 6 * struck, 212, {
    k: 2,
    s: 0.86,
    pose: between('guard', 'reach', eOut(seg(t, 0.2, 0.45))),
    v: { mood: 'serious' },
  })
  const a = seg(t, 0.3, 0.5)
  hexShield(g, 168, 136, 70, a, T, '#b8f0ff')
  lighter(g, () => {
    glow(g, 168, 136, 78, '#7ad8ff', 0.35 * a)
    glow(g, 192, 126, 60, '#ffffff', struck)
  })
  // The cracks run out from where it was hit, and stay.
  const crack = eOut(seg(t, 0.5, 0.75))
  for (let i = 0; i < 7 && crack > 0; i++) {
    const angle = 0.9 * i + 0.3
    const at = (way: number, off: number): readonly [number, number] => [
      186 - 16 * way + 64 * way * Math.cos(angle + off),
      128 + 64 * way * Math.sin(angle + off),
    ]
    path(g, '#ffffff', 1, [...at(0, 0), ...at(0.35 * crack, 0.25), ...at(0.7 * crack, -0.12), ...at(0.95 * crack, 0.16)])
  }
  if (t > 0.5 && t < 1.3) shards(g, 1.3 * (t - 0.5), 196, 124, 18, 3, '#b8f4ff', 60)
  g.restore()
}

/** Somebody walks out of the fire without haste. */
export const entrance: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'hall', fire: true })
  // The wall that the door is in.
  rect(g, '#262c48', 62, 34, 196, 136)
  for (const x of [62, 88, 228, 254]) rect(g, '#1c2038', x, 34, 4, 136)
  rect(g, '#8a6e3a', 62, 34, 196, 3)
  rect(g, '#0c0a14', 118, 58, 84, 112)
  const open = 42 * eOut(seg(t, 0, 0.9))
  lighter(g, () => {
    glow(g, 160, 130, 70, '#ff6a3a', 0.5)
    poly(g, rgba('#ff8a4a', 0.26), [160 - open, 170, 160 + open, 170, 160 + 2.1 * open, LH, 160 - 2.1 * open, LH])
  })
  g.save()
  g.beginPath()
  g.rect(118, 58, 84, 112)
  g.clip()
  flames(g, T, 16, 108, 212, 176, 96, ['#ff5a20', '#ff9a30', '#ffe090'])
  for (const side of [-1, 1]) {
    const x = side < 0 ? 120 - open : 160 + open
    rect(g, '#3a4262', x, 58, 40, 112)
    rect(g, '#d8b868', side < 0 ? x + 38 : x, 58, 2, 112)
  }
  g.restore()
  rect(g, '#8a6e3a', 114, 56, 4, 114)
  rect(g, '#8a6e3a', 202, 56, 4, 114)
  rect(g, '#d8b868', 112, 53, 96, 4)
  const k = sm(seg(t, 0.4, 3.6))
  const step = k > 0 && k < 1 ? Math.abs(Math.sin(4 * t)) : 0
  // As long as the leaves part, she is seen between them only.
  g.save()
  if (open < 41) {
    g.beginPath()
    g.rect(160 - open, 0, 2 * open, LH)
    g.clip()
  }
  S.lamp({ at: [160, 40], colour: '#ffb060', reach: 150, shadow: '#2a1438', depth: 0.7 })
  // The fire is behind her: her face comes out of the dark.
  const her = { k: 2, s: lerp(0.56, 0.86, k), grows: true, pose: k > 0 && k < 1 ? leaving(t).pose : 'stand' } as const
  shadow(g, 160, lerp(174, 208, k), 40 + 20 * k)
  S.fig('flyhusi', 160, lerp(174, 208, k) - step, { ...her, tint: '#1c0c20', ta: 0.75 * (1 - seg(t, 0.9, 2.6)) })
  g.restore()
  embers(g, T, 30, 9, 0, LW, 205, '#ff8a4a')
}

/** The station's monitors show a cat, and how far the update is. The one on duty can only lift his hands. */
export const hacked: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'control' })
  for (const [i, [x, y, w, h]] of [
    [18, 62, 60, 46],
    [92, 44, 136, 62],
    [242, 62, 60, 46],
  ].entries()) {
    const s = h / 46
    lighter(g, () => glow(g, x + w / 2, y + h / 2, 0.8 * w, '#ff5ac8', 0.35))
    rect(g, '#0a0a14', x, y, w, h)
    rect(g, '#3a0c3a', x + 3, y + 3, w - 6, h - 6)
    glitch(g, T + i, x + 3, y + 3, w - 6, h - 6, 0.5, i + 1)
    placed(g, x + w / 2, y + 0.42 * h, 0, 1.1 * s, () => skofyblakGlyph(g, 0, 0, 0.8 + 0.2 * Math.sin(6 * T + i)))
    rect(g, '#120818', x + 8, y + h - 11, w - 16, 5)
    rect(g, '#5af0ff', x + 9, y + h - 10, (w - 18) * Math.min(0.99, 0.2 + 0.26 * t), 3)
  }
  const up = eOut(seg(t, 0.5, 0.75))
  S.fig('scientist', 82, 250, { k: 2, s: 0.8, behind: true, pose: between('stand', 'cheer', up) })
}

/** A leaf of the bulkhead, to the right of its inner edge. */
const leaf = prop((g) => {
  const high = LH - 2 * BAR
  const [steel, light, seam, dark] = ['#3e4868', '#5c688e', '#20263e', '#161a2e']
  rect(g, dark, 0, 0, 222, high)
  for (let row = 0; row < 4; row++) {
    for (let column = 0; column < 3; column++) {
      const [x, y, w, h] = [22 + 66 * column, 45 * row + 1, 64, 43]
      poly(g, steel, [x + 5, y, x + w, y, x + w, y + h - 5, x + w - 5, y + h, x, y + h, x, y + 5])
      poly(g, light, [x + 5, y, x + w, y, x + w, y + 2, x + 6, y + 2])
      for (const [dx, dy] of [
        [6, 8],
        [w - 7, 8],
        [6, h - 7],
        [w - 7, h - 7],
      ] as const) {
        ell(g, seam, x + dx, y + dy, 2.2, 2.2)
        ell(g, '#8a98c0', x + dx - 0.5, y + dy - 0.5, 1.3, 1.3)
      }
      // Every other plate has something to do.
      if ((row + column) % 3 === 0) for (let i = 0; i < 4; i++) rect(g, seam, x + 18, y + 13 + 5 * i, 30, 2)
      if ((row + column) % 3 === 1) {
        rect(g, seam, x + 16, y + 12, 32, 20)
        rect(g, '#4c587c', x + 18, y + 14, 28, 16)
        rect(g, '#d8b868', x + 18, y + 26, 28, 2)
      }
    }
  }
  // The bolts that lock it, and a pipe that moves them.
  for (const y of [22, 68, 114, 160]) {
    rect(g, seam, 18, y - 5, 26, 11)
    rect(g, '#7a86ac', 18, y - 4, 24, 8)
    rect(g, '#aab4d4', 18, y - 4, 24, 2)
  }
  rect(g, seam, 0, 0, 19, high)
  for (let y = -12; y < high; y += 24) poly(g, '#d8a23c', [18, y, 18, y + 12, 3, y + 24, 3, y + 12])
  rect(g, '#e8cc80', 0, 0, 2, high)
})

/** Two leaves of a bulkhead part; `o` runs from shut to gone. */
function bulkhead(S: CineStage, o: number): void {
  const gap = 224 * o
  if (o === 1) return
  leaf(S, LW / 2 - gap, BAR, { flip: true })
  leaf(S, LW / 2 + gap, BAR)
}

const COOL = { mood: 'cool' } as const
const RESTING = { mood: 'cool', closed: true } as const

/** Her blade: a line of light from the hand. */
function blade(g: Context, x: number, y: number, angle: number, length = 74): void {
  placed(g, x, y, angle, 1, () => {
    lighter(g, () => line(g, 'rgba(255, 90, 138, 0.45)', 7, 6, 0, length, 0))
    rect(g, '#2a1420', -9, -2, 15, 4)
    rect(g, '#d8b868', 5, -4, 3, 8)
    poly(g, '#ffd8e4', [8, -2, length - 8, -2, length, 0, length - 8, 2, 8, 2])
    rect(g, '#ffffff', 8, -1, length - 16, 1)
  })
}

/** Something wants to come in. She leans on the other side of the door and counts. */
export const beforeTheDoor: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 3 * (seg(t, 0.4, 0.44) - seg(t, 0.44, 0.8)) + 4 * (seg(t, 1.3, 1.34) - seg(t, 1.34, 1.8)))
  S.bg('station', T, { kind: 'hall' })
  bulkhead(S, 0)
  // Each blow leaves a dent, and light in the crack.
  for (const [at, x, y] of [
    [0.4, 66, 92],
    [1.3, 204, 112],
  ] as const) {
    const k = eOut(seg(t, at, at + 0.08))
    if (!k) continue
    // Claws come through the steel.
    for (let i = 0; i < 3; i++) {
      const [left, top, end] = [x - 22 + 18 * i, y - 34 + 5 * i, y - 34 + 5 * i + 66 * k]
      poly(g, '#141830', [left - 3, top, left + 2, top - 5, left + 17, end - 8, left + 15, end])
      poly(g, '#d87aff', [left, top + 3, left + 2, top, left + 14, end - 8, left + 13, end - 5])
      line(g, '#8a98c4', 1, left + 4, top - 3, left + 19, end - 8)
    }
    lighter(g, () => glow(g, 160, 104, 70, '#c05aff', 0.8 * (1 - seg(t, at, at + 0.7))))
  }
  S.lamp({ at: [160, 90], colour: '#d89aff', reach: 120, shadow: '#141028', depth: 0.6 })
  S.fig('flyhusi', 124, 236, { k: 2, s: 0.9, v: t < 1.6 ? RESTING : { ...COOL, gaze: 1 } })
  g.restore()
}

/** The bulkhead opens on somebody who was expected to be prey: what comes in strikes, and her blade is there first. */
export const faceToFace: ShotPainter = (S) => {
  const { g, t, T } = S
  const [comes, rears, strikes] = [seg(t, 0.45, 1.1), seg(t, 1.1, 1.38), eOut(seg(t, 1.38, 1.5))]
  const clash = seg(t, 1.48, 1.52)
  g.save()
  S.shake(t, 4 * clash * (1 - seg(t, 1.52, 1.9)))
  S.bg('station', T, { kind: 'hall' })
  const drawn = eOut(seg(t, 1.15, 1.45))
  const her = { k: 2, s: 0.98, pose: between('stand', 'reach', drawn), v: COOL } as const
  const back = 118 - 4 * eOut(clash)
  const hand = handOf(S, 'flyhusi', back, 232, her)
  const x = lerp(370, 262, comes) + 12 * rears - 34 * strikes + Math.sin(47 * t) * clash
  shadow(g, x, 214, 74)
  S.foe('reaver', x, 216 - 8 * Math.abs(Math.sin(3 * Math.PI * comes)) - 10 * Math.sin(Math.PI * strikes), 124, {
    flip: true,
    rot: 0.05 * Math.sin(3 * Math.PI * comes) + 0.18 * rears - 0.36 * strikes,
  })
  S.fig('flyhusi', back, 232, her)
  if (drawn > 0) blade(g, hand.x, hand.y, lerp(lerp(1.6, -0.9, drawn), 0.62, strikes), 80 * drawn)
  grip(S, 'flyhusi', back, 232, her)
  if (clash) {
    const [cx, cy] = [hand.x + 46, hand.y + 33]
    lighter(g, () => glow(g, cx, cy, 30 + 40 * (1 - seg(t, 1.52, 1.8)), '#ffd0e0', 0.9))
    shards(g, seg(t, 1.5, 2.3), cx, cy, 20, 13, '#ffd890', 70, '#ffffff')
  }
  g.restore()
  foreground(g, 'cables')
  bulkhead(S, eOut(seg(t, 0, 0.6)))
}

/** Two strokes, and it falls to pieces. */
export const twoStrokes: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t > 0.65 && t < 0.9 ? 3 : 0)
  S.bg('station', T, { kind: 'hall' })
  const first = eOut(seg(t, 0.28, 0.4))
  const second = eOut(seg(t, 0.58, 0.7))
  const rest = seg(t, 1.2, 1.7)
  const step = 34 * first + 20 * second
  // Her parry has thrown it back.
  const foe = { x: lerp(222, 236, eOut(seg(t, 0, 0.24))) + 8 * first, y: 214 }
  if (t < 0.7) {
    shadow(g, foe.x, 212, 74)
    S.foe('reaver', foe.x, foe.y, 118, { flip: true, flash: t > 0.35 ? 0.6 * (1 - seg(t, 0.35, 0.55)) : 0, rot: 0.14 * first })
  } else {
    // It is cut through: the upper half slides off the lower one.
    const slip = seg(t, 0.7, 1.25)
    for (const half of [-1, 1]) {
      g.save()
      g.globalAlpha *= 1 - seg(t, 1.5, 2)
      g.beginPath()
      if (half < 0)
        for (const [x, y] of [
          [90, 0],
          [400, 0],
          [400, 118],
          [90, 196],
        ] as const)
          g.lineTo(x, y)
      else
        for (const [x, y] of [
          [90, 196],
          [400, 118],
          [400, 260],
          [90, 260],
        ] as const)
          g.lineTo(x, y)
      g.clip()
      g.translate(half < 0 ? 34 * slip : -6 * slip, half < 0 ? 44 * slip * slip : 0)
      S.foe('reaver', foe.x, foe.y, 118, { flip: true, rot: 0.14 })
      g.restore()
    }
    shards(g, 1.2 * (t - 0.7), 240, 156, 26, 5, '#7a4ac0', 90, '#e8d0ff')
  }
  // Too quick for anything in between: she stands where the next stroke begins.
  const pose = rest > 0.5 ? 'stand' : t < 0.32 ? 'reach' : t < 0.48 ? 'thrust' : t < 0.62 ? 'raise' : 'strike'
  const her = { k: 2, s: 0.84, pose, v: rest > 0.5 ? RESTING : COOL } as const
  const hand = handOf(S, 'flyhusi', 84 + step, 208, her)
  shadow(g, 84 + step, 208, 56)
  S.fig('flyhusi', 84 + step, 208, her)
  const angle = second ? lerp(-2.8, 0.5, second) : first < 1 ? lerp(0.62, -0.1, first) : lerp(-0.1, -2.8, seg(t, 0.44, 0.56))
  blade(g, hand.x, hand.y, lerp(angle, 1.3, rest))
  grip(S, 'flyhusi', 84 + step, 208, her)
  lighter(g, () => {
    for (const [at, x0, y0, x1, y1] of [
      [0.35, 150, 146, 310, 138],
      [0.65, 178, 62, 306, 206],
    ] as const) {
      const k = seg(t, at, at + 0.3)
      if (k <= 0 || k >= 1) continue
      line(g, rgba('#ff7aa8', 0.6 * (1 - k)), 9 * (1 - k), x0, y0, x1, y1)
      line(g, rgba('#fff8f0', 1 - k), 3 * (1 - k) + 1, x0, y0, x1, y1)
    }
  })
  foreground(g, 'cables')
  g.restore()
}

/** The hacker at work: her hand runs over keys of light, and the station's windows into itself stand around her. */
export const panels: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('station', T, { kind: 'hall' })
  const typing = 0.5 + 0.5 * Math.sin(13 * T)
  const her = { k: 2, s: 0.94, flip: true, pose: between('reach', 'stand', 0.3 * typing), v: { mood: 'flat' } } as const
  const hand = handOf(S, 'skofyblak', 214, 236, her)
  for (let i = 0; i < 3; i++) {
    const [x, y, w, h] = [10 + 50 * i, 62 + 30 * (i % 2) + 3 * Math.sin(2 * T + i), 46, 32]
    lighter(g, () => glow(g, x + w / 2, y + h / 2, 34, '#ff5ac8', 0.3))
    rect(g, rgba('#3a0a38', 0.85), x, y, w, h)
    rect(g, '#ff5ac8', x, y, w, 2)
    if (i % 2) skofyblakGlyph(g, x + w / 2, y + 16, 0.9)
    else
      for (let row = 0; row < 5; row++)
        rect(g, row % 2 ? '#5af0ff' : '#ffd0f0', x + 4, y + 6 + 5 * row, 8 + 30 * hx(row, i, Math.floor(6 * T)), 2)
    glitch(g, T + i, x, y, w, h, 0.3, i + 9)
  }
  S.fig('skofyblak', 214, 236, her)
  keys(S, hand.x - 12, hand.y - 4)
}

/** Keys of light under somebody's fingers. */
function keys({ g, T }: CineStage, x: number, y: number): void {
  lighter(g, () => glow(g, x, y, 26, '#ff5ac8', 0.5))
  for (let i = 0; i < 12; i++) {
    const lit = Math.sin(9 * T + 2.4 * i) > 0.3
    rect(g, lit ? '#ffd8f4' : rgba('#ff5ac8', 0.7), x - 15 + 8 * (i % 4), y - 8 + 6 * Math.floor(i / 4), 6, 4)
  }
}

/** The glass over the orb has a password; then it has none, and rises. */
export const showcase: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'vault', orb: 0.6 + 0.4 * seg(t, 0, 2) })
  const open = sm(seg(t, 2.6, 3.6))
  const y = 54 - 70 * open
  const glass = open ? '#a8ffd8' : '#d8c8ff'
  rect(g, rgba(glass, 0.14), 134, y, 52, 66)
  rect(g, rgba('#ffffff', 0.5), 139, y + 4, 3, 56)
  rect(g, rgba('#ffffff', 0.25), 145, y + 4, 1, 56)
  for (const x of [133, 185]) rect(g, rgba(glass, 0.8), x, y, 2, 66)
  for (const row of [y - 3, y + 64]) rect(g, '#d8b868', 131, row, 58, 3)
  // A padlock of light, until she is through.
  const lock = open ? '#5affb0' : '#ff5a8a'
  if (open < 1) {
    g.save()
    g.globalAlpha *= 1 - open
    ring(g, lock, 2, 160, 138 - (open ? 3 : 0), 5)
    rect(g, lock, 153, 139, 14, 11)
    rect(g, '#1c1440', 159, 142, 2, 5)
    g.restore()
  }
  const typing = t < 2.6 ? 0.5 + 0.5 * Math.sin(13 * t) : 0
  const her = {
    k: 2,
    s: 0.94,
    flip: true,
    pose: between('reach', 'stand', 0.3 * typing),
    v: { mood: open ? 'sly' : 'flat' },
  } as const
  const hand = handOf(S, 'skofyblak', 256, 236, her)
  S.fig('skofyblak', 256, 236, her)
  keys(S, hand.x - 12, hand.y - 4)
}

const ASLEEP = { closed: true }

/** What holds the glass: two posts, a lid with its pipes, and a foot that breathes. */
const vesselFrame = prop((g) => {
  const [steel, light, dark, gold] = ['#4c4486', '#8c80d8', '#241e4c', '#e0bc68']
  for (const side of [-1, 1]) {
    rect(g, dark, side < 0 ? -30 : 23, -120, 7, 120)
    rect(g, steel, side < 0 ? -29 : 24, -120, 5, 120)
    for (let y = -108; y < -6; y += 24) {
      rect(g, gold, side < 0 ? -31 : 22, y, 9, 4)
      rect(g, dark, side < 0 ? -28 : 25, y + 10, 3, 6)
    }
    path(g, dark, 4, [side * 12, -140, side * 12, -132, side * 20, -128])
    path(g, light, 2, [side * 12, -140, side * 12, -132, side * 20, -128])
  }
  poly(g, dark, [-34, -117, -34, -129, -24, -137, 24, -137, 34, -129, 34, -117])
  poly(g, steel, [-32, -122, -32, -128, -23, -135, 23, -135, 32, -128, 32, -122])
  poly(g, light, [-30, -129, -23, -135, 23, -135, 30, -129])
  rect(g, gold, -33, -121, 66, 3)
  rect(g, dark, -11, -133, 22, 8)
  for (const [i, col] of ['#5affb0', '#5affb0', '#ffd060'].entries()) rect(g, col, -8 + 6 * i, -131, 4, 4)
  poly(g, dark, [-34, -4, 34, -4, 38, 10, -38, 10])
  poly(g, steel, [-32, -1, 32, -1, 36, 8, -36, 8])
  rect(g, gold, -33, -4, 66, 3)
  for (let x = -26; x < 26; x += 8) rect(g, dark, x, 2, 5, 4)
})

/** A vessel of light on the point, with whoever sleeps in it; its front is gone once it is `open`. */
function vessel(S: CineStage, x: number, y: number, sleeper: (() => void) | undefined, open = 0): void {
  const { g, T } = S
  ell(g, 'rgba(0, 0, 0, 0.4)', x, y + 4, 36, 6)
  rect(g, '#0e0a20', x - 27, y - 122, 54, 122)
  const liquid = g.createLinearGradient(0, y - 120, 0, y)
  liquid.addColorStop(0, '#2c2470')
  liquid.addColorStop(0.55, '#5a54c8')
  liquid.addColorStop(1, '#b8c8ff')
  g.fillStyle = liquid
  g.fillRect(x - 24, y - 120, 48, 120 * (1 - 0.85 * open))
  lighter(g, () => {
    glow(g, x, y - 8, 56, '#a8b8ff', 0.8)
    glow(g, x, y - 112, 34, '#8a7aff', 0.6)
  })
  sleeper?.()
  for (let i = 0; i < 9 && !open; i++) {
    const up = (0.16 * T + hx(i, x, 5)) % 1
    rect(g, rgba('#ffffff', 0.7 * (1 - up)), Math.round(x - 20 + 40 * hx(i, x, 6)), Math.round(y - 4 - 112 * up), 2, 2)
  }
  const glass = 1 - open
  rect(g, rgba('#d8e4ff', 0.16 * glass), x - 24, y - 120, 48, 120)
  rect(g, rgba('#ffffff', 0.55 * glass), x - 20, y - 114, 3, 96)
  rect(g, rgba('#ffffff', 0.25 * glass), x - 15, y - 114, 1, 96)
  vesselFrame(S, x, y)
}

/** Two vessels sleep in light. */
export const vessels: ShotPainter = (S) => {
  const { T } = S
  S.bg('station', T, { kind: 'vault' })
  flash(S.g, '#000000', 0.2)
  for (const [x, gender, i] of [
    [104, 'm', 0],
    [216, 'f', 1],
  ] as const) {
    S.lamp({ at: [x, 210], colour: '#d8e0ff', reach: 60, shadow: '#3a3490', depth: 0.5 })
    vessel(S, x, 198, () =>
      S.fig(grobraxLook(gender), x, 194 + 2 * Math.sin(1.3 * T + i), { k: 2, s: 0.54, v: ASLEEP, tint: '#6a6ae0', ta: 0.25 }),
    )
  }
}

/** The two of them behind whoever has to choose. */
export const bothAsleep: ShotPainter = (S) => {
  const { T } = S
  for (const [x, gender, i] of [
    [206, 'm', 0],
    [282, 'f', 1],
  ] as const) {
    S.lamp({ at: [x, 210], colour: '#d8e0ff', reach: 60, shadow: '#3a3490', depth: 0.5 })
    vessel(S, x, 196, () =>
      S.fig(grobraxLook(gender), x, 192 + 2 * Math.sin(1.3 * T + i), { k: 2, s: 0.54, v: ASLEEP, tint: '#6a6ae0', ta: 0.25 }),
    )
  }
  flash(S.g, '#100a30', 0.35)
  S.lamp({ at: [260, 120], colour: '#b0a8ff', reach: 130, shadow: '#2a2068', depth: 0.5 })
}

/** One of them leans out of an open vessel, asleep, and she lays the orb on his chest. */
export const chosen: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('station', T, { kind: 'vault', orb: 0 })
  S.lamp({ at: [282, 200], colour: '#d8e0ff', reach: 60, shadow: '#3a3490', depth: 0.5 })
  vessel(S, 284, 190, () =>
    S.fig(grobraxLook('f'), 284, 186 + 2 * Math.sin(1.3 * T), { k: 2, s: 0.54, v: ASLEEP, tint: '#6a6ae0', ta: 0.25 }),
  )
  vessel(S, 70, 206, undefined, 1)
  const sunk = eOut(seg(t, 0.2, 1.4))
  const x = 78 + 40 * sunk
  const chest = { x: x + 12, y: 124 + 18 * sunk }
  const given = sm(seg(t, 2, 3))
  const her = {
    k: 2,
    s: 0.84,
    flip: true,
    pose: given ? between('reach', 'haul', 0.5 * given) : between('stand', 'reach', eOut(seg(t, 0.9, 1.7))),
    v: { mood: 'gentle' },
  } as const
  const hand = handOf(S, 'flyhusi', 214 - 22 * given, 222, her)
  S.lamp({ at: [hand.x, hand.y], colour: '#b8f0ff', reach: 90, shadow: '#2a1a5a', depth: 0.6 })
  shadow(g, x + 10, 217, 60)
  S.fig('grobrax', x, 216, { k: 2, s: 0.84, pose: between('stand', 'sink', sunk), v: ASLEEP })
  smoke(g, T, 84, 210, 10, 44, '#c8c0e8', 0.45 * (1 - 0.7 * seg(t, 0, 2.6)))
  shadow(g, 214 - 22 * given, 222, 54)
  S.fig('flyhusi', 214 - 22 * given, 222, her)
  bamos(g, lerp(hand.x - 6, chest.x, given), lerp(hand.y - 8, chest.y, given), 6, T)
}

/** When the new heart beats, twice each time. */
const BEATS = [1.2, 1.42, 2.1, 2.32] as const

/** The orb goes into a sleeper's chest, and begins to beat there. */
export const heart: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('station', T, { kind: 'vault', orb: 0 }, 0.4)
  const [x, y] = [160, LOW - 22]
  const beat = Math.max(...BEATS.map((at) => seg(t, at, at + 0.04) * (1 - seg(t, at + 0.04, at + 0.4))))
  const sunk = eOut(seg(t, 0.2, 1))
  lighter(g, () => glow(g, x, y, 90 + 90 * beat, '#6aa8ff', 0.3 * sunk + 0.5 * beat))
  S.lamp({ at: [160, 230], colour: '#c8ecff', reach: 90, shadow: '#2a1a5a', depth: 0.6 })
  S.bust('grobrax', 160, LOW, 150, { v: ASLEEP })
  if (sunk < 1) bamos(g, lerp(268, x, sunk), lerp(96, y, Math.sqrt(sunk)), lerp(13, 6, sunk), T)
  lighter(g, () => {
    glow(g, x, y, 26 + 16 * beat, '#d8f4ff', sunk * (0.6 + 0.4 * beat))
    // It runs along the seams of the coat.
    for (const side of [-1, 1]) {
      const way = seg(t, 1, 1.7)
      if (way)
        path(g, rgba('#9ae8ff', 0.35 + 0.6 * beat), 2, [
          x,
          y,
          x + 12 * side * way,
          y - 20 * way,
          x + 48 * side * way,
          y - 18 * way,
          x + 68 * side * way,
          y - 4 * way,
        ])
    }
    for (const at of BEATS) {
      const k = seg(t, at, at + 0.7)
      if (k > 0 && k < 1) ring(g, rgba('#b8ecff', 0.7 * (1 - k)), 2, x, y, 14 + 150 * k)
    }
  })
  flash(g, '#ffffff', seg(t, 2.9, 3.6))
}
