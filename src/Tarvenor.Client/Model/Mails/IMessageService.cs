namespace Tarvenor.Model.Mails;

/// Reads, writes and deletes mails.
public interface IMessageService;
