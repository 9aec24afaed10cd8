// Bloklovar fights vegetables, and then a table.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.bloklovar = {
  rim: '#ff6a5a',
  brief: 'cabbage',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 hit',
    cabbage: '1.2: 0.22 hit, 0.4 hit, 0.58 crit, 0.6 break_obj, 0.8 buff',
    arm: '1.2: 0.1 step, 0.32 hit, 0.52 hit, 0.66 break, 0.8 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, hx, lerp, path, rect, seg, addGlow } = Kit
const { max, PI, sin } = Math
const HITS = [0.22, 0.4, 0.58]

Kit.PAINTERS.bloklovar = {
  card: Kit.advCard({
    name: 'Блокловар',
    cls: 'кулачный боец',
    stats: [
      ['Сила', 0.7],
      ['Ловкость', 0.62],
      ['Магия', 0.18],
      ['Интеллект', 0.34],
    ],
    big: ['Стойкость', '#d8402a', '#ffd0b0'],
    stamp: 'ОВОЩИ НЕ ЕСТ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 6; i++) {
        const fall = (0.8 * T + i / 6) % 1
        Kit.gauntlet(g, 140 + 170 * hx(i, 2, 94), 270 * fall - 20, 0.6, 3 * T + i, 0.4 * wow)
      }
    },
  }),

  cabbage(S, hero) {
    const { g, t, T } = S
    if (HITS.some((hit) => t > hit && t < hit + 0.06)) Kit.shake(g, T, 4)
    Kit.cabbageField(g, T)
    const drive = t < 0.2 ? 0 : max(...HITS.map((hit) => 1 - seg(t, hit, hit + 0.08)))
    Kit.actor(S, hero, 110, 232, 0.8)
    Kit.gauntlet(g, 138 + 14 * drive, 150, 1.1, 0, 0.3 + 0.7 * drive)
    for (const [i, hit] of HITS.entries()) {
      const way = seg(t, hit - 0.18, hit)
      if (way < 1) {
        const cabbage = i === 2 ? Kit.smugCabbage : Kit.cabbage
        cabbage(g, lerp(340, 164, way), lerp(90 + 30 * i, 150, way) - 20 * sin(PI * way), 2.2, 6 * T + i)
      }
      const k = seg(t, hit, hit + 0.3)
      if (k <= 0 || k >= 1) continue
      Kit.shards(g, k, 168, 150, 12, i, '#6ab84a', 40, '#a8e07a')
      addGlow(g, 168, 150, 24 * (1 - k), '#ffffff', 0.9)
      Kit.star4(g, 172, 146, 10 * (1 - k), '#fff4c0', 1 - k)
    }
    const count = HITS.filter((hit) => t >= hit).length
    if (count) Kit.shout(g, `×${count}`, 242, 70, 18, '#ffd070')
  },

  arm(S, hero) {
    const { g, t, T } = S
    const crack = seg(t, 0.66, 0.72)
    if (crack > 0 && crack < 1) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    table(g, crack)
    S.bust(hero, 70, 246, 130, { v: t > 0.4 ? { mouth: 'open' } : undefined })
    S.bust('rageplo', 250, 246, 130, { v: { mouth: t > 0.45 ? 'open' : undefined, blush: true }, flip: true })
    if (crack > 0) Kit.shards(g, crack, 160, 192, 14, 3, '#8a5a34', 50, '#c89a64')
    const [x, y] = [160 + 6 * sin(9 * T) * seg(t, 0.2, 0.3) * (1 - crack), 152 + 24 * crack]
    const elbow = 186 + 20 * crack
    forearm(g, 126, elbow, x, y, '#5a5e6c', '#a8acb8')
    rect(g, '#d8402a', (126 + x) / 2 - 2, (elbow + y) / 2 - 2, 4, 4)
    forearm(g, 194, elbow, x, y, '#d07a34', '#f2eef8')
    ell(g, '#2a2a30', x, y, 9, 9)
    ell(g, '#3a3c48', x - 2, y - 1, 6, 6)
    addGlow(g, x, y, 14 + 4 * sin(12 * T), '#ff7a3a', 0.6)
    if (t > 0.45) Kit.hearts(g, T, 236, 150, 50, 4, 70, 0.8)
    if (crack === 1) Kit.lettering(g, 'Ничья?', 40, 120, Kit.serif(12), '#ffffff', 'left')
  },
}

function forearm(g: Kit.Context, x0: number, y0: number, x: number, y: number, col: string, gleam: string): void {
  path(g, col, 12, [x0, y0, x, y])
  path(g, gleam, 2, [x0 - 4, y0, x - 4, y])
}

/** The table between them; it breaks in two as `crack` runs from 0 to 1. */
function table(g: Kit.Context, crack: number): void {
  const [wood, edge] = ['#5a3a20', '#8a5a34']
  const board = (x: number, w: number): void => {
    rect(g, wood, x, 186, w, 14)
    rect(g, edge, x, 186, w, 3)
  }
  if (crack === 0) {
    for (const x of [90, 222]) rect(g, '#3a2414', x, 200, 8, 40)
    board(70, 180)
    return
  }
  for (const [pivot, x, turn] of [
    [120, 70, -0.3],
    [200, 160, 0.3],
  ]) {
    Kit.placed(g, pivot, 186, turn * crack, 1, () => {
      g.translate(-pivot, -186)
      board(x, 90)
    })
  }
}

Kit.LINES.bloklovar = {
  cabbage: ['Блокловар', 'Раз. Два. Три. Просил же: без гарнира.'],
  arm: ['Рагепло', 'Сильнее! И, если можно, с хрустом!'],
}
Kit.QUOTES.bloklovar = 'Раз — гильдия. Два — обед. Салат вычеркнуть.'
