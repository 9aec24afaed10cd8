// Drahubrem finds everybody's weak point, and writes it down.
import { Gfx } from '../../../art/gfx.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.drahubrem = {
  rim: '#8ad0ff',
  brief: 'weak',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 text',
    report: '1.2: 0.12 text, 0.28 text, 0.44 text, 0.6 text, 0.85 deny',
    weak: '1.1: 0.05 tech, 0.25 debuff, 0.5 step, 0.62 crit, 0.66 break',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, lerp, poly, rect, rgba, seg } = Kit
const { floor, min, PI, round, sin } = Math
const BLUE = '#8ad0ff'

const FAILINGS = [
  ['zibek', 'Зибек', 'Должна всем.'],
  ['grorax', 'Гроракс', 'Один взрыв. Лежит.'],
  ['rageplo', 'Рагепло', 'Бьёт мимо. Довольна.'],
  ['pugrigre', 'Пугригре', 'Виновен. Случайно.'],
] as const

Kit.PAINTERS.drahubrem = {
  card: Kit.advCard({
    name: 'Драхубрем',
    cls: 'разведчица',
    stats: [
      ['Сила', 0.3],
      ['Ловкость', 0.62],
      ['Магия', 0.46],
      ['Интеллект', 0.7],
    ],
    big: ['Анализ', '#3a8ad8', '#d8f0ff'],
    stamp: 'СЕКРЕТНО',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 9; i++) {
        const fall = (0.6 * T + i / 9) % 1
        const a = wow * (1 - 0.6 * fall)
        Kit.placed(g, 140 + 170 * hx(i, 2, 38), 250 * fall - 20, 0.6 * sin(2 * T + i), 1, () => {
          rect(g, rgba('#f4f4f8', a), -7, -9, 14, 18)
          for (let row = 0; row < 4; row++) rect(g, rgba('#8a9ab0', a), -5, -6 + 4 * row, 10, 1)
        })
      }
    },
  }),

  report(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    Kit.placed(g, 150, 104, -0.02, 1, () => {
      rect(g, 'rgba(0, 0, 0, 0.35)', -102, -76, 208, 156)
      rect(g, '#f4f2ec', -104, -80, 208, 156)
      rect(g, '#3a5a8a', -104, -80, 208, 16)
      Kit.lettering(g, 'РАПОРТ: ОТРЯД ПУГРИГРЕ', -96, -68, `bold 9px ${Kit.SERIF}`, '#ffffff', 'left')
      for (const [i, row] of FAILINGS.entries()) failing(S, row, -58 + 34 * i, 0.12 + 0.16 * i)
    })
    Kit.actor(S, hero, 286, 230, 0.76)
    const hand = Kit.figAt(286, 230, 1.52, 14, 50)
    const tip = 60 + 34 * min(3, floor(4 * seg(t, 0.12, 0.8)))
    Kit.line(g, '#3a3036', 2, hand.x, hand.y, 228, tip)
    Kit.addGlow(g, 228, tip, 6, BLUE, 0.8)
  },

  weak(S, hero) {
    const { g, t, T } = S
    const bare = seg(t, 0.2, 0.4)
    const hit = seg(t, 0.62, 0.75)
    if (hit > 0 && hit < 1) Kit.shake(g, T, 4)
    Kit.plainBack(g, T, true)
    Kit.toad(g, 236, 214, 0.8, T * (1 - bare), { gape: 0.3 })
    reticle(g, lerp(60, 26, eOut(seg(t, 0.02, 0.3))), bare)
    if (bare > 0) {
      frost(g, bare)
      rect(g, rgba('#1a2a4a', bare), 182, 96, 92, 16)
      Kit.lettering(g, 'ЗАЩИТА −40%', 188, 107, `bold 8px ${Kit.SERIF}`, rgba(BLUE, bare), 'left')
    }
    Kit.actor(S, hero, 52, 230, 0.76)
    const tablet = Kit.figAt(52, 230, 1.52, 36, 52)
    rect(g, '#2a2e38', round(tablet.x) - 7, round(tablet.y) - 5, 14, 10)
    rect(g, '#5ab0e8', round(tablet.x) - 5, round(tablet.y) - 3, 10, 6)
    knight(S, hit > 0)
    if (hit <= 0) return
    Kit.addGlow(g, 216, 170, 60, '#ffffff', 0.9 * (1 - hit))
    if (hit < 1) Kit.shards(g, hit, 216, 170, 16, 40, '#d8f4ff', 70)
    Kit.shout(g, 'ПОПАДАНИЕ!', 120, 70, 16, '#ffd870', seg(t, 0.68, 0.78))
    Kit.bubble(g, 170, 22, 'Я попала?!', seg(t, 0.8, 0.9), true)
  },
}

/** A row of the report, from the second `at` on. */
function failing(S: Kit.CineStage, [who, name, fault]: (typeof FAILINGS)[number], y: number, at: number): void {
  const { g, t } = S
  const a = seg(t, at, at + 0.12)
  if (a <= 0) return
  g.globalAlpha = a
  rect(g, '#2a1c10', -96, y, 28, 28)
  Gfx.drawPortrait(g, S.look(who), -95, y + 1, 26)
  Kit.lettering(g, name, -60, y + 11, `bold 9px ${Kit.SERIF}`, '#2a3a5a', 'left')
  Kit.lettering(g, fault, -60, y + 24, `italic 9px ${Kit.SERIF}`, '#3a2410', 'left')
  rect(g, '#c83030', -60, y + 26, round(110 * seg(t, at + 0.08, at + 0.18)), 2)
  g.globalAlpha = 1
}

function reticle(g: Kit.Context, r: number, bare: number): void {
  Kit.lighter(g, () => {
    Kit.ring(g, rgba(BLUE, 0.9 * (1 - bare / 2)), 1, 226, 164, r)
    rect(g, rgba(BLUE, 0.9), 226 - r - 6, 164, 2 * r + 12, 1)
    rect(g, rgba(BLUE, 0.9), 226, 164 - r - 6, 1, 2 * r + 12)
  })
}

/** The toad's armour turns to ice. */
function frost(g: Kit.Context, k: number): void {
  Kit.addGlow(g, 232, 170, 70, '#a8e0ff', 0.5 * k)
  for (let i = 0; i < 9; i++) {
    const [x, y] = [186 + 90 * hx(i, 1, 39), 214 - 70 * hx(i, 2, 39)]
    poly(g, rgba('#d8f4ff', 0.85), [x - 4, y, x, y - (10 + 16 * hx(i, 3, 39)) * eOut(k), x + 4, y])
  }
}

/** She has never hit anything before. */
function knight(S: Kit.CineStage, landed: boolean): void {
  const { g, t } = S
  const x = lerp(-20, 150, eOut(seg(t, 0.45, 0.62)))
  const bare = Kit.without({ look: S.look('rageplo') }, 'sword')
  const v = landed ? { ...bare, mouth: 'open' as const, blush: true } : bare
  Kit.actor(S, 'rageplo', x, 230, 0.86, { v, rot: t > 0.45 && t < 0.62 ? 0.12 : 0 })
  const hand = Kit.figAt(x, 230, 1.72, 37, 56)
  const swing = lerp(-1.9, 1.4, eOut(seg(t, 0.55, 0.68)))
  if (t > 0.55 && t < 0.68) Kit.smear(g, hand.x, hand.y, 76, -PI / 2 - 1.9, swing - PI / 2, 1)
  Kit.greatsword(g, hand.x, hand.y, swing, 72)
}

Kit.LINES.drahubrem = {
  weak: ['Драхубрем', 'Параграф два: бить сюда.'],
}
Kit.QUOTES.drahubrem = 'Слабое место найдено у всех. Своё засекретила.'
