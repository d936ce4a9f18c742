namespace Tarvenor.Model.Mails;

/// The server has deleted a mail.
public sealed class MessageServiceDeleteResponseSignal : Signal<Resp.MessageId>;
