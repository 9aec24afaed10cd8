// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Заместитель начальника; автор шуток с № 1 по № 914': 'The Deputy Head; author of Jokes 1 to 914',
  'Бюро Майскайзо, руководство': 'The Maiskaizo office, management',
  'Кабинет 402, между шкафом и гвоздиками': 'Room 402, between the cabinet and the carnations',
  'Заместитель начальника бюро Майскайзо. Начальника никто не видел с весны, и дела идут прекрасно. Знает, какую бумагу тронуть, чтобы сработали все остальные; с молниями поступает так же.\nСчитает, что людям опасной профессии необходим смех, и внесла его в распорядок. Шутит в 11:40 и в 16:15. Результаты заносит в журнал.':
    'Deputy head of the Maiskaizo office. Nobody has seen the head since spring, and things are going splendidly. She knows which paper to touch to set off all the others, and handles lightning the same way.\nShe holds that people in dangerous work need laughter, and has put it on the timetable. She jokes at 11:40 and 16:15. The results go in a register.',
  'Зачем предупреждать о шутке?': 'Why warn people that a joke is coming?',
  'Однажды я пошутила без предупреждения. Отдел выполнил.': 'I once made one without warning. The department carried it out.',
  'Мы правда перекрасили лифт. Нет, у меня ничего нет во рту.':
    "We really did repaint the lift. No, there's nothing in my mouth.",
  'Почему именно гвоздики?': 'Why carnations?',
  'Годятся и на юбилей, и на похороны. Это не шутка. Шутка будет в 16:15.':
    'They do for both anniversaries and funerals. That is not a joke. The joke is at 16:15.',
  'Одна стоит у меня на столе после каждого выезда. Кто ставит, не установлено.':
    'There is one on my desk after every call-out. Who puts it there has not been established.',
  'Шкала откликов': 'Scale of Responses',
  '~0: сотрудник ждёт продолжения.\n~1: сотрудник записывает.\n~2: выдох через нос (проверить, не насморк ли).\n~3: смех.\n~4: зарезервировано. Я оптимист.':
    '~0: employee waits for the rest.\n~1: employee takes it down.\n~2: breath through the nose (rule out a cold).\n~3: laughter.\n~4: reserved. I am an optimist.',
  '#Шутка № 212\nТекст: «Приходит каверна в бюро, а ей говорят: мы закрыты. Она отвечает: я тоже».\nОбстоятельства: планёрка. Объявлена за три секунды. Выждав, я перешла к пояснениям и достала указку. Указка зацепила шнур, экран свернулся, и за ним обнаружилась Воши с моей булочкой. Она сказала: «Меня здесь нет». Отдел смеялся четыре минуты, одному вызывали врача.\nВывод: шутка удачная, действует с задержкой. Повторила в четверг без Воши. Результат не воспроизвёлся. Ищу причину.':
    '#Joke No. 212\nText: "A cavern comes to the office and is told: we\'re closed. It replies: so am I."\nCircumstances: staff meeting. Three seconds\' notice given. After a pause I proceeded to the explanation and took out my pointer. The pointer caught the cord, the screen rolled up, and behind it was Voshy with my bun. She said, "I\'m not in." The department laughed for four minutes and one man needed the doctor.\nConclusion: a sound joke with delayed action. Repeated on Thursday without Voshy. Result not reproduced. Investigating.',
  '#Шутка № 506\nТекст: «Чем охотник отличается от скрепки? Скрепку под отчёт не выдают».\nОбстоятельства: март, коридор, Зизет. Отклик 0.\nДополнение. Июнь, каверна под мостом, вторые сутки. Нас двое, выхода не видно, у меня сломана дужка очков. Делим последнюю воду. Вдруг Зизет издаёт звук. Я решила, что ранение в лёгкое. Она сказала: «Потому что за нас расписываются. Значит, будут искать». И издала его ещё раз.\nЯ имела в виду не это. Засчитала. Нас нашли к утру.':
    '#Joke No. 506\nText: "What is the difference between a hunter and a paper clip? Nobody has to sign for a paper clip."\nCircumstances: March, corridor, Zyzeth. Response 0.\nAddendum. June, the cavern under the bridge, second day. Two of us, no exit in sight, one arm of my glasses broken. Sharing the last of the water. Suddenly Zyzeth makes a noise. I assumed a punctured lung. She said, "Because we were signed for. So they will come looking." And made it again.\nThat is not what I had meant. I counted it. We were found by morning.',
  '#Шутка № 1\nТекст не мой. Его каждое утро говорил Оскен из второй группы, выходя на вызов: «Если что, мой суп не ешьте». Все смеялись. Я была стажёром и сделала ему замечание о посторонних разговорах. Он извинился. На следующее утро вышел молча.\nСвязи между событиями комиссия не нашла. Я читала заключение одиннадцать раз, оно составлено грамотно.\nСуп стоял в холодильнике до осени. В отделе было очень тихо. Кто-то должен был принять обязанности. Способности в приказе не оговаривались.':
    '#Joke No. 1\nThe text is not mine. Osken of Group Two said it every morning on his way out to a call: "If anything happens, nobody eat my soup." Everyone laughed. I was a trainee, and I reprimanded him for irrelevant conversation. He apologised. Next morning he went out without a word.\nThe inquiry found no connection between the two events. I have read its report eleven times. It is competently drafted.\nThe soup stayed in the refrigerator until autumn. The department was very quiet. Somebody had to take over the duties. The order said nothing about aptitude.',
  '#Шутка № 900\nНе состоялась: я потеряла голос. В 11:40 сидела у себя. В 11:45 заметила, что машины не выезжают. Спустилась. Три группы стоят в гараже, в полном снаряжении, и смотрят на часы. Старший сказал: «Мы без этого не поедем. Пока вы шутите, все возвращаются. Девять лет, вы что, не считали?»\nЯ считала только отклики.\nНаписала на листке: «Шутка». Больше ничего не успела. Они сказали: «Ужасно, как всегда», — и поехали. Ставлю 4.':
    '#Joke No. 900\nDid not take place: I had lost my voice. At 11:40 I was at my desk. At 11:45 I noticed that no vans were leaving. Went down. Three groups were standing in the garage in full kit, looking at the clock. The senior man said, "We don\'t go without it. As long as you\'ve been joking, everybody\'s come back. Nine years. Haven\'t you been counting?"\nI had only been counting responses.\nI wrote "Joke" on a sheet of paper. I got no further. They said, "Dreadful, as usual," and drove off. I am entering a 4.',
  'Гладрин, заместитель. Для снятия напряжения сейчас прозвучит шутка. Вы уже напряглись? Подожду.':
    "Gladryn, deputy head. A joke will now be made to relieve the tension. Are you tense yet? I'll wait.",
  'Здравствуйте. Это не шутка, отвечать можно сразу.': 'Hello. That is not a joke, you may respond at once.',
  'Если что, мой суп не ешьте. Так положено говорить.': "If anything happens, nobody eat my soup. It's what one says.",
  'Гвоздики. Я проверяю на них новый материал. Две завяли, но это в пределах нормы.':
    'Carnations. I try out new material on them. Two have wilted, which is within tolerance.',
  'Булочки пропадают. Я стала покупать две. Воши выглядит здоровее.':
    'My buns go missing. I have started buying two. Voshy is looking healthier.',
  'Мне самой очень смешно. Каждый раз. Я просто не знаю, куда это на лице.':
    "I find them terribly funny myself. Every time. I just don't know where it goes on the face.",
  'Внимание, каламбур. У поезда хороший состав. Конец каламбура.': 'Attention, pun. The crew is well trained. End of pun.',
  'Подписывая, читайте. Не читая, хотя бы хмурьтесь.': 'Read before you sign. Failing that, at least frown.',
  'Мы однажды молчали четыре часа. Она победила: у меня зазвонил будильник на шутку.':
    'We once kept silent for four hours. She won: my joke alarm went off.',
  'О Зизет': 'About Zyzeth',
  'Он упал со стула, и все засмеялись. Без подготовки. Я запросила чертёж стула.':
    'He fell off a chair and everyone laughed. With no preparation. I have sent for the plans of the chair.',
  'О Пугригре': 'About Pugrigre',
  'Совещание объявляю открытым.': 'I declare this meeting open.',
  'Вам начислено.': 'You have been charged.',
  'А теперь соль шутки. Три, два...': 'And now the punch line. Three, two...',
  'Без доклада.': 'Unannounced.',
  'Не смешно. Я разбираюсь.': 'Not funny. I would know.',
  'Это... не шутка...': 'This is... not a joke...',
  'Розыгрыш. Можно смеяться.': 'A prank. You may laugh.',
  'Противник лежит. Засчитываю как отклик.': "They are rolling on the floor. I'm counting it.",
})
