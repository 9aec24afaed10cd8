// Pugrigre falls into the train without a ticket, steals the wrong thing, and gets the pass by sheer luck.
import { SERIF } from '../../../art/stage.ts'
import { inLang } from '../../../core/language.ts'
import { anger, bubble } from '../../../draws/blast/comic.ts'
import { stealBeat } from '../../../draws/blast/steal.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { BASELINE, CX, eIn, ell, eOut, hx, lerp, rgba, seg } = Kit
const { sin, cos, PI } = Math
const GOLD = '#ffd860'

function warmRoom({ g }: Kit.CineStage): void {
  Kit.wash(g, '#20100c', '#54301c')
  Kit.addGlow(g, 160, 90, 170, '#ffb060', 0.3)
}

const crash: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const fall = eIn(k / 0.45)
  const landed = seg(k, 0.45, 0.6)
  const y = lerp(-20, 200, fall) + (landed > 0 ? 2 : 0)
  Kit.zoom(g, 160, 150, 1.12, () => {
    S.bg('parlor', T, { moving: true })
    Kit.flash(g, '#000000', 0.25)
    Kit.shadow(g, 120, 200, 150 * fall)
    for (let i = 0; !landed && i < 6; i++) Kit.rect(g, rgba('#fff4e0', 0.6), 140 + 18 * i, y - 90 - 40 * hx(i, 1, 96), 1, 60)
    S.fig(P.look, 190, y, { k: 2, s: 0.8, rot: -2.5 * PI * fall, v: landed ? { closed: true } : undefined })
    if (!landed) return
    for (let i = 0; i < 8; i++)
      ell(
        g,
        rgba('#d8c8b0', 0.7 * (1 - landed)),
        120 + (i - 3.5) * (18 + 10 * landed),
        198 - 8 * landed,
        7 + 8 * landed,
        5 + 4 * landed,
      )
    for (let i = 0; i < 3; i++) Kit.star5(g, 52 + 16 * cos(6 * T + 2.1 * i), 170 + 5 * sin(6 * T + 2.1 * i), 4, T, GOLD)
  })
}

const ticketCheck: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const refused = k >= 0.68
  const boasting = k >= 0.4 && !refused
  warmRoom(S)
  S.bust('hidreskan', 74, BASELINE, 120, { flip: true })
  S.bust(P.look, k < 0.4 ? 238 : 234, BASELINE, 150, { v: refused ? { mouth: 'open' } : undefined })
  const x = lerp(Kit.across(g, 1) + 30, 136, eOut(seg(k, 0.1, 0.4)))
  Kit.card(g, P.look, x, 156, -0.08 + (boasting ? 0.02 * sin(50 * k) : 0), seg(k, 0.4, 0.7), T)
  for (let i = 0; boasting && i < 6; i++) Kit.star4(g, 136 + 42 * cos(i), 156 + 28 * sin(i), 3 + 2 * sin(20 * T + 2 * i), GOLD)
  bubble(g, 74, 70, inLang(refused ? 'Это не билет, пассажир!' : 'Ваш билет, пассажир?'))
  anger(g, 116, 104, 2, seg(k, 0.68, 0.78))
}

const theft: Kit.Shot = (S, P, k) => stealBeat(S, P.look, 0.8 * k)

const wrongThing: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const slide = eOut(seg(k, 0.1, 0.35))
  const rise = eOut(k / 0.3)
  const y = lerp(200, 150, rise)
  warmRoom(S)
  Kit.windowStars(g, T, -60, 36, 440, 56, 70, true)
  Kit.flash(g, '#140804', 0.45)
  S.bust('dashas', lerp(Kit.across(g, 0) - 70, 70, slide), BASELINE, 130, {
    flip: true,
    v: { mouth: 'open', blush: true },
  })
  if (slide > 0.9) anger(g, 118, 108, 2)
  S.bust(P.look, 244, BASELINE, 150, { v: { mouth: 'open' } })
  Kit.addGlow(g, 172, y, 44, '#ffffff', 0.5)
  Kit.camera(g, 172, y, 0.15 * sin(14 * k), 1.8)
  if (rise > 0.5) bubble(g, 172, 106, inLang('Это моя камера!'))
  Kit.fly(S, P, k, 0.5, 0.85, [300, -10], [236, 70], { lift: -20, s: 1.7, rot: 0.25 })
  if (k < 0.85) return
  const a = seg(k, 0.85, 0.95)
  Kit.twinkle(g, 236, 70, 16, 1 - seg(k, 0.85, 1))
  Kit.lettering(g, inLang('Удача!'), 205, 51, `bold 14px ${SERIF}`, rgba('#201004', a), 'left')
  Kit.lettering(g, inLang('Удача!'), 204, 50, `bold 14px ${SERIF}`, rgba(GOLD, a), 'left')
}

const windfall: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.2, () => {
    S.bg('parlor', T, { moving: true })
    Kit.flash(g, '#000000', 0.3)
    for (let i = 0; i < 12; i++) {
      const [x, y] = [Kit.across(g, (i + 0.5) / 12), Kit.LH * ((0.5 * T + hx(i, 2, 96)) % 1)]
      if (Math.abs(x - CX) < 36) continue
      const half = 1 + 3.5 * Math.abs(cos(5 * T + i))
      ell(g, '#b88420', x, y, half, 4.5)
      ell(g, GOLD, x - 0.3, y - 0.3, half - 0.8, 3.6)
    }
    Kit.stand(g, '#9affb0')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 1.1, rot: 0.3 })
  })
}

addEntrance('pugrigre', {
  d: 4.9,
  line: 'Билет сам упал. Чисто случайно. Камера тоже. А где у вас тут спят?',
  sfx: [
    [0.45, 'hit'],
    [1.28, 'deny'],
    [1.66, 'whoosh'],
    [2.75, 'shutter'],
    [3.45, 'ticket'],
    [3.6, 'coin'],
  ],
  act: Kit.shots([0.6, 1.6, 2.6, 3.6], [crash, ticketCheck, theft, wrongThing, windfall], [0.6, 3.6]),
})
