// Articles on battle.
import { addEnDict } from '../../../../core/english/record.ts'

// Loading this module passes the English text of the battle articles to addEnDict, keyed by the
// full Russian strings. The passages lean on one another, so figures must agree across them.
// Delays are shares of a whole wait, which is 10000 divided by speed: at speed 100 a break costs
// 25, Quantum adds 20 for 45, Imaginary adds 30 for 55. Likewise 3 starting Skill Points cover
// three skills before an attack is needed. Short labels such as Стоит and Щит are keys too, and
// one object holds a single translation per key, so a label reused elsewhere in it shares its
// wording.
addEnDict({
  'Одна копилка на всех': 'One Purse for Everybody',
  'В свой ход герой выбирает <orange>атаку (Q)</orange> или <orange>навык (E).</orange> Атака приносит отряду 1 очко навыка, навык тратит 1. Бой начинается с 3 очками, больше 5 не накопить. Копилка общая, так что кому-то придётся работать, чтобы другой мог блеснуть.':
    'On their turn a hero chooses an <orange>attack (Q)</orange> or a <orange>skill (E).</orange> An attack brings the party 1 Skill Point and a skill spends 1. A battle begins with 3 points, and 5 is all you can keep. The purse is shared, so somebody has to work for somebody else to shine.',
  'Выбор цели': 'Choosing a Target',
  'Цель выбирают <orange>стрелками</orange> или щелчком. Атака выбрана заранее, E выбирает навык. Выполняет выбранное та же клавиша или <orange>Пробел.</orange> Пока вы думаете, бой стоит, а над врагами видно, чем кончится удар.':
    'Choose a target with the <orange>arrows</orange> or a click. The attack is picked already, and E picks the skill. The same key, or <orange>Space,</orange> carries out what is picked. While you think the battle stands still, and the foes show what the blow would do.',
  'Атака и навык': 'Attack and Skill',
  'Откуда берётся энергия': 'Where Energy Comes From',
  'Кольцо у портрета — это <orange>энергия.</orange> Обычно атака даёт 20, навык 30, полученный удар 10 и поверженный враг ещё 10. Накопленное остаётся с героем и после боя: к сильному врагу можно прийти во всеоружии.':
    'The ring by the portrait is <orange>energy.</orange> As a rule an attack gives 20, a skill 30, a blow taken 10 and a fallen foe another 10. What is gathered stays with the hero after the battle, so you can walk up to a strong foe fully charged.',
  'Кольцо полно — готова <orange>абсолютная техника.</orange> Нажмите номер героя, <orange>от 1 до 4,</orange> в ход любого союзника. Она не тратит ни хода, ни очков навыка: тот, кого перебили, продолжит как ни в чём не бывало.':
    "A full ring means the <orange>Ultimate</orange> is ready. Press the hero's number, <orange>1 to 4,</orange> on any ally's turn. It costs neither a turn nor Skill Points: whoever was interrupted carries on as if nothing had happened.",
  'Энергия и абсолютная техника': 'Energy and the Ultimate',
  'Белая полоса': 'The White Bar',
  'Значки над врагом — его <orange>уязвимости,</orange> белая полоса — <orange>стойкость.</orange> Её снимают только стихии со значков: атака обычно на 10, навык на 20, абсолютная техника на 30. Остальные стихии ранят, но с ног не сбивают.':
    'The icons over a foe are its <orange>weaknesses,</orange> and the white bar is its <orange>toughness.</orange> Only the elements on the icons wear it down: usually an attack by 10, a skill by 20, an Ultimate by 30. Other elements hurt, but knock nobody over.',
  'Когда полоса кончилась': 'When the Bar Runs Out',
  'Стойкость на нуле — это <orange>пробитие.</orange> Враг получает урон, теряет щит, а его ход откладывается на 25%. Пока он стоял, любой урон по нему был на 10% слабее; теперь проходит целиком. В начале своего хода он поднимется.':
    'Toughness at zero is a <orange>break.</orange> The foe takes damage, loses its shield, and its turn is put back by 25%. While it stood, all damage to it was 10% weaker; now it lands in full. It gets up at the start of its turn.',
  Стоит: 'Standing',
  Пробит: 'Broken',
  'Уязвимости и пробитие': 'Weaknesses and Breaks',
  'Чем бить': 'What to Hit With',
  'Стихия, к которой враг <orange>уязвим,</orange> наносит полный урон. Любая другая теряет 20%, а та, которой он <orange>сопротивляется,</orange> теряет 40%. Морозить осколыша стужи можно, но он сочтёт это знаком внимания.':
    'An element that the foe is <orange>weak</orange> to deals its full damage. Any other loses 20%, and one that it <orange>resists</orange> loses 40%. You may throw ice at a frost shardling, but it will take that as a compliment.',
  'Что оставляет пробитие': 'What a Break Leaves',
  'Физическое пробитие оставляет <orange>Кровотечение,</orange> огненное <orange>Горение,</orange> электрическое <orange>Шок,</orange> ветряное <orange>Порыв ветра.</orange> Все четыре ранят врага в начале его хода, 2 хода подряд. Чем выше у героя эффект пробития, тем больнее.':
    "A Physical break leaves <orange>Bleed,</orange> Fire leaves <orange>Burn,</orange> Electric <orange>Shock</orange> and Wind <orange>Wind Shear.</orange> All four hurt the foe at the start of its turn, 2 turns running. The higher the hero's Break Effect, the more it stings.",
  'Пробитие, которое держит': 'Breaks That Hold',
  'Лёд <orange>замораживает:</orange> враг пропустит ход. Квантовое <orange>Запутывание</orange> откладывает его ход ещё на 20% и потом ранит. Мнимое <orange>Заточение</orange> откладывает ещё на 30% и замедляет на 10%. Урона тут меньше, зато тише.':
    'Ice <orange>freezes:</orange> the foe misses a turn. Quantum <orange>Entanglement</orange> puts its turn back a further 20% and hurts later. Imaginary <orange>Imprisonment</orange> puts it back a further 30% and slows it by 10%. Less damage, but more peace.',
  'Семь стихий': 'The Seven Elements',
  'Кто следующий': 'Who Is Next',
  'Лента портретов — это <orange>очередь.</orange> Число на портрете показывает, сколько осталось ждать. После хода оно снова равно 10000, делённым на <orange>скорость:</orange> при скорости 100 ждать 100, при 125 только 80. Быстрый ходит не просто раньше, а чаще.':
    'The ribbon of portraits is the <orange>turn order.</orange> The number on a portrait is how long there is to wait. After a turn it is 10000 divided by <orange>speed</orange> again: 100 at a speed of 100, only 80 at 125. The quick act not just sooner but more often.',
  'Вперёд и назад': 'Forward and Back',
  'Одни способности <orange>продвигают</orange> союзника, другие <orange>откладывают</orange> ход врага. Проценты считаются от целого ожидания, так что продвижение на 100% значит «прямо сейчас». Иногда лучший ход — отдать его другому.':
    'Some abilities <orange>advance</orange> an ally and others <orange>delay</orange> a foe. The percentages are of a whole wait, so an advance of 100% means "right now". Sometimes the best move is to give it to somebody else.',
  'Скорость и очередь ходов': 'Speed and Turn Order',
  'До удара и после': 'Before the Blow and After',
  '<orange>Лечение</orange> возвращает потерянное здоровье, <orange>щит</orange> принимает урон вместо него и через несколько ходов тает. Выбрав такой навык, укажите союзника стрелками. Раны сами не заживают и переходят в следующий бой.':
    '<orange>Healing</orange> brings back lost health; a <orange>shield</orange> takes the damage in its place and melts after a few turns. Having picked such a skill, point at an ally with the arrows. Wounds do not mend by themselves and go with you into the next battle.',
  Щит: 'Shield',
  'Если не устояли': 'If You Fall',
  'Бой проигран, когда пали все. Это не конец: его можно <orange>повторить</orange> с полным здоровьем, а после обычной стычки и <orange>вернуться к якорю.</orange> Вещи и опыт остаются при вас. Страдает только самолюбие.':
    'A battle is lost when everybody has fallen. That is not the end: you can <orange>fight it again</orange> at full health or, after an ordinary skirmish, <orange>go back to the anchor.</orange> You keep your goods and experience. Only pride suffers.',
  'Лечение и щиты': 'Healing and Shields',
  'Сильные враги честно предупреждают: один ход <orange>готовят</orange> удар или берут героя на прицел, а на следующем бьют. Успейте <orange>пробить</orange> такого врага, и подготовка сорвётся. Не успеваете — ставьте щиты и лечитесь заранее.':
    'Strong foes give fair warning: they spend a turn <orange>charging</orange> a blow or taking aim at a hero, and strike on the next. <orange>Break</orange> such a foe in time and the charge is lost. If you cannot, raise shields and heal beforehand.',
  'Подготовка мощной атаки': 'Charged Attacks',
  'Враги тоже умеют поднимать себе атаку и защиту. <orange>Усиление</orange> держится несколько ходов своего владельца. Ждать не обязательно: некоторые навыки <orange>снимают</orange> его.':
    'Foes, too, know how to raise their attack and defence. A <orange>buff</orange> lasts for a few turns of its bearer. You need not wait: some skills <orange>dispel</orange> it.',
  'Усиления врагов': 'Buffs on Foes',
  'Как избавиться': 'How to Be Rid of Them',
  '<orange>Ослабление</orange> портит герою характеристики, а заморозка отнимает ход. <orange>Очищение</orange> убирает одну неприятность за раз: сначала самое старое ослабление, потом периодический урон, а иногда и лёд.':
    "A <orange>debuff</orange> spoils a hero's stats, and freezing takes a turn away. A <orange>cleanse</orange> removes one trouble at a time: the oldest debuff first, then a DoT, and sometimes ice.",
  'Почему не подействовало': 'Why It Did Not Work',
  'У ослабления есть шанс. <orange>Шанс эффекта</orange> повышает его, <orange>сопротивление</orange> цели снижает. У обычного врага сопротивление 10%, у босса 30%, поэтому даже верное средство иногда даёт осечку.':
    "A debuff has a chance. <orange>Effect Hit</orange> raises it and the target's <orange>resistance</orange> lowers it. An ordinary foe has 10% resistance and a boss 30%, so even a sure remedy misfires now and then.",
  'Ослабления и очищение': 'Debuffs and Cleansing',
  'Горение, Шок, Кровотечение и Порыв ветра ранят <orange>в начале хода</orange> своей жертвы, раньше, чем она что-нибудь сделает. Такой периодический урон не бывает критическим, зато идёт сам. Некоторые герои бьют по таким врагам <orange>сильнее.</orange>':
    'Burn, Shock, Bleed and Wind Shear hurt <orange>at the start of the turn</orange> of their victim, before it can do a thing. Such a DoT (damage over time) is never critical, but it needs no looking after. Some heroes hit such foes <orange>harder.</orange>',
  'Горение и прочие напасти': 'Burns and Other Woes',
  'У каждого героя есть <orange>талант,</orange> и кнопки у него нет: он срабатывает сам. Дашас отвечает на удар по союзнику под щитом, кукла Кайскин бьёт, когда враг теряет половину здоровья. Такие <orange>бонус-атаки</orange> не стоят ни хода, ни очков.':
    "Every hero has a <orange>talent,</orange> and it has no button: it goes off by itself. Dashas answers a blow at a shielded ally; Kaiskyn's doll strikes when a foe is down to half its health. Such <orange>follow-ups</orange> cost neither a turn nor points.",
  'Таланты и бонус-атаки': 'Talents and Follow-ups',
  'Урон растёт от <orange>атаки</orange> героя и падает от <orange>защиты</orange> цели: враг вашего уровня гасит половину. Без снаряжения <orange>критический удар</orange> выпадает с шансом 5% и бьёт на 50% сильнее. Оба числа можно вырастить, и лучше вместе.':
    "Damage grows with the hero's <orange>attack</orange> and shrinks with the target's <orange>defence:</orange> a foe of your level soaks up half. Without gear a <orange>critical hit</orange> has a 5% chance and is 50% stronger. Both numbers can be raised, and best together.",
  'Урон и критические удары': 'Damage and Critical Hits',
  '<orange>V</orange> доверяет бой самим героям, <orange>X</orange> меняет скорость, зажатый <orange>Shift</orange> удваивает её. <orange>C</orange> открывает сведения о каждом бойце. <orange>Esc</orange> ставит паузу; оттуда можно отступить, если бой это позволяет. Добычи не будет, а раны останутся.':
    '<orange>V</orange> leaves the battle to the heroes, <orange>X</orange> changes its speed, and holding <orange>Shift</orange> doubles it. <orange>C</orange> opens the details of every fighter. <orange>Esc</orange> pauses; from there you can retreat, if the battle allows it. There is no loot then, and the wounds stay.',
  'Авто-бой, сведения, отступление': 'Auto-battle, Details, Retreat',
})
