namespace Tarvenor.Ui.Data.Mails;

/// Finds the box in which a message lies.
public static class MailBoxes
{
    /// Every type but mails and system mails is a kind of report.
    public static IMailDataProvider GetMailBox(this IUiLogicData data, UiMailType type) => type switch
    {
        UiMailType.Mail => data.MailDataProvider,
        UiMailType.SystemMail => data.SystemMessagesDataProvider,
        _ => data.ReportDataProvider,
    };

    /// What changes when the messages of a box do.
    public static UiLogicEventType ChangesOf(UiMailType type) => type switch
    {
        UiMailType.Mail => UiLogicEventType.MailData,
        UiMailType.SystemMail => UiLogicEventType.SystemMessagesData,
        _ => UiLogicEventType.ReportData,
    };
}
