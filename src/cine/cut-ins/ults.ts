// The films of ultimates as other features use them: `import * as Ults from '…/cine/cut-ins/ults.ts'`.
export { FILM_MODES as MODES } from '../../shell/options.ts'
export { BURST } from './art/bursts.ts'
export * as Art from './art/props.ts'
export * as Stage from './art/stage.ts'
export { TEAM_FX, TEAM_TINT } from './art/team-fx.ts'
export { UltShow as Show } from './players/ult-show.ts'
export { ULT_SHOWS as SHOWS } from './tables.ts'
