// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Names, descriptions and short labels of the affixes, keyed by their Russian text. The numbers
// are written out in both languages, so tuning an affix means changing the key and its English
// here along with the rule itself; affixes.test.ts holds many of the same figures. НР in these
// keys is typed in Cyrillic letters, and a Latin HP would make a different key. The minus in the
// countdown label is a true minus sign, not a hyphen. The seven element words are in the genitive,
// the form that the curb phrases below need in Russian, while their English is the plain name.
addEnDict({
  'Усиление свиты': 'Escort Boost',
  'Свита прошла корпоративный фитнес: НР +20%, скорость +30%.': 'The escort took up corporate fitness: HP +20%, SPD +30%.',
  'Усиление босса': 'Boss Boost',
  'У босса личный тренер: НР +30%, скорость +60%.': 'The boss has a personal trainer: HP +30%, SPD +60%.',
  'Усиление первого измерения': 'First Plane Boost',
  'Враги первого измерения выспались: НР +20%, скорость +20%.': 'Enemies of the first plane slept well: HP +20%, SPD +20%.',
  'Усиление второго измерения': 'Second Plane Boost',
  'Враги второго измерения выпили кофе: НР +25%, скорость +40%.':
    'Enemies of the second plane have had their coffee: HP +25%, SPD +40%.',
  'Усиление третьего измерения': 'Third Plane Boost',
  'Врагам третьего измерения пора домой: НР +30%, скорость +60%.':
    'Enemies of the third plane want to go home: HP +30%, SPD +60%.',
  'Отключение фронта': 'Front Outage',
  'Первое попадание каждого героя на поле наносит 1 урон: он здоровается.':
    'The first hit of every hero on the field deals 1 DMG: it is a handshake.',
  'Отключение тыла': 'Rear Outage',
  'Первое попадание каждого героя вне поля наносит 1 урон: он ищет очки.':
    'The first hit of every hero off the field deals 1 DMG: the glasses are somewhere here.',
  'Магматическая бомбардировка': 'Magma Bombardment',
  'Первого героя на поле атакуют вчетверо охотнее, и каждый удар поджигает его на 12% макс. НР в ход, до 5 раз на 3 хода.':
    'The first hero on the field is attacked four times as eagerly, and every hit burns for 12% of max HP a turn, up to 5 times for 3 turns.',
  'Сытная потасовка': 'Hearty Scuffle',
  'Отсчёт битв меньше на 30, отсчёт боссов больше на 20: на десерт время найдётся.':
    'Battle countdowns are 30 shorter, boss countdowns 20 longer: there is always time for dessert.',
  'Неминуемая развязка': 'Inevitable Ending',
  'Отсчёт боссов меньше на 30, отсчёт встреч больше на 20: знакомиться лучше не спеша.':
    'Boss countdowns are 30 shorter, encounter countdowns 20 longer: take your time getting acquainted.',
  'Лишний удар': 'Spare Blow',
  'Каждое пустое место под предмет добавляет попаданиям героя 8% урона: руки-то свободны.':
    "Every empty item slot adds 8% DMG to a hero's hits: the hands are free, after all.",
  'Постоянная травма': 'Lasting Injury',
  '20% каждой потери НР уходит и из максимума, пока от него не останется 40%: шрамы украшают, но дорого.':
    '20% of every loss of HP comes off the maximum, too, until 40% of it is left: scars are expensive jewellery.',
  'Тяжёлая поступь': 'Heavy Tread',
  'Удар врага отодвигает ход героя на 8%: пол ещё дрожит.':
    "An enemy hit delays the hero's turn by 8%: the floor is still shaking.",
  Инерция: 'Inertia',
  'После первого хода враг сразу ходит ещё раз: тормозит он так же плохо, как думает.':
    'After its first turn an enemy acts again at once: it brakes as badly as it thinks.',
  'Бей или беги': 'Fight or Flight',
  'Потеряв половину НР, враг один раз ходит раньше на целый ход: бежит он в вашу сторону.':
    'Once, on losing half its HP, an enemy acts a whole turn earlier: it is fleeing in your direction.',
  'Чистота плоти и духа': 'Purity of Flesh and Spirit',
  'Впервые потеряв половину НР, враг смывает ослабления и лечит 10% НР и ещё 2% за каждое: вода была святая.':
    'On first losing half its HP, an enemy washes off its debuffs and heals 10% HP plus 2% for each: the water was holy.',
  'Синхронные действия': 'Synchronised Actions',
  'Когда союзник ускоряет ход, боссы и элита приближают свой на 20%: подсматривают.':
    "When an ally's turn is advanced, bosses and elites advance by 20% too: they are copying.",
  'Критическая загадка': 'Critical Riddle',
  'После удара врага лечение и щиты героя на ход слабее на 50%: он думает над ответом.':
    "After an enemy hit the hero's healing and shields are 50% weaker for a turn: the answer is on the tip of the tongue.",
  Истощение: 'Exhaustion',
  'Герои, на которых меньше 3 предметов, наносят на 20% меньше урона: холодно.':
    'Heroes wearing fewer than 3 items deal 20% less DMG: it is chilly.',
  Криосон: 'Cryosleep',
  'Спасённого от гибели героя замораживает и оглушает: врач велел полежать.':
    'A hero saved from death is frozen and stunned: the doctor prescribed bed rest.',
  'Потерянная удача': 'Lost Luck',
  'Шанс счастливого удара ниже на 25%: удача вышла и не сказала, когда вернётся.':
    'The chance of a lucky hit is 25% lower: luck has stepped out and left no note.',
  'Охота на слабых': 'Weakling Hunt',
  'Герои 1★ на поле получают на 20% больше урона: сезон открыт.': '1★ heroes on the field take 20% more DMG: the season is open.',
  'Пылающая месть': 'Blazing Vengeance',
  'Гибель рядового врага даёт остальным на ход 8% урона, и это складывается: в отделе его любили.':
    'The death of a normal enemy gives the others 8% DMG for a turn, and it adds up: the department was fond of him.',
  'Исчезновение энергии': 'Vanishing Energy',
  'Попав по врагу, герой на поле теряет 4 энергии, но не больше раза за действие: счётчик крутится.':
    'On hitting an enemy, a hero on the field loses 4 Energy, at most once an action: the meter is running.',
  'Пример для подражания': 'Role Model',
  'Лучший по урону герой бьёт на 25% слабее, остальные на 10% сильнее: он стесняется, они стараются.':
    'The top damage dealer strikes 25% weaker, the others 10% harder: one is shy, the rest are trying.',
  'Карточка «Второй шанс»': 'Second Chance Card',
  'Второй шанс': 'Second chance',
  'Каждый враг один раз встаёт после гибели с 10% НР: у него карточка.':
    'Every enemy gets up once after falling, with 10% HP: it has a card.',
  'Сверх выносливости': 'Beyond Endurance',
  'Каждое 7-е попадание по врагу приближает его действие на целый ход: терпел он честно.':
    'Every 7th hit on an enemy advances its action by a whole turn: it did try to be patient.',
  Самооборона: 'Self-Defence',
  'Попав по врагу, герой на поле раз за действие получает сдачи на 120% атаки врага, но не насмерть: по закону.':
    "On hitting an enemy, a hero on the field takes 120% of the enemy's ATK in return once an action, never fatally: it's the law.",
  'Быстрое охлаждение': 'Rapid Cooling',
  'Каждое потраченное очко навыка с шансом 15% замораживает героя после действия: не горячитесь.':
    'Every Skill Point spent has a 15% chance to freeze the hero after the action: keep cool.',
  'Срочный гемостаз': 'Urgent Haemostasis',
  'Враги приходят с 80% НР и 3 раза лечат 15% после хода: перевязка на бегу.':
    'Enemies arrive with 80% HP and heal 15% after their turn 3 times: bandaged on the run.',
  'Смена скоростей': 'Gear Shift',
  'Двое самых быстрых на поле медленнее на 40%, двое самых медленных быстрее на 25%: перепутали обувь.':
    'The two fastest on the field are 40% slower, the two slowest 25% faster: somebody mixed up the shoes.',
  'Это ловушка': "It's a Trap",
  'В начале боя каждый герой на поле с шансом 40% отстаёт на 20% хода: предупреждали же.':
    'At the start every hero on the field has a 40% chance to be delayed by 20%: there was a sign.',
  'Сокровище в мусор': 'Treasure to Trash',
  'Первый продвинутый предмет измерения с шансом 50% окажется мусорным мешком: зато упаковка какая.':
    'The first advanced item of each plane has a 50% chance to be a trash bag: but what packaging.',
  'В 40% битв и встреч приходит Убийца времени, чьи удары отнимают у отсчёта по 7: он просто спросить.':
    'The Time Killer joins 40% of battles and encounters, and its hits take 7 off the countdown: it just has a quick question.',
  'Плохой старт': 'Bad Start',
  'Партия начинается с 20 НР команды меньше: вчера отмечали.':
    'The run starts with 20 less team HP: there was a party yesterday.',
  'Связи прежде всего': 'Bonds First',
  'Герои бьют на 5% сильнее, а собственные удары связей слабее на 30%: дружба дружбой.':
    'Heroes strike 5% harder, but the blows of the bonds themselves are 30% weaker: friendship is friendship.',
  Толстокожие: 'Thick-Skinned',
  'Непробитые враги получают на 30% меньше урона: сначала постучите.':
    'Enemies that are not broken take 30% less DMG: knock first.',
  'Притупленное остриё': 'Blunted Point',
  'Герои, у которых снижение урона меньше 20%, бьют на 20% слабее: боятся сдачи.':
    'Heroes with less than 20% DMG reduction strike 20% weaker: somebody might hit back.',
  'Разное отношение': 'Different Treatment',
  'Герои 1★ наносят 80% урона, 2★ 90%, а от 3★ уже 105%: форму выдают по звёздам.':
    '1★ heroes deal 80% DMG, 2★ 90%, and from 3★ up 105%: uniforms are issued by stars.',
  'Ржавая казна': 'Rusty Treasury',
  'Каждый предмет в инвентаре, но не больше 10, даёт врагам 3% урона и 4% его снижения: хранение платное.':
    'Every item in the inventory, up to 10, gives enemies 3% DMG and 4% DMG reduction: storage is not free.',
  'Я один': 'All Alone',
  'С 1 неактивной связью герой наносит 85% урона, с 2 только 60%, с 3 и больше 30%: ему не звонят.':
    'With 1 inactive bond a hero deals 85% DMG, with 2 only 60%, with 3 or more 30%: nobody calls.',
  'Болезнь роста': 'Growing Pains',
  'С 8 уровня покупка опыта дороже на 1 монету: колени растут отдельно.':
    'From level 8 on, buying experience costs 1 more coin: the knees grow separately.',
  'Дешёвый вкус': 'Cheap Taste',
  'Герои стоимости до 3 бьют на 5% сильнее, остальные на 20% слабее: хлеб вкуснее пирожных.':
    'Heroes of cost 3 and below strike 5% harder, the others 20% weaker: bread beats cake.',
  'Дорогой вкус': 'Expensive Taste',
  'Герои стоимости до 3 бьют на 20% слабее, остальные на 5% сильнее: за вид тоже платят.':
    'Heroes of cost 3 and below strike 20% weaker, the others 5% harder: one pays for the view, too.',

  физики: 'Physical',
  огня: 'Fire',
  льда: 'Ice',
  молнии: 'Lightning',
  ветра: 'Wind',
  кванта: 'Quantum',
  мнимости: 'Imaginary',

  'Отсчёт −7': 'Countdown −7',
  'Аффикс: скорость': 'Affix: speed',
  Запутывание: 'Entanglement',
})

// Phrases with a slot, for texts that differ only by an element. {a} stands after its noun in
// Russian and before it in English: "Сдерживание ветра" becomes "Wind Curb", with "ветра"
// translated by the table above. Two phrases thus serve seven elements in place of fourteen
// entries. The slot must keep its name on both sides.
addEnPhrases({
  'Сдерживание {a}': '{a} Curb',
  'Первые 4 атаки героев {a} наносят 1 урон: враги читали прогноз.':
    'The first 4 attacks of {a} heroes deal 1 DMG: the enemies read the forecast.',
})
