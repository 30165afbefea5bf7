/*
 * Gathers answers under the number of their order and draws one card for each order, with a button
 * for each of its answers.
 */
import type {Surface, Answer, OrderCard} from '../../Surface';

interface Props {
  surface: Surface;
  answers: Answer[];
}

/** The orders among the answers, each with its buttons. */
export const OrderCards = ({surface, answers}: Props) => {
  // A `Map` keeps the order of first insertion: answers for A, B and A give two cards, A first
  // with two buttons.
  const orders = new Map<string, {order: OrderCard; actions: Answer[]}>();
  for (const answer of answers) {
    const {order} = answer;
    if (!order) continue;
    const {actions} = orders.get(order.number) ?? {actions: []};
    // Setting a known number again keeps its place but takes the order's details from the latest
    // answer.
    orders.set(order.number, {order, actions: [...actions, answer]});
  }
  // Buttons drop the number from their label, since the card already shows it.
  return [...orders.values()].map(({order: {number, from, to, cargo, price, notes}, actions}) => (
    <article key={number} className="host-order">
      <h3>
        <span>{from}</span>
        <i>→</i>
        <span>{to}</span>
      </h3>
      <p>{cargo}</p>
      <ul>
        {notes.map(note => (
          <li key={note}>{note}</li>
        ))}
      </ul>
      <small>{number}</small>
      <footer>
        <strong className={price.startsWith('¥') ? undefined : 'words'}>{price}</strong>
        <nav>
          {actions.map(action => (
            <button key={action.label} onClick={() => surface.answer(action.value)}>
              {action.label.replace(number, '').trim()}
            </button>
          ))}
        </nav>
      </footer>
    </article>
  ));
};
