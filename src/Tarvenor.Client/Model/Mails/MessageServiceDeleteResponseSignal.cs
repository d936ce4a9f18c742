namespace Tarvenor.Model.Mails;

/// <summary>The server has deleted a mail.</summary>
public sealed class MessageServiceDeleteResponseSignal : Signal<Resp.MessageId>;
