namespace Tarvenor.Ui.Data.Mails;

/// <summary>The mailbox for messages of the game's makers.</summary>
public interface ISystemMessagesDataProvider : IMailDataProvider;
