// Zibek: a party trick with flowers, a flood from above, and all of it freezes.
// Her skill is one drop that becomes a column.
import * as Kit from '../../kit.ts'

const { backdrop, BAR, cl, during, eased, eIn, ell, eOut, flare, FLOOR, helpedAlly, hx } = Kit
const { iceSpike, lerp, lighter, line, mote, poly, rect, rgba, seg, shine, sparks, standing, star5, vignette, waning } = Kit
const PALE = '#bfe8ff'

function flood({ g, t, T }: Kit.CineStage, x: number, frozen: number): void {
  const poured = seg(t, 0.35, 1.05)
  const length = (FLOOR - BAR) * cl(1.6 * poured)
  const a = 1 - 0.4 * frozen
  for (let i = 0; i < 9 && poured > 0; i++) {
    const left = Math.round(x - 70 + (140 * i) / 9)
    const end = Math.min(FLOOR - BAR, length * (1 + 0.3 * hx(i, 1, 9)))
    const flow = frozen > 0 ? 0 : 22 * T
    const banks: number[] = []
    for (let step = 0; step <= 16; step++) {
      const y = BAR + (end * step) / 16
      const swell = 1.8 * Math.sin(y / 11 - flow + 2.4 * i)
      banks.push(left - 1 - swell, y)
      banks.unshift(left + 13 + swell, y)
    }
    poly(g, rgba(frozen > 0 ? '#d8f4ff' : '#4a9ae8', 0.6 * a), banks)
    for (const aside of [1, 6, 11]) ell(g, rgba(PALE, 0.9 * a), left + aside, BAR + end + (aside === 6 ? 3 : 0), 4, 4)
    for (let streak = 0; streak < 3; streak++) {
      const down = (hx(i, streak, 9) + (frozen > 0 ? 0 : 2.5 * T)) % 1
      rect(g, rgba(PALE, 0.9 * a), left + 1 + 4 * streak, BAR + 0.8 * end * down, 1, 0.2 * end)
    }
  }
  for (let i = 0; i < 10 && poured > 0.6; i++) {
    const bounce = Math.abs(Math.sin(9 * T + 1.7 * i))
    ell(g, rgba(PALE, 0.9 * (1 - frozen)), x - 81 + 18 * i, FLOOR - 2 - 18 * bounce, 7 - 4 * bounce, 4)
  }
}

function pourAndFreeze(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { middle: x } = Kit.rowOf(P, 238, 204)
  const open = eOut(seg(t, 0.05, 0.4))
  const frozen = seg(t, 1, 1.5)

  backdrop(S, P, 0.3, '#06203a')
  shine(g, x, 140, 120, '#4a9ae8', 0.5 * seg(t, 0.4, 0.8))
  // What freezes stands behind them, with icicles at its upper edge; what flows goes over them.
  if (frozen > 0) {
    flood(S, x, frozen)
    for (let i = 0; i < 13; i++) {
      const [from, length] = [x + 13 * (i - 6), (26 + 52 * hx(i, 3, 9)) * eOut(frozen)]
      poly(g, '#8ac8ec', [from - 8, BAR, from + 8, BAR, from, BAR + length])
      poly(g, '#f0fcff', [from - 5, BAR, from + 1, BAR, from - 1, BAR + 0.8 * length])
    }
  }
  Kit.victims(S, P, 238, 204, 1)
  if (frozen <= 0) flood(S, x, 0)
  for (let i = 0; i < 14; i++) {
    const aside = (i - 6.5) / 6.5
    const height = 10 + 46 * hx(i, 2, 9)
    iceSpike(g, '#e8fbff', x + 78 * aside, FLOOR + 2, 9, height * eOut(frozen), 16 * aside * eOut(frozen))
  }
  flare(S, '#ffffff', 0.7, 1, 1.1)
  shine(g, 70, 96, 60 * open, PALE, 0.55)
  for (let i = 0; i < 6; i++) {
    const angle = 2.5 * T + (Math.PI * i) / 3
    Kit.flower(
      g,
      70 + 42 * open * Math.cos(angle),
      96 + 38 * open * Math.sin(angle),
      9 * open,
      3 * T,
      i % 2 ? PALE : '#f2bcd8',
      1,
    )
  }
  const pose = t < 0.12 ? 'stand' : t < 0.4 ? 'open' : t < 0.98 ? 'raise' : 'strike'
  Kit.whole(S, P, 66, { pose, v: { mouth: t >= 0.4 ? 'open' : undefined } })
}

function blessWithWater(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const poured = eased(t, 0.36, 0.5)
  const left = waning(t, 0.7, 0.9)
  const droop = seg(t, 0.7, 0.9)

  backdrop(S, P, 0.45, '#061428')
  const { x } = helpedAlly(S, P)
  const hand = standing(S, P, 84, 0.76, {
    pose: during(t, 0.06, 0.7) ? 'raise' : 'proud',
    v: during(t, 0.3, 0.7) ? { mouth: 'open' } : undefined,
  })
  line(g, '#c8d8f0', 2, hand.x - 8, hand.y + 56, hand.x + 5, hand.y - 34)
  mote(g, { x: hand.x + 5, y: hand.y - 34 }, 4, '#9ae0ff', '#e8fbff')
  if (during(t, 0.2, 0.36)) {
    const y = lerp(BAR, 64, eIn(seg(t, 0.2, 0.36)))
    poly(g, '#9ae0ff', [x - 3.5, y - 1, x, y - 10, x + 3.5, y - 1])
    mote(g, { x, y }, 4, '#3a90d0', '#9ae0ff')
  }
  if (poured > 0) {
    lighter(g, () => {
      rect(g, rgba('#7ac8ff', 0.35 * left), x - 18 * poured, BAR, 36 * poured, FLOOR - BAR)
      rect(g, rgba('#e8fbff', 0.2 * left), x - 5 * poured, BAR, 10 * poured, FLOOR - BAR)
    })
    sparks(g, T, x, FLOOR - 14, 14, 2, '#e8fbff', 40)
  }
  for (let i = -1; i <= 1 && during(t, 0.45, 0.75); i++) star5(g, 80 + 13 * i, 64 + 5 * Math.abs(i), 4, 8 * T + i, '#fff0b0')
  for (const dx of [0, 4]) line(g, rgba('#6a8ab0', droop), 1.5, 68 + dx, 78, 68 + dx, 88)
  vignette(g, 0.35)
}

export const zibek: Kit.HeroFilms = {
  ult: {
    line: 'Смотрите, чудо! Это засчитывается!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.5,
    sfx: [
      [0.1, 'buff'],
      [0.42, 'splash'],
      [0.75, 'splash'],
      [1.1, 'glint'],
    ],
    act: pourAndFreeze,
  },
  skill: {
    line: 'Чудо! Видели?',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.36, 'splash'],
      [0.5, 'heal'],
    ],
    act: blessWithWater,
  },
}
