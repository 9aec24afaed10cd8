// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дойти до титров': 'As Far as the Credits',
  'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин хочет знать, что там в конце.':
    'Two hundred and fourteen testers have walked out of the simulation Zebrer halfway. Kaiskyn wants to know how it ends.',
  'Зайти в офис Кайскин': "Drop in at Kaiskyn's office",
  'Включить Зебрер': 'Switch Zebrer on',
  'Дойти в Зебрер до конца': 'Reach the end of Zebrer',
  'Рассказать Кайскин о титрах': 'Tell Kaiskyn about the credits',
})
