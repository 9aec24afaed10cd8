// What the guide knows of the score attack.
import { inGuide } from '../../world/guide/entries.ts'

inGuide({ kind: 'drelm', object: 'drelmcage', section: 'treasure', alert: (game) => game.drelmAlert() })

declare module '../../world/guide/entries.ts' {
  interface GuideKinds {
    drelm: true
  }
}
