// What the people of the station say when the story doesn't need them.
import { addEnDict } from '../record.ts'

// The staff
addEnDict({
  'Я помню пункт один: «Объявить». Объявили! Дальше по памяти не могу.':
    'I remember point one: "Announce". Well, we\'ve announced! After that my memory gives out.',
  'Идём по плану. Второй круг.': 'We are following the plan. Second lap.',
  'Тревога кончилась, эвакуация нет. Это разные бланки.':
    "The alarm is over. The evacuation isn't. Those are two different forms.",
  'Отбой даёт тот, кто объявлял. А он эвакуировался. Первым, для примера.':
    'The all-clear is given by whoever raised the alarm. And he has evacuated. First, to set an example.',
  'Коробок не убавилось. Носим их по кругу, чтобы не терять темп.':
    'There are as many boxes as ever. We carry them round in a circle, to keep the pace up.',
  'Четыре последние коробки и один дежурный. Больше инструкция ничего не просит.':
    'Four last boxes and one duty officer. The regulations ask for nothing more.',
  'Разбираю коробки. В первой была вторая.': "I'm unpacking the boxes. In the first one there was the second.",
  'Отбой подписан, подшит и вывешен. Хожу мимо и любуюсь.':
    'The all-clear is signed, filed and hung on the wall. I keep walking past it on purpose.',
  'Пункт два': 'Point Two',
  '{name} возвращает Орсел план эвакуации. Теперь ясно, почему она не кончается.':
    '{name} returns the evacuation plan to Orsel. Now it is clear why the evacuation never ends.',
  'Нашёлся план. Пункт три: «См. пункт два».': 'The plan has turned up. Point three: "See point two".',
  'А пункт два?': 'And point two?',
  '«Взять последнюю коробку».': '"Take the last box."',
  'Вот почему мы все такие сильные...': "So that's why we've all got so strong...",

  'Он поднимается по лестнице. Лестницы здесь нет. Упрямый.':
    'He takes the stairs instead. There are no stairs here. Stubborn man.',
  'Пока жду, полечу вас. Скажите «а». Спасибо, и остальные тоже.':
    'While I wait, I\'ll treat you. Say "ah". Thank you, and the others as well.',
  'Перетрайн прислал вместо себя собаку. Собака здорова, я выписала ей косточку.':
    'Peretrain sent the dog in his place. The dog is healthy. I have prescribed it a bone.',
  'Раз уж стоите: язык, пульс, колено. Готово. Видите, не страшно. Передайте ему.':
    "Since you're standing here anyway: tongue, pulse, knee. Done. You see, it doesn't hurt. Do tell him.",
  'Пишет коллега из Бригевро, Вайхо. Предлагает ловить пациентов вдвоём: она гонит, я встречаю.':
    'A colleague in Brigevro has written. Vaiho. She suggests that we catch patients together: she drives, I wait at the door.',
  'Пришли сами! Покажитесь. Отлично. Так бы все.':
    'You came of your own accord! Let me look at you. Excellent. If only everybody did.',
  'Перетрайн зашёл! Сам! Спросил, где выход.': 'Peretrain came in! By himself! He asked where the exit was.',
  'Осмотр бесплатный. Бояться тоже можно бесплатно.': 'The examination is free. So is being afraid of it.',

  'Это Оценивающий пистолет. Не стреляет, только судит.': "This is the Rating Gun. It doesn't shoot, it only judges.",
  'Вслух не сомневайтесь. Он обидчивый.': 'Keep your doubts to yourselves. It takes offence.',
  'Он вас ждал. Говорит, что не ждал.': "It has been waiting for you. It says that it hasn't.",
  'Он оценил тревогу: «Слабо. Видел громче». Теперь ваша очередь.':
    'It has rated the alarm: "Weak. I\'ve seen louder". Now it\'s your turn.',
  'Сегодня он добрый: стулу дал целых сорок.': "It's in a kind mood today: it gave the chair a whole forty.",
  'Про вас передавали в новостях. Пистолет смотрел и молчал. Для него это овация.':
    'You were on the news. The gun watched and said nothing. For the gun that is a standing ovation.',
  'Отбой он оценил и попросил на бис.': 'It has rated the all-clear, and asked for an encore.',

  'Кто-то дожал мой рычаг внизу. А я ещё на перерыве! Со вторника.':
    "Somebody has pulled my lever down there. And I'm still on my break! Since Tuesday.",
  'Осталась последняя. Та же самая. Мы с ней уже на «ты».': "One left. The same one. We're on first-name terms by now.",
  'В Мабреска, говорят, снег носят туда, а потом обратно. Уважаю.':
    'In Mabreska they carry the snow over there, I hear, and then back. I respect that.',
  'Скидок нет. Могу перевязать верёвочкой, будет как подарок.':
    'No discounts. I can tie it up with string, then it looks like a present.',
  'Открыл последнюю. Торт. Я всё это время носил торт.':
    "I've opened the last one. A cake. All this time I've been carrying a cake.",
  'Теперь ношу пустые. Легко. Скучаю.': 'Now I carry empty ones. Easy. I miss it.',
  'У всей смены пропали правые носки. Левые на месте! Ну кто так ворует?':
    'The whole shift has lost its right socks. The left ones are still there! What sort of thief does that?',
  'Никто не воровал.': 'Nobody stole anything.',
  'Нет.': 'No.',

  'Попробуйте суп. Соль эвакуировали первой, так что представьте её себе.':
    "Try the soup. The salt was evacuated first, so you'll have to imagine it.",
  'Вома доели только то, что недоели люди. Воспитанные.':
    'The Voma ate only what people had left on their plates. Well brought up.',
  'Накрываю на сорок. Садятся одиннадцать, едят за сорок. Всё сходится.':
    'I lay the table for forty. Eleven sit down, and they eat for forty. So it all adds up.',
  'Соль вернулась. Говорит, за бортом пресно.': 'The salt is back. It says that life outside is bland.',
  'Суп теперь варим в две смены. Дневная пробует, ночная молчит. Лучший отзыв.':
    'We cook the soup in two shifts now. The day shift tastes it, the night shift says nothing. The best review there is.',
  'Четыре последние коробки, четыре торта. Не помню, чтобы пекла. Но крем мой.':
    "Four last boxes, four cakes. I don't remember baking them. But the icing is mine.",

  Подтверждаю: 'Confirmed',
  'А вы в порядке?': 'Are you all right?',
  'Принято! Передаю: нас подтвердили. Жду, чтобы подтвердили это.':
    'Received! Sending: we have been confirmed. Waiting for somebody to confirm that.',
  'Не знаю. Я только передаю.': "I don't know. I only send.",
  'В эфире тихо. Я на всякий случай отвечаю.': "It's quiet on the air. I answer all the same, just in case.",
  'Поймал станцию, которой нет в списке. Говорит одно слово: «Приезжайте».':
    'I\'ve picked up a station that is on no list. It says two words: "Do come".',
  'В груди у {name} кто-то поворачивается на другой бок.': "Somebody in {name}'s chest turns over on the other side.",
  'Я спросил, куда. Она повторила: «Приезжайте». Вежливая.': 'I asked where to. It said it again: "Do come". Polite.',
  'Та станция на связи каждую ночь. Слово прежнее, паузы длиннее.':
    'That station is on the air every night. The same words, longer pauses.',
  'Я ей ответил: «Едут». Она целую минуту молчала. Кажется, обрадовалась.':
    'I answered: "They\'re on their way". It said nothing for a whole minute. I think it was glad.',
  'Теперь она говорит два слова: «Приезжайте. Жду».': 'Now it says one thing more: "Do come. I\'m waiting".',
  'Передал отбой. Подтвердили все. Даже те, кого не спрашивали.':
    "I've sent the all-clear. Everybody confirmed it. Even those who weren't asked.",
  'Та станция тоже услышала отбой. Спросила, что это такое.': 'That station heard the all-clear too. It asked what that is.',

  'Не наступайте, здесь мыто. Здесь тоже. Летайте.': "Don't step there, it's clean. Nor there. Fly.",
  'Они едят недоделанное. Мытьё полов доделанным не бывает. Жду их со шваброй.':
    "They eat what isn't finished. A floor is never finished. I'm waiting for them with a mop.",
  'На платформу упал зверь. Мне говорят: «Приберите». Одной шваброй!':
    'A beast has fallen on the platform. They tell me: "Tidy up". With one mop!',
  'Всюду крошки от стен. Кто же ест стену без тарелки?': 'Crumbs of wall everywhere. Who eats a wall without a plate?',
  'Это у вас снег на сапогах? Хороший. Чистый. Оставьте.': 'Is that snow on your boots? Good snow. Clean. Leave it.',
  'Ночью кто-то моет полы босиком. Вот это культура.': 'At night somebody washes the floors barefoot. Now that is manners.',
  'Пол сухой, никто не бежит, коробок нет. Не знаю, на что сердиться.':
    "The floor is dry, nobody runs, no boxes. I don't know what to be cross about.",

  'Меня попросили подержать провод. Минутку. Это было во вторник.':
    'I was asked to hold this wire. Just for a minute. That was on Tuesday.',
  'Держу. Руку уже не чувствую, но она молодец.': "I'm holding it. I can't feel my hand any more, but it's doing very well.",
  'Давай подержу': 'Let me hold it',
  'Не отпускай': "Don't let go",
  'Да я уже и не помню, как отпускают.': "I don't even remember how one lets go.",
  '{name} берёт провод. Провод сам находит гнездо, и на экране включается прогноз погоды: в космосе ясно.':
    '{name} takes the wire. It finds its socket by itself, and a weather forecast comes up on the screen: clear skies in space.',
  'Ого! А мне теперь что держать?': 'Oh! And what do I hold now?',
  'Мне дали коробку. Сказали, последняя. Держу.': "They gave me a box. The last one, they said. I'm holding it.",
  'Спросил, когда можно опустить. Сказали, хороший вопрос.': 'I asked when I may put it down. They said it was a good question.',
  'Я сдал стажировку! Наполовину. Вторую половину принимает тот, кто ушёл на перерыв.':
    "I've passed my traineeship! Half of it. The other half is marked by the one who's on his break.",
  'Когда-нибудь и я скажу кому-нибудь: «Подержи».': 'One day I\'ll say to somebody: "Hold this".',
  'У меня {ученица|ученик}! Молчит, делает медленно, и всё потом держится. Я записываю.':
    "I've got a pupil! Says nothing, works slowly, and afterwards everything stays up. I'm taking notes.",
  'Вчера я сказал: «Подержи». И сразу вернулся. Сразу!': 'Yesterday I said: "Hold this". And I came back at once. At once!',
})

// Said in passing
addEnDict({
  'Простите, монитор.': 'Forgive me, monitor.',
  'И вы простите, второй монитор.': 'And you too, second monitor.',
  'Коробка первая.': 'First box.',
  'И внутри ещё одна первая.': 'And inside, another first one.',
  'Приём.': 'Over.',
  'Тоже приём.': 'Over, too.',
  'Семь? Почему опять семь?': 'Seven? Why seven again?',
  'Это я не вам.': "I don't mean you.",
  'Я здесь вместо меня.': "I'm here instead of me.",
  'Гав. (Вас заметили.)': 'Woof. (You have been noticed.)',
  'Тридцать восемь...': 'Thirty-eight...',
  'Тридцать девять...': 'Thirty-nine...',
  'Где вилка?': "Where's the fork?",
  'Не мой.': 'Not mine.',
  'У моего нет номера.': 'Mine has no number.',
})

// Everybody else
addEnDict({
  'А почему все бегут с коробками, а не от коробок?': 'But why does everybody run with boxes and not from them?',
  'А почему зверь упал? Он споткнулся?': 'But why did the beast fall? Did it trip?',
  'А почему поезд дышит, если он поезд?': "But why does the train breathe if it's a train?",
  'А почему вы уезжаете, если вы возвращаетесь?': 'But why do you go away if you come back?',
  'А почему снег тает, если его никто не ел?': 'But why does snow melt if nobody has eaten it?',
  'А почему я спрашиваю, а мне никто не отвечает?': 'But why do I ask and ask, and nobody answers?',
  'Потому.': 'Because.',
  'А-а!': 'Oh!',
  'Я теперь всем так отвечаю. А почему они сердятся?': "That's what I answer everybody now. But why are they cross?",
  'Розовая полоса привела меня на кухню. А почему зелёная не умеет?':
    "The pink line took me to the kitchen. But why can't the green one do that?",
  'А почему суп один, а ложек сорок?': 'But why is there one soup and forty spoons?',

  'Я дособрала чемодан! Теперь не помню зачем.': "I've finished packing the suitcase! Now I can't remember what for.",
  'Та, в красном, сказала: они приходят за недособранным. С тех пор всё складываю сразу.':
    'The one in red said that they come for half-packed things. Since then I put everything away at once.',
  'Разбираю чемодан. Половина вещей не моя, и она мне больше нравится.':
    "I'm unpacking. Half of these things aren't mine, and that's the half I like better.",
  'Вот эта шапка чья? Ну и хорошо.': 'Whose hat is this? Well, all the better.',
  'Полка, крючок, тапочки. Объявляю себя дома.': 'A shelf, a hook, slippers. I declare myself home.',

  'Нам велели ждать объявления об отбо...': 'We were told to wait for the all-cl...',
  '...е.': '...ear.',
  'Спасибо! Только это должен сказать кто-нибудь в форме.': 'Thank you! But it has to be somebody in uniform.',
  'Работа почти готова. Осталось нача...': "My paper is nearly done. All that's left is to sta...",
  'Я открыл закон незакончен...': "I've discovered the law of the unfini...",
  'Результат превзошёл все ожида...': 'The result has exceeded all expecta...',
  'Отбой! Целиком! До последней буквы!': 'All clear! The whole of it! To the last letter!',
  'Статья сдана. Рецензент пишет: «Начало хоро...»': 'The paper is handed in. The reviewer writes: "A good begin..."',

  'Жду эвакуационный поезд. У него нет номера, поэтому я его ни с чем не спутаю.':
    "I'm waiting for the evacuation train. It has no number, so I can't mistake it for another.",
  'Вышел первым и уеду первым. Показываю пример.': "First out, first to leave. I'm setting an example.",
  'Поезд без номера опаздывает. Хороший знак: значит, он есть.':
    'The train without a number is late. A good sign: it must exist, then.',
  'Отойти не могу: вдруг подадут. Бутерброды кончились во вторник.':
    "I can't leave: it might pull in. The sandwiches ran out on Tuesday.",
  'Я снова дежурный. Если что случится, объявлю. Но сначала спрошу, чем это кончится.':
    "I'm on duty again. If anything happens, I'll announce it. But first I'll ask how it ends.",
  'Написал на бумажке оба слова: «уходите» и «возвращайтесь». Ношу с собой.':
    'I\'ve written both things on a slip of paper: "leave" and "come back". I carry it with me.',

  'Гав. (Разрешает себя погладить.)': 'Woof. (You may.)',
  'Лайдут уходит за ящик и приносит книгу. Она немного пожёвана, но главное сохранилось.':
    'Laiduth walks off behind a crate and brings a book. It is a little chewed, but the main part has survived.',
  'Гав. (Одна рука для спины, другая для уха. Спасибо.)': 'Woof. (One hand for the back, the other for the ear. Thank you.)',
  'Гав. (Докладывает: чужих нет. Жаль.)': 'Woof. (Reports: no strangers. A pity.)',
  'Гав. (Вам доверяет. Сапогам нет.)': 'Woof. (Trusts you. Not your boots.)',
  'Гав. (Нюхает сапоги: снег, снег, ещё снег. Завидует.)': 'Woof. (Sniffs your boots: snow, snow, more snow. Is envious.)',
  'Гав. (Просит привезти один сугроб. Небольшой.)': 'Woof. (Would like you to bring one snowdrift. A small one.)',
  'Гав. (Знает, кто ходит по ночам. Не выдаст.)': "Woof. (Knows who walks about at night. Won't tell.)",
  'Гав. (Ночной гость гладит правильно. Учитесь.)': 'Woof. (The visitor of the night does it properly. Take notes.)',
})

// Fogor, Peretrain and Kaiskyn, who always says how many words there will be
addEnDict({
  'Простите, пульт, что я при вас о личном. Он говорит, ему интересно.':
    'Forgive me, console, for talking of private matters. It says that it finds them interesting.',
  'Ваш поезд видно в телескоп! Простите, что подглядываю. Зато я машу.':
    'I can see your train through the telescope! Forgive my peeping. I do wave.',
  'Снег у вас не по сезону. Я могу оплатить весну. Честно, мне не трудно.':
    'Your snow is out of season. I could pay for a spring. Honestly, it is no trouble.',
  'Праздник в Мабреска было видно отсюда! Я заказала им свечей. На всю планету. На мой счёт.':
    'We could see the feast in Mabreska from here! I have ordered them candles. For the whole planet. On my bill.',
  'Свечи вернули с запиской: «Спасибо, уже светло». Какая вежливая планета.':
    'The candles came back with a note: "Thank you, it is light already". What a polite planet.',
  'Тревога, вы свободны. Простите, что задержали.': 'Alarm, you are free to go. Forgive us for keeping you.',
  'Весь ущерб подсчитан и оплачен. Осталась одна вилка. Пластиковая. Не могу понять, чья.':
    "All the damage has been counted and paid for. There is one fork left over. Plastic. I can't find out whose.",
  'Идите. Я держу.': 'Go. I hold.',
  'Снег? Пёс хочет.': "Snow? Dog's jealous.",
  'Целы? Хорошо.': 'All whole? Good.',
  'Ночью шаги. Свои.': 'Night steps. Ours.',
  'Вайхо пишет. Боюсь.': 'Vaiho writes. Afraid.',
  'Тихо. Непривычно.': 'Quiet. Odd.',
  'Сажаю грядку. Псу.': "Digging. Dog's garden.",
  'Даю четыре слова. Снег. Скучно. Привези другой.': 'Four words. Snow. Dull. Bring another.',
  'Даю одно слово. Сквозняк.': 'One word. Draught.',
  'Даю пять слов. Говорят, ты доделал{|а} праздник. Праздную.': 'Five words. You finished their feast. Celebrating.',
  'Ноль слов.': 'No words.',
  'Даю три слова. Наконец-то. Тишина. Верните.': 'Four words. Quiet at last. Undo.',
  'Даю два слова. Принесли торт.': 'Two words. Cake came.',
  '{name} стоит рядом и молчит. Второй сосуд поворачивается на полпальца.':
    '{name} stands by and says nothing. The second vessel turns round by half a finger.',
  'Второй сосуд стоит боком. Это почти «здравствуйте».': 'The second vessel stands sideways. That is almost a "hello".',
  'Второй сосуд стоит лицом к стеклу. На руках у него свежие мозоли.':
    'The second vessel stands facing the glass. There are fresh blisters on its hands.',
  'За стеклом всё ещё никого. Ключ торчит изнутри.': 'Still nobody behind the glass. The key is in the lock, on the inside.',
  'За стеклом пусто. На табличке ровным почерком: «На работе».':
    'There is nobody behind the glass. The plate says, in an even hand: "At work".',
})

// The Rating Gun
addEnDict({
  тебя: 'you',
  '88 очков?': '88 points?',
  'Пистолет долго смотрит и опускает глазок. «Оценить нельзя: не хватает первой половины».':
    'The gun looks for a long time and lowers its eye. "Can\'t be rated: the first half is missing."',
  'Пистолет говорит чужим механическим голосом: «110 очков. Оценка обновлена. Не благодарите». Пахнет жвачкой.':
    'The gun speaks in a strange mechanical voice: "110 points. Score updated. No need to thank me". There is a smell of bubble gum.',
  'Позже, когда все отвернулись, он тихо добавил ещё 26 очков.':
    'Later, when nobody was looking, it quietly added another 26 points.',
  'Он не ошибается. Он округляет.': 'It never errs. It rounds.',
  'Пистолет добавляет: «Без обид». Обиды он тоже считает.': 'The gun adds: "No offence". It counts offences, too.',
  'Из скольки? Он не говорит. Мы спрашивали вежливо.': "Out of how many? It won't say. We did ask nicely.",
  'Пистолет щёлкает. Это был смех.': 'The gun clicks. That was a laugh.',
  'Вчера было бы больше. Вчера он был в настроении.': 'Yesterday it would have been more. Yesterday it was in a good mood.',
  'Пистолет выжигает оценку на стене. Стена заканчивается.': 'The gun burns the score into the wall. It is running out of wall.',
  'Меня он оценил в семь. Я его собрала, а он мне семь!': 'It gave me seven. I built it, and it gave me seven!',
  'Где-то в коридоре кто-то хлопает. Один раз.': 'Somewhere down the corridor somebody claps. Once.',
  'Жалобы на оценку рассматривает он же.': 'Complaints about the score go to the gun.',
  'Пистолет смотрит ещё раз, вздыхает и оставляет как есть.': 'The gun looks again, sighs and lets it stand.',
})
