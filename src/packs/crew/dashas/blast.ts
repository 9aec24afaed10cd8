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

const { ell, eIn, eOut, hx, lerp, path, poly, rect, rgba, seg, shine } = Kit
const { cos, PI, sin } = Math
const WHITE = '#ffffff'
const ICE = '#bfe8ff'
/** Where they stand, above what is said. */
const FLOOR = 206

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
        Kit.star4(g, x, 250 * fall - 20, 3 + 2 * hx(i, 3, 112), i % 2 ? '#ffd8ec' : '#e8f8ff', wow * (1 - 0.5 * fall))
      }
    },
  }),

  photo(S, hero) {
    const { g, t, T } = S
    const pop = eOut(seg(t, 0.46, 0.54))
    const print = seg(t, 0.62, 0.74)
    Kit.guildBack(g, T)
    if (print === 0) {
      S.bust('pugrigre', 60, 240, 122, { v: { mood: 'smile' } })
      S.bust('grorax', 160, 240, 122, { v: t > 0.2 ? { mouth: 'open' } : undefined })
      S.bust('rageplo', 260, 240, 122, { flip: true, v: { ...Kit.unarmed({ look: S.look('rageplo') }), blush: true } })
      if (pop > 0) S.bust('zibek', 160, lerp(430, 240, pop), 190, { v: { mouth: 'open', mood: 'smile' } })
      Kit.brackets(g, 160, 112, 136, 88, rgba(WHITE, 0.85), 16)
      rect(g, rgba(WHITE, 0.6), 154, 112, 12, 1)
      rect(g, rgba(WHITE, 0.6), 160, 106, 1, 12)
      if (sin(6 * T) > 0) ell(g, '#ff3a3a', 36, 36, 3, 3)
      const left = t < 0.12 || t >= 0.54 ? '' : t < 0.26 ? '3' : t < 0.4 ? '2' : '1'
      if (left) Kit.shout(g, left, 160, 62, 40, WHITE, 1, 'rgba(0, 0, 0, 0.5)')
    } else {
      S.bust('pugrigre', 52, 240, 122, { v: { mouth: 'open' } })
      if (t < 0.7) S.bust('zibek', 262, 240, 122, { flip: true, v: { mood: 'smile' } })
      snapshot(S, 154, lerp(-80, 104, eOut(print)), lerp(-0.6, -0.08, print), 'zibek', 150)
      const storm = eOut(seg(t, 0.7, 0.8))
      const x = lerp(g._wide ? 440 : 400, 264, storm)
      S.bust(hero, x, 240, 128, { flip: true, v: { mouth: 'open', mood: 'stern' } })
      Kit.anger(g, x - 40, 126, 3, storm)
    }
    if (t > 0.56) Kit.flash(g, WHITE, 1 - seg(t, 0.56, 0.64))
  },

  shogun(S, hero) {
    const { g, t, T } = S
    const [drawn, flight] = [seg(t, 0.12, 0.3), seg(t, 0.3, 0.38)]
    const grown = seg(t, 0.38, 0.55)
    const bowed = t >= 0.68
    const gone = seg(t, 0.84, 1)
    if (grown > 0 && grown < 0.3) Kit.shake(g, T, 4)
    snowfield(g)
    if (gone < 1) {
      g.save()
      g.globalAlpha *= 1 - gone
      glavrodun(g, 244 + 40 * gone, FLOOR, 0.96 + 0.18 * eOut(grown), T, grown)
      g.restore()
    }
    const run = eOut(seg(t, 0.55, 0.66))
    if (!bowed) {
      const v = { ...(t > 0.4 && ({ mouth: 'open' } as const)) }
      Kit.actor(S, hero, 84, FLOOR, 0.78, { v: { ...Kit.without({ look: hero }, 'camera'), ...v } })
      const hand = Kit.handAt(hero, 84, FLOOR, 1.56, 1)
      const grip = { x: hand.x + 8, y: hand.y - 6 }
      bow(g, grip, flight > 0 ? 0 : drawn)
      if (flight > 0 && flight < 1) {
        const x = lerp(grip.x, 230, eIn(flight))
        Kit.lighter(g, () => path(g, rgba(ICE, 0.9), 3, [x - 26, grip.y, x, grip.y]))
        shine(g, x, grip.y, 14, '#9ad8ff', 0.9)
      }
      if (grown > 0 && grown < 1) {
        Kit.shards(g, grown, 236, grip.y, 12, 5, ICE, 50)
        Kit.star4(g, 236, grip.y, 16 * (1 - grown), '#e8f8ff', 1 - grown)
      }
      if (run > 0) Kit.actor(S, 'pugrigre', lerp(-30, 34, run), FLOOR, 0.74, { v: { mouth: 'open' }, rot: 0.1 })
      if (grown === 1) Kit.shout(g, 'Поглощено!', 150, 40, 18, '#e8f8ff', 1, '#1a2a4a')
    } else {
      const hand = prostrate(S, hero, 58, FLOOR - 30, 0.86)
      prostrate(S, 'pugrigre', 4, FLOOR + 2, 0.9)
      // She bows, and still takes the picture.
      const click = seg(t, 0.78, 0.88)
      Kit.camera(g, hand.x + 4, hand.y - 9, -0.15, 0.9)
      if (click > 0 && click < 1) {
        shine(g, hand.x + 8, hand.y - 12, 70 * (1 - click), WHITE, 1 - click)
        Kit.star4(g, hand.x + 8, hand.y - 14, 22 * (1 - click), WHITE)
      }
      for (const [x, y] of [
        [70, FLOOR - 30],
        [20, FLOOR + 4],
      ])
        Kit.puffs(g, 0, x, y, 60, 1 - seg(t, 0.68, 0.78))
    }
    Kit.snowfall(g, T, 30, 62, { speed: 30, wind: 26, a: 0.8 })
    if (t > 0.76 && gone < 1) Kit.bubble(g, 196, 34, '…', seg(t, 0.76, 0.82) * (1 - gone))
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
      S.bust(who, 0, 60, size, { v: { mouth: 'open', mood: 'smile' } })
    })
  })
}

function snowfield(g: Kit.Context): void {
  Kit.vgrad(g, 0, 156, [
    [0, '#2a3450'],
    [0.6, '#6a7a98'],
    [1, '#a8b4c8'],
  ])
  poly(g, '#8a98b4', [0, 150, 60, 124, 110, 142, 170, 112, 230, 140, 280, 120, 320, 146, 320, 160, 0, 160])
  poly(g, '#dfe6f0', [0, 148, 120, 154, 320, 160, 320, 240, 0, 240])
  for (const [x, y, w] of [
    [40, 178, 60],
    [190, 170, 50],
    [270, 222, 70],
    [110, 230, 80],
  ])
    ell(g, '#c4d0e2', x, y, w, 3)
}

/** The samurai spirit of the snow, standing on the point; it glows as it eats what is shot at it. */
function glavrodun(g: Kit.Context, x: number, y: number, s: number, T: number, fed: number): void {
  const [plate, light, dark, gold] = ['#8a9abc', '#c8e0f8', '#5a6a8a', '#e8d070']
  ell(g, 'rgba(20, 30, 60, 0.25)', x, y, 44 * s, 6 * s)
  shine(g, x, y - 90 * s, 100 * s, '#9ad8ff', 0.5 * fed)
  Kit.pinned(g, x, y, s, 0, () => {
    for (const side of [-1, 1]) {
      rect(g, dark, 16 * side - 8, -50, 16, 48)
      rect(g, '#3a4868', 16 * side - 8, -8, 16, 8)
      rect(g, light, 16 * side - 5, -44, 3, 32)
    }
    // The long sword, held on its right.
    Kit.placed(g, 43, -78, 0.42, 1, () => {
      poly(g, '#e8f0ff', [-3, -6, -2, -88, 3, -98, 4, -6])
      path(g, WHITE, 1, [-2, -8, -1, -88])
      rect(g, gold, -8, -7, 16, 4)
      rect(g, '#2a2a3a', -2.5, -3, 5, 20)
    })
    poly(g, '#7a8aaa', [-26, -84, 26, -84, 36, -44, -36, -44])
    for (const [i, row] of [-76, -67, -58, -49].entries()) rect(g, '#a8c8e8', -27 - 2.2 * i, row, 54 + 4.4 * i, 2)
    for (const fold of [-14, 0, 14]) path(g, dark, 1, [0.8 * fold, -84, 1.2 * fold, -44])
    rect(g, plate, -22, -124, 44, 42)
    poly(g, '#9aaacc', [-22, -124, 0, -124, 0, -82, -22, -82])
    for (const row of [-112, -98]) rect(g, light, -22, row, 44, 2)
    rect(g, gold, -24, -86, 48, 4)
    for (const side of [-1, 1]) {
      rect(g, '#6a7a9a', 38 * side - 6, -108, 12, 32)
      ell(g, '#3a4868', 40 * side, -75, 7, 6)
      poly(g, '#a8b8d8', [16 * side, -126, 36 * side, -122, 48 * side, -104, 46 * side, -98, 22 * side, -104])
      path(g, light, 1.5, [18 * side, -119, 34 * side, -115, 44 * side, -102])
      path(g, light, 1, [20 * side, -112, 34 * side, -108, 40 * side, -100])
      poly(g, gold, [5 * side, -150, 11 * side, -154, 24 * side, -178, 15 * side, -148])
    }
    ell(g, '#a8b8d8', 0, -138, 18, 16)
    ell(g, light, -5, -145, 8, 6)
    poly(g, plate, [-25, -132, -20, -142, 20, -142, 25, -132, 20, -130, -20, -130])
    rect(g, '#141420', -11, -138, 22, 14)
    for (const eye of [-5, 5]) {
      poly(g, '#ff3a4a', [eye - 4, -134 - Math.sign(eye), eye + 4, -134 + Math.sign(eye), eye, -130])
      shine(g, eye, -132, 7 + 5 * fed, '#ff3a4a', 0.7)
    }
    ell(g, gold, 0, -148, 3.5, 3.5)
    for (let i = 0; i < 5; i++) ell(g, rgba(WHITE, 0.45), 20 * i - 40 + 4 * sin(2 * T + i), -2 - (i % 2), 22, 7)
  })
}

/** Held at the point, and drawn to the left. */
function bow(g: Kit.Context, { x, y }: Kit.Point, drawn: number): void {
  const [tipX, tipY] = [x + 24 * cos(1.2) - 22, 24 * sin(1.2)]
  const nock = tipX - 12 * drawn
  Kit.arc(g, '#7a2a5a', 5, x - 22, y, 24, 24, -1.2, 1.2)
  Kit.arc(g, '#f088c0', 3, x - 22, y, 24, 24, -1.2, 1.2)
  path(g, WHITE, 1, [tipX, y - tipY, nock, y, tipX, y + tipY])
  if (drawn === 0) return
  path(g, ICE, 2, [nock, y, nock + 32, y])
  poly(g, WHITE, [nock + 38, y, nock + 30, y - 3, nock + 30, y + 3])
  shine(g, nock + 36, y, 12 * drawn, '#9ad8ff', 0.8)
}

/** On knees and forehead before somebody on the right, the toes at the point. Tells where the hands are. */
function prostrate(S: Kit.CineStage, who: Kit.Look | string, x: number, y: number, s: number): Kit.Point {
  const { g } = S
  const { top = WHITE, lower = WHITE, shoes = WHITE, skin = WHITE } = S.look(who)
  const hip = { x: 23, y: -37 }
  const [turn, waist] = [PI / 2 + 0.22, 88]
  const hand = { x: 146, y: -3 }
  const limb = (col: string, w: number, points: number[]): void => {
    g.save()
    g.lineCap = 'round'
    g.lineJoin = 'round'
    path(g, '#1a1420', w + 2, points)
    path(g, col, w, points)
    g.restore()
  }
  Kit.pinned(g, x, y, s, 0, () => {
    ell(g, 'rgba(20, 30, 60, 0.25)', 66, 2, 82, 7)
    limb(shoes, 12, [0, -7, 26, -7])
    limb(lower, 18, [43, -10, hip.x, hip.y + 4])
    Kit.placed(g, hip.x - waist * sin(turn), hip.y + waist * cos(turn), turn, 1, () =>
      Kit.clip(g, -70, -210, 140, 216 - waist, () => S.fig(who, 0, 0, { k: 2, v: { closed: true } })),
    )
    limb(top, 10, [78, -17, 104, -3, hand.x - 12, hand.y])
    ell(g, '#1a1420', hand.x - 3, hand.y, 8, 6)
    ell(g, skin, hand.x - 3, hand.y, 7, 5)
  })
  return { x: x + s * hand.x, y: y + s * hand.y }
}

Kit.LINES.dashas = {
  photo: ['Дашас', 'Дубль пять! Теперь без богинь!'],
  shogun: ['Пугригре', 'Падай ниц! Это вам не фотозона!'],
}
Kit.QUOTES.dashas = 'Версия сорок пять: я всегда была в этой гильдии.'
