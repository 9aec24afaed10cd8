// The English of farewell.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Provides the English for the siege machine's march on Baitre and the goodbyes that follow. The
// line about the core doubles as instruction: Zibek alone breaks the barrier, Grorax's ultimate
// takes the legs, and nimble hands reach the core, so those three roles must stay clear in
// translation. Other lines answer earlier ones. The doll strikes out "faulty", the word she used
// for the squad in arrival.en.ts, and Pugrigre's "eighty-seven" is the score he gave there, so
// changing either word in one dictionary breaks the echo in the other. The two short entries
// without a final stop, about the sofa and going home, are phrased as things said to Pugrigre.
addEnDict({
  'Пол вздрагивает. Потом ещё раз, ровнее. Так ходит тот, у кого много ног и одна цель.':
    'The floor shudders. Then again, more evenly. That is how something walks that has many legs and one purpose.',
  'Под замком проснулась машина! Триста лет спала! Говорит, её будили каждый день в полдень!':
    "There's a machine awake under the castle! Slept for three hundred years! It says somebody's been waking it every day at noon!",
  'Какая точная машина. Уважаю.': 'What a punctual machine. I respect that.',
  'Осадная машина из-под замка идёт на Байтре. Оба отряда встают у ворот, и каждый прикрывает другого.':
    'The siege machine from under the castle marches on Baitre. Both squads stand at the gate, each covering for the other.',
  'Ворота закрыты! Я снаружи! Кто закрыл ворота?!': "The gate's shut! I'm outside! Who shut the gate?!",
  'Какие размеры. Сколько пушек. Я не одета для такого счастья.':
    "The size of it. So many guns. I'm not dressed for such happiness.",
  'Опоздал! У них расписание, а я его соблюдал! Что тут... Ой. Большая.':
    "Sorry I'm late! They've got a timetable, and I was keeping to it! What have we... Oh. It's big.",
  'Где ты был?! Я тут всех спасла! Почти! Начала!': "Where have you been?! I've saved everyone here! Nearly! I made a start!",
  'Машину ведёт ядро. Барьер снимает только Зибек, ноги ломает абсолютная техника Гроракс, а ядро достанет тот, у кого ловкие руки.':
    "The machine is driven by its core. Only Zibek breaks the barrier, the legs fall to Grorax's ultimate, and the core is for whoever has nimble hands.",
  'Машина садится у ворот, вздыхает паром и засыпает. Во сне она улыбается заслонкой.':
    'The machine sits down by the gate, sighs steam and falls asleep. In its sleep its grille is smiling.',
  'Ядро само упало в карман. Чисто случайно. Горячее.': "The core fell into my pocket. By pure accident. It's hot.",
  'Кукла пересчитала промахи: каждый кто-то прикрыл. Слово «неисправен» из отчёта вычеркнуто. Все едут домой.':
    'The doll has counted the blunders again: every one was covered by somebody. The word "faulty" is struck from the report, and everyone goes home.',
  'Отчёт готов. Отряд Байтре: промахи, обмороки, один головастик. Вывод был окончательный: отряд неисправен.':
    'The report is finished. Squad of Baitre: misses, faints, one tadpole. The conclusion was final: the squad is faulty.',
  'Потом я заметила ошибку. Каждый раз, когда один падал, другой уже стоял там. Это не промах. Это... прикрытие.':
    "Then I noticed an error. Each time one of them fell, another was already standing there. That isn't a miss. It is... cover.",
  'Сто процентов у отряда, где никого не пришлось ловить. Я больше не уверена, что это лучше.':
    'A hundred per cent went to the squad where nobody had to be caught. I am no longer sure that this is better.',
  'Прошу не говорить Кайскин, что я расчувствовалась. У меня нет чего.':
    "Please don't tell Kaiskyn that I was moved. I have nothing to be moved with.",
  'Благодарю за совместные вмятины. Эту я не буду выпрямлять.':
    'Thank you for the dents we shared. I shall not have this one beaten out.',
  'Прогноз на вечер: тихо. Мне он тоже не нравится.': "Forecast for tonight: quiet. I don't like it either.",
  'Я не плачу! Это источник! Приезжайте, я вам должна! Всем!':
    "I'm not crying! It's the spring! Come back, I owe you money! All of you!",
  'Пугригре, диван твой': "Pugrigre, the sofa's yours",
  'Пугригре, иди домой': 'Pugrigre, go home',
  'Я на нём полежал. Мягко. Никто не упал рядом. Кому я буду говорить «восемьдесят семь»?':
    'I\'ve tried it. It\'s soft. Nobody fell down next to me. Who would I say "eighty-seven" to?',
  'Они без меня часа не продержатся. И я без них. Час и две минуты, я засекал.':
    "They wouldn't last an hour without me. Nor I without them. An hour and two minutes, I timed it.",
  'Но если вам понадобится кто-нибудь, кому чисто случайно везёт, пишите. Я приеду. На выходные.':
    "But if you ever need somebody who gets lucky by pure accident, write to me. I'll come. At weekends.",
})
