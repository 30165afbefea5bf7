/** The numbers that the screens show and dial. */
export const hotline = {
  customerService: '400-300-9656',
  /** For a driver whose truck has left the planned route. */
  routeDeviation: '400-300-9658',
};
