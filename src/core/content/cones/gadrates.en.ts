// The English of gadrates.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Чудо на разлив': 'Miracle on Tap',
  'Уже закончилось': 'Just Sold Out',
  'Лечение +#1%, макс. HP +#2%. Вылеченный союзник получает сопр. эффектам +#3% на 2 хода.':
    'Healing +#1%, Max HP +#2%. A healed ally gains Effect RES +#3% for 2 turns.',
  'Вода из источника лечит всё, кроме долгов Зибек.\nЕё слёзы в составе указаны мелким почерком.':
    "The spring's water cures everything but Zibek's debts.\nHer tears are listed among the ingredients, in small writing.",
  'Сад под крышкой': 'A Garden under the Lid',
  'Не открывать самим': 'Let Him Open It',
  'Лечение +#1%. После абсолютной техники скорость союзников +#2 на 1 ход. Атака даёт #3 энергии за каждого задетого врага, но не больше чем за #4.':
    "Healing +#1%. After the Ultimate allies' SPD is +#2 for 1 turn. An attack gives #3 Energy for each enemy hit, for #4 of them at most.",
  'Кваврол поливает гроб по средам. Изнутри говорят спасибо.\nЗаказчик всё ещё не пришёл.':
    'Quavrol waters the coffin on Wednesdays. Somebody inside says thank you.\nWhoever ordered it has still not come.',
  'Д-дверь открыта': 'The D-Door Is Open',
  'К-кто там': 'W-Who Is There',
  'Макс. HP +#1%. После абсолютной техники союзника самый раненый лечится на #2% макс. HP. Он и вылеченные Кусайт: атака +#3%, до #4 раз, на #5 хода.':
    "Max HP +#1%. After an ally's Ultimate the most wounded ally heals by #2% of Max HP. They, and those whom Kusaith heals: ATK +#3%, up to #4 times, for #5 turns.",
  'Кусайт боялась темноты за дверью. Темнота боялась судью.\nВпустили обеих, дали чаю.':
    'Kusaith was afraid of the dark behind the door. The dark was afraid of the judge.\nBoth were let in and given tea.',
  'Пруд помнит всё': 'The Pond Remembers',
  'Рецепт повторить': 'Repeat as Prescribed',
  'Лечение +#1%, восстановление энергии +#2%. Раз за ход героя атака союзника бьёт врага ещё на #3% от силы лечения.':
    "Healing +#1%, Energy Regen +#2%. Once per turn of the hero an ally's attack strikes the enemy for another #3% of the healing's strength.",
  'Жираган бросила в пруд жемчужину и прошение об отставке.\nЖемчужина утонула. Прошение вернулось с резолюцией «нет».':
    'Zhiragan threw a pearl and her resignation into the pond.\nThe pearl sank. The resignation came back marked "no".',
  'Кубок двух масок': 'Cup of Two Masks',
  'За смешных': 'To the Funny Ones',
  'Лечение +#1%. Навык или абсолютная техника на одного союзника повышают его урон Глайклор на #2% на #3 хода.':
    "Healing +#1%. A Skill or Ultimate on a single ally raises that ally's Glaiklor DMG by #2% for #3 turns.",
  'Одна маска пьёт, другая платит. Кто из них смеётся, видно по счёту.\nКайскин поставила кубок на полку «Почти забавно».':
    'One mask drinks, the other pays. The bill shows which one is laughing.\nKaiskyn put the cup on the shelf "Almost amusing".',
  'Палата на двоих': 'A Ward for Two',
  'Укольчик маленький': 'Just a Little Prick',
  'Макс. HP +#1%. Навык даёт всем союзникам #2 энергии.': 'Max HP +#1%. The Skill gives all allies #2 Energy.',
  'Вайхо лечила, Бигрот держала за руку. Руку робота.\nРобот сказал, что ему не страшно.':
    "Vaiho treated, Bigroth held a hand. The robot's.\nThe robot said that he was not afraid.",
  'Ночной портье не спит': 'The Night Porter Is Up',
  'Обувь слева': 'Shoes on the Left',
  'Лечение +#1%. Период. урон героя +#2%.': "Healing +#1%. The hero's DoT DMG +#2%.",
  '«Добро пожаловать! Чудовища справа, завтрак в семь».\nТрегегли произнесла это с закрытыми глазами и не ошиблась дверью.':
    '"Welcome! Monsters on the right, breakfast at seven."\nTregegli said it with her eyes closed and got the door right.',
  'Кружка до шести': 'A Mug until Six',
  'Приём, тёплая': 'Warm, Over',
  'Макс. HP +#1%. После обычной атаки или навыка союзники лечатся на #2% макс. HP.':
    'Max HP +#1%. After a Basic Attack or Skill allies heal by #2% of Max HP.',
  'Лампа в палатке Байфам видна за три сугроба.\nПосле шести она тоже видна, но делает вид, что нет.':
    "The lamp in Baifam's tent can be seen three snowdrifts away.\nAfter six it can still be seen, but pretends that it can't.",
  'Сказка на две койки': 'A Story for Two Beds',
  'Уже не больно': "It Doesn't Hurt Now",
  'Восстановление энергии +#1%. Лечение абсолютной техникой +#2%.': 'Energy Regen +#1%. Healing by the Ultimate +#2%.',
  'Врач рассказал сказку, больной заснул, врач дослушал сам.\nЦветы на тумбочке от соседней кровати.':
    'The doctor told a story, the patient fell asleep, and the doctor listened to the end.\nThe flowers on the table are from the next bed.',
  'Лепестки на доверии': 'Petals on Trust',
  'Товар нежный': 'Fragile Goods',
  'Сопр. эффектам +#1%. Лечение растёт на #2% от сопр. эффектам, не больше чем на #3%.':
    'Effect RES +#1%. Healing grows by #2% of Effect RES, by #3% at most.',
  'Кваврол отдал букет и ушёл, не назвав цену.\nВернулся за сдачей.':
    'Quavrol handed over the bouquet and left without naming a price.\nHe came back for the change.',
  'Две ромашки к утру': 'Two Daisies by Morning',
  'Вставать рано': 'Early to Rise',
  'Лечение +#1%. Союзники с HP не меньше #2% наносят на #3% больше урона.':
    'Healing +#1%. Allies at #2% HP or more deal #3% more DMG.',
  'Первая проснулась от солнца, вторая от первой.': 'The first was woken by the sun, the second by the first.',
  'Поле на всех': 'A Field for Everyone',
  'Десятый съели': 'The Tenth Was Eaten',
  'Макс. HP +#1%, лечение +#2%.': 'Max HP +#1%, Healing +#2%.',
  'Поле посеяли на всех. Пришли все, и хватило.': 'The field was sown for everybody. Everybody came, and there was enough.',
  'Апельсин со льдом': 'Orange on the Rocks',
  'Сдачи не надо': 'Keep the Change',
  'Макс. HP +#1%. После обычной атаки герой лечится на #2% макс. HP и ещё на #3 HP.':
    'Max HP +#1%. After a Basic Attack the hero heals by #2% of Max HP plus #3 HP.',
  'Бармен угостил и велел не торопиться: битва закрывается позже бара.':
    'This one was on the barman. No hurry, he said: the battle closes later than the bar.',
  'Змей над пожаром': 'Kite above the Fire',
  'Держи верёвку': 'Hold the String',
  'Лечение +#3%. После навыка урон следующего союзника +#1% на #2 хода.':
    "Healing +#3%. After a Skill the next ally's DMG is +#1% for #2 turns.",
  'Внизу горит ярмарка, вверху спокойно. Кто держит верёвку, сверху не видно.\nТайпло клянётся, что не она.':
    "Below, the fair is burning; up here it is calm. From up here nobody can see who holds the string.\nTaiplo swears that it isn't her.",
  'Урожай в окне': 'Harvest in the Window',
  'Заходите с мешком': 'Bring a Sack',
  'Лечение навыком и абсолютной техникой +#1%.': 'Healing by Skill and Ultimate +#1%.',
  'За окном поле, на окне ценник «бесплатно».\nОчередь стоит и не верит.':
    'Outside the window, a field; in the window, a price tag: "free".\nThere is a queue, and it doesn\'t believe a word of it.',
})
