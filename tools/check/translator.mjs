// The game's own translation, loaded into Node with every dictionary and switched to English.
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { rolldown } from 'rolldown'
import { ROOT } from '../setup.mjs'

export async function loadTranslator() {
  const dictionaries = join(ROOT, 'src/core/english/index.ts')
  const lines = [
    existsSync(dictionaries) ? `import ${JSON.stringify(dictionaries)}` : '',
    `export * from ${JSON.stringify(join(ROOT, 'src/core/language.ts'))}`,
  ]
  const build = await rolldown({
    input: 'translator',
    logLevel: 'silent',
    plugins: [
      {
        name: 'translator',
        resolveId: (id) => (id === 'translator' ? id : null),
        load: (id) => (id === 'translator' ? lines.join('\n') : null),
      },
    ],
  })
  const { output } = await build.generate({ format: 'es' })
  const language = await import(`data:text/javascript;base64,${Buffer.from(output[0].code).toString('base64')}`)
  language.setCurrentLang('en')
  return language.tr
}
