// Relic sets, their pieces and what is told of them.
import { addEnDict } from '../record.ts'

addEnDict({
  'Страж пустого трона': 'Warden of the Empty Throne',
  'Шлем с казённой улыбкой': 'Helm with an Official Smile',
  'Обручье верности': 'Armlet of Loyalty',
  'Кираса со звёздами за выслугу': 'Breastplate with Service Stars',
  'Поножи без шага назад': 'Greaves That Never Step Back',
  'Под маской можно было зевать. За это её и любили все караулы.':
    'Behind the mask one could yawn. That is why every guard loved it.',
  'Красный камень темнеет, когда его хозяин врёт. Камень почти чёрный.':
    'The red stone darkens when its owner lies. It is almost black.',
  'Звёзды давали за каждый год у трона. На троне в эти годы не сидел никто.':
    'One star for each year beside the throne. In those years nobody sat on it.',
  'Пятиться в них нельзя. Поворачиваться и уходить можно.': "You can't back away in them. Turning round and leaving is allowed.",
})

addEnDict({
  'Гостья на минуту': 'Guest for a Minute',
  'Шпилька, забытая в передней': 'Hairpin Left in the Hall',
  'Наруч с узлом на память': 'Bracer with a Reminder Knot',
  'Плащ, который не сняли': 'Cloak Never Taken Off',
  'Сапоги у порога': 'Boots by the Doorstep',
  'За ней обещали вернуться. Цветы на ней до сих пор не завяли.':
    'Somebody promised to come back for it. Its flowers have not wilted yet.',
  'Узел завязан на память. О чём, никто не помнит.': 'The knot was tied as a reminder. Of what, nobody remembers.',
  'Хозяйка зашла спросить дорогу, перевязала троих и ушла, не допив чай.':
    'She came in to ask the way, bandaged three people and left her tea half drunk.',
  'Стоят носками к двери. Так быстрее прийти на помощь.': 'They stand with their toes to the door. Help arrives sooner that way.',
})

addEnDict({
  'Сторож бахчи': 'Melon-Patch Watchman',
  'Шляпа от солнца и ворон': 'Hat against Sun and Crows',
  'Перчатки для меткой косточки': 'Gloves for a Well-Aimed Pip',
  'Накидка с высоким воротом': 'High-Collared Cape',
  'Сапоги с одной шпорой': 'Boots with One Spur',
  'Колосок за лентой он меняет каждое утро. Это весь его парад.':
    'He changes the ear of grain in the ribbon every morning. That is his whole parade.',
  'Пальцы открыты: косточку надо чувствовать.': 'The fingers are bare: one has to feel the pip.',
  'Ворот поднят от ветра и от разговоров.': 'The collar is up against the wind and against conversation.',
  'Вторую шпору он отдал лошади, чтобы было честно.': 'The other spur he gave to the horse, to be fair.',
})

addEnDict({
  'Боец без соперника': 'Fighter without an Opponent',
  'Шлем с солнцем': 'Headguard with a Sun',
  'Перчатки последнего раунда': 'Last-Round Gloves',
  'Нагрудник под аплодисменты': 'Chest Guard for Applause',
  'Боксёрки на счёт восемь': 'Boots for the Count of Eight',
  'Солнце нарисовано и изнутри. С пола его видно лучше.':
    'The sun is painted on the inside as well. One sees it better from the floor.',
  'Соперник не пришёл. Перчатки ждут его зашнурованными.': 'The opponent never came. The gloves are waiting for him, laced.',
  'Зал хлопал вежливо и недолго: в зале был один уборщик.':
    'The audience clapped politely and briefly. The audience was the cleaner.',
  'На девять они встают сами.': 'At nine they get up by themselves.',
})

addEnDict({
  'Мастер на двух работах': 'Craftsman with Two Jobs',
  'Очки от искр и начальства': 'Goggles against Sparks and Bosses',
  'Наруч с ручным огоньком': 'Bracer with a Tame Flame',
  'Фартук в двадцать ожогов': 'Apron with Twenty Burns',
  'Медный наколенник': 'Copper Knee Guard',
  'Днём в них плавят, ночью спят.': 'By day he smelts in them, by night he sleeps in them.',
  'Огонёк ест немного: щепку утром и похвалу вечером.': 'The flame eats little: a chip in the morning, praise in the evening.',
  'Двадцать первый ожог не поместился, пришлось стать мастером.':
    'There was no room for the twenty-first burn, so he had to become a master.',
  'Второе колено кузнец бережёт для предложения.': 'The other knee he is saving for a proposal.',
})

addEnDict({
  'Ряженый медведь': 'Bear in Costume',
  'Капюшон с клыками': 'Hood with Fangs',
  'Рукавица-лапа': 'Paw Mitten',
  'Накидка с чужого плеча': 'Cape off a Bigger Shoulder',
  'Унты до весны': 'Fur Boots until Spring',
  'На Праздник Солнца зиму пугали медведем. Праздник всё завтра, капюшон всё наготове.':
    'At the Feast of the Sun winter was scared off with a bear. The feast is always tomorrow, the hood always ready.',
  'Когти костяные, мозоли настоящие.': 'The claws are bone, the calluses are real.',
  'Медведь одолжил её на вечер и очень просил вернуть.': 'The bear lent it for one evening and did ask to have it back.',
  'Разнашивались четырнадцать лет одной и той же зимой.': 'Broken in for fourteen years by one and the same winter.',
})

addEnDict({
  'Первый ряд «Грумвель»': "Grumvel's Front Row",
  'Очки от световых пушек': 'Goggles against Stage Lights',
  'Браслет за вход': 'Entry Bracelet',
  'Куртка громче песни': 'Jacket Louder than the Song',
  'Платформы для прыжков': 'Platforms for Jumping',
  'Сквозь них виден только припев.': 'Through them only the chorus can be seen.',
  'Не снимается с самого концерта. Хозяин и не пробовал.': 'It has not come off since the concert. The owner never tried.',
  'Молния на спине застёгивается громом.': 'The lightning on the back does up with thunder.',
  'Подошва толще, чтобы достать до сцены хотя бы звуком.': 'The soles are thick, to reach the stage at least with noise.',
})

addEnDict({
  'Почтальон верхнего ветра': 'Postman of the High Wind',
  'Шлем с крыльями на вырост': 'Helm with Wings to Grow Into',
  'Наруч в перо и чешую': 'Bracer of Feather and Scale',
  'Мантия с почтовым знаком': 'Mantle with a Postal Badge',
  'Гетры для короткого разбега': 'Gaiters for a Short Run-Up',
  'Крылья машут, когда адрес написан с ошибкой.': 'The wings flap when there is a mistake in the address.',
  'Перо для скорости, чешуя для собак.': 'Feathers for speed, scales for dogs.',
  'Знак даёт право стучать в любую дверь. В небе дверей мало.':
    'The badge gives the right to knock at any door. There are few doors in the sky.',
  'Разбег два шага. Третий уже авиапочта.': 'Two steps of run-up. The third is air mail.',
})

addEnDict({
  'Соискатель Зомат': 'Zomat Applicant',
  'Обод громких мыслей': 'Headband for Loud Thoughts',
  'Перчатка с подсказками': 'Glove with Crib Notes',
  'Халат без единого пятна': 'Coat without a Single Stain',
  'Сапоги для чистых опытов': 'Boots for Clean Experiments',
  'Мысли слышны соседям. Соседи уже пишут диссертацию.': 'The neighbours hear the thoughts. They are already writing a thesis.',
  'Экзамен принимала Кайскин. Подсказки ей понравились больше ответа.':
    'Kaiskyn held the exam. She liked the crib notes better than the answer.',
  'В общество принимают тех, у кого пятна есть.': 'The society takes those who have stains.',
  'Грязные опыты в них тоже ставили, но записывали отдельно.': 'Dirty experiments were done in them as well, and filed apart.',
})

addEnDict({
  'Гость с чёрного хода': 'Guest by the Back Door',
  'Полумаска с крестиком': 'Half Mask with a Cross',
  'Перчатки без отпечатков': 'Gloves without Prints',
  'Мантия с рваным уходом': 'Mantle with a Torn Exit',
  'Каблуки на цыпочках': 'Heels on Tiptoe',
  'Крестиком помечено, где лицо. Чтобы не искать.': 'The cross marks where the face is. It saves looking for it.',
  'Оставляют вместо отпечатков расписку.': 'In place of prints they leave a receipt.',
  'Половина подола до сих пор прищемлена дверью музея.': 'Half of the hem is still caught in a museum door.',
  'Стучат только там, где никого нет дома.': 'They click only where nobody is at home.',
})

addEnDict({
  'Собиратель с обочины': 'Roadside Collector',
  'Каска с фильтром от скуки': 'Helmet with a Boredom Filter',
  'Сканер чужих карманов': "Scanner for Other People's Pockets",
  'Пончо поверх парадного': 'Poncho over the Sunday Best',
  'Поножи с плавниками': 'Greaves with Fins',
  'Красная лампа горит, если вокруг слишком спокойно.': 'The red lamp lights up when things are too quiet.',
  'Находит мелочь, ключи и угрызения совести.': 'It finds small change, keys and pangs of conscience.',
  'Вдруг по дороге попадётся праздник.': 'In case a feast turns up on the way.',
  'Моря на обочине нет. Собиратель надеется.': 'There is no sea by the roadside. The collector has hopes.',
})

addEnDict({
  'Станция ночной смены': 'Night-Shift Station',
  'атака и скорость': 'ATK and SPD',
  'Атака +12%, скорость +5%.': 'ATK +12%, SPD +5%.',
  'Сфера с дежурным огнём': 'Sphere with a Duty Light',
  'Шнур от колокольчика смены': 'Cord of the Shift Bell',
  'Розовый маяк горит, пока кто-нибудь на станции не спит. Он горит всегда.':
    'The pink beacon burns while anybody on the station is awake. It always burns.',
  'Дёрнешь, и придёт сменщик. Дёргать некому: сменщик держит другой конец.':
    'Pull it and your relief comes. Nobody can: the relief is holding the other end.',
})

addEnDict({
  'Живой Зеквекс': 'Living Zequex',
  'HP, а быстрым ход раньше': 'HP; the fast act sooner',
  'Макс. HP +12%. При скорости от 120 первый ход наступает на 40% раньше.':
    'Max HP +12%. With SPD of 120 or more the first turn comes 40% sooner.',
  'Сфера с зелёным берегом': 'Sphere with a Green Shore',
  'Швартов с ракушками': 'Mooring Rope with Shells',
  'Остров дышит. На вдохе прибавляется пляж.': 'The island breathes. With each breath in there is more beach.',
  'Зеквекс привязали, чтобы не уплыл. Он взял верёвку с собой.':
    'Zequex was tied up so as not to float away. It took the rope along.',
})

addEnDict({
  'Вечерний Боклил': 'Evening Boklil',
  'крит, абс. и бонус-атаки': 'CRIT, Ultimates, follow-ups',
  'Шанс крита +8%. При шансе крита от 50% урон абсолютной техники и бонус-атак +15%.':
    'CRIT Rate +8%. With CRIT Rate of 50% or more, Ultimate and follow-up DMG +15%.',
  'Сфера с окнами последнего поезда': "Sphere with the Last Train's Windows",
  'Шнур от занавески купе': 'Curtain Cord of a Compartment',
  'В одном окне всё время кто-то машет. Помашите в ответ, это невежливо иначе.':
    'In one window somebody keeps waving. Wave back, anything else is rude.',
  'Закат закрывают на ночь, чтобы не выцвел.': 'The sunset is drawn shut at night, so that it does not fade.',
})
