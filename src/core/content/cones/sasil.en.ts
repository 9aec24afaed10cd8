// The English of sasil.ts.
import { addEnDict } from '../../english/record.ts'

// Registers Russian-to-English pairs through a single addEnDict call made as the module loads.
// Number marks such as #3 sit inside finished sentences, so the grammar around them is fixed by
// hand. In the effect of The Last Sword, Honestly, the Russian has a singular after #3 and a
// plural form after #4, and the English follows with "#3 turn" and "#4 turns"; a #3 above one
// would need both key and value reworded. Limits spelled out as words, like "no more than two
// enemies" in Inventory of Reeds, have no mark and won't follow a changed number.
addEnDict({
  'Цветы без фонарщика': 'Flowers without a Lamplighter',
  'Шанс крита +#1%. Каждые #2 скорости сверх 100 дают обычной атаке и навыку урон +#3%, абсолютной технике крит. урон +#4%, до #5 раз.':
    'CRIT Rate +#1%. Every #2 SPD above 100 give Basic Attack and Skill DMG +#3% and the Ultimate CRIT DMG +#4%, up to #5 times.',
  'Фонарщик заболел, и лампы Бригевро зажигала ученица.\nС тех пор цветы у дороги раскрываются ночью. Ждут её.':
    'The lamplighter was ill, and an apprentice lit the lamps of Brigevro.\nSince then the flowers by the road open at night. They wait for her.',
  'Последний меч, честно': 'The Last Sword, Honestly',
  'Крит. урон +#1%. После обычной атаки или навыка без единого крита шанс крита +#2% на #3 ход. Повторно через #4 хода.':
    'CRIT DMG +#1%. After a Basic Attack or Skill without a single CRIT, CRIT Rate is +#2% for #3 turn. Again after #4 turns.',
  'На ножнах пять зарубок: столько раз Бигар клялся, что хватит.\nНа еду осталось ножнами.':
    'Five notches on the scabbard: five times Bigar has sworn that it was the last.\nFor food he has the scabbard left.',
  'Зашито на совесть': 'Sewn to Last',
  'Петля убежала': 'A Stitch Ran Away',
  'Шанс крита +#1%. Урон по врагу со стежком +#2%. Пробив его, герой лечится на #3% макс. HP.':
    'CRIT Rate +#1%. DMG against a stitched enemy +#2%. On breaking it the hero heals by #3% of Max HP.',
  'Заяц порвался от крика и зашит шёпотом.\nШов держит до сих пор, Бредипал проверяет каждый вечер.':
    'The rabbit tore at a shout and was mended with a whisper.\nThe seam still holds; Bredipal checks it every evening.',
  'Спящий дивиденд': 'A Sleeping Dividend',
  'Приручённый долг': 'A Tame Debt',
  'Шанс крита +#1%, урон бонус-атак +#2%. Удары Греплек и Детайн приручают врага: крит. урон по нему +#3%, до #4 раз.':
    'CRIT Rate +#1%, follow-up DMG +#2%. Blows of Greplek and Dethain tame the enemy: CRIT DMG against it +#3%, up to #4 times.',
  'Греплек вложил один спокойный вечер и ждёт дивидендов.\nДетайн уже спит на них.':
    'Greplek invested one quiet evening and is waiting for the dividends.\nDethain is asleep on them already.',
  'Гипотеза всплыла': 'The Hypothesis Floated',
  Допустим: 'Let Us Suppose',
  'Крит. урон +#1% и ещё #2% за каждое ослабление цели, до #3. Метка глупости даёт урон +#4%, бонус-атаки не замечают #5% защиты #6 хода.':
    'CRIT DMG +#1%, and #2% more for each debuff of the target, up to #3. The mark of folly gives DMG +#4% and follow-ups ignoring #5% of DEF for #6 turns.',
  'Доктор погрузил гипотезу в воду. Она всплыла, значит, лёгкая.\nБюст на бортике возразил молча и по делу.':
    'The Doctor lowered a hypothesis into the water. It floated, hence it was light.\nThe bust on the rim objected silently and to the point.',
  'Молния без остановок': 'Lightning, Non-Stop',
  'Следующая станция: вы': 'Next Stop: You',
  'Шанс крита +#1%, по врагам с HP не больше #2% ещё +#3%. После победы над врагом атака +#4% на #5 хода.':
    'CRIT Rate +#1%, and +#3% more against enemies at #2% HP or less. After defeating an enemy ATK is +#4% for #5 turns.',
  'Рельсы под неё не клали. Она не спросила.\nКайскин поймала её за хвост и записала маршрут.':
    'No rails were laid for it. It did not ask.\nKaiskyn caught it by the tail and wrote down the route.',
  'Опись камыша': 'Inventory of Reeds',
  'Одна лишняя': 'One Too Many',
  'Атака +#1%. Пока на поле не больше двух врагов, шанс крита +#2%.':
    'ATK +#1%. While no more than two enemies are on the field, CRIT Rate is +#2%.',
  'Камыш. Ветер. Копьё. Собеседник: отсутствует.\nХороший вечер. Записано.':
    'Reeds. Wind. Spear. Company: none.\nA good evening. Noted.',
  'Подвиг в прямом эфире': 'A Good Deed, Live',
  'Стойте смирно': 'Hold Still, Please',
  'Урон обычной атаки и навыка +#1%, при полной энергии ещё +#2%.':
    'DMG of Basic Attack and Skill +#1%, with full Energy +#2% more.',
  'Семь зрителей и одно доброе дело встретились под красным флагом.\nЗрителей стало восемь. Дело всё ещё одно.':
    'Seven viewers and one good deed met under a red banner.\nThere are eight viewers now. Still one deed.',
  'Батарейка на чёрный день': 'Battery for a Rainy Day',
  'Своя тема': "A Track of One's Own",
  'Шанс крита +#1%. После бонус-атаки или удара в цепочке восстановление энергии +#2% на 2 хода.':
    'CRIT Rate +#1%. After a follow-up or a chain strike Energy Regen is +#2% for 2 turns.',
  'Хватает на триста песен или на один удар.\nБлайнупан носит две.':
    'Good for three hundred songs or for one blow.\nBlainupan carries two.',
  'Урок на закате': 'A Lesson at Sunset',
  'Ещё раз с начала': 'Once More from the Top',
  'Каждая новая атака по тому же врагу повышает урон по нему на #1%, до #2 раз.':
    'Each further attack on the same enemy raises DMG against it by #1%, up to #2 times.',
  'Учительница сказала: «Пока солнце не сядет».\nСолнце засмотрелось и забыло сесть.':
    'The teacher said: "Until the sun goes down."\nThe sun was watching and forgot to.',
  'Рыба подождёт': 'The Fish Can Wait',
  'Не шуметь': 'No Noise',
  'Скорость +#1%, урон +#2%. Полученный удар или трата HP снимают оба до конца ближайшего хода героя.':
    'SPD +#1%, DMG +#2%. Taking a blow or paying HP ends both until a turn of the hero is over.',
  'Бигар ловит рыбу, потому что мечи не едят.\nРыба это знает и жалеет его.':
    "Bigar goes fishing, since swords can't be eaten.\nThe fish knows and pities him.",
  'Ставка на ошибку': 'A Bet on a Mistake',
  'Забыл поставить': 'Forgot to Bet',
  'Шанс крита +#1%. Каждый крит повышает крит. урон на #2%, до #3 раз, до конца хода героя.':
    "CRIT Rate +#1%. Each CRIT raises CRIT DMG by #2%, up to #3 times, until the end of the hero's turn.",
  'Греплек считает карты, доктор считает Греплек.\nБанк снова у доктора: он забыл поставить.':
    'Greplek counts the cards, the Doctor counts Greplek.\nThe Doctor has the pot again: he forgot to bet.',
  'Танец в два цвета': 'A Dance in Two Colours',
  'На счёт «три»': 'On the Count of Three',
  'Атака +#1%. Крит. урон +#2% по врагам со сниженной скоростью или защитой.':
    'ATK +#1%. CRIT DMG +#2% against enemies with lowered SPD or DEF.',
  'Фиолетовый ведёт, красный тоже ведёт.\nРозы на полу держатся подальше.':
    'Violet leads, and red leads too.\nThe roses on the floor keep their distance.',
  'Меч в тёмной воде': 'Sword in Dark Water',
  'До дна': 'To the Bottom',
  'Крит. урон +#1%. Первый крит действия с шансом #2% снимает с врага усиление.':
    'CRIT DMG +#1%. The first CRIT of an action has a #2% chance to remove a buff from the enemy.',
  'Говорят, его держит рука. Рука просит подменить её хотя бы на ужин.':
    'They say that a hand is holding it. The hand would like somebody to take over, if only for supper.',
  'Пять копий мимо': 'Five Spears Wide',
  'Зверь вежлив': 'A Polite Beast',
  'В начале боя шанс крита +#1% на #2 хода.': 'At the start of battle CRIT Rate is +#1% for #2 turns.',
  'Охотников было пятеро, зверь один. Промахнулись все.\nОн подождал, пока они соберут копья.':
    'There were five hunters and one beast. All of them missed.\nIt waited while they gathered their spears.',
})
