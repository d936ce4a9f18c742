namespace Tarvenor.Ui.Framework.Signals;

/// Deletes all mails of a box but these.
public sealed class UiDeleteAllMailsExceptSignal : Signal<HashSet<long>, UiMailType>;
