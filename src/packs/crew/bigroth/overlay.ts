// What Tresodrun has promised, and whom he remembers.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('bigroth', {
  states: ({ flags: { promise } }) => [
    promise && { name: 'Тресодрун обещал', count: `×${promise}`, text: 'Следующий ответ сильнее и задевает соседей.' },
  ],
  marks: {
    tresodrunMark: () => 'Тресодрун запомнил цель и ударит её сильнее.',
  },
  extra: {
    'Руки Тресодрун': 'На каждый удар по этому герою ответит Тресодрун.',
  },
})
