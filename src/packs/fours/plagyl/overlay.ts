// The stacks of Plagyl's Gazofe on a foe.
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { KISS } from './row.ts'

onScreen('plagyl', {
  anyStates({ buffs }) {
    const kiss = buffs.find(({ name }) => name === KISS)
    return [kiss && { name: KISS, stacks: kiss.n, turns: kiss.turns, text: 'Складывается, когда Горение наносит урон.' }]
  },
})
