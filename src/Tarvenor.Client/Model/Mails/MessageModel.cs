namespace Tarvenor.Model.Mails;

// STAND-IN(mail): the model holds only the counts from the login, and no mails.
/// The mails of the player.
public sealed class MessageModel : AbstractMessageModelBase<Resp.Message, MessageModelUpdateSignal, MessageModelUnreadIncreasedSignal>;
