// The dossiers of the heroes, each with its English.
import './info.ts'
import './titles.en.ts'
