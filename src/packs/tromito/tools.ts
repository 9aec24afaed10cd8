// How the rules of the pack join a battle. What its heroes leave on others stays whatever becomes of them.
import { joins } from '../../battle/moments.ts'

export const tromito = joins(() => true)
