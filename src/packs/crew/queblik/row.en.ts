// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Пробник: 'Free Sample',
  'Распродажа склянок': 'Bottle Clearance',
  'Товар возврату не подлежит': 'No Returns',
  'Мелкий шрифт': 'Small Print',
  'Каждая атака Квеблик с базовым шансом 65% оставляет на поражённых врагах Порыв ветра на 2 хода: 50% атаки за ход.':
    "Each of Queblik's attacks has a 65% base chance to leave Wind Shear on the enemies hit for 2 turns: 50% of ATK a turn.",
  'Слух пошёл': 'Word Gets Around',
  'Урон всех врагов снижается на 30% на 1 ход.': "All enemies' DMG falls by 30% for 1 turn.",
  'Скидка первому клиенту': 'First Customer Discount',
  'Свежий слух': 'Fresh Rumour',
  'Навык бьёт ещё 1 раз по случайному врагу.': 'The Skill strikes a random enemy 1 more time.',
  Гарантия: 'Warranty',
  'Порыв ветра от таланта держится на 1 ход дольше.': 'Wind Shear of the Talent lasts 1 turn longer.',
  Наценка: 'Markup',
  'Накладные усы': 'False Moustache',
  'Враги под Порывом ветра наносят Квеблик на 15% меньше урона.': 'Enemies under Wind Shear deal 15% less DMG to Queblik.',
  'Товар с прицепом': 'A Bundle Deal',
  'Слух разошёлся': 'Word Got Round',
  'Когда он сражает врага под Порывом ветра, остальные с базовым шансом 100% получают Порыв ветра.':
    'When he defeats an enemy under Wind Shear, the others get Wind Shear with a 100% base chance.',
  'Подвал с кашей': 'A Cellar Full of Porridge',
  'Срочная доставка': 'Express Delivery',
  'Порыв ветра на целях навыка сразу срабатывает на 30%.': 'Wind Shear on the targets of the Skill deals 30% of its DMG at once.',
  'Никому не должен': 'Owes Nobody',
  'Оптом дешевле': 'Cheaper by the Dozen',
  'Порыв ветра от таланта сильнее на 30%.': 'Wind Shear of the Talent is 30% stronger.',
  Квеблик: 'Queblik',
})
