namespace Tarvenor.Model.Mails;

/// The mails of the player.
public sealed class MessageModel : AbstractMessageModelBase<Resp.Message, MessageModelUpdateSignal, MessageModelUnreadIncreasedSignal>;
