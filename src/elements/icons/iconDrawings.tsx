import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Bell from 'lucide-react-native/icons/bell';
import Building2 from 'lucide-react-native/icons/building-2';
import Calendar from 'lucide-react-native/icons/calendar';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ChevronsLeftRight from 'lucide-react-native/icons/chevrons-left-right';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleArrowRight from 'lucide-react-native/icons/circle-arrow-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Clock3 from 'lucide-react-native/icons/clock-3';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import Code from 'lucide-react-native/icons/code';
import Copy from 'lucide-react-native/icons/copy';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Crown from 'lucide-react-native/icons/crown';
import Download from 'lucide-react-native/icons/download';
import Droplet from 'lucide-react-native/icons/droplet';
import Droplets from 'lucide-react-native/icons/droplets';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import FileText from 'lucide-react-native/icons/file-text';
import FileUp from 'lucide-react-native/icons/file-up';
import FolderOpen from 'lucide-react-native/icons/folder-open';
import Forward from 'lucide-react-native/icons/forward';
import Gift from 'lucide-react-native/icons/gift';
import Headset from 'lucide-react-native/icons/headset';
import Heart from 'lucide-react-native/icons/heart';
import ImageIcon from 'lucide-react-native/icons/image';
import ImageUp from 'lucide-react-native/icons/image-up';
import Images from 'lucide-react-native/icons/images';
import InfinityLoop from 'lucide-react-native/icons/infinity';
import Info from 'lucide-react-native/icons/info';
import LinkIcon from 'lucide-react-native/icons/link';
import List from 'lucide-react-native/icons/list';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapPin from 'lucide-react-native/icons/map-pin';
import Mic from 'lucide-react-native/icons/mic';
import Minus from 'lucide-react-native/icons/minus';
import Navigation from 'lucide-react-native/icons/navigation';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Package from 'lucide-react-native/icons/package';
import Pause from 'lucide-react-native/icons/pause';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Pill from 'lucide-react-native/icons/pill';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import Quote from 'lucide-react-native/icons/quote';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import ShoppingCartPlus from 'lucide-react-native/icons/shopping-cart-plus';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Square from 'lucide-react-native/icons/square';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import Thermometer from 'lucide-react-native/icons/thermometer';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Trash2 from 'lucide-react-native/icons/trash-2';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import Trophy from 'lucide-react-native/icons/trophy';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import ZapOff from 'lucide-react-native/icons/zap-off';
import ZoomIn from 'lucide-react-native/icons/zoom-in';

import { type Drawing, filled, tight } from './drawings';
import { AiTools, Category, ChatRuvo, CheckmarkCircleFilled, Deals, Home, Profile, SparklesFilled } from './solidIcons';

/** The app's icons by name. */
export const iconDrawings = {
  addCart: ShoppingCartPlus,
  addOutline: Plus,
  aiStar: Sparkles,
  aiTools: AiTools,
  alertCircleOutline: CircleAlert,
  arrowBottom: ArrowDown,
  arrowLeft: ArrowLeft,
  arrowRight: ArrowRight,
  arrowRightCircle: CircleArrowRight,
  arrowStrokeBottom: tight(ChevronDown, 5),
  arrowStrokeLeft: tight(ChevronLeft, 5),
  arrowStrokeRight: tight(ChevronRight, 5),
  arrowStrokeTop: tight(ChevronUp, 5),
  arrowTop: ArrowUp,
  articles: Newspaper,
  attention: CircleAlert,
  badge: BadgeCheck,
  bell: Bell,
  bill: ReceiptText,
  branch: Building2,
  branchOutlines: Building2,
  calendar: CalendarDays,
  calendarBlank: Calendar,
  calendarOutlines: CalendarDays,
  cameraOutlines: Camera,
  cart: ShoppingCart,
  cartStroke: ShoppingCart,
  category: Category,
  chatRuvo: ChatRuvo,
  checkCircle: CircleCheck,
  checkmark: tight(Check, 3),
  checkmarkCircleFilled: CheckmarkCircleFilled,
  clear: Trash2,
  clockOutlines: Clock,
  clockOutlinesAlt: Clock3,
  close: tight(X, 4),
  closeCircle: CircleX,
  cloudUploadOutline: CloudUpload,
  code: Code,
  copy: Copy,
  creditCard: CreditCard,
  crown: Crown,
  deals: Deals,
  download: Download,
  downloadOutline: Download,
  droplet: Droplet,
  droplets: Droplets,
  folderOpenOutline: FolderOpen,
  gift: Gift,
  heartOutline: Heart,
  home: Home,
  imageOutline: ImageIcon,
  infinite: InfinityLoop,
  info: Info,
  informationCircleOutline: Info,
  installment: CalendarClock,
  kiosk: Store,
  lighting: Zap,
  lightingOff: ZapOff,
  link: LinkIcon,
  listView: List,
  location: LocateFixed,
  marker: filled(MapPin),
  markerOutlined: MapPin,
  markerPin: MapPin,
  mic: Mic,
  minus: tight(Minus, 3),
  more: tight(Ellipsis, 3),
  navigationArrow: Navigation,
  offlineCoupon: Store,
  onlineCoupon: TicketPercent,
  pause: filled(Pause),
  pencil: Pencil,
  person: UserRound,
  personAdd: UserRoundPlus,
  personOutline: UserRound,
  pharmacyChat: Pill,
  phone: Phone,
  photo: ImageIcon,
  picture: Images,
  plain: Send,
  play: filled(Play),
  plus: tight(Plus, 3),
  product: Package,
  profile: Profile,
  quote: filled(Quote),
  rangeArrows: tight(ChevronsLeftRight, 3),
  rate: filled(Star),
  refresh: RefreshCw,
  resend: Forward,
  search: Search,
  searchCircle: ZoomIn,
  select: Check,
  sendPicture: ImageUp,
  settings: Settings,
  share: Share2,
  sparklesFilled: SparklesFilled,
  star: Star,
  stop: filled(Square),
  store: Store,
  support: Headset,
  terms: FileText,
  thermometerOutline: Thermometer,
  thumbUp: ThumbsUp,
  trash: Trash2,
  trend: TrendingUp,
  trophy: Trophy,
  uploadDocument: FileUp,
  videoCircle: CirclePlay,
} satisfies Record<string, Drawing>;
