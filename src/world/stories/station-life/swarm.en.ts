// The English of swarm.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Kaiskyn announces how many words she is about to say, and the English has to keep that count,
// not the Russian wording. "Rotodram baked an insect" is four words, so «Большое» had to go. "She
// has recipes for everything" makes five, and "It lives eight turns. She cries" makes four plus
// two, the promised six. The announcement itself is not counted. Eight is the other fixed number:
// the insect's life, the tea's warmth and the jar's minutes share it, and Rotodram leaving "at the
// seventh" only makes sense one short of it. The three titles share the opening "Eight Turns of
// Tea:", so change it in all of them together.
addEnDict({
  'Ротодрам вывела насекомое, которое живёт восемь ходов, и не смогла на это смотреть. С тех пор оно вылупляется снова и снова.':
    "Rotodram has bred an insect that lives for eight turns, and couldn't bear to watch. It has been hatching again and again ever since.",
  'Даю четыре слова. Ротодрам испекла насекомое. Большое.': 'Four words. Rotodram baked an insect.',
  'Испекла?': 'Baked?',
  'Даю пять слов. У неё всё по рецепту.': 'Five words. She has recipes for everything.',
  'Даю ещё шесть. Оно живёт восемь ходов. Она плачет.': 'Six more. It lives eight turns. She cries.',
  'Что нужно?': 'What do you need?',
  'Даю два слова. Чай. Свидетель.': 'Two words. Tea. Witness.',
  'Восемь ходов чая: термос': 'Eight Turns of Tea: The Flask',
  'Панфа заваривает чай на восемь ходов. Дальше он остывает.': 'Panfa brews tea for eight turns. After that it gets cold.',
  'Для Ротодрам? Тогда сливовый. Она год не выходит к ужину, а тарелку возвращает чистой.':
    "For Rotodram? Plum tea, then. She hasn't come down to supper for a year, and always returns a clean plate.",
  'Завариваю крепко: хватит ходов на восемь. Потом остынет, тут уж ничего не поделать.':
    "I'm making it strong: good for some eight turns. Then it gets cold, and there's nothing to be done about that.",
  '{name} прижимает термос к себе, чтобы не остыл раньше времени.':
    "{name} holds the thermos close, so that it won't go cold too soon.",
  'Яйцо в банке. Трескается. Шуршит. Затихает. Через восемь минут оно снова целое.':
    'An egg in a jar. It cracks. It rustles. It falls silent. Eight minutes later it is whole again.',
  'На банке записка: «Простите. Не могу смотреть. Р.»': 'A note on the jar: "Forgive me. I can\'t watch. R."',
  'В банке косточка сливы. Пустила корешок и никуда не торопится.':
    'In the jar lies a plum stone. It has put out a root and is in no hurry at all.',
  'Восемь ходов чая: прощание': 'Eight Turns of Tea: The Farewell',
  'Насекомое живёт свои восемь ходов, и на этот раз кто-то остаётся с ним до конца. Оно кланяется.':
    'The insect lives its eight turns, and this time somebody stays to the end. It bows.',
  'Рецепт был простой: ложка грома, щепотка крыльев. Срок годности я увидела потом.':
    'The recipe was simple: a spoonful of thunder, a pinch of wings. I saw the best-before date too late.',
  'Восемь ходов. Я каждый раз ухожу на седьмом. И оно начинает сначала.':
    'Eight turns. Every time I leave at the seventh. And it begins again.',
  'Мы останемся.': "We'll stay.",
  'Тогда разлейте чай. И не поддавайтесь: оно гордое.': "Then pour the tea. And don't go easy on it: it's proud.",
  'Последний поклон: отряду, Ротодрам, чаю.': 'A last bow: to the party, to Rotodram, to the tea.',
  'Оно ждало, что кто-нибудь досмотрит...': 'It was waiting for somebody to see it through...',
  'Восемь ходов чая: торт': 'Eight Turns of Tea: The Cake',
  'Нового яйца не осталось. Ротодрам печёт торт, который гремит под ножом.':
    'There is no new egg. Rotodram bakes a cake that thunders when it is cut.',
  'Банка пуста. Нового яйца нет. Ротодрам долго ставит туда сливовую косточку, чтобы стояла ровно.':
    'The jar is empty. There is no new egg. Rotodram puts a plum stone into it and takes a long time to make it stand straight.',
  'Торт для тех, кто открыл дверь. Стакан муки, стакан тишины. Режьте, не бойтесь.':
    "A cake for whoever opened the door. A cup of flour, a cup of silence. Cut it, don't be afraid.",
  'Торт гремит под ножом.': 'The cake thunders under the knife.',
  'Немного перелила грома.': 'I was a little free with the thunder.',
})
