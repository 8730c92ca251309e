interface DateRange {
  minimumDate: Date;
  maximumDate?: Date;
}

export interface DatePickerBaseProps extends DateRange {
  visible: boolean;
  /** Where it opens. */
  date: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

export interface DateFieldProps extends DateRange {
  date: Date;
  /** Without a date while what is typed is none, or outside the range. */
  onChange: (date?: Date) => void;
}
