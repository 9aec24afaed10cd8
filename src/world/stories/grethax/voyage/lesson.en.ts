// The English of lesson.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Она не торгуется: последний урок': "She Doesn't Haggle: The Last Lesson",
  'Ученики Мастера Глахо восемьдесят лет сидят в эликсире, чтобы урок не кончился. После боя она сама стучит мелом по доске.':
    "Master Glaho's pupils have sat in the elixir for eighty years so that the lesson need not end. After the fight she taps the chalk on the board herself.",
  'Тише. Идёт урок.': 'Quiet. Class is in session.',
  'В печи, по плечи в зелёном эликсире, сидят за партами восемь учеников. Один тянет руку.':
    'In the furnace, up to their shoulders in green elixir, eight pupils sit at their desks. One of them has his hand up.',
  'Можно выйти?': 'May I be excused?',
  'После темы.': 'After this topic.',
  'Какая тема?': "What's the topic?",
  'Он устал': "He's tired",
  '«Окончания». До сути мы ещё не дошли.': '"Endings". We haven\'t got to the point yet.',
  'Он устал в первый год. Потом привык. Прилежный мальчик.':
    'He was tired in the first year. Then he got used to it. A diligent boy.',
  'В конце урока они спросили: «А что потом?» Я не знала. Учитель обязан знать. Я сварила средство, чтобы «потом» подождало.':
    'At the end of the lesson they asked: "And what comes after?" I didn\'t know. A teacher has to know. So I brewed something to make "after" wait.',
  'Звонка здесь давно нет. Она берёт мел и один раз стучит по доске.':
    'There has been no bell here for a long time. She takes the chalk and taps the board once.',
  'Урок окончен. Что потом, я не знаю. Сходите посмотрите. Кто захочет, расскажет мне.':
    "Class dismissed. What comes after, I don't know. Go and see. Whoever likes may come and tell me.",
  'Восемь учеников встают, здороваются с коленями и выходят на свет.':
    'Eight pupils get up, make the acquaintance of their knees and walk out into the light.',
  'На кафедре лежит страница с зелёной печатью. Остальной учебник давно сгорел.':
    'On the desk lies a page with a green seal. The rest of the textbook burned long ago.',
  'Тайпло покупает печь за первую названную цену, и всем становится ясно, что это не Тайпло. Её лицо носила Теквенес, садовница при мачте.':
    "Taiplo buys the furnace at the first price named, and everyone sees that this isn't Taiplo. Thequenes, the gardener of the mast, was wearing her face.",
  'Печь свободна? Беру. Всю. Сколько?': "Is the furnace free? I'll take it. All of it. How much?",
  'Э-э... Тысячу?': 'Er... a thousand?',
  'Хорошо.': 'Very well.',
  'Становится слышно, как капает эликсир. На Гретаксе никто никогда не соглашался с первой цены.':
    'One can hear the elixir dripping. On Grethax nobody has ever accepted the first price.',
  'Ты не Тайпло.': "You're not Taiplo.",
  'С самой ярмарки. Хорошее лицо. Ему все рады.': "Not since the fair. It's a good face. Everyone is glad to see it.",
  'Печь мне не нужна. Мне было нужно, чтобы её больше не топили. Благодарю.':
    "I don't need the furnace. I needed it to go out. Thank you.",
  'Дерево выспалось. Я приду, когда оно встанет. Не провожайте.':
    "The tree has slept long enough. I'll come when it gets up. Don't see me out.",
  'Пол дышит один раз, глубоко. По всему городу хлопают ставни.':
    'The floor takes one deep breath. All over the city shutters slam.',
  '«Принята на борт до высадки сада». Это же она! А где тогда настоящая Тайпло?':
    '"Taken aboard until the garden is planted." It\'s her! But then where is the real Taiplo?',
  'Там, где берут за хранение. Она бы и в плену устроилась на складе.':
    "Wherever they charge for storage. Even as a prisoner she'd get herself a warehouse.",
  'Настоящая Тайпло сидит в ящике с биркой «Верх. Не кантовать» и считает проценты. Теквенес спрашивала у неё ключ от закрытого моря.':
    'The real Taiplo sits in a crate marked "This side up" and works out the interest. Thequenes asked her for the key to the closed sea.',
  'Ящик ростом с человека, который присел. На нём бирка: «Верх. Не кантовать».':
    'A crate as tall as a person sitting down. It has a tag: "This side up. Do not tip."',
  '{name}, смотри, у тебя такая же!': "{name}, look, it's the same as yours!",
  'По делу стучать два раза. Без дела три, и цена другая.':
    'On business, knock twice. Without business three times, at another rate.',
  'На стук оборачивается охрана склада. Она тоже проросла и никого не узнаёт.':
    "The knock makes the store's guards turn round. They have sprouted, too, and recognise nobody.",
  'Крышка поддаётся. Внутри Тайпло: подушка, счёты, вид выспавшийся.':
    'The lid gives way. Inside is Taiplo, with a pillow and an abacus, looking well rested.',
  'Одиннадцать суток хранения. По-ихнему, я должна складу. По-моему, склад мне. Сойдёмся на середине, вот здесь, ближе ко мне.':
    "Eleven days' storage. The way they see it, I owe the store. The way I see it, the store owes me. Let's meet in the middle, just here, nearer to me.",
  'А она за меня торговала? Много уступала?': 'And she traded as me? Did she give much away?',
  'Соглашалась с первой цены': 'She took the first price',
  'Лучше сядь': "You'd better sit down",
  'Тайпло молча ложится обратно и закрывает за собой крышку.':
    'Taiplo lies down again without a word and closes the lid on herself.',
  'Минуту. Мне надо это пережить.': 'Give me a minute. I have to get over this.',
  'Я сижу одиннадцать дней. Говори... Нет. Не говори. По глазам вижу: с первой.':
    "I've been sitting for eleven days. Go on... No. Don't. I can see it in your eyes: the first one.",
  'Она спрашивала ключ от закрытого моря. Я бы продала, но у меня его нет. Я и это бы продала, но она не торгуется.':
    "She wanted the key to the closed sea. I would have sold it, but I haven't got it. I would have sold that, too, but she doesn't haggle.",
  'Море под Аптечной террасой. Жираган пустит, если язык розовый.':
    'The sea is below the Apothecary Terrace. Zhiragan will let you in if your tongue is pink.',
})
