// The training range counts cycles as the other modes do.
export { cycleOf } from '../cycles.ts'
