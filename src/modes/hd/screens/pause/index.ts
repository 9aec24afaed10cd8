import './pause.en.ts'
import './dossier.ts'
