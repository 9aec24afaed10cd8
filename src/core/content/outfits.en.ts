// The English of the outfits and their tiers.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Своя одежда': 'Own Clothes',
  'Новый вид в бою, в мире и в меню': 'A new look in battle, field and menus',
  'Новый вид, свои катсцены и картина': 'A new look, its own cutscenes and picture',
  'за 70-й уровень Rarorezo': 'at Rarorezo Level 70',
  'Киноварное затмение': 'Vermilion Eclipse',
  Доспех: 'Armour',
  'До поезда была дорога, которой нет в атласе. Квайник прошла её в этом доспехе, одна из всего отряда. На вопросы отвечает: «Это чашек триста отсюда. Не сворачиваем».':
    'Before the train there was a road that no atlas shows. Quainyk walked it in this armour, the only one of her company to reach its end. Ask, and she says: "That is three hundred cups from here. We are not turning off."',
  'Повелитель баков': 'Lord of the Bins',
  Регалии: 'Regalia',
  '{name} заглядывает в каждый бак на своём пути, и баки этого не забыли. Корона с ручкой, латы с рёбрами, мантия почти новая. Внутри сухо и на удивление просторно.':
    '{name} looks into every bin along the way, and the bins have not forgotten. A crown with a handle, ribbed plate, a mantle that is almost new. Dry inside, and surprisingly roomy.',
  'Версия номер сто': 'Version One Hundred',
  'Бальное платье': 'Ball gown',
  'В сотой версии своего прошлого Дашас была снежной принцессой и опоздала на бал. Доказательств нет, зато платье сидит как родное. «Стой! Дубль два, я ещё покружусь».':
    'In the hundredth version of her past, Dashas was a snow princess who missed the ball. There is no proof, but the gown fits like her own. "Hold it! Take two, I want another twirl."',
  'Осенняя опись': 'Autumn Inventory',
  'Халат учёного': "Scholar's robe",
  'Единственная вещь из дома, которой нет в архиве поезда. Надевается раз в год, когда желтеет гинкго. «Двор. Фонарь. Четыреста листьев. Один в чае. Записано».':
    'The one thing from home that is not in the train\'s archive. Worn once a year, when the ginkgo turns. "Courtyard. Lantern. Four hundred leaves. One in the tea. Noted."',
  'Слива в полнолуние': 'Plum at Full Moon',
  'Вечерний наряд': 'Evening dress',
  'Три локтя ночного шёлка, горсть лепестков, луна по вкусу. Ротодрам вышивала его всю зиму, пока настаивался один опыт. Опыт сбежал, платье удалось.':
    'Three ells of night silk, a handful of petals, moon to taste. Rotodram stitched it all winter while an experiment was steeping. The experiment ran off; the dress came out well.',
  'На бис': 'Encore',
  'Сценический образ': 'Stage costume',
  'Костюм для большого концерта «Грумвель». Заклёпки выточены в мастерской, подсветка питается от гитары. «Раз, два, раз-два-три! Кто стоит у колонки, тот доброволец».':
    'Made for Grumvel\'s big concert. The studs were turned in the workshop, and the lights run off the guitar. "One, two, one-two-three! Whoever stands by the speaker has volunteered."',
  'Невеста третьего акта': 'Bride of Act Three',
  'Оперный костюм': 'Opera costume',
  'Опера обрывается за такт до слова «да». Флихуси вынесла из театра партитуру и платье, а жениха оставила. «Медленнее... ещё медленнее... Пусть подождут».':
    'The opera breaks off one bar before "I do". Flyhusi carried the score and the gown out of the theatre and left the groom. "Slower... slower still... Let them wait."',
  'Первый выходной': 'First Day Off',
  'Летнее платье': 'Summer dress',
  'За шесть лет на станции у Фогор накопился один выходной. Море она на всякий случай купила заранее. «Простите, волна. Замок из песка запишите на меня».':
    'Six years on the station have earned Fogor one day off. She bought the sea beforehand, just in case. "Sorry, wave. Put the sandcastle on my bill."',
  'Ночной тариф': 'Night Rate',
  Домашнее: 'Loungewear',
  'Место у стены, лапша, девять часов до рассвета. В этой толстовке побиты все рекорды клуба. «Обновление: добавлены ушки. Сон удалён как неиспользуемый».':
    'A seat by the wall, noodles, nine hours until dawn. Every record of the club fell to this hoodie. "Update: added ears. Removed sleep as unused."',
  'Кукла с витрины': 'Doll in the Window',
  'Модная новинка': 'Latest fashion',
  'Одну из кукол Кайскин по ошибке выставили в бутике и переодели. За день её пытались купить одиннадцать раз. «Даю три слова. Бант. Оставить. Мне».':
    'One of Kaiskyn\'s dolls was put in a boutique window by mistake and dressed up. Eleven people tried to buy her in a day. "You get three words. Bow. Stays. Mine."',
  'Строго инкогнито': 'Strictly Incognito',
  'Городской стиль': 'Street style',
  'Так Габеску выходит за булочками, чтобы её никто не узнал. Весь город старательно не узнаёт. «Достопочтенный продавец, многоуважаемая очередь... С корицей».':
    'This is how Gabesku goes out for buns, so that nobody will know her. The whole city takes pains not to. "Most honourable shopkeeper, esteemed queue... Cinnamon."',
  'Парадный взрыв': 'Full-Dress Blast',
  'Мантия архимага': "Archmage's mantle",
  'Белую мантию выдают архимагам за сдержанность. Гроракс выдала её себе сама. Сажа с неё сходит, если стирать после каждого заклинания, то есть раз в день.':
    'The white mantle is awarded to archmages for restraint. Grorax awarded it to herself. The soot comes out if you wash it after every spell, which is once a day.',
  'Вечерний выгул': 'Evening Walkies',
  Прогулочное: 'Casual wear',
  'Подарок от Фогор: чтобы Лайдут видел в хозяине своего. Перетрайн носит его каждый вечер, от склада до окна и обратно. «Уши не мои. Тёплые».':
    'A present from Fogor, so that Laiduth will see his master as one of his own. Peretrain wears it every evening, from the stores to the window and back. "Not my ears. Warm."',
  'Коронация Мрака': "The Gloom's Coronation",
  Маскарад: 'Fancy dress',
  'Мантия из занавески, корона из шестерёнки, янтарь настоящий. Вуртаны шили всей бандой и почти не подрались. «Великий Мрак объявляет инавгурацыю! Печенье сдавать сюда».':
    'The mantle is a curtain and the crown a cogwheel, but the amber is real. The whole gang sewed it and hardly fought at all. "The Great Gloom declares a norguration! Hand in your biscuits here."',
})
