/*
 * Decides which buttons an opened message offers and carries out their clicks. WireButtons
 * connects the handlers once; UpdateHeaderButtons must run again for each message, since
 * visibility depends on the type, sender, age and alliance. The handlers read m_messageId and
 * m_messageType at the time of the click. Deleting uses the paging methods to move to a neighbour
 * first.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Mails;

// The buttons around an opened message.
public sealed partial class UiReportDialog
{
    /// Two weeks. The server keeps no older mails as evidence.
    const long REPORT_USER_TIME_FRAME = 1_209_600;

    [Authored] public UiButton m_btOpenSenderProfile, m_btReply, m_btReplyAll, m_btDelete, m_btReportUser;

    [Authored] public SceneObject m_foot;

    [Inject] public UiDeleteMailSignal DeleteMailSignal { get; set; }
    [Inject] public UiOpenPlayerProfileByNameSignal OpenProfileSignal { get; set; }

    /// True for a mail that a player has written, and not the game in a player's name.
    public bool IsPlayerMail() => m_messageType == UiMailType.Mail && !Data.MailDataProvider.NeedsLocalization(m_messageId);
    /// <summary>
    /// A mail belongs to an alliance when its alliance id is not 0. The check for a player's mail
    /// comes first, as the id is looked up among the mails only.
    /// </summary>
    public bool IsAllianceMail() => IsPlayerMail() && Data.MailDataProvider.GetAllianceId(m_messageId) != 0;

    /// A player complains neither about himself nor about his alliance's mails.
    public static bool CanReportUser(bool isPlayerMail, bool isAllianceMail, bool isOwn, long ageSeconds) =>
        isPlayerMail && !isAllianceMail && !isOwn && ageSeconds <= REPORT_USER_TIME_FRAME;

    void WireButtons()
    {
        m_btOpenSenderProfile.SetClickCallback(OnBtOpenSenderProfile);
        m_btReply.SetClickCallback(_ => Reply(toAll: false));
        m_btReplyAll.SetClickCallback(_ => Reply(toAll: true));
        m_btDelete.SetClickCallback(OnBtDelete);
        m_btReportUser.SetClickCallback(OnBtReportUser);
    }

    void UpdateHeaderButtons()
    {
        // The age is in seconds. At exactly 1,209,600 (14 × 86,400) the mail can still be
        // reported, at 1,209,601 no longer.
        long age = Data.ServerTimeDataProvider.CurrentTime - Provider.GetTimestamp(m_messageId);
        bool isOwn = Provider.GetSender(m_messageId).id == Data.PlayerDataProvider.GetId();
        m_btReply.SceneObject.SetActive(IsPlayerMail());
        m_btReplyAll.SceneObject.SetActive(IsAllianceMail());
        m_btReportUser.SceneObject.SetActive(CanReportUser(IsPlayerMail(), IsAllianceMail(), isOwn, age));
        m_btDelete.SceneObject.SetActive(m_messageType != UiMailType.SystemMail);
        // Copies the state of the delete button, so it has to follow the line that sets it.
        m_foot.SetActive(m_btDelete.SceneObject.ActiveSelf);
        m_btOpenSenderProfile.SceneObject.SetActive(IsPlayerMail());
    }

    bool OnBtDelete(UiButton button)
    {
        // Paging may change both fields, so the message to delete is remembered beforehand. Only a
        // message with no neighbour on either side closes the dialog.
        var (id, type) = (m_messageId, m_messageType);
        if (!ShowNextMail() && !ShowPrevMail()) DialogManager?.GoBack();
        DeleteMailSignal.Dispatch(id, type);
        return true;
    }

    static bool Reply(bool toAll)
    {
        SelectionModel.SelectedMailRecipient = "";
        Data.StateModel.MailReplyToAll = toAll;
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.Invalid;           // the form would take it for a new letter to the alliance
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }

    bool OnBtOpenSenderProfile(UiButton button)
    {
        var sender = Data.MailDataProvider.GetSender(m_messageId);
        // A sender without a name has no profile to open, since the signal looks it up by name.
        if (UiPlayerInfo.IsNull(sender) || string.IsNullOrEmpty(sender.name)) return false;
        OpenProfileSignal.Dispatch(sender.name);
        return true;
    }

    bool OnBtReportUser(UiButton button)
    {
        // The handler checks again by itself and does not rely on the button being hidden.
        if (!IsPlayerMail()) return false;
        MessageBox?.ShowReportChatMessageBox(m_messageId);
        return true;
    }
}
