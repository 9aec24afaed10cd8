// Queblik: a present out of thin air, tossed to the foes, with a gale inside.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, dying, ell, eOut, lerp, lighter, rgba, seg, addGlow } = Kit
const BURST_AT = { x: 262, y: 170 }
const CONFETTI: Kit.Bits = { n: 26, colours: ['#ff5a6a', '#ffd04a', '#5ad0ff', '#9aff6a', '#ff9af0'], reach: 150, drop: 60 }

function deliverTheParcel(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0.1, 0.3))
  const tossed = seg(t, 0.5, 1)
  const burst = eOut(seg(t, 1, 1.4))
  const left = dying(t, 1, 1.4)

  Kit.backdrop(S, P, 0.45, '#06140c')
  Kit.hero(S, P, 100, 262)
  const puffed = seg(t, 0.05, 0.5)
  for (let i = 0; i < 7 && puffed > 0; i++) {
    const [way, r] = [24 * eOut(puffed), 7 + 6 * puffed]
    ell(g, rgba('#d8e8dc', 0.7 * (1 - puffed)), 150 + way * Math.cos(0.9 * i), 150 + 0.7 * way * Math.sin(0.9 * i), r, r)
  }
  if (t < 1 && grown > 0) {
    const x = lerp(150, BURST_AT.x, tossed)
    const y = lerp(150, BURST_AT.y, tossed) - 90 * Math.sin(Math.PI * tossed)
    Kit.gift(g, x, y, 13 * grown, tossed > 0 ? 9 * tossed : 0.18 * Math.sin(26 * T))
  }
  addGlow(g, BURST_AT.x, BURST_AT.y, 40 + 100 * burst, '#5fe0a8', left)
  lighter(g, () => {
    for (let i = 0; i < 3 && left > 0; i++) {
      const r = (50 + 26 * i) * burst
      arc(g, rgba('#7affc0', left), 3, BURST_AT.x, BURST_AT.y, r, 0.4 * r)
    }
  })
  Kit.flyingBits(g, CONFETTI, BURST_AT.x, BURST_AT.y, burst, 1)
  Kit.flare(S, '#ffffff', 0.6, 1, 1.12)
}

Kit.addFilms('queblik', {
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
})
