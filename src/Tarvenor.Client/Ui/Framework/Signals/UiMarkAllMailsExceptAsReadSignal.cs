namespace Tarvenor.Ui.Framework.Signals;

/// Marks all mails of a box as read but these.
public sealed class UiMarkAllMailsExceptAsReadSignal : Signal<HashSet<long>, UiMailType>;
