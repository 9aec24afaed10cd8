import './pause.en.ts'
import './pause.ts'
import './dossier.ts'
