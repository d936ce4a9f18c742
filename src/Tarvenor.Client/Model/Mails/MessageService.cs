namespace Tarvenor.Model.Mails;

// STAND-IN(mail): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of mails.
public sealed class MessageService() : ComingService(
    "messages", typeof(Resp.Message), typeof(Resp.MessageHeaderList), typeof(Resp.MessageCount), typeof(Resp.MessageId)), IMessageService;
