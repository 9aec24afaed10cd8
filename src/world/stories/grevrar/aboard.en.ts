// The English of aboard.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'За дверью уже один город, и он плывёт. Хидрескан просит выходить по очереди: сначала город, потом луг.':
    "There's a city at that door already, and it's sailing. Hidreskan asks you to take turns: first the city, then the meadow.",
  'Отправляться? С чужой командой и жабой на крыше? Сначала разменяйтесь обратно. Я пока сварю жабе.':
    "Leave? With somebody else's squad and a toad on the roof? Swap back first. I'll make the toad some coffee.",
  'Кадр: старый мастер держит одной тростью луг и город. Кадр вырезан, коллега. Закончите с лугом.':
    'A frame: an old master holds a meadow and a city with one cane. Frame cut, colleague. Finish with the meadow.',
  'Диван принимает всех, даже тех, кто в латах. Отряд отдохнул. За окном квакают по очереди.':
    'The sofa takes everybody, even people in armour. The squad has rested. Outside the window they croak in turns.',
})
