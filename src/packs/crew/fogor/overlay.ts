// Fogor's charges.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('fogor', {
  passing: ['Семь булавок', 'Общий стол'],
  // With a charge of 0 the list holds that 0 instead of a label; states does likewise.
  tags: ({ flags: { charge } }) => [charge && `Заряд ${charge}`],
  states: ({ flags: { charge } }) => [charge && { name: 'Заряд Фогор', text: `Зарядов: ${charge} из 5.` }],
})
