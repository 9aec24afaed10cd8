// The screens of the auto-chess run.
import './art/glyphs.ts'
