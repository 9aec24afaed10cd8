// The dossiers of the heroes, each with its English.
import './info.ts'
import './titles.en.ts'
import './express/dashas.ts'
import './express/dashas.en.ts'
import './station/peretrain.ts'
import './station/peretrain.en.ts'
