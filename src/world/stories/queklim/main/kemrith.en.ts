// The English of kemrith.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Three bedside lines break off mid-word and are finished by a later entry, so each pair has to
// join in English as it does in Russian: "hap..." with "...pily" gives happily, "dis..." with
// "...tinguished-looking" gives distinguished, "but..." with "...cher" gives butcher. The wrong
// guesses in between depend on the same first letters: "disappointment" needs "dis", and
// "Buttercup" and "Butterfly" need "but". Change one half and the guesses and the ending must
// change with it. Bigroth's lines stay in the third person, because the child puts them in the
// robot's mouth, while the robot's own replies are in capitals.
addEnDict({
  'Город, который погас первым': 'The Town That Went Out First',
  'В Кемрите руда умерла два года назад. Теперь там горит одно окно и кто-то чихает на рынке.':
    'The ore died in Kemrith two years ago. Now one window is lit there, and somebody is sneezing in the market.',
  'Кемрит. Тут было двести ламп. Погасли за одну зиму, два года назад. Кто успел, ушёл к нам.':
    'Kemrith. Two hundred lamps here, once. They went out in one winter, two years ago. Those who were quick enough came to us.',
  'А кто не успел?': "And those who weren't?",
  'Замолчали и остались сидеть. Мы вернулись за ними с носилками, а дома пустые. Тихо... Одна лампа горит. В приюте. Не должна.':
    "Went quiet and stayed where they sat. We came back with stretchers and the houses were empty. Hush... One lamp burning. In the orphanage. It shouldn't be.",
  'Впереди, на рынке, кто-то чихает. Гулко, как в бочку.':
    'Up ahead in the market, somebody sneezes. It has a hollow, barrel-like sound.',
  'Узнать, кто чихает на рынке': 'Find out who is sneezing in the market',
  'Бочка с начальством': 'The Chief in the Barrel',
  'Тодрем не позвали, и она приехала в бочке. Потолок не выдерживает, и вместе со снегом в Кемрит падает мороз.':
    'Todrem was not invited, so she came in a barrel. The roof gives way, and the frost falls into Kemrith with the snow.',
  'На бочке написано: «Агурцы. Не открывать, они спят».': 'The barrel is labelled: "Pickels. Do not open, they are asleep."',
  'Будь здорова': 'Bless you',
  'Занято!': 'Occupied!',
  'Спасибо. Ой.': 'Thanks. Oops.',
  'Наверху трещит. Промёрзший свод лопается, и на рынок рушится весь снег, который четырнадцать лет лежал на чьём-то огороде.':
    "Something cracks overhead. The frozen vault splits, and down on the market comes all the snow that has lain on somebody's allotment for fourteen years.",
  'Катаклизьма! Это не я! Великий Мрак сама докатилась, три часа, и её тошнит, но это не она!':
    "Cattaclism! It wasn't me! The Great Gloom rolled here all by herself, three hours, and she feels sick, but it wasn't her!",
  'А это что, белое? Это и есть снег?.. Он же мокрый. А в книжке красивый.':
    "What's the white stuff? Is that snow? But it's wet. It's pretty in the book.",
  'Он ещё и ползёт. К приюту, на свет. Я по крышам, посмотрю дорогу к двери. Держите улицу. Мрак, за спину.':
    "It's crawling, too. To the orphanage, towards the light. I'll take the roofs and scout the way to the door. Hold the street. Gloom, get behind them.",
  'Сама за спину! Там мелкие! Рядовой Гробракс, клятву помнишь?':
    "Get behind them yourself! There's little ones in there! Private Grobrax, remember your oath?",
  'Видали, какая лопата? Всё. Великий Мрак вступает в ваш отряд. Командовать можете пока сами.':
    'See that shovel work? That settles it. The Great Gloom is joining your party. You may go on giving the orders for now.',
  'Заглянуть в приют, где горит окно': 'Look into the orphanage with the lit window',
  'Снег сквозь потолок': 'Snow Through the Ceiling',
  'Робот Тресодрун принимает гостей за воров, пока Бигрот его не останавливает. В приюте находятся пропавшие жители Кемрита.':
    'The robot Tresodrun takes the guests for thieves until Bigroth stops him. The missing people of Kemrith turn up in the orphanage.',
  'В спальне на кроватях сидят взрослые. Не спят и не шевелятся. Рты приоткрыты, с плеч аккуратно стёрта пыль.':
    'Grown-ups are sitting on the dormitory beds. They are not asleep and they do not move. Their mouths are a little open, and their shoulders have been carefully dusted.',
  'В игровой стоит робот до потолка. Из-за его ноги видны две гайки и один глаз.':
    'In the playroom stands a robot as high as the ceiling. Two brass nuts and one eye can be seen behind his leg.',
  'Тресодрун спрашивает, кто вы. Он говорит, чтобы вы ближе не подходили. Он вас боится.':
    "Tresodrun wants to know who you are. He says not to come any closer. He's scared of you.",
  'ПОДТВЕРЖДАЮ. Я В УЖАСЕ.': 'CONFIRMED. I AM TERRIFIED.',
  'Сесть на корточки': 'Crouch down',
  'Мы за теми людьми': "We've come for those people",
  'Из-за ноги показывается второй глаз. Тут из кармана у {name} выпадает жестянка с печеньем.':
    "A second eye appears from behind the leg. Just then the biscuit tin slips out of {name}'s pocket.",
  'ОБНАРУЖЕНО: ДЕТСКОЕ ПЕЧЕНЬЕ У ВЗРОСЛОГО. ВЫВОД: ВОРЫ.': "DETECTED: CHILDREN'S BISCUITS ON AN ADULT. CONCLUSION: THIEVES.",
  'ЛЮДИ СОСТОЯТ НА ХРАНЕНИИ. ВЫНОС ХРАНИМОГО ЕСТЬ КРАЖА. ВЫВОД: ВОРЫ.':
    'THE PEOPLE ARE IN STORAGE. REMOVAL OF STORED GOODS IS THEFT. CONCLUSION: THIEVES.',
  'ПРИНЯТЫ МЕРЫ. ДЕТЯМ ЗАКРЫТЬ ГЛАЗА. ВОРАМ ВЫЙТИ ВО ДВОР.':
    'MEASURES TAKEN. CHILDREN WILL CLOSE THEIR EYES. THIEVES WILL STEP OUTSIDE.',
  'Тресодрун говорит: хватит! Он говорит, что видел в окно, как они прогнали снег. Он просто забыл сказать.':
    'Tresodrun says stop! He says he saw them out of the window, chasing the snow away. He just forgot to mention it.',
  '...ДА. Я ЗАБЫЛ. ВОРЫ ПЕРЕВЕДЕНЫ В ГОСТИ.': '...YES. I FORGOT. THIEVES RECLASSIFIED AS VISITORS.',
  'Меня зовут Бигрот, он говорит. Тех людей мы собрали по домам. Они говорили и остановились. Мы кормим их супом, но они не чинятся.':
    "My name is Bigroth, he says. We collected those people from their houses. They were talking, and they stopped. We give them soup, but they don't mend.",
  'Недосказ. Бывает, если долго жить у мёртвой руды. Два года, и ни одного пролежня... Коллега, у вас золотые клешни.':
    'Mid-word. It comes of living too long beside dead ore. Two years, and not one bedsore... Colleague, you have healing pincers.',
  'СВОД ПРОБИТ, СКВОЗИТ. ХРАНЕНИЕ НЕВОЗМОЖНО. ЗАБИРАЙТЕ. ВЕРХ. НЕ КАНТОВАТЬ.':
    'VAULT BREACHED, DRAUGHT DETECTED. STORAGE IMPOSSIBLE. TAKE THEM. THIS SIDE UP. DO NOT TIP.',
  'Знаю.': 'I know.',
  'Отвести спасённых в клинику': 'Take the rescued to the clinic',
  Недосказ: 'Mid-Word',
  '{name} сидит у каждой койки и слушает, пока фраза не найдёт свой конец. Одна из них два года предназначалась Вайхо.':
    '{name} sits by each bed and listens until the sentence finds its end. One of them has been meant for Vaiho for two years.',
  'Я попробовала укольчики, баночки и испуг. Ничего. Они застряли посреди слова, а в слово шприцем не попадёшь.':
    "I've tried little jabs, little cups and a big fright. Nothing. They're stuck in the middle of a word, and you can't get a needle into a word.",
  '{name} может дотронуться, и они договорят. Сразу все.': "{name} could touch them, and they'd finish. All at once.",
  'Договорят что попало. Как с календарём. А слова у них свои.':
    'Finish with whatever came. Like the calendar. And the words are their own.',
  '{name} берёт табуретку и садится на собственные ладони. Будем ждать.':
    '{name} pulls up a stool and sits on both hands. This may take a while.',
  'Няня с книжкой': 'The nurse with the book',
  'Старый забойщик': 'The old hewer',
  'Сердитый человек': 'The angry man',
  'К кому сесть': 'Whose bedside?',
  'И жили они дол... дол...': 'And they all lived hap... hap...',
  'Проходит час. Дети из приюта по одному садятся на пол. Никто не подсказывает, хотя все знают.':
    'An hour passes. One by one the orphanage children sit down on the floor. Nobody prompts her, though they all know it.',
  '...го и счастливо. А теперь спать. Батюшки, когда же вы из рукавов выросли?':
    '...pily ever after. And now, bed. Good gracious, when did you all grow out of your sleeves?',
  'Сынок, ты у меня неда... неда...': 'Son, you are such a dis... dis...',
  'Сын вон там, за дверью. Он это услышал два года назад и ушёл из дому. Говорит, и так ясно: недалёкий.':
    "The son's out there, behind the door. He heard that much two years ago and left home. He says it's obvious: a disappointment.",
  '{name} ждёт. Лампу доливают дважды. Дверь понемногу приоткрывается.':
    '{name} waits. The lamp is refilled twice. Little by little the door comes open.',
  '...вно вот такой был, на ладони помещался. А теперь гляди, какой человек. Ты чего в дверях? Иди сюда.':
    '...tinguished-looking fellow. And to think you once fitted on my palm. What are you doing in the doorway? Come here.',
  'Да вы, доктор, просто живо... живо...': 'Doctor, you are an absolute but... but...',
  'Это он мне! Я как раз делала ему прививочку, когда погасло. Два года думаю: живописная? Животворная?':
    "That's for me! I was just giving him a little jab when the lights went. Two years I've been wondering. Buttercup? Butterfly?",
  '{name} слушает так внимательно, как этого человека не слушали ни разу в жизни.':
    '{name} listens more attentively than the man has ever been listened to in his life.',
  '...дёрка! Уф. Вот. Полегчало.': "...cher! Phew. There. That's better.",
  'Какая дикция. И лёгкие чистые. Нет, я не плачу, я правда очень рада. Смотрите, он уже ищет окно!':
    "Such diction. And lovely clear lungs. No, I'm not crying, I really am delighted. Look, he's trying the window already!",
  'К утру договаривают все. Бамос за ночь не шевельнулся ни разу.':
    'By morning they have all had their say. Bamos has not stirred once all night.',
  'Пишу в карточку: «Лечение: дослушать». Меня засмеют.':
    'I\'m putting it on the chart. "Treatment: hear them out." I\'ll be a laughing stock.',
  'На крыльце лежит гайка с запиской: «Тресодрун зовёт вас в гости, в Дромкалит. Он напёк сахару. Дверь наверх тоже у нас».':
    'On the doorstep lies a brass nut with a note: "Tresodrun invites you to Dromkalit. He has baked some sugar. We have the door to the top, too."',
  'Найти Бигрот в Дромкалите': 'Find Bigroth in Dromkalit',
})
