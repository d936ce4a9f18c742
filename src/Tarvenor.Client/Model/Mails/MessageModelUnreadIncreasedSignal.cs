namespace Tarvenor.Model.Mails;

/// There are more unread mails than before.
public sealed class MessageModelUnreadIncreasedSignal : Signal;
