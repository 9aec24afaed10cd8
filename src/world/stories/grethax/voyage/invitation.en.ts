// The English of invitation.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Adds the English of the road to Grethax, from the guest on the sofa through the tied vote to the
// arrival, when the module loads. Text in braces has to stay as it is in key and value alike:
// "{name} decides" carries the same token as the Russian. Wordplay is rebuilt, not copied: shelf
// «Г» holds granite, rowing and mushrooms in Russian, but Gardening, geysers and granite here, so
// that the words still begin with G and the gap for Grethax still shows. The key За has no quotes
// because it is a valid identifier; it equals the string 'За'.
addEnDict({
  'не выходит из поезда': "won't leave the train",
  'ждёт у Машины ответов': 'waits at the Answer Engine',
  'ещё не нашлась': "hasn't been found yet",
  'На диване сидит голограмма Флихуси и просит ехать на Гретакс. Веклайт возражает, впервые за всё время в поезде.':
    'A hologram of Flyhusi sits on the sofa and asks the train to go to Grethax. Veklaith objects, for the first time aboard.',
  'На диване сидит дама в вишнёвом пальто. Сквозь неё видно подушку.':
    'A lady in a wine-red coat is sitting on the sofa. The cushion shows through her.',
  'В прошлый раз ты звала нас на станцию. Мы как раз успели к пожару.':
    'Last time you called us to a station. We got there just in time for the fire.',
  'Вы опоздали на такт. Сейчас можете вступить вовремя.': 'You were a bar late. This time you may come in on the beat.',
  'Что там случится?': 'What will happen there?',
  'Почему ты просишь нас?': 'Why ask us?',
  'Там три тысячи лет ничего не случается. Скоро это кончится, и громко.':
    'Nothing has happened there for three thousand years. That is about to end, and loudly.',
  'Вы доводите до конца. Фальшиво, вразнобой, но до конца. Публика запомнила.':
    'You get to the end of things. Off key, out of time, but to the end. The audience noticed.',
  'Она поднимает руку, как перед последним аккордом, и гаснет. Подушка даже не примята.':
    "She lifts a hand, as if for a last chord, and goes out. The cushion isn't even dented.",
  'Едем? Едем! Я города под парусом ещё ни разу не снимала!':
    "Are we going? We're going! I've never once shot a city under sail!",
  'Нет.': 'No.',
  'Все оборачиваются. Этого слова от него в поезде ещё не слышали.':
    'Everyone turns round. Nobody on the train has ever heard that word from him.',
  'Возражение. Одно. Записано.': 'Objections: one. Noted.',
  'Он закрывает папку и уходит в спальный вагон. Дверь за ним не хлопает, и от этого всем неловко.':
    "He closes his folder and leaves for the sleeping car. The door doesn't slam behind him, which makes it worse.",
  'Пассажир Веклайт попросил одеяло, чай и чтобы его не было. Хидрескан выдал первые два.':
    'Passenger Veklaith asked for a blanket, some tea and not to be there. Hidreskan provided the first two.',
  'Кадр: человек годами садится спиной к одному и тому же окну. Что за окном, коллега? Вот и я не спрашивал.':
    "Shot: a man sits with his back to the same window for years. What's outside, colleague? You see, I never asked either.",
  'Я стучала. Он ответил: «Никого». Четыре раза, и каждый раз вежливо!':
    'I knocked. He said "Nobody". Four times, and politely every time!',
  'Дверь купе Квайник. За ней кто-то очень старательно отсутствует.':
    "The door of Quainyk's cabin. Behind it somebody is being absent with great care.",
  'За дверью': 'Behind the door',
  'Никого. Приём с девяти.': 'Nobody. Office hours from nine.',
  'У меня сидит? Пусть. Там на стене карта Гретакса, вся в кофе. Он один просил её не протирать.':
    "In my cabin, is he? Let him. There's a map of Grethax on the wall, all coffee. He's the only one who asked me not to wipe it.",
  'Я его на полустанке нашла, в багажном вагоне. Мальчишка, копьё в два роста, шапка по брови. Откуда, не сказал. Куда, сказал: «Отсюда».':
    'I found him at a halt, in the luggage van. A boy, a spear twice his height, a hat down to his eyebrows. From where, he didn\'t say. Where to, he did: "Away".',
  'И ты не спросила?': "And you didn't ask?",
  'Дорогу спрашивают у тех, кто её знает. А он её забывал, как мог. Вот, отнеси ему чашку.':
    'You ask the way of people who know it. He was doing his best to forget it. Here, take him a cup.',
  'Чашка тяжёлая. Кофе в ней стоит горкой.': 'The cup is heavy. The coffee in it is heaped.',
  'Пассажир вышел из чужого купе и извинился перед дверью. Хидрескан считает, что пассажиру лучше.':
    "The passenger left somebody else's cabin and apologised to the door. Hidreskan thinks the passenger is feeling better.",
  'Если попросит вторую чашку, сразу зови меня. Тогда дело серьёзное.':
    'If he asks for a second cup, call me at once. Then it really is serious.',
  'Кадр: двое молчат между полками. Сильная сцена, коллега. Идите и ничего не добавляйте.':
    'Shot: two people say nothing among the shelves. A strong scene, colleague. Go, and add nothing to it.',
  'Видишь? Я отвернулась. Совсем отвернулась! Говорите, меня тут нет.':
    "See? I've turned away. All the way! Go on and talk, I'm not here.",
  'Гость на диване: полка «Г»': 'A Guest on the Sofa: Shelf G',
  'В архиве Веклайт нет ни строчки о Гретаксе. Он согласен ехать со всеми, но с поезда не сойдёт.':
    "Veklaith's archive doesn't hold one line about Grethax. He agrees to come along, but he won't leave the train.",
  'Полка «Г». Гранит, гребля, грибы. Гретакса нет. Пробел намеренный.':
    'Shelf G. Gardening, geysers, granite. No Grethax. Gap intentional.',
  'Ты оттуда?': 'Are you from there?',
  'Можно и не ехать': "We don't have to go",
  'Вопрос прочитан. Ответ в другой папке. Папка закрыта.': 'Question read. Answer in another folder. Folder closed.',
  'Можно. Редкий вариант. Спасибо. Записано отдельно.': 'True. Rare option. Thank you. Noted separately.',
  'Он долго ровняет корешки, которые и так стоят по линейке.':
    'He spends a long time straightening spines that already stand like a ruler.',
  'Город хороший. Люди хорошие. Один человек должен им кое-что. Большое. Мокрое.':
    'Good city. Good people. One person owes them something. Large. Wet.',
  'Кофе остывает.': 'Your coffee is getting cold.',
  'Хороший кофе. Возражение в силе. Еду со всеми. С поезда не схожу.':
    'Good coffee. Objection stands. Coming along. Not leaving the train.',
  'Бюллетень готов. «Против». Чернила сохнут. Собрание в салоне.': 'Ballot ready. "Against". Ink drying. Meeting in the parlour.',
  'Гость на диване: голосование': 'A Guest on the Sofa: The Vote',
  'Голоса поезда делятся поровну. Решает {name}, и следующий рельс ведёт на Гретакс Рупагар.':
    "The train's votes are even. {name} decides, and the next rail leads to Grethax Rupagar.",
  'Общее собрание! Вопрос один: рельс на Гретакс Рупагар. Хидрескан раздаёт бумажки и карандаш. Карандаш тоже один.':
    'General meeting! One question: the rail to Grethax Rupagar. Hidreskan is handing out ballots and the pencil. There is one pencil, too.',
  'За. Туда шесть чашек, и я намерена их допить.': "For. It's six cups away, and I mean to finish them.",
  'За! Дубль первый, и сразу за!': 'For! Take one, and straight away for!',
  'Против. Подчёркнуто. Один раз.': 'Against. Underlined. Once.',
  'Против, коллеги. Везти человека туда, откуда он ушёл, можно только с его согласия. Иначе это уже не поездка, а сюжет.':
    "Against, colleagues. You don't take a man back to the place he left unless he agrees. Otherwise it's no longer a journey, it's a plot.",
  'Два и два. Хидрескан не голосует, Хидрескан считает. Остался багаж.':
    "Two and two. Hidreskan doesn't vote, Hidreskan counts. That leaves the luggage.",
  'По уставу багаж голоса не имеет. Но устав лежит под багажом, и достать его Хидрескан не может.':
    "Under the rules, luggage has no vote. But the rules are under the luggage, and Hidreskan can't get at them.",
  За: 'For',
  'За. А сходить ли, решает он сам': 'For. Getting off is up to him',
  'Большинство. Один голос. По правилам. Возражение снято.':
    'A majority. By one vote. According to the rules. Objection withdrawn.',
  'Поправка. Один голос. Хороший голос. Возражение снято.': 'An amendment. One vote. A good vote. Objection withdrawn.',
  'Только город этот плывёт и на месте не стоит. Рельс до него не достаёт метра на три. Лаблун, как спина?':
    "Trouble is, that city sails and won't stand still. The rail stops some three metres short. Lablun, how's the back?",
  'Спина обиделась на вопрос, но работать будет.': 'My back resents the question, but it will work.',
  'Хидрескан проверил двери, окна и настроение. За настроение просьба держаться двумя руками.':
    'Hidreskan has checked the doors, the windows and the mood. Kindly hold on to the mood with both hands.',
  'Рельс вижу, город вижу. Между ними три метра и всё небо. Это к Лаблун.':
    "I see the rail, I see the city. Between them there's three metres and the whole sky. That's one for Lablun.",
  'Он встал в кадр. Сам! Я так растерялась, что забыла нажать.':
    'He stepped into the frame. By himself! I was so startled I forgot to press the button.',
  'Окно. Стою лицом. Занавеска пока закрыта. Не всё сразу.': 'Window. Facing it. Curtain still closed. One thing at a time.',
  'Кадр первый: рельс кончается. Кадр второй: старый мастер поднимает трость. Слово «старый» мы потом вырежем.':
    'Frame one: the rail ends. Frame two: the old master raises his cane. We shall cut the word "old" later.',
  'Трость тяжелеет, и вместе с ней тяжелеет вагон. За окнами медленно подъезжает небо с куском причала.':
    'The cane grows heavy, and the car with it. Outside, the sky slowly draws up, with a piece of quay in it.',
  'Держу. Идите к двери, коллега. И не благодарите, я засмеюсь и отпущу.':
    "I have it. To the door, colleague. And don't thank me: I'd laugh and let go.",
  'Гость на диване: прибытие': 'A Guest on the Sofa: Arrival',
  'Поезд пристаёт к плывущему городу. Все сходят в гавани Кемокс, а Веклайт остаётся у закрытой занавески.':
    'The train comes alongside a sailing city. Everyone gets off at the harbour of Kemox, and Veklaith stays behind a drawn curtain.',
  'За стеклом паруса величиной с площадь. Под ними крыши, мосты и бельё на верёвках. Всё это куда-то плывёт.':
    'Behind the glass are sails as big as market squares. Under them roofs, bridges and washing lines. All of it is sailing somewhere.',
  'Остановка Гретакс Рупагар! Хидрескан спросил, сколько стоим. Они не стоят. Выходить аккуратно.':
    "Grethax Rupagar! Hidreskan asked how long the stop is. They don't stop. Kindly step off with care.",
  'Остаюсь. Архив здесь. Обед здесь.': 'Staying. Archive here. Lunch here.',
  'Мы тебе всё-всё снимем!': "We'll photograph all of it for you!",
  'Лучше выборочно.': 'A selection will do.',
  'Что тебе привезти?': 'What can we bring you?',
  'Присмотри за диваном': 'Keep an eye on the sofa',
  'Ничего. Хотя... Булочка с водорослями. Если ещё пекут. Одна.':
    'Nothing. Although... a seaweed bun. If they still bake them. One.',
  'Гостья снова придёт, запишу. Подушку проверю.': "If the guest comes back, I'll note it. Cushion under observation.",
  'Занавеска за вашей спиной приоткрывается на палец.': "Behind your back the curtain opens by a finger's width.",
})
