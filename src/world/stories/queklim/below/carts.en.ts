// The English of carts.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Передохни, будь {добр|добра}. Что переведено, то переведено. Остальное не убежит: оно на рельсах.':
    "Do take a rest. What's set is set. The others won't run off, they're on rails.",
  'Заходи к восьми, если будешь рядом. Посидим, послушаем рельсы. Оружие можно с собой.':
    "Drop by around eight, if you're passing. We'll sit and listen to the rails. Weapons welcome.",
  'Не хочешь ли одеться потеплее и не умирать? Вот и славно. Это был приказ.':
    'Would you care to wrap up warm and not die? Lovely. That was an order.',
  'Спорила с Вегикс, что солнце выдумали. Опять должна. Никогда не платила с таким удовольствием.':
    "I bet Vegyx that the sun was made up. So I owe her again. I've never enjoyed paying so much.",
  'Сопротивляться больше нечему, так что Калвосс смазывает стрелки. По вторникам, с пирогом. Приходи.':
    "There's nothing left to resist, so Kalvoss greases the points. Tuesdays, with cake. Do come.",
  'Экзамен мастера: стрелки': "The Master's Exam: The Points",
  'Двенадцать лет назад смена ушла вниз и не вернулась. Сибе просит помочь перевести стрелки на случай, если она вернётся.':
    'Twelve years ago a shift went down and never came back. Sibe asks for help in setting the points, in case it does.',
  'Не заглянешь ли ко мне на сортировку? Ничего особенного: девять стрелок, вагонетки, по-домашнему.':
    "Won't you step into my shunting yard? Nothing grand. Nine sets of points, a few carts, just ourselves.",
  'Двенадцать лет назад ночная смена ушла в дальний штрек. Стрелки перевели за ними, на спуск. Так и стоят.':
    'Twelve years ago the night shift went into the far drift. The points were set behind them, for going down. They still are.',
  'А смена?': 'And the shift?',
  'Задерживается.': 'Running late.',
  'Если они поедут назад, то упрутся в тупик. После такой дороги. Неловко выйдет.':
    "If they ride back now, they'll run into a dead end. After coming all that way. It would be so awkward.",
  Переведём: "We'll set them",
  'Почему не сама?': 'Why not do it yourself?',
  'Пробовала. Берусь за рычаг, и рука не идёт. С винтовкой идёт, а тут нет.':
    "I've tried. I take hold of the lever and my hand won't move. It's fine with a rifle. Just not here.",
  'Тогда рычаги твои, а я буду говорить, что куда. Подходи, как допьёшь. Ах да, я же не налила.':
    "Then you take the levers and I'll say what goes where. Come over when you've finished your tea. Oh. I never poured it.",
  'Экзамен мастера: первый билет': "The Master's Exam: Paper One",
  'Три стрелки переведены. Сибе знает все правила наизусть и не говорит откуда.':
    "Three points are set. Sibe knows every rule by heart and doesn't say how.",
  'Вопрос первый. Куда идёт вагонетка? Ответ: куда повёрнуто, а не куда хотелось. Прошу к рычагу.':
    'Question one. Where does a cart go? Answer: where the points say, not where you hoped. The lever, if you would.',
  'Вопрос второй. Как обращаться с грузом? Как с гостем: проводить до самого места.':
    'Question two. How is a load to be treated? Like a guest: see it all the way to its seat.',
  'Вопрос третий. Зачем нужен упор? Чтобы было где остановиться и подумать.':
    'Question three. What is a buffer for? It gives one somewhere to stop and think.',
  'Третья стрелка встаёт на место. Сибе стоит прямо, руки по швам.':
    'The third set of points drops into place. Sibe is standing very straight, arms at her sides.',
  'Кто задаёт вопросы?': "Who's asking the questions?",
  'Никто. Привычка. На сегодня довольно: больше билета в день не положено. Жду тебя на другой день. «Завтра» мы тут не говорим.':
    'Nobody. A habit. That will do for today: one paper a day is the rule. I\'ll expect you the day after this one. We don\'t say "tomorrow" here.',
  'Приятно, что тебе не терпится. Но смазке надо постоять ночь. Приходи на другой день, будет второй билет.':
    "How nice that you're keen. But the grease has to stand overnight. Come back another day for paper two.",
  'Экзамен мастера: второй билет': "The Master's Exam: Paper Two",
  'Разъезды свободны. Сибе рассказывает, что с той сменой ушёл мастер, который наутро должен был принять у неё экзамен.':
    'The loops are clear. Sibe tells how the master who was to examine her next morning went down with that shift.',
  'Билет второй, разъезды. Что делать на развилке? Выбрать. Стоять на ней запрещается.':
    'Paper two, passing loops. What does one do at a fork? Choose. Standing on it is forbidden.',
  'Кто проезжает первым? Гружёный. А из двух гружёных тот, кто дольше ждал.':
    'Who goes first? The loaded cart. And of two loaded carts, the one that has waited longer.',
  'Если прямого пути нет? Тут он всегда стучал ключом по рельсу и говорил: «Думай, Сибе».':
    'And if there is no straight way? This is where he always rapped the rail with his spanner and said, "Think, Sibe".',
  'Он ушёл с той сменой.': 'He went down with that shift.',
  'Мастер пути. Утром должен был принять у меня экзамен. Я всю ночь учила и просила: хоть бы отложили.':
    'The track master. He was to examine me in the morning. I was up all night revising and wishing they would put it off.',
  'Это не из-за тебя': "It wasn't your doing",
  Отложили: 'They did',
  'Знаю. Но спасибо, что вслух. Самой себе неудобно.': "I know. But thank you for saying it aloud. One doesn't like to, oneself.",
  'Да. С тех пор я ничего не прошу. Только приглашаю.': "Yes. I haven't wished for anything since. I only invite.",
  'Последнему билету положен свой день. А в этот я, с твоего позволения, буду волноваться.':
    "The last paper gets a day of its own. This one, if you'll excuse me, I shall spend being nervous.",
  'Экзамен мастера: третий билет': "The Master's Exam: Paper Three",
  'Сибе сама переводит последнюю стрелку и отправляет вниз вагонетку с фонарём. Место для подписи мастера она оставляет пустым.':
    "Sibe sets the last points herself and sends a cart down with a lantern. She leaves the space for the master's signature blank.",
  'Билет третий: подача состава людям. Сколько вагонеток подают? На одну больше, чем нужно.':
    'Paper three: sending a train for the men. How many carts are sent? One more than is needed.',
  'Что выгружают? Всё. Люди поедут усталые, им надо вытянуть ноги.':
    "What is unloaded first? Everything. They'll be tired, and they'll want to stretch their legs.",
  'Последний вопрос. Сколько состав ждёт внизу? В учебнике ответа нет. Ставь, я пока подумаю.':
    "Last question. How long does the train wait at the bottom? The book doesn't say. You set it up while I think.",
  'Остаётся один рычаг, выходной. {name} отходит на шаг и убирает руки за спину.':
    'One lever is left, the one that opens the line. {name} takes a step back and keeps both hands out of it.',
  'Сибе долго вытирает ладонь о пальто.': 'Sibe wipes her palm on her coat for a long time.',
  'Вагонетка с фонарём и чайником уходит вниз. Слышно, как она проходит стрелки: все девять, без запинки.':
    'A cart with a lantern and a kettle in it rolls away downhill. They hear it take the points, all nine, without a stumble.',
  'Сколько нужно. Вот ответ. Состав ждёт сколько нужно.':
    "As long as it takes. That's the answer. The train waits as long as it takes.",
  'Сдано. Расписаться?': 'Passed. Shall I sign?',
  'Вот здесь, свидетелем. А нижнюю строчку оставь, пожалуйста. Он не любит, когда за него.':
    "Here, as witness. Leave the bottom line, please. He doesn't like people signing for him.",
})
