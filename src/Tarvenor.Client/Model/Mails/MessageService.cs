namespace Tarvenor.Model.Mails;

/// Hears of mails.
public sealed class MessageService() : ComingService(
    "messages", typeof(Resp.Message), typeof(Resp.MessageHeaderList), typeof(Resp.MessageCount), typeof(Resp.MessageId)), IMessageService;
