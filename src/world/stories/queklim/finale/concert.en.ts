// The English of concert.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Наверх: 'Upstairs',
  'Вайхо отдаёт отряду чемодан, который собирала для себя. Наверху город стоит в инее по подоконники и почти не движется.':
    'Vaiho gives the party the suitcase she had packed for herself. Above, the city stands in frost to its window sills and hardly moves.',
  'Следующий! Ах, это мы. Шарфики взяли? Погодите, у меня есть ещё кое-что.':
    "Next! Oh, it's us. Got your scarves? Wait, I have one more thing.",
  'Она вытаскивает из-под койки чемодан. Ремни приросли к коже.':
    'She drags a suitcase out from under a bed. The straps have grown into the leather.',
  'Я сюда на практику приехала. На две недельки. Собралась домой, а тут дверь и закрыли.':
    'I came down here for my practical. Two little weeks. I packed to go home, and they shut the door.',
  'Там шерстяное, грелочка и вареньице для мамы. Берите, наверху нужнее.':
    'There are woollies in it, a hot-water bottle and a dear little jar of jam for Mum. Take it, they need it more up there.',
  'А ты вернёшься домой?': 'Will you go home?',
  'Донесу. Я носильщик': "I'll carry it. I'm a porter",
  'Днём с вами, а на ночь обратно. Эти с кем останутся? Они же без меня поправятся как попало.':
    "By day I'm with you, at night I come back. Who would stay with this lot? Without me they'd get better any old how.",
  'Там баночка, так что без подвигов. Подвиги можно, когда донесёшь.':
    "There's a jar in there, so no heroics. You may have your heroics once it's delivered.",
  'Сама я к маме не зайду, она не отпустит. Скажи, что пациенты меня обожают. Если переспросит, скажи ещё раз.':
    "I won't look in on Mum myself, she'd never let me go. Tell her my patients adore me. If she asks again, tell her again.",
  'За верхней дверью четыреста ступеней. На трёхсотой перила белеют. На последней к ним липнет варежка.':
    'Behind the upper door are four hundred steps. At the three hundredth the rail turns white. At the last a mitten sticks to it.',
  'Иней стоит по подоконники. Люди идут через площадь, как по дну реки.':
    'The frost is up to the window sills. People cross the square as if along a river bed.',
  'Выдержка десять секунд, и никто не смазался. Мне это совсем не нравится.':
    "Ten seconds' exposure and nobody's blurred. I don't like that one bit.",
  'Дорогие сограждане. Уважаемая госпожа с гирляндой, вы меня учили читать... Моргните.':
    'Dear fellow citizens. Esteemed madam with the garland, you taught me to read... Blink.',
  'Женщина начинает моргать. Габеску ждёт до конца.': 'The woman begins to blink. Gabesku waits until she has finished.',
  'Тихо. Шестьдесят фонарей, горят три. Я думала, у вас тут наверху светло.':
    'Quiet. Sixty lamps, three lit. I thought you had it bright up here.',
  'Это я {сорвал|сорвала} лист': 'I tore off the leaf',
  'Сколько у нас времени?': 'How long do we have?',
  'Вы, многоуважаем{ый|ая} Гробракс. А я четырнадцать лет стирала с него пыль. Разделим.':
    'You did, most esteemed Grobrax. And I dusted it for fourteen years. We shall share.',
  'Градус за десять минут. До утра градусов не хватит. Записано.':
    'One degree every ten minutes. Not enough degrees to last till morning. Noted.',
  'Слышите? На востоке кто-то ругается. С обычной скоростью.': "Hear that? Someone's swearing over to the east. At normal speed.",
  'Найти Брокефас в мастерской': 'Find Brokefas in the workshop',
  'Шестая струна': 'The Sixth String',
  'Брокефас не замёрзла, потому что играла. Она хочет подключить гитару к городской стене.':
    'Brokefas has not frozen, because she was playing. She wants to plug her guitar into the city wall.',
  'Раз, два, раз-два-три! Живые! Дверь закрой, у меня тут последний тёплый угол!':
    'One, two, one-two-three! Live ones! Shut the door, this is the last warm corner in town!',
  'Снаружи минус сорок. Здесь плюс два. Печь холодная. Вопрос.': 'Outside, minus forty. In here, plus two. Stove cold. Question.',
  'Я репетировала! Мороз долез до порога, послушал и не пошёл. Соседи так же делают.':
    'I was rehearsing! The frost got as far as the step, had a listen and went no further. Same as the neighbours.',
  'Он берёт тех, кто ждёт. А под «Грумвель» ждать невозможно, проверено.':
    "It takes people who are waiting. And nobody can wait with Grumvel on. It's been tried.",
  'Сыграй всему городу': 'Play to the whole city',
  'Можно громче?': 'Does it go louder?',
  'Одиннадцать прошений! Одиннадцать раз мне ответили «завтра»! Повтори, я хочу запомнить.':
    'Eleven applications! Eleven times they told me "tomorrow"! Say it again, I want to remember this.',
  'Никто. Никогда. Меня об этом не спрашивал. Погоди, я сяду.': 'Nobody. Has ever. Asked me that. Hang on, I need to sit down.',
  'В городской стене трубы от старых котлов. Шесть вёрст пустой меди! Провод я уже кинула, случайно.':
    "The city wall's full of pipes from the old boilers. Four miles of empty copper! I've run a cable out already. By accident.",
  'Будешь вторым голосом. Замкни вон ту панель, у меня руки на аккорде.':
    "You're second voice. Close the circuit on that panel, my hands are holding a chord.",
  'Подключить гитару к городской стене': 'Plug the guitar into the city wall',
  'Веди луч до приёмника! Заискрит, значит, верно!': "Bring the beam round to the socket! If it sparks, you're right!",
  'Концерт для сугробов': 'Concert for Snowdrifts',
  'Стена играет, и город просыпается. Снизу приходят люди с печками, и никто не спрашивает, чей уголь.':
    'The wall plays and the city wakes. People come up from below with stoves, and nobody asks whose coal it is.',
  'Добрый вечер, Мабреска! Раз, два, раз-два-три! Кто не спрятался, тот припев!':
    "Good evening, Mabreska! One, two, one-two-three! Ready or not, you're the chorus!",
  'Стена берёт аккорд. Со всех крыш разом съезжает снег.': 'The wall strikes a chord. The snow slides off every roof at once.',
  '...бе-зо-бразие! Ночь на дворе! Ой. Я пальцы чувствую.': '...ab-so-lute disgrace! At this hour! Oh. I can feel my fingers.',
  'Проснулись все. Греться нечем. Песен у неё девять.': 'All awake. Nothing to warm them. Songs in her repertoire, nine.',
  'Тихо. На лестнице лампа. Вторая. Десятая... Я сбилась. Я никогда не сбивалась.':
    "Quiet. A lamp on the stairs. Two. Ten... I've lost count. I have never lost count.",
  'Из-под земли выходит Бригевро. Каждый несёт свою печку, ещё горячую, в двух полотенцах.':
    'Brigevro comes up out of the ground. Everybody carries their own stove, still hot, in two towels.',
  'Досточтимая Сибе. Мы четырнадцать лет жгли ваше тепло, а вы принесли последнее. Как мне это записать?':
    'Most honoured Sibe. For fourteen years we burned your warmth, and you have brought us the last of it. How am I to record that?',
  'Как угощение, голубушка. Поругаемся утром, с пирогом. А сейчас возьмитесь за тот край.':
    "As refreshments, my dear. We'll have our quarrel in the morning, over cake. For now, do take the other end.",
  'Носить уголь': 'Carry coal',
  Подпевать: 'Sing along',
  'Мешок казённый или ихний? Куда писать? А, ладно. Давай сюда.':
    'Is that sack ours or theirs? Which column? Oh, never mind. Give it here.',
  '{name} поёт. Слова знать не нужно: песня от этого дописывается сама, и в ней появляется конец.':
    '{name} sings. No need to know the words: the song finishes writing itself, and now it has an ending.',
  'Великий Мрак привела эвакувацию! А это что сверху, такое чёрное? Кто потолок унёс?':
    "The Great Gloom has brought the evacuvation! What's all that black up there? Who took the ceiling?",
  'Печек хватит до рассвета. Но рассвета не будет, пока сестра на холме. Ворота за стену... Открыть.':
    'The stoves will last until dawn. But there will be no dawn while my sister is on the hill. The outer gate... Open.',
  'На мосту мой брат, и у него приказ. Пойду с вами. Драхубрем, подержи аккорд!':
    "My brother's on the bridge, and he's got orders. I'm coming. Drahubrem, hold this chord!",
  'Дойти до моста за стеной': 'Reach the bridge beyond the wall',
  'Панель гудит на одной ноте. К ней приклеено: «Не выключать. Это соль».':
    'The panel hums on one note. A label says: "Do not switch off. It\'s a G."',
  'Мастерская на востоке, за трамваем. Я побуду с согражданами. Им нужно, чтобы кто-то стоял рядом.':
    'The workshop is to the east, past the tram. I shall stay with my fellow citizens. They need somebody standing by.',
  'Мне сюда ходить не разрешалось. Прошу вас, идите первыми.': 'I was never allowed to come here. Please, after you.',
  'Я иду по её следам. Шаг у нас, оказывается, одинаковый.':
    'I am walking in her footprints. It turns out we have the same stride.',
  'Я приготовила речь. Не помню из неё ни слова.': "I had prepared a speech. I can't recall a word of it.",
  'Всю жизнь хотела сюда вломиться. А тут и ругаться не с кем.':
    "All my life I've wanted to break in here. And there's nobody to shout at.",
  'Один фонарь. На всю гору один. Тихо, верхн{ий|яя}.': 'One lantern. One, for the whole hill. Quiet now, topsider.',
})
