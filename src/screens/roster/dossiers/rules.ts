// The dossiers of the heroes, each with its English.
import './info.ts'
