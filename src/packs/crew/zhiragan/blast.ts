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

const { ell, eOut, hx, lerp, path, placed, rect, rgba, seg, shine } = Kit
const { abs, PI, sin } = Math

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
      S.fig('pugrigre', 168, 178, { k: 2, s: 0.66, rot: -PI / 2, v: { closed: true } })
      S.fig('grorax', 150, 202, { k: 2, s: 0.58, rot: -PI / 2, v: { closed: true } })
    } else {
      const hop = 12 * sin(PI * seg(t, 0.72, 0.95))
      Kit.actor(S, 'pugrigre', 46, 230 - hop, 0.74, { v: { mouth: 'open' } })
      Kit.actor(S, 'grorax', 96, 230 - hop, 0.7, { v: { mouth: 'open' } })
    }
    Kit.actor(S, 'rageplo', 164, 230, 0.8, { v: { blush: true } })
    Kit.actor(S, hero, 250, 230, 0.66, { v: { mouth: 'open' } })
    const hand = Kit.handAt(S.look(hero), 250, 230, 1.32, -1)
    const mouth = { x: hand.x - 14, y: hand.y - 14 }
    if (pour > 0) {
      const arch: number[] = []
      for (let k = 0; k < 25; k++) {
        const q = (k / 24) * pour
        arch.push(lerp(mouth.x, 40, q), lerp(mouth.y, 110, q) - 80 * sin(PI * q) + 5 * sin(12 * q + 6 * T) * q)
      }
      path(g, rgba('#4aa8e8', 0.8), 7, arch)
      path(g, rgba('#8ad0ff', 0.9), 5, arch)
      path(g, rgba('#ffffff', 0.8), 2, arch)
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
    Kit.actor(S, 'zibek', 110, 230, 0.86, { v: { mouth: 'open' } })
    Kit.actor(S, hero, 204, 230, 0.6)
    const from = Kit.handAt(S.look('zibek'), 110, 230, 1.72, 1)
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
    Kit.actor(S, 'rageplo', 160, 232, 0.86, { v: { mouth: 'open', blush: true } })
    const shoulder = Kit.figAt(160, 232, 1.72, 34, 34)
    const [x, y] = [lerp(230, shoulder.x + 6, lift), lerp(232, shoulder.y + 44, lift) - 20 * sin(PI * lift)]
    g.save()
    if (seated) {
      g.beginPath()
      g.rect(-60, -60, 440, shoulder.y + 66)
      g.clip()
    }
    S.fig(hero, x, y, { k: 2, s: 0.6, v: seated ? { mouth: 'open' } : undefined })
    g.restore()
    if (seated) {
      for (const [i, leg] of [-2, 10].entries()) {
        const kick = abs(sin(5 * T + 1.5 * i))
        placed(g, shoulder.x + leg, shoulder.y + 4, -0.3 * kick, 1, () => {
          rect(g, '#2a2a6a', -2, 0, 5, 16)
          rect(g, '#e8e0f0', -3, 15, 8, 4)
        })
      }
    }
    const taken = seg(t, 0.5, 0.7)
    if (taken <= 0) return
    const hand = Kit.handAt(S.look(hero), x, y, 1.2, 1)
    note(g, lerp(146, hand.x + 8, taken), lerp(58, hand.y, taken) - 20 * sin(PI * taken), 0, 0.3 * taken)
    for (let i = 0; i < 6; i++) Kit.star4(g, 130 + 16 * i, 40 + 4 * sin(5 * T + i), 3, '#fff0b0', taken)
  },
}

/** She takes the sweet all the same. */
function insulted(S: Kit.CineStage, hero: Kit.Look, mad: number): void {
  const { g, t, T } = S
  Kit.guildBack(g, T)
  S.bust('zibek', 62, 238, 134, { v: { mood: 'blank' }, flip: true })
  S.bust(hero, 210 + sin(50 * T), 250, 140, { v: { mouth: 'open', mood: 'stern', blush: true } })
  Kit.puffs(g, T, 176, 112, 68, mad, 1.4)
  Kit.anger(g, 262, 132, 3, mad)
  Kit.candy(g, 156, 196, 2.6, -0.5 + 0.1 * sin(4 * T))
  Kit.bubble(g, 210, 74, 'Мне триста лет!', seg(t, 0.55, 0.62), true)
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

Kit.LINES.zhiragan = {
  heal: ['Жираган', 'Принимать внутрь, снаружи и сверху!'],
  candy: ['Зибек', 'Кто тут у нас большая девочка?'],
  board: ['Жираган', 'Меня не подняли. Я возвысилась.'],
}
Kit.QUOTES.zhiragan = 'Рецепт для гильдии: меньше жаб, больше сладкого. Сладкое сдавать мне.'
