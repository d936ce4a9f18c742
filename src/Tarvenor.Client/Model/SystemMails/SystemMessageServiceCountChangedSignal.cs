namespace Tarvenor.Model.SystemMails;

/// How many system mails are unread, and how many are read.
public sealed class SystemMessageServiceCountChangedSignal : Signal<int, long>;
