import {HostPage} from './HostPage';
import type {SurfaceProps} from './SurfaceProps';

export const MapSurface = ({surface}: SurfaceProps) => (
  <HostPage surface={surface}>
    <svg className="host-map" viewBox="0 0 390 240" preserveAspectRatio="xMidYMid slice">
      <rect width="390" height="240" fill="#eef1ec" />
      <path d="M0 176c70-26 120 14 190-6s120-58 200-30v100H0z" fill="#d3e5f2" />
      <path d="M40 20h90v62H40zM262 26h88v50h-88z" fill="#dcead2" />
      <path d="M0 108h390M96 0v240M226 0v240M0 44l390 96" stroke="#fff" strokeWidth="9" fill="none" />
      <path d="M96 108h130v-62" stroke="#5086fc" strokeWidth="5" fill="none" strokeLinejoin="round" />
      <circle cx="96" cy="108" r="8" fill="#1fb56c" stroke="#fff" strokeWidth="3" />
      <path d="M226 48s-13-13-13-23a13 13 0 0 1 26 0c0 10-13 23-13 23z" fill="#fe4444" />
      <circle cx="226" cy="25" r="5" fill="#fff" />
    </svg>
  </HostPage>
);
