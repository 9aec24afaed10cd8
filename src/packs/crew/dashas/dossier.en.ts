// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is the key, so a key has to repeat its source to the letter, with the same
// quotation marks, the same ё and the same \n for a line break. Marks inside the text belong to
// both sides: the notebook entry keeps its four leading ~ and its three \n, and the story of the
// frame she never took keeps {name} untranslated. Several entries lean on one another's numbers:
// forty-two versions return as forty-two folders and as "one truth instead of forty-two", and the
// forty pictures of Veklaith return as forty elbows. Change such a number in one and the others
// stop agreeing.
addEnDict({
  'Находка из льда; «та, что с камерой»': 'The find from the ice; "the one with the camera"',
  'Неизвестна. Версий сорок две': 'Unknown. Forty-two versions so far',
  'Фотограф поезда. Её вырубили из ледяной глыбы, которая лежала поперёк рельсов, и первым делом она спросила, хорошо ли получилась.\nО себе прежней не помнит ничего, зато сочиняет и нумерует. Снимает всех подряд: вдруг кому-нибудь ещё понадобится доказать, что он был.':
    "The train's photographer. She was cut out of a block of ice that lay across the rails, and the first thing she asked was how she had come out.\nShe remembers nothing of who she was, so she makes it up and numbers it. She photographs everybody, in case anyone else should ever need proof of having been there.",
  'Откуда вы?': 'Where are you from?',
  'Вам какую версию? Сорок первая с пиратами, девятнадцатая с наследством. Тридцатую не советую, я там в конце плачу.':
    "Which version would you like? Forty-one has pirates, nineteen has an inheritance. I don't recommend thirty, I cry at the end of that one.",
  'Сорок две папки. Противоречия во всех. Отдельная полка.': 'Forty-two folders. Contradictions in each. A shelf of their own.',
  'Какой снимок у вас лучший?': 'Which is your best picture?',
  'Следующий! Не шевелитесь. Ну вот, теперь опять следующий.': "The next one! Hold still. Oh, well. Now it's the next one again.",
  'Лучший висит у меня. Она считает его браком: мы там все смеёмся и оттого не в фокусе.':
    'The best hangs in my cabin. She calls it a reject: we are all laughing, and so nobody is in focus.',
  'Из тетради версий': 'From the Notebook of Versions',
  '~№ 12. Принцесса. Отпало: люблю мыть посуду.\n~№ 16. Шпионка. Отпало: всем рассказала.\n~№ 28. Мороженое. Веклайт отказался записывать.\n~№ 37. Просто девочка, которая не туда свернула. Скучно. Оставить на крайний случай.':
    '~No. 12. Princess. Ruled out: I like washing up.\n~No. 16. Spy. Ruled out: I told everyone.\n~No. 28. Ice cream. Veklaith refused to note it.\n~No. 37. Just a girl who took a wrong turning. Dull. Keep for emergencies.',
  'Оттаивала я три дня, в вагоне-салоне, в тазу. Хидрескан менял полотенца, Квайник ставила рядом кофе, чтобы мне было от чего бежать. На четвёртый день разжалась правая рука, и в ней оказалась камера. Все столпились: вот сейчас проявим и узнаем, кто я! Проявили. Тридцать шесть кадров, все чистые. Стало очень тихо. А я подумала: надо же, кто-то собрал меня в дорогу и зарядил целую плёнку. И сняла таз.':
    "I took three days to thaw, in the parlour car, in a washtub. Hidreskan changed the towels, and Quainyk left coffee beside me so that I'd have something to run from. On the fourth day my right hand came open, and there was a camera in it. Everyone crowded round: develop that and we'll know who I am! We developed it. Thirty-six frames, all blank. It went very quiet. And I thought: well, look at that, somebody packed me off with a whole fresh roll. And I photographed the tub.",
  'Полгода я охотилась на Веклайт. Пряталась за пальмой, ставила камеру в хлебницу. Итог: сорок снимков, на каждом локоть или пятка. Наконец я разревелась прямо в архиве: ну что тебе, жалко? Он долго молчал. Потом сказал, что есть место, где его лицо лучше не видеть. Я пообещала больше не снимать. Наутро под моей дверью лежала карточка: «Вторник, 14:00, коридор. Спина. Неподвижно». Отличная вышла спина.':
    'For six months I hunted Veklaith. I hid behind the palm, I planted the camera in the bread bin. Result: forty pictures, each of an elbow or a heel. In the end I burst out crying right there in the archive: would it kill you? He said nothing for ages. Then he said there was a place where his face had better not be seen. I promised never to try again. Next morning there was an index card under my door: "Tuesday, 14:00, corridor. Back. Motionless." It\'s a very good back.',
  'На одной станции ко мне кинулась женщина: «Лима! Живая!» И я сказала: да. Сама не знаю как. Она повела меня домой, накормила, показала мою чашку. Два часа я была Лимой, и мне всё было впору. А потом увидела на стене снимок. Ничего общего, только косички. «Я знаю, — сказала женщина. — Я ещё на перроне поняла. Доешь, пожалуйста». Я доела. Этой версии я номера не дала.':
    'At one station a woman ran up to me: "Lima! You\'re alive!" And I said yes. I still don\'t know how. She took me home, fed me, showed me my cup. For two hours I was Lima, and all of it fitted. Then I saw the picture on the wall. Nothing like me, only the plaits. "I know," the woman said. "I knew on the platform. Do finish your soup." I finished it. I never gave that version a number.',
  'Кусочек моего льда хранится у Хидрескан, между маслом и рыбой. Кайскин как-то сказала, что может его прочесть: растопит и за минуту узнает, откуда вода. Только льда потом не будет. Я донесла его до самой двери кабинета. Стою, пальцы мёрзнут, на пол капает. Одна правда вместо сорока двух... И тут поезд дал гудок к обеду. Знаете, я так бежала обратно, что он почти не подтаял.':
    "Hidreskan keeps a piece of my ice between the butter and the fish. Kaiskyn once said she could read it: melt it, and in a minute she'd know where the water came from. Only there'd be no ice afterwards. I carried it all the way to her office door. There I stood, fingers numb, dripping on the floor. One truth instead of forty-two... And then the train whistled for lunch. Do you know, I ran back so fast it hardly melted at all.",
  'После Мабрески я разбирала плёнки и нашла кадр, которого не снимала. Горизонт завален, полнеба закрыто пальцем. Посередине какая-то девчонка спит на чемодане, рот открыт, на плечах чужая куртка с жёлтым кантом. Я её даже не сразу узнала: у меня же нет снимков, где я не позирую. Спрашиваю: твоя работа? {name} пожимает плечами: «Тебя нигде не было. Теперь есть». Ужасный кадр. Ношу с собой.':
    "After Mabreska I was sorting film and found a frame I never took. The horizon is falling over and a finger covers half the sky. In the middle some girl is asleep on a suitcase, mouth open, under somebody's jacket with yellow piping. It took me a moment to recognise her: I haven't any pictures where I'm not posing. Is this your work? I ask. {name} shrugs: \"You weren't in any. Now you are.\" Dreadful shot. I carry it everywhere.",
  'Стой! Свет хороший. Я Дашас, а знакомиться будем со второго дубля.':
    "Stop! The light's good. I'm Dashas, and we'll do the introductions on the second take.",
  'Второй план, на первый план! Я соскучилась.': 'Background, come to the foreground! I missed you.',
  'Уходи помедленнее, я со спины сниму.': 'Leave more slowly, I want one from behind.',
  'Подписываю снимки на обороте: кто, где, когда. Подробно-подробно. Мало ли, вдруг опять лёд.':
    'I write on the back of every picture: who, where, when. Every last detail. You never know, there might be ice again.',
  'Спросят, когда у меня день рождения, и стоят, ждут. Приходится праздновать раз в месяц.':
    'People ask when my birthday is, and then they stand there waiting. So I have to have one every month.',
  'А вдруг меня никто не искал? Всё, стоп, этот дубль вырезаем.':
    "What if nobody ever looked for me? No, cut, we're not using that take.",
  'Он немножко трясётся, и всё выходит смазанным. По-моему, так и выглядит «дома».':
    "It shakes a bit, so everything comes out blurred. I think that's just what home looks like.",
  'Моргай заранее. Вообще всё неприятное делай заранее.': 'Blink beforehand. In fact, get everything nasty done beforehand.',
  'Худшая модель на линии. Если с ним что-нибудь случится, у меня останется сорок локтей. Так что ничего не случится.':
    "The worst model on the line. If anything happens to him, all I'll have is forty elbows. So nothing is going to happen.",
  'О Веклайт': 'About Veklaith',
  'Я сказала, что кончается плёнка. Один раз сказала! Теперь я сплю на ящиках.':
    'I mentioned I was low on film. Once! Now I sleep on crates.',
  'О Фогор': 'About Fogor',
  'Все в кадре? Начали!': 'Everyone in the frame? Action!',
  'Замри, я тебя прикрою!': "Hold that pose, I've got you covered!",
  'А теперь общий снимок. Не моргать!': 'And now the group photo. No blinking!',
  'Сейчас вылетит льдинка.': 'Watch the icicle!',
  'Только не по объективу!': 'Not the lens!',
  'Плёнка... кончилась...': 'Out of... film...',
  'Дубль два! Первый не считается.': "Take two! The first one doesn't count.",
  'Снято! Кто лежит, тоже молодцы.': "That's a wrap! Well done, you on the floor too.",
})
