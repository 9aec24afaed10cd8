// The train stands in a meadow, and nobody aboard means to leave before the squads are exchanged back.
import type { ScriptStep } from '../../script.ts'

export const aboard = {
  ks_door: [{ lift: ['ax_meadow', 'a'] }],
  // A city is waiting at the same door.
  ks_turn: ['hidreskan|За дверью уже один город, и он плывёт. Хидрескан просит выходить по очереди: сначала город, потом луг.'],
  ks_wait_quainyk: ['quainyk|Отправляться? С чужой командой и жабой на крыше? Сначала разменяйтесь обратно. Я пока сварю жабе.'],
  ks_wait_lablun: ['lablun|Кадр: старый мастер держит одной тростью луг и город. Кадр вырезан, коллега. Закончите с лугом.'],
  ks_rest: [{ heal: true }, '|Диван принимает всех, даже тех, кто в латах. Отряд отдохнул. За окном квакают по очереди.'],
} satisfies Record<string, ScriptStep[]>
