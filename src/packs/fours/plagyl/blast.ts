// Plagyl has seven viewers, until somebody else is on her stream; and a target who is sorry to be missed.
import { fmt } from '../../../core/format.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.plagyl = {
  rim: '#ff9a5a',
  brief: 'stream',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 confirm',
    stream: '1.2: 0.1 text, 0.36 whoosh, 0.44 splash, 0.52 glint, 0.6 chest, 0.78 deny',
    knives: '1.2: 0.16 swing, 0.26 hit, 0.36 hit, 0.46 hit, 0.58 whoosh, 0.82 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, fan, firework, hoop, hx, lerp, path, rect, rgba, seg, shine } = Kit
const { floor, min, PI, round, sin } = Math
const SPARKS = ['#ff6a3a', '#ffd040', '#ff8ad8', '#8ad8ff']
const NAMES = ['#ffd070', '#8ad8ff', '#ff8ad8', '#8affc0']
const REGULARS = ['привет, малышка!', 'Малышка Плагил!', 'огонька бы', 'ку']
const CROWD = ['ЗИБЕК!', 'ЗИБЕК!!!', 'вот это богиня', 'ещё фокус!', 'я за новенькую', 'чаевые: 100 докло', 'а кто в красном?']
/** Where they stand, above what is said. */
const FLOOR = 206

Kit.PAINTERS.plagyl = {
  card: Kit.advCard({
    name: 'Плагил',
    cls: 'уличный артист',
    stats: [
      ['Сила', 0.4],
      ['Ловкость', 0.66],
      ['Магия', 0.5],
      ['Интеллект', 0.46],
    ],
    big: ['Харизма', '#e8502a', '#ffe0c0'],
    stamp: 'В ЭФИРЕ!',
    fx(g, wow, _, { T }) {
      g.save()
      g.globalAlpha *= wow
      for (const [i, col] of SPARKS.entries()) {
        firework(g, 160 + 140 * hx(i, 1, 110), 30 + 120 * hx(i, 2, 110), (0.5 * T + i / 4) % 1, col, i)
      }
      g.restore()
    },
  }),

  stream(S, hero) {
    const { g, t, T } = S
    const pop = eOut(seg(t, 0.34, 0.44))
    const trick = seg(t, 0.44, 0.62)
    const angry = seg(t, 0.66, 0.74)
    Kit.guildBack(g, T)
    if (pop > 0) {
      rect(g, '#8a5a34', 134, 92, 96, 4)
      rect(g, '#5a3a20', 134, 96, 96, 2)
      for (let i = 0; i < 4; i++) Kit.flower(g, 146 + 24 * i, 92, 0.9, Kit.cl(1.6 * trick - 0.2 * i), 0)
      S.bust('zibek', 178, lerp(336, 240, pop), 126, { flip: true, v: { mouth: 'open' } })
    }
    const x = lerp(110, 56, pop)
    const talks = t < 0.34 ? sin(12 * T) > 0 : angry > 0
    const v = { mood: angry > 0 ? 'stern' : 'smile', mouth: talks ? 'open' : undefined } as const
    S.bust(hero, x, 240, 130, { v })
    if (trick > 0) {
      fan(g, 222, 196, 26, -2.4, -0.7, '#4a9ad8', '#e8f0ff')
      for (let i = 0; i < 12; i++) {
        const way = (1.4 * T + i / 12) % 1
        const [dx, dy] = [60 * way * sin(1.6 * (hx(i, 1, 111) - 0.5)), 150 * way * (1 - way) + 10 * way]
        ell(g, rgba('#bfe8ff', 1 - 0.5 * way), 216 + dx - 20 * way, 168 - dy * 0.9, 1.6, 2.6)
      }
    }
    Kit.anger(g, x + 34, 134, 3, angry)
    onAir(g, t < 0.34 ? 7 + floor(8 * t) : round(lerp(12, 4096, eOut(trick))))
    const lines = pop > 0 ? CROWD.slice(-min(7, 1 + floor(9 * trick))) : REGULARS
    chat(g, lines, pop > 0 ? CROWD.length - lines.length : 0)
    for (let i = 0; i < 5 && trick > 0.4; i++) {
      const way = (1.1 * T + i / 5) % 1
      Kit.coin(g, lerp(262, 222, way), lerp(152, 184, way) - 16 * sin(PI * way), 4, 8 * T + i)
    }
  },

  knives(S, hero) {
    const { g, t, T } = S
    if (t > 0.72) return missed(S, hero)
    Kit.plainBack(g, T, true)
    board(g, 236, FLOOR - 84, 1)
    const glad = { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true, ...(t > 0.5 && ({ mouth: 'open' } as const)) }
    Kit.actor(S, 'rageplo', 236, FLOOR, 0.74, { flip: true, v: glad })
    Kit.actor(S, hero, 66, FLOOR, 0.78, { v: Kit.without({ look: hero }, 'firehoop') })
    const hand = Kit.handAt(hero, 66, FLOOR, 1.56, 1)
    for (const [i, [x, y]] of SPOTS.entries()) {
      const fly = seg(t, 0.12 + 0.08 * i, 0.2 + 0.08 * i)
      if (fly === 0) continue
      if (fly < 1) {
        const at = { x: lerp(hand.x, x, fly), y: lerp(hand.y, y, fly) - 30 * sin(PI * fly) }
        shine(g, at.x, at.y, 12, '#ff7a3a', 0.9)
        knife(g, at.x, at.y, 20 * T, 1.2)
      } else {
        knife(g, x, y, x < 236 ? 0.3 : -0.3, 1.2)
        Kit.star4(g, x, y - 10, 5 + 2 * sin(9 * T + i), '#fff4b0')
      }
    }
    const ring = seg(t, 0.54, 0.72)
    const other = Kit.handAt(hero, 66, FLOOR, 1.56, -1)
    if (ring === 0) burning(g, other.x - 12, other.y + 8, 13, T)
    else burning(g, lerp(other.x, g._wide ? 400 : 350, ring), lerp(other.y, 96, ring) - 50 * sin(PI * ring), 16, T)
  },
}

/** By daylight fire needs a dark edge. */
function burning(g: Kit.Context, x: number, y: number, r: number, T: number): void {
  Kit.ring(g, '#b83a10', 5, x, y, r)
  Kit.ring(g, '#f07a20', 3, x, y, r)
  hoop(g, x, y, r, T, 0.8)
}

/** Where the knives go in, around the figure before the board. */
const SPOTS = [
  [204, 78],
  [270, 88],
  [198, 140],
  [276, 150],
  [238, 56],
]

/** Seen from near: five knives, no scratch, and one of the two is sorry about it. */
function missed(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  rect(g, '#7a4a2a', 0, 0, Kit.LW, Kit.LH)
  for (let i = g._wide ? -2 : 0; i < (g._wide ? 15 : 12); i++) rect(g, '#64391e', 28 * i, 0, 2, Kit.LH)
  board(g, 218, 130, 2.5, true)
  const v = { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true, mouth: 'open' } as const
  S.bust('rageplo', 218, 240, 152, { flip: true, v })
  for (const [x, y, turn] of [
    [134, 104, 0.5],
    [304, 100, -0.5],
    [146, 176, 0.4],
    [298, 172, -0.4],
    [222, 64, 0],
  ])
    knife(g, x, y, turn, 2.6)
  Kit.hearts(g, T, 160, 120, 120, 5, 90, 1, 6)
  S.bust(hero, lerp(-70, 50, eOut(seg(t, 0.72, 0.77))), 240, 122, {
    v: { ...Kit.without({ look: hero }, 'firehoop'), mood: 'flat', mouth: undefined },
  })
  Kit.sweat(g, T, 82, 138, seg(t, 0.8, 0.86), 2)
}

/** The rings of a target, with their middle at the point. */
function board(g: Kit.Context, x: number, y: number, s: number, bare = false): void {
  if (!bare) {
    rect(g, '#5a3a20', x - 30, y + 60, 6, 26)
    rect(g, '#5a3a20', x + 24, y + 60, 6, 26)
    rect(g, '#7a4a2a', x - 52, y - 78, 104, 146)
    rect(g, '#9a6a3a', x - 52, y - 78, 104, 4)
  }
  for (let r = 0; r < 4; r++) ell(g, r % 2 ? '#e8e0d0' : '#c83a2a', x, y, s * (48 - 11 * r), s * (66 - 15 * r))
}

/** It is stuck in something by its point, which is at the origin. */
function knife(g: Kit.Context, x: number, y: number, angle: number, s: number): void {
  Kit.pinned(g, x, y, s, angle, () => {
    Kit.poly(g, '#d8dce4', [0, 2, -2.5, -3, -2, -14, 2, -14, 2.5, -3])
    path(g, '#ffffff', 0.8, [-0.8, -1, -1.2, -13])
    rect(g, '#d8b050', -4, -16, 8, 2)
    rect(g, '#5a3a20', -1.5, -25, 3, 9)
    ell(g, '#d8b050', 0, -25.5, 2, 1.6)
  })
}

/** Under the plate that counts the results. */
function onAir(g: Kit.Context, viewers: number): void {
  rect(g, rgba('#000000', 0.5), 6, 18, 96, 30)
  rect(g, '#c82a2a', 12, 23, 8, 8)
  const font = `bold 9px ${Kit.SERIF}`
  Kit.lettering(g, 'ЭФИР', 24, 30, font, '#ffffff', 'left')
  Kit.lettering(g, `${inLang('Зрителей: ')}${fmt(viewers)}`, 12, 43, font, '#ffd8a0', 'left')
}

/** `first` is the number of the first line, which decides the colours. */
function chat(g: Kit.Context, lines: readonly string[], first: number): void {
  rect(g, rgba('#000000', 0.55), 234, 30, 82, 110)
  for (const [i, line] of lines.entries()) {
    Kit.words(g, line, 239, 43 + 14 * i, `8px ${Kit.SERIF}`, 73, NAMES[(first + i) % 4])
  }
}

Kit.LINES.plagyl = {
  stream: ['Плагил', 'Восьмой! Девятый! ...Вы все к ней?'],
  knives: ['Рагепло', 'Мимо! Опять мимо! Прошу вас, ближе!'],
}
Kit.QUOTES.plagyl = 'Восьмой зритель — это ты! Стой там, я загораюсь!'
