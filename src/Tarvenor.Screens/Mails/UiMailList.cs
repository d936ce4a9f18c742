/*
 * Shows the messages of the mailbox named by MailType, one pooled row per message, and lets the
 * player mark several to delete or set as read. Rows are made from an index and a type alone, so
 * UpdateContent can fill the list by count while MailRetrieval asks for the headers of the visible
 * range. AddListeners decides on opening whether old rows and the scroll position are kept, then
 * starts a retrieval; OnDisabled stores the position for the next list. The mailbox type and the
 * open message live in the shared SelectionModel, the marks in MailSelection.
 */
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

/// <summary>The list of one of the three mailboxes. Only the messages in view are requested from the server.</summary>
public sealed class UiMailList : UiPooledList
{
    public delegate void CbClick(UiMailEntry.EntryData data);

    /// <summary>The properties of a mailbox. All kinds of reports share one mailbox.</summary>
    sealed record Box(UiActionButtonType Tab, string Title, string Empty);

    static readonly Box s_mails = new(UiActionButtonType.MailTabMessages, "base.mail.mails", "base.ui.NoMessagesAvailable");
    static readonly Box s_systemMails = new(UiActionButtonType.MailTabSystemMessages, "base.mail.systemmessages", "base.ui.NoMessagesAvailable");
    static readonly Box s_reports = new(UiActionButtonType.MailTabReports, "base.report.reports", "base.ui.NoReportsAvailable");

    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }
    [Inject] public MailboxRequests Requests { get; set; }
    [Inject] public MailSelection Selection { get; set; }
    [Inject] public UiMailDeletedSignal MailDeletedSignal { get; set; }
    [Inject] public UiAllMailsDeletedSignal AllMailsDeletedSignal { get; set; }
    [Inject] public UiMailsDeletedSignal MailsDeletedSignal { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlags { get; set; }

    [Authored] public SceneObject m_emptyListHint;
    [Authored] public Text m_emptyListText;
    [Authored] public UiDialog m_dialog;
    [Authored] public UiResetScrollbar m_scrollbarReset;
    /// <summary>The list is shown beside an opened message: it highlights the message's row and does not change the dialog's title.</summary>
    [Authored] public bool m_isBesideMessage;

    [Authored] public SceneObject m_multiselectContainer;
    [Authored] public UiButton m_btDeleteSelected, m_btMarkSelectedAsRead, m_btEnterMultiselectMode, m_btLeaveMultiselectMode;
    [Authored] public Toggle m_btSelectAll;

    /// <summary>The scroll position of the last open list. It is shared, because the lists in the mailbox and beside a message look like one.</summary>
    static Vector2 s_lastPosition;

    readonly MailRetrieval m_retrieval;
    /// <summary>
    /// m_inMultiSelect records only that the player asked for the mode. InMultiSelect also checks
    /// the mailbox and the feature flag, so decisions about the display go through that property.
    /// </summary>
    bool m_restoresPosition, m_inMultiSelect;

    /// <summary>
    /// The list hands itself over before its injected properties are set, so the MailRetrieval
    /// constructor must not use them yet.
    /// </summary>
    public UiMailList() => m_retrieval = new(this);

    public CbClick? ClickCallback { get; set; }

    public UiMailType MailType
    {
        get => SelectionModel.SelectedMailScreen;
        set
        {
            // Choosing the shown mailbox again keeps its rows, marks and scroll position.
            if (value == MailType) return;
            // The model comes first, because Provider, Shown and the steps below read the mailbox
            // from it. The old rows are removed before the retrieval starts over, as their indexes
            // belong to the previous mailbox.
            SelectionModel.SelectedMailScreen = value;
            FollowMailType();
            UpdateTitle();
            RemoveAllEntries(setInactive: true);
            LeaveMultiSelectMode();
            NotifyDirty();
            m_scrollbarReset.Reset();
            m_retrieval.StartOver();
        }
    }

    /// <summary>System mails can only be deleted one by one.</summary>
    public bool InMultiSelect => m_inMultiSelect && MailType != UiMailType.SystemMail && FeatureFlags.SupportsMultipleMailActions();

    internal IMailDataProvider Provider => Data.GetMailBox(MailType);
    /// <summary>
    /// Types other than Mail and SystemMail fall to the reports, Invalid included.
    /// </summary>
    Box Shown => MailType switch
    {
        UiMailType.Mail => s_mails,
        UiMailType.SystemMail => s_systemMails,
        _ => s_reports,
    };

    public bool IsSelected(long id) => Selection.IsSelected(id);
    public bool IsOpen(long id) => m_isBesideMessage && id == SelectionModel.SelectedMailId;

    /// <summary>
    /// Brings the rows in line with the mailbox's count. When RetrieveMails returns true, the
    /// update stops and the old rows stay on screen; a pass with IsPending set, or of type
    /// WasDirty, refills without asking. With 12 rows and 13 messages, a data event first
    /// retrieves, and the pass after it adds the rows 0 to 12.
    /// </summary>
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
            // The rows are refreshed with the answer, so that new messages do not appear as placeholders first.
            if (updateType != UiLogicEventType.WasDirty && !m_retrieval.IsPending && m_retrieval.RetrieveMails(ignoreWaitTime: true)) return;
            BeginRefill();
            for (int i = 0; i < count; i++) AddEntry(new UiMailEntry.EntryData(i, MailType));
            EndRefill();
        }
        else if (!m_retrieval.IsPending && m_retrieval.RetrieveMails(ignoreWaitTime: false))
        {
            return;
        }
        // Getting here means that this pass has used what there is. Clearing the flag lets the
        // next data event retrieve again.
        m_retrieval.IsPending = false;
        UpdateMultiselectButtons();
        // While the mailbox is empty the flag stays set, so the first pass with rows restores the
        // position.
        if (m_restoresPosition && count > 0) RestorePosition();
    }

    public override bool OnClick(UiListEntry entry, int index)
    {
        if (GetEntry(index) is UiMailEntry.EntryData data) ClickCallback?.Invoke(data);
        return base.OnClick(entry, index);
    }

    /// <summary>Refreshes the visible rows.</summary>
    public void RefreshRows()
    {
        // Entries are marked dirty, not replaced, so their number and indexes stay as they are.
        for (int i = 0; i < GetEntryCount(); i++) SetEntryDirty(i, delayedUpdate: true);
    }

    /// <summary>Marks or unmarks the message, and returns whether it is marked now.</summary>
    public bool ToggleMarkedForDelete(long id)
    {
        Selection.Toggle(id);
        UpdateMultiselectButtons();
        return IsSelected(id);
    }

    /// <summary>Lets the player mark several messages, to delete them or mark them as read.</summary>
    public void EnterMultiSelectMode()
    {
        m_inMultiSelect = true;
        RefreshRows();
        UpdateMultiselectButtons();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btDeleteSelected.SetClickCallback(_ => Order(Selection.Delete));
        m_btMarkSelectedAsRead.SetClickCallback(_ => Order(Selection.MarkAsRead));
        m_btSelectAll.Changed += OnBtSelectAll;
        m_btEnterMultiselectMode.SetClickCallback(_ =>
        {
            EnterMultiSelectMode();
            return true;
        });
        m_btLeaveMultiselectMode.SetClickCallback(_ =>
        {
            LeaveMultiSelectMode();
            return true;
        });
        UpdateMultiselectButtons();
    }

    protected override void OnVisibleRangeChanged(int offset, int count) => m_retrieval.SetVisibleRange(offset, count);

    protected override void AddListeners()
    {
        base.AddListeners();
        // False as well when row 0 holds no message data, as in a list that was never filled.
        bool showedOtherBox = GetEntry(0) is UiMailEntry.EntryData row && MailOrderKeys.BoxOf(row.m_type) != MailOrderKeys.BoxOf(MailType);
        bool isBack = DialogManager is { GoingBack: true } && !showedOtherBox;
        // Rows survive only the way back to the same mailbox. A list beside a newly opened message
        // drops its rows but still takes over the last position; a mailbox opened afresh drops
        // both and starts at the reset scrollbar.
        m_restoresPosition = m_isBesideMessage || isBack;
        if (!isBack) RemoveAllEntries(setInactive: true);
        if (!m_restoresPosition) m_scrollbarReset.Reset();
        ExecuteActionSignal.AddListener(OnExecuteAction);
        MailDeletedSignal.AddListener(OnMailDeleted);
        AllMailsDeletedSignal.AddListener(OnMailsDeleted);
        MailsDeletedSignal.AddListener(OnMailsDeleted);
        UpdateTitle();
        FollowMailType();
        m_retrieval.RetrieveMails(ignoreWaitTime: true);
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
        // The scroll area is optional for the base class, but this list needs it: without one,
        // this line throws.
        s_lastPosition = m_optionalScrollableRect!.AnchoredPosition;
        LeaveMultiSelectMode();
    }

    /// <summary>Selects the mailbox's tab, and listens only to changes of this mailbox.</summary>
    public void FollowMailType()
    {
        // The event type depends on the mailbox. Without this call after a change of MailType, the
        // list would go on reacting to the previous mailbox.
        UpdateEventType(MailBoxes.ChangesOf(MailType));
        ActionBar?.SelectedAction = Shown.Tab;
    }

    void LeaveMultiSelectMode()
    {
        // The flag goes first, because EndSelection updates the buttons from it.
        m_inMultiSelect = false;
        EndSelection();
    }

    /// <summary>
    /// Clears the marks but leaves the mode on, so after an order the player can go on marking
    /// messages.
    /// </summary>
    void EndSelection()
    {
        Selection.Clear();
        RefreshRows();
        UpdateMultiselectButtons();
    }

    void UpdateMultiselectButtons()
    {
        // System mails count as having no rows here, which hides both the container and the button
        // that enters the mode. For 10 mails with the feature on, the enter button shows outside
        // the mode, and the container, the toggle and the leave button show inside it.
        bool isActive = InMultiSelect, hasRows = GetEntryCount() > 0 && MailType != UiMailType.SystemMail;
        m_btDeleteSelected.SetEnabled(Selection.IsAnySelected);
        m_btMarkSelectedAsRead.SetEnabled(Selection.IsAnySelected);
        m_btDeleteSelected.SetOrder(MailOrderKeys.Many(MailType));
        m_btMarkSelectedAsRead.SetOrder(MailOrderKeys.Many(MailType));
        // OnBtSelectAll calls this method, so a change event raised from here would act like a
        // click by the player.
        m_btSelectAll.SetSilently(Selection.IsSelectAllChecked);
        m_multiselectContainer.SetActive(isActive && hasRows);
        m_btSelectAll.SceneObject.SetActive(isActive);
        m_btLeaveMultiselectMode.SceneObject.SetActive(isActive);
        m_btEnterMultiselectMode.SceneObject.SetActive(hasRows && !isActive && FeatureFlags.SupportsMultipleMailActions());
    }

    void OnBtSelectAll(bool on)
    {
        Selection.SelectAll(on);
        UpdateMultiselectButtons();
        RefreshRows();
    }

    bool Order(Action send)
    {
        // The order is sent before the marks are cleared, because it works on the marked messages.
        send();
        EndSelection();
        return true;
    }

    void OnMailDeleted(long id, UiMailType type)
    {
        // The signal also reports deletions in other mailboxes, which must not touch the marks or
        // rows here.
        if (type != MailOrderKeys.BoxOf(MailType)) return;
        Selection.Forget(id);
        NotifyDirty();
    }

    void OnMailsDeleted(long id, UiMailType type)
    {
        if (type != MailOrderKeys.BoxOf(MailType)) return;
        // The id is not used: after a deletion of several messages, the selection drops the marks
        // whose messages are gone.
        Selection.ForgetMissing();
        NotifyDirty();
    }

    void RestorePosition()
    {
        // Cleared first, so that the position is set once per opening and later updates do not
        // pull the player back.
        m_restoresPosition = false;
        UpdateLayout();
        // The layout has to be finished before the position is set, so that the position applies
        // to rows that already have their place.
        Layouts.CompleteNow();
        m_optionalScrollableRect!.AnchoredPosition = s_lastPosition;
    }

    void UpdateTitle()
    {
        // For Invalid, Shown would yield the reports, and the title would name the wrong mailbox.
        if (!m_isBesideMessage && MailType != UiMailType.Invalid)
            m_dialog.SetTopBarTitle($"{UiTextTools.Localize(Shown.Title)} ({Provider.GetCount()})", localize: false);
    }

    void OnExecuteAction(UiActionButtonType action)
    {
        if (action != UiActionButtonType.MailNew) return;
        // The message beside the list leaves the history, so that the way back leads to the mailbox.
        if (m_isBesideMessage) DialogManager?.RemoveCurrentFromHistoryEntry();
        // An earlier reply or selection may have left these values behind. They are reset before
        // the form opens, so that it starts without recipient, message or reply to all.
        SelectionModel.SelectedMailRecipient = "";
        SelectionModel.SetSelectedMail(0, UiMailType.Invalid);
        Data.StateModel.MailReplyToAll = false;
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.Invalid;
        DialogType.CreateMail.OpenDialog(closeOthers: true);
    }
}
