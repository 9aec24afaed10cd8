// Zhiragan is centuries old and the size of a child. People notice the second thing first.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.zhiragan = {
  rim: '#b48cff',
  brief: 'candy',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    heal: '1.2: 0.1 splash, 0.3 heal, 0.55 buff, 0.72 confirm',
    candy: '1: 0.2 glint, 0.52 deny, 0.58 text',
    board: '1.1: 0.1 step, 0.5 glint, 0.65 ticket',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, lerp, rect, rgba, seg, shine } = Kit
const { PI, sin } = Math

Kit.PAINTERS.zhiragan = {
  card: Kit.advCard({
    name: 'Жираган',
    cls: 'лекарь?',
    stats: [
      ['Сила', 0.2],
      ['Ловкость', 0.4],
      ['Магия', 0.7],
      ['Интеллект', 0.68],
    ],
    big: ['Возраст', '#8a5ad8', '#f0e0ff'],
    stamp: 'СТАРЕЙШИНА',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 12; i++) {
        const fall = (0.7 * T + hx(i, 1, 52)) % 1
        Kit.candy(g, 130 + 190 * hx(i, 2, 52), 250 * fall - 20, 1.2, 3 * T + i, wow)
      }
    },
  }),

  heal(S, hero) {
    const { g, t, T } = S
    const pour = seg(t, 0.25, 0.7)
    Kit.plainBack(g, T, true)
    if (t < 0.72) {
      S.fig('pugrigre', 84, 200, { k: 2, s: 0.7, pose: 'faint', v: { closed: true } })
      S.fig('grorax', 70, 226, { k: 2, s: 0.64, pose: 'lie', v: { closed: true } })
    } else {
      const hop = 12 * sin(PI * seg(t, 0.72, 0.95))
      Kit.actor(S, 'pugrigre', 46, 230 - hop, 0.74, { v: { mouth: 'open' }, pose: 'cheer' })
      Kit.actor(S, 'grorax', 96, 230 - hop, 0.7, { v: { mouth: 'open' }, pose: 'lift' })
    }
    Kit.actor(S, 'rageplo', 164, 230, 0.8, { v: { blush: true }, pose: pour > 0 ? 'open' : 'guard' })
    Kit.actor(S, hero, 250, 230, 0.66, { v: { mouth: 'open' } })
    const hand = Kit.handAt(S.look(hero), 250, 230, 1.32, -1)
    const mouth = { x: hand.x - 14, y: hand.y - 14 }
    if (pour > 0) {
      for (const off of [0, 10])
        Kit.jet(g, T + off, { x: mouth.x, y: mouth.y + off }, { x: 50 + 5 * off, y: 190 }, 110 + 2 * off, pour)
      shine(g, 110, 150, 100 * pour, '#8affd8', 0.3)
      for (let i = 0; i < 24; i++) {
        const fall = (1.4 * T + hx(i, 1, 53)) % 1
        ell(g, rgba('#bfe8ff', 0.9 * pour * (1 - fall)), 30 + 170 * hx(i, 2, 53), 70 + 150 * fall, 1.4, 2.6)
      }
      for (let i = 0; i < 8; i++) {
        const rise = (0.8 * T + i / 8) % 1
        Kit.star4(g, 40 + 21 * i, 220 - 100 * rise, 4, '#c8ffe8', pour * (1 - rise))
      }
    }
    Kit.gourd(g, hand.x - 4, hand.y - 4, 1.2, lerp(-0.5, -1.3, pour))
  },

  candy(S, hero) {
    const { g, t, T } = S
    const mad = seg(t, 0.5, 0.6)
    const given = eOut(seg(t, 0.15, 0.4))
    if (mad > 0) return insulted(S, hero, mad)
    Kit.guildBack(g, T)
    ruler(g)
    Kit.actor(S, 'zibek', 110, 230, 0.86, { v: { mouth: 'open' }, pose: 'reach' })
    Kit.actor(S, hero, 204, 230, 0.6)
    const from = Kit.handAt(S.look('zibek'), 110, 230, 1.72, 1, 'reach')
    const to = Kit.handAt(S.look(hero), 204, 230, 1.2, -1)
    Kit.candy(g, lerp(from.x, to.x, given), lerp(from.y, to.y, given), 1.8, 0.2 * sin(4 * T))
  },

  board(S, hero) {
    const { g, t, T } = S
    const lift = eOut(seg(t, 0.05, 0.4))
    const seated = lift === 1
    Kit.zoom(g, 1 + 0.5 * Kit.sm(seg(t, 0.36, 0.56)), 170, 72)
    Kit.guildBack(g, T)
    noticeBoard(g, 0, 0)
    const bare = Kit.unarmed({ look: S.look('rageplo') })
    const knight = { k: 2, s: 0.9, v: { ...bare, mouth: 'open', blush: true }, pose: lift > 0.6 ? Kit.CARRYING : 'open' } as const
    Kit.shadow(g, 150, 232, 44)
    S.fig('rageplo', 150, 232, knight)
    const arms = Kit.handOf(S, 'rageplo', 150, 232, { ...knight, pose: Kit.CARRYING })
    const seat = { x: arms.x - 8, y: arms.y + 26 }
    const [x, y] = [lerp(236, seat.x, lift), lerp(232, seat.y, lift) - 20 * sin(PI * lift)]
    const taken = seg(t, 0.5, 0.7)
    const child: Kit.FigureOptions = {
      k: 2,
      s: 0.62,
      v: seated ? { mouth: 'open' } : undefined,
      pose: seated ? (taken > 0 ? REACHES : SITS) : 'leap',
    }
    S.fig(hero, x, y, child)
    if (seated) for (const side of [-1, 1] as const) Kit.grip(S, 'rageplo', 150, 232, knight, side, true)
    if (taken <= 0) return
    const hand = Kit.handOf(S, hero, x, y, child)
    note(g, lerp(160, hand.x + 2, taken), lerp(40, hand.y - 8, taken), 0, 0.3 * taken)
    for (let i = 0; i < 6; i++) Kit.star4(g, 130 + 16 * i, 40 + 4 * sin(5 * T + i), 3, '#fff0b0', taken)
  },
}

const SITS = Kit.poseOf([2, 4, [-20, 40], [40, 60], [76, 2], [88, 14]], 'sits in arms')
const REACHES = Kit.poseOf([2, -6, [-20, 40], [140, 172], [76, 14], [88, 2]], 'reaches from arms')

/** She takes the sweet all the same. */
function insulted(S: Kit.CineStage, hero: Kit.Look, mad: number): void {
  const { g, t, T } = S
  Kit.guildBack(g, T)
  Kit.bustHolding(S, 'zibek', 64, 240, 134, { v: { mood: 'blank' } }, 1, () => Kit.candy(g, 0, -10, 2.8, -0.5 + 0.1 * sin(4 * T)))
  S.bust(hero, 236 + sin(50 * T), 250, 140, { v: { mouth: 'open', mood: 'stern', blush: true } })
  Kit.puffs(g, T, 202, 112, 68, mad, 1.4)
  Kit.anger(g, 288, 132, 3, mad)
  Kit.bubble(g, 232, 66, 'Мне триста лет!', seg(t, 0.55, 0.62), true)
}

const paintedRuler = Kit.thing((g) => {
  rect(g, '#8a7448', 232, 58, 14, 172)
  rect(g, '#d8c8a0', 233, 60, 12, 170)
  for (let i = 0; i < 9; i++) rect(g, '#5a4028', 233, 70 + 18 * i, i % 2 ? 6 : 10, 1)
})

function ruler(g: Kit.Context): void {
  paintedRuler(g, 0, 0)
  for (const [mark, y] of [
    ['150', 73],
    ['120', 127],
  ] as const) {
    Kit.lettering(g, mark, 258, y, Kit.serif(9), '#f0e0b8')
  }
}

const paintedNote = Kit.prop((g, { i }: { i: number }) => {
  rect(g, 'rgba(0, 0, 0, 0.3)', -12, -12, 26, 26)
  rect(g, i % 2 ? '#e8dcc0' : '#d8ccaa', -13, -13, 26, 26)
  for (let row = -5; row < 10; row += 5) rect(g, '#a8946c', -9, row, 18 - (row % 2 ? 5 : 0), 1)
  ell(g, '#b83030', 0, -10, 2, 2)
})

function note(g: Kit.Context, x: number, y: number, i: number, angle = 0): void {
  paintedNote(g, x, y, { rot: angle, i })
}

const noticeBoard = Kit.thing((g) => {
  rect(g, '#5a3a20', 104, 20, 112, 70)
  rect(g, '#b48a5a', 108, 24, 104, 62)
  for (let i = 0; i < 6; i++) note(g, 126 + 34 * (i % 3), 40 + 30 * Math.floor(i / 3), i)
})

/** She has risen, on two crates, and the town gets its medicine. */
Kit.ENDINGS.zhiragan = {
  ground: (S) => S.bg('lf_plaza', S.T),
  pose: Kit.acts([0, 'proud'], [0.35, 'open']),
  at: () => ({ x: 200, y: 168 }),
  wears: () => ({ mouth: 'open', mood: 'smile' }),
  behind({ g }) {
    Kit.shadow(g, 200, 224, 100)
    Kit.crate(g, 156, 194, 88, 30, '#9a7040')
    Kit.crate(g, 172, 166, 56, 28, '#8a5a34')
  },
  holds: ({ g }, t, { x, y }) => Kit.gourd(g, x, y - 10, 1.7, t > 0.4 ? 0.6 : 0),
  before({ g, T }, t, _, { x, y }) {
    const pour = eOut(seg(t, 0.45, 0.9))
    Kit.jet(g, T, { x: x + 16, y: y - 26 }, { x: 300, y: 222 }, 90, pour)
    Kit.jet(g, T + 0.4, { x: x + 12, y: y - 28 }, { x: 70, y: 222 }, 110, pour)
    for (let i = 0; i < 14 && pour > 0; i++) {
      const rise = (0.6 * T + i / 14) % 1
      Kit.star4(g, 40 + 260 * hx(i, 2, 59), 224 - 120 * rise, 4, '#c8ffe8', pour * (1 - rise))
    }
  },
}

Kit.LINES.zhiragan = {
  heal: ['Жираган', 'Принимать внутрь, снаружи и сверху!'],
  candy: ['Зибек', 'Кто тут у нас большая девочка?'],
  board: ['Жираган', 'Меня не подняли. Я возвысилась.'],
}
Kit.QUOTES.zhiragan = 'Рецепт для гильдии: меньше жаб, больше сладкого. Сладкое сдавать мне.'
