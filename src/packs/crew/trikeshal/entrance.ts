// Trikeshal takes the pass for an attack: it meets his shield, and he keeps it safe in ice.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { eIn, eOut, lerp, rgba, seg } = Kit
const ICE = '#bfe8ff'
/**
 * Counted from the start of the block shot. That shot begins at 1.4, so the impact falls at 1.62,
 * where the list of sounds has its hit.
 */
const IMPACT = 0.22

const blizzard = (g: Context, T: number): void => Kit.snowfall(g, T, 100, 9, { speed: 50, wind: 110, streak: true })

/**
 * A shot's k starts at zero with the shot. The pass is in the air from 0.5 to 1.4, so it arrives
 * just as the cut to the shield comes.
 */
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
  // The shake starts at the impact and dies out by 0.4. It comes after the sky is painted, so the
  // gradient stays still and no bare strip opens at the edges.
  if (hit) g.translate(Math.round(2 * Math.sin(70 * k) * (1 - seg(k, IMPACT, 0.4))), 0)
  blizzard(g, T)
  S.bust(P.look, 218, Kit.BASELINE, 176)
  // The shield is fully open at 0.2, slightly ahead of the impact at 0.22.
  const open = eOut(k / 0.2)
  Kit.placed(g, 128, 112, 0, open, () => {
    const wall = [0, -78, 46, -44, 46, 54, 0, 96, -46, 54, -46, -44, 0, -78]
    Kit.poly(g, rgba('#6ab0f0', 0.35), wall)
    Kit.path(g, rgba(ICE, 0.8), 2, wall)
  })
  Kit.hexShield(g, 128, 112, 70 * open, 0.8 * open, T)
  // Until the impact the pass flies to the shield's centre at 128, 112, and the early return
  // leaves out the ice. Afterwards the pass is drawn at that same point, so it seems to stop dead
  // there.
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

function spikes(g: Context, k: number): void {
  for (let i = 0; i < 14; i++) {
    const x = Kit.across(g, (i + 0.5) / 14)
    // Kit.CY is the foot of the spikes, and the height is subtracted because y grows downwards.
    // The hashed part gives each spike a height that stays the same from frame to frame.
    const top = Kit.CY - (40 + 60 * Kit.hx(i, 2, 81)) * eOut(k / 0.5)
    Kit.poly(g, rgba('#6aa8e0', 0.9), [x - 12, Kit.CY, x, top, x + 12, Kit.CY])
    Kit.poly(g, rgba('#dcf4ff', 0.9), [x - 12, Kit.CY, x, top, x - 2, Kit.CY])
  }
}

const rampart: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    S.soft('snow', T, { wall: true }, 0.2)
    Kit.flag(g, T, 34, 44, 78, 46, ['#2c50b8', '#e0b048'])
    spikes(g, k)
    Kit.stand(g, ICE)
    Kit.pose(S, P)
    const { x, y } = Kit.hand(P, 1)
    Kit.pass(g, P, x + 6, y, { s: 0.8, glow: 0.5 })
    // The ice runs from x - 2 to x + 14 and from y - 6 to y + 6, so its middle is the point x + 6,
    // y where the pass was drawn. It goes on top, half transparent, to enclose the pass.
    Kit.rect(g, rgba(ICE, 0.35), x - 2, y - 6, 16, 12)
    g.strokeStyle = '#f0fcff'
    g.lineWidth = 1
    // The half pixels keep a line one pixel wide sharp.
    g.strokeRect(x - 2.5, y - 6.5, 17, 13)
  })
  // Drawn outside settle, so the snow doesn't take part in whatever that does to the scene.
  blizzard(g, T)
}

// The cuts at 1.4 and 2.8 divide the 4.2 into three equal shots. The shield and rumble sounds sit
// on those cuts, so a moved cut has to take its sound along.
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
