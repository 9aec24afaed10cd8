// The English of card.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Adds the English for an errand that runs from a missing catalogue card, through a tile game, to
// a card that refers to itself. Spoken lines, narration, button labels, the title and the journal
// text all share one flat table keyed by the exact Russian, so nothing here marks which kind a
// line is. Of the three ways to play, the replies to pairs and to taking what comes are defeats,
// and the one about her breathing is the win. "Kuvarn" is called in all three outcomes and must
// stay spelt alike. The written card's "Place: here" picks up "A Place" in the title, so the two
// words belong together.
addEnDict({
  'В каталоге архива нет одной карточки. Никто не решается её написать: тогда у Греглайр кончится работа.':
    "The archive's catalogue lacks one card. Nobody dares write it: then Greglair would be out of a job.",
  'М-м. Каталог почти готов. Три тысячи лет без одной карточки. Не пишите её, ладно?':
    "Mm. The catalogue's nearly done. Three thousand years less one card. Don't write it, all right?",
  'Это почему?': 'Why not?',
  'Тогда он будет закончен. Закончен каталог, закончена и должность. А я на ней сплю.':
    "Then it'll be finished. Finished catalogue, finished job. And I'm sleeping on it.",
  'Сыграем. Проиграете, не трогаете. Выиграете, придумайте, как мне быть. Садитесь, место свободно.':
    "Let's play. If you lose, hands off. If you win, think what's to become of me. Sit down, there's a free place.",
  'Тринадцать плиток. Две похожи, одна липкая, и кто-то из соседей сочувственно кашляет.':
    'Thirteen tiles. Two look alike, one is sticky, and one of the neighbours coughs in sympathy.',
  'Собирать пары': 'Collect pairs',
  'Брать, что дают': 'Take what comes',
  'Следить за её дыханием': 'Watch her breathing',
  'Пары собираются сами и слишком быстро. Греглайр открывает один глаз и выкладывает четыре одинаковых.':
    'The pairs collect themselves, and much too fast. Greglair opens one eye and lays down four of a kind.',
  'Куварн. Вы проиграли. Но так вежливо, что подумать всё равно можно.':
    "Kuvarn. You've lost. But so politely that you may do the thinking anyway.",
  'К десятому ходу у вас на руках расписание поездов. Греглайр не глядя кладёт четыре одинаковых.':
    "By the tenth move you're holding something like a railway timetable. Greglair lays down four of a kind without looking.",
  'Куварн. Красиво проиграли. У меня так в детстве один мост развалился.':
    'Kuvarn. You lost beautifully. A bridge fell down like that when I was little.',
  'На вдохе она думает, на выдохе ходит. Между ними есть пауза, и в неё помещается ровно одна победа.':
    'She thinks as she breathes in and moves as she breathes out. Between the two is a pause, with room for exactly one victory.',
  'М? Куварн? У вас? ...Меня сто лет никто не будил выигрышем. Спасибо.':
    'Mm? Kuvarn? You? ...Nobody has woken me by winning in a hundred years. Thank you.',
  'Последняя карточка: место': 'The Last Card: A Place',
  'Веклайт пишет карточку, которая ссылается на саму себя. Каталог полон, и работа над ним может продолжаться вечно.':
    'Veklaith writes a card that refers to itself. The catalogue is complete, and the work on it can go on for ever.',
  'Ящик на последнюю букву. В нём пустое место и чистая карточка. Рука тянется к ней сама.':
    'The drawer of the last letter. In it an empty place and a blank card. Your hand reaches for it of its own accord.',
  'Спрятать руки': 'Hide your hands',
  'Позвать Веклайт': 'Call Veklaith',
  'Если я трону, она допишется сама.': "If I touch it, it'll finish itself.",
  'Каталог. Неполный. Сердце не на месте. Карандаш есть. Разрешите.':
    "Catalogue. Incomplete. Can't bear it. Have a pencil. May I.",
  'Он пишет, не отрывая руки: «Карточка, которой не хватает. Место: здесь».':
    'He writes without lifting his hand: "The card that is missing. Place: here."',
  'Но если она здесь, то её хватает. А если хватает, то это не она... Надо искать дальше.':
    "But if it's here, it isn't missing. And if it isn't missing, this isn't the one... We'll have to keep looking.",
  'Она улыбается, кладёт голову на ящик и приступает к поискам.':
    'She smiles, puts her head down on the drawer and begins the search.',
  'Должность сохранена. Бессрочно. Записано.': 'Post preserved. Indefinitely. Noted.',
})
