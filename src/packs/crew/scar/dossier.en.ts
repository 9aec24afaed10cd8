// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чёрный ягнёнок; тот, со страницы девять': 'The Black Lamb; the one on page nine',
  'Городской театр Шаскана, партер': 'The Municipal Theatre of Shaskan, the stalls',
  'Книжка с картинками, слегка обгоревшая': 'A picture book, slightly scorched',
  'Чёрный ягнёнок из сказки на ночь. Вышел из неё, не дождавшись конца, и прихватил ножи, приготовленные к последней странице.\nГоворит тихо, зевает часто, спать боится: что ему приснится, то встаёт и ходит. Всем пытается рассказать одну и ту же сказку. Держите поблизости ведро воды.':
    'The black lamb of a bedtime story. He walked out before the end and took with him the knives that had been laid out for the last page.\nHe speaks softly, yawns a lot and is afraid to sleep, since whatever he dreams gets up and walks. He keeps trying to tell people the same tale. Have a bucket of water handy.',
  'Вы добрый или злой?': 'Are you good or wicked?',
  'Жил-был ягнёнок, и спросили его... Не знаю. Это было в конце, а я ушёл раньше.':
    "Once there was a lamb, and somebody asked him... I don't know. That came at the end, and I left early.",
  'Восьмой ряд, место три. Прожёг два кресла, оба раза извинился. Публика бывает и хуже.':
    'Row eight, seat three. Has burnt through two seats and apologised both times. I have had worse audiences.',
  'Пробовали считать овец?': 'Have you tried counting sheep?',
  'Я их всех знаю. На четвёртой начинаю скучать по маме.': 'I know them all. By the fourth I start missing my mother.',
  'Дала снотворненького. Из палаты вышло что-то шестиглазенькое и заняло очередь. Первый пациент за неделю!':
    'Gave him a teeny sleeping pill. Something with six little eyes came out of the ward and joined the queue. First patient all week!',
  'Что встало за эту неделю': 'What Got Up This Week',
  '~Лестница без верха. Ушла сама.\n~Волк. Оказался робкий, взят в гардероб.\n~Экзамен.\n~Тёплое молоко. Один раз, под утро. Все очень радовались.':
    '~A staircase with no top. Left of its own accord.\n~A wolf. Turned out to be shy; now works in the cloakroom.\n~An exam.\n~Warm milk. Just once, towards morning. Everyone was so pleased.',
  'Жили-были на зелёном холме двенадцать белых овец и один чёрный ягнёнок. Чёрным он был не со зла: у художника опрокинулась тушь. Овцы паслись, ручей блестел, солнце было с ресницами. И каждый вечер небо открывалось, и над холмом всходило лицо девочки. Она говорила: «Вот он, мой», — и гладила ягнёнка пальцем, так что на боку у него протёрлось светлое место.\nА на странице восемь пастух доставал точильный камень, и...\nПалёным пахнет. Это штора. Давай в другой раз.':
    "Once upon a time, on a green hill, there lived twelve white sheep and one black lamb. He didn't mean anything by being black; the artist had knocked over the ink. The sheep grazed, the brook shone, the sun had eyelashes. And every evening the sky opened, and a little girl's face rose over the hill. \"There he is, that's mine,\" she would say, and stroke the lamb with one finger, until she had worn a pale place on his side.\nBut on page eight the shepherd took out his whetstone, and...\nSomething's burning. That's the curtain. Another time, perhaps.",
  'Жили-были... это ты знаешь. На странице восемь пастух доставал точильный камень. Но дальше ничего не случалось, потому что девочка всегда засыпала. Сто вечеров подряд, на одном и том же слове. Мама закрывала книгу, и ягнёнок стоял в темноте, живой, и думал: какая сонная девочка, как мне везёт.\nА однажды небо закрыли неплотно, и он увидел в щёлку, что она лежит зажмурившись. Изо всех сил. И дышит понарошку.\nОна знала, что на девятой. Она...\nКовёр. Прости. Затопчи, пожалуйста.':
    "Once upon a time... you know that part. On page eight the shepherd took out his whetstone. But nothing ever came of it, because the little girl always fell asleep. A hundred evenings running, on the very same word. Her mother would shut the book, and the lamb would stand in the dark, alive, and think: what a sleepy child, how lucky I am.\nThen one night the sky wasn't closed properly, and through the crack he saw her lying with her eyes screwed shut. As hard as she could. Doing pretend breathing.\nShe knew what was on page nine. She...\nThe carpet. Sorry. Would you stamp on that?",
  'Жила-была девочка, и она заболела. Лежала горячая и притворяться уже не могла: глаза не закрывались. А мама, чтобы не плакать, читала и читала. Шестую страницу. Седьмую. И ягнёнок понял, что сегодня девочка услышит всё, а ей сегодня никак нельзя.\nТогда он сам пошёл на девятую, вперёд голоса. Собрал там все ножи и вышел через поля. Мама перевернула лист, а на нём только трава.\nНо у кровати стояла свечка, и он, вылезая, задел её копытом, и...\nНет. Дальше не знаю. Я бежал.':
    "Once there was a little girl, and she fell ill. She lay there burning and couldn't pretend any more; her eyes wouldn't close. And her mother, so as not to cry, read on and on. Page six. Page seven. And the lamb understood that tonight the girl would hear it all, and that tonight she really mustn't.\nSo he went to page nine himself, ahead of the voice. He gathered up all the knives and left by the margin. The mother turned the leaf, and there was only grass.\nBut a candle stood by the bed, and as he climbed out he caught it with his hoof, and...\nNo. I don't know the rest. I was running.",
  'Жил-был один, который шестьдесят лет думал, что сжёг дом. Спал он в театре. И пришла туда погреться старушка с внуком, села рядом и достала книжку с обгорелым углом. Читает: холм, овцы, камень. Он хотел бежать, да ноги не шли. А она переворачивает на девятую, где трава, и говорит: «А ягнёнок ушёл гулять. Я тогда так хохотала, что жар спал. Свечку мама чаем залила».\nПотом поглядела на его воротник. Нашла пальцем светлое место.\nВот и... Смотри-ка. Ничего не горит.':
    "Once there was someone who believed for sixty years that he had burnt down a house. He slept in a theatre. And one day an old woman came in with her grandson to get warm, sat down beside him and took out a book with one corner scorched. Hill, sheep, whetstone. He wanted to run, but his legs wouldn't. And she turns to page nine, where the grass is, and says, \"And the lamb went for a walk. I laughed so hard my fever broke. Mother put the candle out with her tea.\"\nThen she looked at his collar. And her finger found the pale place.\nAnd that's the... Well, look at that. Nothing's on fire.",
  'Жил-был Литукс, и встретил он тебя. Пока всё хорошо. Обычно тут и надо остановиться.':
    'Once there was Lithux, and he met you. So far, so good. This is usually the place to stop.',
  'Ты мне не снишься? Ущипни себя. Нет, себя, так надёжнее.':
    "I'm not dreaming you, am I? Give a pinch. No, pinch yourself, it's safer.",
  'И пошли они в разные стороны, и никого не съели. Хорошая, правда?':
    "And they went their separate ways, and nobody got eaten. That's a good one, isn't it?",
  'Читаю в лавке последние страницы. Если там плохо, загибаю уголок. Предупреждаю своих.':
    'I read the last pages in bookshops. If it goes badly, I turn down the corner. To warn them.',
  'Мораль. Жил себе кто-то, жил, а оказывается, для примера.':
    'Morals. There you are, living your life, and it turns out you were an example.',
  'Ножи я не выбрасываю. Пока они у меня, их нет ни в какой другой сказке.':
    "I don't throw the knives away. As long as I've got them, they're not in any other story.",
  'Ехал-ехал длинный дом и всех укачивал... Разбуди, если у меня откроются лишние глаза.':
    'There once was a long house that rolled along and rocked them all... Wake me if any extra eyes open.',
  'Станет страшно — заложи пальцем и отдышись. Без тебя не продолжат.':
    "If it gets frightening, keep your finger in the place and catch your breath. They can't go on without you.",
  'Жила-была злая королева и каждую ночь сидела у двери, чтобы одному барану спалось. Не сходится что-то.':
    "Once there was a wicked queen, who sat by the door every night so that some sheep could sleep. It doesn't add up.",
  'О Фитри': 'About Fytry',
  'Он спел мне колыбельную, и мне приснилась шапка. Ходит теперь за ним.':
    'He sang me a lullaby and I dreamed of a woolly hat. It follows him around now.',
  'Устраивайтесь поудобнее.': 'Are you sitting comfortably?',
  'И заперли его крепко-накрепко.': 'And they locked him up good and tight.',
  'Всё. Я засыпаю. Бегите.': "That's it. I'm falling asleep. Run.",
  'Шёл-шёл и подкрался.': 'On and on he went, and crept right up.',
  'Этого в книжке не было.': "That wasn't in the book.",
  'Страница... девять...': 'Page... nine...',
  'Но это была только присказка.': 'But that was only the prologue.',
  'И жили они... ну, мы. Мы жили.': 'And they lived... well, we. We lived.',
})
