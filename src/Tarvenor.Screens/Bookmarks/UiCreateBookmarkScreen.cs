/*
 * Serves both creating and editing: AddListeners reads the context from the state model, sets the
 * edited id and fills the fields. From then on a null id means that saving creates a bookmark, and
 * any other id is edited or deleted. A save only sends an order and sets a flag, and the saved
 * signal closes the dialog while that flag is set. Each change of the name or the coordinates
 * refreshes the preview.
 */
using Tarvenor.Core;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Creates a bookmark, or edits or deletes the selected one. It closes when the server has confirmed the saving.</summary>
public sealed class UiCreateBookmarkScreen : UiServerDrivenView
{
    [Authored] public Text m_headline, m_btnText;
    [Authored] public UiRelativeAmountText m_bookmarksAmount;
    [Authored] public InputField m_name;
    [Authored] public CoordinateFields m_coordinates;
    [Authored] public UiButton m_deleteBtn, m_createBtn, m_cancelBtn;
    [Authored] public UiBookmarkPreview m_preview;
    [Authored] public SceneObject m_newBadge;

    /// <summary>Null while a new bookmark is being created.</summary>
    long? m_editedId;
    /// <summary>
    /// True once a save order was accepted. OnSaved closes the dialog only then, and AddListeners
    /// resets it.
    /// </summary>
    bool m_isSaving;

    [Inject] public BookmarkOrders Orders { get; set; }
    [Inject] public BookmarkSavedSignal BookmarkSavedSignal { get; set; }
    [Inject] public WmViewModel WmViewModel { get; set; }

    static IBookmarksDataProvider Bookmarks => Data.BookmarksDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int most = Data.StartupDataProvider.GetMaxBookmarkCount();
        // A new bookmark counts itself. With a limit of 10 and 9 stored, the text shows 10 of 10.
        // With 10 stored the count is 11, so the text is held at 10 and the warning appears.
        // Editing adds nothing and never warns.
        int count = Bookmarks.GetBookmarksCount() + (m_editedId == null ? 1 : 0);
        m_bookmarksAmount.SetOwnedRequired(Math.Min(count, most), most);
        if (m_editedId == null && count > most) MessageBox?.ShowInfo("base.errors.warning", "base.map.cant_create_bookmark", OpenBookmarksList, negative: true);
    }

    public override void OnLogin() => Orders.Load();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_createBtn.SetClickCallback(HandleCreateBtnClicked);
        m_createBtn.SetOrder(BookmarkOrders.SaveKey);
        m_deleteBtn.SetClickCallback(HandleDeleteBtnClicked);
        m_cancelBtn.SetClickCallback(_ => DialogManager?.GoBack() ?? false);
        m_name.Changed += _ => UpdatePreview();
        // Submitting a field takes the same path as a click, so the checks in
        // HandleCreateBtnClicked apply here too.
        m_name.Submitted += _ => m_createBtn.PerformClick();
        m_coordinates.Changed += UpdatePreview;
        m_coordinates.Submitted += () => m_createBtn.PerformClick();
        UpdateEventType(UiLogicEventType.Bookmarks);
    }

    protected override void AddListeners()
    {
        BookmarkSavedSignal.AddListener(OnSaved);
        // Forgets an order from an earlier opening, so that its late answer does not close this
        // one.
        m_isSaving = false;
        bool isEditing = Data.StateModel.BookmarkContext == UiBookmarkContext.Edit;
        m_editedId = isEditing ? SelectionModel.SelectedBookmarkId : null;
        m_headline.Value = UiTextTools.Localize(isEditing ? "base.map.edit_bookmark" : "base.map.new_bookmark");
        m_btnText.Value = UiTextTools.Localize(isEditing ? "base.ui.save" : "base.ui.create");
        m_newBadge.SetActive(!isEditing);
        m_deleteBtn.SceneObject.SetActive(isEditing);
        if (m_editedId is { } id) Fill(Bookmarks.GetName(id), new(Bookmarks.GetXCoord(id), Bookmarks.GetYCoord(id)));
        else FillWithPremadeData();
        Orders.Load();
    }

    protected override void RemoveListeners() => BookmarkSavedSignal.RemoveListener(OnSaved);

    void FillWithPremadeData()
    {
        // The first match wins: a place in the local context, then the position of the selected
        // entity, then the tile that the camera looks at. A selected position with a negative
        // coordinate, such as (-1, 5), fails the pattern and falls through to the camera.
        var tile = LocalContext is BookmarkPlace place ? place.Tile
            : SelectionModel is { EntitySelected: true, SelectedMapPosition: { x: >= 0, y: >= 0 } selected } ? selected
            : WmCameraUtils.GetTileAt(new(WmViewModel.CurrentLookAtX, WmViewModel.CurrentLookAtZ), WorldLayout.Side);
        Fill(BookmarkNames.For(tile, Data), tile);
    }

    void Fill(string name, IntVector2 tile)
    {
        m_name.SetSilently(name);
        m_name.Offer();
        m_coordinates.Show(tile);
        // Runs last, when both the name and the coordinates are in their fields, because the
        // preview reads the texts from there.
        UpdatePreview();
    }

    void UpdatePreview() => m_preview.Initialize(m_name.Text, m_coordinates.m_x.Text, m_coordinates.m_y.Text);

    bool HandleCreateBtnClicked(UiButton button)
    {
        // A name of blanks only becomes empty and is refused below. The trimmed name is what gets
        // saved, while the preview shows the text as typed.
        string name = m_name.Text.Trim();
        // Coordinates are checked before the name, so when both are wrong only the message about
        // the coordinates appears.
        if (m_coordinates.Tile is not { } tile)
        {
            m_coordinates.OfferWrong();
            MessageBox?.ShowInfo("base.errors.wm_invalid_coords", "base.errors.wm_invalid_coords_msg");
            return false;
        }
        if (name == "")
        {
            m_name.Offer();
            MessageBox?.ShowInfo("base.errors.name_empty", "base.errors.name_empty_msg");
            return false;
        }
        // The result is stored as well as returned. If the order is refused, the flag stays false
        // and a saved signal does not close the dialog.
        return m_isSaving = m_editedId is { } id ? Orders.Edit(id, name, tile) : Orders.Create(name, tile);
    }

    /// <summary>What was saved may be the bookmark of an earlier opening, whose answer came late.</summary>
    void OnSaved()
    {
        if (m_isSaving) GoBack();
    }

    bool HandleDeleteBtnClicked(UiButton button)
    {
        MessageBox?.ShowDialog("base.ui.delete", "base.map.delete_bookmark", DeleteBookmark, null, negative: true);
        return true;
    }

    bool DeleteBookmark(UiMessageBox box)
    {
        // The id is copied to a local before the dialog goes back, so the order does not depend on
        // the field afterwards. Unlike saving, deleting closes the dialog without waiting for the
        // signal.
        if (m_editedId is not { } id) return true;
        GoBack();
        Orders.Delete(id);
        return true;
    }

    static void GoBack() => DialogManager?.GoBack();

    static bool OpenBookmarksList(UiMessageBox box)
    {
        DialogManager?.CloseCurrent(DialogType.CreateBookmark);
        DialogType.JumpToLocation.OpenDialog(closeOthers: true);
        return true;
    }
}
