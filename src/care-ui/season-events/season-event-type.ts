export enum SeasonEventType {
  LET_IT_SNOW = 'LET_IT_SNOW',
  FINDING_TOBBO = 'FINDING_TOBBO',
}
