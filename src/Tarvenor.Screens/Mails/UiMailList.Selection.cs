/*
 * Keeps track of which messages are selected and sends bulk orders for them. The set of marked ids
 * has two meanings, switched by InSelectAll: the chosen messages, or the exceptions from all. Rows
 * ask IsSelected and ToggleMarkedForDelete, and the bulk buttons dispatch the signal that fits the
 * current meaning. Code that changes the marks or the mode must call UpdateMultiselectButtons, and
 * also RefreshRows if more than the clicked row is affected.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.MailCommands;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Mails;

// The mode in which several messages are marked, to be deleted or marked as read.
public sealed partial class UiMailList
{
    /// <summary>
    /// A reused buffer for Provider.GetAllIds, read only directly after that call.
    /// </summary>
    static readonly HashSet<long> s_tempMailIds = [];

    [Authored] public SceneObject m_multiselectContainer;
    [Authored] public UiButton m_btDeleteSelected, m_btMarkSelectedAsRead, m_btEnterMultiselectMode, m_btLeaveMultiselectMode;
    [Authored] public Toggle m_btSelectAll;

    /// The chosen messages. After "select all" these are the exceptions instead, because most messages are not loaded.
    readonly HashSet<long> m_markedMailIds = [];
    /// <summary>
    /// Only what the player has switched on. Read the properties below instead, because feature
    /// flags and the mailbox can overrule these.
    /// </summary>
    bool m_inMultiSelect, m_inSelectAll;

    [Inject] public UiDeleteMailsSignal DeleteMailsSignal { get; set; }
    [Inject] public UiDeleteAllMailsExceptSignal DeleteAllMailsExceptSignal { get; set; }
    [Inject] public UiMarkMailsAsReadSignal OpenMailsSignal { get; set; }
    [Inject] public UiMarkAllMailsExceptAsReadSignal OpenAllMailsExceptSignal { get; set; }

    /// System mails can only be deleted one by one.
    public bool InMultiSelect => m_inMultiSelect && MailType != UiMailType.SystemMail && FeatureFlags.SupportsMultipleMailActions();
    /// <summary>
    /// With the feature off this stays false even after "select all", so the marked ids keep
    /// meaning the chosen messages.
    /// </summary>
    public bool InSelectAll => m_inSelectAll && FeatureFlags.IsAllMailSelectionRefactoringEnabled();

    /// <summary>
    /// The comparison turns the meaning round: with 5 marked, message 5 is selected and 6 is not;
    /// under "select all", 5 is not selected and 6 is.
    /// </summary>
    public bool IsSelected(long id) => m_markedMailIds.Contains(id) != InSelectAll;

    /// Returns whether the message is selected now.
    public bool ToggleMarkedForDelete(long id)
    {
        // Remove returns false if the id was not marked, and only then it is added. The rows are
        // not refreshed, because the clicked row shows the returned value itself.
        if (!m_markedMailIds.Remove(id)) m_markedMailIds.Add(id);
        UpdateMultiselectButtons();
        return IsSelected(id);
    }

    public void EnterMultiSelectMode()
    {
        m_inMultiSelect = true;
        RefreshRows();
        UpdateMultiselectButtons();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btDeleteSelected.SetClickCallback(OnBtDeleteSelected);
        m_btMarkSelectedAsRead.SetClickCallback(OnBtMarkSelectedAsRead);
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

    void LeaveMultiSelectMode()
    {
        m_inMultiSelect = false;
        EndSelection();
    }

    /// <summary>
    /// Leaves m_inMultiSelect alone, so after a bulk order the player stays in the mode with
    /// nothing selected.
    /// </summary>
    void EndSelection()
    {
        m_inSelectAll = false;
        m_markedMailIds.Clear();
        RefreshRows();
        UpdateMultiselectButtons();
    }

    void UpdateMultiselectButtons()
    {
        bool isActive = InMultiSelect, hasRows = GetEntryCount() > 0 && MailType != UiMailType.SystemMail;
        // If every message is an exception, nothing is selected: with 20 messages, 19 exceptions
        // still leave one to act on, 20 leave none.
        bool isAllActive = InSelectAll && m_markedMailIds.Count != Provider.GetCount();
        bool isAnySelected = InSelectAll ? isAllActive : m_markedMailIds.Count > 0;
        m_btDeleteSelected.SetEnabled(isAnySelected);
        m_btMarkSelectedAsRead.SetEnabled(isAnySelected);
        m_btDeleteSelected.SetOrder(MailOrderKeys.Many(MailType));
        m_btMarkSelectedAsRead.SetOrder(MailOrderKeys.Many(MailType));
        // With the feature on, the toggle is lit only by "select all"; with it off, a single
        // marked message lights it.
        m_btSelectAll.SetSilently(FeatureFlags.IsAllMailSelectionRefactoringEnabled() ? isAllActive : isAnySelected);
        m_multiselectContainer.SetActive(isActive && hasRows);
        m_btSelectAll.SceneObject.SetActive(isActive);
        // Does not depend on rows, unlike the container above, so the player can still leave the
        // mode when the mailbox has become empty.
        m_btLeaveMultiselectMode.SceneObject.SetActive(isActive);
        m_btEnterMultiselectMode.SceneObject.SetActive(hasRows && !isActive && FeatureFlags.SupportsMultipleMailActions());
    }

    void OnBtSelectAll(bool on)
    {
        m_inSelectAll = on;
        // Switching off drops all marks in either meaning, so nothing remains selected.
        if (!on) m_markedMailIds.Clear();
        else if (!InSelectAll)
        {
            // Without the feature there is no "all except" order, so the ids from the provider are
            // marked one by one.
            Provider.GetAllIds(s_tempMailIds);
            m_markedMailIds.UnionWith(s_tempMailIds);
        }
        UpdateMultiselectButtons();
        RefreshRows();
    }

    bool OnBtDeleteSelected(UiButton button)
    {
        // The same set goes out either way, but the first signal takes it as the messages to
        // spare, the second as the messages to delete.
        if (InSelectAll) DeleteAllMailsExceptSignal.Dispatch(m_markedMailIds, MailType);
        else DeleteMailsSignal.Dispatch(m_markedMailIds, MailType);
        EndSelection();
        return true;
    }

    /// The server pushes the changed headers, so nothing is requested here.
    bool OnBtMarkSelectedAsRead(UiButton button)
    {
        // As with deletion, the set holds the messages to leave out in the first case and the
        // chosen ones in the second.
        if (InSelectAll) OpenAllMailsExceptSignal.Dispatch(m_markedMailIds, MailType);
        else OpenMailsSignal.Dispatch(m_markedMailIds, MailType);
        EndSelection();
        return true;
    }

    void OnMailDeleted(long id, UiMailType type)
    {
        if (type != MailOrderKeys.BoxOf(MailType)) return;
        // Applies to exceptions too: a deleted message left in the set would distort the
        // comparison with Provider.GetCount in UpdateMultiselectButtons.
        m_markedMailIds.Remove(id);
        NotifyDirty();
    }

    /// By now the player may have chosen other messages. The exceptions of "select all" must stay, or more would be deleted than he wants.
    void OnMailsDeleted(long id, UiMailType type)
    {
        if (type != MailOrderKeys.BoxOf(MailType)) return;
        // A negative index means that the message is no longer in the mailbox. Marks on messages
        // that still exist are kept.
        if (!InSelectAll) m_markedMailIds.RemoveWhere(marked => Provider.GetIndex(marked) < 0);
        NotifyDirty();
    }
}
