namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Marks all mails of a box as read but these.</summary>
public sealed class UiMarkAllMailsExceptAsReadSignal : Signal<HashSet<long>, UiMailType>;
