// What those who strengthen allies and weaken foes do, in English.
import { addEnDict } from '../../../../core/english/record.ts'

// Each key is a whole Russian sentence as a kit's text yields it, numbers included: where
// Gabesku's skill has 0.66 * k, the key says 66%, which is its value at a k of 1. A key must agree
// to the last sign, down to the decimal comma in 0,9 and the long minus in −10%. So whoever
// rewords a sentence or changes a number in a kit has to change the key here as well, and the same
// number in the English beside it. The comments inside group the entries by hero; their order has
// no effect on the record.
addEnDict({
  // gabesku
  'Многоуважаемый союзник 3 с бьёт на 66% сильнее и свободен от ослаблений, уважаемая турель стреляет на 50% быстрее. Приказ себе сразу возвращает технику.':
    'For 3 s a most esteemed ally strikes 66% harder and is rid of all debuffs; an honoured turret fires 50% faster. An order to oneself brings the technique back at once.',
  'Знамя стоит 10 с, достопочтенные: в радиусе 220 атака +15%, скорость атаки +10%.':
    'The banner stands for 10 s, worthy defenders: within 220, ATK +15%, attack speed +10%.',
  'Каждая обычная атака приближает навык и технику на 0,9 с. Благодарю за расторопность.':
    'Every basic attack brings the skill and the technique 0.9 s closer. Much obliged for the haste.',
  'Уважаемые союзники в радиусе 300, огонь: атака +55%, крит. урон +30% на 6 с.':
    'Esteemed allies within 300, fire: ATK +55%, CRIT DMG +30% for 6 s.',
  'Каждая обычная атака критическая: бить вполсилы невежливо.': 'Every basic attack is a crit: half measures would be impolite.',
  'Почтенные союзники в радиусе 400 наносят на 10% больше урона.': 'Honourable allies within 400 deal 10% more DMG.',
  'С шансом 50% навык сразу готов снова, но не два раза подряд.':
    'With a chance of 50% the skill is ready again at once, though never twice in a row.',
  'Если турель бьёт врага, уязвимого к ветру, Габеску любезно добавляет 80% атаки, не чаще раза в 3 с.':
    'When a turret hits a foe that is weak to wind, Gabesku kindly adds 80% ATK, once in 3 s at most.',
  // fogor
  'Простите, искра отскочит: до 5 врагов, каждому 80% атаки.': 'Excuse me, this spark bounces: up to 5 foes, 80% ATK each.',
  'Извините за шум: три вспышки за секунду в радиусе 140, каждая на 72% атаки.':
    'Sorry about the noise: three flashes in a second within 140, 72% ATK each.',
  'Каждый новый враг, задетый Фогор, вносит заряд в общий счёт, до 5. За заряд атака в радиусе 300 +14%; через 3 с без новых врагов уходят 2 заряда.':
    'Every new foe that Fogor hits puts a charge on the bill, up to 5. Each charge is ATK within 300 +14%; after 3 s without a new foe 2 charges go.',
  'Всё за мой счёт: союзники в радиусе 300 на 6 с атакуют на 50% и ходят на 30% быстрее.':
    'All on my bill: for allies within 300 and for 6 s, attacks are 50% and steps 30% faster.',
  'Обычная атака с шансом 80% поджигает врага на 9 с: 50% атаки каждые 3 с, извините.':
    'Basic attacks have a chance of 80% to set a foe on fire for 9 s: 50% ATK every 3 s, so sorry.',
  'Огненный урон союзников в радиусе 400 выше на 18%, и семье об этом знать необязательно.':
    "The fire DMG of allies within 400 is 18% higher, and the family needn't hear of it.",
  'Навык задевает до 7 врагов, и обе лишние искры прошу записать на меня.':
    'The skill hits up to 7 foes, and both extra sparks go on my bill, please.',
  'Заряды не уходят, пока Фогор попадает по врагам хотя бы раз в 3 с.':
    'No charge goes while Fogor hits a foe at least once in 3 s.',
  // rotodram
  'Обертон на 9 с на всех в радиусе 300: +32% урона и +50% урона по стойкости. Подавать сразу.':
    'Overtone for 9 s, enough for all within 300: +32% DMG and +50% DMG to toughness. Serve at once.',
  'Обертон на 6 с, а врагам в радиусе 120 по ложке инея: замедление 40% на 4 с. Стойкость тает и без уязвимости.':
    'Overtone for 6 s, and for every foe within 120 a spoonful of rime: slowed by 40% for 4 s. Toughness melts without a weakness too.',
  'Аромат на 400 вокруг: скорость атаки и шага +10%. К каждому пробитию добавить 120% ледяного урона пробития.':
    'An aroma for 400 around: attack speed and move speed +10%. To each break add 120% of ice break DMG.',
  'Сад вокруг Ротодрам, 8 с, радиус 220: союзники не замечают 25% брони. Пробитые в нём враги, едва оправившись, цепенеют ещё на 1 с.':
    'A garden around Rotodram, 8 s, radius 220: allies ignore 25% of armour. Foes broken in it barely recover and go numb for another 1 s.',
  'Урон пробития у союзников в радиусе 400 поднимается на 20%.': 'Break DMG of allies within 400 rises by 20%.',
  'Каждые 10% урона пробития сверх 120% добавляют Обертону 6% урона, до 36%.':
    'Each 10% of break DMG beyond 120% adds 6% DMG to the Overtone, up to 36%.',
  'Союзники в радиусе 400 бьют пробитых врагов на 40% сильнее, взбалтывать не нужно.':
    'Allies within 400 strike broken foes 40% harder, no stirring needed.',
  'Сад цветёт 11 с, а ледяная добавка таланта к пробитию втрое больше.':
    "The garden blooms for 11 s, and the talent's pinch of ice in each break is three times as large.",
  // flyhusi
  'Медленнее, ещё медленнее: 256% атаки цели, 96% соседям в радиусе 72. Весь периодический урон на них тут же звучит на 75%.':
    'Slower, slower still: 256% ATK for the target, 96% for its neighbours within 72. All DoTs on them sound at once, at 75%.',
  'Вступление, тихо: 60% атаки в радиусе 160 и Шок каждому.': 'An opening, piano: 60% ATK within 160, and Shock for everyone.',
  'Каждая третья обычная атака берёт ещё ноту: 140% атаки и Шок на 6 с, 30% атаки в секунду.':
    'Every third basic attack takes another note: 140% ATK and Shock for 6 s, 30% ATK a second.',
  'Занавес в радиусе 260: 200% атаки и Шок, который срабатывает сразу. Теперь падайте.':
    'The curtain, radius 260: 200% ATK and Shock that sounds at once. Now fall.',
  'От абсолютной техники срабатывает не только Шок, а весь периодический урон.':
    'The ultimate sets off every DoT, not Shock alone.',
  'Когда враг падает под Шоком, его партию подхватывает ближайший в радиусе 120.':
    'When a foe falls under Shock, the nearest one within 120 takes up its part.',
  'Нота таланта на 6 с делает периодический урон по цели громче на 30%.':
    "For 6 s the talent's note makes DoTs on the target 30% louder.",
  'Шок тянется 9 с и звучит в 6,2 раза сильнее.': 'Shock is held for 9 s and sounds 6.2 times as strong.',
  // skofyblak
  'Патч на цель: 314% атаки. На 6 с враг уязвим к квантовому урону и получает его на 13% больше, а в команде так же со стихиями остальных.':
    "A patch for the target: 314% ATK. For 6 s the foe is weak to quantum DMG and takes 13% more of it, and in a team the same goes for everyone else's element.",
  'Взлом в радиусе 140: 96% атаки и зависание на 0,8 с. Стойкость падает без проверки уязвимостей.':
    'A break-in within 140: 96% ATK and a freeze of 0.8 s. Toughness drops with no weakness check.',
  'Удары с базовым шансом 72% вносят баг на 9 с: урон −10%, броня −8% или скорость −6%. Это не баг, это список изменений.':
    'Hits with a base chance of 72% commit a bug for 9 s: DMG −10%, armour −8% or speed −6%. Not a bug, a changelog.',
  'Удаление с сервера: 950% атаки и −45% брони на 9 с. Откат не предусмотрен.':
    'Removed from the server: 950% ATK and −45% armour for 9 s. No rollback planned.',
  'Баги живут 12 с, а каждое пробитие врага с шансом 65% вносит ещё один.':
    'Bugs live for 12 s, and each break of a foe commits another with a chance of 65%.',
  'Если на цели 3 ослабления и больше, навык на 6 с снимает ещё 15% брони.':
    'With 3 debuffs or more on the target, the skill strips another 15% of armour for 6 s.',
  'Абсолютная техника бьёт ещё раз за каждое ослабление цели, до 5 раз по 20% атаки.':
    'The ultimate strikes again for every debuff on the target, up to 5 times for 20% ATK.',
  'Урон +20% за каждое ослабление цели, рекорд +100%.': 'DMG +20% for every debuff on the target, high score +100%.',
  // lablun
  'Раскадровка на 3 врагов: мазок скачет от одного к другому, каждому 115% атаки и, с базовым шансом 75%, замедление 10% на 6 с.':
    'A storyboard for 3 foes: a brushstroke leaps from one to the next, 115% ATK each and, with a base chance of 75%, slowed by 10% for 6 s.',
  'Стоп, снято: врагов в радиусе 160 отбрасывает на 64 и замедляет на 30% на 3 с.':
    "Cut, that's a take: foes within 160 are thrown back by 64 and slowed by 30% for 3 s.",
  'Замедленный враг, коллега, играет сцену дважды: к каждому удару Лаблун добавляется мнимый на 60% атаки.':
    "A slowed foe plays its scene twice, dear colleague: every hit of the hero's is followed by an imaginary one for 60% ATK.",
  'Кадр первый: 3 с всех в радиусе 180 тянет в одну точку. Кадр второй: 375% атаки и оглушение на 2 с.':
    'Frame one: for 3 s all within 180 are drawn to one point. Frame two: 375% ATK and a stun of 2 s.',
  'После финала абсолютной техники враги 6 с получают на 12% больше урона.':
    "After the ultimate's finale foes take more DMG for 6 s, by 12%.",
  'Пробитых врагов Лаблун снимает крупно: урон по ним +20%.': 'Lablun films broken foes in close-up: DMG to them +20%.',
  'Абсолютная техника даёт 2 повтора: обычной атаке они добавляют 50% атаки, кадру навыка 80%.':
    'The ultimate grants 2 reruns: they add 50% ATK to a basic attack, 80% to a frame of the skill.',
  'В раскадровке навыка 5 врагов вместо 3.': "The skill's storyboard has 5 foes in place of 3.",
})
