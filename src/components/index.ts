// The kit's one public entry. Each name loads its module when it is first used.
export { Badge } from './badges/Badge';
export { Button } from './buttons/Button';
export { Pressable } from './buttons/Pressable';
export { ImageIcon } from './icons/ImageIcon';
export { Avatar } from './images/Avatar';
export { Backdrop } from './images/Backdrop';
export { Gradient } from './images/Gradient';
export { Image } from './images/Image';
export { ImageBackground } from './images/ImageBackground';
export { Column } from './layout/Column';
export { Filler } from './layout/Filler';
export { Row } from './layout/Row';
export { Label } from './text/Label';
