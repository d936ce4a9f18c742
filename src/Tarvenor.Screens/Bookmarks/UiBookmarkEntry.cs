/*
 * Shows one bookmark by its id and announces its selection. UiBookmarksList calls Init during a
 * refill and then selects an entry; the change of state updates the SelectionModel and sends
 * BookmarkSelectedSignal, which UiBookmarksScreen turns into coordinates.
 */
using Tarvenor.Core;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>One bookmark of the list. The selected one can be edited and shared.</summary>
public sealed class UiBookmarkEntry : UiListEntry
{
    [Authored] public UiBookmarkPreview m_preview;
    [Authored] public UiShareButton m_shareBtn;
    [Authored] public UiButton m_editBtn;

    long m_id;

    [Inject] public BookmarkSelectedSignal BookmarkSelectedSignal { get; set; }
    [Inject] public ShareBookmarkSignal ShareBookmarkSignal { get; set; }

    string BookmarkName => Data.BookmarksDataProvider.GetName(m_id);
    IntVector2 Tile => new(Data.BookmarksDataProvider.GetXCoord(m_id), Data.BookmarksDataProvider.GetYCoord(m_id));

    public void Init(long id)
    {
        m_id = id;
        m_preview.Initialize(BookmarkName, $"{Tile.x}", $"{Tile.y}");
        // The entry may get another bookmark without a change of its selected state, so the
        // buttons are matched here too.
        ShowButtons();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_editBtn.SetClickCallback(_ => UiCreateBookmarkButton.OpenBookmarkDialog(UiBookmarkContext.Edit));
        m_shareBtn.SetClickHandler(OnBtnShare);
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        ShowButtons();
        // Must precede the signal, because UiBookmarksScreen looks up the name by
        // SelectedBookmarkId while handling it. Deselecting sends the invalid tile, which empties
        // the coordinate fields there.
        SelectionModel.SelectedBookmarkId = selected ? m_id : -1;
        BookmarkSelectedSignal.Dispatch(selected ? Tile : IntVector2.s_invalid);
    }

    void ShowButtons()
    {
        m_editBtn.SceneObject.SetActive(Selected);
        m_shareBtn.SceneObject.SetActive(Selected);
    }

    bool OnBtnShare(UiButton button)
    {
        ShareBookmarkSignal.Dispatch(BookmarkName, Tile);
        return true;
    }
}
