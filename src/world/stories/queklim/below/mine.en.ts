// The English of mine.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers English wordings for Russian lines as a side effect of being imported; nothing is
// exported, so the entries exist only once some module has loaded this one. Each key is the whole
// Russian text, punctuation included, so rewording a line in mine.ts means changing its key here
// as well. The wording follows British usage rather than the letter: «Второй этаж» counts the
// ground floor as one, so it becomes "First floor", 2 - 1 = 1. Numbers that carry a joke stay
// exact, as with the stones: four yesterday, three for tomorrow, so one has gone.
addEnDict({
  'Копаем, пока светит. Потом копаем на ощупь. Потом обедаем.':
    'We dig while there is light. Then we dig by touch. Then we have lunch.',
  'Светень кайлом не бей, он обижается. Обкопай и подожди. Сам выпадет, тёплый, как яйцо.':
    'Never hit glowstone with a pick, it takes offence. Dig round it and wait. It drops out by itself, warm as an egg.',
  'Погасший кусок я домой отнёс. Толку никакого. Но мы с ним шесть лет в одном забое.':
    "I took one of the dead lumps home. It's no use to anybody. But we worked the same face for six years.",
  'А он на полке взял и затеплился. Ночью. Жена думала, я опять курю.':
    "That dead lump on my shelf lit up again. In the night. The wife thought I'd gone back to smoking.",
  'Вагонетка едет сама. Я иду рядом, чтобы ей не было скучно.':
    "The cart runs by itself. I walk beside it so that it doesn't get bored.",
  'Третий день возим пустую. Я кладу в неё шапку, пусть думает, что при деле.':
    "Three days we've been running her empty. I put my hat in, so she feels needed.",
  'Полная идёт, с горкой! Еле поспеваю. Зазналась.': "She's running full, heaped! I can hardly keep up. It's gone to her head.",
  'Тут у каждого своя яма. Моя с видом на соседнюю.': 'Everybody here has a pit of their own. Mine overlooks the next one.',
  'Мы все с нижних улиц. Улицы остыли, а привычка здороваться осталась. Вот, почитай, как у нас заведено.':
    "We're all from the lower streets. The streets went cold, but we still say good morning. Here, read how we do things.",
  'Будешь копать, копай левее. Справа у меня гостиная.':
    "If you're going to dig, dig to the left. That's my sitting room on the right.",
  'Зовут обратно, в дома. А я только полку прибил. И порядки у нас хорошие, глянь.':
    "They want us back in our houses. And I've only just put up a shelf. Good rules here too, look.",
  'Оставлю яму за собой. Будет дача.': "I'll keep the pit on. For weekends.",
  'Всё продаётся. Кроме того, что уже украли.': 'Everything is for sale. Except what has been stolen already.',
  'Продал верхнему камень. Обыкновенный. Он спросил, нет ли ещё. Я сказал, что поищу.':
    "Sold a rock to a man from up top. Ordinary rock. He asked if there were any more. I said I'd have a look.",
  'Похлёбка восхитительная! Из чего она, скажу, когда выясню.':
    "The stew is exquisite! I'll tell you what's in it as soon as I find out.",
  'Прислали морковь. Настоящую! Великолепная вещь. С какого конца её заводят?':
    "They've sent us a carrot. A real one! Magnificent. Which end do you wind it up from?",
  'Из двух дыр делаю одну, из трёх уже жилетку. Повернись-ка. Нет, тебе ещё рано.':
    "Give me two holes and I'll make you one. Give me three and it's a waistcoat. Turn round. No, you're not ready yet.",
  'Заказали рубашку с коротким рукавом. Резал и плакал.': 'Somebody has ordered a shirt with short sleeves. I wept as I cut.',
  'Я помощник. Чей, пока не решено. Подержать что-нибудь?': "I'm the helper. Whose hasn't been settled. Want anything held?",
  'Я наверху лестницу держал, когда гирлянды снимали. Сказали спасибо. Два раза, я считал.':
    'I held the ladder up top when they took down the garlands. They said thank you. Twice. I counted.',
  'Есть левый сапог, ключ без замка и половина очень хорошей книги. Не продаю: разойдётся ассортимент.':
    'I have a left boot, a key with no lock and half of a very good book. Not for sale. It would ruin the range.',
  'Нашёл наверху вторую половину книги. Моя была лучше.': 'I found the other half of my book up top. Mine was better.',
  'На торги хожу ради лавки. Сидишь, а кругом люди волнуются. Тепло от них.':
    'I come to the auctions for the bench. You sit there, and all round you people get worked up. It gives off heat.',
  'Вчера почесал ухо и купил часы с боем. Сегодня терплю.':
    "Yesterday I scratched my ear and bought a grandfather clock. Today I'm letting it itch.",
  'Телевизор ловит только самого себя. Его всё равно смотрят: вдруг сегодня получится.':
    'The television picks up nothing but itself. They watch it all the same: tonight it might manage.',
  'Ящик, шина и дорожный конус. Табличка: «Не хлам. Второй этаж».':
    'A crate, a tyre and a traffic cone. There is a sign: "Not junk. First floor."',
  'Три камня на завтрашние торги. На крышке записано, сколько их было вчера: четыре.':
    "Three stones for tomorrow's auction. The lid says how many there were yesterday: four.",
})
