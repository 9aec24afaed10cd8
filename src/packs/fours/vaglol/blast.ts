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

const { ell, eIn, eOut, hx, kite, lerp, path, poly, rect, rgba, seg, shine } = Kit
const { abs, atan2, cos, PI, sin } = Math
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
    if (t > 0.84) return towed(S)
    road(g, t, T)
    const [cx, cy] = [170 + 400 * (1 - eOut(seg(t, 0, 0.25))), 192]

    const [dx, dy] = [cx - 168, cy + 4 - 0.6 * hop - 30 * leap]
    const tilt = PI / 2 - 0.4 * leap
    const waist = { x: dx + 56 * sin(tilt), y: dy - 56 * cos(tilt) }
    for (let i = 0; i < 5; i++) {
      const back = (2 * T + i / 5) % 1
      ell(g, rgba('#d8c4a0', 0.8 * (1 - back)), dx + 60 - 90 * back, cy + 8 - 14 * back, 5 + 10 * back, 3 + 6 * back)
    }
    ell(g, 'rgba(0, 0, 0, 0.25)', dx + 48, cy + 13, 46, 4)
    path(g, ROPE, 1.6, [cx - 50, cy - 12 - hop, waist.x, waist.y])
    S.fig('rageplo', dx, dy, {
      k: 2,
      s: 0.54,
      rot: tilt,
      v: { blush: true, mouth: 'open', mood: 'smile', ...plain(S.look('rageplo')) },
    })
    path(g, ROPE, 3, [waist.x - 1, waist.y - 9, waist.x + 1, waist.y + 9])
    if (t > 0.3) Kit.hearts(g, T, dx + 60, dy - 24, 44, 3, 44, 1, 4)

    ell(g, 'rgba(0, 0, 0, 0.3)', cx + 20, cy + 12, 90, 5)
    S.fig('pugrigre', cx - 22, cy - 5 - 1.4 * hop, {
      k: 2,
      s: 0.55,
      rot: 0.25 * sin(14 * T) - 0.6 * bump * (1 - bump),
      v: { mouth: 'open' },
    })
    S.fig(hero, cx + 24, cy - 6 - hop, { k: 2, s: 0.55, v: { ...Kit.without({ look: hero }, 'longbow'), mood: 'sly' } })
    const head = cart(g, cx, cy, T, hop)
    path(g, '#3a2414', 1, [cx + 36, cy - 30 - hop, lerp(cx + 36, head.x, 0.5), head.y - 4, head.x, head.y])
  },

  kite(S, hero) {
    const { g, t, T } = S
    const lift = seg(t, 0.26, 0.55)
    const shot = seg(t, 0.55, 0.6)
    const fall = seg(t, 0.6, 0.72)
    const loose = seg(t, 0.6, 1)
    if (fall === 1 && t < 0.76) Kit.shake(g, T, 4)
    Kit.plainBack(g, T)
    const up = eOut(lift)
    const flown = {
      x: 216 + 8 * sin(2 * T) + 50 * lift - 40 * loose,
      y: 64 - 30 * lift + (4 + 8 * loose) * sin(3 * T) - 4 * loose,
    }

    const held = { x: lerp(176, 228, lift), y: lerp(226, 168, up) }
    const sway = 0.2 * sin(6 * T) * lift
    if (fall === 0) {
      haystack(g)
      if (lift === 0) ell(g, 'rgba(0, 0, 0, 0.3)', held.x, held.y, 16, 4)
      const still = Kit.handAt(S.look('zibek'), 0, 0, 1.2, 1)
      const hand = {
        x: held.x + still.x * cos(sway) - still.y * sin(sway),
        y: held.y + still.x * sin(sway) + still.y * cos(sway),
      }
      path(g, '#ffffff', 1, [hand.x, hand.y, flown.x, flown.y + 18])
      S.fig('zibek', held.x, held.y, { k: 2, s: 0.6, rot: sway, v: lift > 0 ? { mouth: 'open' } : undefined })
      if (lift > 0) Kit.sweat(g, T, held.x + 22, held.y - 104, 1, 1.4)
    } else {
      // Head first; the hay hides all but her boots.
      const drop = eIn(fall)
      Kit.clip(g, 180, 0, 140, 204, () =>
        S.fig('zibek', lerp(held.x, 262, drop), lerp(50, 138, drop), {
          k: 2,
          s: 0.6,
          rot: PI + 0.12 * sin(12 * T) * (1 - loose),
        }),
      )
      haystack(g)
    }
    kite(g, flown.x, flown.y, 1.8, KITES[0], loose > 0 ? 3 * T : T, 0)

    Kit.actor(S, hero, 64, 232, 0.78, { v: { ...Kit.without({ look: hero }, 'longbow'), mood: shot > 0 ? 'sly' : 'serious' } })
    const wrist = Kit.handAt(hero, 64, 232, 1.56, 1)
    const grip = { x: wrist.x + 5, y: wrist.y - 4 }
    const aim = { x: flown.x - grip.x, y: flown.y + 16 - grip.y }
    bow(g, grip, shot > 0 ? -0.5 : atan2(aim.y, aim.x), shot > 0 ? 0 : seg(t, 0.36, 0.55))
    if (shot > 0 && shot < 1) {
      const way = eIn(shot)
      const tip = [grip.x + way * aim.x, grip.y + way * aim.y] as const
      Kit.lighter(g, () => path(g, rgba('#ffe080', 0.9), 3, [grip.x, grip.y, ...tip]))
      shine(g, ...tip, 16, '#ffd850', 0.9)
    }
    if (shot === 1 && loose < 0.3) Kit.star4(g, flown.x, flown.y + 18, 18 * (1 - loose / 0.3), '#ffffff')
    const landed = seg(t, 0.72, 0.95)
    for (let i = 0; i < 9 && landed > 0 && landed < 1; i++) {
      const side = i - 4
      const [x, y] = [262 + side * (5 + 12 * landed), 178 - 50 * landed * (1 + hx(i, 1, 3)) + 60 * landed * landed]
      path(g, rgba(STRAW, 1 - landed), 1.5, [x, y, x + 2 * side, y - 6])
    }
    for (let i = 0; i < 3 && t > 0.8; i++) {
      const turn = 5 * T + (2 * PI * i) / 3
      Kit.star4(g, 262 + 22 * cos(turn), 124 + 5 * sin(turn), 6, '#fff4b0')
    }
  },
}

/** The knight behind the cart, seen from near: she has never been happier. */
function towed(S: Kit.CineStage): void {
  const { g, t, T } = S
  const bounce = 7 * abs(sin(16 * T))
  rect(g, '#a88458', 0, 150, Kit.LW, 90)
  rect(g, '#c8a474', 0, 150, Kit.LW, 4)
  for (let i = 0; i < 12; i++) {
    const left = rushing(43 * i, 600 * T)
    rect(g, '#8a6a40', left, 162 + 9 * (i % 8), 60, 3)
    rect(g, rgba('#ffffff', 0.5), left, 20 + 120 * hx(i, 2, 107), 70, 2)
  }
  for (let i = 0; i < 8; i++) {
    const back = (1.6 * T + i / 8) % 1
    ell(g, rgba('#e0ccaa', 0.85 * (1 - back)), 130 - 190 * back, 214 - 50 * back * hx(i, 1, 8), 14 + 26 * back, 10 + 18 * back)
  }
  path(g, '#7a5a30', 7, [170, 214 - bounce, 390, 120])
  path(g, ROPE, 5, [170, 213 - bounce, 390, 119])
  Kit.placed(g, 132, 236 - bounce, 0.5 + 0.06 * sin(11 * T), 1, () => {
    S.bust('rageplo', 0, 20, 168, { v: { ...plain(S.look('rageplo')), blush: true, mouth: 'open', mood: 'smile' } })
  })
  path(g, ROPE, 6, [88, 226 - bounce, 140, 220 - bounce, 186, 206 - bounce])
  for (let i = 0; i < 7; i++) {
    const way = (1.8 * T + i / 7) % 1
    ell(g, i % 2 ? '#d8c09a' : '#c8ac84', 104 - 130 * way, 236 - 10 * hx(i, 2, 8), 20 + 12 * way, 14 + 10 * way)
  }
  Kit.hearts(g, T, 176, 110, 70, 4, 70, seg(t, 0.84, 0.9), 7)
}

/** Where something is that the cart leaves behind. */
const rushing = (from: number, way: number): number => ((((from - way) % 460) + 460) % 460) - 70

const plain = (look: Kit.Look): Kit.Look => Kit.unarmed({ look })

/** All that rushes by: the road, a light that was red, and the stone they hit. */
function road(g: Kit.Context, t: number, T: number): void {
  rect(g, '#a88458', 0, 180, Kit.LW, 36)
  rect(g, '#c8a474', 0, 180, Kit.LW, 2)
  rect(g, '#7a5a38', 0, 214, Kit.LW, 2)
  for (let i = 0; i < 9; i++) rect(g, '#8a6a40', rushing(51 * i, 420 * T), 207, 28, 3)
  for (let i = 0; i < 12; i++) rect(g, rgba('#ffffff', 0.5), rushing(37 * i, 600 * T), 50 + 120 * hx(i, 2, 104), 34, 1)
  const signal = 330 - 1100 * (t - 0.3)
  if (signal > -90 && signal < 400) {
    rect(g, '#4a4a54', signal - 2, 84, 4, 98)
    rect(g, '#2a2a32', signal - 9, 52, 18, 36)
    ell(g, '#ff3a2a', signal, 62, 6, 6)
    ell(g, '#1a3a1a', signal, 78, 6, 6)
    shine(g, signal, 62, 26, '#ff3a2a', 0.8)
  }
  const stone = 216 - 735 * (t - 0.66)
  if (stone > -80 && stone < 400) {
    ell(g, '#5a5a4c', stone, 201, 10, 6)
    ell(g, '#8a8a78', stone - 2, 199, 6, 3)
  }
}

/** The racing cart and the beast before it. Tells where the reins end. */
function cart(g: Kit.Context, x: number, y: number, T: number, hop: number): Kit.Point {
  const [hide, light, dark] = ['#3a5a8a', '#6a8aba', '#2a3a5a']
  path(g, '#5a3420', 3, [x + 50, y - 14 - hop, x + 84, y - 8 - hop])
  Kit.placed(g, x + 96, y - 2 - hop, 0, 1.4, () => {
    for (const [i, leg] of [-14, -8, 8, 14].entries()) {
      const foot = leg + 6 * sin(30 * T + (i * PI) / 2)
      path(g, dark, 3, [leg, 3, lerp(leg, foot, 0.5) + 2, 7, foot, 12])
    }
    poly(g, hide, [-20, -5, -20, 5, -46, 6 + 3 * sin(20 * T)])
    ell(g, hide, 0, 0, 24, 9)
    ell(g, light, -2, -3, 16, 4)
    for (let i = 0; i < 5; i++) poly(g, '#e8b040', [-16 + 7 * i, -7, -12 + 7 * i, -13, -9 + 7 * i, -8])
    poly(g, hide, [14, -6, 22, -14, 30, -8, 20, 4])
    ell(g, hide, 27, -9, 10, 6.5)
    ell(g, light, 31, -6.5, 6, 2.5)
    poly(g, '#e8b040', [19, -13, 14, -20, 24, -15])
    rect(g, '#ffffff', 28, -12, 4, 3)
    rect(g, '#101014', 30, -12, 2, 3)
    path(g, '#5a3420', 1.5, [20, -15, 24, -3])
  })
  const box = y - 26 - hop
  rect(g, '#7a4a2a', x - 50, box, 104, 22)
  for (const seam of [-24, 2, 28]) rect(g, '#5a3420', x + seam, box + 3, 1, 17)
  rect(g, '#9a6a3a', x - 52, box, 108, 3)
  rect(g, '#5a3420', x - 50, box + 20, 104, 3)
  for (const wheel of [-30, 34]) {
    Kit.placed(g, x + wheel, y - hop, 18 * T, 1, () => {
      ell(g, '#3a2414', 0, 0, 11, 11)
      ell(g, '#c89a60', 0, 0, 8, 8)
      for (let i = 0; i < 4; i++) {
        const [spokeX, spokeY] = [8 * cos((i * PI) / 4), 8 * sin((i * PI) / 4)]
        path(g, '#3a2414', 1.4, [-spokeX, -spokeY, spokeX, spokeY])
      }
      ell(g, '#e8b040', 0, 0, 2, 2)
    })
  }
  return { x: x + 132, y: y - 13 - hop }
}

/** Held at the point; `drawn` pulls its string. */
function bow(g: Kit.Context, { x, y }: Kit.Point, angle: number, drawn: number): void {
  Kit.placed(g, x, y, angle, 1, () => {
    Kit.arc(g, '#7a4420', 3, -14, 0, 16, 30, -1.3, 1.3)
    path(g, '#fff8e8', 1, [-10, -29, -10 - 14 * drawn, 0, -10, 29])
    if (drawn === 0) return
    rect(g, '#ffc838', -10 - 14 * drawn, -1, 30, 2)
    poly(g, '#fff0a0', [26 - 14 * drawn, 0, 18 - 14 * drawn, -4, 18 - 14 * drawn, 4])
  })
}

const paintedHaystack = Kit.thing((g) => {
  const [x, y] = [262, 234]
  for (let i = 0; i < 21; i++) {
    const angle = PI + (PI * i) / 20
    const [edgeX, edgeY] = [x + 54 * cos(angle), y + 54 * sin(angle)]
    path(g, i % 2 ? STRAW : '#a88a3a', 1.5, [edgeX, edgeY + 2, edgeX + 6 * cos(angle) + 6 * (hx(i, 4, 5) - 0.5), edgeY - 5])
  }
  Kit.clip(g, x - 60, y - 60, 120, 60, () => {
    ell(g, '#a88a3a', x, y, 56, 56)
    ell(g, '#c8a850', x - 5, y + 2, 46, 50)
  })
  for (let i = 0; i < 30; i++) {
    const [way, angle] = [46 * Math.sqrt(hx(i, 1, 5)), PI * (1 + hx(i, 2, 5))]
    const [left, top] = [x + way * cos(angle), y + way * sin(angle)]
    path(g, i % 3 ? STRAW : '#8a6e2a', 1, [left, top, left + 8 * (hx(i, 3, 5) - 0.5), top - 7])
  }
})

function haystack(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.25)', 262, 234, 62, 5)
  paintedHaystack(g, 0, 0)
}

Kit.LINES.vaglol = {
  cart: ['Рагепло', 'Превосходная дорога! Ещё одну кочку, прошу вас!'],
  kite: ['Ваглол', 'Змей свободен! А, и вы тоже.'],
}
Kit.QUOTES.vaglol = 'Права у меня отняли. Скорость забыли.'
