namespace Tarvenor.Model.Mails;

/// How many mails are unread, and how many are read.
public sealed class MessageServiceCountChangedSignal : Signal<int, long>;
