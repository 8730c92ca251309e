import type { FormEvent, PropsWithChildren } from 'react';

// `contents` leaves the layout to the fields, as on phones.
const style = { display: 'contents' };

const stayOnPage = (event: FormEvent) => event.preventDefault();

export function Form({ children }: PropsWithChildren) {
  return (
    <form style={style} onSubmit={stayOnPage}>
      {children}
    </form>
  );
}
