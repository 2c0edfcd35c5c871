import { type Answers, marketplaceRoutesOf } from './answers';
import { branchAnswers } from './branches';
import { brandAnswers } from './brands';
import { cartAnswers } from './cart';
import { categoryAnswers } from './categories';
import { couponAnswers } from './coupons';
import { highlightAnswers } from './highlights';
import { homeAnswers } from './home';
import { installmentAnswers } from './installments';
import { mappingAnswers } from './mapping';
import { orderAnswers } from './orders';
import { packageAnswers } from './packages';
import { pharmacyAnswers } from './pharmacy';
import { addonAnswers } from './product/addons';
import { questionAnswers } from './product/questions';
import { quizAnswers } from './quiz';
import { removedAddonAnswers } from './removedAddons';
import { reservationAnswers } from './reservations';
import { searchAnswers } from './search';
import { userAnswers } from './users';
import { walkInAnswers } from './walkIn';

/** The answers of all marketplace endpoints. Add a new group here. */
const families: Answers[] = [
  searchAnswers,
  categoryAnswers,
  brandAnswers,
  packageAnswers,
  addonAnswers,
  questionAnswers,
  branchAnswers,
  homeAnswers,
  highlightAnswers,
  quizAnswers,
  userAnswers,
  cartAnswers,
  removedAddonAnswers,
  installmentAnswers,
  couponAnswers,
  orderAnswers,
  reservationAnswers,
  walkInAnswers,
  mappingAnswers,
  pharmacyAnswers,
];

export const marketplaceRoutes = marketplaceRoutesOf(families);
