// The kit's one public entry. Each name loads its module when it is first used.
export { Badge, CountBadge } from './badges/Badge';
export { IconBadge } from './badges/IconBadge';
export { NumberIndicator } from './badges/NumberIndicator';
export { Ribbon } from './badges/Ribbon';
export { Button } from './buttons/Button';
export { ButtonWithIcon } from './buttons/ButtonWithIcon';
export { CTA } from './buttons/CTA';
export { CopyButton } from './inputs/FieldIcon';
export { HeaderButton } from './buttons/HeaderButton';
export { IconButton } from './buttons/IconButton';
export { Pressable } from './pressing/Pressable';
export { TouchableOpacity } from './pressing/TouchableOpacity';
export { asThrottled, useThrottled, useThrottledRef } from './pressing/throttle';
export { ActionCard } from './cards/ActionCard';
export { Banner } from './cards/Banner';
export { Card } from './cards/Card';
export { Checkbox, Toggle } from './choices/Checkbox';
export { Pill } from './choices/Pill';
export { RadioButton } from './choices/RadioButton';
export { SegmentedControl } from './choices/SegmentedControl';
export { Stars } from './choices/Stars';
export { Switch } from './choices/Switch';
export { Tab, Tabs } from './choices/Tabs';
export { ErrorView as Error, NotConnected, useTrackErrorOpen } from './errors/ErrorView';
export { Illustrations } from './illustrations';
export { QueryView, type QueryViewProps } from './errors/QueryView';
export { AnimatedHeader, StickyHeader } from './headers/FloatingHeaders';
export { Toolbar } from './headers/Toolbar';
export { ImageIcon } from './icons/ImageIcon';
export type { IconName } from './icons/iconNames';
export { ICONS } from './icons/icons';
export {
  Avatar,
  ImageBackground,
  Image,
  imageToSource,
  imageToUri,
  type ContentImage,
  type RemoteImageSource,
} from './images/Image';
export { Backdrop } from './images/Backdrop';
export { CroppedImage } from './images/CroppedImage';
export { FadeBelow, Gradient } from './images/Gradient';
export { Form } from './inputs/Form';
export { InputLabel } from './inputs/InputLabel';
export { KeyboardAvoidingView } from './inputs/KeyboardAvoidingView';
export { PasswordInput } from './inputs/PasswordInput';
export { SearchTextInput } from './inputs/SearchTextInput';
export { TextArea } from './inputs/TextArea';
export { TextInput } from './inputs/TextInput';
export { Column, Row } from './layout/boxes';
export { Filler, Footer, Gap, Separator } from './layout/spacing';
export { Link, LinkLabel, openLink, openStore } from './links';
export { List, type ListProps } from './lists/List';
export type { ListRowInfo } from './lists/ListRow';
export { RefreshControl, SectionList } from './lists/SectionList';
export { DelayedLoading, DialogLoading, useIsTakingLong } from './loading/DelayedLoading';
export { Loading } from './loading/Loading';
export { NextFrame } from './loading/NextFrame';
export { PulseIndicator } from './loading/PulseIndicator';
export { preparePlayer } from './lottie/Player';
export { Lottie } from './lottie/Lottie';
export type { LottieHandle } from './lottie/playerProps';
export { AnimatedContainer } from './motion/AnimatedContainer';
export { FadeIn } from './motion/FadeIn';
export { FadeOutComponent as FadeOut, SlideOutTopAndFadeOut } from './motion/transitions';
export { SlideInBottom } from './motion/SlideInBottom';
export { ScalingWrapper } from './motion/ScalingWrapper';
export { OnboardingScreen } from './OnboardingScreen';
export { InfiniteCarousel, type CarouselHandle } from './pagers/InfiniteCarousel';
export { PageBackButton, Swiper, type SwiperHandle } from './pagers/Swiper';
export type { PageProps, PageEvent } from './pagers/usePages';
export { DatePicker } from './pickers/DatePicker';
export { InputDatePicker, InputPicker } from './pickers/InputPicker';
export { Select, type SelectHandle, type SelectOption } from './pickers/Select';
export { TextPicker } from './pickers/TextPicker';
export { ProgressBar } from './reading/ProgressBar';
export { ReadMore } from './reading/ReadMore';
export { ScrollProgress } from './reading/ScrollProgress';
export { Section } from './reading/Section';
export { HtmlLabel, HtmlText } from './richText/HtmlLabel';
export { HtmlView, RichText } from './richText/HtmlView';
export { Container } from './scrolling/Container';
export { ScrollView, ScrollableContainer } from './scrolling/ScrollView';
export { LeftShape, RightShape, Logo } from './logos';
export { SvgBgHalf2, SvgBgHalf5, SvgBgHalf6 } from './shapes';
export { ActionSheets } from './sheets/ActionSheets';
export { BottomSheet } from './sheets/BottomSheet';
export { ExpandableBottomSheet } from './sheets/ExpandableBottomSheet';
export { Modal } from './sheets/Modal';
export { ModalSheet } from './sheets/ModalSheet';
export { DefaultStatusBar, StatusBar } from './system/StatusBar';
export { RootView } from './system/RootView';
export { ListSystemTableRow } from './lists/ListSystemTableRow';
export { Bullet } from './text/Bullet';
export { FittedLabel } from './text/FittedLabel';
export { Label, type LabelProps } from './text/Label';
export {
  FullScreenTapHandlerProvider,
  useFullScreenTapHandler,
} from './tooltips/FullScreenTapHandler';
export { LegacyTooltip } from './tooltips/LegacyTooltip';
export { Spotlight } from './tooltips/Spotlight';
export { Tooltip } from './tooltips/Tooltip';
export { RenderIfVisible, RenderWhenVisible } from './RenderIfVisible';
