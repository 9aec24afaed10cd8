// English of the skill texts and their glossary.
import './common.ts'
import './sentences.ts'
import './terms.ts'
