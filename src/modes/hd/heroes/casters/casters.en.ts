// What the summoners and casters do, in English.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key is the full Russian text as a kit gives it, so rewording a text there leaves the old
// key here matching nothing. The numbers are those at k = 1: 1.5 * k * kQ reads 240% for Dethain's
// first strike, and 2 * k * kQ reads 320% for the coffee, both with kQ at 1.6. In every entry the
// figures stand in the same order in both languages, even where English would rather turn them
// round, as in "for 6 s, by 10%". Decimal commas become points.
addEnDict({
  // greplek
  'Враг на 15 с берёт в долг: бонусные удары по нему на 50% сильнее. Первый взнос Детайн взыскивает сразу, бонусным ударом, а не навыком: 240% атаки.':
    'For 15 s a foe is in debt: bonus strikes on it are 50% stronger. Dethain collects the first instalment at once, by a bonus strike and not by the skill: 240% ATK.',
  'Аванс на 6 с: скорость атаки +30%, и каждый удар Детайн приносит 15 энергии. Проценты потом.':
    "An advance for 6 s: attack speed +30%, and every strike of Dethain's yields 15 Energy. The interest comes later.",
  'Раз в 3 с Детайн взыскивает с должника, а без него с ближайшего врага, 150% атаки. Обычная атака по должнику торопит его на 0,75 с.':
    'Every 3 s Dethain collects 150% ATK from the debtor, or from the nearest foe if nobody owes. A basic attack on the debtor hurries him by 0.75 s.',
  'Рынок растёт 10 с: удары Детайн сильнее на 150%, их крит. урон +25%, а приходит он вдвое чаще. Держите, не продавайте.':
    "The market rises for 10 s: Dethain's strikes are 150% stronger with CRIT DMG +25%, and he calls twice as often. Hold, don't sell.",
  'По договору, который должник не дочитал, обычная атака считается бонусным ударом, а не обычным.':
    "Under a contract that the debtor didn't finish reading, basic attacks count as bonus strikes, not as basic ones.",
  'На росте рынка каждый удар Детайн приносит ещё 10 энергии.':
    "In a rising market every strike of Dethain's yields another 10 Energy.",
  'Каждый удар Детайн по должнику на 15 с повышает крит. урон следующих на 25%, до 50%.':
    "For 15 s, every strike of Dethain's on the debtor raises the CRIT DMG of the next ones by 25%, up to 50%.",
  'Рынок растёт 14 с, и удары Детайн достают всех в радиусе 64 от цели.':
    "The market rises for 14 s, and Dethain's strikes reach everyone within 64 of the target.",
  // quainyk
  'Кофе с собой, один бросок: взрыв в радиусе 80 даёт цели 320% атаки, соседям 128%.':
    'Coffee to go, in one throw: the blast within 80 serves the target 320% ATK and its neighbours 128%.',
  'Горячий перегон радиусом 160 на 6 с. Враги на нём получают на 20% больше огненного урона.':
    'A hot stretch of track, radius 160, for 6 s. Foes on it take 20% more fire DMG.',
  'Каждое своё пробитие и каждое пятое добивание наливают чашку. От третьей кипяток бьёт всех в радиусе 220: 140% атаки.':
    'Every break of your own and every fifth kill pour a cup. The third boils over on all within 220: 140% ATK.',
  'До удара с орбиты полсекунды: 575% атаки в радиусе 200. Кто дальше не едет, оставляет 5 энергии.':
    'Half a second to the strike from orbit: 575% ATK within 200. Whoever gets off here leaves 5 Energy.',
  'Удары с шансом 50% поджигают врага на 6 с: 30% атаки в секунду.':
    'Hits have a chance of 50% to set a foe on fire for 6 s: 30% ATK a second.',
  'Горящим врагам достаётся на 20% больше, а погибая, они взрываются: 40% атаки в радиусе 64.':
    'Burning foes take 20% more, and they burst as they die: 40% ATK within 64.',
  'Каждые три врага, которых навык задел разом, наливают ещё чашку таланта.':
    'Every three foes that the skill hits at once pour another cup for the talent.',
  'За ударом с орбиты следуют ещё два рядом, каждый в 40% силы.':
    'After the strike from orbit two more come down beside it, at 40% strength each.',
  // kaiskyn
  'Кукла, радиус 140, 160% атаки. Тем, у кого не меньше половины HP, ещё 32%.':
    'A doll, radius 140, 160% ATK. Those with half their HP or more: another 32%.',
  'Атака +40% на 9 с, замедлить нельзя. Всё.': 'ATK +40% for 9 s, no slowing. Done.',
  'Враг в радиусе 300 теряет половину HP, и кукла бьёт всех возле него: 40% атаки, радиус 120. Раз в секунду, чаще скучно.':
    'A foe within 300 drops below half its HP, and a doll strikes all around it: 40% ATK, radius 120. Once a second, more would be dull.',
  'Иглы, радиус 260, 500% атаки. Больше слов не дам.': 'Needles, radius 260, 500% ATK. No more words.',
  'Прибавка навыка по врагам, у которых не меньше половины HP, в 2,25 раза больше.':
    "The skill's extra for foes with half their HP or more is 2.25 times as large.",
  'Абсолютная техника замораживает врагов на 1,5 с, а замороженных чужой способностью бьёт на 20% сильнее.':
    "The ultimate freezes foes for 1.5 s and strikes those frozen by another's ability 20% harder.",
  'Обычная атака по врагу, у которого не больше половины HP, бьёт всех в радиусе 64 ещё на 40% атаки.':
    'A basic attack on a foe with half its HP or less strikes all within 64 for another 40% ATK.',
  'Каждый удар куклы из таланта повышает шанс крита на 3% до конца волны, не больше чем на 30%.':
    "Each strike of the talent's doll raises CRIT Rate by 3% until the end of the wave, by 30% at most.",
  // klehogyth
  'Камень поставлен: 160% атаки в радиусе 140. Зантрувел получает ещё 2 удара к своему ходу.':
    'A stone is placed: 160% ATK within 140. Zantruvel gains 2 strikes for his next move.',
  'Ход вне очереди: Зантрувел получает ещё 3 удара и сразу наносит все, что накопил.':
    'A move out of turn: Zantruvel gains 3 strikes and makes all that he has gathered at once.',
  'Зантрувел ходит сам, раз в 6 с или чаще: от 3 до 10 молний по врагам в радиусе 260. Каждая бьёт на 66% атаки, соседей вчетверо слабее.':
    'Zantruvel moves by himself, every 6 s or sooner: 3 to 10 bolts at foes within 260. Each strikes for 66% ATK, and its neighbours for a quarter of that.',
  'Кольцо замкнулось: 500% атаки в радиусе 220. Зантрувел получает ещё 3 удара к своему ходу.':
    'The ring is closed: 500% ATK within 220. Zantruvel gains 3 strikes for his next move.',
  'После навыка шанс крита на 6 с выше на 10%, а потом можно снова подождать.':
    'After the skill CRIT Rate is higher for 6 s, by 10%, and then one may wait again.',
  'Соседи цели получают половину удара Зантрувел вместо четверти.':
    "The target's neighbours take half of Zantruvel's strike in place of a quarter.",
  'Каждый удар Зантрувел на 3 с открывает цель: урон по ней +12%, до 3 раз.':
    "For 3 s each of Zantruvel's strikes opens the target up: DMG to it +12%, up to 3 times.",
})
