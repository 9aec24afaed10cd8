// Beplar's entrance: he chases the pass on his bicycle, and catches it in the usual place.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { hump, lerp, seg } = Kit

const BIN = 256
const CRASH = 0.8
const LANDED = 1.25

const arrival: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const x = lerp(-90, 170, seg(k, 0, CRASH))
  const thrown = seg(k, CRASH, LANDED)
  const wobble = 0.14 * Math.sin(30 * k) * Kit.dying(k, LANDED, 1.8)
  Saihy.store(g)
  Kit.shadow(g, x, 206, 70)
  Saihy.bicycle(g, x, 206 - 12 * hump(thrown), 0.7 * hump(thrown), 1.6, x / 10)
  Kit.clip(g, -60, 0, 440, thrown > 0.5 ? 190 : 206, () =>
    Kit.placed(
      g,
      lerp(x - 8, BIN, thrown),
      lerp(146, 168, thrown) - 80 * hump(thrown),
      lerp(0.2, Math.PI, thrown) + wobble,
      1,
      () => S.fig(P.look, 0, 48, { v: { mouth: 'open' } }),
    ),
  )
  Saihy.bin(g, BIN, 208, wobble, 1.5)
  Kit.fly(S, P, k, 0, LANDED, [20, 110], [BIN, 92], { s: 1.1, trail: '#c8ffe4' })
  if (k > LANDED) Kit.sparks(g, T, BIN, 150, 10, 87, '#ffe050')
}

Saihy.addEntrance(
  'beplar',
  Saihy.introWithDouble({
    line: 'Ваш выигрыш: Беплар! Упаковка слегка помята!',
    spirit: 'saiplyr',
    sfx: [
      [0.1, 'whoosh'],
      [CRASH, 'snap'],
      [LANDED, 'hit'],
      [1.8, 'star4'],
    ],
    arrival,
    scene({ g, T }) {
      Saihy.store(g)
      Kit.flash(g, '#301020', 0.3)
      Saihy.bin(g, 250, 208, 0.1, 1.3)
      Saihy.swirl(g, T, 104, 204, 30, 70, '#5fe0a8', 0.7)
    },
  }),
)
