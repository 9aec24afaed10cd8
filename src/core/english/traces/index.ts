// English of the traces and eidolons.
import './common.ts'
