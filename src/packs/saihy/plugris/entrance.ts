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
    Saihy.door(g, lerp(220, -170, flown), 145 - 40 * Kit.hump(flown), -3 * flown, 1 + flown, k > KICK)
  })
  if (k < 0.55) Kit.fly(S, P, k, 0, 0.55, [0, 70], [190, 130])
  else
    Kit.pass(g, P, 190 - 8 * Math.abs(Math.sin(4 * Math.PI * seg(k, 0.55, KICK))) - 40 * flown, 130 - 60 * Kit.hump(flown), {
      rot: 4 * Math.PI * flown,
    })
}

/** What the neighbours have on the ninth floor: letter boxes, a bicycle's wheel, a plant, a poster. */
const hallway = Kit.thing((g) => {
  const { path, rect } = Kit
  for (let i = 0; i < 8; i++) {
    const [x, y] = [262 + 15 * (i % 4), 62 + 18 * Math.floor(i / 4)]
    rect(g, i === 5 ? '#c84c40' : '#4c7c94', x, y, 14, 16)
    rect(g, '#1c3440', x + 3, y + 4, 8, 2)
    rect(g, '#e8d090', x + 6, y + 10, 2, 3)
  }
  rect(g, '#f4ecd8', 272, 104, 26, 22)
  rect(g, '#d8604c', 275, 107, 20, 9)
  for (const y of [118, 121]) rect(g, '#6c5c50', 275, y, 18, 1)
  rect(g, '#a85438', 266, 160, 26, 22)
  rect(g, '#d07c54', 264, 158, 30, 5)
  for (let i = 0; i < 7; i++) {
    const lean = -21 + 7 * i
    path(g, i % 2 ? '#3c8c50' : '#2c6c44', 4, [279, 158, 279 + 0.5 * lean, 140, 279 + lean, 128 + 0.7 * Math.abs(lean)])
  }
})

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
    holds({ g, T }, { x, y }) {
      Saihy.lunchBox(g, x - 2, y + 34, 1)
      Kit.steam(g, T, x - 2, y + 8, 18, 0.6)
    },
    scene({ g }) {
      Saihy.landing(g)
      Kit.flash(g, '#101830', 0.3)
      hallway(g, 0, 0)
      Kit.shine(g, 222, 130, 80, '#ffd890', 0.5)
    },
  }),
)
