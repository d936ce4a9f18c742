namespace Tarvenor.Model.SystemMails;

/// <summary>There are more unread system mails than before.</summary>
public sealed class SystemMessageModelUnreadIncreasedSignal : Signal;
