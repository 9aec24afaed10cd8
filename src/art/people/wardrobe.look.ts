// Everything that people can wear, each thing on a plain person: garments, collars, haircuts, accessories.
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import type { Accessory, Coat, Look } from './look.ts'

/**
 * Every look here starts from this one and changes little, so that pictures differ only in the
 * thing they show. A change here alters all the sheets.
 */
const WOMAN: Look = { sex: 'f', hair: '#8a5a3a', eye: '#4a8a6a', bangs: 'sweep', sides: 'jaw', top: '#4a68b0', trim: '#e0b850' }
/**
 * The spread comes first, so the three fields after it win; colours stay those of the woman.
 */
const MAN: Look = { ...WOMAN, sex: 'm', bangs: 'neat', sides: 'none' }

/**
 * A portrait of 128 at 2, 2 leaves a margin of 2 on each side of the 132. Nothing is drawn until
 * somebody calls `paint`.
 */
const sheet = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({ label, size: [132, 132], paint: (g) => Gfx.drawPortrait(g, look, 2, 2, 128) }))

/**
 * Without `trim` the line breaks around a list would give an empty word at each end. The cast is
 * not a check: the compiler does not compare the words with the type.
 */
const words = <Word extends string>(list: string): readonly Word[] => list.trim().split(/\s+/) as Word[]

const COATS = words<Coat>(`
  tabard robe shrug split cape hoodcape vyrnvest sleeveless openvest crusader bolero half offcoat crop cut doll wrap leo
  bodice frost bikini bunnyvest haori maid overalls hoodie valk trashcan bridal raglan volt gyaru kid heartcorset suit
  avia ranger jacket
`)
/**
 * `as const` keeps the literal types, which a look needs for its `collar`.
 */
const COLLARS = ['bare', 'v', 'high', 'hood', 'fur', 'frill', 'scoop', 'bow', 'shirt'] as const

const ON_THE_HEAD = words<Accessory>(`
  bandage beard cheekmark eyepatch mole patchl vyrnmask braid sidebraid veil bun cathood doghood greatsword hairbowback hairloop loopplaits
  rzwings sidetail tailbow twintails vyrnhood beret blindfold bubble catband clip crown earcuff earring elfears feather
  flamehorn flower foxears glasses goggles grenkhat hairbow hairclip hat headband headphones headset heartbow helmet horns
  kerchief laurel lohat maidcap memohood memomask minecap minerhat nmhairpin onehorn redlily roundglasses rzbob rzflowers rztuft
  comb topknot shades sweephorns talismancap tiara trashlid ushanka visor witchhat xclips brushpin tilepin
`)
const ON_THE_BODY = words<Accessory>(`
  feathers chestpouch vial clover leafclasp backpack ropecoil petalcuff sheer aiguillette armband armorpad badge blackyoke bow brooch buttons camera capelet chains chestplate chevron choker clasps
  claw cloudbust corset cravat crossbelt crystal dragonpad dropgem dxfront frogknot furcollar furtuft gadrigrufront
  gauntlet gear gemcollar goldtassel halter hoodline icebow icebrooch iceemblem icegauntlet jade jadecollar keychoker
  klarmor knotbar laceband lanyard lionpad locorset lokeys lolace longglove1 lotussash lunarbodice magia mantle mecharm
  medal medals neckstraps nfarmor onesleeve onimask padlock pauldron pauldronr piping puff qvdrape racape ratoga redpanels
  bibapron shirtsleeves stripes
  ribbonwrap rolled rzdress scarf shawl shbuckle shcape sidecape sleeve1 spikepad starorb stars tassel tattoo tie
  vestclasp vestv witchcape xcollar xstraps zip zqcharm
`)

/**
 * Each token is worn alone, over a high collar, and is also the label.
 */
const wearing = (tokens: readonly Accessory[]): ReturnType<Sheet> =>
  sheet(tokens.map((token) => [token, { ...WOMAN, collar: 'high', acc: [token] }]))

export default {
  // `flatMap` puts the man right after the woman in the same coat: `tabard`, then `tabard, a man`.
  // `as const` keeps each pair a tuple of label and look, as `sheet` wants it.
  coats: () =>
    sheet(
      COATS.flatMap(
        (coat) =>
          [
            [coat, { ...WOMAN, coat }],
            [`${coat}, a man`, { ...MAN, coat }],
          ] as const,
      ),
    ),
  // Nine collars make 18 pictures.
  collars: () =>
    sheet(
      COLLARS.flatMap(
        (collar) =>
          [
            [collar, { ...WOMAN, collar }],
            [`${collar}, a man`, { ...MAN, collar }],
          ] as const,
      ),
    ),
  'head-accessories': () => wearing(ON_THE_HEAD),
  'body-accessories': () => wearing(ON_THE_BODY),
} satisfies Looks
