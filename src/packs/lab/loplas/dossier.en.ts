// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English of Loplas's profile, letters, diary papers and voice lines to the shared
// dictionary when it is imported. Each Russian text is itself the key, so it has to match its
// source to the letter, down to the quotation marks, dashes and line breaks; a reworded original
// needs its key changed too. The signs ~ and # at the start of a row and the \n breaks are part of
// the text, and each translation repeats them in the same places. Jokes are adapted where a
// literal version would fail: the misplaced stress of a Russian word becomes a split infinitive.
addEnDict({
  'Та, что с тетрадью': 'The One with the Notebook',
  'Станция «Кайскин», закрытые испытания': 'Kaiskyn Station, closed trials',
  'Лаборатория, которой нет на схеме этажа': 'A laboratory that is not on the floor plan',
  'Учёная из закрытого крыла станции. Записывает чужие промахи, нумерует и в подходящую минуту зачитывает вслух, все подряд. Противники обычно сдаются на середине.\nВопросы задаёт сразу с ответами, чтобы собеседник не наделал новых ошибок. Высока, безупречна, обедает одна и не видит тут никакой связи.':
    "A scholar from the station's closed wing. She notes other people's slips, numbers them, and at a suitable moment reads them out, the whole list. Opponents generally give in halfway.\nHer questions come with the answers attached, to save you making any more mistakes. She is tall, faultless, lunches alone, and sees no connection.",
  'Можно с вами поговорить?': 'May I have a word?',
  'Вопрос поставлен неверно. Верно так: нужно ли? Ответ: вам — да. Садитесь. Не туда. Записываю.':
    'Badly framed. It should be: need you? Answer: you do. Sit. Not there. I am noting that.',
  'Нашла у меня сто шесть ошибок. Я извинилась перед каждой, это стало сто седьмой.':
    'She found a hundred and six mistakes of mine. I apologised to each, which made a hundred and seven.',
  'Зачем вам столько ключей?': 'Why all the keys?',
  'Вопрос: от чего они? Ответ: их оставили в дверях. Вопрос: верну ли? Ответ: когда спросят. Одиннадцать лет жду.':
    'Question: what do they open? Answer: they were left in doors. Question: shall I return them? Answer: when asked. It has been eleven years.',
  'Третий мой. Боюсь.': "Third's mine. Scared.",
  'Шкала оценок': 'Her Marking Scale',
  '~«Неверно»: обычное приветствие.\n~«Любопытно»: бегите.\n~«Допустимо»: выдавалось дважды.\n~«Верно»: штамп заказан, лежит в плёнке.':
    '~"Wrong": an ordinary greeting.\n~"Curious": run.\n~"Admissible": awarded twice.\n~"Correct": the stamp was ordered, and is still in its wrapper.',
  '#Билет первый. О пользе чтения вслух\nВопрос: что случилось в столовой? Ответ: вошёл Вома.\nВопрос: было ли у меня оружие? Ответ: была тетрадь.\nВопрос: что я сделала? Ответ: указала, что он вошёл через выход, ест поднос не с той стороны и неверно ставит третью ногу.\nВопрос: понимают ли Вома речь? Ответ: считалось, что нет. На девятнадцатом пункте он стал следить за ногой, запутался и упал.\nВопрос: благодарили ли меня спасённые? Ответ: начали. Но я уже перевернула страницу, а там было про то, как они прятались.':
    '#Paper One. On the Uses of Reading Aloud\nQuestion: what happened in the canteen? Answer: a Voma came in.\nQuestion: was I armed? Answer: I had my notebook.\nQuestion: what did I do? Answer: pointed out that it had entered by the exit, was eating the tray from the wrong end, and misplaced its third leg.\nQuestion: do Voma understand speech? Answer: it was thought not. At item nineteen it began watching the leg, got in a tangle and fell over.\nQuestion: did the rescued thank me? Answer: they started to. But I had turned the page, and the next one was about how they had hidden.',
  '#Билет второй. О лаборанте\nВопрос: сколько ошибок делал лаборант Пим? Ответ: двадцать шесть в день. На него уходила тетрадь в неделю.\nВопрос: исправился ли он? Ответ: нет. Он научился ронять пробирки с обеих рук.\nВопрос: что показал анализ? Ответ: в мои выходные он не ошибался вовсе.\nВопрос: как он это объяснил? Ответ: покраснел и сказал, что иначе я на него не смотрю.\nВопрос: что я ответила? Ответ: что в слове «иначе» у него неверное ударение.\nОн перевёлся. Вопрос: чья это ошибка? Ответ на обороте. Оборот я заклеила.':
    '#Paper Two. On a Laboratory Assistant\nQuestion: how many mistakes did Assistant Pim make? Answer: twenty-six a day. He took a notebook a week.\nQuestion: did he improve? Answer: no. He learned to drop test tubes with either hand.\nQuestion: what did analysis show? Answer: on my days off he made none at all.\nQuestion: how did he account for this? Answer: he went red and said that otherwise I never looked at him.\nQuestion: what did I reply? Answer: that he had split an infinitive earlier.\nHe got a transfer. Question: whose mistake was that? Answer overleaf. I have glued the leaf down.',
  '#Билет третий. О происхождении метода\nВопрос: кто первым заметил, что клапан в шестом отсеке поставлен задом наперёд? Ответ: одна практикантка.\nВопрос: почему она промолчала? Ответ: его ставил профессор, добрый, он угощал её мармеладом. Было неловко. Она решила сказать завтра, как-нибудь помягче.\nВопрос: какая температура за бортом? Ответ общеизвестен.\nВопрос: сколько человек было в отсеке? Ответ: один. С мармеладом.\nВопрос: приятно ли меня слушать? Ответ: нет.\nВопрос: сколько аварий было с тех пор в моём крыле? Следующий билет.':
    '#Paper Three. On the Origin of the Method\nQuestion: who first noticed that the valve in Bay Six was in backwards? Answer: a certain trainee.\nQuestion: why did she say nothing? Answer: the professor had fitted it, and he was kind, and gave her fruit jellies. It was awkward. She decided to mention it tomorrow, tactfully.\nQuestion: what is the temperature outside? The answer is well known.\nQuestion: how many were in the bay? Answer: one. With the jellies.\nQuestion: am I pleasant to listen to? Answer: no.\nQuestion: how many accidents has my wing had since? Next paper.',
  '#Билет без ответа\nВопрос: что я нашла в своей тетради в понедельник? Ответ: чужую запись. «Лоплас забыла пообедать. Ошибка № 1».\nВопрос: а во вторник? Ответ: «Сидит на сквозняке. № 2». В среду: «Думает, что её терпят. № 3, грубая».\nВопрос: проверила ли я почерк? Ответ: почерков пять.\nВопрос: чем является такое пристальное, ежедневное, мелочное внимание к чужим промахам? Я всегда знала, чем оно является у меня. Но не предполагала, что это заметно.\nВопрос: можно ли мне сесть за ваш стол?\n...\nЗдесь я ответа не заготовила.':
    '#A Paper with No Answer\nQuestion: what did I find in my notebook on Monday? Answer: someone else\'s entry. "Loplas forgot lunch. Mistake No. 1."\nQuestion: and on Tuesday? Answer: "Sits in a draught. No. 2." On Wednesday: "Thinks we only put up with her. No. 3, a howler."\nQuestion: did I check the handwriting? Answer: there are five.\nQuestion: what is the name for such close, daily, petty attention to another person\'s slips? I have always known what it is in my case. I had not supposed that it showed.\nQuestion: may I sit at your table?\n...\nI have not prepared an answer to that one.',
  'Вопрос: кто я? Ответ: Лоплас. Вопрос: откуда вы обо мне знаете? Вот это действительно вопрос.':
    'Question: who am I? Answer: Loplas. Question: how do you know about me? Now that really is a question.',
  'Как ваши дела? Ответ: хуже, чем могли бы. Три пуговицы, зачитать?':
    'How are you? Answer: not as well as you might be. Three buttons. Shall I read them out?',
  'Увидимся ли мы? Да. Подготовьтесь.': 'Shall we meet again? Yes. Revise.',
  'Чем я отдыхаю? Списками опечаток. В них бывают опечатки.': 'How do I relax? With errata slips. They sometimes have errata.',
  'Что хуже ошибки? «И так сойдёт». Куда сойдёт? С рельсов.':
    'What is worse than an error? "Near enough." Near enough to what? The edge.',
  'Почему ваша страница пуста? Ответ: я смотрела на вас и забыла писать.':
    'Why is your page blank? Answer: I was watching you and forgot to write.',
  'Должен ли он ехать при таком устройстве? Нет. Едет ли? Не перебивайте.':
    'Should it run, built like that? No. Does it? Do not interrupt.',
  'Когда говорить неприятное? Ответ: сегодня.': 'When should one say the unwelcome thing? Answer: today.',
  'Ошибается ли она? Дважды в год. Признаёт ли? Присылает куклу.':
    'Does she make mistakes? Twice a year. Does she own up? She sends a doll.',
  'Можно ли работать с человеком, который на каждое замечание кричит «ещё»? Нельзя.':
    'Can one work with a man who greets every correction with "More!"? One cannot.',
  'Кто не готов? Ответ: все.': 'Who is unprepared? Answer: everyone.',
  'Это я тоже запишу.': 'I shall be noting that too.',
  'Зачитываю. С первого пункта.': 'I shall now read them out. From item one.',
  'Проверка без предупреждения.': 'A surprise test.',
  'Больно ли? Не ваше дело.': 'Did that hurt? None of your business.',
  'Где я... ошиблась?..': 'Where did I... go wrong?',
  'Работа над ошибками.': 'Corrections.',
  'Сдали? Нет. Пересдача осенью.': 'Did you pass? No. Resits in autumn.',
})
