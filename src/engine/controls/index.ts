export { Button, type ButtonState } from './button';
export { type Callback, EventHandler, notify } from './handler';
export { Layout } from './layout';
export { Mask } from './mask';
export { ProgressBar } from './progressBar';
export { ScrollBar, type ScrollEvent, ScrollView } from './scrollView';
export { type Margin, Widget } from './widget';
