// Bigroth comes with a robot. Whoever steals from it joins the family.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.bigroth = {
  rim: '#ff8ac0',
  brief: 'steal',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
    brave: '1.1: 0.1 step, 0.42 whoosh, 0.56 crit, 0.58 break',
    steal: '1: 0.05 whoosh, 0.28 glint, 0.4 debuff, 0.55 deny',
    family: '1.1: 0.1 step, 0.45 buff, 0.6 heal',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, lerp, poly, rect, rgba, seg, shine } = Kit
const { sin } = Math
const [PINK, RED, BLUE] = ['#ff2e8e', '#ff2040', '#5ab0ff']

Kit.PAINTERS.bigroth = {
  card: Kit.advCard({
    name: 'Бигрот',
    cls: 'укротительница?',
    stats: [
      ['Сила', 0.24],
      ['Ловкость', 0.4],
      ['Магия', 0.2],
      ['Интеллект', 0.6],
    ],
    big: ['Семья', '#c83a5a', '#ffd0d8'],
    stamp: 'РОБОТ В КОМПЛЕКТЕ',
    onHero(g, wow, _, { T }) {
      // It pats her on the head.
      const down = eOut(wow)
      Kit.placed(g, 84, lerp(-30, 104, down) + 4 * sin(7 * T), -0.5, 1, () => Kit.tresodrunHand(g, 0, 0, 0.95))
    },
  }),

  brave(S, hero) {
    const { g, t, T } = S
    if (t > 0.84) return together(S, hero)
    const smash = seg(t, 0.55, 0.65)
    if (smash > 0 && t < 0.8) Kit.shake(g, T, 5)
    Kit.plainBack(g, T, true)
    const x = lerp(400, 240, eOut(seg(t, 0, 0.4)))
    g.save()
    g.translate(x, 216)
    g.scale(1 + 0.3 * smash, 1 - 0.6 * smash)
    Kit.toad(g, 0, 0, 0.8, T, { gape: 0.5 })
    g.restore()
    if (t > 0.4) Kit.tresodrunHand(g, x, lerp(-120, 184, Kit.eIn(seg(t, 0.4, 0.56))), 1.7)
    if (smash > 0 && smash < 1) {
      shine(g, x, 200, 80, '#ffffff', 0.9 * (1 - smash))
      Kit.shards(g, smash, x, 210, 20, 49, '#c8b890', 70)
    }
    const shiver = t < 0.6 ? 1.5 * sin(40 * T) : 0
    Kit.actor(S, hero, 90 + shiver, 230, 0.8, {
      v: t > 0.65 ? { mouth: 'open' } : { mood: 'pout' },
      pose: t > 0.65 ? 'cheer' : 'guard',
    })
    if (t < 0.55) Kit.sweat(g, T, 112, 112)
  },

  steal(S) {
    const { g, t, T } = S
    const alarm = seg(t, 0.4, 0.5)
    factory(S)
    S.bust('tresodrun', 236, 250, 190)
    shine(g, 236, 110, 70, alarm > 0 ? RED : PINK, 0.3 + 0.3 * alarm)
    const grab = eOut(seg(t, 0.1, 0.3))
    const thief = { v: alarm > 0 ? ({ mouth: 'open' } as const) : ({ mood: 'sly' } as const) }
    Kit.bustHolding(S, 'pugrigre', 64, 240, 136, thief, 1, () =>
      bolt(g, lerp(60, 2, grab), lerp(-50, -14, grab), 4 * T * (1 - grab), 2.2),
    )
    if (alarm <= 0) return
    Kit.lighter(g, () => {
      const [ink, r] = [rgba('#ff3040', alarm), 36 + 4 * sin(12 * T)]
      Kit.ring(g, ink, 2, 70, 174, r)
      for (const side of [-1, 1]) {
        rect(g, ink, 70 + side * r - 9, 173, 18, 2)
        rect(g, ink, 69, 174 + side * r - 9, 2, 18)
      }
    })
    readout(g, 'ИНДЕКС УГРОЗЫ: ПОВЫШЕН', '#ff5060', alarm * (0.7 + 0.3 * sin(14 * T)))
    Kit.sweat(g, T, 108, 150, alarm, 1.4)
  },

  family(S, hero) {
    const { g, t, T } = S
    const calm = seg(t, 0.45, 0.6)
    factory(S)
    S.bust('tresodrun', 250, 250, 180)
    shine(g, 250, 110, 60, calm > 0 ? BLUE : RED, 0.35)
    S.bust('pugrigre', 62, 244, 124, { v: calm > 0 ? { mood: 'smile', blush: true } : { mouth: 'open' } })
    const run = seg(t, 0, 0.3)
    const x = lerp(-20, 156, eOut(run))
    Kit.actor(S, hero, x, 232, 0.92, {
      pose: run < 1 ? Kit.stride(t) : calm > 0 ? 'open' : 'reach',
      v: calm > 0 ? { closed: true, mood: 'smile' } : { mouth: 'open' },
    })
    readout(g, calm > 0 ? 'ИНДЕКС УГРОЗЫ: ПОНИЖЕН' : 'ИНДЕКС УГРОЗЫ: ПОВЫШЕН', calm > 0 ? '#6ac8ff' : '#ff5060')
    Kit.hearts(g, T, 100, 96, 110, 5, 44, calm, 6)
  },
}

/** Now one sees who stood behind her. */
function together(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, T } = S
  Kit.plainBack(g, T)
  S.bust('tresodrun', 196, 250, 210)
  shine(g, 196, 96, 40, PINK, 0.5)
  S.bust(hero, 104, 248, 130, { v: { mood: 'smile', blush: true } })
}

/** Where they come from. */
const factory = (S: Kit.CineStage): void => S.soft('rivet', S.T, { kind: 'factory' }, 0.35)

/** What the robot thinks of whom it sees. */
function readout(g: Kit.Context, text: string, col: string, a = 1): void {
  if (a <= 0) return
  rect(g, rgba('#0a0a14', 0.7 * a), 14, 14, 172, 22)
  g.strokeStyle = rgba(col, a)
  g.lineWidth = 1
  g.strokeRect(14.5, 14.5, 171, 21)
  Kit.words(g, text, 22, 29, Kit.serif(9), 156, rgba(col, a))
}

function bolt(g: Kit.Context, x: number, y: number, angle: number, s: number): void {
  Kit.pinned(g, x, y, s, angle, () => {
    poly(g, '#5a5e68', [-6, -3, -3, -6, 3, -6, 6, -3, 6, 1, -6, 1])
    poly(g, '#c8ccd4', [-5, -3, -2, -5, 3, -5, 5, -3, 5, 0, -5, 0])
    rect(g, '#8a8e98', -2, 1, 4, 9)
    for (let turn = 2; turn < 10; turn += 2) rect(g, '#5a5e68', -3, turn, 6, 1)
  })
}

/** They are two, and one of them is tall. */
Kit.ENDINGS.bigroth = {
  ground(S) {
    const { g, T } = S
    S.bg('rivet', T, { kind: 'factory' })
    S.bust('tresodrun', 96, 242, 252)
    shine(g, 96, 62, 60, BLUE, 0.3 + 0.1 * sin(3 * T))
  },
  pose: Kit.acts([0, 'sink'], [0.4, 'cheer']),
  at: ({ T }, t) => ({ x: 232, y: lerp(262, 184, eOut(seg(t, 0, 0.6))) + Math.round(2 * sin(2 * T)) }),
  wears: (_, t) => (t > 0.4 ? { mouth: 'open', mood: 'smile' } : { mood: 'pout' }),
  before: ({ g, T }, t, { x, y }) => {
    palm(g, x, y - 4)
    Kit.hearts(g, T, 180, 60, 110, 5, 70, seg(t, 0.6, 0.8), 7)
  },
}

/** The robot's open hand, which lifts whoever stands at the point. */
const palm = Kit.thing((g) => {
  const [plate, light, seam] = ['#4a4c8a', '#6a6cb0', '#2a2c40']
  rect(g, '#3a3c5a', -18, 24, 36, 60)
  for (const ring of [34, 50, 66]) rect(g, plate, -22, ring, 44, 8)
  poly(g, seam, [-46, 4, 46, 4, 34, 30, -34, 30])
  poly(g, plate, [-44, 6, 44, 6, 32, 27, -32, 27])
  poly(g, light, [-44, 6, 44, 6, 41, 12, -41, 12])
  for (const side of [-1, 1]) {
    poly(g, seam, [36 * side, 10, 54 * side, 2, 60 * side, -20, 50 * side, -22, 42 * side, -2])
    poly(g, light, [40 * side, 8, 52 * side, 0, 57 * side, -18, 51 * side, -19, 44 * side, 0])
  }
  ell(g, '#ff6ab0', 0, 19, 5, 4)
})

Kit.LINES.bigroth = {
  brave: ['Бигрот', 'Тресодрун говорит, что нам не страшно.'],
  steal: ['Пугригре', 'Болт? Он сам отвинтился. Чисто случайно.'],
  family: ['Бигрот', 'Тресодрун говорит, ты теперь дядюшка.'],
}
Kit.QUOTES.bigroth = 'Тресодрун спросил, можно ли нам остаться. Я сказала, что узнаю.'
