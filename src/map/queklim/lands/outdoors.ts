// The colours of the snow planet out of doors and underground.
import type { Tones } from '../../../art/tile-pen.ts'
import type { LandPalette } from '../../lands/kit.ts'

const SNOW: Tones = ['#e2eaf2', '#ffffff', '#a8b8cc']
const DUSK_SNOW: Tones = ['#b8c4d8', '#e4ecf6', '#7e8aa4']
const STEEL: Tones = ['#8a909c', '#c8ccd4', '#3a3e48']
const PIT: Tones = ['#05060c', '#0e1020', '#000000']

/** Plaster, slate and lamplight. */
const town: LandPalette = {
  roof: ['#3e4a60', '#5c6a84', '#2a3246'],
  cap: SNOW,
  face: ['#c89c84', '#dcb6a0', '#946c5c'],
  trim: ['#f0e4d4', '#6a4a44'],
  base: '#5a4446',
  glass: ['#34486a', '#7a9cc8'],
  lit: '#ffd690',
  frame: '#4a342e',
  door: ['#7a3e34', '#a45a48', '#4a2420'],
  rock: ['#6a7488', '#8a94a8', '#464e60'],
  rockCap: ['#dce4ee', '#ffffff', '#a8b6ca'],
  ground: ['#938a8c', '#a8a0a0', '#746c72'],
  snow: '#e2eaf2',
  storeys: 3,
  ground2: ['#a89e9a', '#bcb4ae', '#857c7c'],
  ground3: ['#b8aca2', '#ccc2b6', '#968a84'],
  road: ['#7c7880', '#928e94', '#706c76'],
  rail: STEEL,
  drop: ['#2a3a56', '#3e5274', '#182236'],
  lamp: '#ffd690',
  night: 0.25,
  edge: '#232a3c',
  tint: null,
  rockHouse: true,
}

/** A town on the eve of its feast. */
const city: LandPalette = { ...town, banners: true }

/** The night that had been put off: the boilers are out, and every pane is white. */
const frost: LandPalette = {
  ...city,
  frosted: true,
  glass: ['#8fb0d2', '#e6f4ff'],
  night: 0,
  ground: ['#a3a8b8', '#b4bccc', '#8f95a8'],
  ground2: ['#a2a8ba', '#b2bacb', '#8e95a9'],
  ground3: ['#aab0c0', '#bcc5d4', '#959cb0'],
  road: ['#8a90a4', '#979eb2', '#7f8599'],
  tint: 'rgba(30,60,150,0.2)',
}

/** Its last hours: hardly a lamp burns, and the rime has reached the sills. */
const frozen: LandPalette = {
  ...frost,
  lamps: 0.06,
  face: ['#a9a0ac', '#c4c2d0', '#77748a'],
  ground: ['#b0bccf', '#c8d4e4', '#98a5bb'],
  ground2: ['#aebacd', '#c4d0e0', '#96a3b9'],
  ground3: ['#b8c4d6', '#d0dcea', '#9facc2'],
  tint: 'rgba(20,44,130,0.27)',
}

/** The night of the stoves: the snow has come off the roofs, and somebody sits behind each window. */
const stoves: LandPalette = {
  ...frost,
  bareRoofs: true,
  glass: city.glass,
  frosted: false,
  night: 0.6,
  tint: 'rgba(40,36,110,0.2)',
}

/** The same town on the days after it: wet slate, and the sky in the puddles. */
const spring: LandPalette = {
  ...city,
  cap: null,
  snow: null,
  melt: ['#7c9cbc', '#d4e8f6', '#62809e'],
  rockCap: ['#7c8494', '#a4acb8', '#5a6274'],
  night: 0.1,
  tint: 'rgba(255,210,130,0.06)',
}

/** Back streets that everybody left; the neon signs were forgotten. */
const vashkel: LandPalette = {
  ...town,
  roof: ['#2c2c48', '#44446a', '#1c1c32'],
  cap: ['#c8d0e6', '#f0f4ff', '#8a92b8'],
  face: ['#5a4e72', '#6e6288', '#3e3452'],
  trim: ['#a89cc4', '#362e4a'],
  base: '#2e2842',
  glass: ['#1e2040', '#4a4e80'],
  lit: '#ffcf80',
  frame: '#241e36',
  door: ['#4a3a5c', '#6a5680', '#2c2240'],
  rock: ['#4a4a68', '#666688', '#2e2e46'],
  rockCap: ['#c4cce0', '#eef2fc', '#8a94b4'],
  ground: ['#5e5a78', '#706c8a', '#48445e'],
  snow: '#d4dcea',
  ground2: ['#6a6684', '#7c7896', '#504c6a'],
  ground3: ['#76708e', '#8c86a4', '#58526e'],
  road: ['#4a4662', '#5c5876', '#433f5a'],
  night: 0.35,
  edge: '#16162a',
  tint: 'rgba(90,60,170,0.10)',
}

/** Snow as far as one sees, a trodden path, grey rock. */
const plains: LandPalette = {
  ...town,
  cap: ['#eaf0f8', '#ffffff', '#b4c6dc'],
  face: ['#8a98b0', '#a8b6ca', '#5c6a84'],
  trim: ['#a8b6ca', '#5c6a84'],
  rock: ['#7c8ca8', '#9cacc6', '#54627e'],
  rockCap: ['#cedbeb', '#eef4fb', '#bccbdf'],
  ground: ['#d2deed', '#e8f0f9', '#c0cfe3'],
  snow: '#ffffff',
  storeys: undefined,
  ground2: ['#bccbe0', '#d0dcec', '#94a8c4'],
  ground3: ['#c8d6e8', '#dde7f2', '#aebfd6'],
  road: ['#a6b6d0', '#b8c6dc', '#9caecb'],
  drop: ['#74a2c8', '#86b2d4', '#5684ae'],
  lamp: '#ffcf80',
  lit: '#ffcf80',
  night: 0,
  edge: '#5a7894',
  tint: 'rgba(200,220,255,0.05)',
  rockHouse: false,
  ice: true,
}

/** The town below: brick, boards and every lamp counted. */
const cavern: LandPalette = {
  roof: ['#4a3630', '#624a40', '#302220'],
  cap: null,
  face: ['#74503e', '#8c664e', '#4c3228'],
  trim: ['#a8825e', '#3a261e'],
  base: '#33241f',
  glass: ['#241a1c', '#54404a'],
  lit: '#ffc060',
  frame: '#2a1c18',
  door: ['#6a4630', '#8a6040', '#3e281c'],
  rock: ['#44383c', '#5c4c4e', '#2a2226'],
  rockCap: ['#2a2226', '#362c30', '#1c161a'],
  ground: ['#6a584e', '#7e6a5c', '#4e4038'],
  snow: null,
  ground2: ['#7a5a3e', '#8e6c4c', '#5a402c'],
  ground3: ['#66564e', '#7c6a5e', '#4a3e38'],
  road: ['#5a4a42', '#6e5c50', '#4e4039'],
  rail: STEEL,
  drop: ['#0c080a', '#1a1214', '#000000'],
  lamp: '#ffb050',
  night: 0.85,
  edge: '#1c1416',
  tint: 'rgba(30,40,80,0.10)',
  brick: true,
}

/** The same town when its ore is dying: every third window is lit. */
const rationed: LandPalette = { ...cavern, night: 0.34, lamps: 1 }

/** The same town after lights-out: the tokens are used up. */
const asleep: LandPalette = {
  ...cavern,
  night: 0.08,
  lamps: 1,
  tint: 'rgba(14,16,60,0.34)',
}

/** A dead factory town by night; snow has found a way in. */
const kemrith: LandPalette = {
  ...town,
  roof: ['#262a40', '#3a4060', '#181a2c'],
  cap: ['#a8b4cc', '#d4deee', '#6e7a98'],
  face: ['#565468', '#6c6a80', '#3a3848'],
  trim: ['#8e94ac', '#2e2e40'],
  base: '#26263a',
  glass: ['#161a2e', '#343c5c'],
  lit: '#ffb45a',
  frame: '#1a1a2a',
  door: ['#44384a', '#5c4e62', '#2a2230'],
  rock: ['#2e3450', '#424a6a', '#1c2036'],
  rockCap: ['#1e2236', '#8490ac', '#12141f'],
  ground: ['#70768c', '#868ca2', '#545a70'],
  snow: '#c4cede',
  ground2: ['#62667c', '#767a90', '#484c62'],
  ground3: ['#7c8298', '#9298ae', '#5c6278'],
  road: ['#4c5066', '#60647a', '#42465c'],
  drop: PIT,
  lamp: '#ffb45a',
  night: 0.6,
  edge: '#10121e',
  tint: 'rgba(40,46,120,0.16)',
}

/** The same town with the sun in the hole of its roof. */
const thawed: LandPalette = {
  ...kemrith,
  cap: null,
  snow: null,
  melt: ['#4c6486', '#a8c4dc', '#3a4c6a'],
  roof: ['#3e3648', '#564c62', '#28222f'],
  rockCap: ['#242638', '#54586e', '#14151f'],
  ground: ['#767080', '#8c8694', '#585262'],
  ground2: ['#686272', '#7c7686', '#4c4858'],
  ground3: ['#847e8c', '#9a94a0', '#625c6c'],
  night: 0.35,
  tint: 'rgba(255,200,120,0.06)',
}

/** Beyond the wall: pale stone, pale sky, nobody's footprints. */
const corridor: LandPalette = {
  ...town,
  roof: ['#5a6a84', '#7a8ca8', '#3e4a62'],
  cap: ['#eef4fb', '#ffffff', '#b4c6dc'],
  face: ['#9aa8be', '#b4c0d2', '#6c7a92'],
  trim: ['#dce6f2', '#566580'],
  base: '#4c5a74',
  glass: ['#3a5274', '#8ab4dc'],
  lit: '#a8d8ff',
  frame: '#3a465c',
  door: ['#5a6a88', '#7a8cac', '#3a465e'],
  rock: ['#8494ae', '#a4b4ca', '#5a6a86'],
  rockCap: ['#e8f0f8', '#ffffff', '#bccce0'],
  ground: ['#b4c0d0', '#c8d2e0', '#96a4b8'],
  snow: '#eef4fb',
  ground2: ['#c0cad8', '#d4dce8', '#9caabe'],
  ground3: ['#cad4e2', '#dee6f0', '#a8b6ca'],
  road: ['#a0aec2', '#b4c0d2', '#96a5ba'],
  drop: ['#5a86ae', '#7aa6cc', '#3a6288'],
  lamp: '#a8d8ff',
  night: 0.08,
  edge: '#46566e',
  tint: 'rgba(210,225,255,0.16)',
}

/** The robots' village: deep blue night, warm windows. */
const settle: LandPalette = {
  roof: ['#1e2436', '#2c344c', '#121624'],
  cap: DUSK_SNOW,
  face: ['#4a4e62', '#62667a', '#32364a'],
  trim: ['#8a96b0', '#3a4258'],
  base: '#2a2e40',
  glass: ['#121a2a', '#2a3a58'],
  lit: '#ffc870',
  frame: '#16182a',
  door: ['#2e2a3a', '#46405a', '#1a1622'],
  rock: ['#1e2840', '#2c3858', '#121a2c'],
  rockCap: ['#1a2236', '#8a9ab8', '#0e1424'],
  ground: ['#a8b2c4', '#c8d2e2', '#7e889c'],
  snow: '#dde6f2',
  storeys: 3,
  ground2: ['#5a5e70', '#6e7286', '#42465a'],
  ground3: ['#8e98ac', '#a8b2c4', '#6a7488'],
  road: ['#4a5064', '#5c6278', '#363a4c'],
  rail: STEEL,
  drop: PIT,
  lamp: '#ffc870',
  night: 0.7,
  edge: '#121a2c',
  tint: 'rgba(30,50,130,0.18)',
  rockHouse: true,
}

/** The hill where the winter is kept. */
const hill: LandPalette = {
  ...plains,
  cap: ['#e0f2f2', '#ffffff', '#9cc4cc'],
  rock: ['#4e6e80', '#6e90a0', '#30485a'],
  rockCap: ['#c4dce4', '#ffffff', '#b0ccd6'],
  ground: ['#cfe4ec', '#ecf8fa', '#b8d4e0'],
  ground2: ['#9cb8c6', '#b8d0da', '#7694a6'],
  ground3: ['#b4ccd8', '#cce0e8', '#92b0c0'],
  road: ['#a4c0ce', '#b8d0dc', '#98b6c6'],
  drop: ['#2a6a84', '#4a8ca4', '#184a62'],
  lamp: '#a8f0e0',
  lit: '#a8f0e0',
  edge: '#2c5466',
  tint: 'rgba(150,235,215,0.10)',
  deck: true,
}

/** The field where the white giant lies, in the light of a low sun. */
const pillars: LandPalette = {
  ...plains,
  cap: ['#f6ece0', '#fffaf2', '#ccb4a4'],
  rock: ['#7a6c78', '#9c8c94', '#544854'],
  rockCap: ['#e6d8d2', '#fffaf2', '#d8c8c3'],
  ground: ['#ecdfda', '#fbf4ee', '#dccac6'],
  ground2: ['#b8a6a4', '#ccbcb6', '#94827f'],
  ground3: ['#ccbab4', '#e0d2ca', '#a89490'],
  road: ['#c8b4ae', '#d8c8c0', '#beaaa5'],
  drop: ['#4a3a4c', '#66526a', '#2c2030'],
  lamp: '#ffc070',
  lit: '#ffc070',
  edge: '#54424c',
  tint: 'rgba(255,186,120,0.12)',
  deck: true,
}

/** Between two dates: amber glass over nothing. */
const pathspace: LandPalette = {
  ...cavern,
  roof: ['#3a2414', '#5a3a1e', '#20120a'],
  face: ['#8a5a26', '#b07a38', '#583616'],
  trim: ['#ffd890', '#5a3a1a'],
  rock: ['#7a4c1e', '#a87030', '#482a10'],
  rockCap: ['#5a3614', '#c8883c', '#341e0a'],
  ground: ['#c8862c', '#ffd070', '#7a4c16'],
  ground2: ['#a86c24', '#d89c44', '#6e4414'],
  ground3: ['#b87a2c', '#e8ae54', '#7c5018'],
  road: ['#a06820', '#c88a38', '#94601c'],
  drop: ['#120a18', '#ffc860', '#08040c'],
  lamp: '#ffd070',
  lit: '#ffd070',
  night: 0.5,
  edge: '#2a1406',
  tint: 'rgba(255,190,90,0.08)',
  amber: true,
  brick: false,
}

export const OUTDOORS = {
  city,
  frost,
  frozen,
  stoves,
  spring,
  vashkel,
  plains,
  cavern,
  asleep,
  rationed,
  kemrith,
  thawed,
  corridor,
  settle,
  hill,
  pillars,
  pathspace,
} as const
