namespace Tarvenor.Model.Mails;

/// <summary>How many mails are unread, and how many are read.</summary>
public sealed class MessageServiceCountChangedSignal : Signal<int, long>;
