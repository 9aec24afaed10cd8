// Whether Beplar's blow is ready.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('beplar', {
  lastTags: ({ flags }) => [flags.strike && 'Подхват'],
  states: ({ flags }) => [
    flags.strike
      ? { name: 'Подхват', text: 'Ударит вне очереди, когда союзник пробьёт врага.' }
      : { name: 'Подхват', on: false, next: true, text: 'Удар вне очереди потрачен.' },
  ],
})
