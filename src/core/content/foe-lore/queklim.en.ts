// The guards, machines and fortune hunters of Queklim-VI.
import { addEnDict } from '../../english/record.ts'

// Passes English lore to addEnDict as the module loads, much of it imitating paperwork:
// instructions, a service log, a duty list, an appraisal, a job advert. The form carries the joke,
// so numbering, capitals and clipped phrases are kept inside the strings. Order and figures matter
// as well. In the duty list, "The first three" points at guarding, repelling and clearing rubble,
// which leaves porridge, plaits and the bed check to fill the memory beyond four per cent. In the
// old offender's advice the forms of address run from "esteemed sir" to "most honourable" to a
// short word, so the warning shrinks step by step.
addEnDict({
  'Инструкция по проходу мимо будки.': 'How to get past the cabinet.',
  '1. Встать на четвереньки. 2. Положить на спину немного руды. 3. Двигаться равномерно, постукивая на стыках.':
    '1. Get down on all fours. 2. Place some ore on your back. 3. Proceed at a steady pace, clacking at the joints.',
  'Способ надёжный, но в конце пути вас опрокинут в бункер.':
    'The method is reliable, but at the end of the line you will be tipped into a hopper.',
  'Норма: двести болтов в смену. Пока шахта работала, они сыпались сами. Потом пришлось проявить инициативу.':
    'The quota is two hundred bolts a shift. While the mine was working they fell by themselves. After that, some initiative was called for.',
  'На его счету два моста, подъёмник и четыре почётные грамоты. Пуговицы он тоже считает болтами.':
    'It has two bridges, a hoist and four certificates of merit to its name. It counts buttons as bolts.',
  'Из журнала обслуживания: «Петля двери. Скрип устранён. Колесо. Скрип устранён. Мастер участка, колено. Скрип устранён, появился крик. Смазано повторно. Мастер участка удалился плавно и очень далеко».':
    'From its service log: "Door hinge. Squeak cured. Wheel. Squeak cured. Section foreman, knee. Squeak cured, shouting developed. Oiled again. Section foreman departed smoothly and for a great distance."',
  'Чует человека сквозь шесть метров породы. Найдя, берёт за воротник и тащит к выходу, а сопротивление считает признаком удушья.':
    'It can scent a person through six metres of rock. It takes the find by the collar and drags it to the exit, and regards struggling as a sign of bad air.',
  'Одного забойщика спас девятнадцать раз, из них четыре из собственной постели.':
    'One hewer has been rescued nineteen times, four of them from his own bed.',
  'Заказан для детского праздника: должен был кланяться и бить в бубен. На заводе перепутали сантиметры с дюймами, а бубен с отбойным молотком.':
    "Ordered for a children's party, to bow and play the tambourine. The factory mixed up centimetres with inches and the tambourine with a rock drill.",
  'Кланяется он до сих пор. Под поклон лучше не попадать.': 'It still bows. Try not to be under the bow.',
  'Выписка из перечня обязанностей, в порядке поступления: «ОХРАНА ОБЪЕКТА. ОТРАЖЕНИЕ ШТУРМА. РАЗБОР ЗАВАЛОВ. КАША БЕЗ КОМКОВ. КОСИЧКИ. ПРОВЕРКА ПОД КРОВАТЬЮ».':
    'From his list of duties, in the order received: "GUARD PREMISES. REPEL ASSAULT. CLEAR RUBBLE. PORRIDGE, NO LUMPS. PLAITS. CHECK UNDER BED."',
  'Первые три занимают четыре процента памяти. Этого хватает с запасом.':
    'The first three take up four per cent of his memory. That is more than enough.',
  'При поступлении получает шинель, оружие и второй шарф на случай, если встретит гражданина без шарфа.':
    'On enlisting he is issued a greatcoat, a weapon and a second scarf, in case he meets a citizen without one.',
  'Дерётся добросовестно и без злобы. Упавшего противника обязан перенести с холодного на сухое.':
    'He fights conscientiously and without malice. A fallen enemy must be moved off the cold ground on to somewhere dry.',
  'Стрельба по разделениям. Делай раз: «Прошу прощения». Делай два: «Не сочтите за грубость». Делай три.':
    'Firing by numbers. On the command One: "I beg your pardon." On the command Two: "No offence intended." Three.',
  'Лучшие стрелки гарнизона укладываются в полторы секунды и успевают добавить «всего доброго».':
    'The garrison\'s best shots do it in a second and a half, with time to add "good day to you".',
  'В уставе сказано: к огню ближе трёх шагов не садиться. Каждый новобранец спрашивает, кто же это выдумал в такой мороз.':
    'Regulations say to sit no nearer than three paces to a fire. Every recruit asks who dreamed that up in a frost like this.',
  'Тогда сержант ведёт его на стену и молча показывает огонёк, который ходит вдали по снегу. Туда и обратно, строго по маршруту.':
    'Then the sergeant takes him up on the wall and silently points to a small light walking the snow far off. There and back, exactly on its beat.',
  'Разводящий сказал: «Постой минутку, я сейчас».': 'The corporal said, "Hang on here a minute, I\'ll be right back."',
  'В гарнизоне его не списали. На перекличке за него отвечают «на посту», и это чистая правда.':
    'The garrison has never struck him off. At roll call somebody answers "on duty" for him, and it is perfectly true.',
  'По бумагам у него не орудие, а «прибор для выражения радости». Заряды называются «Хризантема», «Улыбка» и «С праздником, дорогие горожане».':
    'On paper it is not a gun but an "apparatus for the expression of joy". The rounds are called Chrysanthemum, Sunny Smile and Season\'s Greetings, Dear Citizens.',
  'Последний пробивает полметра льда.': 'The last goes through half a metre of ice.',
  'Из аттестации: «Исполнителен. Щит содержит образцово. В бою заслоняет подчинённых, на смотре заслоняет их же, что не требуется».':
    'From his appraisal: "Diligent. Keeps his shield in exemplary order. Stands in front of his men in battle, and also on parade, where it is not required."',
  'Представлен к повышению. Приказ подпишут завтра.': 'Recommended for promotion. The order will be signed tomorrow.',
  'По нему сверяют часы, а когда часы не согласны, их сажают на гауптвахту.':
    'Clocks are set by him, and a clock that disagrees is confined to barracks.',
  'Сам опоздал один раз в жизни, на свет, на четыре дня. Объяснительную написал, как только научился.':
    'He has been late once in his life, for his birth, by four days. He submitted a written explanation as soon as he could write.',
  'Щит весит столько же, сколько городские ворота, и по описи числится их запасной створкой. На внутренней стороне есть полочка для цветочного горшка.':
    'The shield weighs as much as the city gate and is listed in the inventory as its spare leaf. On the inside there is a little shelf for a flowerpot.',
  'Обойти капитана не удавалось никому. Зато никто из пытавшихся не простудился.':
    'Nobody has ever got round the captain. On the other hand, nobody who tried has caught a cold.',
  'Совет бывалого нарушителя: «Пока ты у неё многоуважаемый, можно перевязать шнурок. На достопочтенном ищи укрытие. А если она замолчала и набрала воздуху, то следующее слово короткое».':
    'Advice from an old offender: "While you\'re still her esteemed sir, you have time to tie a bootlace. At most honourable, look for cover. And if she stops and takes a breath, the next word is a short one."',
  'Ходит по брошенным штольням и подбирает то, что другие не донесли. Лопату носит не для того, чтобы копать.':
    'Walks the abandoned drifts and picks up what others never got home. The shovel is not for digging.',
  'Почти у каждого под тряпьём висит шахтёрский номерок. Начищенный: вдруг позовут.':
    "Nearly every one has a miner's tally under his rags. Polished, in case they call.",
  'Требуются охранники. Работа на свежих развалинах, дружный коллектив, форма за счёт компании (вычитается).':
    "Guards wanted. Work among fresh ruins, friendly team, uniform at the company's expense (deducted).",
  'От вас: рост, умение говорить «не положено». От нас: уверенность, что завтра где-нибудь будет хуже.':
    'You bring: height, and the ability to say "not allowed". We bring: confidence that tomorrow will be worse somewhere.',
  'Приезжает за неделю до беды, снимает комнату с видом и ходит по городу с рулеткой. Если он похвалил ваш мост, переезжайте.':
    'Arrives a week before the trouble, takes a room with a view and goes about town with a tape measure. If he admires your bridge, move house.',
  'Сам он бед не устраивает. Это другой отдел.': 'He never causes the trouble himself. That is another department.',
  'Бой ведёт как совещание: объявляет повестку, даёт слово подчинённым и в конце присваивает результат.':
    'Runs a fight like a meeting: announces the agenda, lets his staff have their say and takes the credit at the end.',
  'Поражений у него не бывало. Бывали отрицательные победы, за последний квартал одиннадцать.':
    'He has never had a defeat. He has had negative victories, eleven in the last quarter.',
})
