// The English of the heroes' roles, the threats, the map, the goods and the trials.
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

// Each key is a whole Russian text and has to match its source to the letter, as '3 000 золота с
// вылазок за партию' does in progress.ts. Rewording a text there without changing the key here
// leaves it without its English. Numbers are part of the text and aren't filled in from the
// tables: if fastBoss moves away from 60, the Russian line, this key and its English all need the
// new figure. The test of the trials notices leftover Cyrillic in their names only, not in the
// other texts listed here.
addEnDict({
  'Бьёт широкими дугами в гуще волны': 'Strikes in wide arcs in the thick of the wave',
  'Огненные области по толпе': 'Sets the ground on fire under a crowd',
  'Рывками идёт от добивания к добиванию': 'Dashes from one kill to the next',
  'Тратит своё НР ради ударов от макс. НР': 'Spends HP on strikes that grow with max HP',
  'Стоит под ударами, Тресодрун отвечает каждому': 'Takes the blows; Tresodrun answers each one',
  'Держит линию копьём и замедляет': 'Holds the line with a spear and slows',
  'Стрелок, Детайн бьёт должника': 'A shooter; Dethain strikes whoever is in debt',
  'Кукла добивает полуживых по всей линии': 'The doll finishes off the half-dead all along the line',
  'Генерал с Зантрувел': 'The general with Zantruvel',
  'Приказ себе или турели, знамя на линии': 'Orders for herself or a turret, a banner on the line',
  'Рикошеты по толпе и скорость себе и турелям': 'Ricochets through a crowd, and speed for herself and the turrets',
  'Пробивает стойкость и замедляет': 'Breaks toughness and slows',
  'Шок и детонация периодического урона': 'Shock, and the detonation of DoTs',
  'Баги, уязвимость и снятие брони': 'Bugs, vulnerability and stripped armour',
  'Гравитация: замедляет и стягивает врагов': 'Gravity: slows foes and pulls them together',
  'Щиты на себя, турели и базу': 'Shields for herself, the turrets and the base',
  'Стена: щиты всем рядом и заморозка': 'A wall: shields for everyone near, and freezing',
  'Матрица забирает урон с базы и турелей': 'A matrix takes the damage off the base and the turrets',
  'Лечит себя и базу, ослабляет облаком': 'Heals herself and the base, weakens with a cloud',
  'Отскоки лечения и защита от гибели': 'Healing that bounces, and a guard against death',
  'Целитель в гуще, в его Зоне атаки лечат': 'A healer in the crush; in his Zone attacks heal',

  Северный: 'North',
  Западный: 'West',
  Восточный: 'East',
  Перрон: 'Platform',

  'Лечит 35% НР за 5 с': 'Heals 35% of HP over 5 s',
  '+25% энергии': '+25% Energy',
  'Скорость передвижения +30% на 10 с': 'Move speed +30% for 10 s',
  'У прилавка: база +5% НР, турели +15% НР': 'At the counter: base +5% HP, turrets +15% HP',
  '+60% энергии': '+60% Energy',
  'При гибели поднимает героя с 30% НР': 'Brings a fallen hero back with 30% HP',
  'Граната Типлажу': 'Thyplazhu Grenade',
  '3 заряда на волну. Бросок до 220: 120% урона атаки по кругу 72, оглушение 1 с':
    '3 charges a wave. Thrown up to 220: 120% ATK in a circle of 72, stuns for 1 s',
  'Портативный якорь': 'Portable Anchor',
  'Перенос к своей турели или на площадь, канал 1,5 с, перезарядка 60 с':
    'Takes you to a turret or to the plaza; 1.5 s channel, 60 s cooldown',
  'Щит Гарнизона': 'Garrison Shield',
  'Щит 25% макс. НР на 5 с, перезарядка 45 с': 'A shield of 25% of max HP for 5 s, 45 s cooldown',
  'Взлом врага: снимает усиления и ваши метки, даёт −30% брони на 6 с, перезарядка 40 с':
    'Hacks a foe: strips its buffs, your own marks and 30% of its armour for 6 s, 40 s cooldown',
  'Канал 2 с у турели или базы: лечит её на 15% НР, перезарядка 50 с':
    '2 s channel at a turret or the base: heals 15% of its HP, 50 s cooldown',
  'Золото за добивания +20%, свинка-копилка видна на мини-карте': 'Gold for kills +20%, and the piggy bank shows on the minimap',
  '+60 золота в начале каждого перерыва; продаются за полную цену':
    '+60 gold at the start of every break; sells for its full price',

  'макс. НР': 'max HP',
  броня: 'armour',
  'урон атаки': 'ATK',
  'скорость атаки': 'attack speed',
  'скорость передвижения': 'move speed',
  'пробивание брони': 'armour penetration',
  'ускорение перезарядки': 'faster cooldowns',
  'исходящее лечение': 'healing given',
  'прочность щитов': 'shield strength',
  'урон пробития': 'break DMG',
  'восстановление энергии': 'Energy Regen',
  'урон своей стихии': "DMG of the hero's element",
  'урон обычных атак': 'basic attack DMG',
  'урон навыка': 'skill DMG',

  'Броня +15%': 'Armour +15%',
  'Исходящее лечение +10%': 'Healing given +10%',
  'Атака +8%': 'ATK +8%',
  'Физический урон +10%': 'Physical DMG +10%',
  'Огненный урон +10%': 'Fire DMG +10%',
  'Ледяной урон +10%': 'Ice DMG +10%',
  'Электрический урон +10%': 'Electric DMG +10%',
  'Ветряной урон +10%': 'Wind DMG +10%',
  'Квантовый урон +10%': 'Quantum DMG +10%',
  'Урон пробития +16%': 'Break DMG +16%',
  'Мнимый урон +10%': 'Imaginary DMG +10%',
  'Атака +6%. Пока бонус скорости атаки не ниже 40%, атака ещё +12%':
    'ATK +6%. While the attack speed bonus is 40% or more, another +12%',
  'Скорость атаки +6%. Если бонус скорости атаки не ниже 40%, в начале волны оставшаяся перезарядка способностей короче на 40%':
    'Attack speed +6%. With an attack speed bonus of 40% or more, what is left of the cooldowns drops by 40% as a wave begins',
  'Шанс крита +6%. Если он не ниже 50%, урон абсолютной техники и дополнительных ударов +15%':
    'CRIT Rate +6%. At 50% or more, ultimates and bonus strikes deal +15% DMG',

  'Щиты от способностей прочнее на 20%': 'Shields from abilities are 20% stronger',
  '+100 энергии в начале волны и при возвращении в бой': '+100 Energy as a wave begins and on returning to the fight',
  'Скорость атаки +6%, урон обычных атак +10%': 'Attack speed +6%, basic attack DMG +10%',
  'Нанося и получая удары, герой повышает атаку на 5% на 6 с, до 5 раз':
    'Every blow dealt or taken raises ATK by 5% for 6 s, up to 5 times',
  'Урон навыка +12%. Первый огненный удар после абсолютной техники сильнее на 12%':
    'Skill DMG +12%. The first fire hit after an ultimate is 12% stronger',
  'После абсолютной техники крит. урон +25% на 6 с': 'After an ultimate, CRIT DMG +25% for 6 s',
  'После навыка атака +20% на 3 с': 'After a skill, ATK +20% for 3 s',
  'Абсолютная техника сокращает оставшуюся перезарядку навыка и техники на 25%':
    'An ultimate cuts what is left of the cooldowns of skill and technique by 25%',
  'Удары не замечают 10% брони, а у врагов со слабостью к квантовому урону 20%':
    'Hits ignore 10% of armour, and 20% on foes that are weak to quantum',
  'Урон пробития +16%. Каждое своё пробитие даёт 3 энергии': 'Break DMG +16%. Every break of your own gives 3 Energy',
  'По ослабленным врагам шанс крита +10%, по врагам в Заточении крит. урон +20%':
    'CRIT Rate +10% against weakened foes, CRIT DMG +20% against imprisoned ones',

  'Держит рубеж': 'Holds the Line',
  'Победа без павших турелей': 'A win without a fallen turret',
  'Победа без гибели героя': "A win without a hero's death",
  'Бой с боссом короче 60 с': 'A boss fight shorter than 60 s',
  '3 000 золота с вылазок за партию': '3,000 gold from raids in one run',
  'Три звёзды на Тяжёлой': 'Three stars on Hard',
  'Победа вдвоём': 'A win as a pair',
  'Победа вчетвером': 'A win as a crew of four',
  'Победа, и никто не вышел из-за стола': 'A win, and nobody left the table',
  'Сборка удержала рубеж': 'Build: it held the line',
  'Сборка: оболочка и способности с пяти Путей': 'Build: a shell and abilities from five Paths',
  'Сборка: полная запись одного героя': "Build: one hero's full record",
  'Сборка: чужое тело': "Build: in somebody else's body",
})

// Trials for heroes and difficulties are put together from a prefix and a name, so one pattern
// serves them all: the prefix becomes 'A win: ' and the captured name goes through tr by itself. A
// new hero's trial needs no line of its own here, only a name that tr knows. The colon and space
// keep the pattern off 'Победа вдвоём' and 'Победа, и никто не вышел из-за стола', which are whole
// entries of the dictionary above.
addEnPatterns([[/^Победа: (.+)$/, (_, name) => `A win: ${tr(name)}`, 'Победа: ']])
