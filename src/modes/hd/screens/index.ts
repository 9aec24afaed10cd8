// The screens of the arena, each with its own folder or file.
import './kit/index.ts'
import './arena/index.ts'
