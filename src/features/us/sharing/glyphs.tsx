import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';

/** Marks of the ways to share, each in the colours it is known by. */
export const InstagramIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Defs>
      <RadialGradient id="instagram" cx="0%" cy="95.106%" r="91.478%">
        <Stop offset="0" stopColor="#FD5" />
        <Stop offset="0.1" stopColor="#FD5" />
        <Stop offset="0.5" stopColor="#FF543E" />
        <Stop offset="1" stopColor="#C837AB" />
      </RadialGradient>
    </Defs>
    <Path
      fillRule="evenodd"
      fill="url(#instagram)"
      d="M7 2h10a5 5 0 0 1 5 5v10a5 5 0 0 1-5 5H7a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5Zm0 2a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7a3 3 0 0 0-3-3Zm5 3.5a4.5 4.5 0 1 1 0 9 4.5 4.5 0 0 1 0-9Zm0 2a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5Zm4.8-3.5a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4Z"
    />
  </Svg>
);

export const MessagingIcon = () => (
  <Svg width={25} height={24} viewBox="0 0 25 24" aria-hidden>
    <Path
      fill="#32D74B"
      d="M12.5 3C6.7 3 2 6.8 2 11.5c0 2.7 1.5 5 3.9 6.6-.1 1-.6 2-1.5 2.7 1.7.1 3.4-.4 4.7-1.3 1.1.3 2.2.5 3.4.5 5.8 0 10.5-3.8 10.5-8.5S18.3 3 12.5 3Z"
    />
  </Svg>
);

export const EmailIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Path
      fill="#857FF0"
      d="M4 5h16a1 1 0 0 1 .9.6L12 12.2 3.1 5.6A1 1 0 0 1 4 5ZM3 8v10a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1V8l-8.4 6.2a1 1 0 0 1-1.2 0Z"
    />
  </Svg>
);
