// The film maker's whole tool box: `import * as Cine from '…/cine/cine.ts'`.

export { dither } from './kit/pictures.ts'
export * as Kit from './kit.ts'
export { Player } from './player.ts'
export { CINES, type CineDef, closeup, type Shot, type ShotPainter, two } from './shots.ts'
export { type CineStage, stage } from './stage.ts'
export { frame, STILLS, still, stillReady } from './stills.ts'
