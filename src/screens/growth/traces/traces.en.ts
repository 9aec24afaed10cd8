// The English of the trace tree.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Узел: 'Node',
  Открыто: 'Unlocked',
  Улучшить: 'Upgrade',
  Купон: 'Voucher',
  Стоимость: 'Cost',
  'Следов пока нет.': 'No Traces yet.',
  'Открыта с самого начала.': 'Unlocked from the start.',
  'Открыто полностью.': 'Fully unlocked.',
  'Описание появится вместе с переделкой героя.': "A description will come with the hero's rework.",
  'Сначала откройте предыдущий узел.': 'Unlock the previous node first.',
  'Не хватает материалов.': 'Not enough materials.',
  'Узел уже на максимуме.': 'This node is already at its maximum.',
  'Для этого узла нечего получать за Топливные купоны.': 'This node needs nothing that Fuel Vouchers can get.',
  'Редкие материалы': 'Rare Materials',
  'Все Эйдолоны этого Пути уже открыты.': 'All Eidolons of this Path are already unlocked.',
  'Патч 1.6: Следы': 'Patch 1.6: Traces',
  'Доп. способность': 'Bonus Ability',
})
