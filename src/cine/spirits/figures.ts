// The six spirits, each from back to front.
import {
  bend,
  bothSides,
  type Context,
  capsule,
  disc,
  ell,
  line,
  path,
  poly,
  rect,
  type SpinningStar,
  type SpiritOpts,
  TURN,
  turned,
} from './pen.ts'

const { sin, cos } = Math
const AMBER = '#ffd040'

/** A swordsman in a long black coat. */
export function pofleflyl(g: Context, { swing = 0, eye = AMBER }: SpiritOpts): void {
  const [coat, fold, lining, silver, steel, pale] = ['#0e0e14', '#3a3c50', '#a8141e', '#c8ccd4', '#8a8e9a', '#f0f0f4']
  bend(g, pale, 1.8, [1, -100, 46, -106, 18, -46, 44, -14])
  bothSides(g, () => {
    poly(g, lining, [0, -50, 9, -50, 24, -3, 12, -10, 0, -22])
    poly(g, coat, [5, -52, 11, -52, 19, -28, 27, 0, 19, -5, 13, -26])
    path(g, fold, 0.8, [11, -52, 19, -28, 27, 0])
    poly(g, '#1c1c28', [0.5, -48, 8, -48, 9, -26, 3.5, -26])
    poly(g, silver, [3, -26, 6.5, -31, 10, -26, 8.6, -5, 12, 0, 4, 0, 5, -6])
    poly(g, steel, [6.5, -31, 10, -26, 8.6, -5, 12, 0, 7.4, 0])
  })
  poly(g, coat, [-16, -80, -6, -82, 6, -82, 16, -80, 11, -66, 8, -46, -8, -46, -11, -66])
  for (const x of [-7, -2.4, 2.4, 7]) line(g, fold, 0.6, x, -80, 0.7 * x, -50)
  poly(g, silver, [-4, -52, 4, -52, 4.6, -47, 0, -43, -4.6, -47])
  for (let i = 0; i < 8; i++) rect(g, pale, 9.4 - 0.55 * i, -78 + 3.2 * i, 3, 1.7)
  bothSides(g, () => {
    poly(g, '#22222e', [3, -80, 11, -92, 12, -80])
    path(g, fold, 0.8, [11, -92, 12, -81, 17, -80])
  })
  poly(g, coat, [-11, -80, -17, -80, -22, -64, -22, -52, -16, -52, -14, -66])
  path(g, fold, 0.8, [-17, -80, -22, -64, -22, -52])
  poly(g, silver, [-23, -55, -15, -55, -16, -44, -19, -41, -22, -44])
  path(g, fold, 6.6, [14, -79, 20, -64, 11, -55])
  path(g, coat, 5.2, [14, -79, 20, -64, 11, -55])
  turned(g, 10, -54, 1.25 + swing, () => {
    rect(g, '#22222e', -1.2, -12, 2.4, 16)
    disc(g, silver, 0, 0, 3)
    rect(g, steel, -5, 3, 10, 2)
    poly(g, '#2a2a34', [-2.4, 5, 2.6, 5, 2.6, 69, -2.4, 62])
    line(g, pale, 1, 2.6, 5, 2.6, 69)
    for (let y = 12; y < 60; y += 8) poly(g, silver, [-2.4, y, -4.8, y + 1, -2.4, y + 4])
  })
  ell(g, silver, 0, -89, 5.2, 7.6)
  ell(g, '#ffffff', -1.8, -93, 1.4, 2.2)
  rect(g, coat, -5, -90.6, 10, 3.2)
  rect(g, lining, -3.8, -86, 7.6, 1.4)
  bothSides(g, () => {
    disc(g, eye, 2.3, -89, 1.1)
    poly(g, silver, [2, -94, 8, -104, 5.2, -90])
  })
}

/** A lean one in white, with a scarf. The stars that it holds, and those of its eyes, turn by themselves. */
export function saiplyrAtRest(g: Context, { t = 0, swing = 0 }: SpiritOpts): void {
  const [white, grey, red, green, spot, black] = ['#eceae4', '#a8a8ac', '#c8242e', '#6a7a4a', '#414d2c', '#16141c']
  const flutter = 4 * sin(9 * t)
  poly(g, red, [0, -87, 18, -92, 34, -88, 50 + flutter, -96, 44, -84, 52 - flutter, -76, 32, -79, 18, -83, 0, -80])
  poly(g, '#e8303a', [0, -87, 18, -92, 34, -88, 50 + flutter, -96, 35, -84, 18, -88])
  bothSides(g, () => {
    poly(g, white, [0, -52, 7, -52, 12, -34, 13, -20, 7, -20, 5, -34, 0, -44])
    poly(g, green, [5, -22, 15, -23, 14, -8, 20, -2, 8, -2])
    for (let i = 0; i < 3; i++) ell(g, spot, 9.4 + 2.6 * (i % 2), -18 + 6 * i, 2, 1.3)
    rect(g, black, 7.6, -2.4, 13, 2.4)
  })
  poly(g, white, [-10, -82, 10, -82, 6, -58, 7, -48, -7, -48, -6, -58])
  for (let i = 0; i < 4; i++) line(g, grey, 0.9, -5.6, -59 + 3 * i, 5.6, -59 + 3 * i)
  const arm = (): void => {
    path(g, white, 4.2, [11, -78, 21, -66, 27, -56])
    capsule(g, green, 5.6, 23.4, -62, 28, -54)
    disc(g, spot, 25, -60, 1.4)
  }
  g.scale(-1, 1)
  arm()
  g.scale(-1, 1)
  turned(g, 11, -78, -swing, () => {
    g.translate(-11, 78)
    arm()
  })
  poly(g, '#e8b820', [-24, -84, 24, -84, 0, -54])
  poly(g, '#b08410', [19, -84, 24, -84, 0, -54])
  poly(g, red, [-13, -80, 13, -80, 0, -62])
  bothSides(g, () => {
    for (let i = 0; i < 4; i++)
      poly(g, '#ffffff', [13 - 3 * i, -80 + 4.2 * i, 7.6 - 2.4 * i, -79 + 3.8 * i, 10.4 - 3 * i, -76.4 + 4.2 * i])
  })
  disc(g, '#5a5868', 0, -91, 7.6)
  disc(g, black, 0, -91, 7)
  bothSides(g, () => {
    disc(g, '#5a5868', 6.4, -101, 4.5)
    disc(g, black, 6.4, -101, 4)
    for (const y of [-102.6, -100]) rect(g, red, 3.2, y, 6.4, 1.1)
  })
}

/** Those on its left turn the other way. */
export function saiplyrStars({ t = 0, swing = 0, eye = AMBER }: SpiritOpts): readonly SpinningStar[] {
  const [x, y] = [20 * cos(swing) + 29 * sin(swing), 29 * cos(swing) - 20 * sin(swing)]
  return [
    { x: -31, y: -49, r: 8, rot: -10 * t, col: '#f0c020', hub: true },
    { x: 11 + x, y: y - 78, r: 8, rot: 10 * t, col: '#f0c020', hub: true },
    { x: -3, y: -91, r: 2.8, rot: -3 * t, col: eye },
    { x: 3, y: -91, r: 2.8, rot: 3 * t, col: eye },
  ]
}

export function paintStar(g: Context, { r, col, hub }: Omit<SpinningStar, 'x' | 'y' | 'rot'>): void {
  const n = 0.26 * r
  poly(g, col, [0, -r, n, -n, r, 0, n, n, 0, r, -n, n, -r, 0, -n, -n])
  if (hub) disc(g, '#a8a8ac', 0, 0, 1.8)
}

export function saiplyr(g: Context, o: SpiritOpts): void {
  saiplyrAtRest(g, o)
  for (const { x, y, rot, ...star } of saiplyrStars(o)) turned(g, x, y, rot, () => paintStar(g, star))
}

/** A fighter in yellow, whose glaive cuts at both ends. */
export function zoumen(g: Context, { t = 0, swing = 0, eye = '#3a5ad8' }: SpiritOpts): void {
  const [yellow, ochre, white, grey, black] = ['#f0c020', '#c08c14', '#f4f4f0', '#9a9eaa', '#16141c']
  const wave = 3 * sin(3 * t)
  poly(g, '#14201c', [-3, -96, 12, -95, 28, -84, 43, -66 + wave, 32, -66, 36, -42 - wave, 24, -52, 19, -34 + wave, 4, -64])
  poly(g, '#22302a', [2, -91, 13, -90, 33, -71 + wave, 24, -70, 28, -52 - wave, 8, -68])
  bothSides(g, () => {
    poly(g, yellow, [0.4, -54, 8.4, -54, 10, -40, 9.4, -29, 4.2, -29])
    poly(g, white, [3.6, -30, 10, -32, 10.4, -20, 9, -5, 12.6, 0, 5.4, 0, 5.6, -8])
    for (let i = 0; i < 5; i++) line(g, grey, 0.9, 4.6 + 0.2 * i, -26 + 4.4 * i, 10.2 - 0.25 * i, -26 + 4.4 * i)
    poly(g, black, [5, -58, 9, -58, 15, -41, 9, -44])
    for (const x of [0.4, 4.8]) poly(g, '#d0d4dc', [x, -56, x + 3.6, -56, x + 4.6, -46, x + 2.6, -43, x + 0.4, -46])
  })
  rect(g, grey, -7.6, -58.6, 15.2, 3)
  poly(g, yellow, [-3, -85, 3, -85, 10.6, -80, 8.4, -70, 5.4, -62, 7, -58, -7, -58, -5.4, -62, -8.4, -70, -10.6, -80])
  poly(g, ochre, [7, -82, 10.6, -80, 8.4, -70, 5.4, -62, 7, -58, 3, -58, 3, -64])
  line(g, black, 1.4, 0, -84, 0, -58)
  path(g, yellow, 3.8, [-9, -80, -15, -66, -16, -53])
  disc(g, white, -16, -51, 2.6)
  path(g, ochre, 3.8, [9, -80, 18, -69, 13, -61])
  turned(g, 12, -60, -0.55 + swing, () => {
    bothSides(g, () => rect(g, '#d8a820', 0, -0.9, 46, 1.8))
    for (const rot of [0, Math.PI]) {
      turned(g, 0, 0, rot, () => {
        poly(g, '#ff9a30', [41, -2.6, 50, -3, 57, -6, 62, -12, 60, -2, 53, 4, 44, 4])
        poly(g, '#ffe080', [45, -0.6, 53, -1.4, 59, -6, 57, -1, 52, 1.8])
      })
    }
  })
  disc(g, white, 12, -60, 2.6)
  ell(g, white, 0, -90, 5.6, 6.8)
  poly(g, white, [-5.5, -92, -5.6, -100, -2, -107, 9, -116, 5, -104, 5.5, -92])
  poly(g, black, [-5.4, -93, 5.4, -93, 4.6, -88, 0, -89, -4.6, -88])
  bothSides(g, () => ell(g, eye, 2.5, -90.6, 1.5, 1))
  ell(g, '#d8302a', 0, -85.6, 1.5, 0.7)
  disc(g, black, -3.2, -98, 1.1)
}

function blossom(g: Context, x: number, y: number, r: number): void {
  for (let i = 0; i < 5; i++) disc(g, '#d8243a', x + 0.6 * r * sin((TURN * i) / 5), y - 0.6 * r * cos((TURN * i) / 5), 0.5 * r)
  disc(g, AMBER, x, y, 0.3 * r)
}

/** A lady in red with wings of petals. */
export function refamai(g: Context, { t = 0, eye = AMBER }: SpiritOpts): void {
  const [red, deep, pale, dark] = ['#d8384a', '#c8243a', '#ffe4e4', '#3a1424']
  bothSides(g, () => {
    for (let i = 0; i < 9; i++) {
      const len = 46 + 8 * sin(1.3 * i) - (i > 5 ? 8 : 0)
      turned(g, 5, -68, 0.25 + 0.2 * i + 0.06 * sin(2.4 * t), () => {
        poly(g, i % 2 ? '#f08a90' : '#e8606a', [0, 0, -4.4, -0.66 * len, -3.4, 6 - len, 3.4, 6 - len, 4.4, -0.66 * len])
        poly(g, pale, [-3.4, 6 - len, -1.6, -len, 0, 1.6 - len, 1.6, -len, 3.4, 6 - len, 0, 9 - len])
        line(g, '#f0c050', 0.5, 0, -6, 0, 9 - len)
      })
    }
    blossom(g, 16, -66, 5.6)
  })
  bothSides(g, () => {
    poly(g, dark, [0.6, -48, 7, -48, 6.4, -32, 1.4, -32])
    poly(g, deep, [1, -33, 4, -36, 6.8, -33, 6, -20, 3, 0, 1.6, -20])
  })
  for (let i = -3; i < 3; i++)
    poly(g, i % 2 ? '#e4d4dc' : '#fff8f4', [
      1.7 * i,
      -58,
      1.7 * i + 1.7,
      -58,
      4.6 * i + 4.6,
      -43,
      4.8 * i + 2.4,
      -40,
      4.6 * i,
      -43,
    ])
  poly(g, dark, [-9.4, -80, 9.4, -80, 7.6, -69, 5.4, -58, -5.4, -58, -7.6, -69])
  poly(g, red, [-8.4, -79, 8.4, -79, 6.8, -69, 4.4, -58, -4.4, -58, -6.8, -69])
  poly(g, pale, [-1.6, -84, 1.6, -84, 3.8, -79, 0, -70, -3.8, -79])
  rect(g, AMBER, -5.4, -60, 10.8, 2.4)
  bothSides(g, () => {
    path(g, pale, 2.6, [9.6, -76, 12, -62, 20, -52])
    ell(g, pale, 21, -51, 2.4, 1.4, 0.6)
    disc(g, deep, 9.6, -77, 3.8)
  })
  ell(g, dark, 0, -89.6, 5.8, 6.6)
  ell(g, red, 0, -89.6, 5, 5.8)
  poly(g, red, [-4.4, -87, 4.4, -87, 0, -81])
  rect(g, dark, -5, -90.6, 10, 3)
  bothSides(g, () => ell(g, eye, 2.3, -89.1, 1.4, 0.8))
  poly(g, deep, [-2.2, -94, 0, -106, 2.2, -94])
  blossom(g, 5, -95, 3)
}

/** A giant who wears his bones outside. */
export function baibli(g: Context, { swing = 0, eye = AMBER }: SpiritOpts): void {
  const [body, lit, bone, red, hollow] = ['#3a3446', '#5e566e', '#ecebe4', '#c8242e', '#16121c']
  bothSides(g, () => {
    poly(g, body, [1, -48, 15, -48, 19, -26, 19, -4, 7, -4, 6, -26])
    poly(g, lit, [12, -48, 15, -48, 19, -26, 19, -4, 16.6, -4, 16.4, -26])
    capsule(g, bone, 3, 9, -41, 12, -27)
    capsule(g, bone, 2.8, 12.4, -22, 13, -9)
    ell(g, body, 14, -3, 9, 3.4)
  })
  rect(g, body, -15, -55, 30, 11)
  rect(g, '#9a96a4', -15, -50, 30, 2.4)
  ell(g, lit, 0, -69, 17, 16)
  ell(g, body, -1, -68, 15.6, 15)
  capsule(g, bone, 3, 0, -82, 0, -54)
  bothSides(g, () => {
    for (let i = 0; i < 4; i++)
      bend(g, bone, 1.8, [1, -77 + 5.4 * i, 6, -80 + 5.4 * i, 12 - i, -79 + 5 * i, 14 - 0.5 * i * i, -74 + 5 * i])
  })
  capsule(g, body, 10, -23, -70, -24, -42)
  capsule(g, bone, 2.6, -23.4, -66, -24, -55)
  rect(g, red, -29.4, -51, 11, 3)
  rect(g, '#3a6ac8', -29.4, -46, 11, 3)
  disc(g, bone, -23, -34, 6.4)
  for (const x of [-26, -23, -20]) line(g, lit, 0.6, x, -34, x, -29)
  bothSides(g, () => {
    disc(g, lit, 22, -76, 9)
    disc(g, body, 21.4, -75, 7.8)
    for (const [x, y] of [
      [18, -83],
      [25, -82],
      [29.4, -76],
    ])
      disc(g, bone, x, y, 2.4)
  })
  turned(g, 22, -68, -0.25 + swing, () => {
    capsule(g, body, 10, 0, 0, 3, 22)
    rect(g, red, -3.4, 14, 11, 3)
    capsule(g, bone, 2.6, 0, 1, 1.4, 10)
    poly(g, '#e8b820', [6, 32, 10, 12, 6, 13, 15, -2, 11, -2, 27, -16, 20, -5, 25, -5, 16, 8, 21, 8])
    path(g, '#fff0a0', 1.2, [8, 24, 14, 10, 11, 10, 20, -3.4, 16.6, -3.4, 24, -13])
    disc(g, bone, 5, 27, 6.4)
  })
  ell(g, bone, 0, -91, 6, 6.2)
  rect(g, '#c8c6bc', -4, -87, 8, 5)
  bothSides(g, () => {
    ell(g, hollow, 2.6, -91.4, 2, 2.1)
    disc(g, eye, 2.6, -91.2, 0.9)
  })
  poly(g, hollow, [0, -89.4, 1, -87.2, -1, -87.2])
  rect(g, hollow, -3.6, -86.2, 7.2, 2.8)
  for (let i = 0; i < 4; i++) rect(g, bone, -3.3 + 1.75 * i, -86.2, 1.35, 2.4)
}

/** One in a gown, who listens with a dish. */
export function lanux(g: Context, { t = 0, eye = '#ffd850' }: SpiritOpts): void {
  const [gold, black, rim, red] = ['#d8b050', '#16121c', '#6a5878', '#d8304a']
  line(g, gold, 1.2, 26, -2, -24, -112)
  poly(
    g,
    '#e8e0c8',
    [-8, -73, 8, -73, 6.6, -64, 4.4, -55, 10, -38, 17, -14, 36, 0, -19, 0, -14, -18, -9, -40, -4.4, -55, -6.6, -64],
  )
  poly(g, '#bcb094', [4, -73, 8, -73, 6.6, -64, 4.4, -55, 10, -38, 17, -14, 36, 0, 12, 0, 7, -30, 2, -55])
  poly(g, '#fff8e8', [-4, -54, -8, -38, -16, 0, -10, 0])
  for (const x of [-1, 0, 1]) line(g, '#ffffff', 0.6, 2 * x, -70, 6 * x, 0)
  for (const [col, w] of [
    [rim, 3.8],
    [black, 2.6],
  ] as const) {
    path(g, col, w, [-7.4, -72, -16, -61, -6.4, -53])
    path(g, col, w, [7.4, -72, 17, -70, 12.6, -82.6])
    ell(g, col, 0, -80, 3.2 + w / 2, 4.4 + w / 2)
    disc(g, col, 12.6, -82.6, 0.7 * w)
  }
  line(g, gold, 3.4, -10, -56, -8, -54.4)
  rect(g, gold, -4.8, -83.4, 9.6, 2)
  disc(g, red, 0, -82.4, 1.3)
  for (const x of [-1, 0, 1]) line(g, gold, 0.7, 2.4 * x, -85, -8 + 10 * x, -103 - 3.4 * x)
  turned(g, -8, -104, -0.35 + 0.08 * sin(1.5 * t), () => {
    ell(g, '#bcb094', 0, 1, 22, 6)
    ell(g, '#fffcf4', 0, 0, 22, 6)
    for (let i = 0; i < 6; i++) line(g, red, 0.6, 0, 0, 21 * cos((TURN * i) / 6), 5.6 * sin((TURN * i) / 6))
    disc(g, eye, 0, 0, 2.4)
  })
}
