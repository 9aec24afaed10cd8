// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

// Keys repeat the Russian names and labels that the battle code pushes, such as 'Хит' for the
// extra hit after an ability, so both must change together.
addEnDict({
  Юмор: 'Humour',
  Хит: 'Hit',
  'Настоящий хит': 'True Hit',
  Смех: 'Laughter',
  Плолок: 'Plolok',
  'Миг Плолок': "Plolok's Moment",
  'Да будет смех': 'Let There Be Laughter',
  'Плолок ходит раньше': 'Plolok acts earlier',
  'Плолок снимает контроль': 'Plolok lifts the control',
  'Глайклор +1': 'Glaiklor +1',
  'Путь Глайклор': 'Glaiklor Path',
  камень: 'rock',
  ножницы: 'scissors',
  бумага: 'paper',
  'Выиграл!': 'Won!',
  Ничья: 'A draw',
  Итог: 'Result',
  '{0} урона': '{0} DMG',
  Сцены: 'Scenes',
  Смотреть: 'Watch',
  'Все подряд': 'All in a row',
  'В меню': 'To the menu',
})

// `{a}` stands for the changing part: the 'промах' in 'Юмор: промах', for one.
addEnPhrases({
  'Юмор: {a}': 'Humour: {a}',
  '{a}: Глайклор +{b}%': '{a}: Glaiklor +{b}%',
})
