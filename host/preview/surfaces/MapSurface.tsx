import {HostPage} from './HostPage';
import type {SurfaceProps} from './SurfaceProps';

/** The way to a place; where places are chosen, they stand below it. */
export const MapSurface = ({surface}: SurfaceProps) => (
  <HostPage surface={surface}>
    <svg className="host-map" viewBox="0 0 390 800" preserveAspectRatio="xMidYMin slice">
      <rect width="390" height="800" fill="#eef1ec" />
      <path
        d="M0 500c80-30 130 16 210-8s110-52 180-26v120c-70-26-110 2-180 26S80 590 0 620z"
        fill="#d3e5f2"
      />
      <path d="M24 150h96v90H24zM256 36h104v70H256zM30 660h110v90H30zM262 640h90v110h-90z" fill="#dcead2" />
      <path
        d="M0 130h390M0 270h390M0 420h390M0 640h390M140 0v800M240 0v800M350 0v800M0 20l390 130M0 780l390-150"
        stroke="#fff"
        strokeWidth="9"
        fill="none"
      />
      <path d="M140 360V270h100V130" stroke="#5086fc" strokeWidth="6" fill="none" strokeLinejoin="round" />
      <circle cx="140" cy="360" r="9" fill="#1fb56c" stroke="#fff" strokeWidth="3" />
      <path d="M240 130s-15-15-15-27a15 15 0 0 1 30 0c0 12-15 27-15 27z" fill="#fe4444" />
      <circle cx="240" cy="103" r="5.5" fill="#fff" />
    </svg>
  </HostPage>
);
