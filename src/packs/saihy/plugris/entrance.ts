// Plugris's entrance: the pass knocks politely. She answers from the other side.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { lerp, seg } = Kit

const KICK = 1.05

const arrival: Kit.Shot = (S, P, k) => {
  const { g } = S
  const flown = seg(k, KICK, 1.55)
  Saihy.landing(g)
  Kit.jolted(S, KICK, 5, () => {
    if (k > KICK) S.fig(P.look, 220, 200, { v: { mouth: 'open' } })
    if (k > KICK) Saihy.lunchBox(g, 238, 172, 0.9)
    Saihy.flatDoor(g, lerp(220, -170, flown), 145 - 40 * Kit.hump(flown), -3 * flown, 1 + flown, k > KICK)
  })
  if (k < 0.55) Kit.fly(S, P, k, 0, 0.55, [0, 70], [190, 130])
  else
    Kit.pass(g, P, 190 - 8 * Math.abs(Math.sin(4 * Math.PI * seg(k, 0.55, KICK))) - 40 * flown, 130 - 60 * Kit.hump(flown), {
      rot: 4 * Math.PI * flown,
    })
}

Saihy.addEntrance(
  'plugris',
  Saihy.introWithDouble({
    line: 'Доставка! Одна Плугрис, порция двойная. Дверь сама упала.',
    spirit: 'zoumen',
    sfx: [
      [0.55, 'select'],
      [0.8, 'select'],
      [KICK, 'crit'],
      [1.8, 'star4'],
    ],
    arrival,
    scene({ g, T }) {
      Saihy.landing(g)
      Kit.flash(g, '#101830', 0.3)
      Saihy.lunchBox(g, 230, 208, 1.4)
      Kit.steam(g, T, 230, 172, 24, 0.7)
    },
  }),
)
