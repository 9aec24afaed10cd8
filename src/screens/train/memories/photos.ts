// The snapshots on Dashas's wall, with her captions.
import { addEnTables } from '../../../core/english/tables.ts'

/** Until its condition holds, a photo is an empty place on the wall. */
export type PhotoRow = [condition: string, backdrop: string, caption: string, cast: readonly string[]]

export const PHOTOS: PhotoRow[] = [
  [
    '',
    'express',
    'Команда до меня. Нашла в ящике. Квайник и Лаблун спорят, Хидрескан держит обоих. Ничего не изменилось!',
    ['quainyk', 'hidreskan', 'lablun'],
  ],
  [
    'express_intro',
    'station',
    'Станция «Кайскин». {name}, возраст три часа. Веклайт не успел выйти из кадра, потому что читал бирку.',
    ['dashas', '@', 'veklaith'],
  ],
  [
    'exp_dashas',
    'express',
    'Первый снимок на борту. Самое раннее «раньше», какое есть у {name}. Не трогать, не переснимать!',
    ['@'],
  ],
  [
    'queklim_arrive',
    'snow',
    'Квеклим-VI. Белое сверху: небо. Белое снизу: снег. Синие посередине: мы.',
    ['veklaith', 'dashas', '@'],
  ],
  [
    'mabreska_intro',
    'city',
    'Мабреска накануне праздника. Трикешал велел всем застегнуться. Квеблик взял деньги за то, что попал в кадр.',
    ['trikeshal', '@', 'queblik'],
  ],
  [
    'moles',
    'under',
    'Приём в Вуртаны. Великий Мрак стоит на ящике, ящик просили не снимать. Вайхо ждёт, когда кто-нибудь упадёт.',
    ['hook', '@', 'vaiho'],
  ],
  [
    'mine_done',
    'mine',
    'Кестрода, пять минут девятого. Верхняя и нижняя стоят рядом и делают вид, что так вышло. Дубль один!',
    ['vegyx', 'gabesku'],
  ],
  ['rivet_done', 'rivet', 'Бигрот и {name}. Тресодрун тоже на снимке: он и есть всё серое позади.', ['bigroth', '@']],
  ['finale_open', 'city', 'Концерт для сугробов. Снимок смазан звуком. Не знала, что так бывает!', ['brokefas', 'dashas']],
  [
    'ending',
    'hill',
    'Холм Блорехо, утро. Первое за четырнадцать лет. Никто не позировал, все просто смотрели.',
    ['gabesku', '@', 'trikeshal'],
  ],
  [
    'queklim_done',
    'city',
    'Дубль сорок три. Моргнули все, и я тоже, хотя снимала. Лучший кадр на этой стене.',
    ['dashas', '@', 'veklaith'],
  ],
  ['?pc_disc=done', 'express', 'Хидрескан спит. Стоя, в дверях, с флажком. Снимала без вспышки и в носках.', ['hidreskan']],
  [
    'room_done',
    'express',
    'Новоселье у {name}. Дубль один, он же последний. Веклайт в кадре, но за Лаблун. Полшарфа мои!',
    ['lablun', '@', 'hidreskan'],
  ],
  [
    'ks_done',
    'meadow',
    'Сменный отряд. Через секунду Гроракс скажет последнее слово заклинания. Следующий кадр весь белый.',
    ['zibek', 'grorax', 'rageplo'],
  ],
  ['lf_arrived', 'grx_port', 'Гавань, которая плывёт. Горизонт завален не у меня, а у них!', ['taiplo', '@', 'lablun']],
  ['grethax_sea_open', 'grx_sea', 'Веклайт. Лицом. Сам попросил. Печатаю в одном экземпляре.', ['veklaith']],
  [
    'lf_done',
    'express',
    'Пассажир {name} с билетом. Хидрескан говорит, что ему в глаз попало конфетти от компостера.',
    ['hidreskan', '@', 'dashas'],
  ],
]
addEnTables({ PHOTOS })
