// One of Kaiskyn's dolls wakes in its case, and adds the pass to the collection, on ice.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

/**
 * Plays a short entrance in three shots: a sleeping doll lights up in its case, the pass flies in
 * and is frozen, and the heroine stands with the frozen pass by her hand. The shots share the hall
 * drawn by vault, and the first and last fill it with dolls through exhibit. Kit.shots gets the
 * cuts 1.1 and 2.1 within a length of 3.2. Nothing is stored between frames: a picture follows
 * from k and T alone.
 */
const { CX, CY, eIn, eOut, lerp, rect, rgba, seg, sm } = Kit
const { sin, cos, PI } = Math
const LILAC = '#c8a8ff'
const ICE = '#c8f0ff'

function vault(g: Context, light: number): void {
  Kit.wash(g, '#140a2c', '#38206c')
  Kit.ground(g, 176, '#1c1038', '#0a0618', rgba(LILAC, 0.18))
  Kit.addGlow(g, 160, 30, 190, '#8a50f0', 0.55 * light)
}

/**
 * The dark copy with closed eyes gets 1 - lit, so it gives way to the awake figure beneath it as
 * lit goes from 0 to 1. With the default lit of 0 the awake figure is not drawn at all. The case
 * goes on last, in front of both.
 */
function exhibit(S: Kit.CineStage, P: Kit.IntroParams, x: number, lit = 0, lift = 0): void {
  if (lit > 0) S.fig(P.look, x, 184)
  S.fig(P.look, x, 184, { tint: '#100824', ta: 0.85, a: 1 - lit, v: { closed: true } })
  Kit.sitCase(S.g, x, 184, lift, lit)
}

function iceCube(g: Context, x: number, y: number, w: number, h: number): void {
  Kit.placed(g, x, y, 0.15, 1, () => {
    rect(g, rgba(ICE, 0.3), -w / 2, -h / 2, w, h)
    g.strokeStyle = ICE
    g.lineWidth = 1
    g.strokeRect(-w / 2, -h / 2, w, h)
    Kit.path(g, '#ffffff', 1.5, [-0.4 * w, -0.05 * h, -0.4 * w, -0.36 * h, -0.15 * w, -0.36 * h])
  })
}

/** Whether somebody who spins is mirrored. */
const turned = (k: number): boolean => Math.floor(16 * k) % 2 === 1

const collection: Kit.Shot = (S, P, k) => {
  const lit = sm(seg(k, 0.45, 0.75))
  vault(S.g, 1)
  for (const x of [76, 244]) exhibit(S, P, x)
  Kit.addGlow(S.g, 160, 136, 70, LILAC, 0.35 * lit)
  exhibit(S, P, 160, lit, 30 * eOut(seg(k, 0.85, 1.1)))
}

const specimen: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const left = 1 - eIn(k / 0.2)
  const frozen = eOut(seg(k, 0.2, 0.4))
  const [x, y] = [lerp(214, Kit.across(g, 1) + 20, left), lerp(100 + 2 * sin(3 * T), 40, left)]
  vault(g, 0.7)
  S.bust(P.look, 112, Kit.BASELINE, 152, { flip: k > 0.6 && k < 0.92 && turned(k) })
  // Six crystals stand 60 degrees apart on a flattened ring and grow with frozen. They are drawn
  // before the pass, so they stick out from behind it.
  for (let i = 0; frozen > 0 && i < 6; i++) {
    const angle = (i * PI) / 3 + 0.4
    Kit.crystal(g, x + 16 * cos(angle), y + 13 * sin(angle), 18 * frozen, angle, 0.9)
  }
  Kit.pass(g, P, x, y, { s: 1.7, spin: 10 * left, rot: 0.15, glow: 0.4 })
  // Before k = 0.2 the spark's strength, 1 - seg(k, 0.2, 0.45), would already be 1, so without
  // this return it would flash while the pass is still flying.
  if (k < 0.2) return
  iceCube(g, x, y, 36 * frozen, 28 * frozen)
  Kit.spark(g, x, y, 26, ICE, 1 - seg(k, 0.2, 0.45))
}

const curator: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    vault(g, 0.6)
    for (const x of [60, 300]) exhibit(S, P, x)
    Kit.shards(g, T, CX, CY - 100, 7, 66, ICE, 0.75)
    Kit.stand(g, LILAC)
    Kit.pose(S, P, { flip: k < 0.45 && turned(k) })
    const hand = Kit.hand(P, 1)
    const [x, y] = [hand.x + 9, hand.y - 8 + 2 * sin(2 * T)]
    Kit.pass(g, P, x, y, { s: 0.8, rot: 0.15, glow: 0.4 })
    iceCube(g, x, y, 18, 14)
  })
}

// The sounds follow the shots: 0.45 and 0.85 are where the doll lights up and rises, 1.3 is 1.1 +
// 0.2, where the ice starts, and 1.7 is 1.1 + 0.6, where she starts to spin. Move a cut and these
// must move too.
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
