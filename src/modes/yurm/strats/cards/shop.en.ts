// The English of the cards about the shop.
import { addEnDict } from '../../../../core/english/record.ts'

// As with the coin cards, the keys are the exact names and texts of shop.ts, so both files must
// change together. The texts state amounts that the code holds on its own: 7 refreshes in
// turnstile, 45 coins and 3 nodes in stocktaking, 16 and 30 coins in the two windows. The vague
// promise of the night market rests on DOUBLE_ODDS in market.ts, where the chance for a fitting
// card at level 5 is 0.04 + 0.02 * 5 = 0.14, provided the pool still has 3 copies.
addEnDict({
  'Ночной рынок': 'Night Market',
  'Герои стоимости 1 и 2 иногда продаются сразу с 2★, за три цены. Чем выше ваш уровень, тем чаще.':
    'Heroes of cost 1 and 2 are sometimes sold at 2★ right away, for three times the price. The higher your level, the more often.',
  Вертушка: 'Revolving Door',
  'Сразу 7 бесплатных обновлений магазина. Голова кружится только у продавца.':
    '7 free refreshes of the shop at once. Only the seller gets dizzy.',
  'Оптовая скидка': 'Bulk Discount',
  'Первая в узле покупка, с которой герой прибавил звезду, возвращает 4 монеты.':
    'The first purchase at a node that earns a hero a star returns 4 coins.',
  'Держите меня втроём': 'Hold Me Back',
  'После узла без единой траты вас ждут 3 бесплатных обновления магазина.':
    'After a node at which you spent nothing, 3 free refreshes of the shop await you.',
  'Два по цене одного': 'Two for the Price of One',
  'Первый герой, которого вы купили в узле, приводит свою копию. Чек один на двоих.':
    'The first hero that you buy at a node brings a copy along. They share the receipt.',
  Переучёт: 'Stocktaking',
  'Сразу 45 монет, но магазин закрыт на 3 узла, считая этот. Внутри пересчитывают сами себя.':
    '45 coins at once, but the shop is closed for 3 nodes, this one included. Inside, they are counting themselves.',
  'Витрина для взрослых': 'Grown-Up Window',
  'Магазин сразу выставляет героев стоимости 4, а вы получаете 16 монет, чтобы не только смотреть.':
    'The shop puts heroes of cost 4 on show at once, and you get 16 coins, to do more than look.',
  'Золотая витрина': 'Golden Window',
  'Сейчас и в начале каждого нового измерения магазин выставляет героев стоимости 5. На первую встречу вам дают 30 монет.':
    'Now and at the start of every new plane the shop puts heroes of cost 5 on show. For the first date you are given 30 coins.',
})
