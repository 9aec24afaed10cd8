// Queblik: a present out of thin air, tossed to the foes, with a gale inside.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, dying, ell, eOut, flare, flyingBits } = Kit
const { lerp, lighter, rgba, seg, shine } = Kit

const BURST_AT = { x: 262, y: 170 }
const CONFETTI: Kit.Bits = { n: 60, colours: ['#ff5a6a', '#ffd04a', '#5ad0ff', '#9aff6a', '#ff9af0'], reach: 190, drop: 30 }

function deliverTheParcel(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0.1, 0.3))
  const tossed = seg(t, 0.5, 1)
  const burst = eOut(seg(t, 1, 1.4))
  const left = dying(t, 1, 1.4)

  backdrop(S, P, 0.45, '#06140c')
  Kit.victims(S, P, BURST_AT.x, 206, 1.02, 1.16)
  // Out of thin air, over the shoulder, and a bow while it bursts.
  const pose = t < 0.3 ? 'reach' : t < 0.5 ? 'raise' : t < 0.95 ? 'strike' : 'open'
  Kit.shadow(g, 96, 208, 66)
  const hand = Kit.acted(S, P, 96, 208, { s: 0.92, pose, v: pose === 'open' ? { mouth: 'open' } : undefined })
  const puffed = seg(t, 0.05, 0.5)
  for (let i = 0; i < 7 && puffed > 0; i++) {
    const way = 24 * eOut(puffed)
    const r = 7 + 6 * puffed
    ell(g, rgba('#d8e8dc', 0.7 * (1 - puffed)), hand.x + way * Math.cos(0.9 * i), hand.y + 0.7 * way * Math.sin(0.9 * i), r, r)
  }
  if (t < 1 && grown > 0) {
    const x = lerp(hand.x + 4, BURST_AT.x, tossed)
    const y = Math.max(58, lerp(hand.y - 12, BURST_AT.y, tossed) - 90 * Math.sin(Math.PI * tossed))
    shine(g, x, y, 34 * grown, '#5fe0a8', 0.5)
    Kit.gift(g, x, y, 17 * grown, tossed > 0 ? 9 * tossed : 0.18 * Math.sin(26 * T))
    if (tossed > 0) Kit.sparks(g, T, x, y, 8, 2, '#ffd04a', 26)
  }
  shine(g, BURST_AT.x, BURST_AT.y, 40 + 100 * burst, '#5fe0a8', left)
  lighter(g, () => {
    for (let i = 0; i < 4 && left > 0; i++) {
      const r = (50 + 26 * i) * burst
      arc(g, rgba('#7affc0', left), 3, BURST_AT.x, BURST_AT.y - 22 * i * burst, r, 0.4 * r, 12 * T + 2 * i, 12 * T + 2 * i + 5)
    }
  })
  // Paper streamers uncurl out of it.
  for (let i = 0; i < 9 && burst > 0; i++) {
    const angle = -Math.PI * (0.08 + 0.105 * i)
    const curl = Array.from({ length: 15 }, (_, j) => {
      const way = burst * (12 + 9.5 * j)
      const wave = 6 * Math.sin(1.1 * j + 9 * T + i)
      return [
        BURST_AT.x + way * Math.cos(angle) - wave * Math.sin(angle),
        BURST_AT.y + way * Math.sin(angle) + wave * Math.cos(angle) + 22 * burst * (j / 14) ** 2,
      ]
    })
    Kit.path(g, CONFETTI.colours[i % 5], 3, curl.flat())
  }
  flyingBits(g, CONFETTI, BURST_AT.x, BURST_AT.y - 40 * burst, burst, 1)
  flare(S, '#ffffff', 0.6, 1, 1.12)
}

export const queblikUlt = {
  ult: {
    line: 'Доставка за ваш счёт!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    sfx: [
      [0.15, 'confirm'],
      [0.5, 'swing'],
      [1, 'break'],
    ],
    act: deliverTheParcel,
  },
} satisfies Partial<Kit.HeroFilms>
