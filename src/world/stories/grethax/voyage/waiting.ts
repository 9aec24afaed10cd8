// Who stands about while a scene waits to begin.
import type { ScriptStep } from '../../../script.ts'

/**
 * Maps script names to the short lines that characters speak while the player has yet to start the
 * next scene. Ten of the twelve scripts are a single "speaker|text" step, but lf_flyhusi and
 * lf_heir_terrace choose between two lines. They test a quest stage first and jump to a "#" label
 * when it matches. With grethax_q4 at question, lf_flyhusi goes to "#ask" and speaks of the stele;
 * otherwise it speaks of the three terminals and stops at the end step. Without that step the
 * default line would run on into the labelled one. The satisfies clause checks the steps yet keeps
 * the exact script names in the type.
 */
export const waiting = {
  lf_quadyk_gate: ['quadyk|Солдат строгий, но добрый! Поговорите с ним, а я пока спасу вон тот ящик.'],
  lf_flyhusi: [
    { if: '?grethax_q4=question', jump: 'ask' },
    'flyhusi|Три терминала, три тональности. Настройте их. Я пока считаю такты.',
    { end: true },
    '#ask',
    'flyhusi|Вопрос задают не мне. Стела рядом, реверанс не обязателен.',
  ],
  lf_buyer_taiplo: ['taiplo|Смотрите, какой жар. Его хватило бы на целый берег. Спросите у печи, почём она.'],
  lf_veklaith_terrace: ['veklaith|Алтарь мокрый. Ступени сухие. Ухо целое. Пока.'],
  lf_heir_terrace: [
    { if: '?grethax_veklaith5=home', jump: 'home' },
    'drefledux|Дальше у алтаря. Я постою рядом. Без шапки непривычно: слышно, что о тебе говорят.',
    { end: true },
    '#home',
    'drefledux|Ответ написан. Осталось вручить его Жираган и сохранить уши.',
  ],
  lf_skazhegy: ['skazhegy|Вода в чаше знает все имена. Мечам она их не говорит.'],
  lf_bigar_terrace: ['bigar|Я на посту. То есть на обеде. То есть смотрю на копьё.'],
  lf_heir_shore: ['drefledux|Море вон там, за печатью. Оно меня узнало. Делает вид, что нет.'],
  lf_roots_klehogyth: ['klehogyth|Мой ход сделан. Ваш у сердца.'],
  lf_roots_nemok: ['nemok|Я не знаю, что вы сейчас скажете. Говорите. Или нет. Или... Ах.'],
  lf_roots_heir: ['drefledux|Она ждала дольше всех. Давайте не заставлять её ждать ещё.'],
  lf_roots_quavrol: ['quavrol|Товар дышит. Значит, скоро попросится.'],
} satisfies Record<string, ScriptStep[]>
