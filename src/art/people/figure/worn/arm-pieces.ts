// Gloves, cuffs, bracers, plates and bands on the arms and shoulders of figures.
import { dark, light } from '../../../colours.ts'
import type { Colour } from '../../look.ts'
import { edged, line, lozenge } from '../../shapes.ts'
import { paintArm } from '../anatomy.ts'
import { puff } from '../clothes/arms.ts'
import { GOLD } from '../clothes/coat-parts.ts'
import { CX, type Fig, onSide, SIDES, type Side } from '../fig.ts'
import type { FigPiece } from './piece.ts'

const elbow = ({ b }: Fig): number => b.sh + 0.48 * (b.wrist - b.sh)

/** A glove that reaches up the arm to a line. */
function glove(f: Fig, side: Side, colour: Colour, from: number): void {
  const { p, b } = f
  paintArm(f, side, colour, b.wrist + 0.3, from)
  const [inner, outer] = f.armAt(b.wrist)
  const end = b.wrist + b.hand
  p.poly(
    side < 0 ? colour : dark(colour, 0.16),
    onSide(side, [
      inner + 0.3,
      b.wrist - 0.3,
      outer,
      b.wrist - 0.3,
      outer + 0.1,
      b.wrist + 1.6,
      outer - 0.6,
      end,
      inner + 0.6,
      end,
      inner - 0.2,
      b.wrist + 1.8,
    ]),
  )
  f.armBand(light(colour, 0.25), side, from, from + 0.9, 0.3)
}

/** A plate that lies round an arm, with its rims. */
function plate(f: Fig, side: Side, colour: Colour, from: number, to: number): void {
  f.armBand(dark(colour, 0.4), side, from - 0.4, to + 0.4, 0.5)
  f.armBand(side < 0 ? colour : dark(colour, 0.12), side, from, to, 0.4)
  f.armBand(light(colour, 0.4), side, from, from + 0.8, 0.2)
}

const bothArms =
  (paint: (f: Fig, colour: Colour, side: Side) => void) =>
  (f: Fig, colour: Colour): void => {
    for (const side of SIDES) paint(f, colour, side)
  }

function machineArm(f: Fig, colour: Colour): void {
  const { p, b, look } = f
  const joint = look.padCol || '#c8a858'
  const middle = elbow(f)
  paintArm(f, -1, colour)
  glove(f, -1, dark(colour, 0.2), b.wrist - 1)
  plate(f, -1, light(colour, 0.2), b.sh + 4, middle - 2)
  plate(f, -1, light(colour, 0.2), middle + 2, b.wrist - 2.4)
  const [inner, outer] = f.armAt(middle)
  p.ell(dark(joint, 0.4), CX - (inner + outer) / 2, middle, 2.2, 1.8)
  p.ell(joint, CX - (inner + outer) / 2, middle - 0.2, 1.5, 1.2)
  p.ell(dark(joint, 0.4), CX - b.shW + 1.2, b.sh + 2, 2.8, 2.2)
  p.ell(joint, CX - b.shW + 1.2, b.sh + 1.7, 2.2, 1.6)
}

/** A round plate on a shoulder. */
function pauldron({ p, b }: Fig, colour: Colour, side: Side): void {
  const x = CX + side * (b.shW - 0.6)
  const r = b.armW / 2 + 1.8
  p.ell(dark(colour, 0.4), x, b.sh + 2.2, r + 0.5, 3.2)
  p.ell(side < 0 ? colour : dark(colour, 0.14), x, b.sh + 1.9, r, 2.7)
  p.ell(light(colour, 0.45), x - 1, b.sh + 0.6, r * 0.45, 0.8)
  p.rect(dark(colour, 0.3), x - r + 0.6, b.sh + 3.4, 2 * r - 1.2, 0.7)
}

export const ARM_PIECES: readonly FigPiece[] = [
  [
    'piping',
    '#e8c040',
    bothArms((f, colour, side) => {
      const { p, b } = f
      line(p, colour, onSide(side, [b.neck / 2 + 1.4, b.sh + 0.6, b.shW - 2.4, b.sh + 1.2, b.shW - 0.6, b.sh + 3]), 0.8)
      const end = f.has('rolled') ? elbow(f) : b.wrist - 2
      const [, outer] = f.armAt(end)
      line(p, colour, onSide(side, [b.shW - 0.9, b.sh + 3, outer - 0.9, end]), 0.8)
      if (!f.has('rolled')) f.armBand(colour, side, end - 0.2, end + 0.7, 0.1)
    }),
  ],
  ['sleeve1', '#2a2a34', (f, colour) => paintArm(f, -1, colour)],
  [
    'onesleeve',
    '#2a2a34',
    (f, colour) => {
      if (f.look.coat !== 'leo') paintArm(f, 1, colour)
    },
  ],
  [
    'whitesleeve',
    '#f4f2f2',
    (f, colour) => {
      const { p, b } = f
      const from = b.sh + 5
      const end = b.wrist - 0.4
      const shape = onSide(1, [b.shW - b.armW, from, b.shW + 0.4, from, b.shW + 2.4, end, b.shW - b.armW - 0.4, end])
      p.poly(colour, shape)
      p.clipPoly(shape, () => {
        p.poly(dark(colour, 0.2), onSide(1, [b.shW + 0.2, from, b.shW + 4, from, b.shW + 4, end, b.shW + 0.6, end]))
        for (let y = from + 1.4; y < end - 3; y += 3.2) {
          line(p, '#c8303a', onSide(1, [b.shW - 2.4, y, b.shW - 0.4, y + 1.8]), 0.7)
          line(p, '#c8303a', onSide(1, [b.shW - 0.4, y, b.shW - 2.4, y + 1.8]), 0.7)
        }
        p.rect(dark(colour, 0.12), 0, end - 1.2, 48, 0.7)
      })
    },
  ],
  ['longglove1', '#1e1c28', (f, colour) => glove(f, -1, colour, f.b.sh + 7)],
  ['opera1', '#1e1e26', (f, colour) => glove(f, -1, colour, f.b.sh + 7)],
  ['glove1', '#1e1c28', (f, colour) => glove(f, -1, colour, f.b.wrist - 2.4)],
  ['pinkglove', '#f0a0b8', (f, colour) => glove(f, 1, colour, f.b.wrist - 2)],
  [
    'bluetips',
    '#3a8ae0',
    bothArms(({ p, b }, colour, side) => {
      const end = b.wrist + b.hand
      const x = b.shW - b.armW + 0.6
      p.poly(colour, onSide(side, [x, end - 1.4, b.shW + 1, end - 1.4, b.shW + 0.7, end, x + 0.6, end]))
    }),
  ],
  [
    'ribbonwrap',
    '#c8303a',
    (f, colour) => {
      for (let y = elbow(f) - 3; y < f.b.wrist - 1; y += 2.6) f.armBand(colour, 1, y, y + 1, 0.2)
    },
  ],
  [
    'rolled',
    '#8a8890',
    bothArms((f, colour, side) => {
      const y = elbow(f) + 3
      paintArm(f, side, f.tones.skin, f.b.wrist, y)
      f.armBand(side < 0 ? colour : dark(colour, 0.14), side, y - 2.2, y, 0.5)
      f.armBand(light(colour, 0.3), side, y - 2.2, y - 1.4, 0.4)
    }),
  ],
  [
    'redcuff',
    '#a82a34',
    bothArms((f, colour, side) => f.armBand(side < 0 ? colour : dark(colour, 0.14), side, f.b.wrist - 3, f.b.wrist, 0.5)),
  ],
  [
    'goldcuff',
    GOLD,
    bothArms((f, colour, side) => {
      f.armBand(colour, side, f.b.wrist - 3.4, f.b.wrist - 2.4, 0.6)
      f.armBand(dark(colour, 0.25), side, f.b.wrist - 0.8, f.b.wrist, 0.5)
    }),
  ],
  ['armband', '#c8303a', (f, colour) => f.armBand(colour, -1, f.b.sh + 6, f.b.sh + 8.4, 0.3)],
  ['armbandL', '#c8303a', (f, colour) => f.armBand(colour, -1, f.b.sh + 6, f.b.sh + 8.4, 0.3)],
  ['bracer', '#8a5a3a', (f, colour) => plate(f, -1, colour, elbow(f) + 2, f.b.wrist - 1)],
  ['bracerR', '#8a5a3a', (f, colour) => plate(f, 1, colour, elbow(f) + 2, f.b.wrist - 1)],
  [
    'icegauntlet',
    '#8ac8f0',
    (f, colour) => {
      const { p, b } = f
      glove(f, -1, colour, elbow(f))
      f.armBand('#62c4f4', -1, elbow(f) - 1, elbow(f) + 0.6, 0.5)
      const x = CX - b.shW - 0.6
      p.poly('#e4f8ff', [x, elbow(f) + 5, x - 3, elbow(f) - 1, x + 1, elbow(f) + 1])
      const pelt = f.worn('pelt', '#f4f4f8')
      if (pelt) p.poly(pelt, [x - 0.4, b.wrist - 4, x + 1, b.wrist - 4, x + 0.4, b.wrist + 5, x - 2.4, b.wrist + 7])
    },
  ],
  [
    'gauntlet',
    '#9aa0aa',
    (f) => {
      glove(f, 1, '#9aa0aa', elbow(f) + 1)
      plate(f, 1, '#9aa0aa', elbow(f) + 2, f.b.wrist - 2)
    },
  ],
  ['mecharm', '#8a8e9a', machineArm],
  ['rzarm', '#8a8e9a', machineArm],
  ['prosthetic', '#8a8e9a', machineArm],
  ['puff', '#f4f0f4', bothArms((f, colour, side) => puff(f, side, colour, 5.6, 1.2))],
  [
    'armorpad',
    GOLD,
    bothArms(({ p, b }, colour, side) => {
      const pad = onSide(side, [b.shW - 4.4, b.sh - 0.2, b.shW, b.sh + 0.2, b.shW + 1.4, b.sh + 4, b.shW - 3, b.sh + 4.6])
      edged(p, '#1c1a22', colour, pad, 0.8)
    }),
  ],
  ['pauldron', '#9a9aa8', (f, colour) => pauldron(f, colour, -1)],
  ['pauldronr', '#8a8e9a', (f, colour) => pauldron(f, colour, 1)],
  [
    'dragonpad',
    '#2a8a9a',
    (f, colour) => {
      const { p, b } = f
      pauldron(f, colour, 1)
      const x = CX + b.shW - 0.6
      for (const [dx, dy] of [
        [-1.6, 1.4],
        [0.8, 1],
        [-0.2, 3],
      ] as const)
        p.ell(light(colour, 0.28), x + dx, b.sh + dy, 0.8, 0.6)
      p.poly('#f2f2f4', [x - 2.6, b.sh + 4, x + 3, b.sh + 4, x + 2, b.sh + 6.4, x + 0.4, b.sh + 4.8, x - 1, b.sh + 6.4])
    },
  ],
  [
    'furtuft',
    '#f4f0ec',
    ({ p, b }, colour) => {
      const x = CX - b.shW
      for (const [dx, dy, r] of [
        [1.6, 0.6, 2.4],
        [-0.6, 2.2, 2.2],
        [1.8, 3, 2],
        [-0.2, 4.6, 2],
      ] as const) {
        p.ell(dark(colour, 0.16), x + dx, b.sh + dy + 0.4, r, r * 0.7)
        p.ell(colour, x + dx, b.sh + dy, r, r * 0.65)
      }
    },
  ],
  [
    'goldtassel',
    GOLD,
    bothArms(({ p, b }, colour, side) => {
      const x = CX + side * (b.shW - 0.8)
      for (let i = -1; i <= 1; i++) p.rect(i === 0 ? colour : dark(colour, 0.25), x + 1.5 * i - 0.5, b.sh + 2, 1, 3)
      p.ell(colour, x, b.sh + 1.4, b.armW / 2 + 1, 1.1)
    }),
  ],
  [
    'shbuckle',
    GOLD,
    ({ p, b }, colour) => {
      const x = CX + b.shW - b.armW - 1.4
      p.rect(dark(colour, 0.4), x, b.sh + 1.6, 2.6, 2.4)
      p.rect(colour, x + 0.4, b.sh + 1.8, 1.8, 1.8)
    },
  ],
  [
    'claw',
    '#3a2a4a',
    (f, colour) => {
      const { p, b } = f
      const x = CX - b.shW
      p.poly('#a050e0', [x - 1.6, b.sh + 1, x - 2.2, b.sh - 5, x + 1.4, b.sh])
      glove(f, -1, colour, b.sh + 1)
      const end = b.wrist + b.hand
      for (const d of [-1.6, 0.4, 2.4])
        p.poly(dark(colour, 0.35), [x + d - 0.9, end - 1.6, x + d + 0.9, end - 1.6, x + d - 0.2, end + 4])
    },
  ],
  [
    'lotus',
    '#f0a0b8',
    ({ p, b, look }, colour) => {
      if (look.back !== 'side') return
      const x = CX + (look.sideR ? 7 : -7)
      const y = b.head + 3
      for (const d of [-1.6, 0, 1.6]) p.poly(d ? colour : light(colour, 0.3), lozenge(x + d, y + Math.abs(d) * 0.3, 1.3, 2.2))
    },
  ],
]
