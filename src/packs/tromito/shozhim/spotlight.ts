// Shozhim takes a call from home, gets the pink costume over with, and is applauded against her wishes.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

/** A bar of the hero's own theme. */
const AM = 240 / 95

Kit.CUTS.shozhim = {
  brief: 'burst',
  beats: scene({
    call: `${AM}: 0.05 msg_in, 0.45 msg_in, 1.0 text`,
    moths: `${AM}: 0.1 sparkle, 0.9 sparkle, ${0.75 * AM} shield`,
    burst: `${AM}: 0.02 break, 0.08 ult, ${0.5 * AM} star5`,
    blush: `${AM}: 0.05 clap, 0.3 cheer, ${0.75 * AM} glint`,
  }),
}

const { ell, eOut, hx, lerp, path, poly, rgba, seg, shine, sm } = Kit
const { sin, cos, PI } = Math
const BAR = 240 / 95
const PINK = Kit.HER.shozhim

const inCloak = ({ look, lanternLook = look } = Kit.CHARS.shozhim): Kit.Look => lanternLook
/** Without the wand, which comes by itself. */
const emptyHanded = (hero: Kit.Look): Kit.Look => ({ acc: hero.acc?.filter((one) => !one.startsWith('heartwand')) })

function call(S: Kit.CineStage): void {
  const { g, t, T } = S
  const answered = seg(t, 0.85, 1.05)
  Kit.corridor(g, T)
  S.bust(inCloak(), 140, 250, 168, { v: { mood: answered > 0 ? 'flat' : 'gentle' } })
  if (answered < 1) {
    for (let i = 0; answered === 0 && i < 2; i++) {
      const k = (1.6 * t + i / 2) % 1
      Kit.arc(g, rgba('#ffffff', 0.8 * (1 - k)), 1.5, 258, 128, 14 + 26 * k, 14 + 26 * k)
    }
  }
  const shake = answered > 0 ? 0 : 1.5 * sin(60 * t)
  const [x, y] = [lerp(258, 206, answered) + shake, lerp(128, 164, answered)]
  Kit.hand(g, x + 4, y + 6, 1.1, 1, true, inCloak())
  Kit.phone(g, x, y, 1.7, lerp(0, -0.2, answered))
  // Whoever is on the line has much to say.
  for (let i = 0; t > 1.15 && i < 3; i++) {
    const k = (1.1 * T + i / 3) % 1
    path(g, rgba('#ffd0e8', sin(PI * k)), 1.5, [
      226 + 20 * k,
      150 - 10 * i,
      232 + 20 * k,
      146 - 10 * i,
      238 + 20 * k,
      151 - 10 * i,
    ])
  }
  Kit.vignette(g, 0.4)
}

function moths(S: Kit.CineStage): void {
  const { g, t, T } = S
  const closing = seg(t, 0.55 * BAR, 0.92 * BAR)
  Kit.corridor(g, T, PINK)
  Kit.flash(g, '#4a1440', 0.35)
  shine(g, 160, 140, 90 + 50 * closing, '#ff8ac8', 0.35 + 0.5 * closing)
  Kit.guest(S, inCloak(), 160, 0.66, { v: closing > 0.2 ? { closed: true } : undefined })
  for (let i = 0; i < 36; i++) {
    const k = (0.6 * t + hx(i, 1, 97)) % 1
    const angle = 2 * PI * hx(i, 2, 97) + 3 * k
    const r = 170 * (1 - k) ** 1.3 + 14
    const [x, y] = [160 + r * cos(angle), 130 + 0.8 * r * sin(angle)]
    const a = sin(PI * k)
    if (i % 5 === 0) Kit.heartAt(g, x, y, 9, a)
    else Kit.butterfly(g, x, y, 3.4, 16 * T + i, i % 2 ? '#ffe0f0' : '#ffb0d8', a)
  }
  const angle = 4 * t
  if (closing < 1) {
    g.globalAlpha = 1 - closing
    Kit.wand(g, 160 + 46 * cos(angle), 44 + 10 * sin(angle), 1.3, 0.3 * sin(angle))
    g.globalAlpha = 1
  }
  if (closing > 0) {
    const r = lerp(190, 104, eOut(closing))
    Kit.heartPath(g, 160, 128, r)
    g.fillStyle = rgba('#ff8ac8', 0.75 * closing)
    g.fill()
    g.strokeStyle = rgba('#fff0f8', closing)
    g.lineWidth = 4
    g.stroke()
    shine(g, 160, 120, 70 * closing, '#ffffff', closing)
  }
  Kit.vignette(g, 0.4)
}

function paintBurst(g: Kit.Context): void {
  Kit.wash(g, '#e0308c', '#8a1c78')
  Kit.lighter(g, () => Kit.glow(g, 160, 120, 170, '#ff9ad0', 0.6))
}

function burst(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const lift = 8 * eOut(seg(t, 0.1, 0.5))
  Kit.bgLayer(g, 'pink burst', paintBurst)
  Kit.lighter(g, () => {
    for (let i = 0; i < 14; i++) {
      const angle = (2 * PI * i) / 14 + 0.25 * T
      const to = (turn: number): number[] => [160 + 300 * cos(angle + turn), 120 + 300 * sin(angle + turn)]
      poly(g, rgba('#ffb0dc', 0.28), [160, 120, ...to(-0.1), ...to(0.1)])
    }
  })
  const k = seg(t, 0, 0.6)
  for (let i = 0; k < 1 && i < 24; i++) {
    const [angle, speed] = [2 * PI * hx(i, 1, 89), 30 + 170 * hx(i, 2, 89)]
    Kit.heartAt(g, 160 + speed * eOut(k) * cos(angle), 140 + speed * eOut(k) * sin(angle), 10 + 12 * hx(i, 3, 89), 1 - k * k)
  }
  const drawn = seg(t, 0.1, 0.9)
  for (let i = 0; i < 26 * drawn; i++) {
    const way = i / 26
    const fade = 1 - seg(t, 0.7 + way, 1.2 + way)
    Kit.star4(g, lerp(-20, 330, way), 46 + 26 * sin(7 * way) + 3 * sin(9 * T + i), 3 + 3 * hx(i, 1, 5), rgba('#fff4c8', fade))
  }
  Kit.guest(S, hero, 152, 0.7, { v: emptyHanded(hero), hop: lift }, 230)
  const held = eOut(seg(t, 0.4, 0.8))
  g.globalAlpha = seg(t, 0.3, 0.6)
  ell(g, rgba('#6a0c58', 0.5), 229, lerp(124, 106, held), 36, 36)
  Kit.ring(g, '#ffe0a0', 2, 229, lerp(124, 106, held), 36)
  Kit.wand(g, 232, lerp(110, 92, held), 2, 0.25 + 0.06 * sin(3 * T))
  g.globalAlpha = 1
  // The pose that the job demands.
  const star = seg(t, 0.5 * BAR, 0.75 * BAR)
  if (star > 0) {
    shine(g, 232, 92, 70 * (1 - star) + 24, '#fff0a0', 0.8 * (1 - 0.6 * star))
    Kit.sparks(g, 232, 92, star, '#ffe080', 20, 31)
  }
  Kit.flash(g, '#ffffff', 0.9 * (1 - t / 0.3))
  Kit.vignette(g, 0.35, '#4a0840')
}

const paintedThumbUp = Kit.prop((g) => {
  poly(g, '#d84a90', [-12, 18, 12, 18, 16, 120, -16, 120])
  ell(g, '#ff9ad0', 0, 17, 15, 6)
  ell(g, '#ffd0e8', 0, 15, 14, 4)
  // The thumb stands on a fist whose four fingers are folded toward the viewer.
  for (const [col, more] of [
    ['#9a7a98', 1.4],
    ['#ffffff', 0],
  ] as const) {
    path(g, col, 8 + 2 * more, [-6, 2, -7, -10, -4, -21])
    ell(g, col, -4, -21, 4 + more, 4 + more)
    for (let i = 0; i < 4; i++) ell(g, col, 4, -5 + 5.2 * i, 9 + more, 3.2 + more)
    poly(g, col, [-11 - more, -4, 4, -8 - more, 4, 14 + more, -9 - more, 14 + more])
  }
  for (let i = 0; i < 3; i++) path(g, '#b898b4', 1, [0, -2.4 + 5.2 * i, 12, -2.4 + 5.2 * i])
  path(g, '#b898b4', 1, [0, -7, -1, 0, -5, 4])
})

/** A white glove with its thumb up. */
function thumbUp(g: Kit.Context, x: number, y: number): void {
  paintedThumbUp(g, x, y, { s: 1.5, rot: 0.08 })
}

function blush(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const red = seg(t, 0.2, 1)
  const cross = seg(t, 0.9, 1.1) - seg(t, 0.68 * BAR, 0.76 * BAR)
  const [x, y, size] = [136, 228, 172]
  Kit.stageFloor(g, T, 0.7)
  Kit.beam(g, 160, PINK, 1, 80)
  Kit.motes(g, 160, T, 0.8)
  Kit.closeUp(S, hero, x, y, size)
  for (const side of [-1, 1] as const) {
    const eye = Kit.bustAt(hero, x, y, size, side)
    ell(g, rgba('#ff4a80', 0.55 * red), eye.x + 2 * eye.u * side, eye.y + 6 * eye.u, 4.2 * eye.u, 1.8 * eye.u)
    for (let i = -1; i <= 1; i++) {
      const [left, top] = [eye.x + (2 * side + 1.7 * i) * eye.u, eye.y + 5 * eye.u]
      path(g, rgba('#d82060', 0.7 * red), 1, [left + eye.u, top, left, top + 2 * eye.u])
    }
  }
  Kit.anger(g, 208, 96, 1.8, cross)
  // Steam from both ears.
  for (let i = 0; red > 0.6 && i < 4; i++) {
    const k = (0.9 * T + i / 4) % 1
    ell(g, rgba('#ffe0ee', 0.5 * (1 - k)), x + (i % 2 ? 1 : -1) * (62 + 22 * k), 146 - 44 * k, 4 + 7 * k, 3 + 5 * k)
  }
  const up = sm(seg(t, 0.65 * BAR, 0.8 * BAR))
  if (up > 0) thumbUp(g, 262, lerp(280, 112, up))
  if (up === 1) Kit.spark(g, 262, 70, 22, '#fff0a0', 1 - seg(t, 0.8 * BAR, BAR))
  Kit.audience(g, T, 205)
  Kit.vignette(g, 0.35)
}

Kit.PAINTERS.shozhim = { call, moths, burst, blush }
Kit.CUT_LINES.shozhim = {
  call: 'Да, мам. Работаю. Да, в розовом.',
  moths: 'Слова превращения... Читайте сами.',
  burst: 'Любовь победит. Можно не хлопать.',
  blush: 'Хлопают. Я же просила.',
}
Kit.QUOTES.shozhim = 'Любовь победила. Смена до шести, потом я просто Шожим.'
