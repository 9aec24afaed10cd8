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

const { ell, eOut, hx, LH, lerp, rgba, seg, shine, vgrad } = Kit
const { cos, max, PI, sin } = Math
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
      const x = lerp(g._wide ? 400 : 350, 150, way)
      const y = 30 + 90 * hx(i, 1, 67) + 4 * sin(4 * T + i)
      Kit.smugCabbage(g, x, y, 1.2 + 0.5 * hx(i, 2, 67), 0.3 * sin(3 * T + i))
    }
    const x = lerp(-100, 112, run)
    for (let i = 0; i < 5 && run < 1; i++) {
      ell(g, rgba('#c8b890', 0.8 * (1 - run) * (1 - i / 6)), x - 20 - 15 * i, 226 - 3 * i, 7 + 2 * i, 4 + i)
    }
    const tilt = 0.14 * (1 - seg(t, 0.6, 0.8))
    armed(S, hero, x, 230, tilt, lerp(0.9, -0.15, raise), t > 0.6)
    const hand = held(S, hero, x, 230, tilt)
    if (raise === 1) Kit.star4(g, hand.x - 12, hand.y - 82, 7 + 4 * sin(12 * T), '#ffffff')
  },

  miss(S, hero) {
    const { g, t, T } = S
    const swings = [0.08, 0.43, 0.78]
    const last = swings.findLast((at) => t >= at)
    Kit.cabbageField(g, T)
    for (const [i, at] of swings.entries()) {
      const hop = eOut(seg(t, at - 0.04, at + 0.1))
      const [x, y] = [200 + 34 * i + 18 * hop, 156 - 8 * i - 30 * hop + 2 * sin(5 * T + i)]
      ell(g, 'rgba(0, 0, 0, 0.18)', x, 208 - 6 * i, 14, 3)
      Kit.smugCabbage(g, x, y, 2, 0.12 * sin(4 * T + i))
    }
    const since = last === undefined ? 0 : t - last
    const down = eOut(since / 0.16)
    const back = last === 0.78 ? 0 : seg(since, 0.24, 0.35)
    const angle = lerp(lerp(-1.9, 1.3, down), -1.9, back)
    const hand = armed(S, hero, 100, 230, last === undefined ? 0 : 0.08 * down * (1 - back), angle, t > 0.75)
    if (down > 0 && down < 1) Kit.smear(g, hand.x, hand.y, 80, -1.9 - PI / 2, angle - PI / 2, 1 - 0.5 * down)
    for (const [i, at] of swings.entries()) {
      const shown = seg(t, at + 0.1, at + 0.16) * (1 - seg(t, at + 0.4, at + 0.46))
      Kit.shout(g, 'Промах!', 216 + 32 * i, 92 - 8 * i, 16, '#ffffff', shown, '#2a1a5a')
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
    const [struck, bliss] = [clock >= hits[0], clock >= hits[2]]
    S.bust(hero, 140, 246, 180, { v: { blush: true, mouth: struck && !bliss ? 'open' : undefined, closed: bliss } })
    if (struck) Kit.hearts(g, T, 40, 206, 230, 6, 150, 1, 6)
    const spots = [
      [150, 90],
      [112, 150],
      [176, 140],
      [138, 110],
    ]
    for (const [i, [x, y]] of spots.entries()) {
      const hit = hits[i]
      const fly = seg(clock, hit - 0.25, hit)
      const off = seg(clock, hit, hit + 0.3)
      if (fly <= 0 || off >= 1) continue
      const at =
        fly < 1
          ? [lerp(g._wide ? 400 : 350, x + 10, fly), lerp(20 + 20 * i, y, fly)]
          : [x + 10 + 80 * off, y - 50 * sin(PI * off)]
      if (off > 0) {
        Kit.shards(g, off, x, y, 10, 9 + i, '#6ab84a', 40, '#a8e07a')
        shine(g, x, y, 30, '#ffffff', 1 - off)
      }
      Kit.cabbage(g, at[0], at[1], 2.2, 6 * T + i)
    }
  },

  wall(S, hero) {
    const { g, t, T } = S
    const up = eOut(seg(t, 0.05, 0.3))
    Kit.cabbageField(g, T)
    for (const [who, x, rot] of [
      ['pugrigre', 40, 0.08],
      ['zibek', 78, -0.06],
      ['grorax', 114, 0.05],
    ] as const) {
      Kit.actor(S, who, x, 222, 0.55, { rot: rot + 0.02 * sin(20 * T + x), v: { mouth: 'open' } })
    }
    shine(g, 196, 142, 70, '#ffe8a0', 0.15 * up)
    ell(g, 'rgba(0, 0, 0, 0.25)', 196, 232, 24, 4)
    const v = { ...Kit.unarmed({ look: hero }), blush: t > 0.6 }
    Kit.rimFigure(S, hero, 196, 232, GOLD, { k: 2, s: 1, v })
    Kit.greatsword(g, 230, 168, PI, 70)
    Kit.hexShield(g, 196, 142, 86, 0.9 * up, T, GOLD)
    for (let i = 0; i < 10; i++) {
      const way = (1.2 * T + 0.3 * i) % 1
      const y = 70 + 12 * i
      const back = seg(way, 0.6, 1)
      const x = back > 0 ? 256 + 40 * back : lerp(g._wide ? 390 : 340, 256, way / 0.6)
      Kit.cabbage(g, x, y - 30 * sin(PI * back), 1.4, 6 * T + i)
      if (back > 0 && back < 0.3) shine(g, 252, y, 14, '#ffe8a0', 1 - back / 0.3)
    }
  },
}

/** Her sword hand when she stands on the point, turned about it. */
function held(S: Kit.CineStage, hero: Kit.Look, x: number, y: number, tilt: number): Kit.Point {
  const flat = Kit.handAt(S.look(hero), 0, 0, 1.9, 1)
  return { x: x + flat.x * cos(tilt) - flat.y * sin(tilt), y: y + flat.x * sin(tilt) + flat.y * cos(tilt) }
}

/** She stands there with her sword turned to `angle`. Tells where she holds it. */
function armed(S: Kit.CineStage, hero: Kit.Look, x: number, y: number, tilt: number, angle: number, cries: boolean): Kit.Point {
  const hand = held(S, hero, x, y, tilt)
  Kit.actor(S, hero, x, y, 0.95, { rot: tilt, v: { ...Kit.unarmed({ look: hero }), mouth: cries ? 'open' : undefined } })
  Kit.greatsword(S.g, hand.x, hand.y, angle, 74)
  ell(S.g, '#d07a34', hand.x, hand.y + 3, 4, 4.5)
  return hand
}

Kit.LINES.rageplo = {
  charge: ['Рагепло', 'Многоуважаемая капуста, защищайтесь!'],
  miss: ['Рагепло', 'Вы чудесно уклоняетесь!'],
  pelt: ['Рагепло', 'Превосходно! Будьте добры, ещё одну слева!'],
  wall: ['Рагепло', 'За меня! Все вмятины мои!'],
}
Kit.QUOTES.rageplo = 'Благодарю за приглашение! А где у вас бьют?'
