namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Deletes these mails of a box.</summary>
public sealed class UiDeleteMailsSignal : Signal<HashSet<long>, UiMailType>;
