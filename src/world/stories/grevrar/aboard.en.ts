// The English of aboard.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English for the train's talk while it stands in the meadow, registered once on import.
// Its eight keys match the eight spoken or narrated texts of aboard.ts, with the part up to the
// first bar left out. The sofa text is narration, written there with nothing before its bar, so
// its key starts straight at "Диван принимает". Pugrigre has two pairs of lines, and the second
// pair belongs to the ks_i1|ks_i2|ks_i3 case, so its wording may assume that he has been out with
// the train's squad. His "by pure accident" is a catchphrase that returns in the other Grevrar
// dictionaries and should stay the same in each.
addEnDict({
  'За дверью уже один город, и он плывёт. Хидрескан просит выходить по очереди: сначала город, потом луг.':
    "There's a city at that door already, and it's sailing. Hidreskan asks you to take turns: first the city, then the meadow.",
  'Отправляться? С чужой командой и жабой на крыше? Сначала разменяйтесь обратно. Я пока сварю жабе.':
    "Leave? With somebody else's squad and a toad on the roof? Swap back first. I'll make the toad some coffee.",
  'Кадр: старый мастер держит одной тростью луг и город. Кадр вырезан, коллега. Закончите с лугом.':
    'A frame: an old master holds a meadow and a city with one cane. Frame cut, colleague. Finish with the meadow.',
  'Диван принимает всех, даже тех, кто в латах. Отряд отдохнул. За окном квакают по очереди.':
    'The sofa takes everybody, even people in armour. The squad has rested. Outside the window they croak in turns.',
  'Диван я проверил, мягкий. Теперь проверяю дверь. Тоже хорошая: слышно, если у вас кто-нибудь взорвётся.':
    "I've tested the sofa. It's soft. Now I'm testing the door. That's good, too: you can hear if anyone out there blows up.",
  'Я никого не жду. Я просто обутый. Чисто случайно.':
    "I'm not waiting for anyone. I just happen to have my boots on. By pure accident.",
  'Вчера я споткнулся. Веклайт поймал меня, записал и поставил на место. А где крик? Где беготня?':
    "I tripped yesterday. Veklaith caught me, made a note and put me back. Where's the screaming? Where's the running about?",
  'Передай Гроракс: семьдесят два. Нет, я не видел. Стёкла дрожали на семьдесят два.':
    "Tell Grorax: seventy-two. No, I didn't see it. The windows rattled like a seventy-two.",
})
