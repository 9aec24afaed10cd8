// The English of nyden.ts.
import { addEnDict } from '../../english/record.ts'

// Hands one flat object to addEnDict, with the whole Russian text as key and its English as value.
// The call runs when the module loads and nothing is exported, so the entries exist only once
// something imports the module. Titles, effect texts and flavour lines are grouped by order alone.
// Since the key is the full sentence, its punctuation, \n and # marks belong to it, and a changed
// Russian letter makes a different key. Marks go by number, not position: the Coffee Nebula effect
// has #2 before #1 in both languages, while its "up to 5" is plain text to be edited by hand.
addEnDict({
  'Рой метеоритов': 'Meteor Swarm',
  'Посох на один взрыв': 'Staff for One Blast',
  'Сто из ста': 'A Hundred out of a Hundred',
  'Крит. урон +#1%. Каждый Напев усиливает Взрыв Гроракс ещё на #2%.':
    "CRIT DMG +#1%. Each Chant strengthens Grorax's blast by another #2%.",
  'Запасной взрыв не предусмотрен, запасной дом тоже.\nПугригре поставил девяносто восемь: пыль в чае.':
    'There is no spare blast, and no spare house either.\nPugrigre gave it ninety-eight: dust in the tea.',
  'Партия с солнцем': 'A Game with the Sun',
  'Крит. урон +#1%, урон навыка +#2%. После навыка или абсолютной техники Клехогит следующий ход Зантрувел сильнее на #3%.':
    "CRIT DMG +#1%, Skill DMG +#2%. After Klehogyth's Skill or Ultimate Zantruvel's next turn is #3% stronger.",
  'Партия началась вечером. Солнце встало за спиной генерала и смотрит на доску.\nОн думает над ходом. Враг тоже, и зря.':
    "The game began in the evening. The sun has risen behind the general and is looking over his shoulder.\nHe is thinking about his move. So is the enemy, who needn't bother.",
  'Роза разрешила': 'The Rose Gave Leave',
  'Поклон розе': 'A Bow to the Rose',
  'Шанс крита +#1%. Абсолютная техника сильнее на #2% за каждую единицу макс. энергии, до #3 единиц.':
    'CRIT Rate +#1%. The Ultimate is #2% stronger for each point of Max Energy, up to #3 points.',
  'Нефет спросил у розы разрешения её понюхать.\nРоза разрешила и попросила того же.':
    'Nefeth asked the rose whether he might smell it.\nThe rose said yes, and asked whether it might smell him.',
  'Кофейная туманность': 'Coffee Nebula',
  'Атака +#2% за каждого врага на поле, до 5. Когда враг пробит, урон +#1% на 1 ход.':
    'ATK +#2% for each enemy on the field, up to 5. When an enemy is broken, DMG is +#1% for 1 turn.',
  'Квайник чертила маршрут и пролила кофе. Получилась туманность.\nМаршрут теперь идёт через неё: там красиво.':
    'Quainyk was drawing a route and spilled her coffee. It became a nebula.\nThe route now leads through it: the view is good.',
  'Небо с остатком': 'The Sky, with a Remainder',
  'Один в уме': 'Carry the One',
  'Атака +#1% и ещё #2% за каждого задетого врага, до 5. Задев не меньше #3, герой получает скорость +#4% на #5 ход.':
    'ATK +#1%, and #2% more for each enemy hit, up to 5. On hitting at least #3, the hero gains SPD +#4% for #5 turn.',
  'Кайскин разделила небо на звёзды. Одна не делилась.\n«Оставить. Интересно».':
    'Kaiskyn divided the sky by the stars. One would not divide.\n"Keep it. Interesting."',
  'Зеркало для куклы': 'Mirror for a Doll',
  'Одно лицо на всех': 'One Face for All',
  'Шанс крита +#1%. Урон бонус-атак +#3% по врагам с HP не больше #2%.':
    'CRIT Rate +#1%. Follow-up DMG +#3% against enemies at #2% HP or less.',
  'Кукла поправила причёску. Отражение не стало.\nКайскин повысила отражение.':
    'The doll straightened her hair. The reflection did not.\nKaiskyn promoted the reflection.',
  'Чашка в чужую смену': "A Cup on Someone's Shift",
  'Разбудите потом': 'Wake Me Later',
  'Урон +#1% за каждую единицу макс. энергии, до #2 единиц.': 'DMG +#1% for each point of Max Energy, up to #2 points.',
  'На столе письмо: «Архивариуса нет, чай горячий».\nЧай горячий третий год.':
    'On the table is a letter: "The archivist is out, the tea is hot."\nThe tea has been hot for three years.',
  'Звёздный рыцарь, повтор': 'Star Knight, Rerun',
  'Финальная серия': 'Final Episode',
  'Атака +#1%, урон обычной атаки +#2%. После абсолютной техники физ. урон +#3% на 2 хода.':
    'ATK +#1%, Basic Attack DMG +#2%. After the Ultimate Physical DMG is +#3% for 2 turns.',
  'Серию показывали одиннадцать раз. В двенадцатый рыцарь победил быстрее.\nТибот считает, что помог.':
    'The episode was shown eleven times. The twelfth time the knight won faster.\nTiboth believes that he helped.',
  'Восемьдесят третья чашка': 'The Eighty-Third Cup',
  'Ни слова о работе': 'Not a Word about Work',
  'Атака +#1%. После победы над врагом крит. урон +#2% на #3 хода.':
    'ATK +#1%. After defeating an enemy CRIT DMG is +#2% for #3 turns.',
  'Две гостьи молчат четвёртый час и очень довольны беседой.\nЗелёные сладости записали выводы.':
    'Two guests have been silent for four hours and are delighted with the conversation.\nThe green sweets wrote down the conclusions.',
  'Стол на шестерых': 'Table for Six',
  'Добавки нет. Есть': 'No Seconds. Well, Yes',
  'Урон +#1%. Каждая победа героя над врагом повышает атаку на #2%, до #3 раз за бой.':
    'DMG +#1%. Every enemy the hero defeats raises ATK by #2%, up to #3 times a battle.',
  'Хидрескан накрыл на шестерых и сел седьмым.\nХидрескан проводник, ему можно.':
    'Hidreskan laid the table for six and sat down as the seventh.\nHidreskan is the conductor, he may.',
  'Три метеора на память': 'Three Meteors to Remember',
  Пригнитесь: 'Mind Your Heads',
  'Атака +#1%. Если уязвимых к стихии героя целей две или больше, крит. урон +#2% на #3 хода.':
    "ATK +#1%. With two or more targets weak to the hero's element, CRIT DMG is +#2% for #3 turns.",
  'Первый загадали, второй проспали, третий попал в гору.\nГора загадала, чтобы это был последний.':
    'A wish was made on the first, the second was slept through, the third hit a hill.\nThe hill wished that it would be the last.',
  'Коробка «без пяти»': 'A Box Marked Five To',
  'Открыть в срок': 'Open on Time',
  'Атака +#1%. После абсолютной техники шанс крита +#2% на #3 хода.':
    'ATK +#1%. After the Ultimate CRIT Rate is +#2% for #3 turns.',
  'На ленте время: без пяти. Чего именно, коробка не говорит.\nИногда из неё слышно «сейчас-сейчас».':
    'The ribbon gives a time: five to. To what, the box doesn\'t say.\nNow and then somebody inside it calls: "Coming, coming!"',
  'Дорога к тёплому окну': 'The Road to a Warm Window',
  'Ещё немного': 'Not Far Now',
  'Атака +#1%, урон абсолютной техники +#2%.': 'ATK +#1%, Ultimate DMG +#2%.',
  'Окно отодвигается, чтобы путник успел придумать, что скажет.\nХватит и «можно?».':
    'The window keeps moving back, to give the traveller time to think of what to say.\n"May I?" is enough.',
  'Две лестницы к книге': 'Two Ladders to a Book',
  'Том вернут завтра': 'Due Back Tomorrow',
  'Урон абсолютной техники +#1%.': 'Ultimate DMG +#1%.',
  'По левой лестнице поднимаются за ответом, по правой спускаются с вопросом.':
    'One climbs the left ladder for an answer and comes down the right one with a question.',
})
