// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Паровой Кулак; для младшей группы дядя Блок': 'The Steam Fist; Uncle Blok to the under-sevens',
  'Бригевро, кузница и ринг при ней': 'Brigevro, the forge and the ring behind it',
  'Кузнец, финалист подземного ринга. Правую руку сковал себе сам, левой, и до сих пор извиняется за швы. По утрам учит детей сжимать кулак так, чтобы большой палец остался на память.\nСчитает всё, что можно ударить. Овощей не ест: говорит, что не бьёт лежачих. На полу оказывался четыре раза и помнит каждую секунду.':
    "A smith, and a finalist of the underground ring. He forged his own right arm, left-handed, and still apologises for the seams. In the mornings he teaches children to make a fist and have a thumb to show for it.\nHe counts anything that can be hit. He won't touch vegetables, which he says can't hit back. He has been on the floor four times and remembers every second.",
  'Что главное в ударе?': 'What makes a good punch?',
  'Раз — ноги. Два — спина. Три — подумал, надо ли. Обычно на трёх и расходимся.':
    'One, the feet. Two, the back. Three, ask yourself if you need to. Mostly we all go home on three.',
  'Великий Мрак бьёт в гонг, когда он устанет. Или когда ей хочется.':
    "The Great Gloom rings the bell when he's tired. Or when she feels like it.",
  'Чем вам не угодила капуста?': 'What have you got against cabbage?',
  'Раз — лист. Два — лист. Три — лист. Дошёл до середины, а там никого. Нечестный противник.':
    "One, a leaf. Two, a leaf. Three, a leaf. You get to the middle and there's nobody there. Dirty fighter.",
  'Прописана морковь. Из рецепта следовало, что внутрь. Он её подковал.':
    'Prescribed a carrot. I had thought it clear that it was to be swallowed. He put a handle on it.',
  'Правила младшей группы': 'Rules for the Under-Sevens',
  '~Раз. Палец снаружи.\n~Два. Кто меньше тебя, тот за спиной.\n~Три. Реветь можно, руки не опускать.\n~Четыре. Кто принёс тренеру репу, тот её и ест.':
    '~One. Thumb outside.\n~Two. Anyone smaller goes behind you.\n~Three. Cry if you like, but keep your guard up.\n~Four. Whoever brings Coach a turnip eats it.',
  'Раз. Потолок. Надо же, какой у нас в клубе потолок.\nДва. Мне шестнадцать, я самый сильный на улице. Был.\nТри. Кто это меня? Против меня же бабку выпустили. Уборщицу.\nЧетыре. Я ей ещё сказал: мамаша, отойдите, тут мужчины.\nПять. Вон её швабра. Она её даже не положила.\nШесть. А на стене афиша, старая. Чемпионка девяти лет. Знакомый платок.\nСемь. Полежу.\nВосемь. Моет вокруг меня. Говорит, ноги подними.\nДевять. Говорит, ноги-то хорошие, завтра к шести приходи.\nДесять. Пришёл к пяти.':
    "One. Ceiling. Never knew the club had such a nice one.\nTwo. I'm sixteen and the hardest lad on our street. Was.\nThree. Who did that? There was only an old woman in the ring. The cleaner.\nFour. I'd just told her, mind out, Gran, men at work.\nFive. There's her mop. She never even put it down.\nSix. Old poster on the wall. Champion nine years running. I know that headscarf.\nSeven. Think I'll stay here.\nEight. She's mopping round me. Says lift your feet.\nNine. Says they're not bad feet, come tomorrow at six.\nTen. I came at five.",
  'Раз. Это не ринг, это штрек. Считаю сам, больше некому.\nДва. Крепь лопнула, я её поймал. Правой. Лежу, держу.\nТри. Это уже не секунды, это люди. Третий прополз.\nЧетыре. Пять. Братья, вечно вдвоём.\nШесть. Мастер. Говорит, бросай, руку потеряешь. Говорю, не сбивай.\nСемь. Через неделю финал. Хорошая была правая.\nВосемь.\nВосемь. В смене девять. Где мелкий?\nВосемь. Восемь. Уже не больно, это плохо.\nДевять! За обедом он возвращался, паршивец. За моим. Думал, я расстроюсь.\nДесять — это я. Вынули почти всего.':
    "One. Not the ring this time, the pit. Doing my own counting.\nTwo. Prop split and I caught the beam. With my right. Lying here holding it.\nThree. These aren't seconds, they're people. That's the third crawled past.\nFour. Five. The brothers, always together.\nSix. Foreman. Says let go, you'll lose the arm. I say don't put me off.\nSeven. Final's next week. It was a good right.\nEight.\nEight. There's nine on this shift. Where's the nipper?\nEight. Eight. Stopped hurting. That's bad.\nNine! Went back for a lunch tin, the little horror. Mine. Thought I'd be upset.\nTen's me. They got nearly all of me out.",
  'Раз. Финал. Три года шёл, с новой рукой.\nДва. Он открылся, весь. Я замахнулся, и тут клапан заело. Полное давление.\nТри. Я знаю, что она делает на полном. Я ею рельсы гну.\nЧетыре. А у него челюсть обыкновенная. И дочка в первом ряду, из моей младшей группы.\nПять. Остановить нельзя. Можно повернуть.\nШесть. Вот, значит, какой у меня апперкот. Не врали.\nСемь. Зал ржёт. Сам себя, в финале!\nВосемь. Он не ржёт. Он видел пар.\nДевять. Мог бы встать. Но клапан ещё шипит.\nДесять. Финалист — тоже слово хорошее.':
    "One. The final. Three years getting back, with the new arm.\nTwo. He left himself wide open. I swung, and the valve stuck. Full pressure.\nThree. I know what it does on full. I bend rails with it.\nFour. And he's only got an ordinary jaw. And a girl in the front row, one of my under-sevens.\nFive. Couldn't stop it. Could steer it.\nSix. So that's my uppercut. They weren't lying.\nSeven. Whole hall's laughing. Knocked himself out, in the final!\nEight. He's not laughing. He saw the steam.\nNine. Could get up. Valve's still hissing, though.\nTen. Finalist's a good word too.",
  'Раз. Лежу красиво, руки раскинул. Я каждому ученику разок падаю, для уверенности.\nДва. Эта два года ходила и ни разу не ударила. Стоит, жмурится. Её дома били, до приюта.\nТри. Я не торопил. Держал лапу и рассказывал про гвозди.\nЧетыре. А сегодня открыла глаза.\nПять. Палец снаружи. Ноги, спина. Всё как учил.\nШесть. Погодите. Я же не собирался падать. Я на пятницу планировал.\nСемь. Наклонилась. Спрашивает, больно ли. Сама, голосом.\nВосемь. Говорю, очень.\nДевять. Это пар, из руки. В глаза попал.\nДесять. Лучший мой бой.':
    "One. Lying nicely, arms out. I take one dive for every pupil, for their confidence.\nTwo. This one's been coming two years and never thrown a punch. Just stands with her eyes shut. She got hit at home, before the orphanage.\nThree. I didn't rush her. Held the pad and talked about nails.\nFour. Today she opened her eyes.\nFive. Thumb outside. Feet, back. Just like I showed her.\nSix. Hang on. I never meant to go down. I had it planned for Friday.\nSeven. She's bending over me. Asking if it hurts. Out loud.\nEight. I say, something awful.\nNine. That's steam, off the arm. Gets in your eyes.\nTen. Best fight I ever had.",
  'Блокловар. Раз — жму руку. Два — отпускаю. Два, я сказал. Погоди, заело.':
    "Bloklovar. One, I shake your hand. Two, I let go. I said two. Hang on, it's stuck.",
  'Здорово! Подбородок ниже. Вот, теперь доброе утро.': "Now then! Chin down. That's it. Now good morning.",
  'Иди в свой угол, отдышись. Завтра следующий раунд.': "Back to your corner and get your breath. Next round's tomorrow.",
  'Кую гвозди. Раз — шляпка, два — остриё. И никто не просит реванша.':
    'Making nails. One, the head. Two, the point. And none of them wants a rematch.',
  'Берёшь пирожок, доверяешь ему. А он с капустой.': "You pick up a pie. You trust it. And it's cabbage.",
  'Правая по ночам чешется. Та, прежняя. Чешу железную, и ведь помогает.':
    "My right itches at night. The old one. I scratch the iron one, and blow me if it doesn't help.",
  'Заглянул в машину. Поршень — раз, поршень — два. Родня!': "Had a look at the engine. Piston one, piston two. That's family!",
  'Упал — не вскакивай. До восьми время твоё, подумай о жизни.':
    "When you go down, don't jump up. You've got till eight. Have a think.",
  'Бьёт в гонг и кричит «сдавайся». Кому из нас, не уточняет.':
    'She rings the bell and yells "Surrender!" Never says which of us.',
  'Передай её роботу: в тот раз стол шатался. Стол! Жду в субботу.':
    "Tell that robot of hers the table was wobbly. The table! Saturday, I'll be waiting.",
  'Перчатки тронули, поехали.': 'Touch gloves and away we go.',
  'Это был раз. А вот два!': "That was one. Here's two!",
  'Восемь, девять — спокойной ночи!': 'Eight, nine, and night-night!',
  'Гонга не слышал, извини!': "Sorry, didn't hear the bell!",
  'Засчитано. Локоть повыше.': 'That scores. Elbow higher.',
  'Знакомый... потолок...': 'I know... this ceiling...',
  'Девять! Стою!': "Nine! I'm up!",
  'По очкам и по шее. Всем котлет!': 'On points and on the chin. Chops all round!',
})
