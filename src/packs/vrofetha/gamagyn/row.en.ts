// The English of this hero's row and rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кейсом, по тарифу': 'The Case, Standard Rate',
  'Конфета с сюрпризом': 'Candy with a Surprise',
  'Урон 120%, соседним целям 40%. Ставит Энергетическое поле на 2 хода и заряжает в кейс 2 патрона.':
    '120% DMG, 40% to adjacent targets. Raises the Energy Field for 2 turns and loads the case with 2 shots.',
  'Окончательный расчёт': 'Final Settlement',
  'Поле на 2 хода и урон 150% всем врагам. Остальные союзники получают 10 энергии, а кто из них ходит первым, ещё 20.':
    'The field for 2 turns and 150% DMG to all enemies. The other allies gain 10 Energy, and whoever of them acts first 20 more.',
  'Выстрел оплачен': 'This Shot Is Paid For',
  'Тратит патрон: урон 110%, соседним целям 45%. Поле держится на 1 ход дольше.':
    'Spends a shot: 110% DMG, 45% to adjacent targets. The field lasts 1 turn longer.',
  'В поле защита врагов ниже на 20%, и все они считаются соседями цели. Пробитие открывает цепочку атак.':
    'In the field enemies have 20% less DEF, and all of them count as adjacent to the target. A Break opens a chain attack.',
  Предоплата: 'Payment in Advance',
  'Бой начинается с Энергетическим полем на 1 ход.': 'The battle starts with the Energy Field for 1 turn.',
  'Предложить скидку': 'Offer a Discount',
  'Улыбнуться за доплату': 'Smile for a Surcharge',
  'Скидка своим': 'Staff Discount',
  'Рядом с героем «Врофета» или своей стихии квантовый урон отряда в поле выше на 20%.':
    'Beside a hero of Vrofetha or of her element, the party deals 20% more Quantum DMG in the field.',
  'Третий в подарок': 'Third One Free',
  'В кейс входит ещё 1 патрон.': 'The case holds 1 more shot.',
  'Возврат за гильзы': 'Refund on Casings',
  'Выстрел из кейса восстанавливает ещё 4 энергии.': 'A shot from the case restores 4 more Energy.',
  'Скрытая комиссия': 'A Hidden Fee',
  'Урон навыка +16%, его поле держится на 1 ход дольше, но не больше 3 ходов.':
    'Skill DMG +16%, and its field lasts 1 turn longer, up to 3 turns.',
  'Чаевые включены': 'Tips Included',
  'Раз за ход выстрел из кейса восстанавливает ещё 5 энергии.': 'Once a turn a shot from the case restores 5 more Energy.',
  'Кот найден': 'Cat Found',
  'Пени за просрочку': 'Late Fees',
  'Поле снижает защиту ещё на 8%, а после абсолютной техники держится на 1 ход дольше.':
    'The field lowers DEF by 8% more, and lasts 1 turn longer after the Ultimate.',
  'Чужой диван': 'A Borrowed Sofa',
  'Солнечный зайчик': 'A Spot of Sunlight',
  'Каждое её попадание в поле повышает шанс крита по врагу на 1,5% на 2 хода, до 15%.':
    'Each of her hits in the field raises the CRIT Rate against that enemy by 1.5% for 2 turns, up to 15%.',
  'Энергия отряду +10': 'Party Energy +10',
  'Первому клиенту: энергия +20': 'First customer: Energy +20',
  'Энергетическое поле': 'Energy Field',
})
