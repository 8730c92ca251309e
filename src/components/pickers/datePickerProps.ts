interface DateRange {
  minimumDate: Date;
  maximumDate?: Date;
}

export interface DatePickerBaseProps extends DateRange {
  visible: boolean;
  /** The date at which it opens. */
  date: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

export interface DateFieldProps extends DateRange {
  date: Date;
  /** Called without a date while the input isn't a valid one or is out of range. */
  onChange: (date?: Date) => void;
}
