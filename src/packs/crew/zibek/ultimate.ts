// Zibek: a party trick with flowers, a flood from above, and all of it freezes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, cl, ell, eOut, flare, FLOOR, foeCenter, foes, hero, hx, iceSpike, poly, rect, rgba, seg, addGlow } = Kit
const PALE = '#bfe8ff'

function flood({ g, t, T }: Kit.CineStage, x: number, frozen: number): void {
  const poured = seg(t, 0.35, 1.05)
  const length = (FLOOR - BAR) * cl(1.6 * poured)
  const a = 1 - 0.4 * frozen
  for (let i = 0; i < 9 && poured > 0; i++) {
    const left = Math.round(x - 70 + (140 * i) / 9)
    const flow = frozen > 0 ? 0 : 22 * T
    const banks: number[] = []
    for (let step = 0; step <= 16; step++) {
      const y = BAR + (length * step) / 16
      const swell = 1.8 * Math.sin(y / 11 - flow + 2.4 * i)
      banks.push(left - 1 - swell, y)
      banks.unshift(left + 13 + swell, y)
    }
    poly(g, rgba(frozen > 0 ? '#d8f4ff' : '#4a9ae8', 0.6 * a), banks)
    for (let streak = 0; streak < 3; streak++) {
      const down = (hx(i, streak, 9) + (frozen > 0 ? 0 : 2.5 * T)) % 1
      rect(g, rgba(PALE, 0.9 * a), left + 1 + 4 * streak, BAR + 0.8 * length * down, 1, 0.2 * length)
    }
  }
  for (let i = 0; i < 10 && poured > 0.6; i++) {
    const bounce = Math.abs(Math.sin(9 * T + 1.7 * i))
    ell(g, rgba(PALE, 0.9 * (1 - frozen)), x - 81 + 18 * i, FLOOR - 2 - 18 * bounce, 7 - 4 * bounce, 4)
  }
}

function pourAndFreeze(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x } = foeCenter(P)
  const open = eOut(seg(t, 0.05, 0.4))
  const frozen = seg(t, 1, 1.5)

  backdrop(S, P, 0.3, '#06203a')
  foes(S, P)
  flood(S, x, frozen)
  for (let i = 0; i < 14; i++) {
    const aside = (i - 6.5) / 6.5
    const height = 34 + 44 * (1 - Math.abs(aside)) + 30 * hx(i, 2, 9)
    iceSpike(g, '#e8fbff', x + 78 * aside, FLOOR + 2, 9, height * eOut(frozen), 16 * aside * eOut(frozen))
  }
  flare(S, '#ffffff', 0.7, 1, 1.1)
  addGlow(g, 70, 96, 60 * open, PALE, 0.55)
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
  hero(S, P, 70, 262)
}

Kit.addFilms('zibek', {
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
})
