namespace Tarvenor.Model.SystemMails;

/// <summary>How many system mails are unread, and how many are read.</summary>
public sealed class SystemMessageServiceCountChangedSignal : Signal<int, long>;
