// Rageplo has never hit anything. Everything hits her, and she thanks it.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.rageplo = {
  rim: '#ffd870',
  brief: 'pelt',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 shield',
    charge: '1: 0.1 step, 0.35 step, 0.65 swing',
    miss: '1.1: 0.1 swing, 0.45 swing, 0.8 swing',
    pelt: '1: 0.15 hit, 0.35 hit, 0.55 hit, 0.75 crit',
    wall: '1.1: 0.1 shield, 0.6 break',
    pose: '1.4: 0.15 star5',
  }),
}

const { ell, eOut, hx, LH, lerp, rgba, seg, addGlow, vgrad } = Kit
const { max, PI, sin } = Math
const GOLD = '#ffd870'

Kit.PAINTERS.rageplo = {
  card: Kit.advCard({
    name: 'Рагепло',
    cls: 'крестоносец',
    stats: [
      ['Сила', 0.9],
      ['Ловкость', 0.05],
      ['Магия', 0.2],
      ['Интеллект', 0.5],
    ],
    big: ['Защита', '#c89a30', '#fff0b0'],
    stamp: 'ПОПАДАНИЙ: 0',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 6; i++) {
        const rise = (0.6 * T + i / 6) % 1
        Kit.heart(g, 140 + 170 * hx(i, 2, 66), lerp(200, 40, rise), 4, wow * (1 - rise))
      }
    },
  }),

  charge(S, hero) {
    const { g, t, T } = S
    const run = eOut(seg(t, 0, 0.6))
    const raise = eOut(seg(t, 0.6, 0.8))
    Kit.cabbageField(g, T)
    for (let i = 0; i < 12; i++) {
      const way = (0.5 * T + i / 12) % 1
      const y = 30 + 90 * hx(i, 1, 67) + 4 * sin(4 * T + i)
      Kit.smugCabbage(g, lerp(350, 150, way), y, 1.2 + 0.5 * hx(i, 2, 67), 3 * T + i)
    }
    const x = lerp(-40, 120, run)
    for (let i = 0; i < 5 && run < 1; i++) {
      ell(g, rgba('#c8b890', 0.8 * (1 - run) * (1 - i / 6)), x - 20 - 15 * i, 226 - 3 * i, 7 + 2 * i, 4 + i)
    }
    Kit.actor(S, hero, x, 230, 0.95, { rot: 0.14 * (1 - seg(t, 0.6, 0.8)), v: Kit.unarmed({ look: hero }) })
    const hand = Kit.figAt(x, 230, 1.9, 37, 56)
    Kit.greatsword(g, hand.x, hand.y, lerp(0.9, -0.15, raise), 74)
    if (raise === 1) Kit.star4(g, hand.x, hand.y - 82, 4 + 3 * sin(12 * T), '#ffffff')
  },

  miss(S, hero) {
    const { g, t, T } = S
    const swings = [0.08, 0.43, 0.78]
    const last = swings.findLast((at) => t >= at)
    Kit.cabbageField(g, T)
    const since = last === undefined ? 0 : t - last
    const down = eOut(since / 0.16)
    const back = last === 0.78 ? 0 : seg(since, 0.24, 0.35)
    const angle = lerp(lerp(-1.9, 1.3, down), -1.9, back)
    Kit.actor(S, hero, 104, 230, 0.95, { v: { ...Kit.unarmed({ look: hero }), mouth: t > 0.75 ? 'open' : undefined } })
    const hand = Kit.figAt(104, 230, 1.9, 37, 56)
    Kit.greatsword(g, hand.x, hand.y, angle, 74)
    if (down > 0 && down < 1) Kit.smear(g, hand.x, hand.y, 80, -1.9 - PI / 2, angle - PI / 2, 1 - 0.5 * down)
    for (const [i, at] of swings.entries()) {
      const hop = eOut(seg(t, at - 0.04, at + 0.1))
      const [x, y] = [210 + 22 * i + 18 * hop, 150 - 14 * i - 30 * hop + 2 * sin(5 * T + i)]
      Kit.smugCabbage(g, x, y, 1.7, 0)
      if (t > at + 0.16 && t < at + 0.4) Kit.shout(g, 'Промах!', x, y - 48, 12, '#d8d0ff')
    }
  },

  pelt(S, hero) {
    const { g, t, T } = S
    const hits = [0.15, 0.35, 0.55, 0.75]
    const clock = Kit.freeze(t, hits, 0.05)
    Kit.shake(g, T, max(...hits.map((hit) => (t >= hit ? 4 * (1 - seg(t, hit, hit + 0.12)) : 0))))
    vgrad(g, 0, LH, [
      [0, '#ffd8e8'],
      [0.6, '#f8b0c8'],
      [1, '#c87090'],
    ])
    Kit.speedLines(g, T, 280, 80, 30, '#ffffff', 0.5, 30)
    const struck = clock >= hits[0]
    S.bust(hero, 140, 246, 180, { v: { blush: true, mouth: struck ? 'open' : undefined } })
    for (const [i, [x, y]] of [
      [150, 90],
      [112, 150],
      [176, 140],
      [138, 110],
    ].entries()) {
      const hit = hits[i]
      const fly = seg(clock, hit - 0.25, hit)
      const off = seg(clock, hit, hit + 0.3)
      if (fly <= 0 || off >= 1) continue
      if (off > 0) {
        Kit.shards(g, off, x, y, 10, 9 + i, '#6ab84a', 40, '#a8e07a')
        addGlow(g, x, y, 24, '#ffffff', 1 - off)
        Kit.cabbage(g, x + 10 + 80 * off, y - 50 * sin(PI * off), 2.2, 6 * T + i)
      } else Kit.cabbage(g, lerp(350, x + 10, fly), lerp(20 + 20 * i, y, fly), 2.2, 6 * T + i)
    }
    for (let i = 0; i < 6 && struck; i++) {
      const rise = (0.7 * T + i / 6) % 1
      Kit.heart(g, 60 + 40 * i, 220 - 150 * rise, 4, 1 - rise)
    }
  },

  wall(S, hero) {
    const { g, t, T } = S
    const up = eOut(seg(t, 0.05, 0.3))
    Kit.cabbageField(g, T)
    for (const [who, x, rot] of [
      ['pugrigre', 46, 0.08],
      ['zibek', 78, -0.06],
      ['grorax', 108, 0.05],
    ] as const) {
      Kit.actor(S, who, x, 222, 0.55, { rot: rot + 0.02 * sin(20 * T + x) })
    }
    addGlow(g, 196, 142, 70, '#ffe8a0', 0.25 * up)
    ell(g, 'rgba(0, 0, 0, 0.25)', 196, 232, 24, 4)
    Kit.rimFigure(S, hero, 196, 232, GOLD, { k: 2, v: { ...Kit.unarmed({ look: hero }), blush: t > 0.6 } })
    Kit.greatsword(g, 230, 168, PI, 70)
    Kit.hexShield(g, 196, 142, 86, 0.9 * up, T, GOLD)
    for (let i = 0; i < 10; i++) {
      const way = (1.2 * T + 0.3 * i) % 1
      const y = 70 + 12 * i
      const back = seg(way, 0.6, 1)
      const x = back > 0 ? 256 + 40 * back : lerp(340, 256, way / 0.6)
      Kit.cabbage(g, x, y - 30 * sin(PI * back), 1.4, 6 * T + i)
      if (back > 0 && back < 0.3) addGlow(g, 256, y, 14, '#ffe8a0', 1 - back / 0.3)
    }
  },
}

Kit.LINES.rageplo = {
  charge: ['Рагепло', 'Многоуважаемая капуста, защищайтесь!'],
  miss: ['Рагепло', 'Вы чудесно уклоняетесь!'],
  pelt: ['Рагепло', 'Превосходно! Будьте добры, ещё одну слева!'],
  wall: ['Рагепло', 'За меня! Все вмятины мои!'],
}
Kit.QUOTES.rageplo = 'Благодарю за приглашение! А где у вас бьют?'
