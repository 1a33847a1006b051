import type { Button, TextInput } from '#engine';

/** Lets Enter lead from field to field, and from the last one on to the form's button. */
export function leadOn(fields: readonly TextInput[], button: Button): void {
  for (const [i, field] of fields.entries()) {
    const next = fields[i + 1];
    const go = (): void => {
      if (next) {
        next.focus();
        return;
      }
      field.blur();
      if (!button.disabled) button.emit('click');
    };
    field.on('enter', go, field);
  }
}
