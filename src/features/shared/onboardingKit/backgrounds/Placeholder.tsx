import { Column } from '@/components';

export const Placeholder = () => <Column inline="f:1 bg:@primaryColorLight" />;
