// Tiboth's ultimate: he spins as the Star Knight does in the opening titles.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { during, eOut, flare, hero, placed, poly, rgba, seg, addGlow } = Kit

const { sin, cos, PI } = Math
const { GOLD, star } = Vrofetha

function starlight(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const spin = seg(t, 0.4, 1.3)
  const burst = seg(t, 1.2, 1.6)

  Vrofetha.stage(g, GOLD)
  for (let i = 0; i < 12; i++)
    placed(g, 160, 120, 0.4 * T + (PI * i) / 6, 1, () => poly(g, rgba(GOLD, 0.1), [0, 0, 260, -22, 260, 22]))
  // As spin goes from 0 to 1, floor(6 * spin) climbs six steps, so he flips six times and ends on
  // the even 6, facing the way he began.
  hero(S, P, 160, Vrofetha.FEET, { flip: Math.floor(6 * spin) % 2 === 1 })
  for (let i = 0; during(spin, 0, 1) && i < 8; i++) {
    // The stars set out an eighth of a cycle apart and make two trips each. Opacity falls to zero
    // as out nears 1, which hides the jump back to 0.
    const out = (2 * spin + i / 8) % 1
    const angle = 7 * spin + (3 * PI * i) / 4
    const [x, y] = [160 + (34 + 120 * out) * cos(angle), 134 + (16 + 60 * out) * sin(angle)]
    star(g, x, y, 6, GOLD, 1 - out)
    // The glow marks a star's start: at out = 0.1 its strength is 0.6, and by 0.25 it is gone.
    if (out < 0.25) addGlow(g, x, y, 12, '#fff8e0', 1 - 4 * out)
  }
  if (burst > 0) {
    addGlow(g, 160, 120, 130 * burst, GOLD, 0.8)
    for (let i = 0; i < 16; i++) {
      // Even rays fly out 50 further than odd ones, which gives the burst its long and short
      // points.
      const way = 30 + eOut(burst) * (i % 2 ? 90 : 140)
      star(g, 160 + way * cos((PI * i) / 8), 120 + 0.65 * way * sin((PI * i) / 8), 7, GOLD, 1 - burst)
    }
  }
  flare(S, '#fff0c0', 0.5, 0, 0.25)
}

Kit.addFilms('tiboth', {
  ult: {
    line: 'Сияй, звёздный свет!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.05, 'ult'],
      [0.45, 'swing'],
      [0.7, 'crit'],
      [0.85, 'crit'],
      [1, 'crit'],
      [1.35, 'star4'],
    ],
    act: starlight,
  },
})
