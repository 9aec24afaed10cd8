// The skeleton of the clip's figures: poses, skins, recorded movements.
export { type LoftOptions, type LoftRing, loft, ring } from './loft.ts'
export { applyMotion, MOTION_KEYS, type MotionData, motion } from './motion.ts'
export { basisM, boneM, frame, ik, solve } from './solve.ts'
