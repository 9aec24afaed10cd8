// Full figures by build, garment and accessory, each thing on a plain person.
import { CHARS } from '../../../core/content/heroes.ts'
import { SPEAKERS } from '../../../core/content/speakers.ts'
import type { Looks, Sheet } from '../../../look.ts'
import { Gfx } from '../../gfx.ts'
import type { AccessoryName } from '../accessories.ts'
import type { Coat, Look } from '../look.ts'
import { POSES, type PoseName } from './pose.ts'
import { posedFigure } from './posed.ts'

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

/** The smallest painting, enlarged to count its pixels, beside that of a close-up. */
const close = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [300, 290],
    paint: (g) => {
      g.imageSmoothingEnabled = false
      g.drawImage(Gfx.figureCanvas(look), 4, 1, 144, 288)
      g.drawImage(Gfx.figureCanvas(look, 3), 152, 1)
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

const WORN = words<AccessoryName>(`
  puff sleeve1 onesleeve whitesleeve longglove1 opera1 glove1 pinkglove bluetips ribbonwrap rolled redcuff goldcuff armband
  bracer bracerR icegauntlet gauntlet mecharm piping armorpad pauldron pauldronr dragonpad furtuft goldtassel shbuckle claw
  blackyoke leotard redpanels tails apronw sealpanel sashtail bigbelt waistbelt knifebelt skirtbuckles skirtbuttons lotussash
  waistbow crossbelt mantle capelet medal gear idbadge hipruffle badge brooch chains clasps hoodline icebow jadecollar
  keychoker knotbar locorset padlock rzdress aiguillette chevron chestplate cravat gemcollar iceemblem magia onimask scarf tie
  vestv buttons choker crystal dropgem frogknot furcollar icebrooch lokeys lolace medals neckbtn tassel vestclips xcollar
  laceband bow lanyard thighcross sheer frontpanel plumbranch charmpanel cloudbust petalcuff ropecoil hipbow thighswirl
  anklegold starorb zqcharm lunarbodice klarmor lionpad gadrigrufront qvdrape qvtassels dxfront dxsash nfarmor ratoga thighbow
  feathers xstraps tattoo beltstrap pegs vestclasp leafclasp jade thighorn neckstraps chestpouch legstraps2 vial corset
  shoulderbow sigil bear hourglass zip stars flap waistcorset chainbelt sneakers pantseam kneeskull revolvers furhem ringbelt
  bunnybag mechcase tagbelt tunicbelt hipbelt thighstrap bootstrap bowcase halter clover camera cane sheath katana voltblade
  sword naginata rzwings greatsword witchcape mstaff shawl backpack heartwand shcape spikepad sidecape racape ghosttail
  dragontail cattail foxtail sparearms longbow firehoop fan veil drills greaves anklecuff anklerim warmers stockbow shinleaf kneeplate wingheel toecap barefoot boots
  thighboots bootvflap socks stockings stocking1 legwrap garter kneeband ankle
`)

/** Everybody in one pose, and somebody in all of them. */
const posed = (looks: readonly (readonly [label: string, look: Look, pose: PoseName, behind?: boolean])[]): ReturnType<Sheet> =>
  looks.map(([label, look, pose, behind]) => ({
    label,
    size: [250, 220],
    back: '#5a6078',
    paint: (g) => {
      g.fillStyle = '#40465c'
      g.fillRect(0, 200, 250, 20)
      const { canvas, x, y } = posedFigure(look, 2, POSES[pose], behind)
      g.drawImage(canvas, 125 - x, 200 - y)
    },
  }))
const NAMES = Object.keys(POSES) as PoseName[]

export default {
  // npm run look -- poses-of/lablun      all poses of one hero
  ...Object.fromEntries(
    Object.entries(CHARS).map(([id, { look }]) => [
      `poses-of/${id}`,
      () =>
        posed([
          ...NAMES.map((name) => [name, look, name] as const),
          ['behind', look, 'stand', true],
          ['running off', look, 'run', true],
        ]),
    ]),
  ),
  // npm run look -- pose/kneel           one pose of all heroes
  ...Object.fromEntries(
    NAMES.map((name) => [`pose/${name}`, () => posed(Object.entries(CHARS).map(([id, { look }]) => [id, look, name]))]),
  ),
  'pose/behind': () => posed(Object.entries(CHARS).map(([id, { look }]) => [id, look, 'stand', true])),
  'hero-figures': () => close(Object.entries(CHARS).map(([id, { look }]) => [id, look])),
  'speaker-figures': () => close(Object.entries(SPEAKERS).flatMap(([id, { look }]) => (look ? [[id, look]] : []))),
  'figure-accessories': () => sheet(WORN.map((name) => [name, { ...WOMAN, low: 'skirt', lower: '#3a4470', acc: [name] }])),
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
