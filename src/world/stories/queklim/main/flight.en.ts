// The English of flight.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Gives the English of the escape through Vordulin, from the boarded-up streets to the fall down
// the hatch. The table goes to addEnDict in one call as the module is evaluated. Its three scenes
// pass a thread along: the pedlar names the way down, the pump thaws the hatch, and the noise and
// the warm stripe bring Gabesku to it. Some entries stand after a scene's goal, such as the gate
// panel lines and the remarks about the running pump. They belong to the stretch between scenes,
// so a goal is not a sure sign that the next title follows.
addEnDict({
  'Квартал без окон': 'The Quarter Without Windows',
  'В пустом Вордулине хозяйничают духи мороза. Квеблик продаёт беглецам сапоги и дорогу вниз.':
    'Frost spirits have the run of empty Vordulin. Queblik sells the fugitives boots and a way down.',
  'Окна заколочены, а вывески горят. Жильцы уехали на одну ночь, пока не починят котлы, и свет гасить не стали.':
    "The windows are boarded up, but the signs are still lit. People left for one night, until the boilers were mended, and didn't bother with the lights.",
  'Стража отстала. Даже обидно. Почему они сюда не идут?':
    "The guards have stopped. I'm almost offended. Why won't they come in here?",
  'Вон та сосулька. Растёт вверх. И в нашу сторону.': 'That icicle. Growing upwards. And towards us.',
  'Друг мой! Какая встреча, я жду её с полуночи. Бегаете в летнем? Есть сапоги. Сорок, сто сорок и тысяча.':
    "My friend! What a surprise, I've been waiting for it since midnight. On the run in summer shoes? I have boots. Forty, a hundred and forty, and a thousand.",
  'Что за сорок?': 'What do I get for forty?',
  'Что за сто сорок?': 'And for a hundred and forty?',
  'Что за тысячу?': 'And for a thousand?',
  'Левый. Прекрасная вещь. Правый к нему идёт за сто.': 'The left one. A lovely piece. The right one to match is a hundred.',
  'Оба. И заметь, друг мой, они даже примерно одного размера.':
    'Both. And observe, my friend, they are very nearly the same size.',
  'Те же самые, но я забуду, кому их продал.': 'The same pair, but I forget who bought them.',
  'Он смотрит на синие пальцы Дашас, вздыхает и ставит на снег три пары.':
    "He looks at Dashas's blue fingers, sighs, and sets three pairs down in the snow.",
  'Это не подарок, это рассрочка. Первый взнос завтра. А завтра вы, говорят, украли.':
    "This is no gift, it's an instalment plan. First payment tomorrow. And I hear you've stolen tomorrow.",
  'Выход из квартала? Кроме того, где стража.': 'A way out of the quarter? Other than the one with guards.',
  'Вниз. Под городом есть ещё город, только об этом не принято. В переулке люк, он вмёрз. На Площади отдыха насос с кипятком.':
    "Down. There's another city under this one, though it isn't polite to say so. There's a hatch in the alley, frozen in. And a pump full of boiling water on Leisure Square.",
  'Сначала ворота, панель на стене. Я провожу. На соседнем плакате моё лицо, а я с него не получил ни кредита.':
    "The gate comes first, the panel's on the wall. I'll walk you. My face is on the poster next to yours, and I haven't seen a credit in royalties.",
  'Запустить насос на Площади отдыха': 'Start the pump on Leisure Square',
  '{name}, потрогай её, и она сама доделается.': "{name}, just touch it and it'll finish itself.",
  'Календарь уже потрогали. Теперь руками. По одному модулю.':
    'Tried that on the calendar. This time by hand. One module at a time.',
  'Магнит отпускает. Ворота открываются ровно, без чудес, и от этого почему-то приятно.':
    'The magnet lets go. The gate opens straight and true, with no miracle about it, and somehow that feels good.',
  'Панель гудит. Ток идёт, куда велели.': 'The panel hums. The current goes where it was told.',
  'Горячая вода': 'Hot Water',
  'Старый насос гонит по трубам кипяток из-под земли. Люк в переулке оттаивает, но шум слышит весь город.':
    'The old pump sends boiling water up from underground. The hatch in the alley thaws, but the whole city hears the noise.',
  'На насосе табличка: «Горячая вода отключена до завтра. Приносим извинения».':
    'A notice on the pump: "Hot water is off until tomorrow. We apologise for the inconvenience."',
  'Раньше тут заливали каток. Кипятком, для гладкости. Я продавал места у трубы.':
    'They used to flood the skating rink from here. Boiling water makes the smoothest ice. I sold seats by the pipe.',
  'Насос кашляет, плюётся ржавчиной и заводит басом. По мостовой бежит тёмная полоса: под ней оживает труба.':
    'The pump coughs, spits rust and strikes up in a deep bass. A dark stripe runs off across the cobbles where a pipe is coming to life.',
  'Котлы стоят. А вода горячая. Откуда тепло?': 'Boilers dead. Water hot. Heat from where?',
  'Снизу, откуда же ещё. Тут всё тепло снизу. Этот слух я не продаю, друг мой. На него нет спроса.':
    "From below, where else? All the warmth here comes from below. I don't sell that rumour, my friend. There's no demand.",
  'Вдалеке отзывается свисток. Потом ещё три.': 'Far off, a whistle answers. Then three more.',
  'Кажется, нас было слышно. Бежим за полосой!': 'I think they heard that. Follow the stripe, run!',
  'Добежать до люка в переулке': 'Run to the hatch in the alley',
  'Не торопись. Стража тоже мёрзнет, ей полезно побегать.': 'No hurry. The guards are cold too, the running does them good.',
  'Насос поёт. На трубе уже кто-то сушит варежки.': 'The pump is singing. Somebody is already drying mittens on the pipe.',
  'Вниз без приглашения': 'Down, Uninvited',
  'Габеску настигает беглецов в переулке и даёт бой. Дым прячет открытый люк от всех, и от неё тоже.':
    'Gabesku catches the fugitives in the alley and gives battle. Smoke hides the open hatch from everybody, herself included.',
  'Многоуважаем{ый|ая} Гробракс. Я шла по тёплой полосе и всю дорогу надеялась, что она приведёт к кому-нибудь другому.':
    'Most esteemed Grobrax. I followed the warm stripe, hoping all the way that it would lead to somebody else.',
  'В городе девятьсот детей, и в их спальнях сейчас замерзает вода. Ворота вам открыла я. Верните, пожалуйста, завтра.':
    'There are nine hundred children in this city, and the water is freezing in their bedrooms. It was I who opened the gate to you. Kindly give tomorrow back.',
  'Протянуть лист': 'Hold out the leaf',
  'Мы хотим всё починить': 'We want to mend it',
  'Она тянется за листом. Он выворачивается из её пальцев и ныряет обратно в карман.':
    'She reaches for the leaf. It twists out of her fingers and dives back into the pocket.',
  'Понимаю. Тогда придётся доставить его вместе с карманом.':
    'I see. Then it will have to be delivered together with the pocket.',
  'Я вам верю. Это очень мешает, но приказа не отменяет.':
    'I believe you. It is a great nuisance, but it does not cancel the order.',
  'Дорогие гости, любезные нарушители, почтенный разносчик, славный взвод, милые вывески, добрый насос, честная ночь, бедный город...':
    'Dear guests, gracious trespassers, worthy pedlar, gallant platoon, sweet shop signs, good pump, honest night, poor city...',
  'Восемь. Дольше одиннадцати она не выдерживает. Совет бесплатно: пригнитесь.':
    "That's eight. She never lasts past eleven. Free advice: duck.",
  'Вы превосходно дерётесь. У меня остался один патрон и второй взвод за углом.':
    'You fight superbly. I have one cartridge left, and a second platoon round the corner.',
  'А у меня осталась одна бутылочка. Берёг для налоговой.':
    'And I have one little bottle left. I was saving it for the tax inspector.',
  'Видимость ноль. Люк открыт, где-то рядом. Всем стоять на мес...':
    'Visibility nil. Hatch open, somewhere near. Everybody stay where you a...',
  'Веклайт? Ты куда делся? Ой.': 'Veklaith? Where did you go? Oh.',
  'Уважаемый дым, глубокоуважаемый... А где мостовая?': 'Respected smoke, most esteemed... Where is the pavement?',
  'Где-то стукает о край люка приклад, и последний патрон уходит сам. {name} летит вниз, бирка летит следом: «Верх. Не кантовать».':
    'Somewhere a rifle butt knocks against the rim, and the last cartridge goes off by itself. {name} falls, and the tag flutters after: "This side up. Do not tip."',
  'Прийти в себя в клинике': 'Come round in the clinic',
})
