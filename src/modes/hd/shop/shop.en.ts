// The English of the arena's shop: its refusals, and what the cones do. A letter in braces is a number.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is itself the key, so it must match the string in the code letter for letter,
// down to spaces, full stops and the minus sign; after rewording a refusal in trade.ts, change its
// key here too. A translation must keep the same letters in braces as its key, though they may
// stand in another order, since the numbers are filled in by letter. For example, {a} of 40% and
// {b} of 12 turn "Break DMG +{a}. Every break of your own gives {b} Energy." into +40% and 12. The
// shop's tests fail if a cone's English still shows Cyrillic or an open brace.
addEnDict({
  'Лавка на площади. F: возврат': 'The shop is on the plaza. F: recall',
  'Продать можно только у лавки': 'You can only sell at the shop',
  'Эта часть уже надета': 'You already wear a piece there',
  'Инвентарь полон: продайте предмет (Delete)': 'No free slot: sell something (Delete)',
  'Конус чужого Пути': 'This cone belongs to another Path',
  'Этот конус уже в ячейке': 'You already have this cone',
  'Такое устройство уже есть': 'You already have this device',
  'Наложение уже S5': 'Already at S5',
  'Улучшаются только реликвии': 'Only relics can be upgraded',
  'Реликвия уже +15': 'This relic is already +15',
  'Реликвия работает сама': 'Relics work by themselves',
  'Срабатывает сама при гибели': 'Works by itself when you fall',
  'Только у прилавка': 'Only at the counter',
  'Работает само': 'Works by itself',
  'Гранаты кончились до перерыва': 'No grenades left until the break',
  'Подойдите к турели или базе': 'Go up to a turret or the base',
  'Якорь: канал 1,5 с': 'Anchor: 1.5 s channel',
  'Якорь сработал': 'The anchor has brought you over',
  'Зонд: канал 2 с': 'Probe: 2 s channel',

  'Урон обычных атак и навыка +{a}.': 'Basic attack and skill DMG +{a}.',
  'Атака +{a}, шанс крита +{b}.': 'ATK +{a}, CRIT Rate +{b}.',
  'Атака +{a}. Победив врага, герой лечится на {b} атаки.': 'ATK +{a}. Defeating a foe heals the hero for {b} of ATK.',
  'Атака +{a}. Урон +{b} по врагам, у которых доля HP не меньше, чем у героя.':
    "ATK +{a}. DMG +{b} against foes whose share of HP is no lower than the hero's.",
  'Шанс крита +{a}, макс. HP +{b}, урон +{c}.': 'CRIT Rate +{a}, max HP +{b}, DMG +{c}.',
  'Атака +{a}. Победа над врагом или полученный удар лечат на {b} атаки и дают урон +{c} на 3 с, не чаще раза в 3 с.':
    'ATK +{a}. Defeating a foe or taking a hit heals for {b} of ATK and gives DMG +{c} for 3 s, once in 3 s at most.',
  'В начале волны шанс крита +{a} на 30 с.': 'As a wave begins, CRIT Rate +{a} for 30 s.',
  'Каждый удар подряд по одному врагу повышает урон по нему на {a}, до 5 раз.':
    'Every hit in a row on the same foe raises DMG against it by {a}, up to 5 times.',
  'Атака +{a}. Пока в радиусе 300 не больше двух врагов, шанс крита +{b}.':
    'ATK +{a}. While there are two foes or fewer within 300, CRIT Rate +{b}.',
  'Шанс крита +{a}. Каждые 10% бонуса скорости атаки дают урон +{b}, до 6 раз.':
    'CRIT Rate +{a}. Every 10% of attack speed bonus gives DMG +{b}, up to 6 times.',
  'Шанс крита +{a}, урон дополнительных ударов +{b}.': 'CRIT Rate +{a}, bonus strike DMG +{b}.',
  'Шанс крита +{a}, по врагам с HP не больше 50% ещё +{b}. После победы над врагом атака +{c} на 6 с.':
    'CRIT Rate +{a}, and another +{b} against foes at 50% HP or less. After defeating a foe, ATK +{c} for 6 s.',
  'Урон абсолютной техники +{a}.': 'Ultimate DMG +{a}.',
  'Атака +{a}, урон абсолютной техники +{b}.': 'ATK +{a}, ultimate DMG +{b}.',
  'Атака +{a}. После абсолютной техники шанс крита +{b} на 10 с.': 'ATK +{a}. After an ultimate, CRIT Rate +{b} for 10 s.',
  'Шанс крита +{a}. Урон +{b} по врагам с HP не больше 50%.': 'CRIT Rate +{a}. DMG +{b} against foes at 50% HP or less.',
  'Крит. урон +{a}, урон навыка +{b}. После навыка и абсолютной техники урон дополнительных ударов +{c} на 6 с.':
    'CRIT DMG +{a}, skill DMG +{b}. After a skill or an ultimate, bonus strike DMG +{c} for 6 s.',
  'Атака +{a} за каждого врага в радиусе 300, до 5. Когда кто-то из врагов пробит, урон +{b} на 6 с.':
    'ATK +{a} for every foe within 300, up to 5. When any foe breaks, DMG +{b} for 6 s.',

  'Атака союзников в радиусе 400 +{a}.': 'ATK of allies within 400 +{a}.',
  'Урон стихии героя у союзников в радиусе 400 +{a}.': "Allies within 400 deal +{a} DMG of the hero's element.",
  'Урон пробития +{a}. Каждое своё пробитие даёт {b} энергии.': 'Break DMG +{a}. Every break of your own gives {b} Energy.',
  'Каждая способность сменяет усиление союзников в радиусе 400: атака +{a}, крит. урон +{b}, восстановление энергии +{c}.':
    'Every ability changes what allies within 400 get: ATK +{a}, CRIT DMG +{b}, Energy Regen +{c}.',
  'Урон пробития +{a}. После абсолютной техники урон союзников в радиусе 400 +{b} на 9 с.':
    'Break DMG +{a}. After an ultimate, DMG of allies within 400 +{b} for 9 s.',
  'Восстановление энергии +{a}. После навыка урон остальных союзников в радиусе 400 +{b} на 6 с.':
    'Energy Regen +{a}. After a skill, DMG of the other allies within 400 +{b} for 6 s.',
  'В начале волны шанс эффекта +{a} на 30 с.': 'As a wave begins, Effect Hit +{a} for 30 s.',
  'Урон +{a} за каждое ослабление цели, до 3.': 'DMG +{a} for every debuff on the target, up to 3.',
  'Урон пробития +{a}. Урон +{b} по врагам, на которых есть периодический урон.':
    'Break DMG +{a}. DMG +{b} against foes with a DoT.',
  'Урон +{a}. Обычная атака, навык и абсолютная техника дают скорость атаки +{b} на 9 с, до 3 раз. Удары опутывают врага Паутинкой: 20% атаки в секунду, 3 с.':
    'DMG +{a}. Basic attack, skill and ultimate give attack speed +{b} for 9 s, up to 3 times. Hits wrap the foe in a Cobweb: 20% ATK a second for 3 s.',
  'Шанс эффекта +{a}. Задетые навыком или абсолютной техникой враги 4 с получают на {b} больше урона.':
    'Effect Hit +{a}. Foes hit by the skill or the ultimate take {b} more DMG for 4 s.',
  'Урон +{a} по врагам с ослаблением. После навыка атака +{b} на 4 с.':
    'DMG +{a} against weakened foes. After a skill, ATK +{b} for 4 s.',

  'Броня +{a}. Пока у героя не больше 50% HP, урон по нему −{b}.':
    'Armour +{a}. While the hero is at 50% HP or less, DMG taken −{b}.',
  'Броня +{a}. Союзники в радиусе 400 получают на {b} меньше урона.': 'Armour +{a}. Allies within 400 take {b} less DMG.',
  'Броня +{a}. Союзники под щитом в радиусе 400 наносят на {b} больше урона.':
    'Armour +{a}. Shielded allies within 400 deal {b} more DMG.',
  'В начале волны урон по всем союзникам −{a} на 20 с.': 'As a wave begins, all allies take −{a} DMG for 20 s.',
  'Макс. HP +{a}. Теряя HP, герой на 4 с повышает урон союзников в радиусе 400 на {b}.':
    'Max HP +{a}. When the hero loses HP, allies within 400 deal {b} more DMG for 4 s.',
  'Броня +{a}. Враги вдвое охотнее выбирают целью героя. Полученный удар на 4 с снижает урон по нему на {b}.':
    'Armour +{a}. Foes are twice as keen on the hero. A hit taken lowers DMG taken by {b} for 4 s.',
  'Исходящее лечение +{a}.': 'Healing given +{a}.',
  'Макс. HP +{a}, исходящее лечение +{b}.': 'Max HP +{a}, healing given +{b}.',
  'Макс. HP +{a}. Обычная атака лечит героя на {b} макс. HP.': 'Max HP +{a}. Basic attacks heal the hero for {b} of max HP.',
  'Макс. HP +{a}. После навыка каждый герой в бою получает {b} энергии.':
    'Max HP +{a}. After a skill, every hero in the fight gets {b} Energy.',
  'Исходящее лечение +{a}. После абсолютной техники скорость атаки союзников в радиусе 400 +{b} на 9 с.':
    'Healing given +{a}. After an ultimate, attack speed of allies within 400 +{b} for 9 s.',
  'Исходящее лечение +{a}, восстановление энергии +{b}. Подлечив кого-нибудь, герой бьёт следующей обычной атакой на {c} сильнее.':
    "Healing given +{a}, Energy Regen +{b}. After healing anybody, the hero's next basic attack is {c} stronger.",
})
