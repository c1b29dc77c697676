/*
 * Draws input fields with a label above and an error message below, either all those of the page
 * or a single one. The state lives in the InputFieldObj, which is handed down to the three parts;
 * the message listens to the field's error event by itself.
 */
import { Component } from 'react';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { SubComponent } from '@/core/SubComponent';
import { Div } from '@/view/Div';
import { getButtonHeight } from '@/view/getButtonHeight';
import type { FieldId } from './fieldKinds';
import { getActiveInputField } from './getActiveInputField';
import { InputFieldField } from './InputFieldField';
import type { InputFieldObj } from './InputFieldObj';

const smallText = { fontSizeFS: 12, lineHeightFS: 16, fontFamily: 'normal', color: '#686D73' } as const;

/** All fields of the page below each other. */
export class ActiveInputFields extends Component {
  /**
   * activeInputFields has to be set before this is drawn. The key ties each drawn field to its
   * object when the list changes.
   */
  override render() {
    return (
      <Div alignItems="center">
        {gState.activeInputFields!.map((field) => (
          <InputField key={field.getId()} obj={field} />
        ))}
      </Div>
    );
  }
}

/** A field with its label and what is wrong with it: the one given, or the page's field of a kind. */
export function InputField({ obj, id }: { obj?: InputFieldObj; id?: FieldId }) {
  // A given obj wins over an id. If there is neither, or the lookup finds nothing, drawing fails
  // with the error below.
  const field = obj ?? (id && getActiveInputField(id));
  if (!field) throw new Error(`There is no input field ${id}`);
  return (
    <Div marginTopNum={0.4 * getButtonHeight()} putSelfCenterHorizontal>
      <InputFieldHeader obj={field} />
      <InputFieldField obj={field} />
      <InputFieldErrorMessage obj={field} />
    </Div>
  );
}

export function InputFieldHeader({ obj }: { obj: InputFieldObj }) {
  const { label } = obj.getKind();
  // A label is required here, while the text input itself makes do with the placeholder.
  if (!label) throw new Error(`InputFieldHeader, input-field ${obj.getId()} not supported`);
  return <Div textId={label} {...smallText} marginBottomCW={8} marginLeftCW={16} />;
}

export class InputFieldErrorMessage extends SubComponent<{ obj: InputFieldObj }> {
  constructor(props: { obj: InputFieldObj }) {
    super(props);
    // Taken from the first props only, so each field object needs an instance of its own.
    this.subTo = props.obj.getErrorEvent();
  }

  /**
   * The box is drawn even without a message. Its minimum height holds the place for one line, and
   * screen readers announce a change in a live region that is already there.
   */
  override render() {
    return (
      <Div aria-live="polite" marginTopCW={8} marginHorizontalCW={16} maxWidthNum={cw(295)} minHeightCW={16}>
        <Div text={this.props.obj.getErrorMessage() ?? ''} {...smallText} />
      </Div>
    );
  }
}
