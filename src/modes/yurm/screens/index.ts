// Each family of screens has a folder of its own.
import './kit/index.ts'
