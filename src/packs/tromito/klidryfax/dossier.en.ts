// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Клидри (не при исполнении, то есть никогда)': 'Klidry (when off duty, that is, never)',
  'Звёздные рейнджеры, пост на Тромито': 'The Star Rangers, Tromito post',
  'Гарнизон на ледяной луне. Там все так разговаривают: ветер':
    "A garrison on an ice moon. Everyone talks like that there. It's the wind",
  'Звёздный рейнджер. Получила список из трёхсот ордеров и закрыла двести девяносто девять. Последний привёл её на фестиваль, где настоящую форму принимают за костюм, а лучемёт просят подержать.\nПри ней служат два гиноида, Первая и Вторая. Они лучше стреляют, мягче разговаривают и вычитывают её рапорты перед отправкой.':
    'A Star Ranger. She was issued a list of three hundred warrants and has served two hundred and ninety-nine. The last has brought her to a convention, where her uniform passes for a costume and people ask to hold the ray gun.\nTwo gynoids serve under her, First and Second. They shoot straighter, speak more gently, and proofread her reports.',
  'Вы не могли бы говорить потише?': 'Could you speak a little more quietly?',
  'Это и есть потише. Повторяю: ЭТО И ЕСТЬ.': 'This is more quietly. I repeat: THIS IS IT.',
  'Правда. Я один раз слышала погромче. У нас с тех пор новые стёкла.':
    'True. I heard the loud one once. We have new windows now.',
  'Что вы сделаете после последнего ареста?': 'What will you do after the last arrest?',
  'Поклонюсь. Потом... Следующий вопрос. Я сказала: следующий!': 'Take a bow. And then... Next question. I said next!',
  'Не волнуйтесь, дорогая. Я этого не допущу.': "Don't fret, darling. I shan't let it come to that.",
  'Табельное имущество': 'Issued Equipment',
  '~Лучемёт боевой. Выглядит как игрушка. Жалоба подана.\n~Наручники, одна пара. Внутри расписка, что они временно взяты.\n~Рупор. Не вскрывался за ненадобностью.\n~Плащ парадный, для того самого дня. Гладится по пятницам.':
    '~Ray gun, live. Looks like a toy. Complaint lodged.\n~Handcuffs, one pair. Box contains a receipt for their loan.\n~Megaphone. Never needed unwrapping.\n~Cape, dress, for the day itself. Ironed on Fridays.',
  '#Рапорт о прибытии\nДокладываю! Преследуя подозреваемую, проникла на возвышение и потребовала от присутствующих сохранять спокойствие. Потребовала ещё раз! Предъявила значок. Население подчинилось.\n~Первая: это была сцена. Шёл конкурс костюмов.\nМестные власти выдали мне документ о содействии.\n~Вторая: диплом за третье место. Жюри сочло, что у настоящих рейнджеров форма не такая.\nДокумент мною с негодованием отвергнут!\n~Первая: висит над койкой. Она спрашивала, ровно ли.':
    "#Report of Arrival\nReporting! In pursuit of the suspect I gained a raised position and ordered all present to remain calm. I ordered it again! I showed my badge. The public complied.\n~First: It was a stage. The costume contest was on.\nThe local authorities issued me a certificate of cooperation.\n~Second: Third prize. The judges felt that real rangers don't dress like that.\nI rejected the document with indignation!\n~First: It is over her bunk. She asked us if it was straight.",
  '#Рапорт о стрельбах\nДокладываю! На годовом зачёте поразила десять мишеней из десяти. Как всегда! Подчинённым указано брать пример.\n~Вторая: как всегда, мы стояли в кустах и стреляли одновременно с ней. Командиру не сообщать.\nДополнение. Рапорты я перечитываю. ПЕРЕЧИТЫВАЮ! Шесть лет! Приказываю выйти из кустов. Зачёт пересдан лично: четыре из десяти. Прошу понизить меня в звании, а подчинённых наградить за меткость.\n~Первая: в прошлом году было бы два. Она тренируется по ночам.\n~Вторая: из кустов мы вышли. Мы теперь за сараем.':
    '#Report on Marksmanship\nReporting! At the annual test I hit ten targets out of ten. As always! Subordinates were advised to take note.\n~Second: As always, we stood in the bushes and fired when she did. The commander is not to know.\nAddendum. I reread my reports. I REREAD THEM! Six years! You are ordered out of the bushes. Test retaken unassisted: four out of ten. I request demotion for myself and medals for my subordinates.\n~First: Last year it would have been two. She practises at night.\n~Second: We have left the bushes. We are behind the shed now.',
  '#Рапорт об утрате имущества\nШтаб приказал сдать гиноидов в переплавку как устаревших и получить новых. Докладываю: сдать не могу. Утеряны! Обе! При невыясненных обстоятельствах! Стоимость прошу удерживать из жалованья девятнадцать лет.\n~Первая: инспектор стоял в метре от нас. Она надела на нас абажуры.\nИнспектор спросил, что это за торшеры. Ответила: фамильные. Он спросил ещё раз. Я ЕЩЁ РАЗ ответила. Инспектор убыл.\n~Вторая: это её первая ложь за всю службу. Потом её тошнило.\n~Первая: исправлений нет. Абажуры мы оставили себе.':
    '#Report of Lost Equipment\nHeadquarters has ordered the gynoids handed in for scrap as obsolete, and new ones drawn. Reporting: unable to comply. They are lost! Both! In unexplained circumstances! Kindly dock the cost from my pay for nineteen years.\n~First: The inspector was a yard from us. She had put lampshades on our heads.\nThe inspector asked about the standard lamps. I replied: heirlooms. He asked again. I replied AGAIN. The inspector withdrew.\n~Second: It was the first lie of her career. Afterwards she was sick.\n~First: No corrections. We have kept the lampshades.',
  '#Рапорт о задержании\nДокладываю. В 03:10 на крыше павильона обнаружила подозреваемую. Подвернула лапу. Ногу. Уйти не могла. Я сказала «стоять» один раз.\nОна протянула руки. Кругом никого. Двести девяносто девять раз было так же: пустырь, дождь, щелчок, и домой. Я думала, мне не хватает оваций. Я стояла и думала, что завтра проснусь и некому будет сказать, что я опоздала.\nЗадержание не состоялось ввиду отсутствия публики. Пострадавшая доставлена к врачу. На закорках.\n~Первая: всё верно.\n~Вторая: мы хлопали. Тихо, из-за трубы.':
    '#Report of Arrest\nReporting. At 03:10 I found the suspect on the pavilion roof. She had turned her paw. Ankle. She could not run. I said "Freeze" once.\nShe held out her wrists. There was nobody about. It was like that two hundred and ninety-nine times: waste ground, rain, click, go home. I had thought it was applause I was missing. I stood there thinking that I would wake up tomorrow and there would be no one to tell me I was late.\nThe arrest did not take place, for lack of an audience. The casualty was conveyed to a doctor. By piggyback.\n~First: All correct.\n~Second: We clapped. Softly, from behind the chimney.',
  'Рейнджер Клидрифакс! Документы! Это бирка. ЭТО БИРКА! Ладно, проходите.':
    'Ranger Klidryfax! Papers! That is a luggage tag. THAT IS A LUGGAGE TAG! Very well, carry on.',
  'Доброе утро! Не слышу ответа. ДОБРОЕ УТРО!': 'Good morning! I heard no reply. GOOD MORNING!',
  'Разойтись! По одному! Ты и так {один|одна}? Молодец!': "Disperse! One at a time! There's only one of you? Well done!",
  'Отрабатываю поклон. В служебных целях! Перед зеркалом! Вопросы?':
    'I practise my bow. For operational reasons! In a mirror! Any questions?',
  '«Классный костюм, сами шили?» Его шило государство!': '"Great costume, did you make it yourself?" The government made it!',
  'Приказываю себя беречь. Повторять не буду. ...Береги.':
    'You are ordered to take care of yourself. I shall not repeat it. ...Take care.',
  'Проводник сказал мне «тс-с». Мне! И я подчинилась. Какая школа!':
    'The conductor said "shh" to me. To me! And I obeyed. What a professional!',
  'Страшно — командуй! Хоть собственным коленям! Они тоже любят ясность!':
    'When frightened, give orders! To your own knees if need be! They like to know where they stand!',
  'Наглая! Неуловимая! Опять без шарфа в такой ветер! Найду — арестую!':
    "Brazen! Slippery! Out in this wind with no scarf again! She's under arrest when I find her!",
  'Три слова, и все слушаются. Шёпотом! Требую объяснить, как!':
    'Three words and everyone obeys. At a mutter! I demand to know how!',
  'Руки вверх! У кого нет — что есть!': 'Hands up! If no hands, whatever you have!',
  'Первая, Вторая, вот этого! ВОТ ЭТОГО!': 'First, Second, that one! THAT ONE!',
  'Именем звёзд! Повторяю: ИМЕНЕМ ЗВЁЗД!': 'In the name of the stars! I repeat: OF THE STARS!',
  'Вы имеете право! Остальное потом!': 'You have the right! Details to follow!',
  'Нападение при исполнении!': 'Assaulting an officer!',
  'Лежать... это я себе...': "Stay down... that's to me...",
  'Отставить лежать!': 'Belay that lying down!',
  'Задержаны! Можно хлопать. МОЖНО!': 'Apprehended! You may clap. YOU MAY!',
})
