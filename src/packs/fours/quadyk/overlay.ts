// What makes Quadyk's extra swings more, and stronger.
import { pct } from '../../../battle/formats.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { DAWN, DEEDS } from './row.ts'

onScreen('quadyk', {
  states: ({ flags: { deeds } }) => [
    deeds && gauge('Засчитанные взмахи', deeds, DEEDS.most, `Добавочный взмах сильнее на ${pct(DEEDS.each * deeds)}.`),
  ],
  extra: { [DAWN]: 'У навыка ещё 2 попытки Добавочного взмаха вполсилы.' },
})
