// The player's own hero as a man: nothing moves a muscle in his face, neither toads nor holy water.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.dytron = {
  rim: '#b48cff',
  brief: 'splash',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
    smash: '1: 0.15 step, 0.46 swing, 0.5 hit',
    splash: '1.1: 0.05 buff, 0.3 splash, 0.5 splash, 0.7 text',
    sane: '1.1: 0.1 confirm, 0.56 text, 0.62 deny',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, lerp, rect, rgba, seg, shine } = Kit
const { cos, PI, round, sin } = Math
const VIOLET = '#b48cff'
const FLAT = { mood: 'flat' } as const

Kit.PAINTERS.dytron = {
  card: Kit.advCard({
    name: Kit.ownName('m', 'Дитрон'),
    cls: 'главный герой?',
    stats: [
      ['Сила', 0.6],
      ['Ловкость', 0.54],
      ['Магия', 0.42],
      ['Интеллект', 0.52],
    ],
    big: ['Бамос', '#8a5ad8', '#f0e0ff'],
    stamp: 'ВНУТРИ ЯДРО',
    onHero(g, wow, _, { T }) {
      Kit.lighter(g, () => {
        for (let i = 0; i < 10; i++) {
          const out = (0.6 * T + i / 10) % 1
          const angle = 2.4 * i + T
          rect(g, rgba('#d8b0ff', wow * (1 - out)), round(72 + 60 * out * cos(angle)), round(206 + 40 * out * sin(angle)), 2, 2)
        }
      })
      shine(g, 72, 226, 26, VIOLET, 0.6 * wow)
    },
  }),

  smash(S, hero) {
    const { g, t, T } = S
    const [lunge, hit] = [eOut(seg(t, 0.15, 0.5)), seg(t, 0.5, 0.58)]
    if (t > 0.5) Kit.shake(g, T, 3 * (1 - seg(t, 0.5, 0.7)))
    Kit.plainBack(g, T, true)
    const x = lerp(g._wide ? 400 : 350, 208, lunge)
    Kit.placed(g, round(x), 216, 0, 1, () => {
      g.scale(1 + 0.2 * hit, 1 - 0.55 * hit)
      Kit.toad(g, 0, 0, 0.75, hit ? 0 : T, { gape: hit ? 0.1 : 0.8 })
    })
    const swing = eOut(seg(t, 0.44, 0.52))
    Kit.actor(S, hero, 104, 228, 0.92, {
      v: FLAT,
      pose: t < 0.2 ? 'proud' : swing > 0 ? 'strike' : 'raise',
      holds({ x, y }) {
        const angle = t < 0.2 ? 0.4 : lerp(-0.8, 1.7, swing)
        if (swing > 0 && t < 0.6) Kit.smear(g, x - 20, y, 62, -PI / 2 - 1.2, angle - PI / 2, 1 - seg(t, 0.52, 0.6))
        Kit.bat(g, x, y, angle, 1.5)
      },
    })
    if (hit === 0) return
    shine(g, 166, 176, 44, '#ffffff', 1 - seg(t, 0.5, 0.62))
    for (let i = 0; i < 3; i++) {
      const turn = 5 * T + (2 * PI * i) / 3
      Kit.star4(g, x - 34 + 26 * cos(turn), 162 + 7 * sin(turn), 7, '#ffe060')
    }
  },

  splash(S, hero) {
    const { g, t, T } = S
    const [wave, wet] = [seg(t, 0.3, 0.55), seg(t, 0.5, 0.6)]
    Kit.lakeBack(g, T, 1)
    Kit.bustHolding(S, 'zibek', 64, 240, 136, { v: { mouth: 'open' } }, 1, () =>
      // Water comes out of her fan.
      Kit.fan(g, 0, -6, 36, -0.8 * PI, -0.1 * PI, '#e87ab0'),
    )
    S.bust(hero, 252, 240, 140, { v: FLAT })
    shine(g, 252, 220, 22 + 4 * sin(5 * T), VIOLET, 0.6)
    for (const off of wave > 0 ? [0, 9, 18] : [])
      Kit.jet(g, T + off, { x: 138 + off, y: 160 }, { x: 234 + 2 * off, y: 118 }, 60 + off, wave)
    if (wet === 0) return
    for (let i = 0; i < 5; i++) {
      rect(
        g,
        rgba('#bfe8ff', 0.8 * wet),
        216 + 16 * i,
        round(126 + 6 * (i % 2) + 4 * ((T + i / 5) % 1)),
        2,
        10 + 8 * hx(i, 1, 69),
      )
    }
    for (let i = 0; i < 16; i++) {
      const fall = (1.4 * T + hx(i, 2, 70)) % 1
      ell(g, rgba('#bfe8ff', wet), 200 + 100 * hx(i, 1, 70), lerp(90, 214, fall), 1.3, 2.4)
    }
    Kit.bubble(g, 226, 26, 'Спасибо. Как раз хотел помыться.', seg(t, 0.7, 0.82), true)
  },

  sane(S, hero) {
    const { g, t, T } = S
    const [lean, shock] = [eOut(seg(t, 0.1, 0.3)), seg(t, 0.62, 0.72)]
    Kit.hillBack(g, T)
    Kit.blast2d(g, T, 169, 92, (0.3 * T) % 1, '#ff8a3a')
    S.bust('pugrigre', lerp(20, 90, lean) - 8 * shock, 244, 132, {
      v: shock > 0 ? { mouth: 'open', mood: 'blank' } : { mood: 'smile' },
    })
    S.bust(hero, 236, 246, 136, { v: FLAT })
    if (shock === 0) {
      Kit.hearts(g, T, 150, 150, 26, 3, 36, lean, 4)
      for (let i = 0; i < 4; i++) Kit.star4(g, 142 + 14 * i, 176 + 5 * sin(8 * T + i), 5, '#fff0b0', lean)
    }
    Kit.bubble(g, 244, 24, 'Урны я тоже проверяю.', seg(t, 0.55, 0.66), true)
    Kit.shout(g, '!!', 84, 100, 28, '#ffe060', shock)
  },
}

const ARMED = Kit.poseOf([-3, 2, [-62, 40], [124, 168], [-15, -5], [13, 2]], 'knight of the bins')

const PARRIES = Kit.poseOf([10, -4, [62, 88], [-164, -222], [-34, -40], [44, -4]], 'parries with a lid')

/** A hero as in the old songs, but for the shield. */
Kit.ENDINGS.dytron = {
  ground(S) {
    S.bg('city', S.T, { sun: true })
    Kit.trashCan(S.g, 84, 216, 1.4)
  },
  pose: Kit.acts([0, 'stand'], [0.3, ARMED], [1.4, PARRIES]),
  again: 2.6,
  wears: () => FLAT,
  hands: [1, -1],
  holds({ g, T }, t, sword) {
    if (t < 0.3) return
    const tilt = t < 1.4 ? 0.7 : -0.9
    Kit.bat(g, sword.x, sword.y, tilt, 1.7)
    Kit.star4(g, sword.x + 64 * sin(tilt), sword.y - 64 * cos(tilt), 9 + 4 * sin(5 * T), '#fff0b0', 0.9)
  },
  before({ g, T }, t, _, __, { x, y }) {
    if (t >= 0.3) lid(g, x - 4, y - 2, { s: 1.1 })
    shine(g, 200, 104, 18 + 4 * sin(4 * T), VIOLET, 0.6)
  },
}

/** A dustbin's lid by its handle. */
const lid = Kit.prop((g) => {
  ell(g, '#6a727c', 0, 0, 25, 27)
  ell(g, '#98a0aa', 0, 0, 22, 24)
  ell(g, '#7a828c', 0, 0, 15, 17)
  ell(g, '#a8b0ba', -1, -1, 12, 14)
  Kit.arc(g, '#3a4048', 3, 0, 0, 6, 7, PI, 2 * PI)
})

Kit.LINES.dytron = {
  splash: ['Зибек', 'Благословляю! С тебя двадцатка!'],
  sane: ['Пугригре', 'Наконец-то кто-то нормальный!'],
}
Kit.QUOTES.dytron = 'Герой так герой. Где у вас урны?'
