namespace Tarvenor.Ui.Framework.Signals;

/// A signal about a mail: its id and its box.
public abstract class UiMailSignal : Signal<long, UiMailType>;
