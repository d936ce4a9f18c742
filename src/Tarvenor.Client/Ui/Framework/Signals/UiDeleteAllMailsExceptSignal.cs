namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Deletes all mails of a box but these.</summary>
public sealed class UiDeleteAllMailsExceptSignal : Signal<HashSet<long>, UiMailType>;
