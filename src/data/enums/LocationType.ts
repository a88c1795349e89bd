/** Where the player is. */
const LocationType = {
  mainCity: 'mainCity',
  room: 'room',
} as const;

type LocationType = (typeof LocationType)[keyof typeof LocationType];

export default LocationType;
