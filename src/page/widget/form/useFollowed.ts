import {useState} from 'react';

/** State that starts with the owner's value, changes on its own, and follows the owner whenever that value changes. */
export const useFollowed = <T>(value: T) => {
  const [given, setGiven] = useState(value);
  const [own, setOwn] = useState(value);
  if (given !== value) {
    setGiven(value);
    setOwn(value);
  }
  return [own, setOwn] as const;
};
