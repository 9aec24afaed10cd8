// The English of door.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Supplies the English for two scenes about the upper door: tea with the robots, then the fight
// and how it ends. Loading the module runs the one call, which passes the whole table to addEnDict
// and leaves nothing to export. The scenes hang together through an order that lasts "until
// tomorrow". It is announced over the cups, tested with a paper leaf, refused to the commander and
// at last ended by Bigroth. Wording set in the first scene is therefore picked up again in the
// second, and the two are best edited together.
addEnDict({
  'Семья Бигрот': "Bigroth's Family",
  'Роботы угощают гостей маслом и сахаром. Тресодрун сторожит верхнюю дверь по приказу «до завтра» и после боя уходит на пост.':
    'The robots serve their guests oil and sugar. Tresodrun guards the upper door under an order "until tomorrow", and after a fight he leaves for his post.',
  'Бип. Гости. Ноги вытереть, антенны сложить. Сестра со вчера протирает чашку. Бип.':
    'Beep. Visitors. Wipe feet, fold aerials. Sister has been polishing the cup since yesterday. Beep.',
  'Тресодрун говорит: здравствуйте. Это Квегус, мой брат. Там дядюшка Кранжо. А Блумпи стесняется, он притворился бочкой.':
    "Tresodrun says hello. This is Quegus, my brother. That's Uncle Kranzho over there. And Blumpi is shy, he's being a barrel.",
  'Тебе можно на три шага. Тресодрун видел, что ты умеешь на корточках.':
    "You're allowed as close as three steps. Tresodrun saw that you know how to crouch.",
  'Угощение. Масло машинное, первый отжим. Сахар кусковой. Мы читали, что люди это смешивают с чем-то, но страница оборвана.':
    'Refreshments. Machine oil, first pressing. Lump sugar. We have read that people mix it with something, but the page is torn.',
  'Взять сахар': 'Take the sugar',
  'Отпить масла': 'Sip the oil',
  'Вся площадь смотрит, как {name} грызёт. Кто-то тихо звенит от гордости.':
    'The whole square watches {name} crunch. Somebody rattles softly with pride.',
  'Лучше, чем кофе у Квайник.': "Better than Quainyk's coffee.",
  'Неправда. Но близко.': 'Untrue. But close.',
  'Как у вас хорошо! А мы, собственно, насчёт двери. Нам бы её открыть.':
    "It's so nice here! Actually, we came about the door. We'd like to open it.",
  'Роботы разом ставят чашки.': 'All the robots put down their cups at once.',
  'ПРИКАЗ СКЕВДАРА: НИКОГО НЕ ВЫПУСКАТЬ ДО ЗАВТРА. ПРОВЕРЯЮ КАЖДУЮ ПОЛНОЧЬ. ВСЯКИЙ РАЗ НАСТУПАЕТ СЕГОДНЯ.':
    'ORDER OF THE SKEVDARA: LET NOBODY OUT UNTIL TOMORROW. I CHECK EVERY MIDNIGHT. EACH TIME IT TURNS OUT TO BE TODAY.',
  '{name} достаёт из кармана лист «ЗАВТРА». Тресодрун изучает его с обеих сторон.':
    '{name} takes out the leaf that says "TOMORROW". Tresodrun examines both sides.',
  'И снимок есть! Вот календарь, вот рукав, вот оно наступает.':
    "And I've got a picture! There's the calendar, there's the sleeve, and there it is, arriving.",
  'ЭТО БУМАГА. НАМЕРЕНИЕ ВЫЙТИ ЗАФИКСИРОВАНО. СОЖАЛЕЮ. ДОПЕЙТЕ, Я ПОДОЖДУ.':
    'THIS IS PAPER. INTENT TO LEAVE RECORDED. I REGRET THIS. FINISH YOUR DRINKS, I WILL WAIT.',
  'ПРЕДУПРЕЖДЕНИЕ ОКОНЧЕНО. УХОЖУ НА ПОСТ. ТАМ БУДУ ДРАТЬСЯ ВСЕРЬЁЗ. ОБЪЕКТУ НАДЕТЬ ШАРФ.':
    'WARNING COMPLETE. PROCEEDING TO MY POST. THERE I WILL FIGHT IN EARNEST. THE OBJECT WILL PUT ON HER SCARF.',
  'Он не злой. Он говорит... он говорит, что наверху много людей. И если дверь открыть, меня заберут к ним, потому что я тоже людь.':
    "He isn't bad. He says... he says there are lots of people up there. And if the door opens they'll take me to live with them, because I'm a people too.",
  'Это он говорит?': 'Is that what he says?',
  'Бигрот долго крутит гайку в волосах и не отвечает.': 'Bigroth twists the nut in her hair for a long time and does not answer.',
  'Поговорить с Тресодрун у верхней двери': 'Talk to Tresodrun at the upper door',
  'Дверь с запиской': 'The Door with a Note',
  'Калвосс приходит на помощь, но бой останавливает Бигрот: она сама говорит роботу, что завтра пришло. Тресодрун отдаёт пост.':
    'Kalvoss comes to help, but it is Bigroth who ends the fight: she tells the robot herself that tomorrow has come. Tresodrun gives up his post.',
  'Дверь высотой с дом. На ней кнопкой приколота записка: «До завтра». Перед дверью в полу две вмятины, и в них стоит Тресодрун.':
    'A door as high as a house, with a note pinned to it: "Until tomorrow". There are two dents in the floor before it, and Tresodrun is standing in them.',
  'ВЫ ПРИШЛИ. Я РАССЧИТЫВАЛ, ЧТО ЗАБЛУДИТЕСЬ. ВАС МАЛО. ИДИТЕ ДОМОЙ.':
    'YOU CAME. I HAD CALCULATED THAT YOU WOULD GET LOST. YOU ARE TOO FEW. GO HOME.',
  'Считай заново. Сорок ламп горят. Мы их принесли с собой.': 'Count again. Forty lamps burning. We brought them with us.',
  'Добрый вечер, мы без приглашения. Калвосс, будьте добры, окружите хозяина. Печки пока поставьте у стеночки.':
    "Good evening, I'm afraid we weren't invited. Kalvoss, do surround our host. Put the stoves by the wall for now.",
  'Это её почерк. Такие записки она оставляла мне на кухне. Многоуважаемый страж, я командир стражи и отменяю приказ.':
    'That is her handwriting. She used to leave me notes like that in the kitchen. Most esteemed sentry, I command the guard, and I cancel the order.',
  'ОТМЕНИТЬ НЕЛЬЗЯ. ПРИКАЗ ИСТЕЧЁТ САМ, КОГДА НАДЁЖНЫЙ ИСТОЧНИК СООБЩИТ, ЧТО ЗАВТРА НАСТУПИЛО. ВЫ НЕ ИСТОЧНИК.':
    'IT CANNOT BE CANCELLED. IT EXPIRES WHEN A RELIABLE SOURCE REPORTS THAT TOMORROW HAS COME. YOU ARE NOT A SOURCE.',
  'Не хочу тебя ломать': "I don't want to break you",
  'А кто источник?': 'Who is, then?',
  'ВЗАИМНО. ЕСЛИ СЛОМАЕТЕ: СУП В СЕМЬ, ПЕНКУ СНИМАТЬ.': 'LIKEWISE. IF YOU DO: SOUP AT SEVEN, AND TAKE THE SKIN OFF HER MILK.',
  'ТОТ, КОМУ Я ВЕРЮ. ТАКОЙ ОДИН. НО ОН ТОЛЬКО ПОВТОРЯЕТ ЗА МНОЙ.':
    'SOMEONE I BELIEVE. THERE IS ONE. BUT SHE ONLY REPEATS WHAT I SAY.',
  'Тресодрун стоит на одном колене. Из плеча идёт дым. Он упирается кулаком в пол и начинает вставать.':
    'Tresodrun is down on one knee. Smoke is coming from his shoulder. He sets a fist on the floor and begins to rise.',
  'ЦЕЛОСТНОСТЬ: ЧЕТЫРЕ ПРОЦЕНТА. ДОСТАТОЧНО. ПРОДОЛЖАЮ.': 'INTEGRITY: FOUR PER CENT. SUFFICIENT. CONTINUING.',
  'Через весь двор, мимо сорока чужих людей, идёт Бигрот. Она ни за кого не прячется.':
    'Right across the yard, past forty strangers, walks Bigroth. She does not hide behind anybody.',
  'Тресодрун говорит... Нет. Он не говорит.': "Tresodrun says... No. He doesn't.",
  'Это я боюсь людей. И собак, и пенки. И что меня заберут. А больше всего я боюсь, что ты сейчас встанешь.':
    "It's me that's scared of people. And dogs, and the skin on milk. And being taken away. But most of all I'm scared you'll get up.",
  'ОБЪЕКТ. СООБЩИТЕ ДАТУ.': 'OBJECT. STATE THE DATE.',
  'ИСТОЧНИК НАДЁЖЕН. ПРИКАЗ ИСТЁК. ДОКТОР, УБЕРИТЕ КУВАЛДУ. МНЕ СТРАШНО. ЭТО Я ГОВОРЮ.':
    'SOURCE RELIABLE. ORDER EXPIRED. DOCTOR, PUT DOWN THE SLEDGEHAMMER. I AM SCARED. THIS IS ME SAYING IT.',
  'Многоуважаемая Бигрот, никто вас не заберёт. У вас есть отец, я внесу его в списки. Рост укажу приблизительно.':
    'Most esteemed Bigroth, nobody will take you away. You have a father, and I shall enter him in the register. His height will be approximate.',
  'Тресодрун снимает записку и сдвигает засов. Из щели тянет таким холодом, что все сорок ламп пригибаются.':
    'Tresodrun takes down the note and draws the bolt. The cold that comes through the crack makes all forty lamps duck.',
  'Лист «ЗАВТРА» выбирается из кармана. {name} отдаёт его Габеску, и на этот раз он не возражает.':
    'The leaf that says "TOMORROW" works its way out of the pocket. {name} hands it to Gabesku, and this time it has no objection.',
  'Она заворачивает его в платок, к недоеденному печенью.': 'She wraps it in her handkerchief, next to the unfinished biscuit.',
  'Куда без шапок? Сначала все ко мне: грелочки, бинтики, шарфики. Наверху целый город больных, и все примёрзли!':
    "Not without hats, you don't! Everybody to the clinic first: hot-water bottles, bandages, woolly scarves. There's a whole city of patients up there, and they're all frozen to the spot!",
  'Собраться в дорогу у Вайхо': "Pack up at Vaiho's",
})
