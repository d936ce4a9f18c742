using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>The player's bookmarks, newest first. It opens with the first one selected, and keeps the selection through later changes.</summary>
public sealed class UiBookmarksList : UiList
{
    readonly List<long> m_bookmarksIds = [];
    bool m_firstUpdate = true;

    /// <summary>While the list shows what has changed, it also selects a bookmark that the player has not clicked.</summary>
    public bool IsRefilling { get; private set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        IsRefilling = true;
        Refill();
        IsRefilling = false;
    }

    /// <summary>A click on the selected bookmark selects it anew, which replaces typed coordinates.</summary>
    public override bool OnClick(UiListEntry entry, int index) => SetSelectedEntry(index, notify: true);

    protected override void AddListeners()
    {
        m_firstUpdate = true;
        UpdateEventType(UiLogicEventType.Bookmarks);
    }

    void Refill()
    {
        long selected = SelectionModel.SelectedBookmarkId;
        m_bookmarksIds.Clear();
        Data.BookmarksDataProvider.GetBookmarksOrderedByAge(m_bookmarksIds);
        BeginRefill();
        foreach (long id in m_bookmarksIds) ((UiBookmarkEntry)AddEntry()).Init(id);
        EndRefill();
        if (!Data.BookmarksDataProvider.ModelInitialized()) return;

        int index = m_firstUpdate ? 0 : Math.Max(0, m_bookmarksIds.IndexOf(selected));
        m_firstUpdate = false;
        SetSelectedEntry(index, notify: true);
        if (index == 0) UiResetScrollbar.Reset(m_parentScrollRect);
    }
}
