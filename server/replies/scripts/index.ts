import type { Script } from '../replyRecords';
import { almostFamousCats } from './almostFamousCats';
import { barnabyCrewe } from './barnabyCrewe';
import { bramwellQuill } from './bramwellQuill';
import { idrisBelhaj } from './idrisBelhaj';
import { inesCalloway } from './inesCalloway';
import { jihoBaek } from './jihoBaek';
import { juneOkonjo } from './juneOkonjo';
import { lastTavern } from './lastTavern';
import { leilaFarahan } from './leilaFarahan';
import { lucienMarrow } from './lucienMarrow';
import { malachar } from './malachar';
import { marenVoss } from './marenVoss';
import { odetteBrindle } from './odetteBrindle';
import { orlaSeven } from './orlaSeven';
import { perennial } from './perennial';
import { radioHush } from './radioHush';
import { roomNine } from './roomNine';
import { rosamundHale } from './rosamundHale';
import { sethrax } from './sethrax';
import { tamsinReyes } from './tamsinReyes';
import { teodorVale } from './teodorVale';
import { twoHeirs } from './twoHeirs';
import { unknownNumber } from './unknownNumber';
import { wrenAshdown } from './wrenAshdown';

/** By chat id. */
export const scripts: Partial<Record<string, Script>> = {
  'almost-famous-cats': almostFamousCats,
  'barnaby-crewe': barnabyCrewe,
  'bramwell-quill': bramwellQuill,
  'idris-belhaj': idrisBelhaj,
  'ines-calloway': inesCalloway,
  'jiho-baek': jihoBaek,
  'june-okonjo': juneOkonjo,
  'last-tavern': lastTavern,
  'leila-farahan': leilaFarahan,
  'lucien-marrow': lucienMarrow,
  malachar,
  'maren-voss': marenVoss,
  'odette-brindle': odetteBrindle,
  'orla-seven': orlaSeven,
  perennial,
  'radio-hush': radioHush,
  'room-nine': roomNine,
  'rosamund-hale': rosamundHale,
  sethrax,
  'tamsin-reyes': tamsinReyes,
  'teodor-vale': teodorVale,
  'two-heirs': twoHeirs,
  'unknown-number': unknownNumber,
  'wren-ashdown': wrenAshdown,
};
