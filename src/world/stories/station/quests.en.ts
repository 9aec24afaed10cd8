// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дойти до титров': 'As Far as the Credits',
  'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин хочет знать, что там в конце.':
    'Two hundred and fourteen testers have walked out of the simulation Zebrer halfway. Kaiskyn wants to know how it ends.',
  'Зайти в офис Кайскин на станции': "Drop in at Kaiskyn's office on the station",
  'Из симуляции Зебрер ушли на середине двести четырнадцать испытателей. Кайскин ждёт на станции: туда ведёт «Вуплимский путь» в «Навигации», а дверь офиса справа от Главного пульта.':
    'Two hundred and fourteen testers have walked out of the simulation Zebrer halfway. Kaiskyn is waiting on the station: "Vuplim Line" in Navigation leads there, and the office door is to the right of the Main Console.',
  'Включить Зебрер': 'Switch Zebrer on',
  'Дойти в Зебрер до конца': 'Reach the end of Zebrer',
  'Рассказать Кайскин о титрах': 'Tell Kaiskyn about the credits',
})
