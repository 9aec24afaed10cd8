// The train stands in a meadow, and nobody aboard means to leave before the squads are exchanged back.
import type { ScriptStep } from '../../script.ts'
import { talk } from '../talk.ts'

export const aboard = {
  ks_door: [{ lift: ['ax_meadow', 'a'] }],
  // A city is waiting at the same door.
  ks_turn: ['hidreskan|За дверью уже один город, и он плывёт. Хидрескан просит выходить по очереди: сначала город, потом луг.'],
  ks_wait_quainyk: ['quainyk|Отправляться? С чужой командой и жабой на крыше? Сначала разменяйтесь обратно. Я пока сварю жабе.'],
  ks_wait_lablun: ['lablun|Кадр: старый мастер держит одной тростью луг и город. Кадр вырезан, коллега. Закончите с лугом.'],
  ks_rest: [{ heal: true }, '|Диван принимает всех, даже тех, кто в латах. Отряд отдохнул. За окном квакают по очереди.'],
  ks_guest_pugrigre: talk('ks_guest_pugrigre', {
    '': [
      'pugrigre|Диван я проверил, мягкий. Теперь проверяю дверь. Тоже хорошая: слышно, если у вас кто-нибудь взорвётся.',
      'pugrigre|Я никого не жду. Я просто обутый. Чисто случайно.',
    ],
    'ks_i1|ks_i2|ks_i3': [
      'pugrigre|Вчера я споткнулся. Веклайт поймал меня, записал и поставил на место. А где крик? Где беготня?',
      'pugrigre|Передай Гроракс: семьдесят два. Нет, я не видел. Стёкла дрожали на семьдесят два.',
    ],
  }),
} satisfies Record<string, ScriptStep[]>
