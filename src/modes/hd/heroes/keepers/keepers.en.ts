// What the guards and healers do, in English.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Трикешал встаёт': 'Trikeshal gets up',
  'Жираган не даёт пасть': 'Zhiragan forbids it',

  // dashas
  'Союзник в кадре: на 9 с щит в 19% макс. HP Дашас и ещё 30. Если HP у него не меньше 30%, врагов в радиусе 160 он на 3 с отвлекает на себя.':
    "An ally is in the picture: for 9 s a shield of 19% of Dashas's max HP and 30 more. With no less than 30% HP, the ally draws all foes within 160 for 3 s.",
  'Стоп, не моргать! Первый враг на линии 300 получает снежок и застывает на 2 с, соседи в радиусе 64 на 1 с.':
    "Hold it, don't blink! The first foe on a line of 300 gets a snowball and stands still for 2 s, its neighbours within 64 for 1 s.",
  'Кто бьёт по щиту от Дашас, ловит ледяную стрелу на 100% атаки. За 3 с не больше двух дублей.':
    'Whoever hits a shield from Dashas catches an ice arrow for 100% ATK. No more than two takes in 3 s.',
  'Вспышка в радиусе 180: 375% атаки. С базовым шансом 50% враг остаётся на снимке, замороженный на 1,5 с.':
    'A flash within 180: 375% ATK. With a base chance of 50% a foe stays in the photo, frozen for 1.5 s.',
  'Щит навыка держится 12 с и вполсилы накрывает турели и базу в радиусе 200.':
    "The skill's shield lasts 12 s and covers the turrets and the base within 200 at half strength.",
  'Вспышка замораживает с базовым шансом 65%, и замороженные получают на 20% больше урона.':
    'The flash freezes with a base chance of 65%, and the frozen take 20% more DMG.',
  'Раз в 20 с самый раненый союзник в радиусе 400 получает на 9 с щит в 8% макс. HP Дашас.':
    "Every 20 s the most wounded ally within 400 gets a shield for 9 s, worth 8% of Dashas's max HP.",
  'Все под щитами от Дашас каждые 3 с восстанавливают 4% макс. HP.':
    'Everybody under a shield from Dashas regains, every 3 s, 4% of max HP.',
  // trikeshal
  'Холодное ко лбу: 320% атаки, и с базовым шансом 65% враг замерзает на 2 с.':
    'Something cold for the forehead: 320% ATK, and with a base chance of 65% the foe freezes for 2 s.',
  'Закаляемся все в радиусе 220: щит в 6% макс. HP Трикешал и ещё 30 на 9 с. Дышим носом.':
    "Everybody within 220 toughens up: a shield of 6% of Trikeshal's max HP and 30 more for 9 s. Breathe through the nose.",
  'Раз за волну Трикешал встаёт после смертельного удара с 50% HP. Полежать можно потом.':
    'Once a wave Trikeshal gets up from a deadly blow with 50% HP. Bed rest can wait.',
  'Шапки застегнули? В радиусе 300 щит в 15% макс. HP Трикешал и ещё 60 на 9 с, а врагов в радиусе 200 стена на 3 с зовёт к себе.':
    "Hats buttoned? Within 300, a shield of 15% of Trikeshal's max HP and 60 more for 9 s, and the wall calls foes within 200 over for 3 s.",
  'Враги вдвое охотнее выбирают целью Трикешал, и пусть лучше так.':
    'Foes are twice as keen to pick Trikeshal as their target, and better him than you.',
  'Каждая единица брони греет ещё на 2,45 урона атаки.': 'Every point of armour keeps another 2.45 ATK warm.',
  'Замёрзший от навыка враг на 5 с замедлен на 20%: оттаивать надо постепенно.':
    'For 5 s a foe frozen by the skill is slowed by 20%: one should thaw gradually.',
  'Трикешал встаёт дважды за волну, и каждый раз с полными HP и энергией.':
    'Trikeshal gets up twice a wave, each time with full HP and Energy.',
  // nemok
  'Матрица простояла 12 с: в радиусе 320 Немок приняла на себя 65% урона союзников, а их шанс крита вырос на 12%.':
    'The matrix stood for 12 s: within 320 Nemok took upon herself 65% of the DMG meant for allies, and their CRIT Rate rose by 12%.',
  'Немок уже ждала у турели или базы, до 600 отсюда. Матрица пришла следом и простояла 6 с.':
    'Nemok had already been waiting by a turret or the base, up to 600 from here. The matrix followed and stood for 6 s.',
  'Союзники в радиусе 400 получили на 18% меньше урона. Оставшись с половиной HP, Немок потратила заряд и вернула 90% потерянного; новый пришёл с волной или абсолютной техникой.':
    'Allies within 400 took 18% less DMG. Left with half her HP, Nemok spent a charge and got back 90% of what she had lost; the next one came with a wave or an ultimate.',
  'Вы уже проиграли: 15% макс. HP Немок стали ударом в радиусе 240, а ещё 5% вылечили турели и базу в радиусе 400.':
    "You had already lost: 15% of Nemok's max HP became a blow within 240, and another 5% healed the turrets and the base within 400.",
  'Абсолютная техника вылечила турели и базу втрое сильнее.': 'The ultimate healed the turrets and the base three times as much.',
  'Первое оглушение под Матрицей прошло мимо Немок, как и собиралось.':
    'The first stun under the matrix missed Nemok, as it had intended to.',
  'Раз за волну турель или база не пала, а осталась с 30% HP: Матрица ещё стояла.':
    "Once a wave a turret or the base didn't fall but was left with 30% HP: the matrix was still standing.",
  'К удару абсолютной техники добавились 12% урона, который Немок приняла за других.':
    "The ultimate's blow had grown by 12% of the DMG that Nemok took for others.",
  // vaiho
  'Укольчик союзнику: сразу 11% его макс. HP и ещё 20. Потом капельничка на 6 с, каждые 3 с 7% и ещё 10.':
    'A teeny jab for an ally: 11% of their max HP at once and 20 more. Then a little drip for 6 s, every 3 s 7% and 10 more.',
  'Облачко радиусом 140 на 5 с. Враги в нём вяленькие: бьют на 30% слабее, всё делают на 20% медленнее.':
    'A wee cloud of radius 140 for 5 s. Foes in it get ever so sleepy: they hit 30% softer and do everything 20% slower.',
  'Тех, у кого меньше 30% HP, Вайхо лечит на 50% сильнее. Они так хорошо лежат!':
    'Vaiho heals those with less than 30% HP 50% better. They lie so nice and still!',
  'Осмотрик для всех в радиусе 400: 14% макс. HP и ещё 30. Никто не уходит.':
    'A little check-up for all within 400: 14% of max HP and 30 more. Nobody is leaving.',
  'Укольчик навыка снимает ослабления и 2 с не даёт оглушить пациента.':
    "The skill's teeny jab removes debuffs, and for 2 s the patient can't be stunned.",
  'Капельничка идёт 9 с, и её получают все в радиусе 120 от пациента, даже здоровенькие.':
    'The little drip runs for 9 s and reaches all within 120 of the patient, even the healthy dears.',
  'База и все, у кого после осмотра меньше 30% HP, 9 с долечиваются: 6% макс. HP Вайхо каждые 3 с.':
    "The base and all who have less than 30% HP after the check-up get aftercare for 9 s: 6% of Vaiho's max HP every 3 s.",
  'Обычная атака сильнее на 2,4% макс. HP Вайхо и брызгает на врагов в радиусе 48.':
    "Basic attacks are stronger by 2.4% of Vaiho's max HP and splash foes within 48.",
  // zhiragan
  'Рецепт союзнику: 12% макс. HP и ещё 30, затем двум раненым рядом, каждому на 15% слабее. Если все здоровы, молния трём врагам: 96% атаки.':
    'Prescription for an ally: 12% of max HP and 30 more, then for two wounded nearby, each dose 15% smaller. If all are well, lightning for three foes: 96% ATK.',
  'Оживление на 9 с всем в радиусе 300. Принимать вместе с талантом, со старшими не спорить.':
    "Invigoration for 9 s to all within 300. Take with the talent, and don't argue with your elders.",
  'Кого ударили под Оживлением, тому сразу 4% макс. HP и ещё 10, до 2 раз. Раз за волну Жираган запрещает кому-то пасть и оставляет ему 18% HP.':
    'Whoever is hit while Invigorated gets 4% of max HP at once and 10 more, up to 2 times. Once a wave Zhiragan forbids somebody to fall and leaves them 18% HP.',
  'Дождь в радиусе 400: каждому 14% макс. HP, ещё 36 и Оживление на 6 с. Зонты закрыть, старшая здесь я.':
    'Rain within 400: 14% of max HP for each, 36 more and Invigoration for 6 s. Umbrellas down, I am the senior here.',
  'Оживление лечит 3 раза вместо 2, если пить до дна.': 'Invigoration heals 3 times in place of 2, if you drink up.',
  'Союзники с Оживлением получают на 10% меньше урона, раз старшие велели лежать.':
    'Allies with Invigoration take 10% less DMG, since their elders told them to lie down.',
  'Каждое лечение навыком на 6 с повышает урон пациента на 10%, и морщиться разрешено.':
    "Each healing by the skill raises the patient's DMG for 6 s by 10%, and pulling a face is permitted.",
  'Жираган запрещает пасть дважды за волну, а третий раз уже неуважение к старшим.':
    'Zhiragan forbids falling twice a wave, and a third time would be disrespect to your elders.',
  // quavrol
  'Молитва лечит союзника на 100% атаки, и к ней 1 Цветок. Ставить подальше от чужих.':
    'The prayer heals an ally for 100% ATK, and 1 Flower comes with it. Keep away from strangers.',
  'Зона радиусом 220 идёт следом за Кваврол 6 с: атаки в ней лечат. Ничего внутри не трогайте, не стоит.':
    'A Zone of radius 220 follows Quavrol for 6 s: attacks in it heal. Touch nothing inside, really.',
  'Два Цветка открывают Зону на 9 с: атакуя в ней, союзник лечится на 24% атаки Кваврол и ещё 10. Раз в 9 с молитва сама достаётся тому, у кого меньше половины HP.':
    "Two Flowers open the Zone for 9 s: an ally who attacks in it is healed for 24% of Quavrol's ATK and 10 more. Every 9 s a prayer finds somebody with less than half their HP by itself.",
  'Крышка приоткрыта, радиус 240: с врагов слетает по усилению, 500% атаки и 1 Цветок. Возврат не принимаю, меня уже нет.':
    'The lid ajar, radius 240: every foe loses a buff, 500% ATK and 1 Flower. No returns, I have already left.',
  'Молитва снимает с союзника все ослабления, только корни не нюхайте.':
    "The prayer removes all debuffs from an ally, just don't sniff the roots.",
  'В Зоне каждая атака лечит и остальных в ней, на 28% атаки Кваврол.':
    "In the Zone every attack heals the others in it too, for 28% of Quavrol's ATK.",
  'У союзников в Зоне атака +20%, но глубоко не вдыхайте.': "Allies in the Zone have ATK +20%, but don't breathe in too deeply.",
  'Враги в Зоне бьют на 12% слабее: им тоже говорили не открывать.':
    'Foes in the Zone hit 12% softer: they were told not to open it as well.',
})
