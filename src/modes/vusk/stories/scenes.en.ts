// The English of scenes.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'На все бои этапа даётся общий запас циклов: первый цикл боя длиннее, следующие короче. Звёзды дают за оставшиеся циклы и за то, что пал не больше чем один герой. Проигранный бой циклов не тратит, его можно повторить. Заработанные звёзды остаются.':
    "All battles of a stage share one supply of cycles; a battle's first cycle is longer than the rest. Stars are given for the cycles left and for losing no more than one hero. A lost battle spends no cycles and can be fought again. Stars once earned are yours to keep.",

  'Отражения в вагоне-салоне отстают на полсекунды. Хидрескан трёт стекло всё быстрее, чтобы догнать своё.':
    'Reflections in the parlour car run half a second late. Hidreskan rubs the glass faster and faster to catch up with his.',
  'Хидрескан трёт окно. Хидрескан в окне тоже трёт, но начинает позже.':
    'Hidreskan is rubbing a window. The Hidreskan in the window is rubbing too, but he starts later.',
  'Пассажир видит? Он отстаёт! Хидрескан прибавляет, и он прибавляет. Потом.':
    'Does the passenger see? He falls behind! Hidreskan speeds up, and he speeds up. Afterwards.',
  'Стеклу щекотно': 'It tickles the glass',
  'Давно это с ним?': 'How long has it done this?',
  'Поступила жалоба? Хидрескан приносит стеклу извинения и переходит на мягкую тряпочку.':
    'There has been a complaint? Hidreskan offers the glass his apologies and changes to the soft cloth.',
  'С утра. Сначала на четверть секунды. Хидрескан нажал посильнее, и стало на половину.':
    'Since morning. First it was a quarter of a second. Hidreskan pressed harder, and now it is a half.',
  'Окна чистые, Хидрескан ручается. Значит, опаздывает что-то другое. Пусть пассажир поищет, а Хидрескан последит, кто моргнёт первым.':
    'The windows are clean, Hidreskan vouches for it. So it is something else that runs late. Let the passenger look for it. Hidreskan will watch who blinks first.',
  'Хидрескан не моргает. Тот, в окне, тоже не моргает. Но Хидрескан начал раньше!':
    "Hidreskan isn't blinking. The one in the window isn't blinking either. But Hidreskan began earlier!",

  'В окна сегодня не смотрю. Веду по чашкам.': "I'm not looking out of any windows today. I'm driving by the cups.",
  'Что там, в окнах?': "What's in the windows?",
  'А чашки не врут?': 'And the cups tell the truth?',
  'Чашки либо полные, либо пустые. А окна показывают перрон, которого тридцать лет как нет.':
    "A cup is full or it's empty. The windows are showing a platform that's been gone these thirty years.",
  'Перрон. Станции той тридцать лет как нет, а перрон стоит.':
    "A platform. The station's been gone these thirty years, and there's its platform.",
  'И девчонка на нём. С флажком. Машет.': 'And a girl on it. With a flag. Waving.',
  'Тянет этим из угла за чемоданами. Хочешь, сходи. Я туда полчашки в обход.':
    "It's drifting over from the corner behind the suitcases. Go, if you like. I take the long way round, half a cup.",

  'Лаблун рисует. Когда {name} подходит, он накрывает лист рукавом.':
    'Lablun is drawing. As {name} comes closer, he covers the sheet with his sleeve.',
  'Кадр первый: я поднимаю чашку. Кадр второй: отражение думает. Какая пауза, коллега! Я такую тридцать лет ищу.':
    "Frame one: I raise my cup. Frame two: my reflection thinks it over. What a pause, colleague! I've been after one like that for thirty years.",
  'Что на рисунке?': 'What are you drawing?',
  'Массовка, коллега, просто массовка. Вы лучше загляните за чемоданы. Там свет лежит не по правилам.':
    'Extras, colleague, merely extras. Have a look behind the suitcases instead. The light there breaks every rule of composition.',

  'За чемоданами пусто. Проходит полсекунды.': 'There is nothing behind the suitcases. Half a second goes by.',
  'За чемоданами стоит зеркало.': 'Behind the suitcases stands a mirror.',

  'Хидрескан его уже протёр. С той стороны тоже протёрли. Кругами, очень вежливо.':
    'Hidreskan has wiped it already. So has somebody on the other side. In circles, very politely.',
  'Билета у зеркала нет. Но оно опоздало на посадку, и Хидрескан его пожалел.':
    'The mirror has no ticket. But it was late for boarding, and Hidreskan took pity on it.',
  'Нашлось, значит. Увидишь девчонку с флажком, помаши ей. У меня тогда руки были заняты.':
    'So it turned up. If you see a girl with a flag, give her a wave. I had my hands full that day.',
  'Кадр третий: коллега подходит к зеркалу. Четвёртый не нарисован. Идите же, мне самому интересно!':
    "Frame three: my colleague walks up to the mirror. Frame four isn't drawn. Do go on, I want to know myself!",

  'Отражение уступает дорогу, и {name} входит в Делот. Там хранят взгляды, которые люди бросают на перрон, уезжая.':
    'The reflection makes way, and {name} enters Delot, where they keep the looks that people throw back at a platform.',
  'В зеркале {name} стоит спиной. Оборачивается, кивает и отходит в сторону, чтобы можно было пройти.':
    'In the mirror {name} is facing the other way, then turns, nods, and steps aside to let you through.',
  'Я только что приш{ёл|ла}': "I've only just come in",
  'До свидания': 'Goodbye',
  'Потому и прощаюсь сразу. Потом обычно не успевают.':
    'That is why I say it at once. Later on, people tend to run out of time for it.',
  'Спасибо. Обычно мне отвечают «Кто здесь?».': 'Thank you. The usual answer is "Who\'s there?"',
  'Это Делот. Поезд трогается, человек оглядывается. Человек уехал, а взгляд остался на перроне. Мы подбираем.':
    'This is Delot. A train pulls out, somebody looks back. They leave, and the look stays on the platform. We pick it up.',
  'В темноте лестницей стоят огни. В каждом чей-то перрон. В самом нижнем кто-то бежит к вагону.':
    "Lights climb through the dark like stairs, each with somebody's platform in it. In the lowest one a man runs for a train.",
  'За ним гонятся.': "He's being chased.",
  'Да. Он вскочил, двери закрылись. Догнали тех, кто бежал следом, или нет, он так и не узнал. И смотрит до сих пор.':
    'Yes. He jumped on, the doors closed. Whether the ones behind him were caught, he never learned. He is looking still.',
  'Я досмотрю': "I'll see it through",
  'Я умею только битой': 'All I have is a bat',
  'Битой тоже можно досмотреть.': 'One can see things through with a bat.',
  'Хотя бы один огонь. Их много, а у меня только глаза.': 'Just one light. There are many of them, and all I have is eyes.',
  'Зеркало останется у вас. Вот теперь здравствуй.': 'The mirror will stay with you. And now, hello.',

  'Войти в Делот': 'Enter Delot',
  'Лавка Делот': "Delot's shop",
  'Отойти от зеркала': 'Step away from the mirror',

  'Опоздавшее отражение: досмотрено': 'The Late Reflection: Seen Through',
  'Один огонь погас: бой в нём кончился. Посланник просит, чтобы с ней наконец поздоровались.':
    'One light has gone out: the fight in it is over. The Messenger would like somebody to say hello to her at last.',
  'До свидания. Огонь погас. Значит, досмотрен.': 'Goodbye. The light has gone out. So it has been seen through.',
  'А те, кто бежал следом?': 'And the ones behind him?',
  'Добежали. Теперь это точно.': 'They made it. That is certain now.',
  'Там есть девочка с флажком?': 'Is there a girl with a flag?',
  'Куда делся взгляд?': 'Where did the look go?',
  'Вернулся к хозяину. Он посмотрит в окно и вдруг перестанет торопиться. Они все так делают.':
    'Back to its owner. He will glance out of a window and suddenly stop hurrying. They all do.',
  'Не у всех есть что вернуть. Одна девочка машет флажком, а на неё никто не оглянулся.':
    'Not every light has something to give back. There is a girl who waves a flag, and nobody ever looked back at her.',
  'Есть. Она машет, а на неё никто не оглянулся. Мне там нечего было подобрать. Я просто стою рядом.':
    'There is. She waves, and nobody ever looked back at her. I found nothing there to pick up. I just stand next to her.',
  'Расскажи обо мне своим. Один меня рисует, одна обходит, один трёт. И никто не поздоровался.':
    'Tell your people about me. One of them draws me, one walks around me, one rubs me. Not one has said hello.',
  'Мне пора начинать. Здравствуй.': 'It is time for me to begin. Hello.',

  'Опоздавшее отражение: массовка': 'The Late Reflection: Extras',
  'Посланник двадцать лет стояла у Лаблун на заднем плане. Рядом с ней нашлась та, на кого не оглянулась Квайник.':
    "For twenty years the Messenger has stood in the background of Lablun's drawings, beside the girl whom Quainyk never looked back at.",
  'Белый капюшон? Маска? Коллега, вы рылись в моей папке?': 'A white hood? A mask? Colleague, have you been through my folder?',
  'Он убирает рукав. На листе вокзал и толпа. В глубине стоит девушка в белом капюшоне и смотрит на поезд.':
    'He moves his sleeve. On the sheet is a station and a crowd. At the back stands a young woman in a white hood, watching the train.',
  'Двадцать лет рисую её в массовке. Ни разу не моргнула, ни разу не попросила реплику. Я думал, что сам её сочинил.':
    "Twenty years I've been drawing her as an extra. Never blinked once, never asked for a line. I thought I'd made her up.",
  'Она просила поздороваться': 'She wants somebody to say hello',
  'А кто рядом, с флажком?': "Who's that next to her, with the flag?",
  'Кадр первый: старик кланяется зеркалу. Кадр второй: пауза. Кадр третий: ему кланяются в ответ. Спина того стоит.':
    'Frame one: an old man bows to a mirror. Frame two: a pause. Frame three: it bows back. Worth every twinge of my spine.',
  'Рядом с ней девочка с флажком.': "There's a girl with a flag next to her.",
  'Эта? Сигнальщица. Со станции, где я спас Квайник.': 'That one? The signal girl. From the station where I rescued Quainyk.',
  'Где я его спасла. За трость.': 'Where I rescued him. By the cane.',
  'Квайник берёт лист. Смотрит. Потом смотрит ещё полсекунды.':
    'Quainyk takes the sheet. She looks. Then she looks for another half a second.',
  'Она нам зелёный дала. Я не оглянулась, руки были заняты.': "She gave us the green. I didn't look back. I had my hands full.",
  'Лаблун не спорит. Впервые за тридцать лет.': "Lablun doesn't argue. It is the first time in thirty years.",
  'Хидрескан больше не трёт. Хидрескан кланяется и ждёт полсекунды. Всегда кланяются в ответ!':
    'Hidreskan has stopped rubbing. Hidreskan bows and waits half a second. They always bow back!',
})
