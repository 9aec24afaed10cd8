// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the Russian dossier texts with their English. The keys are the texts themselves, so an
// edit to the Russian wording has to be repeated here to the letter. Marks belong to the text and
// stand in both languages: # opens a story's title, ~ an entry of a list, and \n parts the
// paragraphs. The stammer is carried over but may land on another word, as with «п-пришла» and
// "c-came". In the story of case sixty-six her ruling has no stammer in either language, because
// the tail remarks on it in the next sentence.
addEnDict({
  'Её честь и Его хвостейшество': 'Her Honour and His Tailship',
  'Гретакс Рупагар, комната с тремя ночниками': 'Grethax Rupagar, a room with three night lights',
  'Самая молодая судья Хужизу. Боится темноты, подсудимых, скрипа собственного стула и зелёного духа, который живёт у неё вместо хвоста. Все слушания пока заканчивала под столом; ни один её приговор не был отменён.\nРассказать о себе не смогла, поэтому истории продиктовал хвост. За тон комиссия ответственности не несёт.':
    'The youngest judge of Huzhyzu. She is afraid of the dark, the accused, the creak of her own chair, and the green spirit she has in place of a tail. So far she has finished every hearing under the table. Not one of her verdicts has been overturned.\nShe could not manage to talk about herself, so the stories were dictated by the tail. The commission accepts no responsibility for his tone.',
  'Как вы стали судьёй?': 'How did you become a judge?',
  'Я п-пришла сказать, что отказываюсь. А там спросили п-почему. А я обосновала. А они в-встали и захлопали.':
    "I c-came to say I wouldn't. And they asked w-why. So I gave my grounds. And they all s-stood up and clapped.",
  'Два часа, со ссылками на прецеденты. Отказ вошёл в учебники.': 'Two hours, with precedents. The refusal is now a set text.',
  'Чего вы не боитесь?': "What aren't you afraid of?",
  'В-варёной морковки. Если кружочками.': "B-boiled carrots. If they're in rounds.",
  'Прописала валерьянку. Выпил хвост. Пел до утра.': 'Prescribed valerian. The tail drank it, and sang till morning.',
  'Талисманы на шапке, слева направо': 'The Talismans on Her Cap, Left to Right',
  '~От злых духов.\n~От добрых, они тоже внезапные.\n~От вопроса «а погромче?».\n~От того, что талисманы отклеятся.\n~«Ты справишься». Почерк кривой, зелёный. Хвост всё отрицает.':
    '~Against evil spirits.\n~Against good ones, who are just as sudden.\n~Against "Could you speak up?"\n~Against the talismans coming unstuck.\n~"You\'ll do fine." In crooked green writing. The tail denies everything.',
  '#Диктует хвост. Как я влип\nПиши: я Ужас Девяти Колодцев. Я полки обращал в бегство! И вот загнали меня судейские, лежу в канаве, с рукавицу величиной, догораю. Идёт эта. Шесть лет, бант. Ну, думаю, напоследок поужинаю. Делаю лицо.\nОна визжит так, что у меня в ушах темнеет. Визжит, икает, ноги не держат. И при этом, заметь, снимает кофту. И накрывает меня. Потому что я, видите ли, д-дрожал.\nЯ вцепился, чтобы сожрать. Просто пока не начал. Двенадцать лет выбираю, с какого места. Чего ты там улыбаешься? Пиши!':
    "#The Tail Dictates. How I Got Stuck\nPut this: I am the Horror of the Nine Wells. I have routed regiments! So the court's lot have run me to ground, and I'm lying in a ditch, size of a mitten, guttering. And along comes this one. Six years old, hair ribbon. Right, I think, one last supper. I do the face.\nShe screams so hard my ears go dark. Screaming, hiccuping, knees gone. And all the while, mark you, she's taking off her cardigan. And she puts it over me. Because I was, if you please, sh-shivering.\nI latched on in order to devour her. I just haven't started. Twelve years I've been choosing where. What are you smirking at? Write!",
  '#Диктует хвост. Первое дело\nВводят душегуба. Триста лет не помирает, плечи в дверь не лезут. Рычит. Моя, понятно, уже под столом, и я с ней, куда я денусь. Сидим, любуемся на его сапоги.\nИ вдруг она оттуда: «П-подсудимый, у вас колени трясутся. Я знаю, к-как это выглядит. Вы не жить хотите, вы б-боитесь, что там темно».\nТишина. Потом скатерть поднимается, и он лезет к нам. Весь. Ревёт в три ручья.\nПриговор читала там же. Ушёл как миленький, с её ночником. Сверху-то, со стула, коленей не видать. Вот тебе и вся юриспруденция.':
    "#The Tail Dictates. Her First Case\nIn they bring a cut-throat. Three hundred years and won't die, shoulders wider than the door. Growling. Mine's under the table already, of course, and me with her, not having a choice. So we sit and admire his boots.\nAnd up she pipes: \"P-prisoner, your knees are shaking. I know what that l-looks like. It's not that you want to live. You're a-afraid it'll be dark there.\"\nSilence. Then the cloth lifts, and in he crawls. All of him. Bawling.\nShe passed sentence right there. Off he went like a lamb, with her night light. You can't see knees from up in the chair, see. And that's all there is to jurisprudence.",
  '#Диктует хвост. Про «бу»\nМеня тут стыдят: зачем ты её каждое утро пугаешь? Объясняю для тупых.\nОдин раз я не стал. Именины у неё были, дай, думаю, сделаю подарок. Лежу тихо. Она проснулась, зажмурилась и ждёт. Час ждёт. На службу пошла по стеночке. Весь день озиралась: раз с утра не случилось, значит, ещё впереди, и кто знает что. К вечеру зелёная стала, хуже меня.\nНочью шепчет: «Ты не з-заболел?»\nЯ как рявкну! Она в обморок, и спит, и улыбается.\nСамое страшное за день у неё должно быть позади к завтраку. И это должен быть кто-то свой.':
    "#The Tail Dictates. About \"Boo\"\nPeople tell me off. Why must you frighten her every morning? I'll explain, for the slow.\nOnce I didn't. It was her birthday, I thought I'd give her a treat. Lay quiet. She wakes, screws her eyes shut and waits. An hour. Goes to work along the wall. All day she's looking over her shoulder, because if it hasn't happened yet then it's still to come, and who knows what. By evening she's greener than me.\nThat night she whispers, \"You're not p-poorly, are you?\"\nDid I roar! Out she goes like a candle, sound asleep, smiling.\nThe worst thing in her day ought to be over by breakfast. And it ought to be family.",
  '#Диктует хвост. Дело номер шестьдесят шесть\nДокопались-таки. Ужас Девяти Колодцев, не закончился в срок, подлежит развеиванию. И по жребию кому? Ей. Один кивок, и спи без ночников до старости. Я и сам сказал: давай, трусиха, заслужила.\nЖду, когда полезем под стол. А мы не лезем. Мы, чувствую, встаём.\n«Суд установил, что Ужас закончился двенадцать лет назад в канаве. Присутствующий здесь является хвостом. Хвосты суду не подсудны». Ни разу не запнулась!\nДо «заседание закрыто» не достояла, грохнулась. Двух слов не хватило. Я подстелился.\nЭто не пиши. Мокрое тоже не пиши.':
    "#The Tail Dictates. Case Sixty-Six\nWell, they dug it up. Horror of the Nine Wells, failed to end when due, to be scattered. And who draws the case? She does. One nod, and no more night lights for life. I told her myself: go on, you wet hen, you've earned it.\nI'm waiting for us to go under the table. And we don't go. We are, I notice, standing up.\n\"The court finds that the Horror ended twelve years ago, in a ditch. The party present is a tail. This court has no jurisdiction over tails.\" Not one stumble!\nShe didn't last to \"case closed\". Keeled over two words short. I got underneath.\nDon't put that in. Don't put the wet bit either.",
  'З-здравствуйте. Не оборачивайтесь, сзади ч-чудовище. Ой. Это у меня сзади.':
    "H-hello. Don't turn round, there's a m-monster behind. Oh. Behind me, I mean.",
  'Ай! А, это вы. Я п-почти не испугалась. Сейчас слезу.':
    "Eek! Oh, it's you. I was h-hardly scared. I'll climb down in a minute.",
  'Вы уже уходите? А с-свет оставите?': 'Going already? Will you l-leave the light on?',
  'Читаю страшные книжки. С к-карандашом. Там всех можно было оправдать.':
    'I read ghost stories. With a p-pencil. Every one of them had a good defence.',
  'Когда говорят «не б-бойся». Сразу ясно, что есть чего.':
    'When people say "d-don\'t be afraid". Then you know there\'s something.',
  'У вас в груди светится. Можно я рядом п-посижу? Вы лучше ночника. Это окончательное решение.':
    'Your chest glows. May I s-sit by you? You are better than a night light. That ruling is final.',
  'Там т-тоннели. Но проводник заранее говорит, сколько считать.':
    'There are t-tunnels. But the conductor tells me beforehand what to count to.',
  'Б-бояться можно. Бояться и делать — это по закону одно действие.':
    "You're a-allowed to be scared. In law, being scared and doing it count as a single act.",
  'Она к-кажется строгой. А сама выслала мой шкаф за борт. Никто для меня столько не делал.':
    "She s-seems strict. But she banished the thing in my wardrobe. No one's ever done so much for me.",
  'Очень д-добрая. Я от неё убежала на четыре вагона, личный рекорд.':
    "She's very k-kind. I ran four cars from her, a personal best.",
  'М-может, миром? Нет? Ой.': 'C-could we settle? No? Oh dear.',
  'Д-держите бумажку. Оправданы!': 'T-take this paper. Acquitted!',
  'Хвост, т-только не очень... Фас!': 'Tail, n-not too hard... Get them!',
  'Это не я! Это с-сзади!': "It's not me! It's the b-back end!",
  'Мамочки! Протестую!': 'Mummy! Objection!',
  'Я под стол... н-ненадолго...': "I'll be under the table... b-briefly...",
  'Уже в-всё? Ещё нет?!': "Is it o-over? It's not?!",
  'В-все виновны. Можно открыть глаза?': 'G-guilty, all of them. May I open my eyes?',
})
