// The English of Kusaith's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the picture's title and for the six fragments, a name and a text each. The
// keys repeat the strings of picture.ts letter for letter, so an edit there must be made here too.
// The texts also lean on each other's numbers: nine lanterns with every third out leave the three
// dark patches she runs past, and a translation has to keep that sum.
addEnDict({
  'Хвост и талисман': 'Tail and Talisman',
  'Девять фонарей': 'Nine Lanterns',
  'По описи во дворе девять фонарей. Каждый третий почему-то не горит.':
    'The inventory lists nine lanterns in the yard. Every third is somehow out.',
  'Потухший фонарь': 'The Dead Lantern',
  'Она пишет, что свечи съели м-мыши. Это единственная её ложь на службе.':
    'She writes that m-mice ate the candles. It is her only lie in office.',
  'Пустой фонарь': 'Empty Lantern',
  'Свечи она отдаёт осуждённым. Вдруг там, куда они уходят, тоже темно.':
    'She gives the candles to the sentenced. It might be dark where they go, too.',
  'Тёмный двор': 'The Dark Yard',
  'Обратно ей идти через весь двор, мимо трёх тёмных мест. Она бежит.':
    'The way back crosses the whole yard, past three dark patches. She runs.',
  'Талисман от страха': 'Charm Against Fear',
  'Талисманы от страха ей не помогают: она сама их пишет и знает, что там.':
    'Charms against fear are no help: she writes them, and knows what they say.',
  'Хвост в темноте': 'The Tail in the Dark',
  'Хвост в эти вечера горит втрое ярче. Уверяет, что это у него изжога.':
    'On those nights the tail burns three times as bright. Heartburn, he insists.',
})
