// The English of platform.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пять дронов': 'Five Drones',
  'В зоне снабжения полно Вома. После боя приходит Квайник с кофейником и показывает дорогу к поезду.':
    'The Supply Zone is full of Voma. After the fight Quainyk turns up with a coffee pot and points the way to the train.',
  'Их тут больше, чем ящиков!': 'There are more of them than crates!',
  'Ящиков сорок. Записано.': 'Forty crates. Noted.',
  'Квайник, мы нашли груз без адреса! Зовут {name}.': "Quainyk, we've found cargo without an address! This is {name}.",
  'Тогда несите ровно. И глотните: поможет или запомнится.':
    "Then carry it level. And have a sip: it helps, or you'll remember it.",
  'Запомнится.': "I'll remember it.",
  'До платформы полчашки ходу, только света там нет: рычаг у дальней стены. А я к поезду, он не любит, когда при нём стреляют.':
    "It's half a cup to the platform, but there's no light: the lever is at the far wall. I'm off to the train, he hates shooting.",
  'Подать питание на платформу': 'Power the platform',
  'Половина рычага': 'Half a Lever',
  'Рычаг платформы опущен наполовину. {name} опускает вторую половину.':
    "The platform's lever is halfway down. {name} lowers the other half.",
  'Рычаг опущен до середины. Под ним записка: «Ушёл на перерыв, доделаю».':
    'The lever is halfway down. Under it, a note: "On my break, will finish".',
  'Перерыв окончен.': "Break's over.",
  'Собрать мост к платформе: пройти по всем светлым плитам': 'Build the bridge to the platform: step on every pale slab',
  'Платформа без номера': 'The Unnumbered Platform',
  'Кайскин требует вернуть экспонат, с неба падает зверь, {name} встаёт у него на пути.':
    'Kaiskyn wants her exhibit back, a beast falls from the sky, and {name} stands in its way.',
  'Даю шесть слов. Это мой экспонат. Положите на место.': 'Six words. My exhibit. Put it back. Now.',
  'Экспонат пришёл сам!': 'The exhibit walked here!',
  'Ходит. Впервые с весны мне не скучно.': "It walks. First time since spring that I'm not bored.",
  'Даю одно слово. Бегите.': 'One word. Run.',
  'Место у окна': 'A Window Seat',
  'Зверь упал, {name} падает следом. Трость Лаблун усыпляет Бамос, Квайник предлагает место в поезде.':
    "The beast is down, and {name} falls next. Lablun's cane puts Bamos to sleep, Quainyk offers a seat on the train.",
  'Тише, коллега, он задремал. У вас в груди живёт Бамос, и моя трость его укачала. А спина, увы, не спит.':
    'Hush, colleague, it has dozed off. Bamos is living in your chest, and my cane has rocked it to sleep. My back, alas, is wide awake.',
  'Он всё доделывает.': 'It finishes everything.',
  'Да, и криво. А на его свет приходят вот такие звери. Кадр третий: вы учитесь доделывать раньше него. Это долгий кадр.':
    'Yes, and badly. And beasts like that one come for its light. Frame three: you learn to finish things before it does. That is a long frame.',
  'Расписка. Носильщик «Гробракс», одна штука. Содержимое шумит. Претензий нет.':
    'Receipt. Porter "Grobrax", one piece. Contents noisy. No claims.',
  'Второй сосуд обижен. Мой офис наверху. Зайдите. Если доживёте.':
    'The second vessel is sulking. My office is upstairs. Drop in. If you live.',
  'Ну, садись. У окна свободно, отходим через чашку.': "Well, take a seat. There's one by the window, and we leave in one cup.",
  Еду: "I'm coming",
  'А куда?': 'Where to?',
  'До конца линии. Сама ни разу не доезжала.': "To the end of the line. I've never made it there myself.",
  'Сесть на поезд': 'Board the train',
})
