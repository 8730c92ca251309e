import { ImageBackground } from '@/components';
import { ImageSources } from '@/components/pictures';

export const WelcomePicture = () => <ImageBackground source={ImageSources.ONBOARDING_0} />;
