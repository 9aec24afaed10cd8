// One of Kaiskyn's dolls wakes in its case, and adds the pass to the collection, on ice.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, eIn, eOut, lerp, rect, rgba, seg, sm } = Kit
const { sin, cos, PI } = Math
const LILAC = '#c8a8ff'
const ICE = '#c8f0ff'

function vault(g: Context, light: number): void {
  Kit.wash(g, '#140a2c', '#38206c')
  Kit.ground(g, 176, '#1c1038', '#0a0618', rgba(LILAC, 0.18))
  Kit.shine(g, 160, 30, 190, '#8a50f0', 0.55 * light)
}

function exhibit(S: Kit.CineStage, P: Kit.IntroParams, x: number, lit = 0, lift = 0, y = 184): void {
  if (lit > 0) S.fig(P.look, x, y)
  S.fig(P.look, x, y, { tint: '#100824', ta: 0.85, a: 1 - lit, v: { closed: true } })
  Kit.sitCase(S.g, x, y, lift, lit)
}

/** A plinth of lacquered wood, whose top is the point. */
const plinth = Kit.thing((g) => {
  rect(g, '#5c3c98', -25, 0, 50, 60)
  rect(g, '#a884e0', -28, 0, 56, 5)
  rect(g, '#3c2468', -20, 12, 40, 40)
  rect(g, '#e0b860', -9, 18, 18, 6)
})

function iceCube(g: Context, x: number, y: number, w: number, h: number): void {
  Kit.placed(g, x, y, 0.15, 1, () => {
    rect(g, rgba(ICE, 0.3), -w / 2, -h / 2, w, h)
    g.strokeStyle = ICE
    g.lineWidth = 1
    g.strokeRect(-w / 2, -h / 2, w, h)
    Kit.path(g, '#ffffff', 1.5, [-0.4 * w, -0.05 * h, -0.4 * w, -0.36 * h, -0.15 * w, -0.36 * h])
  })
}

const collection: Kit.Shot = (S, P, k) => {
  const lit = sm(seg(k, 0.45, 0.75))
  vault(S.g, 1)
  for (const x of [76, 244]) exhibit(S, P, x)
  Kit.shine(S.g, 160, 136, 70, LILAC, 0.35 * lit)
  exhibit(S, P, 160, lit, 30 * eOut(seg(k, 0.85, 1.1)))
}

const specimen: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const left = 1 - eIn(k / 0.2)
  const frozen = eOut(seg(k, 0.2, 0.4))
  const [x, y] = [lerp(214, Kit.across(g, 1) + 20, left), lerp(100 + 2 * sin(3 * T), 40, left)]
  vault(g, 0.7)
  Kit.shine(g, 112, 120, 100, LILAC, 0.35)
  // She looks, and so do the others.
  const looks = k > 0.45
  for (const at of [-10, 292]) exhibit(S, P, at, seg(k, 0.55, 0.7))
  S.bust(P.look, 112, Kit.BASELINE, 172, {
    v: { gaze: looks ? 1 : 0, mood: looks ? 'smile' : 'blank', closed: k > 0.9 && k < 0.98 },
  })
  for (let i = 0; frozen > 0 && i < 6; i++) {
    const angle = (i * PI) / 3 + 0.4
    Kit.crystal(g, x + 16 * cos(angle), y + 13 * sin(angle), 18 * frozen, angle, 0.9)
  }
  Kit.pass(g, P, x, y, { s: 1.7, spin: 10 * left, rot: 0.15, glow: 0.4 })
  if (k < 0.2) return
  iceCube(g, x, y, 36 * frozen, 28 * frozen)
  Kit.spark(g, x, y, 26, ICE, 1 - seg(k, 0.2, 0.45))
}

const curator: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    vault(g, 0.6)
    for (const [i, [x, y]] of [
      [34, 134],
      [92, 134],
      [250, 170],
      [302, 170],
    ].entries()) {
      const woken = seg(k, 0.3 + 0.15 * i, 0.45 + 0.15 * i)
      Kit.shine(g, x, y - 60, 50, LILAC, 0.5 * woken)
      exhibit(S, P, x, 0.75 * woken, 12 * woken, y)
      plinth(g, x, y)
    }
    Kit.shards(g, T, CX, CY - 100, 7, 66, ICE, 0.75)
    Kit.stand(g, LILAC)
    Kit.shine(g, CX, 110, 90, LILAC, 0.3)
    const { x, y } = Kit.presents(S, P, 1)
    iceCube(g, x, y - 10, 20, 15)
  })
}

addEntrance('kaiskyn', {
  d: 3.2,
  line: 'Даю пять слов. Билет изъят. Кукла выдана. Удивляй.',
  sfx: [
    [0.45, 'beep'],
    [0.85, 'steam'],
    [1.3, 'shield'],
    [1.7, 'whoosh'],
    [2.1, 'sparkle'],
  ],
  act: Kit.shots([1.1, 2.1], [collection, specimen, curator]),
})
