// The films of combo attacks as other features use them: `import * as Fusions from '…/cine/cut-ins/fusions.ts'`.
export { FILM_MODES as MODES } from '../../shell/options.ts'
export { FusionShow as Show } from './players/fusion-show.ts'
export { FUSION_SHOWS as SHOWS } from './tables.ts'
