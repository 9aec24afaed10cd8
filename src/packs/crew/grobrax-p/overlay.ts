// The magma of the player's hero on the second Path.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('grobrax_p', {
  tags: ({ flags: { magma } }) => [magma && `Магма ${magma}`],
  states: ({ flags }) => [gauge('Магма', flags.magma, 4, 'Четыре шага усиливают обычную атаку.')],
})
