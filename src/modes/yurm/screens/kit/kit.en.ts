// The English of what the screens of the auto-chess share.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Героев переставляют только во время подготовки.': 'Heroes can only be moved while you prepare.',
  'Команда заполнена. С новым уровнем в ней станет больше мест.': 'The team is full. A new level makes more room in it.',
  'Условия партии этого сейчас не дают.': "The run's conditions don't allow this now.",
  'Пока бой переигрывается, магазин, опыт и продажа закрыты.':
    'While the battle is being replayed, the shop, experience and selling are closed.',
  'Не хватает монет.': 'Not enough coins.',
  'Зона подготовки заполнена.': 'The bench is full.',
  'Мест нет: обещанные герои могут не прийти.': 'No room: promised heroes may not come.',
  'Уровень уже наибольший.': 'The level is already at its highest.',
  'Поставьте на поле хотя бы одного героя.': 'Put at least one hero on the field.',
  'Здесь никого нет.': 'Nobody is here.',
  'Для этого героя нет свободного места.': 'There is no free place for this hero.',
})
