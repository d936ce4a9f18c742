namespace Tarvenor.Ui.Framework.Signals;

/// Deletes these mails of a box.
public sealed class UiDeleteMailsSignal : Signal<HashSet<long>, UiMailType>;
