import { G, Path } from 'react-native-svg';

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

export type Drawn = Shape | Group;

const transformOf = ({ at, rotate, scale }: Group) =>
  [
    at && `translate(${at.join(' ')})`,
    rotate && `rotate(${rotate})`,
    scale !== undefined && `scale(${[scale].flat().join(' ')})`,
  ]
    .filter(Boolean)
    .join(' ');

/** Draws a tree of groups and outlines; lines have round ends. */
export const Drawing = ({ nodes }: { nodes: Drawn[] }) =>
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
