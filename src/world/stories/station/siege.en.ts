// The English of siege.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Экран на стене': 'Wall screen',
  'Час до антракта': 'An Hour Before the Interval',
  'Вома идут к станции «Кайскин». Флихуси уже внутри и шагает к хранилищу, Скофиблак ведёт её по камерам.':
    'The Voma are on their way to Kaiskyn Station. Flyhusi is already inside and walking to the vault, and Skofyblak guides her by the cameras.',
  'По моим нотам у Вома ещё час паузы. А они уже доедают вестибюль.':
    "By my score the Voma still have an hour's rest. And here they are, finishing off the lobby.",
  'Патч вышел раньше срока. Исправляют, похоже, станцию.':
    "The patch is out early. Looks like the bug they're fixing is the station.",
  'А хранилище?': 'And the vault?',
  'Прямо, через звёздный зал. Я вижу тебя на камерах. Сутулишься.':
    "Straight on, through the star hall. I've got you on the cameras. You're slouching.",
  'Пройти через звёздный зал к хранилищу': 'Cross the star hall to the vault',
  Вступление: 'Overture',
  'За переборкой Вома едят стенгазету. Флихуси не даёт им доесть.':
    "Behind the bulkhead the Voma are eating a wall newspaper. Flyhusi doesn't let them finish.",
  'Вот и они. Заметь: едят только то, что люди бросили на середине.':
    'And there they are. Notice that they only eat what people left half done.',
  'Стенгазета «Наши пла». Наши что? Теперь не узнаем.': 'A wall newspaper: "Our Pla". Our what? Now we\'ll never know.',
  'Выйдем к ним не спеша. Анданте.': 'We shall go out to meet them. Without haste. Andante.',
  'Вот теперь падайте.': 'Now you may fall.',
  Дуэт: 'Duet',
  'Парадная дверь завалена. Скофиблак приходит лично, и дальше они идут вдвоём.':
    'The front door is buried. Skofyblak comes in person, and they go on together.',
  'За дверью что-то большое падает на что-то дорогое.': 'Behind the door something big falls on something expensive.',
  'Парадный вход отменяется.': 'The grand entrance is cancelled.',
  'Ты говорила, что сидишь в подвале за три системы отсюда.': 'You said you were in a basement three systems away.',
  'Там кончилась жвачка.': 'It ran out of gum.',
  'Обойдём слева, служебным ходом.': "We'll go round on the left, by the service door.",
  'Я его уже починила. То есть сломала замок.': "I've already fixed it. I mean, I broke the lock.",
  'Обойти завал служебным коридором': 'Go round the rubble by the service corridor',
  'Завал. В обход.': 'Rubble. We go round.',
  'Завал. Кто-то уже повесил на него табличку «Скоро откроемся».':
    'Rubble. Somebody has already hung a sign on it: "Opening soon".',
  'Короткий путь': 'The Short Way',
  'В служебном коридоре ждут двое. Ждать им остаётся недолго.':
    "Two are waiting in the service corridor. They don't have to wait long.",
  'Налево склад, направо каюты. Прямо двое. На схеме их нет.':
    "Stores to the left, cabins to the right. Straight ahead, two of them. They aren't on the plan.",
  'Значит, прямо.': 'Straight ahead, then.',
  'Не люблю, когда за кулисами кто-то стоит.': "I can't bear people lurking in the wings.",
  'Пройти через каюты': 'Go through the cabins',
  Партер: 'Stalls',
  'В каютах трое ждут объявления об эвакуации. Флихуси делает объявление.':
    'Three people in the cabins are waiting for the evacuation to be announced. Flyhusi announces it.',
  'А почему у неё уши светятся?': 'But why do her ears glow?',
  'Обновление. Тебе рано.': "An update. You're too young for it.",
  'Нам велели ждать объявления об эвакуа...': 'We were told to wait until the evacuation is annou...',
  '...ции. Считайте, что объявили.': '...nced. Consider it done.',
  'А вещи? Я не дособрала.': "And my things? I haven't finished packing.",
  'Они как раз за вашим чемоданом. Оставьте его и идите.': "It's your suitcase that they've come for. Leave it and go.",
  'Взрослые убегают. Ребёнок смотрит в тёмный коридор и не идёт.':
    "The adults run. The child looks into the dark corridor and doesn't move.",
  'Отдать фонарик': 'Lend the torch',
  'Показать дорогу': 'Show the way',
  Фонарик: 'The Torch',
  'Ребёнок уходит в темноту с фонариком. Вернуть его надо, если не погаснет.':
    'A child walks off into the dark with a torch, to be brought back if it never goes out.',
  'Когда погаснет, ты уже будешь на месте.': "By the time it goes out, you'll be there.",
  'А если не погаснет?': "And if it doesn't go out?",
  'Тогда вернёшь.': 'Then you can bring it back.',
  'По зелёной полосе. Сейчас я её включу. Готово.': "Follow the green line. I'll switch it on. Done.",
  'А почему она розовая?': 'But why is it pink?',
  'Открыть галерею с терминала': 'Open the gallery from the terminal',
})
