// What the melee fighters do, in English.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key is a whole Russian sentence from the kits, with its figures filled in as the text
// functions give them at k = 1. Grobrax's 1.25 * k * kQ stands here as 200%, Vegyx's 4.25 * k * kR
// as 1063%, which is 1062.5% rounded. A reworded sentence, a new radius or a changed factor in a
// kit therefore needs its key changed as well, down to the comma in "1,5 с", and the figures in
// the English value must follow. Entries are grouped by hero: the four abilities, then the two of
// tr, then the two of ei.
addEnDict({
  // grobrax
  'С дороги: дуга 120° радиусом 80, цели 200% атаки, попутным 80%. Всех отодвигает на 40.':
    'Make way: an arc of 120° and radius 80, 200% ATK for the target, 80% for whoever is in transit. Everyone is moved back by 40.',
  'Обход в радиусе 200: героев, турели и базу лечит трижды, всего на 15% макс. HP.':
    'A round of radius 200: heroes, turrets and the base are healed three times, 15% of max HP in all.',
  'За каждое своё пробитие атака +20% на 10 с, складывается 2 раза. Под роспись.':
    'Each break of your own: ATK +20% for 10 s, stacks 2 times. Sign here.',
  'Доставка рывком до 240: цели 675% атаки, остальным 405% в радиусе 96. Распишитесь.':
    'Delivery with a dash of up to 240: 675% ATK for the target, 405% for the rest within 96. Thank you for waiting.',
  'Навык бьёт полукругом, а цель навыка и абсолютной техники получает на 25% больше.':
    'The skill swings in a half circle, and the target of the skill and of the ultimate takes 25% more.',
  'Талант складывается 3 раза, и каждый его уровень даёт 4 брони.':
    'The talent stacks 3 times, and each of its levels gives 4 armour.',
  'Каждый сражённый абсолютной техникой сокращает её перезарядку на 6 с, в сумме до 30 с.':
    'Everyone defeated by the ultimate takes 6 s off its cooldown, up to 30 s in all.',
  'Талант срабатывает и за сражённого врага, а складывается до 4 раз.':
    'The talent counts defeated foes too, and stacks up to 4 times.',
  // skazhegy
  'Отдаёт 30% HP и на 9 с выходит в поле мечей: урон +40%. Вместо обычного удара взмах чужим клинком, 40% атаки и 6% макс. HP, и за каждый ещё 3% HP.':
    'Gives up 30% HP and walks into the field of swords for 9 s: DMG +40%. In place of the basic attack, a swing of a borrowed blade for 40% ATK and 6% of max HP, each paid with another 3% HP.',
  'Чужой меч ведёт сам: отдаёт 20% HP, рывок до 180 и удар на 3% макс. HP по всем на пути.':
    "Somebody else's sword leads the way: gives up 20% HP, dashes up to 180 and strikes all on the path for 3% of max HP.",
  'Меч помнит потери: каждые 10% HP дают заряд. Пять зарядов бьют всех в радиусе 140 и возвращают 25% макс. HP.':
    'The sword remembers what was lost: every 10% HP is a charge. Five charges strike all within 140 and return 25% of max HP.',
  'Отдаёт HP сверх половины или лечится на недостающее. Удар в радиусе 96: цели 250% от суммы 40% атаки, 6% макс. HP и 6% потерянного, соседям 40% этого.':
    'Gives up the HP beyond half, or heals by what is missing. A strike within 96: the target takes 250% of the sum of 40% ATK, 6% of max HP and 6% of the HP lost, its neighbours 40% of that.',
  'При HP не выше половины взмахи в поле мечей ничего не стоят, а получаемое лечение +50%.':
    'At half HP or less the swings in the field of swords cost nothing, and healing received is +50%.',
  'В поле мечей взмах по пробитому врагу возвращает 5% макс. HP, и клинок получает имя.':
    'In the field of swords a swing at a broken foe returns 5% of max HP, and the blade gets a name.',
  'Потерянное HP бьёт цель абсолютной техники в 2,5 раза сильнее.': "HP lost strikes the ultimate's target 2.5 times as hard.",
  'Таланту хватает 4 зарядов, а доля от макс. HP в его ударе выше на 45%.':
    'The talent needs only 4 charges, and the share of max HP in its strike is 45% higher.',
  // bigroth
  'Тресодрун машет всем в радиусе 160, это 192% атаки. Отмеченным машет ещё на 192%, и метки стираются.':
    "Tresodrun waves at everybody within 160, that's 192% ATK. The marked ones get another 192% of waving, and their marks are gone.",
  'Тресодрун спрашивает, кто там: 72% атаки в радиусе 120. Враги в радиусе 160 идут отвечать и 3 с бьют только Бигрот.':
    "Tresodrun asks who's there: 72% ATK within 120. Foes within 160 come to answer and for 3 s strike only Bigroth.",
  'Бигрот получает на 10% меньше урона. Обидчика Тресодрун метит и бьёт на 100% атаки, каждого не чаще раза в секунду.':
    'Bigroth takes 10% less DMG. Whoever hits her, Tresodrun marks and hits for 100% ATK, each of them once a second at most.',
  'Бигрот 6 с получает на 25% меньше урона и притягивает удары врагов. Тресодрун обещает 2 ответа вдвое сильнее, сразу на радиус 96.':
    "For 6 s Bigroth takes 25% less DMG and draws the foes' blows. Tresodrun promises 2 answers, twice as strong and 96 wide.",
  'Ответы Тресодрун на 30% сильнее и достают врагов в радиусе 64, и он просит его похвалить.':
    "Tresodrun's answers are 30% stronger and reach foes within 64, and he would like to be praised for it.",
  'После абсолютной техники Тресодрун 6 с греет: ни оглушить, ни заморозить.':
    'After the ultimate Tresodrun keeps her warm for 6 s: no stun, no freeze.',
  'Тресодрун обещал, что после абсолютной техники атака на 6 с выше на 30%.':
    'Tresodrun promised that after the ultimate ATK is higher for 6 s, by 30%.',
  'Тресодрун с шансом 50% отвечает и за турели и базу в радиусе 300, а сильных ответов после абсолютной техники 3.':
    'With a chance of 50% Tresodrun answers for the turrets and the base within 300 too, and after the ultimate there are 3 strong answers.',
  // vegyx
  'Тихий рывок к врагу, до 200: 352% атаки. Скорость атаки и шага +25% на 6 с.':
    'A quiet dash to a foe, up to 200: 352% ATK. Attack speed and move speed +25% for 6 s.',
  'Лампы погасли: 3 с враги не видят Вегикс. Первый удар из темноты на 4 с повышает урон.':
    'The lamps are out: for 3 s no foe sees Vegyx. The first strike from the dark raises DMG for 4 s.',
  'Одной лампой меньше: добивание повышает урон на 40% на 4 с и возвращает навык, если гасил не он, не чаще раза в 1,5 с.':
    'One lamp less: a kill raises DMG by 40% for 4 s and, once in 1.5 s at most, brings the skill back unless the skill made it.',
  'Рывок к врагу, до 300, и ни звука: 1063% атаки. Ещё 6 с урон повышен.':
    'A dash to a foe, up to 300, and not a sound: 1063% ATK. DMG stays raised for 6 s.',
  'Пока урон повышен, удары Вегикс не замечают 30% брони.': "While DMG is raised, Vegyx's strikes pass through 30% of armour.",
  'Каждая обычная атака тихо приближает навык на 0,6 с.': 'Every basic attack quietly brings the skill 0.6 s closer.',
  'Навык держит 2 заряда, и ускорение от него складывается дважды.': 'The skill holds 2 charges, and its haste stacks twice.',
  'Абсолютная техника на 8 с сажает на цель бабочек: каждый удар Вегикс по ней приносит ещё 15% урона техники, а с погасшей цели они летят к соседней.':
    "For 8 s the ultimate leaves butterflies on the target: each of Vegyx's hits on it brings another 15% of the ultimate's DMG, and when the target goes out they fly to the next.",
  // veklaith
  'Линия 220: первому врагу 416% атаки, остальным 80%. Всем замедление 12% на 6 с, при крите двойное.':
    'A line of 220: 416% ATK for the first foe, 80% for the rest. All slowed by 12% for 6 s, twice that on a crit.',
  'Атака +40%, скорость шага +20% на 9 с. Пост под охраной.': 'ATK +40%, move speed +20% for 9 s. Post manned.',
  'После навыка и техники две обычные атаки сквозь 36% брони. Записано.':
    'After skill and technique, two basic attacks through 36% of armour. Noted.',
  'Линия 320: каждому врагу 1000% атаки, замедленному ещё 300%. Опись без остатка.':
    'A line of 320: 1000% ATK for every foe, another 300% for the slowed. Inventory complete.',
  'По замедленным врагам обычные атаки на 40% сильнее.': 'Basic attacks on slowed foes: 40% stronger.',
  'После обычной атаки вблизи: скорость атаки +20% на 6 с, шанс 50%.':
    'After a basic attack at close quarters: attack speed +20% for 6 s, a chance of 50%.',
  'За добивание абсолютной техникой её перезарядка вдвое короче.': 'For a kill with the ultimate, half its cooldown.',
  'Замедление от навыка на две трети сильнее.': "The skill's slow: two thirds stronger.",
})
