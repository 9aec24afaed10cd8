// The English of the result.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'РУБЕЖ УДЕРЖАН': 'THE LINE HELD',
  'РУБЕЖ ПАЛ': 'THE LINE FELL',
  РЕКОРДЫ: 'RECORDS',
  'Запись из истории: награды за неё уже получены': 'A game of the past: its rewards have been booked',
  'К автомату': 'To the cabinet',
  'Запасные таланты': 'Spare gifts',
  Добивания: 'Kills',
  'Турели целы': 'Turrets standing',
  'Время волн': 'Time in waves',
  'Золото заработано': 'Gold earned',
  'Золото потрачено': 'Gold spent',
  'Золото с вылазок': 'Gold from raids',
  'Быстрейший босс': 'Fastest boss',
  'Итог обороны': 'The Defence',
  'Кто держал рубеж': 'Who held the line',
})
