/*
 * Opens the boxes that SpecialBoxes builds. Each Show method passes its field and the matching
 * factory to Get, which builds the box once and returns the same one from then on. Data for a
 * single showing, such as the reminders or the report action, is therefore given to Open and not
 * to the factory.
 */
using Tarvenor.Model.Chats;
using Tarvenor.Model.Mails;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Boxes with special content. Each is built on first use and lies behind the general box, which may show a message about it.</summary>
public sealed partial class UiMessageBoxManager
{
    UISelectLanguageMessageBox? m_selectLanguageMessageBox;
    UiSharingMessageBox? m_sharingMessageBox;
    UiRatingMessageBox? m_ratingMessageBox;
    UiReportChatMessageBox? m_reportChatMessageBox;
    UiMissedNotificationsMessageBox? m_missedNotificationsMessageBox;

    [Inject] public ChatReportMessageSignal ChatReportMessageSignal { get; set; }
    [Inject] public MessageServiceReportMessageSignal MessageServiceReportMessageSignal { get; set; }

    public void ShowSelectLanguageMessageBox() => Get(ref m_selectLanguageMessageBox, SpecialBoxes.SelectLanguage).Open();
    public void ShowSharingMessageBox() => Get(ref m_sharingMessageBox, SpecialBoxes.Sharing).Open();
    public void ShowRatingMessageBox() => Get(ref m_ratingMessageBox, SpecialBoxes.Rating).Open();
    public void ShowMissedNotifications(IReadOnlyList<Reminder> reminders) =>
        Get(ref m_missedNotificationsMessageBox, SpecialBoxes.MissedNotifications).Open(reminders);
    public void ShowReportChatMessageBox(ITvChatMessage message) => AskWhatIsWrong(reason => ChatReportMessageSignal.Dispatch(message, reason));
    /// <summary>Reports a mail from another player.</summary>
    public void ShowReportChatMessageBox(long messageId) => AskWhatIsWrong(reason => MessageServiceReportMessageSignal.Dispatch(messageId, reason));

    /// <summary>
    /// Chat messages and mails share one box; the action passed on each opening decides which
    /// signal gets the reason.
    /// </summary>
    void AskWhatIsWrong(Action<string> report) => Get(ref m_reportChatMessageBox, SpecialBoxes.ReportMessage).Open(report);

    /// <summary>
    /// The field is passed by ref so that the new box is stored in it for the next call.
    /// </summary>
    T Get<T>(ref T? box, Func<SceneObject, T> build) where T : UiSpecialMessageBox
    {
        if (box != null) return box;
        box = build(SceneObject);
        // Taking the general box's index moves that box one place up: if it was at 3, the new box
        // gets 3 and the general one 4, which keeps it in front.
        box.Transform.SiblingIndex = m_messageBox.Transform.SiblingIndex;
        return box;
    }
}
