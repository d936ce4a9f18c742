using Tarvenor.Model.Mails;
using Tarvenor.Model.Reports;
using Tarvenor.Model.SystemMails;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.MailCommands;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Mails;

/// One of the three mailboxes. Only the messages in view are requested from the server.
public sealed partial class UiMailList : UiPooledList
{
    public delegate void CbClick(UiMailEntry.EntryData data);

    /// What differs between the mailboxes. Every kind of report lies in the same box.
    sealed record Box(UiActionButtonType Tab, string Title, string Empty);

    static readonly Box s_mails = new(UiActionButtonType.MailTabMessages, "base.mail.mails", "base.ui.NoMessagesAvailable");
    static readonly Box s_systemMails = new(UiActionButtonType.MailTabSystemMessages, "base.mail.systemmessages", "base.ui.NoMessagesAvailable");
    static readonly Box s_reports = new(UiActionButtonType.MailTabReports, "base.report.reports", "base.ui.NoReportsAvailable");

    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IMessageService MailService { get; set; }
    [Inject] public ISystemMessageService SystemMessageService { get; set; }
    [Inject] public IReportService ReportService { get; set; }
    [Inject] public UiMailDeletedSignal MailDeletedSignal { get; set; }
    [Inject] public UiAllMailsDeletedSignal AllMailsDeletedSignal { get; set; }
    [Inject] public UiMailsDeletedSignal MailsDeletedSignal { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlags { get; set; }

    [Authored] public SceneObject m_emptyListHint;
    [Authored] public Text m_emptyListText;
    [Authored] public UiDialog m_dialog;
    [Authored] public UiResetScrollbar m_scrollbarReset;
    /// The list stands beside an opened message, marks its row, and leaves the dialog's title to it.
    [Authored] public bool m_isBesideMessage;

    /// The scroll position of the list that was open last. The lists of the mailbox and beside a message look like one.
    static Vector2 s_lastPosition;

    bool m_restoresPosition;

    public CbClick? ClickCallback { get; set; }

    public UiMailType MailType
    {
        get => SelectionModel.SelectedMailScreen;
        set
        {
            if (value == MailType) return;
            SelectionModel.SelectedMailScreen = value;
            FollowMailType();
            UpdateTitle();
            RemoveAllEntries(setInactive: true);
            LeaveMultiSelectMode();
            NotifyDirty();
            m_scrollbarReset.Reset();
            m_nextMessageRetrievalTime = 0;
            if (m_count <= 0) return;
            m_offset = 0;
            RetrieveMails(ignoreWaitTime: true);
        }
    }

    IMailDataProvider Provider => Data.GetMailBox(MailType);
    Box Shown => MailType switch
    {
        UiMailType.Mail => s_mails,
        UiMailType.SystemMail => s_systemMails,
        _ => s_reports,
    };

    public bool IsOpen(long id) => m_isBesideMessage && id == SelectionModel.SelectedMailId;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateTitle();
        int count = Provider.GetCount();
        m_emptyListHint.SetActive(count == 0);
        if (count == 0)
        {
            m_emptyListText.Value = UiTextTools.Localize(Shown.Empty);
            RemoveAllEntries(setInactive: true);
            m_scrollbarReset.Reset();
        }
        else if (count != GetEntryCount())
        {
            // The rows follow when the answer has come, so that new messages do not appear as placeholders first.
            if (updateType != UiLogicEventType.WasDirty && !m_retrieveMailsPending && RetrieveMails(ignoreWaitTime: true)) return;
            BeginRefill();
            for (int i = 0; i < count; i++) AddEntry(new UiMailEntry.EntryData(i, MailType));
            EndRefill();
        }
        else if (!m_retrieveMailsPending && RetrieveMails(ignoreWaitTime: false))
        {
            return;
        }
        m_retrieveMailsPending = false;
        UpdateMultiselectButtons();
        if (m_restoresPosition && count > 0) RestorePosition();
    }

    public override bool OnClick(UiListEntry entry, int index)
    {
        if (GetEntry(index) is UiMailEntry.EntryData data) ClickCallback?.Invoke(data);
        return base.OnClick(entry, index);
    }

    /// Refreshes the visible rows.
    public void RefreshRows()
    {
        for (int i = 0; i < GetEntryCount(); i++) SetEntryDirty(i, delayedUpdate: true);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_restoresPosition = m_isBesideMessage || DialogManager is { GoingBack: true };
        bool isFilled = GetEntry(0) is UiMailEntry.EntryData row && MailOrderKeys.BoxOf(row.m_type) == MailOrderKeys.BoxOf(MailType);
        if (DialogManager is not { GoingBack: true } || !isFilled) RemoveAllEntries(setInactive: true);
        ExecuteActionSignal.AddListener(OnExecuteAction);
        MailDeletedSignal.AddListener(OnMailDeleted);
        AllMailsDeletedSignal.AddListener(OnMailsDeleted);
        MailsDeletedSignal.AddListener(OnMailsDeleted);
        UpdateTitle();
        FollowMailType();
        RetrieveMails(ignoreWaitTime: true);
    }

    protected override void RemoveListeners()
    {
        ExecuteActionSignal.RemoveListener(OnExecuteAction);
        MailDeletedSignal.RemoveListener(OnMailDeleted);
        AllMailsDeletedSignal.RemoveListener(OnMailsDeleted);
        MailsDeletedSignal.RemoveListener(OnMailsDeleted);
        base.RemoveListeners();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        s_lastPosition = m_optionalScrollableRect!.AnchoredPosition;
        LeaveMultiSelectMode();
    }

    /// Shows the mailbox's tab as chosen, and listens to the changes of this mailbox alone.
    public void FollowMailType()
    {
        UpdateEventType(MailBoxes.ChangesOf(MailType));
        ActionBar?.SelectedAction = Shown.Tab;
    }

    void RestorePosition()
    {
        m_restoresPosition = false;
        UpdateLayout();
        Layouts.CompleteNow();
        m_optionalScrollableRect!.AnchoredPosition = s_lastPosition;
    }

    void UpdateTitle()
    {
        if (!m_isBesideMessage && MailType != UiMailType.Invalid)
            m_dialog.SetTopBarTitle($"{UiTextTools.Localize(Shown.Title)} ({Provider.GetCount()})", localize: false);
    }

    void OnExecuteAction(UiActionButtonType action)
    {
        if (action != UiActionButtonType.MailNew) return;
        // The message beside the list is given up, so the way back leads to the mailbox.
        if (m_isBesideMessage) DialogManager?.RemoveCurrentFromHistoryEntry();
        SelectionModel.SelectedMailRecipient = "";
        SelectionModel.SetSelectedMail(0, UiMailType.Invalid);
        Data.StateModel.MailReplyToAll = false;
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.Invalid;
        DialogType.CreateMail.OpenDialog(closeOthers: true);
    }
}
