// The English of mine.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Сибе показывает прибор: каждый вечер в восемь гаснет нижняя галерея. Габеску заступается за шахтёров, и ей говорят спасибо.':
    'Sibe shows the gauge: every evening at eight the lowest gallery goes dark. Gabesku stands up for the miners and is thanked.',
  'Проходите, располагайтесь. Каски будьте любезны. Я Сибе, у меня тут небольшое сопротивление.':
    "Come in, make yourselves at home. Do help yourselves to helmets. I'm Sibe. I run a little resistance here.",
  'Полюбуйтесь на стрелочку. Это светень, наша руда: светит и греет. Каждый вечер внизу гаснет кусок жилы. Не остывает, а разом, будто выпили.':
    "Do have a look at the needle. That's glowstone, our ore: it gives light and heat. Every evening a piece of the seam goes out down there. It doesn't cool. It goes all at once, as if somebody drank it.",
  'На ленте зубцы. Ровные, как у пилы. С какого дня?': 'Notches on the tape. Even, like a saw. Since when?',
  'С того, как закрыли дверь. Всегда в восемь. А у верхней барышни я хотела бы узнать, не дует ли им там нашим теплом.':
    'Since they shut the door. Always at eight. And I should love to ask the young lady from upstairs whether they find our heat agreeable.',
  'Многоуважаемая Сибе, Мабреска греется своими котлами. Так написано в каждом отчёте.':
    'Most esteemed Sibe, Mabreska is heated by its own boilers. Every report says so.',
  'Ты их хоть раз трогала, котлы-то? Шинель белая. У нас такого белого и снега нет.':
    "Ever put your hand on one of those boilers? Look at that white coat. We haven't even got snow that white.",
  'Жетоны на землю, вся смена! У нас в штольне третий день ноль. Железки голодные, мы тоже.':
    "Tokens on the ground, the whole shift! It's been freezing in our drift for three days. The machines are hungry and so are we.",
  'Встать перед шахтёрами': 'Stand in front of the miners',
  'Посмотреть на Габеску': 'Look at Gabesku',
  'Место уже занято. Габеску дохромала первой.': 'The place is taken. Gabesku limped there first.',
  'Габеску снимает с плеча винтовку. Костыль она отдаёт подержать тому самому шахтёру.':
    'Gabesku unslings her rifle. She gives her crutch to the very same miner to hold.',
  'Я присягала охранять жителей города. На какой глубине, в присяге не сказано. Почтенные грабители... Назад.':
    'I swore to protect the people of the city. The oath does not say at what depth. Worthy robbers... Back.',
  'Ах так? Заводи большого!': 'Like that, is it? Start up the big one!',
  'Последний бродяга заходит шахтёру за спину и поднимает лопату.':
    'The last of the vagrants gets behind the miner and raises his shovel.',
  'Черенок перебила... Казённый был черенок.': 'Shot the handle off... That was a company handle.',
  'Голубчик, зайдите вечером за супом. Всей штольней, без железок. Это приказ.':
    "Do drop in for soup tonight, dear. Bring the whole drift, leave the machines. That's an order.",
  'А вас прошу к восьми в нижнюю галерею. Можно кругом, можно через мост, если уговорите панель. Не опаздывайте, оно не ждёт.':
    "And I'd be so glad if you would come to the lowest gallery at eight. The long way round, or by the bridge if you can talk the panel into it. Do be punctual. It always is.",
  'Дождаться восьми вечера': 'Wait until eight in the evening',
  'На панели мелом: «Мост работает. Просто не хочет».': 'Chalked on the panel: "Bridge works. Just doesn\'t want to."',
  'Решётка уходит вверх. За щитком лежит чья-то заначка с запиской: «Тому, кто починит».':
    'The grille slides up. Behind the cover lies somebody\'s nest egg, with a note: "For whoever fixes it."',
  'Ниже приписано другим мелом: «Захотел».': 'Added below in different chalk: "Does now."',
  'Восемь вечера': 'Eight in the Evening',
  'В восемь руда гаснет на глазах, и из неё выходит мороз. Габеску узнаёт этот час: в восемь гуляет её сестра.':
    'At eight the ore dies before their eyes, and frost climbs out of it. Gabesku knows the hour: it is when her sister takes her walk.',
  'Нижняя галерея. Жила светит так, что можно читать. Вдоль стены сидят бродяги и сушат портянки.':
    'The lowest gallery. The seam is bright enough to read by. Vagrants sit along the wall, drying their foot rags.',
  'Без трёх восемь. Положи ладонь, верхн{ий|яя}. Запомни, какая она.':
    'Three minutes to eight. Put your hand on it, topsider. Remember how it feels.',
  'Камень тёплый, как бок у спящей собаки. Бамос в груди вдруг поворачивается и тянется вверх, сквозь всю гору.':
    'The stone is as warm as the flank of a sleeping dog. Suddenly Bamos turns over and strains upwards, through the whole mountain.',
  'Оттуда, издалека, слышен усталый голос: «Ещё одно. Пожалуйста. Только до завтра».':
    'From up there, a long way off, comes a tired voice: "One more. Please. Only until tomorrow."',
  'Свет уходит из жилы снизу вверх, будто его тянут через соломинку. Ладонь примерзает.':
    'The light drains out of the seam from the bottom up, as if drawn through a straw. The hand freezes to the stone.',
  'Это верхние! Рукой потрогали, и погасло! Я видел!': "It's the topsiders! One touch and it went out! I saw!",
  'Не кричать. Поздно. Из трещин лезет, слева. Я с вами.':
    "No shouting. Too late. Something's coming out of the cracks, on the left. I'm with you.",
  'Бродяги разбегаются. Мёртвая жила лопается по всей длине, и то, что в ней осталось вместо тепла, встаёт на четыре лапы.':
    'The vagrants scatter. The dead seam splits from end to end, and what was left in it in place of warmth gets up on four legs.',
  'Восемь ноль-ноль. Тепло ушло вверх и на север. Что на севере?': 'Eight exactly. Heat gone up, and north. What lies north?',
  'Ничего. Стена, поля, холм Блорехо. Там никто не бывает, только...':
    'Nothing. The wall, the fields, Bloreho hill. Nobody goes there, except...',
  'Она достаёт часы и смотрит на них, хотя время только что назвали.':
    'She takes out her watch and looks at it, though the time has just been given.',
  'Я слышал{|а} голос': 'I heard a voice',
  'Кто-то просил ещё одно завтра. Очень вежливо.': 'Somebody asked for one more tomorrow. Very politely.',
  'Да. Она всегда говорит «пожалуйста». Это она меня научила.': 'Yes. She always says please. It was she who taught me.',
  'В восемь. В любую погоду. Ей нравится одной.': 'At eight. In any weather. She likes to go alone.',
  'Габеску уходит к клети, забыв хромать.': 'Gabesku walks off towards the cage and forgets to limp.',
  'Четырнадцать лет я хотела узнать имя. Думала, обрадуюсь. Иди за ней. Она будет на крыше отеля: верхние всегда лезут повыше.':
    "Fourteen years I've wanted a name. Thought I'd be glad. Go after her. She'll be on the hotel roof. Topsiders always climb.",
  'Поговорить с Габеску на крыше отеля': 'Talk to Gabesku on the hotel roof',
  'Разговор на крыше': 'A Talk on the Roof',
  'Габеску понимает, чем оплачено каждое завтра её города. Она просит ничего сегодня не заканчивать, а утром решает открыть дверь.':
    "Gabesku understands what has paid for each of her city's tomorrows. She asks that nothing be finished tonight, and in the morning resolves to open the door.",
  'С крыши виден весь Бригевро. Горит примерно каждое третье окно.':
    'All of Brigevro can be seen from the roof. About one window in three is lit.',
  'Я считаю окна. Когда досчитаю, придётся что-то делать, поэтому я всё время сбиваюсь.':
    'I am counting windows. When I have finished I shall have to do something, so I keep losing count.',
  'В ту ночь мне было двенадцать. Она надела на меня всё, что было в доме, сказала «я быстро» и ушла с фонарём. Утром трубы были тёплые.':
    'I was twelve that night. She dressed me in everything we had in the house, said "I won\'t be long", and went out with a lantern. In the morning the pipes were warm.',
  'Я ни разу не спросила почему. Мне было тепло. Я выросла на этом тепле, вот до такого роста. А Тодрем мне по пояс.':
    'I never once asked why. I was warm. I grew up on that warmth, all the way to this height. And Todrem comes up to my belt.',
  'Она вас спасала': 'She was saving you',
  'Вы не знали': "You didn't know",
  'Сесть рядом': 'Sit down beside her',
  'Да. В первый вечер. А дверь она закрыла на второй.': 'Yes. On the first evening. She shut the door on the second.',
  'Я командир стражи. Я знаю, сколько пуговиц у каждого часового. Не знать такого можно только очень старательно.':
    'I command the guard. I know how many buttons every sentry has. It takes real diligence not to know a thing like this.',
  'Она подвигается. С потолка срывается капля и летит очень долго.':
    'She moves over. A drop leaves the roof of the cave and falls for a very long time.',
  'Вы сказали ей, что она устала. С первого взгляда. А я четырнадцать лет говорила ей «спокойной ночи».':
    'You told her she looked tired. At first sight. And I have spent fourteen years telling her good night.',
  'Рядом с вами всё заканчивается, я заметила. У меня в голове есть одна фраза. Она начинается: «Моя сестра...»':
    'Things come to their end around you, I have noticed. There is a sentence in my head. It begins, "My sister is..."',
  'Пожалуйста, ничего сегодня не заканчивайте.': 'Please do not finish anything tonight.',
  'Убрать руки в карманы': 'Put your hands in your pockets',
  'Дать ей половину печенья': 'Give her the half biscuit',
  'Бамос ворочается и просится наружу. {name} держит его, как держат кошку в поезде, пока он не затихает.':
    'Bamos stirs and asks to be let out. {name} holds it the way one holds a cat on a train, until it settles.',
  'Она откусывает немного, а остальное заворачивает в платок. Пусть и оно побудет недоеденным.':
    'She takes a small bite and wraps the rest in her handkerchief. Let that stay unfinished too.',
  'Они сидят, пока внизу не зажигают утренние лампы. Ничего не происходит. Это оказывается трудно, и {name} справляется.':
    'They sit until the morning lamps are lit below. Nothing happens. It turns out to be hard work, and {name} manages it.',
  'Досточтимая Вегикс. Наверху замерзают люди, которые грелись за ваш счёт. У вас есть печки. Я не имею права просить.':
    'Honoured Vegyx. Up there, people who kept warm at your expense are freezing. You have stoves. I have no right to ask.',
  'Вот и не проси. Печки в люк не пролезут, нужна большая дверь. Она за Кемритом. Я её всё равно собиралась открыть. Пойду вперёд, с этими.':
    "Then don't. Stoves won't go through the hatch, we need the big door. It's beyond Kemrith. I was going to open it anyway. I'll go ahead, with this lot.",
  'А Великий Мрак? Что значит «детям нельзя»? Ну и пожалуйста. У Великого Мрака дела. В бочке.':
    'What about the Great Gloom? What d\'you mean, "no children"? Fine. The Great Gloom has business of her own. In a barrel.',
  'Идти с Вегикс в Кемрит': 'Go to Kemrith with Vegyx',
})
