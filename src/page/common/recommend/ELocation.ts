/** The user's position, as the host gives it. */
export class ELocation {
  longitude?: string;
  latitude?: string;
}
