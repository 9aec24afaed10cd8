// Mabreska, the city behind the snow wall.
import { addEnDict } from '../../record.ts'

// Formation has two keys, the bare word and the longer label with a CRIT DMG suffix; the second is
// a whole key of its own, so a rename has to touch both values. Gabesku's 25% advance is stated in
// the Basic Attack text and again in the talent text, and the two must match. Where the Russian
// sentence shows no gender, English still picks a pronoun: "his feet" for Trikeshal and "she
// regains" for Drahubrem. Шок is Shock as a noun elsewhere, while Brokefas's talent uses "shocked
// enemies" for the same state. Single-word keys stay unquoted.
addEnDict({
  Предупредительный: 'Warning Shot',
  'Урон 100%. Следующий ход Габеску наступает на 25% раньше.': "100% DMG. Gabesku's next turn comes 25% sooner.",
  'Огонь по моей команде': 'Fire on My Command',
  'Приказ Габеску': "Gabesku's Order",
  'Многоуважаемый залп': 'A Most Esteemed Volley',
  Строй: 'Formation',
  'Строй: крит. урон': 'Formation: CRIT DMG',
  'Обычная атака Габеску продвигает её следующее действие вперёд на 25%.':
    "Gabesku's Basic Attack advances her next action by 25%.",
  'Знамя впереди': 'Banner Ahead',
  'Торжественная речь': 'Solemn Speech',
  'Приказ сдаться': 'Order to Surrender',

  'Трикешал Тиже': 'Trikeshal Tizhe',
  'Подвинься, пожалуйста': 'Move Along, Please',
  'Холодный компресс': 'Cold Compress',
  'Шапки, шарфы, стена': 'Hats, Scarves, Wall',
  'Один раз за бой, получив смертельный удар, Трикешал остаётся на ногах с половиной здоровья.':
    'Once in a battle, Trikeshal survives a killing blow and stays on his feet with half of his HP.',
  Закалка: 'Hardening',
  'Надеть на врага шапку': 'Put a Hat on the Enemy',
  'Спеть колыбельную': 'Sing a Lullaby',

  'Брокефас Тиже': 'Brokefas Tizhe',
  'Первый аккорд': 'First Chord',
  'Короткое замыкание': 'Short Circuit',
  'Припев для задних рядов': 'Chorus for the Back Rows',
  Резонанс: 'Resonance',
  'Атаки Брокефас бьют врагов под действием Шока ещё раз: электрический урон в 72% атаки.':
    "Brokefas's attacks hit shocked enemies once more: Electric DMG of 72% of ATK.",
  'Проверка звука': 'Sound Check',
  'Все враги получают электрический урон в 80% атаки Брокефас.': "All enemies take Electric DMG of 80% of Brokefas's ATK.",
  'Соло на гитаре': 'Guitar Solo',
  'Раз, два, раз-два-три': 'One, Two, One-Two-Three',

  Пробник: 'Free Sample',
  'Распродажа склянок': 'Bottle Clearance',
  'Товар возврату не подлежит': 'No Returns',
  'Мелкий шрифт': 'Small Print',
  'Каждая атака Квеблик с шансом 65% оставляет на поражённых врагах Порыв ветра.':
    "Each of Queblik's attacks leaves Wind Shear on the enemies hit with a 65% chance.",
  'Слух пошёл': 'Word Gets Around',
  'Урон всех врагов снижается на 30% на 1 ход.': "All enemies' DMG falls by 30% for 1 turn.",
  'Скидка первому клиенту': 'First Customer Discount',
  'Свежий слух': 'Fresh Rumour',

  'Пункт первый': 'Item One',
  'Изъять и описать': 'Seize and List',
  'Урон 210% и снимает с врага 1 усиление.': '210% DMG and removes 1 buff from the enemy.',
  'Слабые места: список': 'Weak Points: a List',
  Рассекречено: 'Declassified',
  'Атакуя врага, на котором есть ослабление, Драхубрем восстанавливает 10 энергии.':
    'When Drahubrem attacks an enemy that carries a debuff, she regains 10 Energy.',
  'Разведка доложила': 'The Scouts Report',
  'Защита всех врагов снижается на 20% на 2 хода.': "All enemies' DEF falls by 20% for 2 turns.",
  'Зачитать устав': 'Recite the Regulations',
  'Глава первая': 'Chapter One',
})
