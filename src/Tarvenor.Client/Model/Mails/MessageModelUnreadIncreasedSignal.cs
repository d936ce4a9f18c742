namespace Tarvenor.Model.Mails;

/// <summary>There are more unread mails than before.</summary>
public sealed class MessageModelUnreadIncreasedSignal : Signal;
