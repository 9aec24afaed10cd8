// The English of the pets and of their section.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Питомец: 'Pet',
  'Чёрная кошка с крыльями летучей мыши и красным крестиком на лбу. Числится фамильяром Гроракс из Байтре, хотя сама считает, что наоборот. Однажды отменила взрыв, просто не уйдя с карниза. Людей судит сразу и навсегда. Теперь ходит за тем, кто ведёт отряд: присматривает.':
    'A black cat with bat wings and a little red cross on her forehead. On paper she is the familiar of Grorax of Baitre; in her view it is the other way round. She once cancelled a blast by staying on her ledge. She judges people at once and for good. Now she walks behind whoever leads the party, to supervise.',
  'Ходит за лидером отряда, а отстав, догоняет на крыльях.': "Follows the party's leader, and takes wing when left behind.",
  'Если отряд долго стоит, сворачивается клубком и спит.': 'Curls up and sleeps when the party stands still for long.',
  'Иногда чихает огнём и делает вид, что ничего не было.': 'Now and then sneezes fire and pretends nothing happened.',
  'Шипит на Зибек и держится от неё в двух шагах.': 'Hisses at Zibek and keeps two steps away from her.',
  'Ластится к Гроракс, а при Пугригре засыпает вмиг.': 'Nuzzles Grorax, and dozes off much sooner with Pugrigre.',
  'Мрр.': 'Prr.',
  'Мур-р-р...': 'Purr-r-r...',
  'Мяу!': 'Meow!',
  'Мя?': 'Mew?',
  'Мрр-мяу.': 'Prr-meow.',
  'Ш-ш-ш!': 'Hiss-s-s!',
  'Фш-ш!': 'Fss-s!',
  'Мя-а...': 'Mrra-aw...',
  'Гроракс: «Ожидается мурлыканье, местами до самого вечера!»': 'Grorax: "Purring is expected, in places lasting until evening!"',
  'Гроракс: «Сто баллов из ста. Взрывам о таком только мечтать».':
    'Grorax: "A hundred out of a hundred. My blasts can only dream."',
  'Пугригре: «Рука сама легла на кошку. Чисто случайно».': 'Pugrigre: "My hand just landed on the cat. Pure accident."',
  'Пугригре: «Спишь весь день, и тебя ещё хвалят. Возьми в ученики».':
    'Pugrigre: "You sleep all day and get praised for it. Teach me."',
  'Зибек: «Это она так молится! Просто с присвистом».': 'Zibek: "That is how she prays! It just has a lot of S in it."',
  'Зибек: «Да верну я твою рыбу! Богини всегда возвращают!»': 'Zibek: "You\'ll get your fish back! A goddess always pays!"',
  'Рагепло: «Какие когти! Будьте добры, поточите их о наплечник».':
    'Rageplo: "What claws! Do kindly sharpen them on my pauldron."',

  'Апчхи!': 'Achoo!',
  Привычки: 'Habits',
  'Оставить на Экспрессе': 'Leave on the Express',
  'Взять с собой': 'Take along',
  'Покупка питомца': 'Buy a Pet',
  'Новый питомец': 'New Pet',
  'Взять её с собой сейчас? Отпустить или позвать её можно в Снабжении, раздел «Питомцы».':
    'Take her along now? You can send her home or call her in Supplies, under "Pets".',
})
