// Loplas's entrance: the pass falls like a star before her dolls.
import { impact } from '../../../cine/kit/elements.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance, intro5 } from '../../scene-kit.ts'
import * as Lab from '../scenes/props.ts'

addEntrance(
  'loplas',
  intro5({
    line: 'Вопрос: повезло ли вам? Ответ: незаслуженно, да.',
    col: '#b48cff',
    trail: Lab.STARLIGHT,
    from: [300, 24],
    to: [150, 150],
    sfx: [
      [0.2, 'select'],
      [0.85, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'tech'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S) {
      Lab.towerNight(g, T, shot === 2 ? 190 : 170)
      if (shot === 0) Lab.dollRow(S, 176, (T / 2) % 1)
      if (shot !== 2) return
      Lab.mirror(g, 292, 96, 26, T, true)
    },
    after: (g, T) => Lab.fallingStars(g, T, 5, 147, 0.8),
  }),
)

const star = Kit.thing((g) => {
  for (let i = 0; i < 10; i++) {
    const [a, b] = [(i * Math.PI) / 5 - Math.PI / 2, ((i + 1) * Math.PI) / 5 - Math.PI / 2]
    const [near, far] = i % 2 ? [11, 26] : [26, 11]
    Kit.poly(g, i % 2 ? '#fff4ff' : '#b89cf0', [
      0,
      0,
      near * Math.cos(a),
      near * Math.sin(a),
      far * Math.cos(b),
      far * Math.sin(b),
    ])
  }
})

// One of five steps forward, and the star falls to her. The others try, too.
DEEDS.loplas = {
  from: 'stand',
  to: 'lift',
  x: 150,
  at: [150, 204],
  v: { mood: 'sly' },
  behind({ S, t }) {
    for (const [i, x] of [24, 82, 218, 276].entries())
      S.fig('kaiskyn', x, 214, { k: 2, s: 0.66, pose: t > 0.5 + 0.1 * i ? 'lift' : 'stand' })
    S.lamp({ at: [170, 20], colour: '#e0c8ff', reach: 200, shadow: '#140a30', depth: 0.5 })
  },
  before({ g, S, T, t, hand }) {
    const k = Kit.seg(t, -0.3, 0.12)
    const { x, y } = Kit.thrown({ x: 360, y: -90 }, { x: hand.x + 2, y: hand.y - 22 }, k * k)
    if (k < 1) Kit.line(g, 'rgba(220, 200, 255, 0.6)', 9, x + 60, y - 34, x, y)
    Kit.shine(g, x, y, 60 + 8 * Math.sin(5 * T), '#c8a8ff', 0.9)
    star(g, x, y, 1, k < 1 ? 9 * t : 0.2 * Math.sin(2 * T))
    impact(g, x, y, 70, (t - 0.12) / 0.4, '#d8b8ff')
    if (t > 0.12) S.shake(t, 4 * (1 - Kit.seg(t, 0.12, 0.4)))
  },
}
