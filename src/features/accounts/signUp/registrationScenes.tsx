import { memo, useId } from 'react';

import { logoHalves } from '@/components/logoHalves';
import { Defs, G, Mask, Path, Svg } from '@/components/svg';
import communication from '@assets/registration/communication.json';
import connection from '@assets/registration/connection.json';
import intimacy from '@assets/registration/intimacy.json';
import { twained } from '@assets/wordmarks.json';

const HEIGHT = 212;

interface RegistrationSceneProps {
  name: string;
  scene: {
    width: number;
    ground: string;
    art: Drawn[];
    logo: { at: number[]; isCovered?: boolean };
  };
}

const SmallLogo = ({ at: [x = 0, y = 0] }: { at: number[] }) => (
  <G transform={`translate(${x - 26} ${y - 6})`}>
    <Path d={twained} fill="#FFF" transform="translate(12 -5.6) scale(0.42)" />
    <Path d={logoHalves.right.d} fill="#CCF0DA" transform="translate(5.6 -1.6) scale(0.1)" />
    <Path d={logoHalves.left.d} fill="#FFF" transform="translate(0.6 2) scale(0.053)" />
  </G>
);

/** A picture that is cut off at the edge of its violet background. */
function RegistrationScene({ name, scene }: RegistrationSceneProps) {
  const { width, ground, art, logo } = scene;
  const mask = useId();
  return (
    <Svg width={width} height={HEIGHT} viewBox={`0 0 ${width} ${HEIGHT}`} fill="none" aria-hidden>
      <Defs>
        <Mask id={mask} maskUnits="userSpaceOnUse" x={0} y={0} width={width} height={HEIGHT}>
          <Path d={ground} fill="#FFF" />
        </Mask>
      </Defs>
      <G id={`register screen-${name}`}>
        <Path d={ground} fill="#857FF0" />
        {logo.isCovered ? <SmallLogo at={logo.at} /> : null}
        <G mask={`url(#${mask})`}>
          <Drawing nodes={art} />
        </G>
        {logo.isCovered ? null : <SmallLogo at={logo.at} />}
      </G>
    </Svg>
  );
}

export const CommunicationAsset = memo(function CommunicationAsset() {
  return <RegistrationScene name="communication" scene={communication} />;
});

export const ConnectionAsset = memo(function ConnectionAsset() {
  return <RegistrationScene name="connection" scene={connection} />;
});

export const IntimacyAsset = memo(function IntimacyAsset() {
  return <RegistrationScene name="intimacy" scene={intimacy} />;
});

interface Shape {
  d: string;
  fill?: string;
  stroke?: string;
  width?: number;
  opacity?: number;
}

interface Group {
  children: Drawn[];
  at?: number[];
  rotate?: number;
  scale?: number | number[];
}

type Drawn = Shape | Group;

const transformOf = ({ at, rotate, scale }: Group) =>
  [
    at && `translate(${at.join(' ')})`,
    rotate && `rotate(${rotate})`,
    scale !== undefined && `scale(${[scale].flat().join(' ')})`,
  ]
    .filter(Boolean)
    .join(' ');

/** Draws a tree of groups and paths. Lines have round ends. */
const Drawing = ({ nodes }: { nodes: Drawn[] }) =>
  nodes.map((node, index) =>
    'd' in node ? (
      <Path
        key={index}
        d={node.d}
        fill={node.fill ?? 'none'}
        stroke={node.stroke}
        strokeWidth={node.width}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={node.opacity}
      />
    ) : (
      <G key={index} transform={transformOf(node)}>
        <Drawing nodes={node.children} />
      </G>
    ),
  );
