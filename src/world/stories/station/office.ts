// Kaiskyn's office: her simulation, and the vessel that wasn't taken.
import type { ScriptStep } from '../../script.ts'

/**
 * The quest step quov_beta carries the story from script to script. At 'talk', kaiskyn_talk leads
 * to vo_test, which sets 'enter'; only then does quov_terminal jump to #tut and start the tutorial
 * run. At any other step the terminal opens its ordinary screen, and { end: true } keeps it from
 * running on into #tut. At 'report' the same talk leads to quov_beta_report, which hands out the
 * reward and sets 'done', so neither condition matches again. The conditions are tried from the
 * top, so quov_beta goes before rotodram_star when both are waiting, and kaiskyn_idle is what
 * remains.
 */
export const office = {
  kaiskyn_talk: [
    { if: '?quov_beta=talk', jump: 'test' },
    { if: '?quov_beta=report', jump: 'rep' },
    { if: '?rotodram_star=talk', jump: 'star' },
    { script: 'kaiskyn_idle' },
    '#test',
    { script: 'vo_test' },
    '#rep',
    { script: 'quov_beta_report' },
    '#star',
    { script: 'rotodram_star_talk' },
  ],
  vo_test: [
    {
      recap: 'Двести пятнадцатый',
      text: 'В симуляции Зебрер никто не дошёл до конца. Кайскин посылает того, кто не умеет бросать на середине.',
    },
    'kaiskyn|Симуляция Зебрер. Двести четырнадцать испытателей. Все ушли на середине.',
    '@|Почему?',
    'kaiskyn|Даю одно слово. Ужин.',
    'kaiskyn|И ещё пять. Войди. Доиграй. Потом скажи спасибо.',
    { flag: 'quov_intro' },
    { quest: 'quov_beta', step: 'enter' },
  ],
  quov_terminal: [
    { if: '?quov_beta=enter', jump: 'tut' },
    { ui: 'quov' },
    { end: true },
    '#tut',
    'zebrer|Добро пожаловать. Обычно здесь говорят: «Я на минутку».',
    { quov: 'start', world: 1, path: 'glaiqua', tut: true },
  ],
  quov_beta_report: [
    { recap: 'До титров', text: '{name} доходит до конца, и Зебрер впервые показывает титры. Кайскин удивлена.' },
    '@|Там были титры.',
    'kaiskyn|Я не писала титров.',
    '@|Он сам. Ты в них первая.',
    'kaiskyn|Даю два слова. Я удивлена.',
    { join: 'kaiskyn' },
    { give: { jade: 50, credits: 3000, items: { exp1: 2 }, cone: 'databank' } },
    { flag: 'quov_open' },
    { quest: 'quov_beta', step: 'done' },
  ],
  kaiskyn_bonds: [{ ui: 'kaiskyn_shop' }],
} satisfies Record<string, ScriptStep[]>
