// English of the skill texts and their glossary.
import './common.ts'
