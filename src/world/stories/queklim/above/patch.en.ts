// The English of patch.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Приём. Слышу вас хорошо. Можно чуть хуже? Конец связи.':
    'Come in. I read you loud and clear. Could it be a little less? Over and out.',
  'Приём. Спасаю до шести. После шести спасаю молча. Конец связи.':
    'Come in. I rescue people until six. After six I do it without talking. Over and out.',
  'Приём. Тушёнка тёплая, надежда тоже. Подходите по одному. Конец связи.':
    'Come in. The stew is warm, so is hope. One at a time, please. Over and out.',
  'Приём. Слышу все три. Приходите в палатку. Я морально подготовлюсь. Конец связи.':
    "Come in. I read all three. Come to the tent. I'll start preparing myself. Over and out.",
  'Приём. Вас ищет весь город. Сразу весь. Не представляю ничего ужаснее. Суп вне очереди. Конец связи.':
    "Come in. The whole city is looking for you. All of it at once. I can't imagine anything worse. Have some soup. Over and out.",
  'Приём. Меня мороз не взял, я никого не жду. В эфире тихо. Всегда об этом мечтала. Верните как было. Конец связи.':
    "Come in. The frost passed me by, I'm not waiting for anybody. The air is silent. I always dreamed of that. Please put it back. Over and out.",
  'Приём. Сестру слышно без рации. Значит, жива. Можно было и потише жить. Конец связи.':
    "Come in. I can hear my sister without the radio. So she's alive. She could be alive more quietly. Over and out.",
  'Приём. Снег тает, и вся моя карта неверна. Начну сначала. Давно так не радовалась. Конец связи.':
    "Come in. The snow is melting and my whole map is wrong. I'll have to start again. I haven't been so happy in years. Over and out.",
  'Приём. Была на празднике. Четыре минуты, за трубой. Понравилось. Конец связи.':
    'Come in. I went to the feast. Four minutes, behind a chimney. I enjoyed it. Over and out.',
  'Три колышка': 'Three Stakes',
  'На карте Байфам осталось одно белое пятно. Чтобы его снять, нужно вбить три колышка там, где слишком людно.':
    "One white patch is left on Baifam's map. Surveying it takes three stakes, in places that are too crowded for her.",
  'Приём. У меня к вам разговор. Я его репетировала, не перебивайте. Вот карта. Вот пятно.':
    "Come in. I have something to say to you. I've rehearsed it, so don't interrupt. This is the map. This is the patch.",
  'Поля вычерчены до последнего куста. На севере, у перевала, бумага чистая.':
    'The fields are drawn down to the last bush. In the north, by the pass, the paper is blank.',
  'В старом атласе эта страница была. Я её сожгла, в детстве. Жгла костёр для заблудившихся. Зря, никто не пришёл.':
    'The old atlas had that page. I burned it when I was small. I was keeping a fire for anybody who was lost. A waste. Nobody came.',
  'Нужны три колышка с передатчиками. Здесь в поле, в Ливекте и на перевале Прегуласт. Остальное я вычислю.':
    'I need three stakes with transmitters put in. One in these fields, one in Livekta, one on the Pregulast pass. I can work out the rest.',
  'Давай колышки': 'Give me the stakes',
  'По дороге гарнизон. Сорок человек, и каждый здоровается.':
    "There's a garrison on the way. Forty men, and every one says hello.",
  'Уже? У меня ещё две страницы уговоров. Спасибо. Они были ужасные.':
    'Already? I had two more pages of persuasion. Thank you. They were dreadful.',
  'Первый на юго-востоке, за кривой башней. Остальные за стеной. Закрыто будет, подождут. Не тороплю. Конец связи.':
    "The first goes south-east, beyond the crooked tower. The others are past the wall. If it's shut, they can wait. No hurry. Over and out.",
  'Колышек входит в наст с третьего удара и начинает тихо пищать.':
    'The stake goes through the crust at the third blow, and begins to beep softly.',
  'Приём. Есть сигнал. Вы стоите на пике Именинный. Высота два метра, не смотрите вниз.':
    "Come in. I have a signal. You are standing on Birthday Peak. Height, two metres. Don't look down.",
  'Тут блюдце вмёрзло. С вилочкой.': "There's a saucer frozen in here. With a little fork.",
  'Это базовый лагерь. Не трогайте. Конец связи.': "That's base camp. Leave it as it is. Over and out.",
  'На нужном месте уже торчит вешка. На ней шапка, под шапкой записка: «Если дойдёшь сюда, надень. Т.»':
    'There is already a pole on the very spot. On it is a hat, and under the hat a note: "If you get this far, put it on. T."',
  'Приём. Откуда он знал, что точка здесь? Я вычисляла её два года.':
    'Come in. How did he know the point was there? It took me two years to calculate.',
  'Вешек вдоль обрыва шестьдесят. Шапка на каждой. Не знал.': "Sixty poles along the cliff. A hat on each. He didn't.",
  'В рации долго шуршит. {name} вбивает колышек и надевает шапку на него.':
    'The radio rustles for a long time. {name} drives in the stake and puts the hat on it.',
  'Это помехи. Конец связи.': 'That was interference. Over and out.',
  'Посреди белого пятна стоит избушка первого истопника. Огонь в ней не гас ни разу.':
    "In the middle of the white patch stands the first stoker's hut. Its fire has never once gone out.",
  'Приём. Вы в самой середине пятна. Там не ступала нога человека. Опишите, как это. Медленно.':
    "Come in. You're in the very middle of the patch. No human foot has trodden there. Tell me what it's like. Slowly.",
  'Тут половик.': "There's a doormat.",
  'Избушка по окна вросла в землю. Внутри печь, на печи тёплый чайник. Над печью пустой гвоздь и тень от кочерги.':
    'The hut has sunk into the ground up to its windows. Inside is a stove with a warm kettle. Above it, a bare nail and the outline of a poker.',
  'Брёвна старше города. Угли свежие. На столе тетрадь.':
    'Timbers: older than the city. Embers: recent. On the table, a notebook.',
  'Она же каждый вечер шла мимо. И ни разу не села.': 'She came past here every evening. And she never once sat down.',
  'Подложить полено': 'Put on a log',
  'Налить чаю во вторую кружку': 'Pour tea into the second mug',
  'Полено занимается не сразу. {name} ждёт, сколько нужно, и пишет в тетради: «Подбросил{|а}».':
    'The log is slow to catch. {name} waits as long as it takes, and writes in the notebook: "Put one on".',
  '{name} оставляет кружку на краю печи, где не остынет, и подкладывает полено.':
    '{name} leaves the mug at the edge of the stove, where it will stay warm, and puts on a log.',
  'Приём. Колышек вбейте за порогом. И ноги вытрите. Конец связи.':
    'Come in. Put the stake outside the door. And wipe your feet. Over and out.',
  'Занято, стучите': 'Occupied, Please Knock',
  'Байфам вычисляет белое пятно до последнего камня и оставляет его белым.':
    'Baifam works out the white patch to the last stone, and leaves it white.',
  'Приём. Всё сошлось. Перевал, избушка, за ней долина с горячим ключом. Осталось обвести.':
    'Come in. It all adds up. The pass, the hut, a valley with a hot spring behind it. I only have to ink it in.',
  'Перо висит над бумагой. С него успевает упасть и замёрзнуть капля.':
    'The pen hangs over the paper. A drop has time to fall from it and freeze.',
  'Я думала, там никого. Хотела туда уйти насовсем. А там всё время кто-то был, и тоже не любил разговаривать.':
    "I thought there was nobody there. I meant to move there for good. And all along there were people, and they didn't like talking either.",
  'Приходят по одному, кладут полено и уходят. Я не знала, что можно быть вместе вот так. По очереди.':
    "They come one at a time, put on a log and leave. I didn't know you could be together like that. In turns.",
  'Обведёшь, и карта кончится': 'Ink it, and the map is over',
  'Там есть вторая кружка': "There's a second mug there",
  'И придут с экскурсией. Нет. Кому надо, тот заблудится сам.':
    "And they'll come with a guide. No. Anybody who needs it will get lost by themselves.",
  'Знаю. Это меня и пугает. Возьму себе метели.': "I know. That's what frightens me. I'll take the blizzards.",
  'Пятно остаётся белым. Рядом Байфам мелко пишет: «Занято, стучите».':
    'The patch stays white. Beside it, in small letters, Baifam writes: "Occupied, please knock".',
  'Карта закончена. Вот термосы и всё, что я откладывала на побег. Можете сделать шаг вперёд. Один. Конец связи.':
    'The map is finished. Here are some thermoses, and all I had saved for running away. You may take one step forward. One. Over and out.',
  'Один возчик': 'One Carter',
  'Байфам узнаёт, что её детский костёр всё-таки вывел человека к городу.':
    'Baifam learns that the fire she kept as a child did bring somebody home after all.',
  'Твой костёр из атласа. Его видели.': 'Your fire, the one from the atlas. It was seen.',
  'Приём. Никто не пришёл. Я ждала до утра, у меня записано.': "Come in. Nobody came. I waited until morning, it's in my log.",
  'Возчик. Понял, где город, и доехал. Живёт в гостинице. Лошадь тоже.':
    "A carter. He saw where the city was, and got there. He's at the hotel. So is the horse.",
  'Байфам выключает рацию. Без неё голос у неё совсем тонкий.':
    'Baifam switches off the radio. Without it her voice is quite small.',
  'Спасла и даже не познакомилась. Это же лучше всего, что я могла придумать.':
    "I rescued him and never even had to meet him. That's better than anything I could have thought of.",
  Рация: 'Radio',
})
