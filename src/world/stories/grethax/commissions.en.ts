// The English of commissions.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Hands the shared English dictionary a table in which the Russian line itself is the key and its
// translation the value. The call runs once, when the module is imported, and exports nothing.
// Because the text is the key, rewording a Russian line means changing its key here to the same
// characters, down to the guillemets, dashes and ellipses. Markup belongs to the key too:
// «Слышал{|а}?» keeps its braces, while "Have you heard?" has no ending to vary and carries none.
// Lines that recall one another, such as "Pulls to the left" and the later "Pulls towards home",
// have to be reworded together.
addEnDict({
  'Туман стал тоньше на одну дымную струю.': 'The fog is thinner by one column of smoke.',
  'Последняя струя гаснет. Туман смотрит, куда бы деться, и садится на траву росой.':
    'The last column dies. The fog looks for somewhere to go, and settles on the grass as dew.',
  'Где-то здесь заслонка. Туман гуще пальцев: рука находит только другую руку.':
    'There is a damper here somewhere. The fog is thicker than fingers: one hand only finds the other.',
  'Здравствуй, молот. И ты здравствуй, гость. Молот старше, ему первому.':
    'Good day, hammer. And good day to you, guest. The hammer is older, so it comes first.',
  'Печь сегодня жалуется на сок. Горький, говорит.': 'The furnace complains about the sap today. Bitter, it says.',
  'Сок мачты?': 'Sap from the mast?',
  'Тише. Она слышит корнями.': 'Hush. She hears with her roots.',
  'Слиток возьми. Тикает, но добрый. Ронять не надо.': 'Take this ingot. It ticks, but it means well. No need to drop it.',
  'Товрик, сидеть. Клещи, лежать. Кто из вас кого слушает, я уже не разберу.':
    'Tovrik, sit. Tongs, lie down. I can no longer tell which of you listens to which.',
  'Товрик пусть погуляет с тобой. Только печенье не давай. Одно. Ладно, два, но на трёх он зазнаётся.':
    'Let Tovrik have a run with you. But no biscuits. One. All right, two. Three go to his head.',
  'Печь привыкает к углю. Кашляет, но ест. Молот просит не жалеть её вслух.':
    'The furnace is getting used to coal. She coughs, but she eats. Hammer asks you not to pity her out loud.',
  'Печенье я пересчитал. Двух не хватает. Значит, слушаешься.': 'I counted the biscuits. Two are missing. So you do listen.',
  'Кую якорь. Три тысячи лет никто не заказывал. Руки помнят, голова удивляется.':
    "I'm forging an anchor. Nobody has ordered one for three thousand years. My hands remember. My head is surprised.",
  'Мастер сначала здоровается с молотом, потом со мной. Через год обещал поменять.':
    "The master greets the hammer first and me second. In a year, he says, we'll swap.",
  'Корни тянутся к огню. Мы греемся от них, они от нас. Кто кого жжёт, никто не признаётся.':
    'The roots reach for the fire. We warm ourselves on them, they on us. Who burns whom, nobody will admit.',
  'Топим углём, а на растопку старые протоколы. Горят лучше сока, и никто не приходит за ними с рогами.':
    "It's coal now, with old minutes for kindling. They burn better than sap, and nothing with antlers comes to fetch them.",
  'Луч идёт прямо. Зеркало поворачивает его, куда смотрит само. Одним выстрелом нужно задеть все узлы, иначе отрастают.':
    'The beam goes straight. A mirror sends it wherever the mirror looks. One shot has to catch every knot, or they grow back.',
  'Дверь в нижний цех я чертила сама. Узлов на чертеже не было. Они пришли исправить.':
    'I drew the door to the Lower Works myself. There were no knots in the drawing. They came to correct it.',
  'Чисто! Вношу в чертёж пустое место. Самая ровная моя линия.':
    "Clean! I'm entering an empty space in the drawing. It's my straightest line yet.",
  'Комиссия по ремёслам. Руками можно, это ремёсла.': "Crafts Commission. Touching is allowed. That's what crafts are for.",
  'Заводные звери на острове служебные. Служить перестали, кусаться нет.':
    'The clockwork beasts on the island are on duty. They have stopped working. They have not stopped biting.',
  'Из надреза в корне капает золотой сок. Под надрезом кружка с надписью «Печь».':
    'Golden sap drips from a cut in the root. Under the cut stands a mug marked "Furnace".',
  'Корень вздрагивает в такт молоту. Потом молот вздрагивает в такт корню.':
    'The root twitches in time with the hammer. Then the hammer twitches in time with the root.',
  'Надрез замазан глиной и перевязан. На бинте бантик.': 'The cut has been sealed with clay and bandaged. The bandage has a bow.',
  'В темноте стучит молот. Сам. По тому месту, где раньше была наковальня.':
    'In the dark a hammer is knocking. By itself. On the spot where the anvil used to be.',
  'Молот замирает, будто его застали. Потом стучит тише.':
    'The hammer freezes, as if caught in the act. Then it goes on, more quietly.',
  'На верстаке план смены: «Доделать». Что доделать, сгорело.':
    'On the workbench lies the plan for the shift: "Finish it". What it was has burnt.',
  'Рядом кружка. Чай в ней недопит и очень на этом настаивает.':
    'Beside it, a mug. The tea in it is half drunk, and very stubborn about it.',
  'Красный? Это он покраснел, потому что отстал.': "Red? It's blushing because it fell behind.",
  'У вас есть права?': 'Do you have a licence?',
  'В воздухе есть! Отбирают, когда сажусь. Поэтому я редко сажусь.':
    "In the air I do! They take it away when I land. That's why I hardly ever land.",
  'Подержи лук, у меня руки заняты. Всё, теперь он твой!': "Hold my bow, my hands are full. There, now it's yours!",
  'Шесть красных ламп. За шестой никто не был. Она, по-моему, специально там стоит.':
    "Six red lamps. Nobody has been past the sixth. If you ask me, it's standing there on purpose.",
  'Слышал{|а}? За последней лампой, оказывается, берег. Я так и знала, что она что-то прячет!':
    'Have you heard? There was a shore behind the last lamp. I knew it was hiding something!',
  'Ялик не закончен. Крыльев нет, пола нет. Она его уже обкатала. Говорит, тянет влево.':
    "The skiff isn't finished. No wings, no floor. She has flown it already. Pulls to the left, she says.",
  'Начинал мой прадед. Заканчивать никто не хочет: потом надо будет начинать новый.':
    "My great-grandfather began it. Nobody wants to finish: then we'd have to begin another.",
  'Закончил. Сел, посидел. Завтра начинаю мост.': 'I finished it. I sat down for a bit. Tomorrow I start on a bridge.',
  'Борт семь, садитесь. Борт семь, это не посадка. Борт семь, поднимите мой навес.':
    'Skiff seven, land. Skiff seven, that was not a landing. Skiff seven, pick up my awning.',
  'Борт семь снял у меня с проводов змея. Вместе с проводами. Змея заберите.':
    'Skiff seven has taken a kite off my wires. Along with the wires. Do take the kite.',
  'У Ваглол девяносто два нарушения и поклонники. Поклонники нарушают тоже.':
    'Vaglol has ninety-two offences and a following. The following offends as well.',
  'Рыбы-фонари сорвались с привязи. Светят, кусаются. Для верфи удобно, для пальцев нет.':
    'The lantern fish have slipped their moorings. They shine and they bite. Handy for the yard, less so for hands.',
  'За красную линию нельзя. Там нет пола. Статья короткая, зато убедительная.':
    'Nobody goes past the red line. There is no floor. A short article, but convincing.',
  'Остов ялика в луже света. На каждом ребре подпись мастера, и у каждой запятая вместо точки.':
    'The ribs of a skiff in a pool of light. Each rib is signed by its builder, and each signature ends in a comma.',
  'На носу мелом: «Тянет влево». Стрелка рядом показывает вправо.':
    'Chalked on the bow: "Pulls to the left". The arrow beside it points right.',
  'Ялик достроен. «Тянет влево» на носу зачёркнуто. Ниже: «Тянет домой».':
    'The skiff is finished. "Pulls to the left" is crossed out on its bow. Below it: "Pulls towards home".',
  'В телескопе плывёт чужой берег. На окуляре наклейка: «Не влюбляться до голосования».':
    'A strange shore drifts through the telescope. A sticker on the eyepiece: "Do not fall in love before the vote".',
  'Если повернуть трубу, видно гавань. Кто-то машет. Кому, отсюда не разобрать.':
    "Turned round, it shows the harbour. Somebody is waving. At whom, you can't tell from here.",
  'Телескоп повёрнут на свой берег. На окуляре новая наклейка: «Теперь можно».':
    'The telescope points at our own shore. There is a new sticker on the eyepiece: "Now you may".',
  'Сорок берегов открыл наш род. Сорок отклонили. Я слежу, чтобы не открылся сорок первый: места на полке нет.':
    'Forty shores my family discovered. Forty were refused. I make sure there is no forty-first. The shelf is full.',
  'Двенадцатый отклонили, потому что там уже кто-то жил. Он был очень рад.':
    'The twelfth was refused because somebody lived there already. He was delighted.',
  'Сорок первый был у нас в трюме. Я смотрел в небо. Никто не подсказал посмотреть под ноги.':
    'The forty-first was in our own hold. I was watching the sky. Nobody told me to look at my feet.',
  'Перерисовываю берега начисто. Слово «Отказать» получается всё красивее.':
    'I make fair copies of the shores. The word "Refused" gets prettier every time.',
  'На девятнадцатом кто-то пририсовал домик. Карандашом. Я не стёрла.':
    "Somebody has drawn a little house on the nineteenth. In pencil. I didn't rub it out.",
  'Рисую сорок первый. Домик пририсовала сама. Тушью.': "I'm drawing the forty-first. I added the little house myself. In ink.",
  'Журнал берегов. Первый: «Слишком новый». Второй: «Похож на первый». Седьмой: «Смотрит».':
    'The log of shores. First: "Too new". Second: "Like the first". Seventh: "It stares".',
  'Сороковой: «Хороший. Тихий. Отказать». Перо в этом месте задумалось и посадило кляксу.':
    'Fortieth: "Good. Quiet. Refused". Here the pen stopped to think, and left a blot.',
  'Новая запись: «Сорок первый. Свой». Резолюции нет. Её никто не решился написать.':
    'A new entry: "Forty-first. Ours". There is no decision beside it. Nobody dared to write one.',
  'Левая рука против знакомства. Правая за. Нога воздержалась. Здравствуй.':
    'The left arm is against meeting you. The right is for it. The leg abstains. Hello.',
  'Ищу в журналах чёрные книги. Глаза согласны, плечи просят перерыв. Перерыв отклонён.':
    "I'm searching the logs for the black books. The eyes agree. The shoulders want a break. The motion is lost.",
  'Голосовали, идти ли к морю. Единогласно. Такого ещё не было. Стою, привыкаю.':
    "We voted on going to the sea. Unanimous. That has never happened. I'm standing here getting used to it.",
  'Пост не покидать. Четвёртые сутки не покидаю. Сапоги, кажется, тоже решили остаться.':
    "A guard doesn't leave his post. I haven't left it for four days. I think my boots have decided to stay as well.",
  'У меня на плече листик. Это по уставу? Спросить некого, старший зацвёл.':
    "There is a leaf on my shoulder. Is that regulation? I can't ask. My superior is in flower.",
  'Сапоги отпустили! Стою теперь по собственному желанию. Совсем другое чувство.':
    "My boots have let go! I'm standing here because I want to. It feels quite different.",
  'Пришла с кашлем. Дали эликсир. Кашель теперь бессмертный.':
    'I came with a cough. They gave me an elixir. The cough is immortal now.',
  'Врач сказал: рассосётся к концу. К чьему концу, не уточнил.':
    "It will be gone by the end, the doctor said. By whose end, he didn't say.",
  'Рассосалось! К концу, как врач и говорил. К концу урока.':
    "It's gone! By the end, just as the doctor said. The end of the lesson.",
  'Тише. Идёт урок. Он идёт восемьдесят лет, и сейчас будет самое важное.':
    'Quiet. There is a lesson on. It has been on for eighty years, and we are just coming to the important part.',
  'Звонок я сняла. Он перебивал.': 'I took the bell down. It kept interrupting.',
  'Урок окончен. Они сказали «спасибо» и побежали. Восемьдесят лет, а бегают как дети. Записала: хорошо бегают.':
    'The lesson is over. They said thank you and ran off. Eighty years, and they still run like children. I noted it down: they run well.',
  'Печь не гашу. Пробовал раз. Она посмотрела на меня, и я извинился.':
    'I never put the furnace out. I tried once. It looked at me, and I apologised.',
  'Внутри кто-то повторяет таблицу умножения. На семью восемь всегда шепчутся.':
    'Somebody inside is reciting the times table. At seven times eight there is always whispering.',
  'Внутри тихо. Пришлось таблицу самому. Семью восемь... Вот и пошептаться не с кем.':
    "It's quiet in there. I had to do the table myself. Seven times eight... And now there's nobody to whisper with.",
  'Остыла. Грею на ней чайник, чтобы не обижалась.': "It has gone cold. I boil a kettle on it so that it doesn't feel hurt.",
  'Не беспокойтесь, мне удобно. Вид хороший. Птица села. Назвал её сержантом.':
    "Don't trouble yourself, I'm comfortable. Nice view. A bird has settled. I call it Sergeant.",
  'Меня сменят. Смена вон там, в двух шагах. Тоже вросла, но мы машем.':
    "I'll be relieved. My relief is over there, two steps away. Rooted as well. But we wave.",
  'Ноги свободны, а стою. Сержант высиживает. Приказа уйти не приму.':
    "My feet are free, and I'm still standing. Sergeant is sitting on her eggs. I won't take orders to leave.",
  'В печи варится эликсир против концов. Инструкция на стенке обрывается на середине.':
    'An elixir against endings is simmering in the furnace. The instructions on its side break off halfway.',
  'Из глубины кто-то вежливо спрашивает, можно ли выйти. Ему вежливо отвечают: после темы.':
    'From deep inside somebody politely asks to be excused. After this topic, comes the polite reply.',
  'Печь остыла. На дне восемь парт, на каждой по забытому пеналу.':
    'The furnace is cold. At the bottom stand eight desks, each with a forgotten pencil case.',
  'От бессонницы трава, от травы порошок, от порошка бессонница. Тебе начать с чего?':
    'Herbs for sleeplessness, powder for the herbs, sleeplessness for the powder. Where would you like to start?',
  'Вот, красная. Не глотай. Просто носи, уже помогает.': "Here, a red one. Don't swallow it. Just carry it, that helps already.",
  'Весы не трогай. Они сегодня не в духе и всех полнят.':
    "Don't touch the scales. They're in a mood today and make everybody fat.",
  'Заявление на выздоровление в трёх экземплярах. Болезнь подписывает второй.':
    'Application for recovery, in triplicate. The illness signs the second copy.',
  'Третий заверьте сами, вот штамп. Не возвращайте: на возврат нужно заявление.':
    "Certify the third yourself, here is the stamp. Don't return it: returns need an application.",
  'Приём закончен. Шучу. Здесь ничего не закончено.': "We are finished for today. I'm joking. Nothing here is finished.",
  'Полынь на запад, мята на восток. Посередине они ругаются.':
    'Wormwood in the west, mint in the east. In the middle they quarrel.',
  'Сад туманов за воротами. Я туда хожу на ощупь и здороваюсь со всеми деревьями, вдруг кто знакомый.':
    "The mist garden is beyond the gate. I feel my way in and greet every tree, in case it's somebody I know.",
  'Туман лёг росой, поливать не надо. Сходила в сад, разглядела деревья. Одно и правда знакомое.':
    'The fog has come down as dew, so no watering today. I went and had a proper look at the trees. One of them I really do know.',
  'Корень мачты вышел из земли посмотреть, что на грядке.': "A root of the mast has come up to see what's in the flower bed.",
  'Кто-то повесил на корень бельё. Корень терпит.': 'Somebody has hung washing on the root. The root puts up with it.',
  'Товрик нюхает вашу ладонь, делает выводы и садится.': 'Tovrik sniffs your palm, draws his conclusions, and sits down.',
  'Товрик смотрит на тропу, потом на вас, потом опять на тропу. Медленных он жалеет.':
    'Tovrik looks at the trail, then at you, then at the trail again. He is sorry for slow people.',
  'Бокхат приносит палку. Палка от чужого забора, с табличкой.':
    "Bokhat brings a stick. It is from somebody's fence and still has its number on.",
  'Бокхат нашёл след! След ведёт к вашему карману с печеньем.':
    'Bokhat has found a trail! It leads to the biscuits in your pocket.',
  'Товрик тычет носом в заслонку. Первый тигель пыхтит, обижается и гаснет.':
    'Tovrik pokes the damper with his nose. The first crucible puffs, takes offence and goes out.',
  'Второй тигель гаснет сразу. Кажется, он давно хотел.':
    'The second crucible goes out at once. It seems to have wanted to for a long time.',
  'Третий тигель пускает последнее колечко дыма, для красоты.':
    "The third crucible blows one last ring of smoke, for beauty's sake.",
  'Кто идёт? А, это я иду. Тут туман, сам себе навстречу выхожу.':
    "Who goes there? Ah, I do. It's the fog. I keep coming to meet myself.",
  'Мостки кончаются в воде. Не все. Какие именно, спросите у собаки.':
    'The causeways end in the water. Not all of them. Ask a dog which.',
  'Видно далеко. Даже грустно. Я себе так нравился в тумане.':
    "One can see for miles. It's almost sad. I looked so well in the fog.",
  'Большой котёл варит вечер. Судя по запаху, вчерашний.':
    "The great cauldron is brewing the evening. Yesterday's, by the smell of it.",
  'На талисмане у котла написано: «Не доливать». Ниже: «Долил».':
    'The charm on the cauldron says "Do not top up". Below it: "Topped up".',
})
