namespace Tarvenor.Ui.Data.Mails;

/// The mailbox for messages of the game's makers.
public interface ISystemMessagesDataProvider : IMailDataProvider;
