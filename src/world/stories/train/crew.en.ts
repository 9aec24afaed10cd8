// The English of crew.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Расскажи о команде': 'Tell me about the crew',
  Буфет: 'Buffet',
  'Подарки за уровень': 'Presents for levels',
  'Как дела?': 'How are things?',
  Потом: 'Later',
  'Лаблун объясняет, чего хочет свет в груди, и обещает трость.':
    'Lablun explains what the light in the chest wants, and promises his cane.',
  'Кадр первый: коллега входит. Кадр второй: коллега молчит, а спросить хочет.':
    'Frame one: a colleague enters. Frame two: my colleague says nothing, but there is a question coming.',
  'Чего оно хочет?': 'What does it want?',
  'Кадр третий: чай': 'Frame three: tea',
  'Чтобы всё кончилось, коллега. Хорошо или плохо, ему всё равно. Вам нет, и в этом весь сюжет.':
    "Everything to be over, colleague. Well or badly, it doesn't mind. You do, and that is the whole plot.",
  'Вот кто понимает ритм! Чай у Хидрескан. Кофе у Квайник. Кофе не берите.':
    "Now there's a sense of timing! Hidreskan has tea. Quainyk has coffee. Don't take the coffee.",
  'Если опять засветитесь, идите ко мне. Я бы и сам пришёл, да спина не пускает.':
    "Should you glow again, come to me. I would come to you, but my back won't let me.",
  'Новая папка': 'A New Folder',
  'Веклайт заводит на {name} папку и спрашивает о цели поездки.':
    'Veklaith opens a folder on {name} and asks for the purpose of the journey.',
  'Новая папка. Имя: есть. Прошлое: потолок. Цель поездки?': 'New folder. Name: yes. Past: a ceiling. Purpose of journey?',
  Посмотреть: 'To look around',
  'Мне сказали сесть': 'I was told to take a seat',
  'Честная цель. Первая за год. Записано.': 'An honest one. First this year. Noted.',
  'Кто сказал?': 'By whom?',
  'Голос. С паузами.': 'A voice. With rests in it.',
  'С паузами. Подчёркнуто.': 'With rests. Underlined.',
  'Окно слева. Кофе справа. Дашас везде. Закрывай лицо заранее.':
    'Window, left. Coffee, right. Dashas, everywhere. Cover your face early.',
  'Первый снимок': 'First Picture',
  'Дашас снимает {name} у окна. У обоих это самый ранний снимок.':
    "Dashas takes {name}'s picture by the window. Neither of them has an earlier one.",
  'Встань к окну! Первый снимок на борту, это традиция. Я её только что завела.':
    "Stand by the window! First picture on board, it's a tradition. I've just started it.",
  Улыбнуться: 'Smile',
  'Стоять ровно': 'Stand straight',
  'Это улыбка? Считаем, что улыбка. Снято!': "Is that a smile? We'll call it a smile. Got it!",
  'Как на паспорт! Паспорта нет, а снимок уже есть. Снято!': "Like a passport! No passport yet, but here's the picture. Got it!",
  'Теперь у тебя есть «раньше». Целых две секунды. Завидую.': 'Now you have a "before". Two whole seconds of it. I envy you.',
  'Подарок с опозданием': 'A Present, Late',
  'Хидрескан стеснялся дарить подарки за уровень и копил их на полке. Теперь их можно забрать.':
    'Hidreskan was too shy to give presents for each level and saved them on a shelf. Now they can be collected.',
  'Хидрескан готовил подарок к каждому уровню и каждый раз стеснялся. Теперь их целая полка. Они разложены по грусти.':
    'Hidreskan had a present ready for every level, and every time he was too shy. Now there is a whole shelf. They are sorted by sadness.',
  'Начнём с самого грустного.': "Let's start with the saddest.",
  'Он липкий.': 'It is sticky.',
})
