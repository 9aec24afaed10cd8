// Quadyk rescues whoever holds still, and believes whatever she is told.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.quadyk = {
  rim: '#ffd070',
  brief: 'toad',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
    toad: '1.2: 0.1 step, 0.3 step, 0.44 swing, 0.5 crit, 0.6 splash, 0.8 confirm',
    tale: '1.2: 0.1 text, 0.35 swing, 0.5 glint, 0.78 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, hx, lerp, poly, rect, rgba, seg, star4 } = Kit
const { abs, PI, sin } = Math
const SPARK = '#fff4b0'

Kit.PAINTERS.quadyk = {
  card: Kit.advCard({
    name: 'Квадик',
    cls: 'рыцарь-новобранец',
    stats: [
      ['Сила', 0.6],
      ['Ловкость', 0.58],
      ['Магия', 0.2],
      ['Интеллект', 0.38],
    ],
    big: ['Отзывчивость', '#e8b030', '#fff0b0'],
    stamp: 'ДОБРЫХ ДЕЛ: 1 ИЗ 1',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 9; i++) {
        const fall = (0.5 * T + i / 9) % 1
        const x = 140 + 170 * hx(i, 2, 97) + 8 * sin(2 * T + i)
        ell(g, rgba('#ffd8e8', wow * (1 - fall / 2)), x, 250 * fall - 20, 3, 2, T + i)
      }
    },
  }),

  toad(S, hero) {
    const { g, t, T } = S
    const hit = seg(t, 0.44, 0.5)
    const spit = seg(t, 0.55, 0.8)
    if (hit > 0 && hit < 1) Kit.shake(g, T, 5)
    Kit.plainBack(g, T, true)
    const swallowed = spit === 0
    Kit.toad(g, 236, 214 - (swallowed ? 4 * abs(sin(5 * T)) : 0), 0.95, T, {
      gape: swallowed ? 0.35 : 0.9,
      puff: swallowed ? 0.3 + 0.1 * sin(9 * T) : 0.6,
      legs: swallowed,
      slime: true,
    })
    for (let i = 0; i < 3 && !swallowed; i++) {
      const turn = 5 * T + (2 * PI * i) / 3
      star4(g, 196 + 30 * Math.cos(turn), 110 + 6 * sin(turn), 6, SPARK, 1 - spit / 2)
    }

    const x = lerp(-30, 112, eOut(seg(t, 0, 0.36)))
    const swing = eOut(seg(t, 0.36, 0.5))
    const hand = Kit.handAt(hero, x, 228, 1.6, 1)
    if (swing > 0 && swing < 1) Kit.smear(g, hand.x, hand.y, 70, -2.2, 3.4 * swing - 2.2, 0.9)
    Kit.actor(S, hero, x, 228, 0.8, { v: { ...Kit.unarmed({ look: hero }), ...(t > 0.36 && { mouth: 'open' }) } })
    sword(g, hand.x, hand.y, lerp(-1.2, 1.9, swing), 64)
    if (hit > 0 && hit < 1) star4(g, 180, 150, 30 * (1 - hit), '#ffffff')

    if (swallowed) return
    const [spatX, spatY] = [lerp(164, 60, spit), 226 - 70 * sin(PI * spit)]
    if (spit === 1) ell(g, 'rgba(0, 0, 0, 0.25)', 60, 226, 17, 3)
    S.fig('zibek', spatX, spatY, { k: 2, s: 0.7, rot: -2.6 * (1 - spit), v: { mouth: 'open' } })
    for (let i = 0; i < 6; i++) {
      const run = (1.4 * T + i / 6) % 1
      ell(g, rgba('#e8f0c8', 0.8 * (1 - run)), spatX - 12 + 5 * i, spatY - 40 + 40 * run, 2, 3)
    }
  },

  tale(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    S.bust('pugrigre', 64, 246, 132, { v: t > 0.3 ? { mouth: 'open' } : undefined })
    const charmed = t > 0.55 && ({ mouth: 'open', blush: true } as const)
    S.bust(hero, 256, 246, 132, { v: { ...Kit.unarmed({ look: hero }), ...charmed }, flip: true })
    const told = eOut(seg(t, 0.12, 0.3))
    if (told > 0) legend(S, told)
    for (let i = 0; i < 4 && t > 0.5; i++) {
      star4(g, 212 + 96 * hx(i, 3, 98), 118 + 34 * hx(i, 4, 98), 4 + 3 * abs(sin(8 * T + i)), SPARK)
    }
    const doubt = seg(t, 0.62, 0.72)
    if (doubt === 0) return
    S.bust('grorax', 160, 240, 96, { a: doubt, v: { mood: 'flat' } })
    Kit.bubble(g, 160, 116, '…', doubt)
  },
}

/** Her great sword, with fire along its middle. */
function sword(g: Kit.Context, x: number, y: number, angle: number, length: number): void {
  Kit.greatsword(g, x, y, angle, length)
  Kit.pinned(g, x, y, 1, angle, () => rect(g, '#ff8a2a', -1, 8 - length, 2, length - 14))
}

/** How he says it was; the cloud above them swells as `k` runs from 0 to 1. */
function legend(S: Kit.CineStage, k: number): void {
  const { g, t } = S
  const paper = '#f8f4ec'
  const swing = eOut(seg(t, 0.3, 0.45))
  for (const [x, y, r] of [
    [84, 106, 4],
    [94, 92, 6],
  ]) {
    ell(g, paper, x, y, r * k, 0.8 * r * k)
  }
  Kit.placed(g, 166, 62, 0, k, () => {
    for (const [x, y, r] of [
      [-50, 6, 32],
      [-18, -12, 40],
      [26, -8, 38],
      [56, 10, 30],
      [0, 18, 42],
    ]) {
      ell(g, paper, x, y, r, 0.8 * r)
    }
    ell(g, '#c8dce8', 2, 34, 62, 9)
    Kit.placed(g, swing === 1 ? 22 : 34, swing === 1 ? 30 : 35, swing === 1 ? PI / 2 : 0, 1, () => villain(g, swing < 1))
    if (swing === 1) head(g, 8, 32)
    S.fig('pugrigre', -26, 36, { k: 2, s: 0.36 })
    sword(g, -14, 4, lerp(-0.8, 1.2, swing), 30)
    if (swing > 0 && swing < 1) star4(g, 18, -2, 14, '#ffb040')
  })
}

/** A dark knight who stands on the origin. */
function villain(g: Kit.Context, whole: boolean): void {
  const [steel, dark, gleam] = ['#4a4a60', '#2a2a3a', '#8a8aa0']
  poly(g, '#8a1a2e', [-9, -32, 9, -32, 15, -6, 10, -3, 5, -6, 0, -3, -5, -6, -10, -3, -15, -6])
  for (const side of [-1, 1]) {
    rect(g, dark, side < 0 ? -7 : 2, -15, 5, 15)
    rect(g, gleam, side < 0 ? -7 : 2, -9, 5, 2)
    rect(g, steel, side < 0 ? -13 : 9, -28, 4, 14)
  }
  poly(g, steel, [-10, -33, 10, -33, 7, -13, -7, -13])
  poly(g, gleam, [-3, -31, 3, -31, 0, -20])
  for (const side of [-1, 1]) {
    ell(g, gleam, 11 * side, -32, 5, 4)
    poly(g, dark, [9 * side, -35, 15 * side, -42, 14 * side, -33])
  }
  if (whole) head(g, 0, -41)
}

const head = Kit.thing((g) => {
  Kit.pinned(g, 0, 0, 1, 0, () => {
    for (const side of [-1, 1]) poly(g, '#c8c8d8', [4 * side, -4, 12 * side, -12, 7 * side, 0])
    ell(g, '#2a2a3a', 0, 0, 7, 7)
    for (const eye of [-5, 2]) rect(g, '#ff3a3a', eye, -1, 3, 2)
  })
})

Kit.LINES.quadyk = {
  toad: ['Квадик', 'Верните даму! Доброе дело номер два!'],
  tale: ['Пугригре', 'И тут он упал на мой меч. Чисто случайно.'],
}
Kit.QUOTES.quadyk = 'Доброе дело номер три: вступить к вам. Вы ведь посчитаете?'
