// The English of scenes.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Пять против одного': 'Five to One',
  'Общее собрание отдаёт бывший склад под комнату. Единственный голос против подан по недоразумению.':
    'The general meeting turns the old store into a room. The only vote against was cast by mistake.',
  'Ноги вытирать пока не обо что, но вы сделайте вид. Добро пожаловать домой.':
    'There is nothing to wipe your feet on yet, but do pretend. Welcome home.',
  'По правилам багажу положена полка, а пассажиру комната. Собрание голосовало. Пять за комнату, один против.':
    'By the rules, luggage gets a shelf and a passenger gets a room. The meeting voted. Five for the room, one against.',
  'Кто был против?': 'Who was against?',
  'Вы.': 'You were.',
  'Я {думал|думала}, меня выселяют.': 'I thought I was being evicted.',
  'Полка была хорошая.': 'It was a good shelf.',
  'Там стояло «освободить полку», да. Надо было дочитать. Отсюда никого не выселяют, Хидрескан даже бланка такого не держит.':
    'It did say "vacate the shelf". You should have read on. Nobody is evicted from here. Hidreskan does not even stock the form.',
  'Хорошая. Но с неё свисали ноги, и Хидрескан каждую ночь их укрывал. У Хидрескан есть и другие дела.':
    'It was. But your feet hung over the edge, and Hidreskan covered them up every night. Hidreskan has other things to do.',
  'Всё от окна до окна теперь ваше. Кроме коробок. Осмотритесь, а потом разберём их вместе.':
    'Everything from window to window is yours now. Except the boxes. Look around, and then we shall go through them together.',
  'Сто четырнадцать коробок': 'A Hundred and Fourteen Boxes',
  'В коробках лежит всё, что могло пригодиться. Одна вещь остаётся в комнате, а Фонд Экспресса даёт денег на первую мебель.':
    'The boxes hold everything that might have come in useful. One thing stays in the room, and the Express Fund pays for the first furniture.',
  'Здесь только нужное. Вот «Гайки». Вот «Гайки, но не те». А это «Разное, не открывать, обидится».':
    'There is nothing here but essentials. This is "Nuts". This is "Nuts, the Wrong Ones". And this is "Sundries, Do Not Open, Will Take Offence".',
  'Проходит три часа. {name} носит коробки вниз. Хидрескан носит некоторые обратно.':
    'Three hours go by. {name} carries boxes downstairs. Hidreskan carries some of them back up.',
  'Остальные уйдут, когда придёт мебель. А одну вещь оставьте себе. Дом начинают с чего-нибудь ненужного.':
    'The rest will go when the furniture comes. But keep one thing for yourself. A home begins with something useless.',
  'Звонок без двери.': 'A doorbell with no door.',
  'Не та гайка.': 'A wrong nut.',
  'Он звонит, только когда гости уже вошли. Очень тактичный.': 'It rings only once the guests are inside. Very tactful.',
  'Она не подошла ни к чему во всём поезде. Хидрескан рад, что вы нашли друг друга.':
    'It did not fit anything on the whole train. Hidreskan is glad that you have found each other.',
  'План висит на стене у ванной: шесть зон, в каждой пять дел. Первые двадцать тысяч даёт Фонд Экспресса. Начните с кровати.':
    'The plan hangs on the wall by the bathroom: six zones, five jobs in each. The Express Fund gives the first twenty thousand. Begin with the bed.',
  'Выберите в чек-листе что-нибудь одно. Хидрескан советует кровать, но молча.':
    'Pick one thing from the checklist. Hidreskan recommends the bed, but silently.',
  'Фонд сам не пополняется. Хидрескан проверял. Берите напарника и выходите на дежурство.':
    'The fund does not fill itself. Hidreskan has checked. Take a partner and go on duty.',
  'На пятнадцати звёздах будет проверка. Внезапная. Хидрескан предупреждает заранее.':
    'At fifteen stars there will be an inspection. A surprise one. Hidreskan is telling you in advance.',
  'Никто ничего не готовит к новоселью. И не вяжет. Достраивайте спокойно.':
    'Nobody is preparing anything for a housewarming. Or knitting. Take your time and finish.',
  'Белая перчатка': 'The White Glove',
  'Хидрескан ищет пыль и находит, что в комнате живут. Фонд Экспресса оплачивает второй этап.':
    'Hidreskan looks for dust and finds that the room is lived in. The Express Fund pays for the second stage.',
  'На левом ухе Хидрескан белая перчатка. Ухо медленно идёт вдоль плинтуса.':
    "There is a white glove on Hidreskan's left ear. The ear travels slowly along the skirting board.",
  'Внезапная проверка. Не помогайте. Так. Так. А это что?': 'Surprise inspection. Do not help. Hm. Hm. And what is this?',
  'Не та гайка. Я ею прижимаю записки.': 'The wrong nut. I use it to hold down notes.',
  'Звонок. Сейчас зазвонит, вы ведь уже вошли.': 'The doorbell. It will ring any moment, now that you are in.',
  'Допустим. А вот крошка. И след от кружки. И у окна кто-то сидел просто так, без дела.':
    'Very well. But here is a crumb. And a ring from a mug. And somebody has been sitting by the window for no reason at all.',
  'Я всё вытру.': "I'll wipe it all up.",
  'Это моя крошка.': "That's my crumb.",
  'Не вздумайте. Чисто бывает и на складе.': "Don't you dare. Even a storeroom can be clean.",
  '«Моя». Хидрескан ждал этого слова пятнадцать звёзд.': '"My". Hidreskan has waited fifteen stars for that word.',
  'Заключение: обнаружены признаки жизни. Проверка пройдена. Фонд выделяет ещё тридцать тысяч.':
    'Conclusion: signs of life detected. Inspection passed. The fund grants another thirty thousand.',
  Новоселье: 'The Housewarming',
  'Каждый гость приносит то, чего так и не закончил. У комнаты появляется адрес.':
    'Each guest brings something they never finished. The room gets an address.',
  'Все в сборе. По обычаю на новоселье несут недоделанное: в новом доме оно доделывается само.':
    'Everybody is here. By custom one brings something unfinished to a housewarming: in a new home it gets done by itself.',
  'Я первая! Полшарфа. В версии двадцать я умела вязать. Версия не подтвердилась.':
    "Me first! Half a scarf. In version twenty I could knit. The version didn't hold up.",
  'Партия в камни. Из дома. Без второго игрока, много лет. Ход белых. Теперь твой.':
    "A game of stones. From home. No second player, for many years. White's move. Yours, now.",
  'У меня извинение. Тридцать лет в пути. «Лаблун, тогда, у чёрной дыры, я была не вполне…» Дальше рельсы не проложены.':
    'Mine is an apology. Thirty years en route. "Lablun, that time by the black hole, I was not entirely…" No track has been laid beyond that.',
  'Дальше и не надо, коллега. А я принёс кадр: шестеро за столом. Шестое лицо всё не получалось. Посидите минуту смирно.':
    "No need for more, colleague. And I've brought a frame: six at a table. The sixth face would never come right. Sit still a minute.",
  'Я не буду ничего доделывать.': "I won't finish any of it.",
  'Приходите доделывать сюда.': 'Come and finish them here.',
  'Я бы {мог|могла}, одним касанием. Но тогда вам незачем будет приходить.':
    'I could, at a touch. But then you would have no reason to come.',
  'По петле в день. По ходу в неделю. По слову в год. Я не тороплюсь.':
    'A stitch a day. A move a week. A word a year. I am in no hurry.',
  'А у Хидрескан табличка на дверь. Он начал её в ваш первый вечер и дошёл до слова «Здесь».':
    'And Hidreskan has a plate for the door. He began it on your first evening and got as far as the word "Here".',
  'Не знал, что дальше: «хранится» или «живёт». Дайте кисточку.':
    'He did not know what came next: "is stored" or "lives". Pass the brush.',
  'Краска ещё блестит. «Здесь живёт {name}. Стучать». Ниже, помельче: «Не кантовать».':
    'The paint is still wet. "Here lives {name}. Please knock." And below, smaller: "Do not tip."',
  'Никто не двигается! Веклайт, выйди из-за Лаблун. Дубль один… Всё. Второго не надо.':
    "Nobody move! Veklaith, come out from behind Lablun. Take one… That's it. No need for another.",
})
