import type { ReactNode } from 'react';
import './info-card.css';

/** A subject that the reader may want to know more about: one sentence and what opens it. */
export function InfoCard(props: { title: string; line: string; children: ReactNode }) {
  return (
    <section className="info-card">
      <h2>{props.title}</h2>
      <p>{props.line}</p>
      {props.children}
    </section>
  );
}
