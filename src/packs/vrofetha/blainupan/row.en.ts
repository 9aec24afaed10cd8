// The English of this hero's row and rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Трек первый': 'Track One',
  'Урон 100%, Серия +1.': '100% DMG, Series +1.',
  'Трек второй. Быстрый': 'Track Two. A Fast One',
  'Урон 240% и 25 урона стойкости. Сбрасывает Серию.': '240% DMG and 25 Toughness DMG. Resets the Series.',
  'На полную громкость': 'At Full Volume',
  'Урон 360%. Серия заполняется.': '360% DMG. Fills the Series.',
  Гром: 'Thunder',
  'При Серии 3 обычная атака становится Громом, а навык снимает на 64% больше стойкости. Пробитие открывает цепочку атак.':
    'At Series 3 the Basic Attack becomes Thunder, and the Skill takes 64% more Toughness. A Break opens a chain attack.',
  'Проверка звука': 'Sound Check',
  'Все враги получают электрический урон в 50% атаки Блайнупан.': "All enemies take Electric DMG of 50% of Blainupan's ATK.",
  'Дать один наушник': 'Share an Earphone',
  'Дослушать трек': 'Hear the Track Out',
  'Общий ритм': 'A Common Beat',
  'Рядом с героем «Врофета» или своей стихии удар в цепочке даёт ударившему 10 энергии.':
    'Beside a hero of Vrofetha or of her element, a chain strike gives its striker 10 Energy.',
  'Слышно треск': 'She Hears It Crack',
  'Любое пробитие, после которого враг устоял, восстанавливает ей 5 энергии.':
    'Any Break that the enemy survives restores 5 Energy to her.',
  'Звон в ушах': 'Ringing Ears',
  'Гром с базовым шансом 100% накладывает Шок на 2 хода: 60% атаки за ход.':
    'Thunder has a 100% base chance to Shock for 2 turns: 60% of ATK a turn.',
  'Свежие батарейки': 'Fresh Batteries',
  'После Грома восстановление энергии +12% на 2 хода.': 'After Thunder, Energy Regen +12% for 2 turns.',
  'Больше басов': 'More Bass',
  'Урон Грома по пробитому врагу +30%. При полной Серии навык снимает ещё на 10% больше стойкости.':
    'Thunder deals 30% more DMG to a Broken enemy. At full Series the Skill takes another 10% more Toughness.',
  'Карандаш для кассеты': 'A Pencil for the Tape',
  Разветвитель: 'The Splitter',
  'Её абсолютная техника и удар в цепочке дают другим электрическим героям 5 энергии.':
    'Her Ultimate and her chain strike give other Electric heroes 5 Energy.',
  'Финал «Пульса»': 'The End of Pulse',
  'Вторая сторона': 'Side B',
  'После навыка 8 следующих обычных атак и Громов наносят на 45% больше урона.':
    'After the Skill the next 8 Basic Attacks and Thunders deal 45% more DMG.',
})
