// The English of sky-bosses.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Чёрный олень': 'The Black Deer',
  'Рогом из тучи': 'Antler from a Cloud',
  'Внеплановый листопад': 'Unscheduled Leaf Fall',
  'Пустить побеги': 'Put Out Shoots',
  'Плоды наливаются': 'Ripening',
  'Олень склоняет рога: зреет гроза. Пробейте его или сбейте плоды!':
    'The deer lowers its antlers: a storm is ripening. Break it, or knock the fruit down!',
  Урожай: 'Harvest',
  'Мачта прислала его узнать, кто жжёт её сок. Спрашивает копытом.':
    'Sent by the mast to find out who is burning its sap. It asks with a hoof.',
  'Ветреная ветвь': 'Flighty Branch',
  'Весна в голову': 'Spring Fever',
  'Хлёсткий сквозняк': 'Whipping Draught',
  'От её пыльцы добрые люди ссорятся с соседями. Сосед обычно стоит рядом.':
    'Its pollen sets kind people against their neighbours. A neighbour is usually at hand.',
  'Колкая ветвь': 'Prickly Branch',
  'Листом наотмашь': 'Backhanded Leaf',
  'Последнее слово всегда за ней. На каждый удар отвечает своим.': 'It must have the last word. Every blow gets one in return.',
  'Цветущая ветвь': 'Blossoming Branch',
  'Нектар для оленя': 'Nectar for the Deer',
  'Цветёт для одного зрителя, и зритель от этого поправляется.': 'Blooms for an audience of one, who feels the better for it.',
  'Плодовая ветвь': 'Fruiting Branch',
  Падалица: 'Windfall',
  'Плоды сладкие, гремят внутри. К урожаю олень становится сильнее.':
    'The fruit is sweet and thunders inside. Come harvest, the deer grows stronger.',
  Адажио: 'Adagio',
  'Аллегро для троих': 'Allegro for Three',
  Тутти: 'Tutti',
  'Генеральная пауза': 'Grand Pause',
  'Флихуси опускает смычок: сейчас запоёт. Пробейте её раньше!': 'Flyhusi lowers her bow: now she will sing. Break her first!',
  'Партия марионетки': "The Puppet's Part",
  'Ведёт чужую партию за ниточку. Свою давно выучила и не любит.':
    "Leads other people's parts by a thread. Her own she learnt long ago, and dislikes.",
  'Мастер Глахо': 'Master Glaho',
  'Вызов к доске': 'Up to the Blackboard',
  'Первый ряд': 'The Front Row',
  'Общее замечание': 'A Word to the Whole Class',
  'Последний вопрос': 'One Last Question',
  'Глахо поднимает указку. Пробейте её, пока нет звонка!': 'Glaho raises her pointer. Break her before there is a bell!',
  'Прошу остаться': 'Kindly Stay Behind',
  Незачёт: 'Failed',
  'Восемьдесят лет ведёт последний урок. Звонок она сварила первым.':
    'Has been giving her last lesson for eighty years. The bell went into the cauldron first.',
  'Это последний меч': 'This Is the Last Sword',
  'Вся коллекция': 'The Whole Collection',
  'Два по цене трёх': 'Two for the Price of Three',
  Примерка: 'The Fitting',
  'Бигар примеряется ко всем мечам сразу! Пробейте его раньше.':
    'Bigar takes the measure of all his swords at once! Break him first.',
  'Полная витрина': 'A Full Shop Window',
  'Лейтенант звёздных войск. Арестует вежливо, а мечи достаёт по одному, чтобы успели похвалить.':
    'Lieutenant of the star troops. Arrests politely, and draws his swords one by one, so that each gets its compliment.',
  'Меч из коллекции': 'Sword from the Collection',
  'Показать заточку': 'Show the Edge',
  'Куплен вместо ужина. Знает об этом и старается.': 'Bought instead of dinner. It knows, and does its best.',
  'Теквенес в саду': 'Thequenes in the Garden',
  Прополка: 'Weeding',
  'Обещала городу сад на берегу. Берега всё нет, а рассада ждать не станет.':
    'She promised the city a garden ashore. There is still no shore, and seedlings will not wait.',
  'Теквенес в грозу': 'Thequenes in the Storm',
  'Теквенес выбрала, кого посадить. Пробейте её или сорвите лотосы!':
    'Thequenes has chosen whom to plant. Break her, or pick the lotuses!',
  'Полив сверху': 'Watering from Above',
  'Грозу она зовёт поливом. Город под ней зовёт зонтики.':
    'She calls a thunderstorm watering. The city beneath it calls for umbrellas.',
  'Теквенес без перерыва': 'Thequenes Without a Break',
  'Золотые рога': 'Golden Antlers',
  'Берег под ногами': 'The Shore Underfoot',
  'Ещё две грядки': 'Two More Beds',
  'Смерть она называет перерывом. Перерыва не было три тысячи лет.':
    'She calls death a break. She has not had one for three thousand years.',
})
