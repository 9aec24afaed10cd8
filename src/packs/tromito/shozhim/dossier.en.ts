// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лучезарная Фея Сердечек (по договору)': 'Radiant Heart Fairy (as per contract)',
  'Фестиваль Тромито, временный персонал': 'The Tromito convention, temporary staff',
  'Конечная автобуса, потом пешком': 'The end of the bus line, then on foot',
  'Устроилась на лето раздавать листовки в костюме волшебницы. Костюм оказался настоящим и уволиться не даёт. Теперь при любой опасности у неё розовеют волосы, из рукавов летят мотыльки, а щит не включается, пока не прочитана речь о любви.\nСпасла четыре тысячи человек. Ставка прежняя, почасовая.':
    "Took a summer job handing out leaflets in a magical-girl costume. The costume turned out to be real and will not accept her notice. Now at any sign of danger her hair goes pink, moths pour from her sleeves, and the shield won't come on until she has given the speech about love.\nShe has saved four thousand people. The hourly rate is unchanged.",
  'Что вы чувствуете, когда превращаетесь?': 'What do you feel when you transform?',
  '«Сияние тысячи сердец». Это официально. Так-то укачивает и бант колется.':
    '"The glow of a thousand hearts." Officially. In fact it\'s motion sickness, and the bow itches.',
  'Я крала этот костюм дважды, из жалости. Оба раза он вернулся раньше меня.':
    "I've stolen that costume twice, out of pity. Both times it got home before I did.",
  'Любовь правда побеждает?': 'Does love really conquer all?',
  'По моим сменам выходит процентов шестьдесят. Остальное огнетушитель.':
    'Going by my shifts, about sixty per cent. The rest is the fire extinguisher.',
  'Единственный вменяемый свидетель на фестивале. Повторяю: единственный.':
    'The only sane witness at the convention. I repeat: the only one.',
  'Из договора, мелким шрифтом': 'From the Contract, in Small Print',
  '~4.1. Работник сияет.\n~4.2. Слова «ну» и «короче» частью заклинания не являются.\n~6.3. Мотыльков кормит работник.\n~9.1. Договор действует до конца лета.\n~9.2. Лето продолжается, пока оно живёт хоть в одном сердце.':
    '~4.1. The Employee shall sparkle.\n~4.2. "Um" and "whatever" form no part of the spell.\n~6.3. Moths to be fed by the Employee.\n~9.1. This contract runs until the end of summer.\n~9.2. Summer continues for as long as it lives in a single heart.',
  '#Речь № 1, вступительная\n~Я услышала зов ваших сердец!\n(Я услышала, как лопнул трос. Я ела сосиску за стендом, первый день, двадцать минут перерыва.)\n~Не бойтесь, ведь я с вами!\n(Сверху шёл картонный дракон, полтонны с арматурой. Я побежала к выходу. Юбка побежала в другую сторону, и она сильнее.)\n~Да обнимет вас свет!\n(Обнял. Семьдесят человек в коконах, все целы, все хлопают. Решили, что это номер. Подошёл менеджер, я думала — обнимет тоже. Сказал, что перерыв был до двух.)':
    "#Speech No. 1, Introductory\n~I have heard the call of your hearts!\n(I heard a cable snap. I was behind a stand eating a hot dog. First day, twenty-minute break.)\n~Fear not, for I am with you!\n(A cardboard dragon was coming down, half a ton with the frame. I ran for the exit. The skirt ran the other way, and it's stronger.)\n~May the light embrace you!\n(It did. Seventy people in cocoons, all fine, all clapping. They thought it was a show. The manager came over and I thought he might embrace me too. He said break ended at two.)",
  '#Речь № 14, к злодею\n~Остановись, заблудшая душа!\n(Душа сидела на крыше павильона с самодельным лучом смерти. Лет пятьдесят, в сандалиях.)\n~Я знаю, в глубине ты добр!\n(Не знаю. Тут положена пауза, я села рядом, потому что каблуки. Спросила, давно ли он ел. Он сказал, что одиннадцать лет паяет и никто ни разу не спросил, как оно работает.)\n~Прими же мою любовь!\n(Я спросила, как оно работает. Три часа. Со схемами. Лучше бы он выстрелил. Теперь он у нас осветитель.)':
    "#Speech No. 14, to a Villain\n~Halt, poor wandering soul!\n(The soul was on the pavilion roof with a home-made death ray. Fiftyish. Sandals.)\n~I know that deep down you are good!\n(I don't. There's a pause here, so I sat down, because heels. Asked when he'd last eaten. He said he'd been soldering for eleven years and not one person had asked him how it works.)\n~Now receive my love!\n(I asked him how it works. Three hours. With diagrams. I'd rather he had fired. He does our lighting now.)",
  '#Речь № 30, прощальная\n~Мой долг исполнен, я возвращаюсь на звёзды!\n(Нашла лазейку: костюм можно передать добровольцу. Доброволец нашлась сразу. Двенадцать лет, знает все речи наизусть, глаза как блюдца.)\n~Прими этот жезл, юное сердце!\n(Она протянула руки. А у неё на пальце пластырь с утёнком. И я почему-то вспомнила, как в среду держала потолок и что у меня при этом хрустело.)\n~Отныне твой черёд...\n(Сказала, что жезл на зарядке. Приходи лет через двадцать. Она меня теперь ненавидит. Пусть. Целыми руками.)':
    '#Speech No. 30, of Farewell\n~My task is done, and I return to the stars!\n(Found a loophole: the costume can pass to a volunteer. Got one straight away. Twelve years old, knows every speech, eyes like saucers.)\n~Take this wand, young heart!\n(She held out her hands. There was a plaster on one finger, with a duckling on it. And for some reason I thought of Wednesday, when I held the ceiling up, and which bits of me went crunch.)\n~Henceforth it falls to you...\n(Told her the wand was on charge. Come back in twenty years. She hates me now. Fine. With both arms working.)',
  '#Без номера\n(Ночью после закрытия погас свет, и в дальнем зале потерялся мальчик. Костюм был в химчистке. Я взяла чей-то серый плащ и бумажный фонарь и пошла так.)\n(Нашла под столом. Над ним стеллаж, и стеллаж уже едет. Щита нет, текста нет. Я залезла туда, легла сверху и сказала: «Ну всё, всё. Я тут».)\n(Стеллаж упал. Лежу, жду, когда станет больно. Открываю глаз: кокон. Серый, кривой, из обычной моли. Держит.)\n(Значит, можно было без речи. Или это она и была. Не записывайте.)':
    "#No Number\n(One night after closing the power went, and a boy got lost in the far hall. The costume was at the cleaner's. I took somebody's grey cloak and a paper lantern and went as I was.)\n(Found him under a table. Shelving above him, already on its way. No shield, no script. I crawled in, lay on top of him and said, \"It's all right. I'm here.\")\n(The shelving came down. I lay there waiting for it to hurt. Opened one eye: a cocoon. Grey, lopsided, ordinary clothes moths. Holding.)\n(So it works without the speech. Or that was the speech. Don't write that down.)",
  '«Наша встреча предначертана звёздами». Привет. Шожим. Туалеты налево.':
    '"Our meeting was written in the stars." Hi. Shozhim. Toilets are on the left.',
  'Скажи, что ничего не случилось. Пожалуйста. У меня уже кончики розовеют.':
    "Tell me nothing's happened. Please. My ends are going pink.",
  '«Я всегда буду в твоём сердце». До восьми. Потом автобус.':
    '"I shall be ever in your heart." Till eight. Then there\'s my bus.',
  'Покупаю серые вещи. Вчера нашла носки цвета мокрого асфальта. Чуть не заплакала.':
    'I buy grey things. Yesterday I found socks the colour of wet pavement. Nearly cried.',
  'Блёстки. Они в супе. Они в зачётке. Врач нашёл их на рентгене.':
    "Glitter. It's in my soup. It's in my exam papers. It showed up on an X-ray.",
  'Я за тебя волнуюсь. Это без кавычек. Сама в шоке.': "I worry about you. No quotation marks. I'm as shocked as you are.",
  'Проводник тоже весь день в костюме и тоже говорит заученное. Что значит «это не костюм»?':
    "The conductor's stuck in a costume all day too. What do you mean, it's not a costume?",
  '«Верь в мечту». И читай, что подписываешь. Второе важнее.':
    '"Believe in your dreams." And read what you sign. Mainly the second one.',
  'О Блипефор': 'About Blipefor',
  'Просила её не красть в мою смену. Теперь крадёт в мой выходной и зовёт посмотреть.':
    'I asked her not to steal on my shift. Now she does it on my day off and invites me to watch.',
  'Хороший человек. Я с ней разговариваю из соседнего зала, так в самый раз.':
    "Good person. I talk to her from the next hall. It's about the right volume.",
  '«Трепещи, зло». Ну или так постой.': '"Tremble, evildoers." Or just stand there, whatever.',
  'Отвернитесь, тут двадцать шесть секунд кружиться.': "Look away, there's twenty-six seconds of twirling.",
  '«Во имя любви и...» далее по тексту!': '"In the name of love and..." et cetera!',
  'Переоденусь сейчас, потом очередь.': "I'll change now and beat the queue.",
  'Это казённое, вообще-то.': 'This is company property, you know.',
  'Запишите... как отгул...': 'Put it down... as time off...',
  '«Надежда не гаснет». А жаль.': '"Hope never dies." More\'s the pity.',
  'Добро победило. Выход через сувениры.': 'Good has triumphed. Exit through the gift shop.',
})
