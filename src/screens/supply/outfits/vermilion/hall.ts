// The hall of empty armour: Quainyk's entrance when she is drawn, and her eidolon picture.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../../../draws/intros/kit.ts'
import { cupMini, eclipse, emptySuit, finale, flameWave, HOT, seam, silhouette, sky, slash, steam, unsheathed } from './art.ts'

const { embers, eOut, FLOOR, glow, LH, LW, lerp, lighter, line, poly, rect, rgba, seg, vgrad } = Kit
const { PI, sin } = Math

const SMOULDER = '#ff5a1a'

/** A place near the left wall and its mirror image; `side` points to the middle of the hall. */
function bothWalls(x: number, paint: (x: number, side: number) => void): void {
  paint(x, 1)
  paint(LW - x, -1)
}

const gloom = (g: Context, top: string, middle: string, bottom: string): void =>
  vgrad(g, 0, LH, [
    [0, top],
    [0.6, middle],
    [1, bottom],
  ])

function hall(g: Context, beat: number): void {
  gloom(g, '#050308', '#140a10', '#08040a')
  for (let i = 0; i < 6; i++) {
    const q = i / 6
    bothWalls(120 * q, (x, side) => rect(g, '#120a10', x, 20 + 50 * q, side * (26 - 20 * q), 200 - 110 * q))
  }
  poly(g, '#0e070c', [0, LH, 120, 160, 200, 160, LW, LH])
  for (let i = 4; i >= 0; i--) {
    const q = i / 5
    const [y, s, a] = [204 - 42 * q, 0.95 - 0.57 * q, 0.8 - 0.45 * q]
    bothWalls(34 + 82 * q, (x, side) => {
      emptySuit(g, x, y, s, a)
      seam(g, x, y, s, side, 0.35 * a)
    })
  }
  lighter(g, () => glow(g, 160, 120, 90, '#ff3a1a', 0.12 + 0.18 * beat))
}

const heartWakes: Kit.Shot = (S, P, t) => {
  const { g, T } = S
  const lit = seg(t, 1.05, 1.3)
  const beat = Math.max(Math.max(0, sin(5 * T)) ** 8 * (1 - lit), lit)
  Kit.zoom(g, 160, 150, lerp(1, 1.12, eOut(t / 1.4)), () => {
    hall(g, beat)
    silhouette(S, P.look, 160, 226, '#2a060a', lerp(0.85, 0.2, lit))
    lighter(g, () => {
      glow(g, 160, 108, 8 + 18 * beat, '#ff6a20', 0.4 + 0.6 * beat)
      glow(g, 160, 108, 3, HOT, 0.5 + 0.5 * beat)
    })
    if (t < 1.05) Kit.fly(S, P, t, 0.4, 1.05, [300, 10], [160, 108], { lift: 20, s: 1.3, ease: Kit.eIn, trail: '#ffb070' })
    else Kit.twinkle(g, 160, 108, 7, 1 - lit)
    if (lit > 0) embers(g, T, 20, 19, 100, 220, 226, '#ff9a50')
  })
}

const EYES = { x: [198, 233], y: 132 }

const coffee: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  vgrad(g, 0, LH, [
    [0, '#0e0408'],
    [1, '#2a0c0c'],
  ])
  lighter(g, () => glow(g, 230, 110, 130, SMOULDER, 0.3 + 0.1 * sin(7 * T)))
  embers(g, T, 30, 21, 120, LW, FLOOR, '#ffb060')
  S.bust(unsheathed(P.look), 216 + 3 * k, 218, 172, k < 0.45 ? { v: { closed: true } } : {})
  lighter(g, () => {
    for (const x of EYES.x) glow(g, x + 3 * k, EYES.y, 4, '#ffb050', 0.7 * seg(k, 0.45, 0.7))
  })
  cupMini(g, T, 70, 196, 2.4)
  Kit.pass(g, P, 108, 200, { s: 2, rot: -0.3, glow: 0.6 })
}

const wings: Kit.Shot = ({ g, T, game }, P, k) =>
  finale(g, k, T, P.look, game, (S, look, x, y) => Kit.pose(S, { ...P, look }, { x, y }))

export const entrance = Kit.shots([1.4, 2.6], [heartWakes, coffee, wings])

const WIN = { x: 70, y: 22, w: 180, h: 150 }
const WIN_SUN = { x: 160, y: 72, r: 20 }
const SILL = WIN.y + WIN.h
const FRAME = '#2a1a1e'

function arch(g: Context, inset = 0): void {
  const r = WIN.w / 2
  g.beginPath()
  g.moveTo(WIN.x + inset, SILL)
  g.arc(WIN.x + r, WIN.y + r, r - inset, PI, 0)
  g.lineTo(WIN.x + WIN.w - inset, SILL)
}

function windowClip(g: Context, paint: () => void): void {
  g.save()
  arch(g)
  g.clip()
  paint()
  g.restore()
}

function glazingBars(g: Context): void {
  rect(g, FRAME, 158, 32, 4, SILL - 32)
  rect(g, FRAME, WIN.x, 114, WIN.w, 4)
}

/** The stand on which the armour hung. */
function rack(g: Context, x: number, y: number, lit: number): void {
  const [iron, steel] = ['#2a2228', '#3a3036']
  rect(g, '#1a1418', x - 14, y - 4, 28, 4)
  rect(g, steel, x - 12, y - 6, 24, 2)
  rect(g, iron, x - 1.5, y - 78, 3, 74)
  rect(g, iron, x - 16, y - 70, 32, 3)
  rect(g, '#4a3e46', x - 16, y - 70, 32, 1)
  rect(g, iron, x - 3, y - 82, 6, 8)
  for (const end of [x - 16, x + 15]) for (let i = 0; i < 4; i++) rect(g, i % 2 ? '#5a4e56' : steel, end, y - 66 + 4 * i, 2, 3)
  lighter(g, () => glow(g, x, y - 58, 10, SMOULDER, 0.25 + 0.5 * lit))
}

/** The picture's eight suits, the far ones first. */
function suits(paint: (x: number, y: number, s: number, side: number, q: number, i: number) => void): void {
  for (let pair = 3; pair >= 0; pair--) {
    const q = pair / 4
    bothWalls(18 + 40 * q, (x, side) => paint(x, 206 - 28 * q, 0.95 - 0.45 * q, side, q, 2 * pair + (side > 0 ? 0 : 1)))
  }
}

export function paint(g: Context): void {
  gloom(g, '#07040a', '#120a10', '#080408')
  windowClip(g, () => {
    sky(g, 0)
    eclipse(g, 0, 1, 0.2, WIN_SUN)
  })
  for (const [col, width, inset] of [
    [FRAME, 6, 0],
    ['#6a2a20', 1, 3],
  ] as const) {
    arch(g, inset)
    g.strokeStyle = col
    g.lineWidth = width
    g.stroke()
  }
  glazingBars(g)
  bothWalls(26, (x) => {
    rect(g, '#140c10', x - 10, 10, 20, 172)
    rect(g, FRAME, x - 10, 10, 3, 172)
  })

  vgrad(g, SILL, LH, [
    [0, '#1c0c10'],
    [1, '#0a0406'],
  ])
  rect(g, '#3a1a18', 0, SILL, LW, 2)
  for (let i = 0; i < 7; i++) line(g, '#160a0c', 1, 160, SILL, lerp(-200, 520, i / 7), LH)
  suits((x, y, s, _side, q) => emptySuit(g, x, y, s, 0.9 - 0.4 * q))

  rect(g, '#3a2214', 64, 190, 34, 16)
  rect(g, '#5a3420', 64, 190, 34, 2)
  rect(g, '#24140c', 68, 195, 26, 8)
  cupMini(g, 0, 81, 182, 1.3)
  rack(g, 236, 206, 0)
  lighter(g, () => {
    glow(g, 160, 196, 70, '#ff4a1a', 0.14)
    for (let i = 0; i < 5; i++) {
      const [x, y] = [104 + 26 * i, 196 + 6 * (i % 2)]
      line(g, rgba(SMOULDER, 0.5), 1, x, y, x + 14, y + 3)
    }
  })
}

export function decor(g: Context, t: number): void {
  suits((x, y, s, side, _q, i) => seam(g, x, y, s, side, 0.25 + 0.25 * sin(3 * t + 1.3 * i)))
  lighter(g, () => glow(g, 236, 148, 8 + 3 * sin(5 * t), '#ff6a20', 0.5))
  steam(g, t, 81, 176, 24)
  embers(g, t, 26, 23, 0, LW, FLOOR, '#ffb060')
}

/** Every six and a half seconds the eclipse flares, a cross cut burns in the window and fire runs along the floor. */
export function life(g: Context, t: number): void {
  const p = t % 6.5
  const k = p < 1.4 ? p / 1.4 : 0
  windowClip(g, () => {
    eclipse(g, t, 1, sin(PI * k), WIN_SUN)
    slash(g, 160, 100, 1, seg(k, 0, 0.4), 1 - seg(k, 0.6, 1), 0.9)
    slash(g, 160, 100, -1, seg(k, 0.25, 0.65), 1 - seg(k, 0.7, 1), 0.9)
    glazingBars(g)
  })
  flameWave(g, t, 160, 196, seg(k, 0.5, 0.9), 0.6 * (1 - seg(k, 0.85, 1)))
}
