// The English of aeons.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Each key is the whole Russian line, so a changed comma or full stop there needs the same change
// here. 'Ха.' and 'Ха' are two entries, as are 'Титры.' and 'Титры'. {name} has to survive in the
// English, where it may take an ending: "Under {name}'s hand". In the aeon groups a title comes
// first, then a summary that ends with the opened Path. 'Верно' becomes "No" because English
// agrees with "Not funny" by denying it. "The same, enhanced" leans on the label before it, the
// blessing of Shyhax, so those two are changed together.
addEnDict({
  'Эон Вошир': 'The Aeon Voshir',
  'Посреди зоны кто-то кладёт стену и спрашивает, не дует ли. Путь Глайква открыт.':
    'In the middle of the zone somebody is building a wall and asks about the draught. The Path of Glaiqua is open.',
  'Бой кончился, а стук остался. Посреди зоны кто-то кладёт кирпичи, ряд за рядом.':
    'The fight is over, but the knocking goes on. In the middle of the zone somebody is laying bricks, row upon row.',
  'Это Вошир, эон Глайква. Он не обернётся. Не принимайте на свой счёт, я вот уже почти не принимаю.':
    "That's Voshir, the Aeon of Glaiqua. He won't turn round. Don't take it personally. I hardly do any more.",
  'Дует?': 'Is there a draught?',
  Дует: 'There is',
  'Уже нет': 'Not any more',
  'Он молча кладёт ещё ряд. Перестаёт дуть в спину, а потом и в мысли.':
    'He lays another row without a word. First the wind leaves your back alone, then your thoughts.',
  'Значит, держится. Положу ещё ряд.': "Then it's holding. I'll lay another row.",
  'Кирпич от Вошир': 'A Brick from Voshir',

  Титры: 'Credits',
  'После босса симуляция кончается, и Зебрер не знает, что показывать дальше. Глужа приносит ему минуту, которую сберегла.':
    "After the boss the simulation ends, and Zebrer doesn't know what to show next. Gluzha brings him a minute that she has kept.",
  'Босс падает. За ним ничего нет: ни портала, ни стены. Только холодно.':
    'The boss falls. There is nothing behind it: no portal, no wall. Only the cold.',
  'Дальше я не делал. Сюда никто не доходил. Что обычно бывает в конце?':
    "I didn't make any more. Nobody ever got here. What do people have at the end?",
  'Титры.': 'Credits.',
  'У меня их нет.': "I haven't got any.",
  'Из темноты выходит женщина с банкой, протирает крышку рукавом и ставит банку на пол.':
    'A woman comes out of the dark with a jar, wipes the lid with her sleeve and sets it on the floor.',
  'Твоя первая минута, Зебрер. Ещё никто не встал со стула. Холодная, но живая.':
    "Your first minute, Zebrer. Nobody's got up from the chair yet. It's cold, but it's alive.",
  'Открыть банку': 'Open the jar',
  'Пусть откроет он': 'Let him open it',
  'Я? Мне нечем. Я только показываю.': 'Me? What with? I only show things.',
  'Крышка ждёт. Потом поддаётся сама: кажется, ей тоже интересно.':
    'The lid waits. Then it gives way by itself. It seems to be curious too.',
  'Крышка щёлкает. Пахнет свежей краской и чьим-то «сейчас сяду и не встану, пока не пройду».':
    'The lid pops. It smells of fresh paint and of somebody saying: "I\'m not getting up until I\'ve finished this".',
  'Снизу вверх ползут белые строчки. «ЗЕБРЕР. Придумала Кайскин».':
    'White lines creep up from below. "ZEBRER. An idea by Kaiskyn".',
  '«Снег, стены и глубина: я сам».': '"Snow, walls and depth: me".',
  '«В эпизодах: двести четырнадцать человек, которые спешили».': '"Also appearing: two hundred and fourteen people in a hurry".',
  '«До конца: {name}».': '"To the end: {name}".',
  'Спасибо, что досмотрели. Я видел, что так пишут. Мне всегда хотелось это кому-нибудь сказать.':
    "Thank you for watching. I've seen people write that. I always wanted somebody to say it to.",

  'Эон Плолок': 'The Aeon Plolok',
  'После боя на табурете сидит некто ростом с табурет и смеётся первым. Путь Глайклор открыт.':
    'After the fight somebody the size of a stool sits on a stool and laughs first. The Path of Glaiklor is open.',
  'После боя так тихо, что слышно, как остывает пол. На табурете сидит некто ростом с табурет.':
    'After the fight it is so quiet that you can hear the floor cool down. On a stool sits somebody the size of a stool.',
  'Ха.': 'Ha.',
  'Это Плолок, эон Глайклор. Он смеётся первым. Я пробовал, у меня выходят помехи.':
    "That's Plolok, the Aeon of Glaiklor. He laughs first. I've tried it. It comes out as static.",
  Ха: 'Ha',
  'Не смешно': 'Not funny',
  'Ещё раз, но с чувством.': 'Once more, with feeling.',
  'Со второго раза выходит лучше. Третьего никто не планировал, но остановиться уже нельзя.':
    "The second one comes out better. Nobody had planned a third, but by now there's no stopping.",
  'Верно. Страшно было. Поэтому и «ха».': 'No. It was frightening. Hence the "ha".',
  'Шутка от Плолок': 'A Joke from Plolok',

  'Эон Тошил': 'The Aeon Toshil',
  'Мимо летит стрела, а за ней бежит тот, кто её выпустил. Путь Сасил открыт.':
    'An arrow flies past, and whoever shot it runs after it. The Path of Sasil is open.',
  'Мимо пролетает стрела. За ней бежит человек и уговаривает её не сворачивать.':
    'An arrow flies past. A man runs after it and begs it not to turn.',
  'Тошил, эон Сасил. Не отвлекайте его, пожалуйста. У них со стрелой одна цель на двоих.':
    "Toshil, the Aeon of Sasil. Please don't distract him. He and the arrow have one target between them.",
  'Побежать рядом': 'Run beside him',
  'Уступить дорогу': 'Get out of his way',
  'Влево не смотри. Вправо не смотри. Молодец.': "Don't look left. Don't look right. Good.",
  'Правильно.': 'Correct.',
  'Судя по голосу, это была длинная речь.': 'For him, by the sound of it, that was a speech.',
  'Они уже далеко. В воздухе остался прямой ветер, и по нему удобно идти.':
    'They are far away by now. A straight wind is left in the air, and it makes good walking.',
  'Ветер от Тошил': 'A Wind from Toshil',

  'Эон Боквай': 'The Aeon Bokvai',
  'Кто-то идёт позади отряда и подбирает уроненное, а потом и уронивших. Путь Гадратес открыт.':
    'Somebody walks behind the party and picks up what was dropped, and then whoever dropped it. The Path of Gadrates is open.',
  'Кто-то идёт позади и подбирает то, что уронили. Потом тех, кто уронил.':
    'Somebody walks behind and picks up whatever was dropped. Then whoever dropped it.',
  'Боквай, эон Гадратес. Он бы и до титров дошёл. Но он всех пропускает вперёд.':
    "Bokvai, the Aeon of Gadrates. He'd have made it to the credits too. But he lets everybody go first.",
  'Идите, мы догоним': "Go on, we'll catch up",
  Спасибо: 'Thank you',
  'Ага. Сядь.': 'Sure. Sit.',
  'Мешок снимают с плеч раньше, чем кто-нибудь успевает соврать ещё раз.':
    'The bag is off your shoulders before anybody can lie a second time.',
  'Потом. Сначала пей.': 'Later. Drink first.',

  'Эон Тайхайт': 'The Aeon Taihait',
  'Дверь на тугой пружине держит чьё-то плечо, и держит давно. Путь Шихакс открыт.':
    "Somebody's shoulder holds a door with a stiff spring, and has for a long time. The Path of Shyhax is open.",
  'Посреди зоны дверь на тугой пружине. Её держит плечо. Остального человека за ней почти не видно.':
    'In the middle of the zone stands a door with a stiff spring. A shoulder holds it open. There is not much to be seen of the rest of him.',
  'Тайхайт, эон Шихакс. Дверь я пририсовал. Без неё он стоял и не знал, куда себя деть.':
    "Taihait, the Aeon of Shyhax. I drew the door in later. Without it he just stood there and didn't know what to do with himself.",
  'Проходите, я подержу.': "Go on through, I've got it.",
  'Пройти: благословение Шихакс': 'Go through: a blessing of Shyhax',
  'Подставить плечо: оно же с усилением, −15% HP': 'Lend a shoulder: the same, enhanced, −15% HP',
  'Не задерживайтесь в проходе. Мне? Нет, не больно. Проходите.':
    "Don't stop in the doorway. Me? No, it doesn't hurt. Go through.",
  'Проход от Тайхайт': 'A Way Through from Taihait',
  'Пружина тяжелее, чем кажется. Минуту дверь держат вдвоём.':
    'The spring is heavier than it looks. For a minute two people hold the door.',
  'Хорошее плечо. Береги. Или не береги.': "Good shoulder. Look after it. Or don't.",
  'Плечо Тайхайт': "Taihait's Shoulder",

  'Эон Ulvex': 'The Aeon Ulvex',
  'По полу ползёт трещина, а за ней, затаив дыхание, ползёт эон. Путь Зебрат открыт.':
    'A crack creeps across the floor, and an aeon creeps after it with bated breath. The Path of Zebrath is open.',
  'По полу ползёт трещина. За ней на корточках движется кто-то и старается не дышать, чтобы не спугнуть.':
    'A crack creeps across the floor. Somebody squats along behind it and tries not to breathe, so as not to scare it off.',
  'Это Ulvex. Не топайте, пожалуйста. И трещина тут была до него. Честно. Это моя.':
    "That's Ulvex. Please don't stamp. And the crack was here before him. Honestly. It's one of mine.",
  'Сесть рядом и смотреть': 'Sit down and watch',
  'Заделать трещину': 'Mend the crack',
  'У самой стены трещина вдруг сворачивает. Все выдыхают. Хороший поворот.':
    'Right before the wall the crack turns. Everybody breathes out. A good twist.',
  'Под ладонью {name} пол срастается. Рядом тут же начинается другая трещина, и Ulvex кивает: эта ещё интереснее.':
    "Under {name}'s hand the floor closes. At once another crack begins beside it, and Ulvex nods: this one is even better.",
  'Трещина от Ulvex': 'A Crack from Ulvex',
})
