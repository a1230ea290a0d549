/** Whether the two connections of the Internet Booster work. The back end calls the booster "toolkit". */
export interface ToolkitConnectionInfo {
  mobileStatusOk: boolean;
  routerStatusOk: boolean;
}

/** A direction in which to point the booster. */
export interface ToolkitOrientationInfo {
  order: number;
  direction: Exclude<OrientationType, OrientationType.UNKNOWN>;
  /** The most that it gives, in Mbit/s. */
  speed: number;
}

/** The members' names end the keys of their texts. */
export enum OrientationType {
  NORTH,
  NORTH_EAST,
  NORTH_WEST,
  SOUTH,
  SOUTH_EAST,
  SOUTH_WEST,
  EAST,
  WEST,
  ALL,
  UNKNOWN,
}

export function mapToolkitDto(answer: Partial<ToolkitConnectionInfo>): ToolkitConnectionInfo {
  return { mobileStatusOk: !!answer.mobileStatusOk, routerStatusOk: !!answer.routerStatusOk };
}

export interface ToolkitOrientationDto extends Omit<ToolkitOrientationInfo, 'direction'> {
  direction?: string;
}

export function mapToolkitOrientationDtos(answer: ToolkitOrientationDto[] | null): ToolkitOrientationInfo[] {
  return (answer ?? []).flatMap(({ order, speed, direction: text }) => {
    const direction = mapToolkitOrientationDirection(text);
    return direction === OrientationType.UNKNOWN ? [] : { order, direction, speed };
  });
}

const mapToolkitOrientationDirection = (text = '') => directions.get(text) ?? OrientationType.UNKNOWN;

const directions = new Map([
  ['NORTH', OrientationType.NORTH],
  ['NORTH-EAST', OrientationType.NORTH_EAST],
  ['NORTH-WEST', OrientationType.NORTH_WEST],
  ['SOUTH', OrientationType.SOUTH],
  ['SOUTH-EAST', OrientationType.SOUTH_EAST],
  ['SOUTH-WEST', OrientationType.SOUTH_WEST],
  ['EAST', OrientationType.EAST],
  ['WEST', OrientationType.WEST],
  ['ALL', OrientationType.ALL],
]);
