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

const { ell, hx, lerp, path, poly, rect, seg, shine } = Kit
const { max, PI, round, sin } = Math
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
    Kit.actor(S, hero, 104 + 4 * drive, 232, 0.84, {
      v: { mouth: drive > 0.5 ? 'open' : undefined, mood: 'stern' },
      flip: true,
    })
    const hand = Kit.handAt(S.look(hero), 104 + 4 * drive, 232, 1.68, 1)
    const fist = { x: hand.x + lerp(8, 28, drive), y: hand.y - lerp(4, 14, drive) }
    if (drive > 0) path(g, '#5a5e6c', 11, [hand.x - 2, hand.y - 30, fist.x - 18, fist.y])
    Kit.gauntlet(g, fist.x, fist.y, 1.1, -0.1 * drive, 0.3 + 0.7 * drive)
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
    S.bust(hero, 58 + strain * sin(40 * T), 246, 138, { v: t > 0.4 ? { mouth: 'open', mood: 'stern' } : { mood: 'stern' } })
    S.bust('rageplo', 262 - strain * sin(43 * T), 246, 138, {
      v: { mouth: t > 0.45 ? 'open' : undefined, blush: true },
      flip: true,
    })
    table(g, crack)
    const [x, y] = [160 + 6 * sin(9 * T) * strain, 146 + 24 * crack]
    const elbow = 186 + 20 * crack
    forearm(g, [124, elbow, x - 4, y + 6], ['#3a3c48', '#5a5e6c', '#a8acb8'])
    ell(g, '#d8402a', (120 + x) / 2, (elbow + y + 6) / 2, 3, 3)
    forearm(g, [196, elbow, x + 4, y + 6], ['#7a3a18', '#d07a34', '#f2eef8'])
    ell(g, '#1a1a20', x, y, 14, 13)
    ell(g, '#6a6e7c', x - 3, y - 2, 10, 9)
    for (let finger = 0; finger < 4; finger++) ell(g, finger % 2 ? '#e8b894' : '#f6d0b0', x + 3, y - 7 + 5 * finger, 6, 2.6)
    shine(g, x, y, 20 + 4 * sin(12 * T), '#ff7a3a', 0.5 * (1 - crack))
    if (strain > 0.5) {
      Kit.sweat(g, T, 106, 150, 1, 1.3)
      Kit.puffs(g, T, x - 16, y - 12, 32, 0.6)
    }
    Kit.hearts(g, T, 222, 110, 70, 4, 60, seg(t, 0.45, 0.55), 6)
    if (crack > 0 && crack < 1) Kit.flash(g, '#fff0d0', 0.5 * (1 - crack))
    Kit.shards(g, seg(t, 0.66, 0.95), 160, 192, crack > 0 && t < 0.95 ? 14 : 0, 3, '#8a5a34', 80, '#c89a64')
    Kit.bubble(g, 76, 84, 'Ничья?', seg(t, 0.74, 0.82), true)
  },
}

function forearm(g: Kit.Context, joints: readonly number[], [edge, skin, gleam]: readonly [string, string, string]): void {
  path(g, edge, 17, joints)
  path(g, skin, 14, joints)
  path(g, gleam, 2, [joints[0] - 3, joints[1], joints[2] - 3, joints[3]])
}

/** The table between them; it breaks in two as `crack` runs from 0 to 1. */
function table(g: Kit.Context, crack: number): void {
  const [wood, light, leg] = ['#5a3a20', '#8a5a34', '#3a2414']
  for (const x of [116, 196]) rect(g, leg, x, 196, 8, 44)
  for (const side of [-1, 1]) {
    Kit.placed(g, 160 + 30 * side, 188, 0.3 * crack * side, 1, () => {
      const jag = 5 * crack
      g.scale(side, 1)
      poly(g, wood, [-30, 0, 32, 0, 32, 14, -30 + jag, 14, -30 - jag, 10, -30 + jag, 5])
      rect(g, light, -30, 0, 62, 3)
    })
  }
}

Kit.LINES.bloklovar = {
  cabbage: ['Блокловар', 'Раз. Два. Три. Просил же: без гарнира.'],
  arm: ['Рагепло', 'Сильнее! И, если можно, с хрустом!'],
}
Kit.QUOTES.bloklovar = 'Раз — гильдия. Два — обед. Салат вычеркнуть.'
