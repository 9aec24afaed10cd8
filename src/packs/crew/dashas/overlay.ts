// Dashas's answers.
import { onScreen } from '../../../battle/screen/on-screen.ts'

// The number shown is what is left of the answers that rules.ts refills and spends. The flag is
// unset until her first refill, and then the badge reads ×0.
onScreen('dashas', {
  states: ({ flags }) => [{ name: 'Вспышка', count: `×${flags.counters ?? 0}`, text: 'Ответ на удар по союзнику под щитом.' }],
})
