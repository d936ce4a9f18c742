namespace Tarvenor.Ui.Data.Mails;

/// <summary>Finds the box in which a message lies.</summary>
public static class MailBoxes
{
    /// <summary>Every type but mails and system mails is a kind of report.</summary>
    public static IMailDataProvider GetMailBox(this IUiLogicData data, UiMailType type) => type switch
    {
        UiMailType.Mail => data.MailDataProvider,
        UiMailType.SystemMail => data.SystemMessagesDataProvider,
        _ => data.ReportDataProvider,
    };

    /// <summary>What changes when the messages of a box do.</summary>
    public static UiLogicEventType ChangesOf(UiMailType type) => type switch
    {
        UiMailType.Mail => UiLogicEventType.MailData,
        UiMailType.SystemMail => UiLogicEventType.SystemMessagesData,
        _ => UiLogicEventType.ReportData,
    };
}
