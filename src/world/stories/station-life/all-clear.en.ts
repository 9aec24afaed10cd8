// The English of all-clear.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Отбой: 'All Clear',
  'Орсел издалека': 'Orsel, from afar',
  'Эвакуация всё ещё идёт. Орсел просит помощи: у него кончаются коробки.':
    'The evacuation is still going on. Orsel asks for help: he is running out of boxes.',
  '{name}! Ты умеешь заканчивать! Подойди, пожалуйста. Только ничего не трогай.':
    "{name}! You know how to finish things! Come here, please. Only don't touch anything.",
  'Отбой: инструкция': 'All Clear: The Regulations',
  'Отбой вправе дать только дежурный. Но сначала надо пересчитать последние коробки.':
    'Only the duty officer may give the all-clear. But first the last boxes have to be counted.',
  'Мы эвакуируемся с того самого дня. Коробки кончились. Пришлось заказать новые.':
    "We've been evacuating ever since that day. The boxes ran out. We had to order new ones.",
  'Можно просто перестать.': 'You could just stop.',
  'Нельзя! Отбой даёт дежурный, который объявлял. Дежурного зовут, когда сочтены последние коробки.':
    "We can't! The all-clear is given by the officer who raised the alarm. And he is sent for when the last boxes have been counted.",
  'Сколько их?': 'How many are there?',
  'У каждого по одной. У Гракс, Панфа, Рило и Тумма. Пусть распишутся, что это конец.':
    'One each. Grax, Panfa, Rilo and Tumma. Let them sign that this is the end.',
  'Последняя? Точно? Тогда распишусь. Мы с ней через многое прошли. Через этот зал, в основном.':
    "The last? For certain? Then I'll sign. We've been through a lot together. This hall, mostly.",
  'Лёгкая, пахнет ванилью. Я решила, что это документы. Где подписать?':
    'Light, and it smells of vanilla. I took it for documents. Where do I sign?',
  'Я вызывал эту коробку каждый час. Молчит. Записал: «В порядке». Подписываю.':
    'I\'ve called this box every hour. No answer. I wrote down: "All right". Signed.',
  'Из неё крошки. Я мету, она сыплет. Подпишу что угодно, только уберите.':
    "It sheds crumbs. I sweep, it sheds. I'll sign anything, only take it away.",
  'Отбой: дежурный': 'All Clear: The Officer',
  'Дежурный ждёт на платформе поезд без номера. Про отбой ему никто не сказал.':
    'The duty officer is waiting on the platform for a train without a number. Nobody has told him about the all-clear.',
  'Если вы насчёт поезда, то я первый.': "If it's about the train, I was here first.",
  'Станция до сих пор эвакуируется.': 'The station is still evacuating.',
  'Как? Я же вышел!': 'What? But I left!',
  'Вы не сказали, что можно вернуться.': 'You never said that people could come back.',
  'Мне велели сказать «уходите». Второго слова на бумажке не было.':
    'They told me to say "leave". There was nothing else on the slip of paper.',
  'Он смотрит на чемодан. Потом на рельсы. Потом берёт чемодан.':
    'He looks at his suitcase. Then at the rails. Then he picks up the suitcase.',
  'Отбой: два слова': 'All Clear: Two Words',
  'Дежурный объявляет отбой. По всей станции открывают последние коробки.':
    'The officer gives the all-clear. All over the station the last boxes are opened.',
  'Я начал писать ещё в тот день. Вот: «Внимание. Отб». Дальше рука дрогнула.':
    'I began to write it that very day. Here: "Attention. All cl". Then my hand shook.',
  'Коснуться листа': 'Touch the paper',
  'Подержать лист': 'Hold the paper',
  'Строка дописывает себя, и голос станции читает её вслух, не дожидаясь дежурного.':
    'The line finishes itself, and the voice of the station reads it out without waiting for the officer.',
  'Внимание. Это не уч... Это не ужин. Это... Простите. Это отбой.':
    'Attention. This is no dr... This is no dinner. This is... Forgive me. This is the all-clear.',
  'Голос станции': 'Voice of the station',
  'Отбой. Спасибо, что вышли. Спасибо, что вернулись.': 'All clear. Thank you for leaving. Thank you for coming back.',
  'Тихо. Потом по всей станции разом открывают последние коробки.':
    'Silence. Then, all over the station at once, the last boxes are opened.',
  'В каждой торт. Никто не помнит, как его упаковывал.': 'In each there is a cake. Nobody remembers packing it.',
  'А поезд без номера?': 'And the train without a number?',
  'Подождёт. Он привык.': "It can wait. It's used to that.",
})
