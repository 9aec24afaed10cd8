// The four people of the closing clip: builds them, poses them, draws them.
export { CHARS, DIMS } from './chars.ts'
export { build, drawChar } from './models.ts'
export { legLength, solve, standLegs, standY } from './pose.ts'
