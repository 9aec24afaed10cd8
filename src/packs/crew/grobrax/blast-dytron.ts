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

const { ell, eOut, hx, LH, lerp, rect, rgba, seg, shine, vgrad } = Kit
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
    fx(g, wow, _, { T }) {
      Kit.lighter(g, () => {
        for (let i = 0; i < 10; i++) {
          const out = (0.6 * T + i / 10) % 1
          const angle = 2.4 * i + T
          rect(g, rgba('#d8b0ff', wow * (1 - out)), round(60 + 60 * out * cos(angle)), round(206 + 40 * out * sin(angle)), 2, 2)
        }
      })
      shine(g, 44, 226, 26, VIOLET, 0.6 * wow)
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
    Kit.actor(S, hero, 104, 230, 0.86, { v: FLAT })
    const swing = eOut(seg(t, 0.44, 0.52))
    const angle = t < 0.44 ? 0.3 : lerp(-1.6, 1.1, swing)
    const hand = Kit.handAt(S.look(hero), 104, 230, 1.72, 1)
    if (swing > 0 && t < 0.6) Kit.smear(g, hand.x, hand.y, 56, -PI / 2 - 1.6, angle - PI / 2, 1 - seg(t, 0.52, 0.6))
    Kit.bat(g, hand.x, hand.y, angle, 1.4)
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
    vgrad(g, 0, LH, [
      [0, '#2a3a5a'],
      [1, '#1a2238'],
    ])
    S.bust('zibek', 62, 244, 128, { flip: true, v: { mouth: 'open' } })
    // Water comes out of her fan.
    const up = eOut(seg(t, 0.1, 0.3))
    const hand = { x: 122, y: lerp(250, 184, up) }
    Kit.fan(g, hand.x, hand.y - 6, 30, -0.95 * PI, -0.05 * PI, '#e87ab0')
    Kit.arm(g, [92, 246, 116, hand.y + 30, hand.x, hand.y + 4], 13, ['#f4f6fa', '#4a7ad0', '#fde8dc'])
    S.bust(hero, 250, 246, 136, { v: FLAT })
    shine(g, 250, 226, 22 + 4 * sin(5 * T), VIOLET, 0.6)
    if (wave > 0 && wave < 1) {
      const points = Array.from({ length: 17 }, (_, i) => {
        const q = i / 16
        return [lerp(122, lerp(122, 256, wave), q), lerp(154, 130, q * wave) - 70 * wave * sin(PI * q) + 5 * sin(10 * q + 8 * T)]
      }).flat()
      Kit.path(g, '#4a9ae8', 18, points)
      Kit.path(g, '#8ad0ff', 12, points)
      Kit.path(g, '#e8f8ff', 3, points)
    }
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
    Kit.bubble(g, 232, 60, 'Спасибо. Как раз хотел помыться.', seg(t, 0.7, 0.82), true)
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
    Kit.bubble(g, 228, 60, 'Урны я тоже проверяю.', seg(t, 0.55, 0.66), true)
    Kit.shout(g, '!!', 84, 100, 28, '#ffe060', shock)
  },
}

Kit.LINES.dytron = {
  splash: ['Зибек', 'Благословляю! С тебя двадцатка!'],
  sane: ['Пугригре', 'Наконец-то кто-то нормальный!'],
}
Kit.QUOTES.dytron = 'Герой так герой. Где у вас урны?'
