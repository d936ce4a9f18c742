using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The messages that are marked in the open mailbox, and the orders to delete them or mark them as read.</summary>
public sealed class MailSelection
{
    static readonly HashSet<long> s_tempMailIds = [];

    /// <summary>The marked messages. After "select all" these are the exceptions instead, because most messages are not loaded.</summary>
    readonly HashSet<long> m_markedMailIds = [];
    bool m_inSelectAll;

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlags { get; set; }
    [Inject] public UiDeleteMailsSignal DeleteMailsSignal { get; set; }
    [Inject] public UiDeleteAllMailsExceptSignal DeleteAllMailsExceptSignal { get; set; }
    [Inject] public UiMarkMailsAsReadSignal OpenMailsSignal { get; set; }
    [Inject] public UiMarkAllMailsExceptAsReadSignal OpenAllMailsExceptSignal { get; set; }

    public bool InSelectAll => m_inSelectAll && FeatureFlags.IsAllMailSelectionRefactoringEnabled();
    public bool IsAnySelected => InSelectAll ? m_markedMailIds.Count != Provider.GetCount() : m_markedMailIds.Count > 0;
    /// <summary>The state of the "select all" box. Without the newer selection it is checked as soon as any message is marked.</summary>
    public bool IsSelectAllChecked => IsAnySelected && (InSelectAll || !FeatureFlags.IsAllMailSelectionRefactoringEnabled());

    UiMailType MailType => SelectionModel.SelectedMailScreen;
    IMailDataProvider Provider => Data.GetMailBox(MailType);

    public bool IsSelected(long id) => m_markedMailIds.Contains(id) != InSelectAll;

    public void Toggle(long id)
    {
        if (!m_markedMailIds.Remove(id)) m_markedMailIds.Add(id);
    }

    public void SelectAll(bool on)
    {
        m_inSelectAll = on;
        if (!on) m_markedMailIds.Clear();
        else if (!InSelectAll)
        {
            Provider.GetAllIds(s_tempMailIds);
            m_markedMailIds.UnionWith(s_tempMailIds);
        }
    }

    public void Clear()
    {
        m_inSelectAll = false;
        m_markedMailIds.Clear();
    }

    public void Delete()
    {
        if (InSelectAll) DeleteAllMailsExceptSignal.Dispatch(m_markedMailIds, MailType);
        else DeleteMailsSignal.Dispatch(m_markedMailIds, MailType);
    }

    /// <summary>The server pushes the changed headers, so nothing is requested here.</summary>
    public void MarkAsRead()
    {
        if (InSelectAll) OpenAllMailsExceptSignal.Dispatch(m_markedMailIds, MailType);
        else OpenMailsSignal.Dispatch(m_markedMailIds, MailType);
    }

    /// <summary>Must be called when a message has been deleted.</summary>
    public void Forget(long id) => m_markedMailIds.Remove(id);

    /// <summary>Drops deleted messages. The exceptions of "select all" must stay, or more would be deleted than the player wants.</summary>
    public void ForgetMissing()
    {
        if (!InSelectAll) m_markedMailIds.RemoveWhere(marked => Provider.GetIndex(marked) < 0);
    }
}
