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
const { abs, sin } = Math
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
    fx(g, wow, _, { T }) {
      // It pats her on the head.
      const down = eOut(wow)
      Kit.placed(g, 60, lerp(-30, 112, down) + 4 * sin(7 * T), -0.5, 1, () => Kit.tresodrunHand(g, 0, 0, 0.95))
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
    if (t > 0.4) fist(g, x, lerp(-120, 172, Kit.eIn(seg(t, 0.4, 0.56))))
    if (smash > 0 && smash < 1) {
      shine(g, x, 200, 80, '#ffffff', 0.9 * (1 - smash))
      Kit.shards(g, smash, x, 210, 20, 49, '#c8b890', 70)
    }
    const shiver = t < 0.6 ? 1.5 * sin(40 * T) : 0
    Kit.actor(S, hero, 90 + shiver, 230, 0.74, { v: t > 0.65 ? { mouth: 'open' } : { mood: 'pout' } })
    if (t < 0.55) Kit.sweat(g, T, 112, 112)
  },

  steal(S) {
    const { g, t, T } = S
    const alarm = seg(t, 0.4, 0.5)
    darkness(g)
    S.bust('tresodrun', 236, 250, 190)
    shine(g, 236, 110, 70, alarm > 0 ? RED : PINK, 0.3 + 0.3 * alarm)
    S.bust('pugrigre', 70, 244, 136, { v: alarm > 0 ? { mouth: 'open' } : { mood: 'smile' } })
    Kit.hand(g, 116, 134, 1.7, 1)
    const grab = eOut(seg(t, 0.1, 0.3))
    bolt(g, lerp(200, 130, grab), lerp(150, 128, grab), 4 * T * (1 - grab), 1.6)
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
    darkness(g)
    S.bust('tresodrun', 250, 250, 180)
    shine(g, 250, 110, 60, calm > 0 ? BLUE : RED, 0.35)
    S.bust('pugrigre', 56, 244, 124, { v: calm > 0 ? { mood: 'smile', blush: true } : { mouth: 'open' } })
    const run = seg(t, 0, 0.3)
    const x = lerp(-20, 156, eOut(run))
    Kit.actor(S, hero, x, 232 - 5 * abs(sin(9 * run)), 0.86, {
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

function darkness(g: Kit.Context): void {
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#14101e'],
    [1, '#2a1a24'],
  ])
}

/** The robot's fist, with its knuckles just below the point. */
const fist = Kit.thing((g) => {
  const [plate, light, seam] = ['#4a4c8a', '#5a5ca0', '#2a2c40']
  rect(g, '#2e3048', -16, -240, 32, 200)
  for (let collar = -230; collar < -50; collar += 38) {
    rect(g, '#4a4c6a', -20, collar, 40, 8)
    rect(g, PINK, -3, collar + 3, 6, 2)
  }
  rect(g, '#3a3c5a', -24, -48, 48, 14)
  poly(g, seam, [-39, -37, 39, -37, 46, 0, 35, 20, -35, 20, -46, 0])
  poly(g, plate, [-38, -36, 38, -36, 44, 0, 34, 18, -34, 18, -44, 0])
  poly(g, light, [-38, -36, 38, -36, 40, -26, -40, -26])
  for (let i = 0; i < 4; i++) {
    ell(g, seam, -27 + 18 * i, 15, 9, 7)
    ell(g, light, -27 + 18 * i, 14, 8, 6)
  }
  ell(g, '#ff6ab0', 0, -10, 4, 4)
  shine(g, 0, -10, 14, PINK, 0.7)
})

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

Kit.LINES.bigroth = {
  brave: ['Бигрот', 'Тресодрун говорит, что нам не страшно.'],
  steal: ['Пугригре', 'Болт? Он сам отвинтился. Чисто случайно.'],
  family: ['Бигрот', 'Тресодрун говорит, ты теперь дядюшка.'],
}
Kit.QUOTES.bigroth = 'Тресодрун спросил, можно ли нам остаться. Я сказала, что узнаю.'
