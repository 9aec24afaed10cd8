// Zyzeth on television: a hunter of caverns whom everybody adores, and who waits for one letter.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'
import { QUOTES } from '../../../draws/signal/quotes.ts'

const { caption, eOut, ell, hx, lerp, lighter, path, person, placed, poly, rect, rgba, ring, seg, addGlow, vgrad } = Kit
const { sin, floor } = Math

Kit.SHOWS.zyzeth = [
  { key: 'news', ch: '06', len: 2.6, light: '#9060ff', fx: { noise: 0.06, ghost: 0.22, chroma: 1, wobble: 0.4 }, paint: news },
  {
    key: 'fanclub',
    ch: 'AV',
    len: 2.8,
    light: '#ffb0a0',
    fx: { noise: 0.08, chroma: 1, wobble: 0.8, track: true },
    paint: fanclub,
  },
  { key: 'rental', ch: '21', len: 2.6, light: '#ffc060', fx: { noise: 0.05, chroma: 1, wobble: 0.3, hum: 1 }, paint: rental },
  { key: 'letter', ch: '', len: 3.4, light: '#ffb070', fx: { noise: 0.025, wobble: 0.15 }, paint: letter },
]

/** She cuts a rift over the city, live, and it closes. */
function news(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const [x, y] = [228, 112]
  const closed = seg(t, 1.3, 2.4)
  const r = 66 + 2 * sin(2.2 * t)
  const rim = r * (1 - 0.25 * closed)
  vgrad(g, 0, Kit.LH, [
    [0, '#160a26'],
    [0.55, '#4a2068'],
    [1, '#0c0812'],
  ])
  addGlow(g, x, y, 1.6 * r, '#a040ff', 0.4 * (1 - 0.7 * closed))
  ell(g, '#000000', x, y, rim, 0.9 * rim)
  for (let i = 0; i < 5; i++) {
    ring(g, rgba('#a040ff', 0.45 * (1 - closed)), 1, x, y, r * (0.25 + 0.14 * i + 0.04 * sin(3 * t + i)))
  }
  ring(g, rgba('#d080ff', 0.8 * (1 - 0.8 * closed)), 3, x, y, rim)
  bgLayer(g, 'channel zyzeth roofs', roofs)
  person(S, hero, 84, 166)
  const cut = seg(t, 1.05, 1.3)
  const left = 1 - seg(t, 1.3, 2)
  if (cut > 0 && left > 0) {
    const way = [104, 150, lerp(104, 312, cut), lerp(150, 50, cut)]
    lighter(g, () => path(g, rgba('#b8ecff', left), 6, way))
    addGlow(g, way[2], way[3], 26, '#9ad8ff', 0.7 * left)
    path(g, rgba('#ffffff', left), 2, way)
  }
  if (closed > 0) addGlow(g, x, y, 90, '#d8ecff', 0.5 * (1 - closed))
  rect(g, '#c81e28', 10, 10, 124, 20)
  ell(g, Kit.blink(t) ? '#ffffff' : '#ff9090', 21, 20, 4, 4)
  caption(g, 'ПРЯМОЙ ЭФИР', 30, 13, { size: 13, shadow: false })
  rect(g, '#14204a', 0, 182, Kit.LW, 30)
  rect(g, '#e8c040', 0, 182, 8, 30)
  caption(g, 'ОХОТНИЦА КАВЕРН В ДЕЛЕ', 16, 186, { size: 18 })
  const band = 'МАЙСКАЙЗО · КАВЕРНА В ДЕЛОВОМ КВАРТАЛЕ ЗАКРЫТА · ЗИЗЕТ ·'
  Kit.ticker(g, band, 212, 18, t, 70, '#e8e8f0', '#10142a')
}

function roofs(g: Context): void {
  Kit.skyline(g, 186, 11, '#0e0a16', rgba('#ffd890', 0.75))
  rect(g, '#1c1826', 30, 166, 100, 40)
  rect(g, '#4a4258', 30, 164, 100, 3)
}

const PENNANTS = ['#e8c040', '#3aa8a0', '#f4f0ea']
const FANS = [
  ['#3a2250', '#2a8a86'],
  ['#5a3420', '#8a3a5a'],
  ['#1c1a24', '#4a5aa0'],
]

/** Her fan club has found the best costume. Next to it stands she herself. */
function fanclub(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 3 * sin(2.3 * t), 2 * sin(1.7 * t + 1), () => {
    bgLayer(g, 'channel zyzeth fanclub', hall)
    caption(g, 'ФАН-КЛУБ ЗИЗЕТ', 129, 11, { size: 20, align: 'center', col: '#fff4f8', shadow: '#8a2a4a' })
    person(S, hero, 128, 168, 1.25)
    Kit.cosplayer(g, 200, 168, t)
    const asks = eOut(seg(t, 1.2, 1.4))
    if (asks > 0) caption(g, '?', 150, 58 - 6 * asks, { size: 24, col: rgba('#ffffff', asks) })
    for (let i = 0; i < 8; i++) {
      const [x, y] = [14 + 42 * i, 216 + 5 * (i % 2)]
      const [hair, shirt] = FANS[i % 3]
      const w = sin(6 * t + 1.7 * i)
      if (i % 3 !== 1) {
        path(g, '#f2cdb0', 4, [x + 8, y + 6, x + 14 + 6 * w, y - 26])
        const stick = rgba(i % 2 ? '#40f0e0' : '#ff70b0', 0.9)
        lighter(g, () => path(g, stick, 3, [x + 14 + 6 * w, y - 26, x + 17 + 9 * w, y - 42]))
      }
      Kit.fan(g, x, y, 1.3, hair, shirt, i % 2 === 0)
    }
    const shot = floor(1.3 * t)
    for (let i = 0; i < 3; i++) {
      if ((1.3 * t + 0.37 * i) % 1 < 0.08) addGlow(g, 40 + 240 * hx(i, shot, 5), 70 + 80 * hx(i, shot, 6), 50, '#ffffff', 0.8)
    }
  })
  caption(g, 'ДОСТОВЕРНЫЙ КОСПЛЕЙ!', 160, 176, { size: 19, align: 'center', col: '#ffe840' })
  Kit.playing(g)
  caption(g, `0:47:${12 + floor(t)}`, 308, 214, { align: 'right' })
}

function hall(g: Context): void {
  Kit.wash(g, '#6a4a5c', '#3a2834')
  rect(g, '#d0608a', 14, 6, 230, 30)
  rect(g, '#f098b8', 14, 6, 230, 3)
  path(g, '#2a1c24', 1, [0, 42, Kit.LW, 42])
  for (let i = 0; i < 18; i++) poly(g, PENNANTS[i % 3], [19 * i, 42, 19 * i + 12, 42, 19 * i + 6, 52])
  addGlow(g, 160, 110, 100, '#ffc890', 0.4)
  rect(g, '#8a5a3a', 30, 166, 260, 6)
  rect(g, '#4a2c20', 30, 172, 260, 20)
}

const SPINES = ['#c8303a', '#3a5ac8', '#e8c040', '#1c1a20', '#3a8a4a']

/** Tapes for the night: the men in the queue would like the same ones. */
function rental(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel zyzeth rental', shop)
  const neon = hx(floor(9 * t), 3, 5) > 0.86 ? 0.35 : 1
  addGlow(g, 116, 53, 90, '#ff5aa8', 0.3 * neon)
  caption(g, 'ВИДЕОПРОКАТ', 116, 42, { size: 22, align: 'center', col: '#ffb0d8', shadow: rgba('#ff3a90', 0.8), a: neon })
  person(S, hero, 160, 206, 0.95)
  placed(g, 176, 152, -0.2, 1, () => {
    rect(g, '#f4f4f0', -7, -9, 14, 18)
    rect(g, '#c8303a', -5, -6, 10, 6)
  })
  for (let i = 0; i < 3; i++) Kit.bruiser(g, 236 + 34 * i, 218, t, i, true)
  const comes = eOut(seg(t, 0.4, 2))
  Kit.bruiser(g, lerp(360, 338, comes), 218 - Math.round(Math.abs(sin(9 * t)) * (1 - comes) * 3), t, 3, true)
  rect(g, '#e8c040', 0, 222, Kit.LW, 18)
  caption(g, 'КАССЕТЫ НАПРОКАТ · ВСЮ НОЧЬ', 160, 224, { size: 14, align: 'center', col: '#1a1410', shadow: false })
  caption(g, 'РЕКЛАМА', 14, 10, { size: 12, col: '#c8c8d0' })
}

function shop(g: Context): void {
  Kit.wash(g, '#0a1024', '#1a2240')
  rect(g, '#4a4258', 0, 28, Kit.LW, 176)
  rect(g, '#100c14', 16, 36, 200, 34)
  rect(g, '#ffe0a0', 16, 80, 150, 96)
  for (let shelf = 0; shelf < 4; shelf++) {
    const y = 102 + 22 * shelf
    for (let i = 0; i < 24; i++) rect(g, SPINES[floor(5 * hx(i, shelf, 7))], 20 + 6 * i, y - 17, 4, 17)
    rect(g, '#6a4428', 16, y, 150, 2)
  }
  addGlow(g, 90, 128, 80, '#ffc060', 0.25)
  rect(g, '#5a3824', 176, 92, 36, 112)
  rect(g, '#ffe0a0', 182, 98, 24, 50)
  rect(g, '#5a5a64', 0, 204, Kit.LW, 36)
  addGlow(g, 200, 180, 130, '#ffc060', 0.28)
}

const FLOWERS: readonly (readonly [x: number, col: string])[] = [
  [108, '#f8f8fc'],
  [118, '#f2a0b8'],
  [126, '#f8f8fc'],
  [252, '#d86a8a'],
  [260, '#f8f8fc'],
]

/** Her letter home has come back once more; this time somebody reads over her shoulder. */
function letter({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel zyzeth letter', doorstep)
  addGlow(g, 45, 165, 50 * (0.85 + 0.1 * sin(7 * t) + 0.05 * sin(13.3 * t)), '#ffb860', 0.55)
  placed(g, 186, 168, -0.1, 1, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -45, -28, 94, 60)
    rect(g, '#f4ead0', -47, -30, 94, 60)
    path(g, '#c8b890', 2, [-47, -30, 0, 0, 47, -30])
    caption(g, 'Матушке', -36, 4, { size: 18, italic: true, bold: false, col: '#1a2a5a', shadow: false })
    // Large enough to be read on the tube.
    placed(g, 10, -17, 0.28, 1, () => {
      path(g, '#c8202a', 2, [-35, -9, 35, -9, 35, 9, -35, 9, -35, -10])
      caption(g, 'ВОЗВРАТ', 0, -6, { size: 13, align: 'center', col: '#c8202a', shadow: false })
    })
  })
  Kit.snowfall(g, t, 60, 7, { speed: 14, wind: -5 })
  Kit.foxfire(g, 160 + 6 * sin(1.1 * t), 112 + 4 * sin(2 * t), 1.1, t, seg(t, 1.4, 2.2))
}

function doorstep(g: Context): void {
  vgrad(g, 0, Kit.LH, [
    [0, '#1a2444'],
    [0.6, '#5a6a8a'],
    [1, '#a8b4c8'],
  ])
  for (let i = 0; i < 9; i++) {
    poly(g, '#26304a', [40 * i - 10, 120, 40 * i + 12, 60 + 30 * hx(i, 4, 3), 40 * i + 34, 120])
  }
  rect(g, '#26304a', 0, 118, Kit.LW, 20)
  rect(g, '#2c1c18', 96, 26, 128, 160)
  rect(g, '#6a4634', 100, 30, 120, 152)
  for (let i = 0; i < 5; i++) rect(g, '#3c261e', 130, 56 + 18 * i, 60, 3)
  rect(g, '#f4f8ff', 96, 22, 128, 7)
  for (let i = 0; i < 6; i++) ell(g, '#f4f8ff', 104 + 22 * i, 29, 7, i % 2 ? 5 : 3)
  rect(g, '#3a3440', 76, 180, 168, 24)
  rect(g, '#f4f8ff', 76, 178, 168, 5)
  rect(g, '#241c20', 34, 150, 22, 36)
  poly(g, '#241c20', [30, 150, 45, 140, 60, 150])
  rect(g, '#ffd890', 39, 158, 12, 14)
  for (const [x, col] of FLOWERS) {
    path(g, '#3a6a3a', 2, [x, 196, x + 2, 170])
    ell(g, col, x + 2, 168, 6, 5)
    ell(g, '#ffffff', x, 166, 2, 1.5)
  }
}

QUOTES.zyzeth = 'Зизет. Закрываю каверны и этот контракт. Следующая.'
