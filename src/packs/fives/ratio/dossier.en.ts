// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Автор «Опровержения Блоравис»': 'Author of Bloravis Refuted',
  'Гадригру, консультант по тому, что пойдёт не так': 'Gadrigru, consultant on what will go wrong',
  'Университетский город, чердак над кафедрой': 'A university town, the attic over the faculty',
  'Доктор логики. Собирает красивые ошибки, как другие бабочек; из девятисот экспонатов семьсот поймал у себя. Никогда не спорит: с радостью соглашается и идёт с вашей мыслью под руку, пока та не упадёт в яму.\nВсюду возит гипсовый бюст неизвестного, единственного оппонента, которого не удалось переубедить. Мечтает, чтобы его опровергли, и вечно сидит без денег.':
    'Doctor of logic. He collects beautiful mistakes as others do butterflies, and caught seven hundred of his nine hundred at home. He never argues. He agrees with delight, and strolls arm in arm with your idea until it falls down a hole.\nHe travels with a plaster bust of someone unknown, the one opponent he has failed to bring round. He longs to be refuted and is always broke.',
  'Вы, наверное, очень умный?': 'You must be very clever?',
  'Допустим! Тогда я знал бы, где мой второй ботинок. Смотрим вниз. Какое изящное доказательство, и всего в один шаг.':
    'Suppose so! Then I should know where my other shoe is. We look down. What an elegant proof, and in a single step.',
  'Компания платит ему за слова «а вот тут рухнет». Ни разу не послушалась, ни разу не пожалела о гонораре.':
    'The company pays him to say "and this is where it collapses". It has never listened and never grudged the fee.',
  'Чей это бюст?': 'Whose bust is that?',
  'Понятия не имею, он шёл вместе с полкой. Но взгляните, как он молчит. Он явно нашёл у меня дыру на третьей странице.':
    'No idea, he came with the shelf. But look how he says nothing. He has obviously found a hole on my page three.',
  'Даю три слова. Бюст наш, верните.': 'Three words. Our bust. Return.',
  'Определитель ошибок': 'A Field Guide to Errors',
  '~Обыкновенная. Водится в спешке, ценности не имеет.\n~Стайная. Чем больше народу, тем увереннее летит.\n~Царская. Каждый шаг верен, а пришёл в болото.\n~Певчая. Знаешь, что ошибка, и всё равно женишься.':
    "~Common. Breeds in haste, of no value.\n~Flocking. The bigger the crowd, the straighter it flies.\n~Imperial. Every step correct, and you arrive in a bog.\n~Song. You know it's a mistake and marry it anyway.",
  '#Экспонат 1. Пойман в шесть лет\nДано: всякий раз, как я стою у окна, мама возвращается с работы. Проверено двести раз, исключений нет.\nВывод: она возвращается, потому что я стою.\nСледствие: я не пропустил ни вечера. Стоял со свинкой, стоял в день, когда привезли цирк. Ответственность была чудовищная.\nОпровержение: однажды я уснул. Проснулся в ужасе, а она уже дома, снимает боты.\nЯ изложил ей крах теории. Она подумала и сказала, что вообще-то от угла всегда смотрит на окно и прибавляет шагу.\nСтало быть, четыре минуты в день были мои. Жемчужина собрания.':
    '#Exhibit 1. Caught at Age Six\nGiven: whenever I stand at the window, Mother comes home from work. Two hundred trials, no exceptions.\nConclusion: she comes home because I stand there.\nCorollary: I never missed an evening. I stood there with mumps. I stood there the day the circus came. The responsibility was monstrous.\nRefutation: one day I fell asleep. I woke in horror, and there she was, taking off her galoshes.\nI laid the ruin of my theory before her. She considered, and said that as a matter of fact she always looked up at the window from the corner, and walked faster.\nSo four minutes a day were my doing. The pearl of the collection.',
  '#Экспонат 214. Дар грабителя\nВ переулке мне сказали: «Кошелёк или жизнь». Допустим, сказал я. Но кошелька у меня нет, значит, остаётся жизнь, и вы обязаны её взять. Куда вы её денете? В ней лекция в восемь утра, долг прачке и шестьдесят две непроверенные работы.\nОн сказал, что имел в виду другое. Я сказал, что все имеют в виду другое, на этом стоит моя наука. Мы сели на ящик и стали чинить формулировку.\nК утру вышло безупречно, на полторы страницы. Пользоваться этим нельзя: прохожие уходят.\nОн теперь нотариус. Одолжил мне на трамвай.':
    '#Exhibit 214. Gift of a Footpad\nIn an alley I was told, "Your money or your life." Granted, I said. But I have no money, which leaves the life, and you are bound to take it. Where will you put it? It contains an eight o\'clock lecture, a laundry bill and sixty-two unmarked essays.\nHe said that was not what he had meant. I said nobody ever means it, and my whole subject rests on that. We sat down on a crate to mend the wording.\nBy morning it was flawless, a page and a half. It cannot be used. People walk off.\nHe is a notary now. He lent me my tram fare.',
  '#Экспонат 500. Чужой, но по моей вине\nСтудентка принесла доказательство, над которым сидела три года. На второй странице была ошибка такой красоты, что я вскрикнул. Я созвал кафедру. Я показывал её с указкой, я поздравлял, я просил подарить.\nДопущение: человеку приятно, когда им восхищаются.\nОна забрала документы в тот же день.\nЧерез десять лет я дочитал остальное. Ошибка ни на что не влияла. Теорема верна.\nЯ напечатал её под именем автора и отвёз оттиск. Она держит пекарню; прочла, кивнула и завернула мне в него булку. Возразить было нечего. Булка превосходная.':
    "#Exhibit 500. Another's, but My Fault\nA student brought me a proof she had worked at for three years. On page two was an error of such beauty that I cried out. I summoned the faculty. I showed it with a pointer, I congratulated her, I begged to keep it.\nAssumption: people like to be admired.\nShe left the university that day.\nTen years later I read the rest. The error affected nothing. The theorem is true.\nI published it under her name and took her an offprint. She keeps a bakery. She read it, nodded, and wrapped me a bun in it. I had no rejoinder. It was an excellent bun.",
  '#Экспонат 900. Витрина пока пуста\nТеорема: меня невозможно выносить дольше трёх недель. Доказана мною строго, на материале двух кафедр и одной жены. Двадцать лет никто не мог найти изъяна.\nНа двадцать первый день в поезде я, как обычно, сложил чемодан и вышел в тамбур, чтобы не затруднять людей. Там стоял проводник. Он сказал, что пассажир записан на пятницу чистить картошку. Я изложил теорему. Он выслушал и сказал: «В пятницу».\nЭто не довод! Это даже не суждение!\nИдёт двести одиннадцатый день. Ошибку я всё ещё не нашёл. Признаться, ищу спустя рукава.':
    '#Exhibit 900. The Case Is Still Empty\nTheorem: I cannot be endured for more than three weeks. Proved by myself, rigorously, from two faculties and one wife. For twenty years no one could find a flaw.\nOn my twenty-first day aboard I packed as usual and went to wait by the door, so as to save people trouble. The conductor was there. He said the passenger was down for potato peeling on Friday. I set out the theorem. He heard me through and said, "Friday."\nThat is not an argument! It is not even a proposition!\nThis is day two hundred and eleven. I have still not found the error. I confess I am not looking very hard.',
  'Блоравис, доктор, но не тот, который помогает. Вы не ошибались в последнее время? Покажете?':
    'Bloravis. A doctor, but not the kind that helps. Made any mistakes lately? May I see?',
  '«Добрый день»? Смелое утверждение. Давайте проверим!': '"Good day"? A bold claim. Let us test it!',
  'Допустим, мы расстались. Тогда возможна встреча. Меня устраивает.':
    'Suppose we part. Then it becomes possible to meet. I can accept that.',
  'Перечитываю свои ранние статьи. Такой болван, и такой счастливый!': 'Rereading my early papers. Such an ass, and so happy!',
  'Со мной соглашаются, чтобы я ушёл. А я же от этого остаюсь!':
    'People agree with me to make me go away. But that is what makes me stay!',
  'Из того, как вас сделали, вы совершенно не следуете. Лучший неверный вывод, какой я встречал.':
    'You do not follow at all from the way you were made. The finest non sequitur I have ever met.',
  'Две параллельные, и всё-таки все на них встречаются. Я написал в геометрию, жду ответа.':
    'Two parallel lines, and yet everyone meets on them. I have written to Geometry and await a reply.',
  'Ошибайтесь разборчиво и с полями. Кому-нибудь потом пригодится.':
    'Make your mistakes legibly, and leave a margin. Someone will be glad of them.',
  'Я объяснил ему, что давать мне в долг неразумно. Он так восхитился, что дал.':
    'I proved to him that lending to me is irrational. He was so impressed that he did.',
  'Из ложной посылки следует что угодно. Но чтобы настолько что угодно! Я хожу за ней с сачком.':
    'From a false premise anything follows. But so very much anything! I follow her about with a net.',
  'Итак, вы утверждаете, что победите.': 'So you maintain that you will win.',
  'Отсюда следует мел.': 'From which follows chalk.',
  'Какая ошибка! Не шевелитесь, я её приколю!': 'What an error! Hold still while I pin it!',
  'Начнём с определений.': 'Let us begin with definitions.',
  'Веско. Но не довод.': 'Weighty. But not an argument.',
  'Опровергнут... но как грубо...': 'Refuted... but so crudely...',
  'Нашёл у вас пропущенный случай!': 'You have overlooked a case!',
  'Что и требовалось. А я так надеялся.': 'Q.E.D. And I had such hopes.',
})
