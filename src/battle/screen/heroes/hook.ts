// Todrem's rage.
import { onScreen } from '../on-screen.ts'

onScreen('hook', {
  states: ({ flags }) => [flags.enhanced && { name: 'Ярость Тодрем', text: 'Следующий навык усилен.' }],
})
