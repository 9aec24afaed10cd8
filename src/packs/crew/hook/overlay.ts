// Todrem's rage.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('hook', {
  // While the flag is falsy, the list holds that falsy value in place of a state.
  states: ({ flags }) => [flags.enhanced && { name: 'Ярость Тодрем', text: 'Следующий навык усилен.' }],
})
