namespace Tarvenor.Model.SystemMails;

/// There are more unread system mails than before.
public sealed class SystemMessageModelUnreadIncreasedSignal : Signal;
