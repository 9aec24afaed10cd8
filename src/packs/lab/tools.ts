// How the rules of the two join a battle. What they leave on others outlives them.
import { joins } from '../../battle/moments.ts'

export const lab = joins(() => true)
