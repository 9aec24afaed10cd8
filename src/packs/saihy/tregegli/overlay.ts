// The save that Tregegli holds in reserve.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('tregegli', {
  states: (u, battle) => [
    battle.eidOn(u, 2) &&
      !u.flags.lateCheckout && { name: 'Поздний выезд', count: '×1', text: 'Не даст другому союзнику пасть.' },
  ],
})
