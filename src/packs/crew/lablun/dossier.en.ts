// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'В титрах «Хитайхай»: «и другие»': 'In the credits of "Khitaikhai": "and others"',
  'Город со студией на четвёртом этаже, без лифта': 'A town with a studio on the fourth floor, and no lift',
  'Художник старого мультсериала «Хитайхай»: сорок семь серий нарисованы, сорок восьмая обещана. С тех пор как на его трости поселилась чёрная дыра, распоряжается тяжестью всех предметов, кроме прожитых лет.\nВсякое событие видит раскадровкой, всякого встречного зовёт коллегой. Слова «старый» при нём лучше не произносить: отзывается спина.':
    'Animator of the old series "Khitaikhai": forty-seven episodes drawn, the forty-eighth promised. Since a black hole settled on his cane he has commanded the weight of everything but his years.\nHe sees every event as a storyboard and calls everybody "colleague". Avoid the word "old" in his hearing: his back answers to it.',
  'Чем кончится «Хитайхай»?': 'How does "Khitaikhai" end?',
  'Надписью «Конец», коллега. Она давно готова и очень мне удалась. Остались сущие пустяки: двадцать минут перед ней.':
    'With the words "The End", colleague. They have been ready for ages and are some of my best work. A mere trifle remains: the twenty minutes in front of them.',
  'Вариантов надписи: шестьдесят один.': 'Versions of the lettering: sixty-one.',
  'Чем вы кормите чёрную дыру?': 'What do you feed the black hole on?',
  'Неудачными эскизами. Боюсь, она у меня полновата.': "Failed sketches. I'm afraid she is getting rather stout.",
  'И моими ложками. Четырнадцать штук.': 'And my spoons. Fourteen of them.',
  'Из пособия для начинающих': 'From a Primer for Beginners',
  '~Перед прыжком герой приседает. Перед признанием тоже.\n~Злодея рисуйте с утра, пока вы на него похожи.\n~Тот, кто шагнул с обрыва, не падает, пока не посмотрит вниз. Это не шутка, коллеги, это метод.':
    '~Before a leap the hero crouches. Before a confession, likewise.\n~Draw the villain first thing in the morning, while you resemble him.\n~Whoever steps off a cliff does not fall until he looks down. This is not a gag, colleagues. It is a method.',
  'Кадр первый: студия, ночь, молодой человек с шевелюрой. Да, это я, не перебивайте. Ему нужна для сорок седьмой серии очень чёрная точка.\nКадр второй: он кладёт тушь слой за слоем. Недостаточно. Ещё. К рассвету точка так черна, что к ней подползает ластик.\nКадр третий: следом ползут стол, шкаф и четвёртый этаж. Молодой человек хватает директорскую трость и тычет в точку со словами «а ну, фу».\nКадр четвёртый: звёзды. Она послушалась, коллега. Но не сразу.':
    'Frame one: a studio, night, a young man with a head of hair. Yes, it is I, don\'t interrupt. For episode forty-seven he needs a very black dot.\nFrame two: he lays on ink, coat after coat. Not enough. More. By dawn the dot is so black that the eraser starts creeping towards it.\nFrame three: so do the desk, the cupboard and the fourth floor. The young man seizes the director\'s cane and prods the dot, saying "Down, girl."\nFrame four: stars. She obeyed, colleague. Only not at once.',
  'Кадр первый: пустота, в пустоте я. Третьи сутки. Я уже попрощался со всеми, включая бухгалтерию.\nКадр второй: на меня несётся поезд без тормозов. В окне барышня с совершенно белым лицом.\nКадр третий, героический: я простираю трость, и состав замирает. Так я рассказываю тридцать лет.\nА вот вырезанный кадр, коллега. Я ничего не простирал. Я махал, чтобы меня подобрали, и ревел в голос. Дыра сама испугалась. Так что спасла меня, конечно, Квайник. Но спор ей полезен.':
    'Frame one: the void, and in it, me. Day three. I have said goodbye to everybody, Accounts included.\nFrame two: a train with no brakes is bearing down on me. At the window, a young lady with a perfectly white face.\nFrame three, heroic: I stretch forth my cane and the train stands still. So I have told it for thirty years.\nAnd here is the frame that was cut, colleague. I stretched forth nothing. I was waving for a lift and howling. The hole simply took fright. So of course it was Quainyk who rescued me. But the argument does her good.',
  'Кадр первый: захолустная станция, буфет. Буфетчик, седой детина, замечает у меня на манжете тушь, а на салфетке знакомый профиль.\nКадр второй: он садится. Ему было девять, когда герой начал падать с неба и пошли титры. «Я каждую субботу включал, — говорит. — Он ведь так и падает?»\nКадр третий: я готовлю извинения.\nКадр четвёртый: «Вы не торопитесь. Меня жизнь как ни швыряла, я всё думал: ничего, он вон тоже летит, и пока цел». За чай с меня всё-таки взяли.':
    'Frame one: a station in the back of beyond, the buffet. The barman, a great grey slab of a man, spots the ink on my cuff and a familiar profile on my napkin.\nFrame two: he sits down. He was nine when the hero began to fall out of the sky and the credits rolled. "I tuned in every Saturday," he says. "He\'s still falling, isn\'t he?"\nFrame three: I prepare my apologies.\nFrame four: "Don\'t you hurry. However life threw me about, I always thought: never mind, he\'s up there too, and he\'s all right so far." I was still charged for the tea.',
  'Кадр первый: женщина за соседним столом. Она раскрашивала мои рисунки и никогда не залезала за контур. В тот вечер она сказала: «Закончишь серию — приходи ужинать».\nКадр второй: я отвечаю: «Мне осталась одна точка».\nКадры с третьего по десятитысячный вам известны.\nДорогу домой Квайник нашла ещё двенадцать лет назад. Я сказал, что неловко являться без серии. Видите ли, коллега, пока я не дорисовал, ужин просто стынет. А если приеду, он может оказаться убран.':
    'Frame one: the woman at the next desk. She coloured my drawings and never once went over the line. That evening she said, "When you\'ve finished the episode, come to supper."\nFrame two: I answer, "I have only one dot to go."\nFrames three to ten thousand you know.\nQuainyk found the way home twelve years ago. I said it would be awkward to turn up without the episode. You see, colleague, so long as I haven\'t finished, supper is merely getting cold. If I go, I may find it has been cleared away.',
  'Кадр первый: после Мабрески я не сплю. Четырнадцать лет просить ещё одно завтра — каково, а? Я очень сердился на эту женщину, пока не сосчитал свои.\nКадр второй: кладу на стол чистый лист и зову вас. Одно ваше прикосновение, и серия готова.\nКадр третий: вы смотрите на лист, прячете руки за спину и спрашиваете, не поточить ли мне карандаш.\nКадр четвёртый: герой всё ещё падает. Но внизу, коллега, я нарисовал стог. Это первый новый рисунок за тридцать лет.':
    'Frame one: since Mabreska I cannot sleep. Fourteen years of asking for one more tomorrow, imagine! I was very cross with that woman until I counted my own.\nFrame two: I lay a clean sheet on the desk and send for you. One touch of yours and the episode is done.\nFrame three: you look at the sheet, put your hands behind your back and ask whether I should like my pencil sharpened.\nFrame four: the hero is still falling. But underneath him, colleague, I have drawn a haystack. It is my first new drawing in thirty years.',
  'Лаблун, художник. Какое у вас удобное лицо, коллега: четыре линии, и готово.':
    "Lablun, animator. What a convenient face you have, colleague: four lines and it's done.",
  'Кадр первый: входите вы. Дальше можно не рисовать, уже хорошо.':
    "Frame one: you come in. No need to draw the rest, it's good already.",
  'Уходите в закат, коллега, он у меня как раз высох.': 'Do walk off into the sunset, colleague. It has just dried.',
  'Рисую человечков на уголках расписания. Если быстро листать, Хидрескан танцует.':
    'I draw little figures on the corners of the timetable. Flick through it and Hidreskan dances.',
  'Мне уступили место. Юноша лет шестидесяти! Ох. Вот, пожалуйста, спина услышала.':
    'Somebody gave up his seat to me. A stripling of sixty! Oof. There, now my back has heard.',
  'Я забыл, какого цвета у неё глаза. Я ведь отвечал только за контур.':
    'I have forgotten the colour of her eyes. I only ever did the outlines, you see.',
  'Двадцать четыре окна в секунду, и картинка оживает. Я сразу понял, что мы коллеги.':
    'Twenty-four windows a second, and the picture comes alive. I knew at once that we were in the same trade.',
  'Не знаете, как перейти от плохого к хорошему? Рисуйте промежуточные. Их всегда больше, чем хочется.':
    "Can't see how to get from a bad frame to a good one? Draw the in-betweens. There are always more than one would like.",
  'Она останавливает мгновения, я заставляю их бегать. Внучки у меня нет, но эскиз, по-моему, вышел точный.':
    'She stops moments and I make them run about. I have no granddaughter, but I think this is a very close sketch.',
  'О Дашас': 'About Dashas',
  'Я пью её кофе тридцать лет. Вернее, подношу ко рту, а трость стоит рядом.':
    'I have been taking her coffee for thirty years. That is, I raise the cup, and the cane is close by.',
  'О Квайник': 'About Quainyk',
  'Общий план. Злодеи, прошу левее.': 'Wide shot. Villains a little to the left, please.',
  'Это мы дадим замедленно.': "We'll have this in slow motion.",
  'Кадр последний: всё сходится в точку!': 'Last frame: everything comes down to a dot!',
  'Стоп-кадр, коллеги.': 'Hold that frame, colleagues.',
  'Этого не было в раскадровке!': "That wasn't in the storyboard!",
  'Продолжение... следует...': 'To be... continued...',
  'В предыдущей серии я лежал.': 'Previously, I was lying down.',
  'Титры. Меня можно мелко.': 'Roll credits. Small type will do for me.',
})
