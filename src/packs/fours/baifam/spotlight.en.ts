// The English of Baifam's turn.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the lettering, spoken lines and closing quote of spotlight.ts exactly, so a line
// changed there has to be changed here too.
addEnDict({
  'ф-фух': 'phew',
  'Приём. Вокруг люди. Ставлю палатку.': 'Come in. People on all sides. Pitching tent.',
  'Закрыто. Родня тоже люди. Приём.': 'Closed. Family counts as people. Over.',
  'Слышу одну себя. Связь отличная.': 'Reading only myself. Loud and clear.',
  'Приём. Посетителей ноль. Лучший день выставки. Конец связи.':
    'Come in. Visitors: zero. Best day of the convention. Over and out.',
})
