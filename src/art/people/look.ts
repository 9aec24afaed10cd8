// The appearance of a person: one plain record from which the bust, the full figure and the walking sprite are painted.
import type { AccessoryName } from './accessories.ts'

/** `#rrggbb`, the only form that the painters read. */
export type Colour = string

/** What somebody wears, carries or has on the skin: a bare name, or a name, a colon and its colour. */
export type Accessory = AccessoryName | `${AccessoryName}:${Colour}`

/** Every field is optional and has a default. A look never changes once it was drawn: another appearance is another record. */
export interface Look {
  /** Somebody who is not human, with painters of its own; nothing else of the look need be set. */
  readonly style?: 'terminal' | 'tresodrun' | 'hidreskan' | 'cookbot' | 'dog' | 'beetlebot' | 'gulvet' | 'cage'
  /** Decided by `body` when absent. */
  readonly sex?: 'm' | 'f'
  /** Build of the figure; without `sex`, `m`, `tall`, `slim` and `lean` are men. */
  readonly body?: 'm' | 'tall' | 'lean' | 'petite' | 'slim' | 'f' | 'tallf' | 'small'
  /** A man who still has a boy's soft face. */
  readonly youth?: boolean
  /** `v`: a man's pointed jaw in place of the square one. */
  readonly jaw?: 'v'
  readonly face?: 'visor'
  readonly mood?: MoodName
  /** Eyes closed. */
  readonly closed?: boolean
  readonly mouth?: 'open'
  /** Larger eyes, not for a man's face. */
  readonly bigEyes?: boolean
  readonly blush?: boolean
  /** A man's eye at the viewer's right, when it differs from `eye`. */
  readonly eyeL?: Colour
  /** The walking sprite's eyes fade into `eye2`. */
  readonly eyeFade?: boolean
  /** Moves the whole bust down, in units of its 64-unit grid. */
  readonly bustY?: number
  readonly acc?: readonly Accessory[]

  readonly skin?: Colour
  readonly hair?: Colour
  readonly hairHi?: Colour
  readonly eye?: Colour
  readonly eye2?: Colour
  /** The main garment. */
  readonly top?: Colour
  readonly trim?: Colour
  /** Shirt, blouse or bodysuit under the garment. */
  readonly inner?: Colour
  /** Trousers or skirt. */
  readonly lower?: Colour
  /** Stockings; bare legs when absent. */
  readonly legs?: Colour | undefined
  readonly shoes?: Colour
  /** Bare hands when absent. */
  readonly gloves?: Colour
  readonly tips?: Colour
  readonly streak?: Colour

  /** The fringe; a plain one of seven points when absent. */
  readonly bangs?:
    | 'blunt'
    | 'swept'
    | 'parted'
    | 'center'
    | 'eye'
    | 'none'
    | 'neat'
    | 'hide'
    | 'swoop'
    | 'sidepart'
    | 'sweep'
    | 'wisp'
    | 'messy'
  /** The fringe mirrored. */
  readonly bangsR?: boolean
  /** Hair beside the face; short locks when absent. */
  readonly sides?: 'short' | 'none' | 'shag' | 'jaw' | 'temple' | 'straight' | 'wave' | 'feather' | 'layer' | 'flick' | 'long'
  /** Hair behind the head and the shoulders; short when absent. */
  readonly back?:
    | 'short'
    | 'long'
    | 'hime'
    | 'flow'
    | 'shoulder'
    | 'wave'
    | 'layer'
    | 'flick'
    | 'tail'
    | 'hightail'
    | 'braids'
    | 'twinwave'
    | 'twin'
    | 'side'
    | 'nape'
    | 'wolf'
  /** The `side` tail on the right. */
  readonly sideR?: boolean
  /** The outline of the hair on top; smooth when absent. */
  readonly crown?: 'smooth' | 'messy' | 'spiky' | 'wavy' | 'neat' | 'wind' | 'swept' | 'wild' | 'shag'
  /** A tuft that stands up from the crown. */
  readonly ahoge?: 'curl' | boolean
  readonly gloss?: boolean
  /** Wins over `streakSide`. */
  readonly streakShape?: 'lock' | 'under'
  /** Left when absent. */
  readonly streakSide?: 'r' | 'c'
  /** The line of the bust grid below which the hair has the colour `tips`. */
  readonly tipsAt?: number
  readonly tipsFade?: boolean
  /** `false`: the walking sprite's long hair shows no tips. */
  readonly tipsBand?: boolean
  /** The side of the `braid`; left when absent. */
  readonly braidSide?: 'r'

  readonly visor?: Colour
  readonly visorFrame?: Colour
  /** Ear discs of the visor. */
  readonly earCol?: Colour
  /** Length of the `elfears`. */
  readonly earLen?: number

  /** The main garment's cut; a plain top when absent. */
  readonly coat?: Coat
  readonly collar?: 'bare' | 'v' | 'high' | 'hood' | 'fur' | 'frill' | 'scoop' | 'bow' | 'shirt' | 'sailor' | 'halter' | 'lace'
  readonly low?: 'pants' | 'skirt' | 'shorts' | 'long' | 'ballgown' | 'gown' | 'slit'
  /** A standing collar's colour; `none` leaves the bodice without one. */
  readonly neck?: Colour | 'none'
  /** On a `cape` it also says that there is a sleeved tunic below. */
  readonly sleeve?: Colour
  readonly lining?: Colour
  readonly edge?: Colour
  readonly coatLow?: Colour
  /** Lengths below the hip line and widths in units of the figure. */
  readonly coatLen?: number
  readonly coatFlare?: number
  readonly skirtLen?: number
  readonly legGap?: number
  /** Trousers tucked into the boots. */
  readonly tuck?: boolean
  /** Where the `slit` skirt's panels end; at the ankle when absent. */
  readonly slitTo?: 'knee'
  readonly petti?: Colour
  readonly hem?: Colour
  readonly plaidHi?: Colour
  readonly roseCol?: Colour
  readonly apron?: Colour
  readonly neon?: Colour
  readonly neon2?: Colour
  /** The trouser stripe runs down the outer side. */
  readonly stripeOut?: boolean
  readonly belt?: Colour
  readonly sash?: Colour
  readonly cloud?: Colour
  readonly inset?: Colour
  readonly plate?: Colour
  readonly plateSh?: Colour
  readonly bow?: Colour
  readonly band?: Colour
  readonly cuff?: Colour
  readonly fade?: Colour
  readonly flower?: Colour
  readonly flowerCore?: Colour
  readonly glow?: Colour
  readonly fur?: Colour
  readonly cord?: Colour
  readonly strap?: Colour
  readonly print?: Colour
  readonly chain?: Colour
  readonly bead?: Colour
  readonly gems?: readonly Colour[]
  readonly collarCol?: Colour
  readonly collarIn?: Colour
  readonly cuffCol?: Colour
  readonly lace?: Colour
  readonly shoulder?: Colour
  readonly capeIn?: Colour
  readonly capeTrim?: Colour
  readonly capeZig?: Colour
  readonly spot?: Colour
  readonly stockSide?: 'r'
  readonly sashSide?: 'r'
  readonly sashTo?: 'hip' | 'knee' | 'ankle'
  /** Coat tails: where they end, and their inner side. */
  readonly tailsTo?: 'hip' | 'knee' | 'ankle'
  readonly tailsLining?: Colour
  readonly bootsTo?: 'ankle' | 'calf' | 'knee' | 'thigh'
  readonly plumCore?: Colour
  readonly caseBand?: Colour
  readonly caseGold?: Colour
  readonly padCol?: Colour
  readonly cupRing?: Colour
  readonly earIn?: Colour
  readonly capFur?: Colour
  readonly capRibbon?: Colour
  readonly capeletFur?: Colour

  /** Fields of the mascot. */
  readonly ear?: Colour
  readonly beard?: Colour
  readonly stripe?: Colour
  readonly cap?: Colour
  readonly bib?: Colour
  readonly gem?: Colour
  readonly scarf?: Colour
}

export type MoodName = 'calm' | 'smile' | 'gentle' | 'sly' | 'lazy' | 'flat' | 'cool' | 'serious' | 'stern' | 'pout' | 'blank'

export type Coat =
  | 'tabard'
  | 'robe'
  | 'shrug'
  | 'split'
  | 'cape'
  | 'hoodcape'
  | 'vyrnvest'
  | 'sleeveless'
  | 'openvest'
  | 'crusader'
  | 'bolero'
  | 'half'
  | 'offcoat'
  | 'crop'
  | 'cut'
  | 'doll'
  | 'wrap'
  | 'leo'
  | 'bodice'
  | 'frost'
  | 'bikini'
  | 'bunnyvest'
  | 'haori'
  | 'maid'
  | 'overalls'
  | 'hoodie'
  | 'valk'
  | 'trashcan'
  | 'bridal'
  | 'raglan'
  | 'volt'
  | 'gyaru'
  | 'kid'
  | 'heartcorset'
  | 'suit'
  | 'avia'
  | 'ranger'
  | 'jacket'
  | 'long'
  | 'mid'
  | 'closed'
  | 'dress'
  | 'vest'
  | 'shirt'
  | 'parka'
  | 'memovest'
  // The mascot's outfits.
  | 'pajamas'
  | 'chef'
