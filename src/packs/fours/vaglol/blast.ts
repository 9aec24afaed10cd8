// Vaglol has never seen a red light from the front, and frees every kite that is held.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.vaglol = {
  rim: '#ffe070',
  brief: 'cart',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 whoosh',
    cart: '1.2: 0.08 whoosh, 0.3 step, 0.5 step, 0.66 hit, 0.7 crit, 0.84 heal',
    kite: '1.2: 0.12 whoosh, 0.36 glint, 0.55 swing, 0.58 crit, 0.72 hit, 0.86 confirm',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eIn, eOut, hx, kite, lerp, path, poly, rect, rgba, seg, addGlow } = Kit
const { abs, cos, PI, sin } = Math
const KITES = ['#d84a3a', '#e8b040', '#4a9ad8']
const ROPE = '#c8a870'
const STRAW = '#e0c870'

Kit.PAINTERS.vaglol = {
  card: Kit.advCard({
    name: 'Ваглол',
    cls: 'воздушный ас',
    stats: [
      ['Сила', 0.44],
      ['Ловкость', 0.72],
      ['Магия', 0.4],
      ['Интеллект', 0.58],
    ],
    big: ['Пилотаж', '#c89a3a', '#fff0c0'],
    stamp: 'НА КРАСНЫЙ: 6 РАЗ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 6; i++) {
        const fall = (0.35 * T + i / 6) % 1
        g.save()
        g.globalAlpha *= wow * (1 - 0.4 * fall)
        kite(g, 140 + 170 * hx(i, 2, 103), 250 * fall - 20, 0.9, KITES[i % 3], T, i)
        g.restore()
      }
    },
  }),

  cart(S, hero) {
    const { g, t, T } = S
    const bump = seg(t, 0.64, 0.8)
    const leap = sin(PI * bump)
    const hop = 26 * leap + 2 * abs(sin(24 * T))
    Kit.shake(g, T, bump > 0 && bump < 0.2 ? 4 : 1)
    Kit.plainBack(g, T)
    for (let i = 0; i < 8; i++) rect(g, '#8a6a40', rushing(50 * i, 420 * T, 380) - 30, 226, 26, 3)
    for (let i = 0; i < 10; i++)
      rect(g, rgba('#ffffff', 0.5), rushing(37 * i, 600 * T, 400) - 40, 60 + 120 * hx(i, 2, 104), 30, 1)
    rect(g, '#6a6a5a', 250 - ((420 * T) % 400), 214, 10, 8)
    const [cx, cy] = [170 + 400 * (1 - eOut(seg(t, 0, 0.25))), 214]
    ell(g, 'rgba(0, 0, 0, 0.25)', cx, 224, 60, 5)
    const rot = 0.25 * sin(14 * T) - 0.6 * bump
    S.fig('pugrigre', cx - 20, cy + 6 - 1.4 * hop, { k: 2, s: 0.55, rot, v: { mouth: 'open' } })
    S.fig(hero, cx + 30, cy + 6 - hop, { k: 2, s: 0.55, v: Kit.without({ look: hero }, 'longbow') })
    const head = cart(g, cx, cy, T, hop)
    path(g, '#3a2414', 1, [cx + 40, cy - 26 - hop, head.x, head.y])

    const [dx, dy] = [cx - 160, cy - 6 - 0.6 * hop - 30 * leap]
    path(g, ROPE, 1.4, [cx - 50, cy - 12 - hop, dx + 104, dy])
    const v = { blush: true, mouth: 'open', ...Kit.unarmed({ look: S.look('rageplo') }) } as const
    S.fig('rageplo', dx, dy, { k: 2, s: 0.6, rot: PI / 2 - 0.4 * leap, v })
    for (let i = 0; i < 5; i++) {
      const back = (2 * T + i / 5) % 1
      ell(g, rgba('#c8b090', 0.6 * (1 - back)), dx - 40 * back, dy - 12 * back, 5 + 8 * back, 3 + 4 * back)
    }
    if (t > 0.3) Kit.hearts(g, T, dx + 60, dy - 20, 40, 3, 40, 0.9)
  },

  kite(S, hero) {
    const { g, t, T } = S
    const lift = seg(t, 0.26, 0.55)
    const shot = seg(t, 0.55, 0.6)
    const fall = seg(t, 0.6, 0.72)
    if (fall === 1 && t < 0.76) Kit.shake(g, T, 4)
    Kit.plainBack(g, T)
    Kit.actor(S, hero, 64, 232, 0.78, { v: Kit.without({ look: hero }, 'longbow') })
    const { x: bx, y: by } = Kit.figAt(64, 232, 1.56, 36, 54)
    bow(g, bx, by, shot > 0 ? 0 : seg(t, 0.36, 0.55))
    const [kx, ky] = [200 + 10 * sin(2 * T) + 70 * lift, 60 - 20 * lift + 4 * sin(3 * T)]
    if (fall === 0) {
      haystack(g)
      const held = { x: lerp(170, 236, lift), y: 232 - 90 * eOut(lift) }
      if (lift === 0) ell(g, 'rgba(0, 0, 0, 0.3)', 170, 232, 16, 4)
      const v = lift > 0 ? ({ mouth: 'open' } as const) : undefined
      S.fig('zibek', held.x, held.y, { k: 2, s: 0.7, rot: 0.2 * sin(6 * T) * lift, v })
      const hand = Kit.figAt(held.x, held.y, 1.4, 36, 50)
      path(g, rgba('#ffffff', 0.8), 1, [hand.x, hand.y, kx, ky + 14])
      kite(g, kx, ky, 1.8, KITES[0], T, 0)
      if (shot > 0) {
        const way = eIn(shot)
        const tip = [lerp(bx, kx, way), lerp(by - 6, ky + 4, way)] as const
        Kit.lighter(g, () => path(g, rgba('#ffe080', 0.9), 3, [bx, by - 6, ...tip]))
        addGlow(g, ...tip, 12, '#ffd850', 0.9)
      }
      for (let i = 0; i < 3 && lift > 0; i++) ell(g, rgba('#bfe8ff', 0.8), held.x + 14 + 4 * i, held.y - 120 + 6 * i, 1.6, 2.4)
      return
    }
    const loose = seg(t, 0.6, 1)
    kite(g, kx + 120 * loose, ky - 60 * loose, 1.8, KITES[0], 6 * T, 0)
    const drop = eIn(fall)
    S.fig('zibek', 250, 60 + (lerp(142, 170, drop) - 60) * drop, { k: 2, s: 0.6, rot: PI })
    haystack(g)
    const landed = seg(t, 0.72, 0.95)
    for (let i = 0; i < 6 && landed > 0 && landed < 1; i++) {
      const side = i - 2.5
      const straw = [250 + 10 * side, 196 - 30 * landed, 252 + 14 * side, 190 - 40 * landed]
      path(g, rgba(STRAW, 1 - landed), 1, straw)
    }
    for (let i = 0; i < 3 && t > 0.8; i++) Kit.star4(g, 236 + 14 * i, 130 + 4 * sin(6 * T + i), 4, '#fff4b0')
  },
}

/** Where something is that the cart leaves behind, of what comes again after `round` pixels. */
const rushing = (from: number, way: number, round: number): number => (((from - way) % round) + round) % round

/** The racing cart and the beast before it. Tells where the reins end. */
function cart(g: Kit.Context, x: number, y: number, T: number, hop: number): Kit.Point {
  const hide = '#3a5a8a'
  Kit.placed(g, x + 96, y - 2 - hop, 0, 1.4, () => {
    for (const [i, leg] of [-14, -8, 8, 14].entries()) path(g, '#2a3a5a', 2, [leg, 4, leg + 6 * sin(30 * T + (i * PI) / 2), 14])
    ell(g, hide, 0, 0, 24, 9)
    ell(g, '#5a7aaa', -2, -3, 16, 4)
    ell(g, hide, 26, -8, 10, 7)
    rect(g, '#000000', 30, -11, 2, 2)
    poly(g, hide, [-22, -2, -22, 4, -50, 6 + 3 * sin(20 * T)])
  })
  rect(g, '#7a4a2a', x - 50, y - 26 - hop, 104, 22)
  rect(g, '#9a6a3a', x - 50, y - 26 - hop, 104, 3)
  rect(g, '#5a3420', x - 50, y - 6 - hop, 104, 3)
  for (const wheel of [-30, 34]) {
    Kit.placed(g, x + wheel, y - hop, -18 * T, 1, () => {
      ell(g, '#3a2414', 0, 0, 11, 11)
      ell(g, '#8a5a34', 0, 0, 8, 8)
      for (let k = 0; k < 4; k++) {
        const [spokeX, spokeY] = [8 * cos((k * PI) / 4), 8 * sin((k * PI) / 4)]
        path(g, '#3a2414', 1.4, [-spokeX, -spokeY, spokeX, spokeY])
      }
    })
  }
  return { x: x + 132, y: y - 13 - hop }
}

/** Held at the point; `drawn` pulls its string. */
function bow(g: Kit.Context, x: number, y: number, drawn: number): void {
  const [tipX, tipY] = [x + 2 + 24 * cos(1.2), 24 * sin(1.2)]
  Kit.arc(g, '#6a3a1a', 2, x + 2, y - 6, 24, 24, -1.2, 1.2)
  path(g, '#e8e0d0', 1, [tipX, y - 6 - tipY, x + 2 - 10 * drawn, y - 6, tipX, y - 6 + tipY])
}

function haystack(g: Kit.Context): void {
  ell(g, '#a88a3a', 250, 222, 52, 26)
  ell(g, '#c8a850', 250, 214, 46, 20)
  for (let i = 0; i < 7; i++) path(g, STRAW, 1, [214 + 11 * i, 206, 218 + 11 * i, 198])
}

Kit.LINES.vaglol = {
  cart: ['Рагепло', 'Превосходная дорога! Ещё одну кочку, прошу вас!'],
  kite: ['Ваглол', 'Змей свободен! А, и вы тоже.'],
}
Kit.QUOTES.vaglol = 'Права у меня отняли. Скорость забыли.'
