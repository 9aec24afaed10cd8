// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English for the lines that present Blipefor: her description, talks with their
// replies, letters, greetings, remarks about others and battle cries. Each key is the whole
// Russian string, so a changed comma or line break there makes a different key, and both sides
// have to be edited together. The marks belong to the text: a leading # opens a letter's heading,
// ~ opens a receipt line, \n parts the lines, and every value repeats them in the places its key
// has them. Wording is free where English needs it: a metre and a half becomes five feet, and a
// fever of 39.2 is just called raging.
addEnDict({
  'Кошка (так в расписках)': 'The Cat (on receipts)',
  'Фестиваль Тромито, без аккредитации': 'The Tromito convention, unaccredited',
  'Общежитие, вход через форточку': 'A student hostel, entered by the skylight',
  'Воровка в красном. Входит в любую дверь, выходит из другой, на месте пропажи оставляет расписку по всей форме. Почти всё взятое потом находится: неподалёку и там, где ему гораздо лучше.\nДнём по фестивалю ходит тихая студентка в круглых очках, которой вечно не везёт застать воровку. Сходства никто не замечает, и её это немного задевает.':
    'The thief in red. In by any door, out by another, and a properly made-out receipt left where the thing used to be. Nearly all she takes turns up again, close by and much better placed.\nBy day the convention is attended by a quiet student in round glasses who always just misses the thief. Nobody sees the likeness, which she finds a little wounding.',
  'Зачем вы крадёте?': 'Why do you steal?',
  'Мр-р, какое грубое слово. Я переставляю. Ваша ручка, кстати, теперь в другом кармане. Правда удобнее?':
    "Prr, what a coarse word. I rearrange. Your pen's in your other pocket now, by the way. Isn't that handier?",
  'Приобщить как признание. ПРИОБЩИТЬ. Где моя ручка?': 'File as a confession. FILE IT. Where is my pen?',
  'Уши настоящие?': 'Are the ears real?',
  'Настоящие, фетровые. Потрогать можно под залог часов. Спасибо, залог уже у меня.':
    'Real felt. You may touch them if you leave your watch as a deposit. Thank you, I have it already.',
  'Мы в одной группе по бухучёту. Я делаю вид, что не знаю. На это уходят все силы.':
    "We're in the same bookkeeping class. I pretend not to know. It takes everything I've got.",
  'Из корешков квитанционной книжки': 'From the Stubs of Her Receipt Book',
  '~Взята ваза. Ей дуло.\n~Взята последняя страница детектива. Вы бы расстроились.\n~Взято дурное настроение, одна штука. Возврату не подлежит.\n~Ничего не взято. Просто хотелось написать.':
    "~Taken: one vase. It was in a draught.\n~Taken: the last page of your mystery. You'd have been upset.\n~Taken: one bad mood. No returns.\n~Nothing taken. I just felt like writing.",
  '#Оставлено в пустой раме\nДорогая рейнджер! Не кричите, смотритель спит.\nЯ три ночи ходила к этой даме с письмом и всё не могла понять, что у неё с лицом. Сто лет пишут: загадочная печаль. А она просто косится на дверь! Я пошла посмотреть. За дверью, в запаснике, стоит носом к стене моряк той же кисти, и у него в руке конверт.\nВисят теперь рядом, в буфете. Зайдите взглянуть. По-моему, загадка пропала совершенно: обыкновенная довольная женщина.\n~Взята одна печаль. Подпись: кошка.':
    "#Left in an Empty Frame\nDearest Ranger, don't shout, the attendant's asleep.\nThree nights I called on this Lady with a Letter, and I could not work out her face. A century of critics on her mysterious sorrow, and she's simply squinting at the door! So I went to see. Behind it, in the storeroom, nose to the wall, stands a sailor by the same hand. Holding an envelope.\nThey hang together now, in the tea room. Do look in. I'm afraid the mystery is quite ruined: just an ordinary, pleased woman.\n~Taken: one sorrow. Signed, the Cat.",
  '#Оставлено в мышеловке\nДорогая рейнджер, со мной случилось чудо, и рассказать некому, кроме вас.\nМеня обокрали! В очереди за булочками! Мальчик в зелёном капюшоне чихнул, и мой бейдж оказался у него в рукаве. Ни подхода, ни отвода глаз. Я двенадцать лет ставила руку, а тут просто дар. Он заметил, покраснел, побежал возвращать и по дороге нечаянно вынул у меня ещё и проездной.\nСижу на крыше, прижимаю лапы к щекам. Так вот что вы все чувствуете! Будто тебя выбрали.\n~Взят сыр. Ловушка была прелестная.':
    "#Left in a Mousetrap\nDearest Ranger, a miracle has happened and I've no one to tell but you.\nI've been robbed! In the bun queue! A boy in a green hood sneezed, and my badge was up his sleeve. No approach, no misdirection. Twelve years I trained these fingers, and he simply has the gift. He noticed, blushed, ran after me to give it back, and accidentally lifted my bus pass on the way.\nI am on the roof with my paws to my cheeks. So this is how you all feel! As if one had been chosen.\n~Taken: the cheese. It was a darling trap.",
  '#Оставлено на подушке\nДорогая рейнджер, вы сегодня не пришли. Я полтора часа висела над алмазом вниз головой, как дура. Сама включила сирену. Прибежали какие-то люди, совершенно чужие.\nАлмаз я не взяла, не было настроения. Зато нашла ваш адрес. Тридцать девять и два, и в доме один устав! Как вы живёте?\nБульон на плите. Ваши железные девочки смотрели в потолок и очень громко меня не замечали. Во сне вы сказали «стоять», и я постояла. Минут десять. Вам, кажется, полегчало.\n~Взяты два градуса. Верну в четверг, в музее.':
    "#Left on a Pillow\nDearest Ranger, you didn't come. I hung upside down over that diamond for an hour and a half like a fool. I set off the alarm myself. Some people came running, total strangers.\nI left the diamond, I wasn't in the mood. I did find your address. A raging fever, and nothing in the house but the regulations! How do you live?\nThere's broth on the stove. Your tin girls studied the ceiling and failed to notice me very loudly. You said \"Freeze\" in your sleep, so I did. For ten minutes or so. It seemed to help.\n~Taken: two degrees. Will return them Thursday, at the museum.",
  '#Не отправлено\nВы всё спрашиваете в рупор, зачем мне главный приз.\nДевять лет назад на Тромито была девочка в самодельных ушах. Стол сорок один, рисунки про кошку-воровку. А на сороковом стоял кубок, и толпа шла к нему, и все три дня девочка видела спины. Рисунки были неважные. Но хоть бы кто-нибудь повернул голову и сам в этом убедился.\nЗа сорок первым каждый год кто-то сидит. Нынче мальчик с драконами из проволоки. Мне нужно всего полтора метра влево, рейнджер. Опоздайте на минутку, а?\n~Ничего не взято. Прошу.':
    "#Never Sent\nYou keep asking, through the megaphone, what I want with the grand prize.\nNine years ago there was a girl at Tromito in home-made ears. Table forty-one, comics about a cat burglar. The trophy stood on table forty, and the crowd came for that, and for three days the girl saw backs. The comics weren't much good. But somebody might have turned round and found that out for themselves.\nThere's someone at forty-one every year. This time it's a boy with wire dragons. All I need is five feet to the left, Ranger. Be a minute late, would you?\n~Nothing taken. Asked for.",
  'Какая славная бирка. Нет-нет, не возьму. Распишитесь, что не взяла.':
    "What a sweet luggage tag. No, no, I shan't take it. Sign here to say I didn't.",
  'Мяу. Не хлопай по карманам, всё уже вернулось.': "Meow. No need to pat your pockets, it's all back.",
  'Я выйду через этот шкаф. Не провожай, там тесно.': "I'll leave by this wardrobe. Don't see me out, it's a squeeze.",
  'Ставлю чашки на самый край стола и не сталкиваю. Воспитываю волю.':
    "I put cups on the very edge of the table and don't push them off. It builds character.",
  'Открытые двери. Готовишься неделю, а тебе «заходите».': 'Unlocked doors. You plan for a week, and they say "come in".',
  'Взято: пять минут твоего времени. Возвращать не собираюсь, и это со мной впервые.':
    "Taken: five minutes of your time. I don't intend to return them, which is a first.",
  'Обошла все вагоны, и каждая вещь на своём месте. Кто этот пушистый гений?':
    "I've been through every car and each thing is just where it belongs. Who is that furry genius?",
  'Хочешь узнать, что человеку дорого, крикни «воры». Он сам туда посмотрит.':
    'To learn what someone treasures, shout "thief". They\'ll look straight at it.',
  'О Клидрифакс': 'About Klidryfax',
  'Всегда приходит, куда я позову, и всегда при параде. У многих и брак хуже.':
    'She comes wherever I ask, and always dresses for it. Plenty of marriages have less.',
  'О Пугригре': 'About Pugrigre',
  'Самородок! Только не учите его ничему, испортите.': "A natural! Nobody teach him anything, you'll spoil him.",
  'Ну, у кого тут лишнее?': 'Now, who has more than they need?',
  'Я на секундочку. Вы и не заметите.': "Back in a whisker. You'll hardly notice.",
  'Было ваше. Вот квитанция!': "Formerly yours. Here's your receipt!",
  'Дверь? Теперь есть.': 'A door? There is now.',
  'Ш-ш! Против шерсти!': "Hss! That's against the fur!",
  'Осталось... восемь...': 'That leaves... eight...',
  'Всегда на лапы.': 'Always on my feet.',
  'Претензии в письменном виде, целую.': 'Complaints in writing. Kisses.',
})
