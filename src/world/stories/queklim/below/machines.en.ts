// The English of machines.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Тресодрун говорит, что ближе не надо. Вот так хорошо. Это он говорит.':
    "Tresodrun says not to come any closer. There is fine. It's him saying it.",
  'Он спрашивает, почему у тебя бирка. У нас у всех номера, а бирки ни у кого нет. Ему завидно.':
    "He's asking why you've got a tag. We've all got numbers, but nobody has a tag. He's a bit jealous.",
  'Тресодрун говорит, что можно посмотреть наш альбом. Только руки вытри. Маслом.':
    'Tresodrun says you may look at our album. Only wipe your hands first. With oil.',
  'Он у двери. Он не злой, ему просто никто не сказал, что можно перестать.':
    "He's at the door. He isn't bad. It's just that nobody has told him he can stop.",
  'Тресодрун говорит... Нет. Это я говорю. Здравствуй.': "Tresodrun says... No. I'm saying it. Hello.",
  'Здравствуй.': 'Hello.',
  'Уф. На сегодня всё. Дальше опять он.': "Phew. That's all for today. It's him again from here on.",
  'Он говорит, что тебя вписали в альбом. Пока карандашом. Гравировщик придёт в среду.':
    "He says you've been put in the album. Only in pencil. The engraver comes on Wednesday.",
  'Мы ходили наверх. Там очень много людей, и все без номеров. Тресодрун держал меня за руку, чтобы не бояться.':
    "We went up top. There are so many people, and none of them numbered. Tresodrun held my hand so he wouldn't be scared.",
  'Можешь встать поближе. Ещё. Всё, хватит. Это я сказала. Хочешь альбом?':
    "You can stand a bit closer. More. That's enough. That was me. Do you want to see the album?",
  'Бип. Уроки подождут, сестра сказала. Бип.': 'Beep. Homework can wait, my sister said. Beep.',
  'Я номер 4417. Её нашли сразу после меня, значит, она 4418. Я старший. Бип.':
    'I am number 4417. She was found right after me, so she is 4418. I am the big brother. Beep.',
  'Сестра говорила сама. Я записал и слушаю на зарядке. Бип.':
    'My sister spoke for herself. I made a recording. I play it while I charge. Beep.',
  'Сестру зовут в школу. Я сказал школе подождать. Школа не умеет. Иду с ней, буду пеналом.':
    'My sister has been asked to school. I told the school to wait. It does not know how. I am going too, as her pencil case.',
  'Масло холодное, масло тёплое, масло с сахаром. Людям сахар отдельно.':
    'Oil cold, oil warm, oil with sugar. For humans, the sugar on its own.',
  'Протираю стакан. Из него никто не пьёт. В инструкции сказано, что это располагает к беседе.':
    'I am polishing a glass. Nobody drinks from it. The manual says that this invites confidences.',
  'Заходил Тресодрун. Впервые за четырнадцать лет сел. Стул внесён в список потерь.':
    'Tresodrun came in. He sat down for the first time in fourteen years. The stool has been listed among the fallen.',
  'Человек сверху рассказал мне всю свою жизнь. Стакан работает!':
    'A man from up top told me his whole life story. The glass works!',
  'Считаю гайки. Одной не хватает. Вы не гайка?': "I'm counting nuts. One is missing. Are you a nut?",
  'У Бигрот в волосах две.': 'Bigroth has two in her hair.',
  'Эти я знаю. Эти от моего колена. Ей нужнее, а хромать даже солидно.':
    'Those I know about. Those are from my knee. She needs them more, and a limp is distinguished.',
  'Триста двенадцать, триста тринадцать... Не стойте так шестигранно, я сбиваюсь.':
    "Three hundred and twelve, three hundred and thirteen... Don't stand so hexagonally, you're putting me off.",
  'Нашлась! Я на ней стоял. Чем теперь заняться, ума не приложу. Потеряйте мне что-нибудь.':
    "Found it! I was standing on it. Now I can't think what to do with myself. Lose something for me, would you?",
  'На двери записка: «До завтра». Ниже чужой рукой приписано: «Мы подождём».':
    'A note on the door: "Until tomorrow". Below, in another hand: "We\'ll wait".',
  'Снятая записка лежит на засове. Под «Мы подождём» выжжено ровными буквами: «ДОЖДАЛИСЬ».':
    'The note now lies on the bolt. Under "We\'ll wait", burnt in very even letters: "WAIT COMPLETE".',
  'Записку убрали под стекло. На двери новая: «Открыто. Ноги вытирать в обе стороны».':
    'The note has been put under glass. There\'s a new one on the door: "Open. Wipe your feet in both directions".',
  'Веннокс, мэр. Избран единогласно: голосовой модуль тогда был один. Ознакомьтесь с указом.':
    'Vennox, mayor. Elected with one voice, there being one voice box in town at the time. Kindly read the decree.',
  'Документы подписываю сваркой. Бумажных обращений поэтому не осталось. Рассмотрены все.':
    'I sign documents by welding. There is accordingly no backlog of paperwork.',
  'Мабреска предлагает стать городами-побратимами. Я готов скрепить. Просили без сварки.':
    'Mabreska proposes that our towns be twinned. I am ready to seal the bond. They have asked me not to.',
  'Щитков два: у катушек и в восточной пещере. Разрешение на ремонт я приварил к обоим. Возможно, в этом и дело.':
    'There are two switchboards, by the coils and in the east cave. I welded a repair permit to each. That may be the trouble.',
  'За двести лет службы меня ни разу не ругали хором. Незабываемо. В четверг мешаю опять.':
    'In two hundred years of office I had never been abused in chorus. Unforgettable. I stir again on Thursday.',
  'Жалобы на суп принимаются ежедневно. Приходите с друзьями.': 'Complaints about the soup are heard daily. Bring your friends.',
  'Внёс номер 123 в журнал. Прочтите, там есть про вас. Остальное меню, к сожалению, безупречно.':
    'I have entered No. 123 in the log. Do read it, you are mentioned. The rest of the menu is, I regret, flawless.',
  'Сегодня я забыл, куда положил крышку. Нарочно, но всё-таки. Что подать?':
    'Today I forgot where I had put the lid. On purpose, but still. What can I get you?',
  'Учусь говорить «на глазок». Глазок откалиброван. Выбирайте.':
    'I am learning to cook by eye. The eye has been calibrated. Take your pick.',
  'Если не понравится, не держите в себе. Садитесь, я позову остальных.':
    'If you do not like it, please do not suffer in silence. Sit down, I will fetch the others.',
  'Линза поворачивается и записывает: «Источник света. Ходит. Оплаты не требует».':
    'The lens turns and notes: "Light source. Walks. Asks for no pay".',
  'Линзу развернули к трещине в своде. В журнале: «Ещё один. Крупнее. Тоже бесплатно».':
    'The lens has been turned to a crack in the roof. The log says: "Another one. Larger. Also free".',
})
