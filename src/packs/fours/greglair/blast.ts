// Greglair wins in her sleep, until somebody sits down who can't help winning.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.greglair = {
  rim: '#7ac858',
  brief: 'luck',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
    table: '1.2: 0.12 select, 0.3 select, 0.48 select, 0.66 deny, 0.8 cancel',
    luck: '1.2: 0.12 select, 0.28 select, 0.44 select, 0.6 glint, 0.66 crit, 0.82 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, lerp, rect, seg, tile } = Kit
const { abs, PI, sin } = Math
/** Where the tiles stand on the table, and where those who sit behind it end. */
const TILES = 194
const SEAT = 208

Kit.PAINTERS.greglair = {
  card: Kit.advCard({
    name: 'Греглайр',
    cls: 'гадалка',
    stats: [
      ['Сила', 0.22],
      ['Ловкость', 0.4],
      ['Магия', 0.58],
      ['Интеллект', 0.62],
    ],
    big: ['Азарт', '#3aa86a', '#d8ffd8'],
    stamp: 'ИНИЦИАТИВА: НОЛЬ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 10; i++) {
        const fall = (0.6 * T + i / 10) % 1
        tile(g, 140 + 170 * hx(i, 2, 99), 250 * fall - 20, 1.2, i, 2 * T + i, wow * (1 - 0.4 * fall))
      }
    },
  }),

  table(S, hero) {
    const { g, t, T } = S
    const win = seg(t, 0.62, 0.7)
    Kit.guildBack(g, T)
    S.bust('zibek', 58, SEAT, 116, { v: win > 0 ? { mouth: 'open' } : undefined })
    Kit.tears(S, 'zibek', 58, SEAT, 116, win)
    S.bust('rageplo', 264, SEAT, 116, { flip: true, v: win > 0 ? { blush: true, mood: 'smile' } : { mood: 'serious' } })
    S.bust(hero, 162, SEAT + 4, 108, { v: win > 0 ? { mouth: 'open' } : { closed: true } })
    if (win === 0) snores(g, T, 186, 122)
    table(g)
    for (let i = 0; i < 3; i++) {
      const dealt = eOut(seg(t, 0.1 + 0.18 * i, 0.2 + 0.18 * i))
      if (dealt > 0) tile(g, lerp(162, 62 + 100 * i, dealt), lerp(176, TILES, dealt), 1.3, i)
    }
    if (win === 0) return
    Kit.shine(g, 162, TILES, 44, '#a8ffc0', 0.25 * win)
    for (let i = 0; i < 5; i++) tile(g, 130 + 16 * i, TILES - 8 * sin(PI * seg(t, 0.62 + 0.03 * i, 0.74 + 0.03 * i)), 1.3, 2)
    Kit.shout(g, 'ЧИСТАЯ МАСТЬ!', 162, 78, 16, '#ffffff', win, '#0c2c1a')
    // Everybody pays.
    for (let i = 0; i < 8 && t > 0.8; i++) {
      const way = (0.8 * T + i / 8) % 1
      const from = i % 2 ? 250 : 74
      Kit.coin(g, lerp(from, i % 2 ? 208 : 116, way), TILES - 8 - 26 * sin(PI * way), 4.4, 6 * T + i, Math.min(1, 4 * (1 - way)))
    }
  },

  luck(S, hero) {
    const { g, t, T } = S
    const win = seg(t, 0.58, 0.66)
    const shock = seg(t, 0.7, 0.78)
    if (win > 0 && win < 1) Kit.shake(g, T, 3)
    Kit.guildBack(g, T)
    S.bust('pugrigre', 70, SEAT, 120, { v: win > 0 ? { mouth: 'open' } : undefined })
    const awake =
      shock > 0 ? ({ mouth: 'open', mood: 'stern' } as const) : win > 0 ? { mood: 'blank' as const } : { closed: true }
    S.bust(hero, 254, SEAT, 120, { flip: true, v: awake })
    if (win === 0) snores(g, T, 280, 112)
    table(g)
    if (win > 0) Kit.shine(g, 150, 180, 70, '#ffd860', 0.35 * win)
    for (let i = 0; i < 4; i++) {
      const laid = seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i)
      if (laid === 0) continue
      const x = 114 + 30 * i
      if (win > 0) Kit.shine(g, x, TILES, 18, '#ffe080', 0.5 * win)
      tile(g, x, TILES - 30 * sin(PI * laid), 1.7, 1, 3 * (1 - laid))
    }
    if (win === 0) return
    for (let i = 0; i < 10; i++) {
      const [x, y] = [90 + 140 * hx(i, 2, 101), 84 + 80 * hx(i, 3, 101)]
      Kit.star4(g, x, y, 2 + 4 * abs(sin(8 * T + i)), '#fff4b0', win)
    }
    Kit.shout(g, 'УДАЧА!', 150, 74, 22, '#ffd860', win, '#1a0806')
    if (shock === 0) return
    Kit.anger(g, 290, 108, 3, shock)
    for (let i = 0; i < 5; i++) {
      const way = (1.2 * T + i / 5) % 1
      Kit.coin(g, lerp(250, 92, way), 184 - 44 * sin(PI * way), 4.6, 6 * T + i, shock * Math.min(1, 5 * (1 - way)))
    }
  },
}

/** The table of the game, before those who sit at it. */
function table(g: Kit.Context): void {
  rect(g, '#143424', 0, 206, Kit.LW, 34)
  for (let x = -62; x < 384; x += 22) rect(g, '#1e4a34', x, 208, 10, 32)
  rect(g, '#2a6a4a', 0, 182, Kit.LW, 24)
  rect(g, '#3a8a5a', 0, 182, Kit.LW, 3)
  rect(g, '#6a4226', 0, 204, Kit.LW, 5)
  rect(g, '#a87044', 0, 204, Kit.LW, 1)
}

function snores(g: Kit.Context, T: number, x: number, y: number): void {
  for (let i = 0; i < 3; i++) {
    const rise = (0.6 * T + i / 3) % 1
    Kit.shout(g, 'z', x + 16 * rise, y - 40 * rise, Math.round(10 + 8 * rise), '#e0ffe8', 1 - rise ** 3)
  }
}

Kit.LINES.greglair = {
  table: ['Греглайр', 'М-м... уже мой ход? Ах, уже мои деньги.'],
  luck: ['Пугригре', 'Просыпайтесь. Чисто случайно выиграл я.'],
}
Kit.QUOTES.greglair = 'Вступаю в отряд. Где в нём лежат?'
