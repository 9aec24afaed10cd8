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

const { hx, lerp, rect, seg, shine } = Kit
const { max, PI, round, sin } = Math
const HITS = [0.22, 0.4, 0.58]
const [READY, PUNCH] = [Kit.mirrored('poise'), Kit.mirrored('thrust')]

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
    const x = 96 + 8 * drive
    const boxer = {
      flip: true,
      pose: drive > 0.3 ? PUNCH : READY,
      v: { mouth: drive > 0.5 ? 'open' : undefined, mood: 'stern' },
    } as const
    Kit.actor(S, hero, x, 228, 0.94, boxer)
    const fist = { x: 176, y: Kit.handOf(S, hero, x, 228, { ...boxer, pose: PUNCH, k: 2, s: 0.94 }, -1).y }
    for (const [i, hit] of HITS.entries()) {
      const way = seg(t, hit - 0.18, hit)
      if (way > 0 && way < 1) {
        const [x, y] = [lerp(340, 176, way), lerp(90 + 30 * i, fist.y, way) - 20 * sin(PI * way)]
        const thrown = i === 2 ? Kit.smugCabbage : Kit.cabbage
        thrown(g, x, y, 2.6, i === 2 ? 0.3 * sin(6 * T) : 6 * T + i)
      }
      const k = seg(t, hit, hit + 0.3)
      if (k <= 0 || k >= 1) continue
      Kit.shards(g, k, 176, fist.y, 12, i, '#6ab84a', 70, '#a8e07a')
      shine(g, 176, fist.y, 34 * (1 - k), '#ffffff', 0.9)
      Kit.star4(g, 180, fist.y - 4, 16 * (1 - k), '#fff4c0', 1 - k)
    }
    const count = HITS.filter((hit) => t >= hit).length
    if (!count) return
    const last = HITS[count - 1]
    Kit.shout(g, `×${count}`, 242, 78, round(30 + 14 * (1 - seg(t, last, last + 0.08))), '#ffd070')
  },

  arm(S, hero) {
    const { g, t, T } = S
    const crack = seg(t, 0.66, 0.72)
    if (crack > 0 && crack < 1) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    const strain = seg(t, 0.2, 0.3) * (1 - crack)
    const [x, y] = [Math.round(160 + 5 * sin(9 * T) * strain), 150 + 20 * crack]
    for (const [who, o, side, v] of [
      ['rageplo', { flip: true, pose: WRESTLES }, 1, { ...Kit.unarmed({ look: S.look('rageplo') }), mouth: 'open', blush: true }],
      [hero, { flip: true, pose: WITH_METAL }, -1, { mood: 'stern', mouth: t > 0.4 ? 'open' : undefined }],
    ] as const) {
      const near = { k: 3, s: 1.2, v, ...o }
      const fist = Kit.handOf(S, who, 0, 0, near, side)
      S.fig(who, x - fist.x, y - fist.y, near)
    }
    shine(g, x, y, 26 + 4 * sin(12 * T), '#ff7a3a', 0.6 * (1 - crack))
    table(g, crack)
    if (strain > 0.5) Kit.sweat(g, T, 90, 60, 1, 1.8)
    Kit.hearts(g, T, 210, 70, 80, 4, 60, seg(t, 0.45, 0.55), 6)
    if (crack > 0 && crack < 1) Kit.flash(g, '#fff0d0', 0.5 * (1 - crack))
    Kit.shards(g, seg(t, 0.66, 0.95), 160, 196, crack > 0 && t < 0.95 ? 14 : 0, 3, '#8a5a34', 80, '#c89a64')
    Kit.bubble(g, 66, 20, 'Ничья?', seg(t, 0.74, 0.82), true)
  },
}

/** An elbow on the table, with the right arm or with the left one. */
const WRESTLES = Kit.poseOf([14, -8, [-20, 30], [58, 148], [-14, -8], [20, 2]], 'wrestles')
const WITH_METAL = Kit.poseOf([-14, 8, [-58, -148], [20, -30], [-20, -2], [14, 8]], 'wrestles with the left')

/** The table between them; it breaks in two as `crack` runs from 0 to 1. */
function table(g: Kit.Context, crack: number): void {
  for (const side of [-1, 1] as const) halfTable(g, 160, 190 + 8 * crack, { rot: 0.16 * crack * side, flip: side < 0 })
}

const halfTable = Kit.prop((g) => {
  rect(g, '#3a2414', 110, 12, 14, 70)
  rect(g, '#6a4226', 0, 0, 232, 15)
  rect(g, '#a87044', 0, 0, 232, 4)
  for (const seam of [42, 96, 150, 204]) rect(g, '#4a2c16', seam, 5, 2, 10)
  rect(g, '#54341c', 0, 15, 232, 70)
  for (let board = 18; board < 232; board += 36) rect(g, '#3e2612', board, 16, 2, 66)
})

const [WOUND, UPPERCUT] = [Kit.mirrored('poise'), Kit.mirrored('lift')]

/** In the ring, where the last vegetable learns of his uppercut. */
Kit.ENDINGS.bloklovar = {
  ground(S) {
    S.bg('under', S.T)
    Kit.ropes(S.g, 138)
  },
  pose: Kit.acts([0, WOUND], [0.4, UPPERCUT]),
  again: 1.8,
  flip: true,
  hands: [-1],
  wears: () => ({ mouth: 'open', mood: 'stern' }),
  before({ g, T }, t, _, { x, y }) {
    const off = seg(t, 0.4, 1.1)
    if (t < 0.4) Kit.smugCabbage(g, lerp(340, x + 36, seg(t, 0.1, 0.4)), 120, 3, 0.2 * sin(6 * T))
    else if (off < 1) Kit.smugCabbage(g, x + 20 + 60 * off, y - 20 - 90 * off, 3 - off, 9 * off)
    if (off > 0 && off < 0.5) {
      shine(g, x, y, 60 * (1 - off), '#ffd0a0', 0.9)
      Kit.star4(g, x, y, 40 * (1 - 2 * off), '#ffffff')
      Kit.shards(g, 2 * off, x, y, 14, 4, '#6ab84a', 80, '#a8e07a')
    }
  },
}

Kit.LINES.bloklovar = {
  cabbage: ['Блокловар', 'Раз. Два. Три. Просил же: без гарнира.'],
  arm: ['Рагепло', 'Сильнее! И, если можно, с хрустом!'],
}
Kit.QUOTES.bloklovar = 'Раз — гильдия. Два — обед. Салат вычеркнуть.'
