/** Tells whether an answer still matters: only that to the last question does. */
export class Latest {
  #question = 0;

  /** Begins a question. Ask the result when the answer is there; nothing before it matters any more. */
  begin(): () => boolean {
    const question = ++this.#question;
    return () => question === this.#question;
  }

  /** No answer matters any more, until the next question. */
  end(): void {
    this.#question++;
  }
}
