// The trials and what the coach says.
import { addEnDict } from '../../../../core/english/record.ts'

// Hands addEnDict the English for the training trials, as pairs of Russian source text and
// translation. The keys repeat the titles, badges, summaries and step texts of trials.ts character
// for character, orange tags and punctuation included, so rewording a string there means changing
// its key here as well. A text that several trials share, such as the two badges, needs just one
// pair. The armour name comes from the dispel trial's starting buff, and the last pair is a
// closing line that no trial holds. Figures in the prose, such as 20 energy or 10 of 30 toughness,
// follow the trial setups and must change with them.
addEnDict({
  'Очков навыка нет. Нажмите <orange>Q:</orange> обычная <orange>атака</orange> принесёт одно.':
    'There are no Skill Points. Press <orange>Q:</orange> a plain <orange>attack</orange> brings one.',
  'Очко есть, ходит Тодрем. Выберите <orange>навык</orange> клавишей <orange>E</orange> и нажмите её ещё раз.':
    'You have a point, and Todrem is up. Pick the <orange>skill</orange> with <orange>E,</orange> then press it again.',
  'Сначала заработать': 'Earn It First',
  'Базовая тренировка': 'Basic Training',
  'В копилке пусто, а Тодрем не терпится что-нибудь поджечь. Заработайте <orange>очко навыка</orange> атакой и потратьте его.':
    'The purse is empty and Todrem is itching to set something alight. Earn a <orange>Skill Point</orange> with an attack, then spend it.',
  'Кольцо Веклайт почти полно. <orange>Атака (Q)</orange> добавит недостающие 20 энергии.':
    "Veklaith's ring is nearly full. An <orange>attack (Q)</orange> adds the missing 20 energy.",
  'Ход чужой, но это не помеха. Нажмите <orange>1</orange> или щёлкните по Веклайт.':
    'It is not his turn, but no matter. Press <orange>1</orange> or click on Veklaith.',
  'Ход Тодрем никуда не делся. Примените <orange>навык (E).</orange>':
    "Todrem's turn is still there. Use the <orange>skill (E).</orange>",
  'Вне расписания': 'Off the Timetable',
  'Веклайт не хватает одного удара до полной <orange>энергии.</orange> Доберите её и примените <orange>абсолютную технику</orange> в чужой ход.':
    "Veklaith is one blow short of full <orange>energy.</orange> Top it up and use the <orange>Ultimate</orange> on somebody else's turn.",
  'Над зверем значок ветра. <orange>Атака (Q)</orange> Веклайт снимет 10 стойкости из 30.':
    "There is a Wind icon over the beast. Veklaith's <orange>attack (Q)</orange> takes 10 of its 30 toughness.",
  'Физический урон тоже подходит. <orange>Навык (E)</orange> снимет остальные 20: это <orange>пробитие.</orange>':
    'Physical will do as well. The <orange>skill (E)</orange> takes the other 20: that is a <orange>break.</orange>',
  'Зверь пробит, и урон по нему выше, даже огненный. Примените <orange>навык (E).</orange>':
    'The beast is broken and takes more damage, even from Fire. Use the <orange>skill (E).</orange>',
  'Сбить с ног': 'Off Its Feet',
  'Зверь держится, пока цела его <orange>стойкость.</orange> Снимите её подходящими стихиями и ударьте, пока он не встал.':
    'The beast holds while its <orange>toughness</orange> does. Wear it down with the right elements and strike before it gets up.',
  'Нажмите <orange>E,</orange> стрелками выберите <orange>Веклайт</orange> и подтвердите: Вайхо его вылечит.':
    'Press <orange>E,</orange> choose <orange>Veklaith</orange> with the arrows and confirm: Vaiho will heal him.',
  'Жнец уже целится. Закройте Веклайт <orange>щитом:</orange> это <orange>навык (E)</orange> Дашас.':
    "The reaper has him in its sights, so a <orange>shield.</orange> Aim Dashas's <orange>skill (E)</orange> at Veklaith too.",
  'Щит принял удар, здоровье цело. Ответьте <orange>навыком (E).</orange>':
    'The shield took the blow and his health is safe. Answer with the <orange>skill (E).</orange>',
  'Бинт и зонтик': 'Bandage and Umbrella',
  'Веклайт едва стоит. <orange>Вылечите</orange> его, закройте <orange>щитом,</orange> и пусть он сам объяснит врагам, как они неправы.':
    'Veklaith can barely stand. <orange>Heal</orange> him, put a <orange>shield</orange> on him, and let him tell the foes himself how wrong they were.',
  'Вегикс ходит последней. <orange>Навык (E)</orange> Габеску <orange>продвинет</orange> её на 100%.':
    "Vegyx acts last. Gabesku's <orange>skill (E)</orange> will <orange>advance</orange> her by 100%.",
  'Вегикс обошла врагов и получила усиление. Примените <orange>навык (E).</orange>':
    'Vegyx is ahead of the foes, and stronger too. Use the <orange>skill (E).</orange>',
  'Только после вас': 'After You',
  'Продвинутая тренировка': 'Advanced Training',
  'Вегикс сегодня в самом хвосте <orange>очереди.</orange> Один приказ Габеску, и она окажется первой.':
    'Today Vegyx is at the very tail of the <orange>turn order.</orange> One order from Gabesku and she is at its head.',
  'Пушка заряжена! Мнимая <orange>атака (Q)</orange> Лаблун снимет 10 стойкости из 30.':
    "The cannon is loaded! Lablun's Imaginary <orange>attack (Q)</orange> takes 10 of 30 toughness.",
  'Следом ходит пушкарь. <orange>Навык (E)</orange> пробьёт его, и залп <orange>сорвётся.</orange>':
    'The cannoneer is next. The <orange>skill (E)</orange> breaks him and the volley is <orange>lost.</orange>',
  'Салюта не будет': 'No Fireworks Today',
  'Пушкарь уже зарядил. У вас два хода, чтобы <orange>пробить</orange> его и сорвать <orange>подготовку.</orange>':
    'The cannoneer has loaded already. You have two turns to <orange>break</orange> him and spoil the <orange>charge.</orange>',
  '<orange>Атака (Q)</orange> по жнецу: пробитие наложит <orange>Заточение.</orange> Следите за очередью.':
    '<orange>Attack (Q)</orange> the reaper: the break will cause <orange>Imprisonment.</orange> Watch the turn order.',
  'Стрелками выберите осколыша. <orange>Навык (E)</orange> Вегикс пробьёт и <orange>запутает</orange> его.':
    "Choose the shardling with the arrows. Vegyx's <orange>skill (E)</orange> will break and <orange>entangle</orange> it.",
  Подождёт: 'It Can Wait',
  'Мнимое и квантовое <orange>пробитие</orange> отодвигают врага дальше прочих. Сделайте так, чтобы до врагов не дошла очередь.':
    "Imaginary and Quantum <orange>breaks</orange> push a foe back further than others do. See that the foes' turn does not come.",
  'Защита врага утроена. <orange>Навык (E)</orange> Драхубрем <orange>снимет</orange> это усиление.':
    "The foe's defence is tripled. Drahubrem's <orange>skill (E)</orange> will <orange>dispel</orange> that buff.",
  'Усиление изъято. Теперь <orange>навык (E)</orange> Веклайт ударит в полную силу.':
    "The buff is confiscated. Now Veklaith's <orange>skill (E)</orange> lands at full strength.",
  'Учебная броня': 'Practice Armour',
  'Изъятие по описи': 'Duly Confiscated',
  'Рядовой укрылся за тройной защитой. <orange>Снимите усиление,</orange> прежде чем тратить силы.':
    'The private is sheltering behind triple defence. <orange>Dispel the buff</orange> before you spend your strength.',
  'Нажмите <orange>E</orange> и стрелками выберите <orange>Веклайт:</orange> навык Зибек снимет <orange>ослабление.</orange>':
    "Press <orange>E</orange> and choose <orange>Veklaith</orange> with the arrows: Zibek's skill removes the <orange>debuff.</orange>",
  'Атака вернулась. Проверьте её <orange>навыком (E).</orange>':
    'His attack is back. Try it out with the <orange>skill (E).</orange>',
  'Как рукой сняло': 'Right as Rain',
  'На Веклайт <orange>ослабление,</orange> и копьё валится из рук. Зибек уверяет, что это лечится чудом.':
    'Veklaith has a <orange>debuff</orange> and can hardly hold his spear. Zibek is sure a miracle will see to it.',
  '<orange>Навык (E)</orange> Тодрем подожжёт врага. <orange>Горение</orange> ранит в начале его хода.':
    "Todrem's <orange>skill (E)</orange> sets the foe alight. The <orange>Burn</orange> hurts at the start of its turn.",
  'Проведите <orange>атаку (Q)</orange> и посмотрите, с чего начнётся ход врага.':
    "Make an <orange>attack (Q)</orange> and watch how the foe's turn begins.",
  'Враг ещё горит. <orange>Атака (Q)</orange> Тодрем вызовет <orange>второй удар.</orange>':
    "The foe is still burning. Todrem's <orange>attack (Q)</orange> brings a <orange>second blow.</orange>",
  'На медленном огне': 'On a Low Flame',
  '<orange>Горение</orange> работает, пока вы отдыхаете. А по горящему врагу Тодрем бьёт дважды.':
    'A <orange>Burn</orange> works while you rest. And Todrem hits a burning foe twice.',
  'Дайте Кайскин <orange>щит (E).</orange> На удар по нему Дашас <orange>ответит</orange> сама.':
    'Give Kaiskyn a <orange>shield (E).</orange> Dashas will <orange>answer</orange> a blow at it by herself.',
  '<orange>Навык (E)</orange> Кайскин опустит здоровье врага ниже половины, и <orange>кукла</orange> добавит.':
    "Kaiskyn's <orange>skill (E)</orange> takes a foe below half health, and the <orange>doll</orange> joins in.",
  'Сверх программы': 'Encore',
  'Два <orange>таланта,</orange> две <orange>бонус-атаки</orange> и ни одного лишнего хода. Нужно только создать повод.':
    'Two <orange>talents,</orange> two <orange>follow-ups</orange> and not one turn more. All you need is to give them a reason.',
  'Нажмите <orange>T</orange> и выберите <orange>«Сделать портрет».</orange> Осколыши любят милое.':
    'Press <orange>T</orange> and choose <orange>"Take a Portrait".</orange> Shardlings like cute things.',
  '<orange>Довольство</orange> 2 из 3. Ещё один <orange>портрет (T),</orange> и он уйдёт сам.':
    '<orange>Contentment</orange> is 2 of 3. One more <orange>portrait (T)</orange> and it leaves by itself.',
  'Доброе слово': 'A Kind Word',
  'Осколыш зноя не злой, ему просто не хватает внимания. Доведите его <orange>Довольство</orange> до трёх и разойдитесь миром.':
    'The Heat Shardling is not wicked, only short of attention. Bring its <orange>Contentment</orange> to three and part in peace.',
  'Для слияния нужна полная энергия обоих. Дашас не хватает одной <orange>атаки (Q).</orange>':
    'A Fusion needs both at full energy. Dashas is one <orange>attack (Q)</orange> short.',
  'Оба готовы. Нажмите <orange>R</orange> и выберите <orange>слияние:</orange> оно бьёт по всем врагам.':
    'Both are ready. Press <orange>R</orange> and choose the <orange>Fusion:</orange> it hits every foe.',
  'В четыре руки': 'Four Hands',
  'Дашас снимает, Веклайт записывает. Наберите обоим полную энергию и проведите <orange>слияние.</orange>':
    'Dashas shoots, Veklaith files. Bring both to full energy and make a <orange>Fusion.</orange>',
  'Жнец едва держится. Сразите его <orange>атакой (Q).</orange>':
    'The reaper is barely standing. Fell it with an <orange>attack (Q).</orange>',
  '<orange>Дополнительный ход,</orange> и урон выше! Примените <orange>навык (E).</orange>':
    'An <orange>extra turn,</orange> and more damage! Use the <orange>skill (E).</orange>',
  'И ещё раз': 'And Again',
  'Сразив врага, Вегикс получает <orange>дополнительный ход.</orange> Начните со слабого, и сильному достанется вдвое.':
    'On felling a foe Vegyx gets an <orange>extra turn.</orange> Begin with the weak one and the strong one gets it double.',
  '<orange>Навык (E)</orange> Пугригре принесёт 2 <orange>Юмора.</orange>':
    "Pugrigre's <orange>skill (E)</orange> brings 2 <orange>Humour.</orange>",
  'Нажмите <orange>1:</orange> абсолютная техника даст ещё 4 Юмора и поторопит <orange>Плолок.</orange>':
    'Press <orange>1:</orange> the Ultimate gives 4 more Humour and hurries <orange>Plolok</orange> along.',
  'Проведите <orange>атаку (Q).</orange> Следом наступит <orange>Миг Плолок.</orange>':
    "Make an <orange>attack (Q).</orange> Next comes <orange>Plolok's Moment.</orange>",
  'Юмор стал <orange>Настоящим хитом.</orange> Пока он держится, <orange>навык (E)</orange> бьёт сильнее.':
    'The Humour is now a <orange>True Hit.</orange> While it lasts, the <orange>skill (E)</orange> hits harder.',
  'Шутки в сторону': 'Joking Aside',
  'Копите <orange>Юмор,</orange> поторопите <orange>Плолок</orange> и узнайте, отчего враги не любят, когда Пугригре весело.':
    'Gather <orange>Humour,</orange> hurry <orange>Plolok</orange> along, and learn why foes dislike it when Pugrigre is having fun.',
  'Отлично! Доведите тренировочный бой до победы.': 'Well done! Now see the practice battle through to victory.',
})
