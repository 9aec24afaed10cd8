// The English of vault.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Пароль: 'Password',
  'Замок спрашивает, чем кончается любимая фраза хозяйки. Ответ найден, галерея открыта.':
    "The lock asks how its owner's favourite sentence ends. It gets an answer, and the gallery is open.",
  'Введите пароль. Подсказка: «Гений — это...» Дальше хозяйка не диктовала.':
    'Enter the password. Hint: "Genius is..." That is as far as the owner dictated.',
  '«...я»': '"...me"',
  '«...труд»': '"...hard work"',
  'Пусть введёт Скофиблак': 'Let Skofyblak type',
  'Принято. Хозяйка тоже перебивает.': 'Accepted. The owner interrupts too.',
  'Неверно. Обидно. Ухожу в себя.': 'Wrong. And hurtful. I shall be sulking.',
  'Обиженных открываем через кабель.': 'Sulkers are opened by cable.',
  'Список изменений: дверь была закрыта. Исправлено.': 'Release notes: the door was closed. Fixed.',
  'Дойти до хранилища': 'Reach the vault',
  'Пароль уже принят. Не настаивайте.': "The password has been accepted. Please don't insist.",
  Предупреждение: 'A Warning',
  'Запись Кайскин предупреждает: Бамос доделывает всё подряд, и криво. У двери хранилища падает зверь.':
    'A recording of Kaiskyn warns them: Bamos finishes everything, and finishes it badly. A beast falls at the door of the vault.',
  'Вы воры или стажёры. Стажёрам даю одно слово. Работайте.': 'You are thieves or trainees. Trainees get one word. Work.',
  'Ворам даю восемь. За дверью Бамос. Он доделывает всё. Криво. Предупредила.':
    'Thieves get eight. Bamos lies inside. It finishes everything. Badly. Warned.',
  'Криво. Мне нравится.': 'Badly. I like it.',
  'Поэтому трогать его будем не мы.': "So it won't be us who touch it.",
  'Потолок прогибается. Кто-то тяжёлый идёт по нему и выбирает место.':
    'The ceiling sags. Something heavy is walking across it, choosing a spot.',
  'Этот в списке изменений не значился.': "That one wasn't in the release notes.",
  'Медленнее... ещё медленнее... Вот и пауза.': 'Slower... slower still... And there is the rest.',
  'Войти в хранилище': 'Enter the vault',
  'Вторая капсула': 'The Second Pod',
  '{name} находит вторую капсулу. В ней кто-то ждёт.': '{name} finds the second pod. Somebody is waiting in it.',
  'Две капсулы. Одна пустая, и стекло ещё тёплое.': 'Two pods. One is empty, and its glass is still warm.',
  'Во второй капсуле стоят с закрытыми глазами. Бирки нет.': 'In the second pod somebody stands with closed eyes. No tag.',
  'Вторая капсула пуста. {name} стучит по стеклу. Тишина, а потом со стороны пульта: тук.':
    'The second pod is empty. {name} knocks on the glass. Silence, and then, from the control room: knock.',
  'Рост тот же. Плечи те же. Записано карандашом.': 'Same height. Same shoulders. Noted in pencil.',
  'Это твой дублёр?': 'Is that your understudy?',
  Помахать: 'Wave',
  'Постучать по стеклу': 'Knock on the glass',
  'Никто не машет в ответ. Только стекло запотело. Изнутри.': 'Nobody waves back. But the glass has misted over. From inside.',
  'Тук. Тишина. Все отходят, и тогда из капсулы: тук.': 'Knock. Silence. Everyone walks away, and then, from the pod: knock.',
  'Подождёт. Я тоже {ждал|ждала}.': 'It can wait. So did I.',
  'За стеклом кто-то терпеливый.': 'Behind the glass there is somebody patient.',
  Груз: 'Cargo',
  'В хранилище стоят два пустых сосуда. Один получает имя, Бамос и бирку.':
    'Two empty vessels stand in the vault. One of them gets a name, Bamos and a tag.',
  'Два сосуда. Внутри пусто, инструкции нет. Бамос влезет в любой.':
    'Two vessels. Nothing inside, no manual. Bamos will fit into either.',
  'Тогда выбирай. Второму скажем, что он запасной.': "Then choose. The other we'll call the spare.",
  'Инструкцию приложим?': 'Do we enclose any instructions?',
  'Только бирку.': 'Just the tag.',
  'Вторую капсулу увезли наверх, эта пустая. На стекле изнутри нарисована пальцем бирка.':
    'The second pod was taken upstairs, this one is empty. On the inside of its glass a finger has drawn a tag.',
})
