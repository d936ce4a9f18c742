namespace Tarvenor.Ui.Framework.Signals;

/// <summary>A signal about a mail: its id and its box.</summary>
public abstract class UiMailSignal : Signal<long, UiMailType>;
