// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пост номер четыре': 'Post Number Four',
  'Станция «Кайскин», сектор Тумрабет': 'Kaiskyn Station, Tumrabet sector',
  'Охранник складской зоны. На каждую тревогу выходит первым и с каждой возвращается, обычно пешком. В медпункте его знают по описаниям.\nБольше трёх слов подряд не говорит. Остальное за него договаривает Лайдут, маленький белый пёс с большим чувством ответственности.':
    'Guard of the storage zone. He is first out to every alarm and has come back from each, usually on foot. The sick bay knows him by description.\nHe never says more than three words together. The rest is said for him by Laiduth, a small white dog with a large sense of responsibility.',
  'Расскажите о себе как можно подробнее.': 'Tell us about yourself in as much detail as you can.',
  'Охраняю. Есть пёс.': 'Guard. Have dog.',
  'Простите, анкета. Он очень старался, я видела черновик: там было короче.':
    'Forgive me, form. He tried so hard. I saw the draft, and it was shorter.',
  'Что у вас под бинтами?': 'What is under the bandages?',
  'Бинты постарше.': 'Older bandages.',
  'Стульчик для него стоит у меня с весны. Я с него пыль вытираю.':
    "I've had a little chair ready for him since spring. I dust it.",
  'Журнал тревог, выписка': 'Alarm Log, Extract',
  '~№ 2. Пожар. Потушил.\n~№ 5. Метеорит. Вынес.\n~№ 7. Ложная. Ребро.\n~№ 9. Не помню. Вернулся.':
    "~No. 2. Fire. Out.\n~No. 5. Meteorite. Removed it.\n~No. 7. False alarm. Rib.\n~No. 9. Don't remember. Returned.",
  'Рассказывает Гракс, кладовщик.\nТретья тревога была из-за ящика. Ящик скулил. По инструкции такое выбрасывают в шлюз, не вскрывая, и Перетрайн понёс. Нёс он его до шлюза четыре часа, а идти там минут шесть. Возвращается без ящика, куртка на груди шевелится. Я спрашиваю: выбросил? «Ящик выбросил». А это что? Куртка тут чихнула. Он посмотрел мне в глаза и говорит: «Это я». Так и записали.':
    'Told by Grax, storekeeper.\nThe third alarm was over a crate. The crate was whimpering. Regulations say that sort of thing goes out of the airlock unopened, so Peretrain picked it up. It took him four hours to reach the airlock, and it\'s a six-minute walk. Back he comes, no crate, the front of his jacket moving about. Did you dump it? I ask. "Dumped the crate." Then what\'s that? At which point the jacket sneezed. He looked me in the eye and said, "That was me." So that\'s what we logged.',
  'Рассказывает Медва, врач.\nОднажды он пришёл сам. Ночью, серый, рука висит. Я чуть не заплакала от счастья, включила все лампы. А он кладёт на стол собаку: «Хромает». Я осмотрела четыре совершенно здоровые лапы. Пёс хромал на левую переднюю и косился на левую руку хозяина. Тогда я сказала, что животное боится и надо показать на ком-нибудь, как накладывают гипс. Перетрайн подумал. Закатал рукав. Пёс выздоровел тут же.':
    'Told by Medva, doctor.\nOnce he came of his own accord. At night, grey in the face, one arm dangling. I nearly wept for joy and put on every lamp. And he sets the dog on the table: "He\'s limping." I examined four perfectly sound paws. The dog limped on the left fore and kept glancing at his master\'s left arm. So I said the animal was frightened and needed to be shown on somebody how a cast goes on. Peretrain thought it over. He rolled up his sleeve. The dog recovered on the spot.',
  'Рассказывает Тумма, уборщица.\nЗамечаю: кто-то ворует у меня грязь. Придёт корабль, натопчут, я за ведром, а пол уже чистый. Год так было. Выследила: он. Сметает с трапа, что на подошвах привезли, и уносит за дальний стеллаж. А там поддон, и в поддоне земля с тридцати планет, на два пальца глубиной. И одна травинка. Пёс сидит перед ней и не дышит. «Сад, — говорит Перетрайн. — Пока такой». Теперь я ему сама ношу.':
    'Told by Tumma, cleaner.\nI noticed somebody was stealing my dirt. A ship docks, they tramp all over, I go for the bucket, and the floor\'s already clean. A year that went on. So I lay in wait, and it was him. He sweeps up whatever comes in on people\'s boots and takes it behind the far rack. And there\'s a pallet there, with soil from thirty planets in it, two fingers deep. And one blade of grass. The dog sits in front of it holding his breath. "Garden," says Peretrain. "So far." These days I bring it to him.',
  'Рассказывает Рило, радист.\nВ шестую тревогу его завалило в трюме, и рация у него осталась включённой. Он не знал. Пёс был с ним, воздуха на час. И вот я слышу, как наш Перетрайн говорит. Длинно, складно, с придаточными. Про реку, про яблони, про то, какая бывает трава, когда её много. Пятьдесят минут, чтобы собака не боялась. Откопали. Он увидел огонёк на рации, потом меня. «Помехи», — сказал я. Он кивнул.':
    "Told by Rilo, radio operator.\nIn the sixth alarm the hold came down on him, and his radio stayed on. He didn't know. The dog was with him, and they had an hour of air. And I hear our Peretrain talking. On and on, beautifully, with subordinate clauses. About a river, and apple trees, and what grass is like when there's a lot of it. Fifty minutes, so the dog wouldn't be scared. We dug them out. He saw the light on his radio, and then he saw me. \"Static,\" I said. He nodded.",
  'Перетрайн. Это Лайдут.': "Peretrain. That's Laiduth.",
  'Ты. Хорошо.': 'You. Good.',
  'Вернись. Проверю.': "Come back. I'll check.",
  'Кидаю мяч. Приношу.': 'Throw ball. Fetch it.',
  'Пёс линяет. Волнуюсь.': "Dog's moulting. Worried.",
  'Больно. Иногда. Молчи.': 'Hurts. Sometimes. Tell nobody.',
  'Едет. Пёс одобряет.': 'Moves. Dog approves.',
  'Падай вперёд.': 'Fall forwards.',
  'Добрая. Слишком. Стерегу.': 'Kind. Too kind. Watching.',
  'О Фогор': 'About Fogor',
  'Меня не видели.': 'Never saw me.',
  'О Вайхо': 'About Vaiho',
  'Склад закрыт.': 'Stores are closed.',
  'Потерплю.': "I'll manage.",
  'Пёс, отвернись.': 'Dog, look away.',
  'Пригнись.': 'Heads down.',
  'Царапина. Глубокая.': 'Scratch. Deep one.',
  'Покормите... пса.': 'Feed... the dog.',
  'Полежал. Хватит.': 'Lay down. Enough.',
  'Отбой. Гулять.': 'All clear. Walkies.',
})
