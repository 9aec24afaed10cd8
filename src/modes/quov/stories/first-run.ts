// The first test: what Zebrer says on the threshold of each domain. Of 214 testers nobody has seen the last ones.
import type { ScriptStep } from '../../../world/script.ts'
import { TIPS } from './tips.ts'

export const firstRun = {
  quov_tut_combat_0: ['zebrer|Удобно? Свет не мешает? Если захотите уйти, выход там же, где у всех.', { tut: TIPS.guard }],
  quov_tut_elite_1: ['zebrer|Здесь остановились двести испытателей. Все сразу вспомнили про чайник.', { tut: TIPS.elite }],
  quov_tut_respite_2: [
    'zebrer|Здесь шестьдесят девять человек присели отдохнуть. Я до сих пор приглушаю свет.',
    { tut: TIPS.rest },
  ],
  quov_tut_combat_3: [
    'zebrer|Вы ещё здесь? Обычно в этом месте уходят. Я и табличку повесил.',
    '|На табличке: «Ничего страшного».',
    { tut: TIPS.second },
  ],
  quov_tut_event_4: [
    'zebrer|До этой рамы дошёл один. Номер двести четырнадцать. Он оставил на стуле пиджак. Я берегу.',
    { tut: TIPS.frame },
  ],
  quov_tut_respite_5: ['zebrer|Сюда не доходил никто. Простите за пыль. Я не знал, что здесь бывает пыль.', { tut: TIPS.last }],
  quov_tut_boss_6: ['zebrer|Дальше босс. А что за ним, не знаю. Я туда не ходил. Не хотел один.', { tut: TIPS.boss }],
} satisfies Record<string, ScriptStep[]>
