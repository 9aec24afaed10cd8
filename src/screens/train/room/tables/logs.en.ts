// The English of logs.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Инструктаж: 'The Briefing',
  'Это швабра. Хидрескан выдаёт её под расписку. Мягкой стороной вниз, пассажир.':
    'This is a mop. Hidreskan issues it against a signature. Soft end down, passenger.',
  'А слабость у пыли какая?': 'What is the dust weak to?',
  'Вода. Регулярность. Записано.': 'Water. Regularity. Noted.',
  'Хидрескан видел много первых смен. После этой хотя бы целы окна.':
    'Hidreskan has seen many first shifts. After this one the windows, at least, are whole.',
  'До и после': 'Before and After',
  'Стой, не вытирай! Я не сняла «до». Верни пятно, дубль два.':
    'Wait, don\'t wipe! I didn\'t get the "before". Put the stain back, take two.',
  'Оно было вот такое. Или левее.': 'It went like this. Or further left.',
  'Знаешь, у меня самой нет ни одного «до». Сплошное «после».':
    'You know, I haven\'t got a single "before" myself. It\'s all "after".',
  'У меня тоже. Сними нас сейчас. Потом это будет «до».': 'Nor have I. Take one of us now. Later it will be a "before".',
  'Двадцать первая ложка': 'The Twenty-First Spoon',
  'По описи двадцать. В ящике двадцать одна. Третий пересчёт. Тревожно.':
    'On the list, twenty. In the drawer, twenty-one. Third count. Worrying.',
  'Ошибки нет. Хидрескан купил одну на станции. В тот день, когда пассажиров стало больше.':
    'There is no mistake. Hidreskan bought one at the station. On the day there came to be more passengers.',
  'В тот день меня записали багажом.': 'That was the day I was entered as luggage.',
  'Багаж с ложкой. Исключительный случай. Записано.': 'Luggage with a spoon. An exceptional case. Noted.',
  'Стук под полом': 'The Knock under the Floor',
  'Внимание, по курсу ремонт. Этот стук едет с нами тридцать лет. Управимся за чашку.':
    'Attention, repairs ahead. That knock has ridden with us for thirty years. One cup and we are through.',
  'Готово. Там была гайка.': 'Done. It was a nut.',
  'Кадр первый: тишина. Кадр второй: три часа ночи, и весь экипаж сидит на кухне, коллега.':
    'Frame one: silence. Frame two: three in the morning and the whole crew is sitting in the kitchen, colleague.',
  'Поправка к маршруту. Гайку вернуть и ослабить как было.': 'Change of route. Put the nut back and loosen it the way it was.',
  'Диван в невесомости': 'The Weightless Sofa',
  'Кадр первый: диван ничего не весит. Кадр второй: он плывёт вверх по винтовой лестнице.':
    'Frame one: the sofa weighs nothing. Frame two: it floats up the spiral stairs.',
  'Как вы ловко! В ваши-то годы!': "You're so good at this! And at your age!",
  'Кадр третий: спина. Коллега, вы сейчас под диваном?': 'Frame three: my back. Colleague, are you under the sofa just now?',
  'Да. Снизу он тоже хороший.': 'Yes. It is a good one from below, too.',
  'Стол находок': 'Lost Property',
  'Этому зонту двести лет. За ним не придут. Выбросить?':
    'This umbrella is two hundred years old. Nobody is coming for it. Throw it out?',
  'Пассажирка сказала: «Я на минуту». Хидрескан не уточнил, на какую.':
    'The passenger said, "I\'ll only be a minute." Hidreskan did not ask which one.',
  'Её линия закрыта. Но рельсы целы. Теоретически.': 'Her line: closed. The rails: intact. In theory.',
  'Тогда я его просушу. Вдруг там дождь.': 'Then I will air it. It might be raining there.',
  'Чистый кофейник': 'The Clean Coffee Pot',
  'Экстренная остановка. Кофе сегодня мягкий, с нотой ореха. Кто мыл кофейник?':
    "Emergency stop. Today's coffee is mild, with a hint of hazelnut. Who washed the pot?",
  'Он вкусный! Квайник, его можно пить! Даже дважды!': "It's good! Quainyk, it's drinkable! Twice, even!",
  'Утрата. Невосполнимая. Записано.': 'A loss. Irreparable. Noted.',
  'Без паники. До прежнего вкуса четыреста чашек. Отправляемся.': 'No panic. Four hundred cups to the old flavour. All aboard.',
  'Худшая модель': 'The Worst Model',
  'Разбирала плёнки. Шестьсот кадров с Веклайт, и на всех только локоть.':
    'I was sorting my films. Six hundred shots of Veklaith, and every one is just an elbow.',
  'А здесь он целиком. Спит в архиве. И укрыт твоей курткой.':
    'He is all there in this one. Asleep in the archive. Under your jacket.',
  'Снимок без разрешения. Изъятие. В личное дело.': 'A picture without permission. Confiscation. For the personal file.',
  'Он поставил её на стол. В рамке! Это у него личное дело такое.':
    "He's put it on his desk. In a frame! That's what he calls a personal file.",
  'Кто кого спас': 'Who Rescued Whom',
  'Кадр первый: поезд падает в чёрную дыру. Кадр второй: я протягиваю трость.':
    'Frame one: the train is falling into a black hole. Frame two: I hold out my cane.',
  'Уточнение. Поезд шёл по расписанию, а на трости висел художник. Я притормозила.':
    'Correction. The train was on schedule, and there was an artist dangling from the cane. I slowed down.',
  'Я {нашёл|нашла} за батареей бортовой журнал того дня. Прочесть?':
    "I found that day's logbook behind the radiator. Shall I read it out?",
  'Положи обратно. Нам ещё далеко ехать, о чём-то надо разговаривать.':
    'Put it back. We have a long way to go, and we need something to talk about.',
  'Выходной проводника': "The Conductor's Day Off",
  'Всё вымыто, всё посчитано! Хидрескан, у тебя выходной. Первый в истории, я снимаю!':
    "Everything's washed, everything's counted! Hidreskan, you have a day off. The first in history, and I'm shooting it!",
  'Хидрескан сидит. Хидрескан смотрит в окно. Долго ещё?':
    'Hidreskan is sitting. Hidreskan is looking out of the window. Is there much more of it?',
  'Кажется, я {просыпал|просыпала} сахар. Случайно. Через два вагона.':
    'I seem to have spilled some sugar. By accident. Across two cars.',
  'Какое безобразие. Спасибо, пассажир.': 'What a disgrace. Thank you, passenger.',
  'Фон для последней серии': 'A Set for the Last Episode',
  'Не двигайте лампу, коллега. Я тридцать лет не мог нарисовать, куда герой возвращается в конце.':
    'Do not move the lamp, colleague. For thirty years I could not draw where the hero comes back to at the end.',
  'Тут носок на полу.': 'There is a sock on the floor.',
  'Именно. Я всё рисовал дворцы, и он не хотел входить.': 'Exactly. I kept drawing palaces, and he would not go in.',
  'Кадр предпоследний: дверь. Последний пока оставим. Мне у вас нравится.':
    'Last frame but one: a door. The last can wait. I like it here with you all.',
  'Обратный адрес': 'Return Address',
  'Письмо. Первое на этот адрес. «Поезд, второй этаж, {name}».':
    'A letter. The first to this address. "The train, upstairs, {name}."',
  'Внутри пусто. Только четыре подписи и отпечаток лапы.': 'There is nothing inside. Just four signatures and a paw print.',
  'Пробный рейс. Проверяли, доходит ли. Дошло за одну чашку.':
    'A trial run. We were checking that it gets there. It took one cup.',
  'Раз письма доходят, значит, здесь живут. Таковы правила. Гасите свет, пассажир, уже поздно.':
    'If letters arrive, somebody lives here. Those are the rules. Lights out, passenger, it is late.',
})
