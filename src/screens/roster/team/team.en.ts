// The English of the team editor and the grid of heroes.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Место: 'Slot',
  Лидер: 'Leader',
  Отряд: 'Squad',
  Убрать: 'Remove',
  Обзор: 'Overview',
  Добавить: 'Add',
  'Обзор отрядов': 'All squads',
  Поставить: 'Assign',
  Избранное: 'Favourite',
  'Пока в команде гости, отряд сменить нельзя.': "The squad can't be changed while guests are in the team.",
  'избранные идут сразу после отряда · отметить или снять: клавиша F':
    'favourites come right after the party · F marks and unmarks',
  'избранные идут сразу после отряда · отметить: «Персонажи», клавиша F':
    'favourites come right after the party · to mark one: "Characters", key F',
})
