/*
 * Shows one message, known by its id and type, beside the list of its mailbox. Opening the dialog
 * or clicking a row leads to SetMessageId, which stores the message, publishes it in
 * SelectionModel, asks for the text if only the header is there, and marks the dialog dirty;
 * UpdateContent then draws it or leaves if it is gone. Swipes and deletion go through
 * MessagePager, which may have to wait for a header. The list and this dialog share
 * SelectionModel, so the selection has to be right before the listeners are added.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The dialog with one opened mail, system mail or report. The mailbox is shown beside it.</summary>
public sealed class UiReportDialog : UiServerDrivenView
{
    /// <summary>
    /// Stands for no message. It is below 0, so the checks for valid ids leave it out.
    /// </summary>
    const long NONE = -1;
    /// <summary>Two weeks, in seconds. The server does not keep older mails as evidence.</summary>
    const long REPORT_USER_TIME_FRAME = 1_209_600;

    [Authored] public UiDialog m_dialog;
    [Authored] public UiMailList m_list;
    [Authored] public SceneObject m_footVeil;
    [Authored] public UiReport m_report;
    [Authored] public UiMail m_mail;
    [Authored] public SceneObject m_containerReport, m_containerMail, m_loading;
    [Authored] public UiMailValue[] m_mailValues = [];
    [Authored] public UiResetScrollbar[] m_scrollerResetters = [];
    [Authored] public UiMailEntryAppearance m_appearance;
    [Authored] public UiButton m_btOpenSenderProfile, m_btReply, m_btReplyAll, m_btDelete, m_btReportUser;
    [Authored] public SceneObject m_foot;

    readonly MessagePager m_pager;
    UiMailType m_messageType;
    long m_messageId = NONE;

    /// <summary>
    /// Injected properties are not set yet when the pager receives the dialog, so its constructor
    /// must not use them.
    /// </summary>
    public UiReportDialog() => m_pager = new(this);

    [Inject] public MailboxRequests Requests { get; set; }
    [Inject] public ShowLoadingIndicatorSignal LoadingIndicatorSignal { get; set; }
    [Inject] public UiDeleteMailSignal DeleteMailSignal { get; set; }
    [Inject] public UiOpenPlayerProfileByNameSignal OpenProfileSignal { get; set; }
    [Inject] public UiReadMailSignal ReadMailSignal { get; set; }
    [Inject] public TouchSwipeSignal TouchSwipeSignal { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }

    /// <summary>
    /// Looked up from the current type on each access, so a change of m_messageType switches the
    /// mailbox at once.
    /// </summary>
    public IMailDataProvider Provider => Data.GetMailBox(m_messageType);
    public UiMailType MailType => m_messageType;
    public long Id => m_messageId;

    /// <summary>
    /// Told by the provider's interface and not by the type, as there are several types of reports.
    /// </summary>
    bool IsReport => Provider is IReportDataProvider;

    /// <summary>True for a mail that a player has written. The game also sends mails in a player's name.</summary>
    public bool IsPlayerMail() => m_messageType == UiMailType.Mail && !Data.MailDataProvider.NeedsLocalization(m_messageId);
    /// <summary>
    /// The order matters: the alliance id is looked up among the mails, so the type has to be
    /// checked before.
    /// </summary>
    public bool IsAllianceMail() => IsPlayerMail() && Data.MailDataProvider.GetAllianceId(m_messageId) != 0;

    /// <summary>Players cannot report their own mails or those to their alliance.</summary>
    public static bool CanReportUser(bool isPlayerMail, bool isAllianceMail, bool isOwn, long ageSeconds) =>
        isPlayerMail && !isAllianceMail && !isOwn && ageSeconds <= REPORT_USER_TIME_FRAME;

    /// <summary>Returns false if this is the last message.</summary>
    public bool ShowNextMail() => m_pager.ShowNext();
    /// <summary>Returns false if this is the first message.</summary>
    public bool ShowPrevMail() => m_pager.ShowPrevious();

    public void SetMessageId(long id, UiMailType type)
    {
        // The same message again is ignored only if its text is loaded; with just a header, the
        // call goes on and asks for the text once more. The types are compared first, so that
        // Provider is the mailbox the id belongs to.
        if (id == m_messageId && type == m_messageType && !Provider.IsHeaderOnly(id)) return;
        (m_messageId, m_messageType) = (id, type);
        SelectionModel.SetSelectedMail(id, type);
        // Provider already follows the new type here. NONE and 0 are no messages to read, so
        // nothing is requested for them.
        if (id > 0 && Provider.IsHeaderOnly(id)) ReadMailSignal.Dispatch(id, type);
        foreach (var resetter in m_scrollerResetters)
            if (resetter.SceneObject.ActiveInHierarchy) resetter.ResetDelayed();
        // The list highlights the row whose id is in SelectionModel, so it is refreshed after the
        // model has changed.
        m_list.RefreshRows();
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A data event may bring the header the pager waits for. If the pager then shows that
        // message, drawing the old one would be wasted.
        if (updateType != UiLogicEventType.WasDirty && m_pager.ShowAwaited()) return;
        // The message is no longer in its mailbox, for example because it was deleted, so there is
        // nothing left to draw.
        if (Provider.GetType(m_messageId) == UiMailType.Invalid)
        {
            DialogManager?.GoBack();
            return;
        }
        m_appearance.Apply(Provider, m_messageId, read: false);
        ShowContent();
        string type = UiTextTools.FormatMailType(m_messageType);
        // The index counts from 0 and the title from 1: index 2 of 15 messages gives "(3/15)".
        m_dialog.SetTopBarTitle($"{type} ({Provider.GetIndex(m_messageId) + 1}/{Provider.GetCount()})", localize: false);
        foreach (var value in m_mailValues) value.SetMessageId(m_messageId, m_messageType);
        UpdateHeaderButtons();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The function reads the fields when it is called, so it yields the message shown at that
        // moment and not the one at wake-up. OnEnabled takes the context back from LocalContext.
        m_dialog.GetCurrentPage = () => new MessageContext(m_messageId, m_messageType);
    }

    /// <summary>Since the player left the message, he may have looked at another mailbox.</summary>
    protected override void OnEnabled()
    {
        // Has to come before AddListeners, which takes the message to show from SelectionModel.
        if (LocalContext is MessageContext(var id, var type)) SelectionModel.SetSelectedMail(id, type);
        UiMailDialog.SetActionButtons(m_dialog, m_footVeil);
        base.OnEnabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        WireButtons();
        m_list.ClickCallback = OnEntrySelected;
        UpdateEventType(UiLogicEventType.MailData | UiLogicEventType.ReportData | UiLogicEventType.SystemMessagesData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // The dialog gets its message only from the model, so whoever opens it has to set the
        // selection before.
        SetMessageId(SelectionModel.SelectedMailId, SelectionModel.SelectedMailScreen);
        TouchSwipeSignal.AddListener(OnSwipe);
        ExecuteActionSignal.AddListener(OnExecuteAction);
    }

    protected override void RemoveListeners()
    {
        TouchSwipeSignal.RemoveListener(OnSwipe);
        ExecuteActionSignal.RemoveListener(OnExecuteAction);
        // Otherwise a header that arrives after closing would still count as awaited, and the next
        // opening could jump to it.
        m_pager.ForgetAwaited();
        base.RemoveListeners();
    }

    /// <summary>Shows a placeholder until a mail's text is loaded. System mails have their text in the header.</summary>
    void ShowContent()
    {
        bool isWaiting = m_messageType != UiMailType.SystemMail && Provider.IsHeaderOnly(m_messageId);
        m_loading.SetActive(isWaiting);
        m_containerReport.SetActive(IsReport && !isWaiting);
        m_containerMail.SetActive(!IsReport && !isWaiting);
        // The message is handed over even while its container is hidden behind the placeholder.
        if (IsReport) m_report.ReportId = m_messageId;
        else m_mail.Initialize(m_messageId, m_messageType);
    }

    void OnEntrySelected(UiMailEntry.EntryData entry)
    {
        var box = Data.GetMailBox(entry.m_type);
        // A row knows only its index. A negative id means that the header is not loaded, and the
        // click does nothing. The type is asked for by id, because the reports in one mailbox
        // differ in type.
        if (box.GetId(entry.m_idx) is >= 0 and var id) SetMessageId(id, box.GetType(id));
    }

    /// <summary>The tabs return to the mailbox, which is usually the previous dialog.</summary>
    static void OnExecuteAction(UiActionButtonType action)
    {
        // Actions that stand for no mailbox are passed over.
        if (UiMailDialog.GetMailType(action) is not { } type || DialogManager is not { } dialogs) return;
        bool isBehind = dialogs.GetLastDialogType() == DialogType.Mail;
        // Set before the mailbox opens, so that it shows the chosen tab with no message selected.
        SelectionModel.SetSelectedMail(NONE, type);
        if (isBehind) dialogs.GoBack();
        else
        {
            // This dialog leaves the history, so that going back from the mailbox does not return
            // to the message.
            dialogs.RemoveCurrentFromHistoryEntry();
            DialogType.Mail.OpenDialog(closeOthers: true);
        }
    }

    void OnSwipe(SwipeDirection direction)
    {
        // With a message box open, the swipe must not change the message behind it. Directions
        // other than left lead to the previous message, and at either end nothing happens.
        if (MessageBox?.Box.IsOpen == true) return;
        if (direction == SwipeDirection.Left) ShowNextMail();
        else ShowPrevMail();
    }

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
        // In seconds, as CanReportUser expects: 1,209,600 is still accepted, 1,209,601 is not.
        long age = Data.ServerTimeDataProvider.CurrentTime - Provider.GetTimestamp(m_messageId);
        bool isOwn = Provider.GetSender(m_messageId).id == Data.PlayerDataProvider.GetId();
        m_btReply.SceneObject.SetActive(IsPlayerMail());
        m_btReplyAll.SceneObject.SetActive(IsAllianceMail());
        m_btReportUser.SceneObject.SetActive(CanReportUser(IsPlayerMail(), IsAllianceMail(), isOwn, age));
        m_btDelete.SceneObject.SetActive(m_messageType != UiMailType.SystemMail);
        // Reads the state of the delete button, so it has to come after the line that sets it.
        // System mails therefore have no foot.
        m_foot.SetActive(m_btDelete.SceneObject.ActiveSelf);
        m_btOpenSenderProfile.SceneObject.SetActive(IsPlayerMail());
    }

    bool OnBtDelete(UiButton button)
    {
        var (id, type) = (m_messageId, m_messageType);
        // The message is left before it is deleted: once it is gone, UpdateContent would answer
        // with GoBack. With a neighbour, the deletion is handed to the pager; without one, the
        // dialog closes first and the deletion follows here. Delete uses the remembered id and
        // type, since paging changes the fields.
        if (m_pager.ShowNext(Delete) || m_pager.ShowPrevious(Delete)) return true;
        DialogManager?.GoBack();
        Delete();
        return true;

        void Delete() => DeleteMailSignal.Dispatch(id, type);
    }

    static bool Reply(bool toAll)
    {
        // Unlike a new mail from the list, a reply leaves the selected message in SelectionModel.
        SelectionModel.SelectedMailRecipient = "";
        Data.StateModel.MailReplyToAll = toAll;
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.Invalid;           // otherwise the form would address the mail to the alliance
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }

    bool OnBtOpenSenderProfile(UiButton button)
    {
        var sender = Data.MailDataProvider.GetSender(m_messageId);
        // The profile is opened by name, so a missing sender or an empty name ends the click
        // without effect.
        if (UiPlayerInfo.IsNull(sender) || string.IsNullOrEmpty(sender.name)) return false;
        OpenProfileSignal.Dispatch(sender.name);
        return true;
    }

    bool OnBtReportUser(UiButton button)
    {
        // Checked again at the click, independent of whether the button was hidden in time.
        if (!IsPlayerMail()) return false;
        MessageBox?.ShowReportChatMessageBox(m_messageId);
        return true;
    }
}
