/*
 * Draws two selects and a checkbox for each condition. It keeps no state: a change goes out
 * through `onChange` as a copy with the other fields kept, and shows only when the caller passes
 * it back in.
 */
import {users} from '../../backEnd/story/people';
import type {PreviewAddress, User} from '../address';
import {conditions, type Condition} from '../conditions';

interface Props {
  options: PreviewAddress;
  onChange: (options: PreviewAddress) => void;
}

/** How the screens are opened: in which language, for whom, and with which troubles. */
export const ListOptions = ({options, onChange}: Props) => {
  const chosen = options.conditions ?? [];
  // Works on a new array each time: with 'slow' chosen, toggling 'offline' gives slow, offline,
  // and toggling it again gives slow.
  const toggle = (condition: Condition) =>
    onChange({
      ...options,
      conditions: chosen.includes(condition)
        ? chosen.filter(each => each !== condition)
        : [...chosen, condition],
    });

  // An option's value is text, so '' stands for undefined in both directions: an unset field shows
  // the first option, and choosing that one unsets the field.
  return (
    <div className="options">
      <select
        aria-label="Language"
        onChange={event => onChange({...options, language: event.target.value === 'ul' ? 'ul' : undefined})}
        value={options.language ?? ''}
      >
        <option value="">中文</option>
        <option value="ul">ئۇيغۇرچە</option>
      </select>
      <select
        aria-label="Signed in"
        onChange={event =>
          onChange({...options, user: (event.target.value || undefined) as User | undefined})
        }
        value={options.user ?? ''}
      >
        <option value="">User as the screen needs</option>
        {Object.entries(users).map(([name, {memberName}]) => (
          <option key={name} value={name}>
            {name} {memberName}
          </option>
        ))}
      </select>
      {Object.entries(conditions).map(([name, {title}]) => (
        <label key={name}>
          <input
            checked={chosen.includes(name as Condition)}
            onChange={() => toggle(name as Condition)}
            type="checkbox"
          />
          {title}
        </label>
      ))}
    </div>
  );
};
