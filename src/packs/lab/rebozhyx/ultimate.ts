// Rebozhyx's ultimate: three of her open the little house, and all that was overdue flies out.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { cl, during, eased, hx, lerp, seg } = Kit

const ECHO = { tint: '#c8702c', ta: 0.35 }

function openTheHouse(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wash = seg(t, 0.95, 1.5)
  Lab.goldSky(g, T, 180)
  Lab.toyHouse(g, 150, 188, 1.5, eased(t, 0.6, 1.1))
  Kit.victims(S, P, 262, 206, 1.15, 1.3, 1.45)
  Lab.seeds(g, T, 14, 173, 0.9)
  // Two more of her bring it all to those whom it concerns.
  for (const i of [0, 1]) {
    const run = seg(t, 0.62 + 0.12 * i, 1.15 + 0.12 * i)
    const x = lerp(i ? 128 : 32, i ? 196 : 156, run)
    const pose = run <= 0 ? 'pounce' : run < 1 ? Kit.stride(t + 0.2 * i, 5) : 'thrust'
    const hand = Kit.standing(S, P, x, 0.62, { ...ECHO, pose, a: 0.9 * seg(t, 0.15 * i, 0.3 + 0.15 * i) })
    if (run > 0) Kit.gift(g, hand.x + 4, hand.y + 2, 6, 0)
  }
  Kit.whole(S, P, 76, { pose: t < 0.12 ? 'stand' : t < 0.6 ? 'reach' : 'cheer', v: t > 0.7 ? { mouth: 'open' } : undefined })
  for (let i = 0; i < 16; i++) {
    const k = seg(wash, 0.03 * i, 0.03 * i + 0.5)
    const { x, y } = Kit.thrown({ x: 132, y: 168 }, { x: 220 + 90 * hx(i, 1, 171), y: 120 + 80 * hx(i, 2, 171) }, k, 40)
    if (k > 0) Lab.petalFlower(g, x, y, 4 + 3 * hx(i, 3, 171), cl(1.5 - wash))
  }
  if (during(wash, 0, 0.16)) Kit.dazzle(g, '#fff2c8', 0.25 * (1 - wash / 0.16))
}

export const rebozhyxUlt = {
  ult: {
    line: 'Всем, всё и сразу! Ой, и ещё по разу!',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'whoosh'],
      [0.7, 'ult'],
      [1.05, 'sparkle'],
      [1.25, 'crit'],
      [1.4, 'break'],
    ],
    act: openTheHouse,
  },
} satisfies Partial<Kit.HeroFilms>
