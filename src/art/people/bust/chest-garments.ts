// Sleeves, yokes, capes and other parts of the clothes that lie under the emblems of the bust.
import { dark, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Colour, Look } from '../look.ts'
import { isMale } from '../palette.ts'
import type { Piece } from '../piece.ts'
import { both, edged, line, lozenge, mirror, ribbon } from '../shapes.ts'

const GOLD = '#d8b050'

const MAN_ARM: Points = [0, 64, 0.5, 55, 6.5, 50.2, 12.6, 50, 14.4, 56, 14.8, 64]
const WOMAN_ARM: Points = [2, 64, 5, 55, 13, 51.4, 15, 56, 15.8, 64]

/** The upper arm from one line to another. */
function sleeve(p: Pen, look: Look, colour: Colour, side: -1 | 1, from: number, to = 64): void {
  const arm = isMale(look) ? MAN_ARM : WOMAN_ARM
  p.clipPoly(side < 0 ? arm : mirror(arm), () => {
    p.rect(colour, 0, from, 64, to - from)
    p.rect(dark(colour, 0.22), side < 0 ? 12.4 : 58, from, 6, to - from)
  })
}

const strip = (p: Pen, look: Look, colour: Colour, side: -1 | 1, y: number, h: number): void =>
  sleeve(p, look, colour, side, y, y + h)

const strips = (p: Pen, look: Look, colour: Colour, y: number, h: number): void => {
  strip(p, look, colour, -1, y, h)
  strip(p, look, colour, 1, y, h)
}

/** In painting order. */
export const GARMENT_PIECES: readonly Piece[] = [
  [
    'blackyoke',
    '#1e1c24',
    (p, colour) => {
      both([4.6, 56, 6.6, 51.4, 15, 50.2, 24.6, 48.8, 22, 54.6, 13, 57], (yoke, side) =>
        p.poly(side < 0 ? colour : dark(colour, 0.2), yoke),
      )
    },
  ],
  ['shirtsleeves', '#f2eee6', (p, colour, look) => strips(p, look, colour, 50, 14)],
  [
    'stripes',
    '#5aa87c',
    (p, colour, look) => {
      for (const y of [53, 56.4, 59.8]) {
        strips(p, look, colour, y, 1.4)
        p.rect(colour, 14, y, 36, 1.4)
      }
    },
  ],
  [
    'bibapron',
    '#2e9a5c',
    (p, colour) => {
      both([21.6, 48.6, 24.4, 48, 23.4, 56, 20.2, 56], (strap) => p.poly(dark(colour, 0.2), strap))
      p.poly(colour, [19, 54.6, 45, 54.6, 46.4, 64, 17.6, 64])
      p.rect(light(colour, 0.25), 19, 54.6, 26, 1)
      p.ell(GOLD, 22, 57, 1.1, 1.1)
    },
  ],
  [
    'vestv',
    '#8a5a3a',
    (p, colour) => {
      p.poly(dark(colour, 0.25), [23, 50, 41, 50, 38.4, 61, 32, 64, 25.6, 61])
      p.poly(colour, [24.2, 50.6, 39.8, 50.6, 37.4, 60.4, 32, 63, 26.6, 60.4])
      p.poly(light(colour, 0.18), [24.2, 50.6, 27.4, 50.6, 29.4, 61.6, 26.6, 60.4])
    },
  ],
  [
    'corset',
    '#5a3424',
    (p, colour) => {
      const body = [18.6, 64, 19.4, 60.4, 26, 59, 32, 61, 38, 59, 44.6, 60.4, 45.4, 64]
      p.poly(colour, body)
      ribbon(p, light(colour, 0.3), body.slice(2, -2), 0.9)
    },
  ],
  ['leotard', '#2a2630', (p, colour) => line(p, colour, [32, 52, 32, 64], 2.4)],
  [
    'laceband',
    '#f4f0f2',
    (p, colour) => {
      for (let i = 0; i < 9; i++) p.ell(colour, 17.6 + 3.6 * i, 52.4 + 0.8 * Math.cos(((i - 4) * Math.PI) / 6), 2, 1.5)
    },
  ],
  [
    'redpanels',
    '#b02a34',
    (p, colour) =>
      both([17, 51.6, 21.6, 50.6, 23, 64, 18, 64], (panel, side) => p.poly(side < 0 ? colour : dark(colour, 0.2), panel)),
  ],
  ['sleeve1', '#2a2a34', (p, colour, look) => sleeve(p, look, colour, -1, 50)],
  ['onesleeve', '#2a2a34', (p, colour, look) => sleeve(p, look, colour, 1, 50)],
  ['longglove1', '#2a2e30', (p, colour, look) => sleeve(p, look, colour, -1, 57.4)],
  ['opera1', '#1e1e26', (p, colour, look) => sleeve(p, look, colour, -1, 57)],
  ['whitesleeve', '#f4f4f8', (p, colour, look) => sleeve(p, look, colour, 1, 58)],
  [
    'ribbonwrap',
    '#c8303a',
    (p, colour, look) => {
      for (const y of [56.4, 59.4, 62.4]) strip(p, look, colour, 1, y, 1.2)
    },
  ],
  [
    'icegauntlet',
    '#8ac8f0',
    (p, colour, look) => {
      sleeve(p, look, colour, -1, 57)
      strip(p, look, '#62c4f4', -1, 55.6, 1.6)
      p.poly('#e4f8ff', [4, 63, 6.4, 57.4, 8.4, 62])
    },
  ],
  [
    'gauntlet',
    '#9aa0aa',
    (p, _colour, look) => {
      const steel = '#9aa0aa'
      sleeve(p, look, steel, 1, 56.6)
      strip(p, look, light(steel, 0.4), 1, 56.6, 1)
      strip(p, look, dark(steel, 0.4), 1, 60.2, 0.8)
      p.ell(light(steel, 0.45), 54, 58.8, 1, 0.8)
    },
  ],
  ['mecharm', '#8a8e9a', mechanicalArm],
  ['rzarm', '#8a8e9a', mechanicalArm],
  ['prosthetic', '#8a8e9a', mechanicalArm],
  [
    'puff',
    '#f4f0f4',
    (p, colour) => {
      for (const x of [9, 55]) {
        p.ell(dark(colour, 0.2), x, 55.6, 8, 5.6)
        p.ell(colour, x - 0.4, 54.9, 7.2, 4.8)
        line(p, dark(colour, 0.14), [x - 3, 52, x - 3.6, 59], 0.8)
        line(p, dark(colour, 0.14), [x + 2, 51.4, x + 2.4, 59.4], 0.8)
      }
    },
  ],
  [
    'rolled',
    '#8a8890',
    (p, colour, look) => {
      for (const side of [-1, 1] as const) {
        strip(p, look, colour, side, 59.8, 3)
        strip(p, look, light(colour, 0.3), side, 59.8, 0.9)
      }
    },
  ],
  ['redcuff', '#a82a34', (p, colour, look) => strips(p, look, colour, 60.4, 2.6)],
  ['armband', '#c8303a', (p, colour, look) => strip(p, look, colour, -1, 56.8, 3.4)],
  ['armbandL', '#c8303a', (p, colour, look) => strip(p, look, colour, -1, 56.8, 3.4)],
  [
    'piping',
    '#e8c040',
    (p, colour) => {
      both([4.8, 55.4, 12.6, 51.4, 23.6, 49.4], (seam) => line(p, colour, seam, 0.9))
      both([14.6, 55, 15.8, 64], (seam) => line(p, colour, seam, 0.9))
    },
  ],
  [
    'armorpad',
    '#d8b050',
    (p, colour) => {
      both([1.6, 57, 4, 52.4, 11, 49.8, 17.4, 50.6, 16, 55, 9, 57.6], (pad, side) => {
        p.poly('#1c1a22', pad)
        line(p, colour, side < 0 ? [2, 56.6, 4.4, 52.8, 11, 50.4] : [62, 56.6, 59.6, 52.8, 53, 50.4], 1.2)
      })
    },
  ],
  [
    'pauldron',
    '#9a9aa8',
    (p, colour) => {
      p.ell(dark(colour, 0.4), 8.4, 55, 8.6, 6.2, -0.2)
      p.ell(colour, 8.2, 54.2, 7.6, 5.2, -0.2)
      p.ell(light(colour, 0.45), 6.4, 51.8, 3.6, 1.6, -0.3)
      line(p, dark(colour, 0.3), [1.6, 58.4, 14.8, 56.6], 1)
    },
  ],
  [
    'dragonpad',
    '#2a8a9a',
    (p, colour) => {
      const pad = [46.6, 54.6, 48, 49.6, 55.4, 47.4, 62, 50, 64, 56, 57, 58.4]
      edged(p, colour, dark(colour, 0.35), pad, 0.9)
      for (const [x, y] of [
        [51, 52.4],
        [55.4, 51.4],
        [59.8, 53],
        [53.4, 55.6],
        [58, 55.8],
      ]) {
        p.ell(light(colour, 0.28), x!, y!, 1.6, 1.2)
      }
      p.poly('#f2f2f4', [50, 58, 61.4, 57.4, 59.6, 61.4, 56.4, 59.4, 53, 61.6])
    },
  ],
  [
    'claw',
    '#3a2a4a',
    (p, colour, look) => {
      p.poly('#a050e0', [5, 50, 8.4, 41.6, 10.4, 50])
      sleeve(p, look, colour, -1, 49)
      for (const x of [2.4, 6.4, 10.4]) p.poly(dark(colour, 0.35), [x - 1.6, 58, x + 2, 58, x + 0.6, 64])
    },
  ],
  ['shawl', '#c8a888', shoulderDrape],
  [
    'witchcape',
    '#26222c',
    (p, colour, look, { trim }) => {
      both([0, 64, 0.4, 55, 6.5, 50, 19, 47.6, 22.4, 49, 17, 54, 13.4, 64], (cape, side) => {
        p.poly(side < 0 ? colour : dark(colour, 0.16), cape)
        const edge = [22.4, 49, 17, 54, 13.4, 64]
        ribbon(p, look.capeTrim || trim, side < 0 ? edge : mirror(edge), -side * 1.2)
        const fold = [6, 64, 9, 56, 8, 64]
        p.poly(dark(colour, 0.3), side < 0 ? fold : mirror(fold))
      })
    },
  ],
  [
    'racape',
    '#f2f2f4',
    (p, colour) => {
      const cape = [0, 64, 0.4, 54.6, 7, 50, 18, 48.4, 16.6, 53, 12, 57.4, 10.4, 64]
      edged(p, colour, dark(colour, 0.3), cape, 0.8)
      line(p, light(colour, 0.12), [4, 62, 6.4, 55, 13, 51], 1)
    },
  ],
  [
    'mantle',
    '#5a3a2a',
    (p, colour) => {
      both([0, 64, 0.5, 55, 6.5, 50, 19, 48, 21, 51, 18, 64], (panel, side) =>
        p.poly(side < 0 ? colour : dark(colour, 0.18), panel),
      )
      p.ell(dark(GOLD, 0.3), 19.4, 51.6, 2, 2)
      p.ell(GOLD, 19.2, 51.3, 1.5, 1.5)
    },
  ],
  [
    'capelet',
    '#c8303a',
    (p, colour, look) => {
      const fur = look.capeletFur || '#f4f4f8'
      const cape = [0.6, 60, 2, 54, 8, 50, 20, 47.6, 44, 47.6, 56, 50, 62, 54, 63.4, 60, 48, 58.4, 32, 59.4, 16, 58.4]
      p.poly(colour, cape)
      p.clipPoly(cape, () => p.poly(dark(colour, 0.2), [48, 46, 64, 50, 64, 62, 50, 62]))
      for (let i = 0; i < 13; i++) {
        const x = 2 + 5 * i
        const y = 59.4 + 0.6 * Math.cos((i * Math.PI) / 3)
        p.ell(dark(fur, 0.14), x, y + 0.5, 3.2, 2.2)
        p.ell(fur, x, y, 3, 1.9)
      }
    },
  ],
  [
    'sheer',
    '#d8c8e8',
    (p, colour, _look, { skin }) => {
      p.poly(mix(colour, skin, 0.3), [29.4, 56, 34.6, 56, 38, 64, 26, 64])
      p.rect('#dcb75c', 28.8, 55.4, 6.4, 1.3)
    },
  ],
  [
    'backpack',
    '#7a5a3a',
    (p, colour) => {
      both([14.6, 51, 18.4, 50, 20.4, 64, 16.4, 64], (strap, side) => p.poly(side < 0 ? colour : dark(colour, 0.2), strap))
      for (const x of [16, 44.6]) p.rect('#c8ccd4', x, 57, 3.4, 1.8)
    },
  ],
  [
    'ropecoil',
    '#c8a068',
    (p, colour, look) => {
      for (const y of [56.4, 59.2]) {
        strip(p, look, dark(colour, 0.3), -1, y, 2.2)
        strip(p, look, colour, -1, y, 1.5)
      }
    },
  ],
  [
    'petalcuff',
    '#e8b0c0',
    (p, colour, _look, { top }) => {
      both([2.4, 57, 4.6, 52.4, 11, 49.8, 18, 50.4, 17, 56.4], (cap, side) => {
        for (const x of [4.6, 9.2, 13.8]) {
          const at = side < 0 ? x : 64 - x
          p.poly(dark(colour, 0.24), [at - 2.6, 55, at + 2.6, 55, at, 62])
          p.poly(colour, [at - 1.8, 55, at + 1.8, 55, at, 60.6])
        }
        p.poly(side < 0 ? top : dark(top, 0.22), cap)
        line(p, '#2a7a74', side < 0 ? [3, 55.4, 10, 53.4, 17.2, 54.4] : [61, 55.4, 54, 53.4, 46.8, 54.4], 1.5)
      })
    },
  ],
  [
    'crossbelt',
    '#5a3a24',
    (p, colour) => {
      p.poly(dark(colour, 0.25), [17.4, 51, 20.8, 50, 41, 64, 36.4, 64])
      p.poly(colour, [18.2, 50.8, 20.4, 50.1, 39.8, 64, 36.8, 64])
      p.rect(GOLD, 26.6, 56, 3, 2.8)
    },
  ],
  [
    'xstraps',
    '#2a2630',
    (p, colour) => {
      line(p, colour, [15, 57.6, 49, 59.4], 1.8)
      line(p, colour, [16, 63.4, 48, 60.6], 1.6)
      p.rect('#c8ccd4', 25, 56.8, 3, 2.6)
    },
  ],
  [
    'chestplate',
    '#c8d4e8',
    (p, colour) => {
      const plate = [22.6, 52, 32, 50.4, 41.4, 52, 40, 59, 32, 63.4, 24, 59]
      edged(p, colour, dark(colour, 0.35), plate, 0.9)
      p.poly(light(colour, 0.4), [24.4, 53, 30, 52, 28, 57, 25, 57.6])
      p.poly(dark('#62c4f4', 0.4), lozenge(32, 56.4, 2.6, 3.4))
      p.poly('#62c4f4', lozenge(32, 56.4, 1.9, 2.6))
    },
  ],
  ['iceemblem', '#62c4f4', (p, colour) => edged(p, colour, dark(colour, 0.35), [32, 51, 34.6, 56, 32, 63, 29.4, 56], 0.7)],
  [
    'chevron',
    '#e8c050',
    (p, colour) => {
      for (const y of [54, 56.6]) p.poly(colour, [38, y, 40.6, y + 1.6, 43.2, y, 43.2, y + 1.4, 40.6, y + 3, 38, y + 1.4])
    },
  ],
  [
    'lotussash',
    '#b82a3a',
    (p, colour) => {
      p.rect(colour, 17, 61, 30, 3)
      p.ell(dark(GOLD, 0.3), 32, 62.2, 2.4, 1.8)
      p.ell(GOLD, 32, 62, 1.8, 1.3)
    },
  ],
  [
    'onimask',
    '#c8303a',
    (p, colour, _look) => {
      p.poly('#f4f2ec', [28.4, 59.6, 27.6, 56.4, 30, 58.6])
      p.poly('#f4f2ec', [35.6, 59.6, 36.4, 56.4, 34, 58.6])
      edged(p, colour, dark(colour, 0.4), [27.6, 59.4, 32, 58.2, 36.4, 59.4, 36, 62.6, 34, 64, 30, 64, 28, 62.6], 0.6)
      for (const x of [29.4, 33.4]) p.snap('#ffe060', x, 60.6, 1.2, 0.9)
    },
  ],
]

function mechanicalArm(p: Pen, colour: Colour, look: Look): void {
  const joint = look.padCol || '#c8a858'
  sleeve(p, look, colour, -1, 50)
  const plates: readonly Points[] = [
    [2, 57.6, 4, 53.4, 12, 53, 13.4, 57.4],
    [1.4, 63.4, 2, 59, 13.4, 58.8, 14, 63.4],
  ]
  for (const plate of plates) {
    p.poly(dark(colour, 0.4), plate)
    p.poly(light(colour, 0.3), [
      plate[0]! + 1,
      plate[1]! - 0.8,
      plate[2]! + 0.8,
      plate[3]! + 0.8,
      plate[4]! - 3,
      plate[5]! + 0.8,
      plate[6]! - 4,
      plate[7]! - 0.8,
    ])
  }
  p.ell(dark(joint, 0.4), 9, 51.6, 5, 3.2)
  p.ell(joint, 8.8, 51.2, 4.2, 2.5)
  p.ell(light(joint, 0.5), 7.6, 50.4, 1.4, 0.8)
}

function shoulderDrape(p: Pen, colour: Colour): void {
  both([0, 64, 0.5, 55, 6.5, 50, 18, 48, 22, 50.4, 16, 56.4, 12, 64], (drape, side) => {
    p.poly(side < 0 ? colour : dark(colour, 0.16), drape)
    const fold = [5, 64, 7.6, 56, 12, 52, 8.4, 57, 7, 64]
    p.poly(dark(colour, 0.24), side < 0 ? fold : mirror(fold))
  })
}
