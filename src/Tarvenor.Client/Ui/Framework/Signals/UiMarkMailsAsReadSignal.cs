namespace Tarvenor.Ui.Framework.Signals;

/// Marks these mails of a box as read.
public sealed class UiMarkMailsAsReadSignal : Signal<HashSet<long>, UiMailType>;
