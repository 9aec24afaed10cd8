// The player's own hero as a woman: she opens every bin, and she brought a bat.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.dyfyn = {
  rim: '#ffb070',
  brief: 'bat',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 break_obj',
    trash: '1.1: 0.05 door, 0.3 step, 0.56 chest, 0.72 glint',
    bat: '1: 0.2 swing, 0.3 crit, 0.88 glint',
    collar: '1.1: 0.1 door, 0.42 whoosh, 0.56 deny',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { ell, eOut, hx, lerp, rect, rgba, seg, shine } = Kit
const { PI, sin } = Math
const SLEEVE = ['#22305e', '#e8c040', '#f6dcc6'] as const

Kit.PAINTERS.dyfyn = {
  card: Kit.advCard({
    name: Kit.ownName('f', 'Дифин'),
    cls: 'бейсболистка?',
    stats: [
      ['Сила', 0.62],
      ['Ловкость', 0.58],
      ['Магия', 0.4],
      ['Интеллект', 0.5],
    ],
    big: ['Хаос', '#e85a3a', '#ffd8c0'],
    stamp: 'ОПАСНА',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 12; i++) {
        const fall = (0.8 * T + hx(i, 1, 55)) % 1
        Kit.pinned(g, 130 + 190 * hx(i, 2, 55), 250 * fall - 20, 1, 4 * T + i, () => {
          const a = wow * (1 - 0.5 * fall)
          if (i % 3) {
            rect(g, rgba('#d8d4c8', a), -5, -4, 10, 8)
            rect(g, rgba('#a8a498', a), -3, -1, 6, 1)
          } else {
            rect(g, rgba('#8a9098', a), -3, -5, 6, 10)
            rect(g, rgba('#c83030', a), -3, -2, 6, 4)
          }
        })
      }
    },
  }),

  trash(S, hero) {
    const { g, t, T } = S
    Kit.plainBack(g, T, true)
    if (t < 0.55) return headIn(S, hero, 160, 226, 1.7, 0)
    // She comes up with a purse that Pugrigre has lost.
    const up = eOut(seg(t, 0.55, 0.68))
    const y = lerp(290, 198, up)
    Kit.trashCan(g, 140, 292, 3.2, true)
    Kit.scraps(g, 140, 180, 10, 56, seg(t, 0.55, 0.95), 130, T)
    S.bust(hero, 140, y, 128)
    const hand = { x: 224, y: y - 76 }
    Kit.arm(g, [184, y + 8, 212, y - 26, hand.x, hand.y + 8], 16, SLEEVE)
    shine(g, hand.x, hand.y + 12, 34, '#fff0a0', 0.6 * up)
    purse(g, hand.x, hand.y + 2)
    Kit.star4(g, hand.x + 18, hand.y - 4, 6 + 3 * sin(12 * T), '#ffffff', up)
    Kit.trashCan(g, 140, 292, 3.2)
    Kit.bubble(g, 140, 32, 'Кошелёк Пугригре. Теперь мой.', seg(t, 0.72, 0.8), true)
  },

  bat(S, hero) {
    const { g, t, T } = S
    const [hit, flight] = [seg(t, 0.3, 0.38), seg(t, 0.38, 0.9)]
    if (hit > 0 && t < 0.5) Kit.shake(g, T, 4)
    Kit.plainBack(g, T, true)
    if (flight === 0) Kit.toad(g, 236, 216, 0.75, T, { gape: 0.6 })
    else if (flight < 0.95) {
      const [x, y] = [lerp(236, 262, flight), lerp(176, 34, flight)]
      Kit.placed(g, x, y, 12 * flight, lerp(1, 0.1, flight), () => Kit.toad(g, 0, 38, 0.75, T, { gape: 1, aloft: true }))
    }
    const twinkle = sin(PI * seg(t, 0.88, 1))
    shine(g, 262, 34, 18 * twinkle, '#fff0c0', 0.8)
    Kit.star4(g, 262, 34, 12 * twinkle, '#ffffff')
    const tilt = hit > 0 ? -0.08 : 0.06
    Kit.actor(S, hero, 112, 230, 0.86, { v: { mouth: t < 0.7 ? 'open' : undefined }, rot: tilt })
    const swing = eOut(seg(t, 0.2, 0.36))
    const angle = lerp(-2.4, 1.4, swing)
    const hand = Kit.handAt(S.look(hero), 112, 230, 1.72, 1)
    if (swing > 0 && swing < 1) Kit.smear(g, hand.x, hand.y, 62, -PI / 2 - 2.4, angle - PI / 2, 1)
    Kit.bat(g, hand.x, hand.y, angle, 1.5)
    if (hit > 0 && hit < 1) shine(g, 190, 160, 50, '#ffffff', 1 - hit)
    if (hit > 0) Kit.shout(g, 'БАМ!', 196, 96, 34, '#ffe060', 1 - seg(t, 0.52, 0.64))
  },

  collar(S, hero) {
    const { g, t, T } = S
    if (t > 0.42) return caught(S, hero)
    Kit.plainBack(g, T, true)
    headIn(S, hero, 76, 228, 1.4, 0)
    headIn(S, 'zibek', 244, 228, 1.4, 1.7)
    const walk = seg(t, 0, 0.35)
    Kit.actor(S, 'pugrigre', lerp(-30, 160, eOut(walk)), 230, 0.86, { v: { mouth: walk === 1 ? 'open' : undefined } })
  },
}

/** Pugrigre has them both by the collar, and not for the first time. */
function caught(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0.42, 0.54))
  const sway = 3 * sin(5 * T)
  Kit.plainBack(g, T)
  for (const x of [56, 264]) Kit.scraps(g, x, 200, 7, x, seg(t, 0.42, 0.92), 110, T)
  S.bust('pugrigre', 160, 240, 138, { v: { mood: 'stern' } })
  Kit.anger(g, 204, 112, 3, seg(t, 0.55, 0.65))
  for (const side of [-1, 1]) {
    const [x, y] = [160 + 104 * side, lerp(300, 222, up) + sway * side]
    Kit.trashCan(g, x, 290, 2.4, true)
    S.bust(side < 0 ? hero : 'zibek', x, y, 108, { v: side < 0 ? { mood: 'flat' } : { mouth: 'open' } })
    Kit.arm(g, [160 + 42 * side, 226, 160 + 54 * side, 208, x - 30 * side, y - 20], 13, ['#f0ece0', '#c8c0a8', '#f0cca8'])
    Kit.trashCan(g, x, 290, 2.4)
  }
}

/** Somebody looks for something at the very bottom of a bin that stands on the point. */
function headIn(S: Kit.CineStage, who: Kit.Look | string, x: number, y: number, s: number, phase: number): void {
  const { g, T } = S
  const rim = Kit.trashCan(g, x, y, s, true)
  g.save()
  g.beginPath()
  g.rect(-60, -40, 440, rim.y + 42)
  g.clip()
  const size = 0.6 * s
  const [kick, sway] = [0.1 * sin(12 * T + phase), 2 * sin(14 * T + phase)]
  S.fig(who, x + sway, rim.y - 0.36 * 192 * size, { k: 2, s: size, rot: PI + kick })
  g.restore()
  Kit.trashCan(g, x, y, s)
}

/** It hangs from the point. */
function purse(g: Kit.Context, x: number, y: number): void {
  Kit.pinned(g, x, y, 1.5, 0, () => {
    ell(g, '#12301a', 0, 10, 10, 9)
    ell(g, '#2f7438', 0, 10, 9, 8)
    ell(g, '#4a9a54', -3, 8, 3.5, 3.5)
    rect(g, '#1a4a20', -5, 0, 10, 3)
    ell(g, '#e8b030', 0, 11, 2.6, 2.6)
  })
}

Kit.LINES.dyfyn = {
  bat: ['', 'Великоват мяч.'],
  collar: ['Зибек', 'Это не урна! Это ящик для пожертвований!'],
}
Kit.QUOTES.dyfyn = 'Хорошая гильдия. Урн маловато.'
