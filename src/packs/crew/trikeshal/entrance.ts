// Trikeshal takes the pass for an attack: it meets his shield, and he keeps it safe in ice.
import type { Context } from '../../../art/canvas.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { done } from '../../../draws/intros/plain-entrance.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eIn, eOut, lerp, rgba, seg } = Kit
const ICE = '#bfe8ff'
const IMPACT = 0.22

const blizzard = (g: Context, T: number): void => Kit.snowfall(g, T, 100, 9, { speed: 50, wind: 110, streak: true })

const watch: Kit.Shot = (S, P, k) => {
  S.bg('snow', S.T, { wall: true, storm: true })
  Kit.shadow(S.g, 154, 200, 32)
  S.fig(P.look, 154, 200, { tint: '#141c40', ta: 0.85 })
  Kit.fly(S, P, k, 0.5, 1.4, [Kit.across(S.g, 0) - 14, 30], [150, 120], { ease: eIn, lift: -10, s: 1.3 })
}

const block: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const hit = k >= IMPACT
  const sky: Kit.Stop[] = [
    [0, '#2c3c64'],
    [1, '#8498b8'],
  ]
  Kit.vgrad(g, 0, Kit.LH, sky)
  if (hit) g.translate(Math.round(2 * Math.sin(70 * k) * (1 - seg(k, IMPACT, 0.4))), 0)
  blizzard(g, T)
  const face = !hit
    ? ({ mood: 'stern' } as const)
    : k < 0.4
      ? { closed: true }
      : ({ mood: k < 0.85 ? 'stern' : 'gentle' } as const)
  S.bust(P.look, 218, Kit.BASELINE, 176, { v: face })
  const open = eOut(k / 0.2)
  Kit.placed(g, 128, 112, 0, open, () => {
    const wall = [0, -78, 46, -44, 46, 54, 0, 96, -46, 54, -46, -44, 0, -78]
    Kit.poly(g, rgba('#6ab0f0', 0.35), wall)
    Kit.path(g, rgba(ICE, 0.8), 2, wall)
  })
  Kit.hexShield(g, 128, 112, 70 * open, 0.8 * open, T)
  if (!hit) {
    const e = eIn(k / IMPACT)
    Kit.pass(g, P, lerp(10, 128, e), lerp(50, 112, e), { s: 2, spin: 30 * k })
    return
  }
  const grown = eOut(seg(k, IMPACT, 0.6))
  for (let i = 0; i < 7; i++) Kit.crystal(g, 128, 112, (30 + 16 * Kit.hx(i, 1, 81)) * grown, 0.9 * i + 0.3, 0.9)
  Kit.pass(g, P, 128, 112, { s: 2, rot: -0.2, glow: 0.3 })
  Kit.spark(g, 128, 112, 30, '#e8f8ff', 1 - seg(k, IMPACT, 0.5))
}

/** A cluster of ice that has broken through the snow, about 120 high. */
const iceBlocks = Kit.thing((g) => {
  const block = (x: number, top: number, half: number, lean: number): void => {
    const tip = x + lean
    Kit.poly(g, '#4c88c8', [
      x - half,
      0,
      tip - 0.8 * half,
      top + half,
      tip + 0.1 * half,
      top,
      tip + 0.9 * half,
      top + 1.3 * half,
      x + half,
      0,
    ])
    Kit.poly(g, '#a8dcf8', [
      x - half,
      0,
      tip - 0.8 * half,
      top + half,
      tip + 0.1 * half,
      top,
      tip - 0.1 * half,
      top + 1.6 * half,
      x - 0.2 * half,
      0,
    ])
    Kit.poly(g, '#ecfaff', [
      tip - 0.8 * half,
      top + half,
      tip + 0.1 * half,
      top,
      tip + 0.9 * half,
      top + 1.3 * half,
      tip - 0.1 * half,
      top + 1.6 * half,
    ])
    Kit.path(g, '#d4f0ff', 1, [x - 0.5 * half, -0.2 * -top, x - 0.3 * half, 0.5 * top])
    Kit.path(g, '#7ab4e4', 1, [x + 0.3 * half, 0.2 * top, x + 0.5 * half, 0.6 * top])
  }
  block(-8, -118, 13, -10)
  block(24, -86, 11, 12)
  block(-34, -72, 11, -16)
  block(8, -52, 12, 3)
  block(-20, -34, 10, -6)
  block(40, -40, 9, 10)
  for (let i = 0; i < 9; i++) Kit.ell(g, i % 2 ? '#dce8f4' : '#ffffff', -44 + 11.5 * i, 1, 9, 5 + 3 * Kit.hx(i, 1, 54))
})

function rampartOfIce(g: Context, k: number): void {
  const up = eOut(k / 0.5)
  Kit.clip(g, -60, 0, 440, 192, () => {
    for (const [x, s, y] of [
      [30, 1.25, 190],
      [104, 0.9, 184],
      [262, 1, 186],
      [312, 1.2, 190],
      [-30, 1, 188],
      [362, 1, 188],
    ])
      iceBlocks(g, x, y + 130 * s * (1 - up), s)
  })
}

// A wall grows where he stands, and behind it there is no wind.
DEEDS.trikeshal = {
  from: 'guard',
  to: 'open',
  x: 160,
  v: { mood: 'gentle' },
  behind({ g, T, t }) {
    rampartOfIce(g, Math.max(0, t))
    if (t > 0.3) Kit.flag(g, T, 226, 20, 70, 42, ['#2c50b8', '#e0b048'])
  },
}

const rampart: Kit.Shot = (S, P, k) => {
  S.soft('snow', S.T, { wall: true }, 0.2)
  done(S, P, k)
  blizzard(S.g, S.T)
}

addEntrance('trikeshal', {
  d: 4.2,
  line: 'Капитан Трикешал. Шапку надели? Тогда вставайте за мной, там не дует.',
  sfx: [
    [0.7, 'whoosh'],
    [1.4, 'shield'],
    [1.62, 'hit'],
    [1.85, 'sparkle'],
    [2.8, 'rumble'],
  ],
  act: Kit.shots([1.4, 2.8], [watch, block, rampart]),
})
