using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.MailCommands;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The row of a mail, system mail or report in the mailbox. It shows a placeholder until the header is loaded.</summary>
public sealed class UiMailEntry : UiPooledListEntry<UiMailEntry.EntryData>, ISwipeRow
{
    /// <param name="idx">The index in the mailbox; 0 is the newest message.</param>
    /// <param name="type">The mailbox that the list showed when the row was created.</param>
    public sealed class EntryData(int idx, UiMailType type) : UiListEntryData
    {
        public readonly int m_idx = idx;
        public readonly UiMailType m_type = type;
    }

    const long INVALID_MAIL_ID = -1;

    /// <summary>The messages whose rows are swiped open. Row objects are reused, so they cannot store this themselves.
    /// An id belongs to one message only within a mailbox of a player.</summary>
    static readonly HashSet<(int Player, UiMailType Box, long Id)> s_swipedMailEntries = [];

    [Authored] public UiMailValue[] m_mailValues = [];
    [Authored] public SceneObject m_containerLoaded, m_containerLoading, m_elementVisibleWhenSwiped;
    [Authored] public UiMailEntrySwipe m_swipe;
    [Authored] public UiButton m_btOpen, m_btDelete;
    /// <summary>Selects the message for deletion in the multi-selection mode.</summary>
    [Authored] public Toggle m_btMarkForDelete;
    [Authored] public UiMailEntryAppearance m_appearance;
    [Authored] public RowPart m_row;

    [Inject] public UiDeleteMailSignal DeleteMailSignal { get; set; }

    public long MailId => Row is { } row ? Data.GetMailBox(row.m_type).GetId(row.m_idx) : INVALID_MAIL_ID;

    EntryData? Row => GetEntryData(Index);
    (int, UiMailType, long) SwipeKey => (Data.PlayerDataProvider.GetId(), MailOrderKeys.BoxOf(Row!.m_type), MailId);
    UiMailList Mails => (UiMailList)List;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Row is not { } row) return;
        long id = MailId;
        var box = Data.GetMailBox(row.m_type);
        ShowSwipe(id, row.m_type != UiMailType.SystemMail);
        m_containerLoaded.SetActive(id > 0);
        m_containerLoading.SetActive(id < 1);
        foreach (var value in m_mailValues) value.SetMessageId(id, row.m_type);
        UpdateEventType(MailBoxes.ChangesOf(row.m_type));
        bool isUnread = id > 0 && !box.HasBeenRead(id);
        m_row.Mark = isUnread ? Theme.Turquoise400 : null;
        m_row.Chosen = id > 0 && Mails.IsOpen(id);
        if (id > 0) m_appearance.Apply(box, id, read: !isUnread);
        m_btMarkForDelete.SceneObject.SetActive(id > 0 && Mails.InMultiSelect);
        m_btMarkForDelete.SetSilently(Mails.IsSelected(id));
    }

    /// <summary>Stores whether the row is swiped open.</summary>
    public void StoreSwipeState()
    {
        if (MailId < 1) return;
        if (m_swipe.Swiped) s_swipedMailEntries.Add(SwipeKey);
        else s_swipedMailEntries.Remove(SwipeKey);
        m_elementVisibleWhenSwiped.SetActive(m_swipe.Swiped);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty(delayedUpdate: false);
    }

    protected override void OnRectChanged() => m_swipe.SetWidth(SceneObject.Rect!.Size.X);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btOpen.SetClickCallback(OnClick);
        m_btDelete.SetClickCallback(OnBtDelete);
        m_btMarkForDelete.Changed += _ => m_btMarkForDelete.SetSilently(Mails.ToggleMarkedForDelete(MailId));
    }

    void ShowSwipe(long id, bool isAllowed)
    {
        m_swipe.AllowSwipe = isAllowed;
        m_swipe.Reset(id > 0 && s_swipedMailEntries.Contains(SwipeKey));
        m_elementVisibleWhenSwiped.SetActive(m_swipe.Swiped);
        m_btDelete.SetOrder(MailOrderKeys.Delete(id, Row!.m_type));
    }

    bool OnBtDelete(UiButton button)
    {
        long id = MailId;
        if (id < 1) return false;
        s_swipedMailEntries.Remove(SwipeKey);
        DeleteMailSignal.Dispatch(id, Row!.m_type);
        return true;
    }
}
