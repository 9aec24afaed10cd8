// Dashas wants one picture of everybody, gets one of a goddess, and feeds an arrow to somebody large.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.dashas = {
  rim: '#ffb0d8',
  brief: 'photo',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    photo: '1.2: 0.12 select, 0.26 select, 0.4 select, 0.5 whoosh, 0.56 glint, 0.66 text, 0.8 deny',
    shogun: '1.3: 0.14 step, 0.3 swing, 0.38 shield, 0.46 buff, 0.58 step, 0.66 hit, 0.86 cancel',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eIn, eOut, hx, lerp, path, poly, rect, rgba, seg, addGlow } = Kit
const { cos, PI, sin } = Math
const WHITE = '#ffffff'
const ICE = '#bfe8ff'

Kit.PAINTERS.dashas = {
  card: Kit.advCard({
    name: 'Дашас',
    cls: 'лучница',
    stats: [
      ['Сила', 0.36],
      ['Ловкость', 0.58],
      ['Магия', 0.52],
      ['Интеллект', 0.4],
    ],
    big: ['Оптимизм', '#ea6aa8', '#ffe0f0'],
    stamp: 'ПРОШЛОЕ: НЕ ПОМНЮ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 12; i++) {
        const fall = (0.35 * T + i / 12) % 1
        const x = 130 + 190 * hx(i, 2, 112) + 6 * sin(2 * T + i)
        Kit.star4(g, x, 250 * fall - 20, 2 + 2 * hx(i, 3, 112), i % 2 ? '#ffd8ec' : '#e8f8ff', wow * (1 - 0.5 * fall))
      }
    },
  }),

  photo(S, hero) {
    const { g, t, T } = S
    const pop = eOut(seg(t, 0.46, 0.54))
    const print = seg(t, 0.62, 0.74)
    Kit.guildBack(g, T)
    if (print === 0) {
      S.bust('pugrigre', 66, 240, 112)
      S.bust('grorax', 160, 240, 112, { v: t > 0.2 ? { mouth: 'open' } : undefined })
      S.bust('rageplo', 254, 240, 112, { flip: true, v: { blush: true } })
      if (pop > 0) S.bust('zibek', 160, lerp(320, 240, pop), 190, { v: { mouth: 'open' } })
      Kit.brackets(g, 160, 112, 136, 88, rgba(WHITE, 0.85), 16)
      rect(g, rgba(WHITE, 0.6), 154, 112, 12, 1)
      rect(g, rgba(WHITE, 0.6), 160, 106, 1, 12)
      if (sin(6 * T) > 0) ell(g, '#ff3a3a', 36, 36, 3, 3)
      const left = t < 0.12 || t >= 0.54 ? '' : t < 0.26 ? '3' : t < 0.4 ? '2' : '1'
      Kit.lettering(g, left, 162, 72, Kit.serif(28), rgba('#000000', 0.4))
      Kit.lettering(g, left, 160, 70, Kit.serif(28), WHITE)
    } else {
      S.bust('pugrigre', 66, 240, 112, { v: { mouth: 'open' } })
      S.bust('zibek', 254, 240, 112, { flip: true })
      snapshot(S, 160, lerp(-80, 104, eOut(print)), lerp(-0.6, -0.08, print), 'zibek', 150)
      const storm = seg(t, 0.7, 0.8)
      if (storm > 0) {
        const x = lerp(380, 262, eOut(storm))
        S.bust(hero, x, 240, 118, { flip: true, v: { mouth: 'open' } })
        Kit.anger(g, x - 20, 130, 1.2, storm)
      }
    }
    if (t > 0.56) Kit.flash(g, WHITE, 1 - seg(t, 0.56, 0.64))
  },

  shogun(S, hero) {
    const { g, t, T } = S
    const [drawn, flight] = [seg(t, 0.12, 0.3), seg(t, 0.3, 0.38)]
    const grown = seg(t, 0.38, 0.55)
    const gone = seg(t, 0.84, 1)
    if (grown > 0 && grown < 0.3) Kit.shake(g, T, 4)
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#2a3450'],
      [0.6, '#6a7a98'],
      [1, '#a8b4c8'],
    ])
    poly(g, '#dfe6f0', [0, 148, 320, 160, 320, Kit.LH, 0, Kit.LH])
    Kit.snowfall(g, T, 30, 62, { speed: 30, wind: 26, a: 0.8 })
    if (gone < 1) {
      g.save()
      g.globalAlpha *= 1 - gone
      glavrodun(g, 252 + 40 * gone, 228, 0.9 + 0.14 * eOut(grown), T, grown)
      g.restore()
    }
    if (t > 0.66) {
      S.fig('pugrigre', 20, 190, { k: 2, s: 0.6, rot: PI / 2 })
      S.fig(hero, 40, 208, { k: 2, s: 0.6, rot: PI / 2 })
      for (let i = 0; i < 3; i++) ell(g, rgba(ICE, 0.9), 150 + 10 * i, 166 - 6 * i, 1.6, 2.6)
    } else {
      Kit.actor(S, hero, 72, 232, 0.78)
      const hand = Kit.figAt(72, 232, 1.56, 36, 54)
      bow(g, hand.x + 2, hand.y - 6, flight > 0 ? 0 : drawn)
      const y = hand.y - 10
      if (flight > 0 && flight < 1) {
        const x = lerp(hand.x, 250, eIn(flight))
        Kit.lighter(g, () => path(g, rgba(ICE, 0.9), 3, [x - 22, y, x, y]))
        addGlow(g, x, y, 10, '#9ad8ff', 1)
      }
      if (grown > 0 && grown < 1) {
        Kit.shards(g, grown, 250, y, 12, 5, ICE, 40)
        Kit.star4(g, 250, y, 12 * (1 - grown), '#e8f8ff', 1 - grown)
      }
      const run = eOut(seg(t, 0.55, 0.66))
      if (run > 0) Kit.actor(S, 'pugrigre', lerp(-30, 40, run), 232, 0.74, { v: { mouth: 'open' } })
      if (grown === 1) Kit.shout(g, 'Поглощено!', 210, 76, 12, '#e8f8ff', 1, '#1a2a4a')
    }
    Kit.bubble(g, 206, 52, '…', seg(t, 0.76, 0.82) * (1 - gone))
  },
}

/** An instant photograph with its middle at the point; the face of `who` fills it. */
function snapshot(S: Kit.CineStage, x: number, y: number, angle: number, who: string, size: number): void {
  const { g } = S
  Kit.placed(g, x, y, angle, 1, () => {
    rect(g, 'rgba(0, 0, 0, 0.3)', -46, -50, 96, 112)
    rect(g, '#fbfaf6', -48, -54, 96, 112)
    Kit.clip(g, -42, -48, 84, 84, () => {
      Kit.vgrad(g, -48, 36, [
        [0, '#4a3020'],
        [1, '#2a1a10'],
      ])
      S.bust(who, 0, 60, size, { v: { mouth: 'open' } })
    })
  })
}

/** The samurai spirit of the snow, standing on the point; it glows as it eats what is shot at it. */
function glavrodun(g: Kit.Context, x: number, y: number, s: number, T: number, fed: number): void {
  const [plate, light, gold] = ['#8a9abc', '#c8e0f8', '#e8d070']
  addGlow(g, x, y - 90 * s, 90 * s, '#9ad8ff', 0.5 * fed)
  Kit.pinned(g, x, y, s, 0, () => {
    for (let i = 0; i < 5; i++) ell(g, rgba(WHITE, 0.35), 20 * i - 40 + 4 * sin(2 * T + i), -2, 22, 7)
    for (const side of [-1, 1]) rect(g, '#5a6a8a', 14 * side - 7, -50, 14, 50)
    poly(g, '#7a8aaa', [-26, -84, 26, -84, 34, -46, -34, -46])
    for (const [i, row] of [-78, -69, -60, -51].entries()) rect(g, '#a8c8e8', -27 - 2 * i, row, 54 + 4 * i, 2)
    for (const side of [-1, 1]) rect(g, '#6a7a9a', 34 * side - 6, -106, 12, 30)
    rect(g, plate, -22, -124, 44, 42)
    for (const row of [-112, -98]) rect(g, light, -22, row, 44, 2)
    for (const side of [-1, 1]) {
      poly(g, '#a8b8d8', [16 * side, -126, 36 * side, -122, 46 * side, -104, 22 * side, -106])
      poly(g, gold, [6 * side, -150, 12 * side, -152, 22 * side, -176, 14 * side, -146])
    }
    ell(g, '#a8b8d8', 0, -138, 17, 15)
    rect(g, plate, -22, -142, 44, 4)
    rect(g, '#141420', -10, -138, 20, 10)
    for (const eye of [-5, 5]) ell(g, '#ff3a4a', eye, -133, 2, 2)
    // The long sword, held on its right.
    Kit.placed(g, 34, -72, -0.9, 1, () => {
      rect(g, '#2a2a3a', -2, 0, 4, 18)
      rect(g, gold, -8, -3, 16, 4)
      poly(g, '#e8f0ff', [-3, -3, -3, -84, 0, -93, 3, -84, 3, -3])
      path(g, WHITE, 1, [-3, -3, -3, -84, 0, -93])
    })
  })
}

/** Its arc is around the point; `drawn` pulls its string. */
function bow(g: Kit.Context, x: number, y: number, drawn: number): void {
  const [tipX, tipY] = [x + 22 * cos(1.2), 22 * sin(1.2)]
  Kit.arc(g, '#d880b0', 2, x, y, 22, 22, -1.2, 1.2)
  path(g, WHITE, 1, [tipX, y - tipY, tipX - 10 * drawn, y, tipX, y + tipY])
}

Kit.LINES.dashas = {
  photo: ['Дашас', 'Дубль пять! Теперь без богинь!'],
  shogun: ['Пугригре', 'Падай ниц! Это вам не фотозона!'],
}
Kit.QUOTES.dashas = 'Версия сорок пять: я всегда была в этой гильдии.'
