// The records that the closing clip's parts hand to each other.
import type { Texture } from './p3d/renderer.ts'

export type { Texture }

export type Vec3 = readonly [number, number, number]
/** Four by four, column after column: row r of column c is at c * 4 + r. */
export type Matrix = Float32Array
/** 0xRRGGBB, or red, green, blue in 0..1 and how far the colour ignores the light (0 fully lit, 1 not at all). */
export type Colour = number | readonly number[]
export type Rgba = readonly [number, number, number, number]
export type TexturePainter = (c: CanvasRenderingContext2D, w: number, h: number) => void
/** Pauses between steps that each fit into a frame. */
export type SlowPainter = (c: CanvasRenderingContext2D, w: number, h: number) => Generator<void>

/** Triangles on the graphics device. A mesh that was only described so far has no buffer yet. */
export interface MeshHandle {
  vbo: WebGLBuffer | null
  /** Its number of vertices. */
  count: number
}

// --- Light, camera and drawing ---

export interface PointLight {
  pos: Vec3
  color: Vec3
}

/** A pattern of light and shade that the sun throws. */
export interface LightCookie {
  texture: Texture
  matrix: Matrix
  strength: number
}

export interface RenderEnv {
  /** Where the sunlight travels. */
  sunDir: Vec3
  sunColor: Vec3
  ambTop: Vec3
  ambBottom: Vec3
  /** Also the colour of what nothing covers. */
  fogColor: readonly number[]
  fogNear: number
  fogFar: number
  /** The first two shine. */
  points?: readonly PointLight[]
  cookie?: LightCookie
  grade?: Rgba
  exposure?: number
}

export interface RenderCamera {
  eye?: Vec3
  at?: Vec3
  up?: Vec3
  /** The whole vertical angle in degrees. */
  fov?: number
  near?: number
  far?: number
  proj?: Matrix
  view?: Matrix
  /** Factors on red, green and blue, and how far the colours go grey (below 0: away from it). */
  grade?: Rgba
  /** Three by three, column after column. */
  colorM?: readonly number[]
  colorAdd?: Vec3
  fx?: { grain?: number; vignette?: number; time?: number }
}

export interface DrawOptions {
  texture?: Texture | null
  tint?: readonly number[]
  uvScroll?: readonly [number, number]
  /** One colour without light, fog or finish. */
  flat?: Rgba
  alpha?: number
  noFog?: boolean
  noCookie?: boolean
  additive?: boolean
  blend?: boolean
  /** Darkens a pixel once, however many such draws overlap. */
  shadow?: boolean
}

// --- Figures ---

/** Proportions of a body. */
export interface RigDims {
  chestY: number
  neckY: number
  headY: number
  shX: number
  shY: number
  upper: number
  fore: number
  hipX: number
  hipY: number
  thigh: number
  shin: number
}

/** L is the figure's own left. Targets ending in w are points of the world and win over those in the body's frame. */
export interface RigPose {
  /** The pelvis. */
  p?: Vec3
  up?: Vec3
  fwd?: Vec3
  /** Spine and neck angles. */
  sp?: Vec3
  nk?: Vec3
  /** Wrists. */
  hL?: Vec3
  hR?: Vec3
  hLw?: Vec3
  hRw?: Vec3
  /** Elbow poles. */
  eL?: Vec3
  eR?: Vec3
  eLw?: Vec3
  eRw?: Vec3
  /** Wrist angles. */
  wL?: Vec3
  wR?: Vec3
  /** Ankles. */
  fL?: Vec3
  fR?: Vec3
  fLw?: Vec3
  fRw?: Vec3
  /** Knee poles. */
  kL?: Vec3
  kR?: Vec3
  kLw?: Vec3
  kRw?: Vec3
  /** Foot angles. */
  aL?: number
  aR?: number
}

type Side = 'L' | 'R'
export type RigPart = 'pelvis' | 'chest' | 'neck' | 'head' | `${'upper' | 'fore' | 'hand' | 'thigh' | 'shin' | 'foot'}${Side}`
export type RigPoint = 'head' | 'chest' | 'pelvis' | `${'shoulder' | 'elbow' | 'wrist' | 'hip' | 'knee' | 'ankle'}${Side}`

/** Where every part of a posed body is. */
export type RigSolution = Record<RigPart, Matrix> & { pts: Record<RigPoint, Vec3> }

export type CastId = 'zibek' | 'grorax' | 'rageplo' | 'pugrigre'
export type EyeState = 'open' | 'shut' | 'sleep' | 'half' | 'annoyed' | 'worry' | 'cry' | 'wide' | 'terror' | 'shock'
export type MouthState = 'smile' | 'shut' | 'pout' | 'o' | 'open' | 'flat' | 'grit' | 'happy' | 'scream' | (string & {})

export interface CastPose extends RigPose {
  /** The pelvis, in place of `p`. */
  pos?: Vec3
  yaw?: number
  lean?: number
  roll?: number
  eyes?: EyeState
  mouth?: MouthState
  /** Where the eyes look: x to the figure's own left, y down, -1 to 1. */
  gaze?: readonly [number, number]
  blush?: boolean
  cloak?: boolean
  hat?: boolean
  holdCat?: CatHoldSpec
  /** Lifts a standing body. */
  dy?: number
}

export interface CastEntry {
  who: CastId
  pose: CastPose
}

/** A character's colours. */
export interface CastPalette {
  dim: RigDims & { head: number }
  male?: boolean
  skin: number
  hair: number
  hairMid: number
  hairTip: number
  brow: number
  eye: string
  eyeDark: string
  eyeLight: string
  lash: string
  top: number
  topDark?: number
  trim?: number
  gold?: number
  sleeve: number
  band?: number
  skirt?: number
  petticoat?: number
  stocking?: number
  bandage?: number
  armor?: number
  armorShade?: number
  orange?: number
  ribbon?: number
  glove?: number
  leg?: number
  greave?: number
  cape?: number
  capeDark?: number
  capeIn?: number
  belt?: number
  pants?: number
  boot?: number
  cuff?: number
  sole: number
}

export type LimbSet = Record<
  'upperL' | 'upperR' | 'foreL' | 'foreR' | 'thighL' | 'thighR' | 'shinL' | 'shinR' | 'foot' | 'hand',
  MeshHandle
>

export interface CastModel {
  cfg: CastPalette
  eyeTex(state: EyeState, gaze?: readonly [number, number], blush?: boolean): Texture
  mouthTex(state: MouthState): Texture
  mHead: MeshHandle
  mEyePatch: MeshHandle
  mMouthPatch: MeshHandle
  mHair: MeshHandle
  mHairBack?: MeshHandle
  mHat?: MeshHandle
  mTorso: MeshHandle
  mPelvis: MeshHandle
  mCape?: MeshHandle
  extras?: Record<'pauldron' | 'wing', MeshHandle>
  limbs: LimbSet
}

export interface CastModels {
  chars: Record<CastId, CastModel>
}

// --- Creatures ---

/** The cat in somebody's arms, in the axes of the chest. */
export interface CatHoldSpec {
  off: Vec3
  yaw?: number
  pitch?: number
  roll?: number
  scale?: number
  head?: Vec3
}

/** The tadpole in somebody's hands: between the wrists, or at one of them, or at the chest. */
export interface HoldSpec {
  who: CastId
  at?: 'chest'
  hand?: Side
  off?: Vec3
  yaw?: number
  pitch?: number
  roll?: number
}

/** Whom a frog's tongue has caught: it ends at the pelvis and `off`. */
export interface TongueTarget {
  who: CastId
  off?: Vec3
}

export interface TadpoleState {
  pos?: Vec3
  yaw?: number
  pitch?: number
  roll?: number
  scale?: number
  squash?: number
  /** Height of the floor that takes its shadow. */
  ground?: number
  shadowAlpha?: number
  wag?: number
  wagSpeed?: number
  wagAmp?: number
  lift?: number
  swim?: boolean
  tint?: Vec3
  /** Of the tail's length. */
  stretch?: number
  foam?: boolean
  foamY?: number
  hold?: HoldSpec
  /** Where the hands hold it; it counts in place of `pos` and the turns. */
  matrix?: Matrix
}

export interface CatState {
  pos?: Vec3
  yaw?: number
  pitch?: number
  roll?: number
  scale?: number
  walk?: boolean
  phase?: number
  sit?: number
  head?: Vec3
  ground?: number
  held?: boolean
  /** Where somebody holds it; it counts in place of `pos`, the turns and `scale`. */
  matrix?: Matrix
}

export interface ToadState {
  kind?: 'pink' | 'green'
  pos?: Vec3
  yaw?: number
  pitch?: number
  roll?: number
  scale?: number
  ground?: number
  /** The two hands, the frog's left one first, in its own frame or in the world's. */
  arms?: readonly [Vec3, Vec3]
  armsW?: readonly [Vec3, Vec3]
  handTilt?: number
  /** Knee and foot of both hind legs, the left one first. */
  legs?: readonly [readonly [Vec3, Vec3], readonly [Vec3, Vec3]]
  tongueAt?: TongueTarget
  tongueTo?: Vec3
  tongueBow?: Vec3
  tongueWidth?: number
}

export interface CritterMeshes {
  r: import('./p3d/renderer.ts').Renderer
  tadBody: MeshHandle
  sheath: MeshHandle
  tail(wag: number, lift: number, swim?: boolean): MeshHandle
  cat: Record<'body' | 'head' | 'leg', MeshHandle>
  frogs: Record<'pink' | 'green', Record<'body' | 'seg' | 'hand' | 'tongue', MeshHandle>>
  shadow: MeshHandle
  foam: MeshHandle
}

// --- Sets ---

export type SetName =
  'meadow' | 'porch' | 'hall' | 'sofa' | 'gate' | 'mansion' | 'sky' | 'bath' | 'bathLookup' | 'water' | 'bowl' | 'field'

/** What a cut changes in its set. */
export interface SetChanges {
  grassScroll?: readonly [number, number]
  bowl?: Vec3
}

export type WorldTexture =
  | 'skyTeal'
  | 'skyBlue'
  | 'grass'
  | 'flags'
  | 'tiles'
  | 'velvet'
  | 'carving'
  | 'mansion'
  | 'trees'
  | 'mountains'
  | 'waterTop'
  | 'sandy'
  | 'ceiling'
  | 'plaque'

type WorldMesh = 'sky' | 'skyCapTeal' | 'skyCapBlue' | 'ground' | 'porchGround' | 'lookup' | 'lookupTrim' | 'bowl' | 'underwater'

export interface ClipWorld extends Record<WorldMesh, MeshHandle> {
  tex: Record<WorldTexture, Texture>
  porch: Record<'solid' | 'tree', MeshHandle>
  hall: Record<'floor' | 'furniture', MeshHandle>
  sofa: Record<'back' | 'seat' | 'crest', MeshHandle>
  gate: Record<'solid' | 'ground' | 'lawn' | 'trees', MeshHandle>
  mansion: Record<'facade' | 'solid' | 'trees', MeshHandle>
  bath: Record<'room' | 'plaque' | 'water' | 'spout', MeshHandle>
  field: Record<'hills', MeshHandle>
}

// --- The clip ---

/** All that one frame shows. */
export interface ClipStage {
  t: number
  shot: number
  /** 0 black, 1 full light. */
  fade: number
  env: RenderEnv
  set: SetName
  world?: SetChanges
  camera: RenderCamera
  cast: CastEntry[]
  tolim: CatState | null
  tadpole: TadpoleState | null
  toads: ToadState[]
}

export interface ClipScene {
  /** Prepares a little more of the pictures; true once all are ready. */
  warm(): boolean
  render(t: number): { polys: number }
}

export interface ClipRecord {
  id: string
  audio: string
  duration: number
  aspect: number
  cuts: readonly number[]
  stage(t: number): ClipStage
  /** How loud the voice sings, 0..1. */
  voiceAt(t: number): number
  create(renderer: import('./p3d/renderer.ts').Renderer): ClipScene
}
