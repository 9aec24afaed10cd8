// What the guide knows of the score attack.
import { inGuide } from '../../screens/navigation/guide/rules/entries.ts'

inGuide({ kind: 'drelm', object: 'drelmcage', section: 'treasure', alert: (game) => game.drelmAlert() })

declare module '../../screens/navigation/guide/rules/entries.ts' {
  interface GuideKinds {
    drelm: true
  }
}
