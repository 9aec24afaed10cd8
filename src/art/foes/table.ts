// How each foe is shown: which picture stands for it, how that picture moves, and where its face is.
import type { Pen } from '../pen.ts'

/** Paints a foe on a grid of 100 × 100 units; one on the ground has its feet near y 97. `frame` is 0 or 1. */
export type FoePainter = (p: Pen, frame: number) => void

export interface FoeArtMeta {
  /** The square that icons show: its middle and half its side. */
  icon?: readonly [cx: number, cy: number, r: number]
  /** The picture has two frames. */
  anim?: boolean
  /** Hovers over the field; the others hop. */
  float?: boolean
  /** Red, green and blue of the glow behind it in battle. */
  aura?: string
  /** Pixels in battle; by rank when absent. */
  size?: number
  /** The share of its size that it takes in the battle row. */
  slot?: number
  /** The person whose full figure it is; such a foe has no painter. */
  figure?: string
  /** What is drawn behind and in front of that figure, by its name in `PROPS`. */
  back?: string
  front?: string
}

/** By art id. Later files add rows to this table and to `FOE_ART` before the first of them is drawn. */
export const FOE_META: Record<string, FoeArtMeta> = {
  reaver: { icon: [47, 19, 16] },
  eliminator: { icon: [50, 13, 14] },
  trampler: { icon: [40, 18, 17] },
  blyhynir: { icon: [50, 44, 28], anim: true, float: true, aura: '255,120,60' },
  quaine: { icon: [50, 44, 28], anim: true, float: true, aura: '120,190,255' },
  rezuteth: { icon: [50, 44, 28], anim: true, float: true, aura: '190,120,255' },
  votroth: { icon: [50, 44, 30], anim: true, float: true, aura: '100,240,170' },
  derizo: { icon: [50, 52, 25], anim: true, float: true },
  vedezedari: { icon: [50, 52, 25], anim: true, float: true, aura: '255,180,80' },
  distorter: { icon: [53, 16, 15], anim: true, float: true, aura: '200,150,255' },
  weaver: { icon: [52, 18, 18], anim: true, float: true, aura: '255,220,140' },
  mask: { icon: [47, 44, 30], anim: true, float: true, aura: '240,200,110' },
  gadrigru_field: { icon: [48, 13, 12] },
  gadrigru_security: { icon: [48, 13, 12] },
  gadrigru_leader: { icon: [43, 27, 15], aura: '255,200,110' },
  guardian: { icon: [44, 19, 14], anim: true, float: true, aura: '170,200,255' },
  decaying: { icon: [44, 22, 14], anim: true, float: true, aura: '240,200,90' },
  beetle: { icon: [48, 34, 26] },
  hound: { icon: [56, 50, 24] },
  spider: { icon: [47, 28, 27] },
  direwolf: { icon: [53, 25, 16] },
  soldier: { icon: [50, 19, 13] },
  gunner: { icon: [50, 19, 13] },
  cannoneer: { icon: [50, 16, 15] },
  lieutenant: { icon: [50, 17, 15] },
  vaspel: { icon: [50, 17, 15] },
  vagrant: { icon: [42, 22, 13] },
  kyful: { icon: [50, 19, 15], aura: '110,230,255' },
  incinerator: { icon: [52, 16, 16], aura: '255,150,60' },
  prowler: { icon: [49, 58, 22], aura: '120,210,255' },
  searing: { icon: [52, 22, 17], aura: '255,90,100' },
  zheklera: { icon: [44, 30, 22], anim: true, float: true, aura: '140,210,255' },
  stormbringer: { icon: [39, 26, 15], aura: '110,230,180' },
  quaiblox: { icon: [44, 30, 22], anim: true, float: true, aura: '255,80,100' },
  drazushan: { icon: [50, 68, 18], size: 196, slot: 0.5 },
  ethereal: { icon: [50, 34, 18], aura: '255,110,60' },
  laikly: { icon: [22, 50, 20], aura: '255,130,70' },
  mimic: { icon: [50, 22, 16], anim: true, aura: '255,110,60' },
  dazazar: { icon: [42, 36, 26], anim: true },
  shobail: { icon: [32, 64, 19], anim: true, float: true, aura: '240,120,170' },
  skuglitem: { icon: [36, 63, 20], anim: true, float: true, aura: '220,140,230' },
  taizeth: { icon: [50, 28, 20], anim: true, aura: '80,230,210' },
  thequenes: { icon: [44, 53, 14], anim: true, aura: '150,255,190' },
  thequenes2: { icon: [44, 53, 14], anim: true, aura: '190,110,255' },
  lf_undying1: { icon: [44, 53, 14], anim: true, aura: '150,255,190' },
  lf_undying2: { icon: [44, 53, 14], anim: true, aura: '190,110,255' },
  lf_undying3: { icon: [44, 53, 14], anim: true, aura: '255,210,120' },
  taizeth_e: { icon: [50, 28, 20], anim: true, aura: '80,230,210' },
  taizeth_e2: { icon: [50, 28, 20], anim: true, aura: '140,120,255' },
  lotus_ga: { icon: [50, 52, 26], anim: true, float: true, aura: '255,200,140' },
  lotus_sh: { icon: [50, 52, 26], anim: true, float: true, aura: '255,90,60' },
  doomsday: { icon: [50, 24, 20], anim: true, aura: '170,110,255' },
  trikeshal_b: { figure: 'trikeshal', front: 'trikeshalShield' },
  gabesku_b: { aura: '120,200,255', figure: 'gabesku', front: 'gabeskuRifle' },
  flyhusi_b: { aura: '200,120,255', figure: 'flyhusi' },
  bigar_b: { aura: '160,220,255', figure: 'bigar' },
  grizzly: { icon: [48, 46, 26], anim: true },
  tresodrun_b: { icon: [50, 18, 15], anim: true, aura: '255,60,160' },
  trirasom1: { aura: '150,220,255', figure: 'trirasom', front: 'trirasomSpear' },
  trirasom_echo: { aura: '190,170,255', figure: 'trirasom', front: 'trirasomSpear' },
  trirasom2: { icon: [50, 17, 13], anim: true, aura: '150,200,255' },
  vebre: { icon: [50, 20, 17], anim: true, aura: '255,70,130' },
  gynoid: { icon: [50, 16, 14], anim: true },
  lithux_nightmare: { icon: [50, 24, 20], anim: true, aura: '170,110,255' },
  mara: { icon: [43, 22, 17], anim: true, aura: '255,190,80' },
  shifter: { icon: [58, 30, 24], anim: true, aura: '255,190,80' },
  ballista: { icon: [46, 19, 15], anim: true, aura: '255,190,80' },
  lupus: { icon: [35, 24, 16], anim: true },
  skotrykle: { icon: [37, 24, 16], anim: true, aura: '255,216,120' },
  glaho: { icon: [47, 17, 11], anim: true, float: true, aura: '200,255,176' },
  ascended: { icon: [47, 17, 11], anim: true, float: true, aura: '200,255,176' },
  ape: { icon: [45, 41, 14], anim: true, aura: '255,208,96' },
  geskomom: { icon: [47, 22, 16], anim: true },
  dragonfish: { icon: [30, 73, 15], anim: true, float: true, aura: '255,210,120' },
  zaskam: { icon: [46, 26, 14], anim: true, aura: '88,240,224' },
  spectral: { icon: [38, 14, 11], anim: true, aura: '184,160,255' },
  drigryhu: { icon: [48, 16, 16], anim: true },
  alchemist: { icon: [40, 20, 15], anim: true, float: true, aura: '255,190,80' },
  patroller: { icon: [51, 19, 12], anim: true },
  ebon: { icon: [40, 38, 12], anim: true, aura: '255,208,96' },
  ebon_r: { icon: [40, 38, 12], anim: true, aura: '255,208,96' },
  quesuk: { icon: [46, 62, 14], anim: true, float: true, aura: '160,220,255' },
  twig_wind: { icon: [46, 26, 20], anim: true },
  twig_leaf: { icon: [46, 26, 20], anim: true },
  twig_bloom: { icon: [46, 26, 20], anim: true },
  twig_fruit: { icon: [46, 26, 20], anim: true },
  ks_toad: { icon: [50, 41, 27] },
  ks_toad_blue: { icon: [50, 41, 27] },
  ks_toad_gold: { icon: [50, 34, 28] },
  ks_gator: { icon: [27, 68, 24] },
  ks_gator_big: { icon: [27, 68, 24] },
  ks_goblin: { icon: [50, 30, 20] },
  ks_goblin_shaman: { icon: [50, 26, 21] },
  ks_doll: { icon: [50, 38, 22] },
  ks_turret: { icon: [52, 44, 24] },
  ks_spider: { icon: [50, 60, 20] },
  ks_proto: { icon: [50, 46, 38], aura: '200,90,255' },
  quorvex: { icon: [48, 42, 24], anim: true, float: true },
  plintar: { icon: [50, 56, 22], anim: true, float: true },
  drossik: { icon: [50, 22, 24], anim: true },
  vantrel: { icon: [28, 50, 24], anim: true, float: true },
  skelbory: { icon: [34, 30, 26], anim: true },
  mirrund: { icon: [50, 50, 26], anim: true, float: true },
  grodhak: { icon: [36, 38, 28], anim: true, aura: '120,240,138' },
  gorvanel: { icon: [50, 28, 24], anim: true, aura: '255,90,208' },
  tavrisk: { icon: [42, 42, 28] },
  pelmork: { icon: [40, 20, 22], anim: true },
  brumlek: { icon: [42, 28, 26], aura: '255,160,70' },
  orvanth: { icon: [50, 22, 22], anim: true, aura: '120,170,255' },
  zarnip: { icon: [46, 50, 34], anim: true },
  kruvvel: { icon: [48, 38, 28], anim: true },
  nibbash: { icon: [50, 44, 28], anim: true },
  stegrim: { icon: [50, 22, 22], anim: true, aura: '255,90,70' },
  brakkum: { icon: [51, 48, 30], anim: true, aura: '255,190,70' },
  lumbrod: { icon: [44, 26, 20], anim: true },
  koltrav: { icon: [46, 20, 22], anim: true, aura: '255,150,60' },
  yskarn: { icon: [32, 40, 28], anim: true, aura: '150,210,255' },
  pimbrel: { icon: [42, 36, 26], anim: true },
  pimbrel_big: { icon: [42, 36, 26], anim: true, aura: '255,220,90' },
}

/** Background colours of icons by family: dark, light. */
export const FOE_FAMILY: Record<string, readonly [dark: string, light: string]> = {
  tydem: ['#2a1640', '#7a4ac0'],
  spawn: ['#3a1018', '#c04a3a'],
  automaton: ['#14264a', '#4a7ad0'],
  thyplazhu: ['#141c3a', '#5a7ac8'],
  shade: ['#10303a', '#4ab0c0'],
  swarm: ['#102a3a', '#40e0d0'],
  ethereal: ['#2a1008', '#e0602a'],
  dazazar: ['#3a2c10', '#d0a848'],
  ingenium: ['#3a2a18', '#e0b458'],
  patrol: ['#1e2c4a', '#7a9ad0'],
  abomination: ['#1e2a2a', '#7fd0a0'],
  baitre: ['#16301c', '#7ab05a'],
  boss: ['#3a0c10', '#e05050'],
}

/** What there is to know of a foe to draw it: a row of the foes' table, or less. */
export interface FoeLike {
  readonly id?: string
  readonly shape?: string
  readonly fam?: string
  readonly boss?: boolean
  readonly elite?: boolean
}

const ART_OF_SHAPE: Readonly<Record<string, string>> = {
  gabesku: 'gabesku_b',
  trirasom: 'trirasom1',
  trirasom2: 'trirasom2',
  trikeshal: 'trikeshal_b',
  doomsday: 'doomsday',
  grizzly: 'grizzly',
  tresodrun: 'tresodrun_b',
  krevotar: 'taizeth',
  thequenes: 'thequenes',
}

/** The art id of a foe. */
export function foeId(foe: FoeLike | undefined): string {
  if (foe?.id && Object.hasOwn(FOE_META, foe.id)) return foe.id
  return (foe?.shape && Object.hasOwn(ART_OF_SHAPE, foe.shape) && ART_OF_SHAPE[foe.shape]) || 'reaver'
}

/** The frame that a picture shows at a time in seconds. */
export const frameAt = (meta: FoeArtMeta, t = 0): number => (meta.anim ? Math.floor(t * 2.2) % 2 : 0)
