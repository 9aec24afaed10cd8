// Full figures by build, garment and accessory, each thing on a plain person.
import type { Looks, Sheet } from '../../../look.ts'
import { Gfx } from '../../gfx.ts'
import type { Coat, Look } from '../look.ts'

const WOMAN: Look = {
  sex: 'f',
  body: 'f',
  hair: '#8a5a3a',
  eye: '#4a8a6a',
  bangs: 'sweep',
  sides: 'jaw',
  top: '#4a68b0',
  trim: '#e0b850',
}
const MAN: Look = { ...WOMAN, sex: 'm', body: 'm', bangs: 'neat', sides: 'none' }

const sheet = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [200, 200],
    paint: (g) => {
      Gfx.drawFigure(g, look, 50, 192, 2)
      g.drawImage(Gfx.figureCanvas(look, 2), 100, 6)
    },
  }))

const BUILDS = ['m', 'tall', 'lean', 'slim', 'f', 'tallf', 'petite', 'small'] as const

const words = <Word extends string>(list: string): readonly Word[] => list.trim().split(/\s+/) as Word[]

const COATS = words<Coat>(`
  jacket long mid closed dress vest shirt parka tabard robe shrug split cape hoodcape vyrnvest memovest sleeveless openvest
  crusader bolero half offcoat crop cut doll wrap leo bodice frost bikini bunnyvest haori maid overalls hoodie valk trashcan
  bridal raglan volt gyaru kid heartcorset suit avia ranger
`)
const LOWS = ['pants', 'skirt', 'shorts', 'long', 'ballgown', 'gown', 'slit'] as const
const COLLARS = ['v', 'high', 'hood', 'fur', 'sailor', 'frill', 'shirt', 'halter', 'bare', 'scoop', 'lace'] as const

export default {
  'figure-coats': () =>
    sheet(
      COATS.flatMap((coat) => [
        [coat, { ...WOMAN, coat, collar: 'high', low: 'skirt', lower: '#3a4470' }],
        [`${coat}, a man`, { ...MAN, coat, collar: 'v', low: 'pants', lower: '#3a4470' }],
      ]),
    ),
  'figure-lows': () =>
    sheet(
      LOWS.flatMap((low) => [
        [low, { ...WOMAN, low, lower: '#8a4a6a' }],
        [`${low}, a man`, { ...MAN, low, lower: '#8a4a6a' }],
      ]),
    ),
  'figure-collars': () =>
    sheet(
      COLLARS.flatMap((collar) => [
        [collar, { ...WOMAN, collar }],
        [`${collar}, a man`, { ...MAN, collar }],
      ]),
    ),
  builds: () =>
    sheet(BUILDS.map((body) => [body, { ...(['f', 'tallf', 'petite', 'small'].includes(body) ? WOMAN : MAN), body }])),
} satisfies Looks
