namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Marks these mails of a box as read.</summary>
public sealed class UiMarkMailsAsReadSignal : Signal<HashSet<long>, UiMailType>;
