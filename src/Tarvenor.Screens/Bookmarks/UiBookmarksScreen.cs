/*
 * Joins the coordinate fields, the bookmark list and the jump button. The fields show either the
 * selected bookmark or what the player typed, and m_isTyped tells which: OnTyped sets it,
 * OnBookmarkSelected clears it. Jump reads its target from the fields in both cases, then starts
 * the camera and closes the dialog. Closing in another way reports the jump as cancelled.
 * AddListeners resets the state for each opening, except typed coordinates on the way back from
 * another dialog.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Model.Bookmarks;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Flies the camera to typed coordinates or to the selected bookmark, and leads to a new bookmark.</summary>
public sealed class UiBookmarksScreen : UiServerDrivenView
{
    /// <summary>
    /// The flash starts half transparent and is gone after 0.5 / 2.5 = 0.2 seconds.
    /// </summary>
    const float FLASH_ALPHA = 0.5f, FLASH_FADE_PER_SECOND = 2.5f;

    [Authored] public JumpToDialog m_dialog;
    [Authored] public SceneObject m_emptyListHint, m_loadingIndicator;
    [Authored] public Text m_helpFullText, m_coordsType;
    [Authored] public UiRelativeAmountText m_bookmarksAmount;
    [Authored] public CoordinateFields m_coordinates;
    [Authored] public UiBookmarksList m_list;
    [Authored] public Plate m_coordsFlash;
    [Authored] public UiButton m_buttonJumpTo, m_createNew;

    bool m_closedByButtonPress, m_isFirstSelection, m_isTyped;
    /// <summary>
    /// Tells on return whether a bookmark was added. Left with 3, a return with 3 keeps the typed
    /// text, while 4 drops it in favour of the bookmark. int.MaxValue keeps it whatever the count.
    /// </summary>
    int m_countWhenLeft;
    Routine? m_flash;

    [Inject] public BookmarkOrders Orders { get; set; }
    [Inject] public WmCameraJumpTo2dPositionAnimatedSignal CameraJumpTo2dPositionAnimatedSignal { get; set; }
    [Inject] public WmJumpToOperationStartedSignal JumpToOperationStartedSignal { get; set; }
    [Inject] public WmJumpToOperationCanceledSignal JumpToOperationCanceledSignal { get; set; }
    [Inject] public BookmarkSelectedSignal BookmarkSelectedSignal { get; set; }

    static IBookmarksDataProvider Bookmarks => Data.BookmarksDataProvider;
    static bool BookmarkLimitReached => Bookmarks.GetBookmarksCount() >= Data.StartupDataProvider.GetMaxBookmarkCount();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_bookmarksAmount.SetOwnedRequired(Bookmarks.GetBookmarksCount(), Data.StartupDataProvider.GetMaxBookmarkCount());
        m_createNew.SceneObject.SetActive(!BookmarkLimitReached);
        m_emptyListHint.SetActive(Bookmarks.ModelInitialized() && Bookmarks.GetBookmarksCount() == 0);
        m_loadingIndicator.SetActive(!Bookmarks.ModelInitialized() && Orders.IsLoading);
        // Colour and text are both set anew on each update, which also wipes an error that Jump
        // has written here.
        m_helpFullText.Color = BookmarkLimitReached ? Theme.Warning : Theme.Sand300;
        m_helpFullText.Value = UiTextTools.AddHintPrefix(
            UiTextTools.Localize(BookmarkLimitReached ? "base.map.bookmarks_limit_reached" : "base.map.create_bookmark_hint"));
    }

    public override void OnLogin() => Load();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // A typed tile is passed on only if it lies on the map. Otherwise the context is null and
        // the other dialog finds a tile itself.
        m_createNew.SetClickCallback(_ => UiCreateBookmarkButton.OpenBookmarkDialog(
            UiBookmarkContext.Create, m_isTyped && m_coordinates.Tile is { } tile ? new BookmarkPlace(tile) : null));
        m_buttonJumpTo.SetClickCallback(_ => Jump());
        // Enter goes through the button, so that both ways run the same click.
        m_coordinates.Submitted += () => m_buttonJumpTo.PerformClick();
        m_coordinates.Changed += OnTyped;
        UpdateEventType(UiLogicEventType.Bookmarks);
    }

    protected override void AddListeners()
    {
        BookmarkSelectedSignal.AddListener(OnBookmarkSelected);
        m_dialog.m_onCloseDialogCb = OnCloseDialog;
        // The view outlives a closing, so a jump from the last opening must not hide a
        // cancellation in this one.
        m_closedByButtonPress = false;
        m_isFirstSelection = true;
        // The dialog for a new bookmark leads back to what was typed, or to the bookmark if there is one now.
        m_isTyped &= DialogManager?.GoingBack == true && Bookmarks.GetBookmarksCount() <= m_countWhenLeft;
        // A fade cut short by closing would leave the plate visible.
        m_coordsFlash.Enabled = false;
        // Empties the fields until the list selects a bookmark. The call returns before it touches
        // m_isFirstSelection, so the list's own first selection still counts as the first.
        if (!m_isTyped) OnBookmarkSelected(IntVector2.s_invalid);
        m_coordinates.m_x.Offer();
        Load();
    }

    protected override void RemoveListeners()
    {
        BookmarkSelectedSignal.RemoveListener(OnBookmarkSelected);
        // Those in a list that is still loading are not new.
        m_countWhenLeft = Bookmarks.ModelInitialized() ? Bookmarks.GetBookmarksCount() : int.MaxValue;
    }

    /// <summary>
    /// A failed load brings no bookmarks, so the update is requested here to let the loading
    /// indicator follow Orders.IsLoading.
    /// </summary>
    void Load() => Orders.Load(failed: () => NotifyDirty());

    /// <summary>Only a click on a bookmark replaces what the player has typed.</summary>
    void OnBookmarkSelected(IntVector2 tile)
    {
        // The list selects an entry after each refill and thereby sends this signal without a
        // click.
        if (m_isTyped && m_list.IsRefilling) return;
        m_isTyped = false;
        bool isSelected = !IntVector2.IsInvalid(tile);
        // Show sets the texts silently, so OnTyped does not run and mark them as typed.
        m_coordinates.Show(isSelected ? tile : null);
        m_coordsType.Value = isSelected
            ? ForeignText.Clean(Bookmarks.GetName(SelectionModel.SelectedBookmarkId))
            : UiTextTools.Localize("base.map.coordinates");
        if (!isSelected) return;
        // Two fades at once would both write the plate's colour. The first selection after opening
        // comes without a flash, as the player did not ask for it.
        StopCoroutine(m_flash);
        if (!m_isFirstSelection) m_flash = StartCoroutine(Flash());
        m_isFirstSelection = false;
    }

    /// <summary>The fields no longer show the selected bookmark, and an earlier error no longer holds.</summary>
    void OnTyped()
    {
        m_isTyped = true;
        m_coordsType.Value = UiTextTools.Localize("base.map.coordinates");
        // Leads to UpdateContent, which puts the usual hint back in place of the error.
        NotifyDirty();
    }

    IEnumerator Flash()
    {
        m_coordsFlash.Enabled = true;
        for (float alpha = FLASH_ALPHA; alpha > 0; alpha -= Time.Delta * FLASH_FADE_PER_SECOND)
        {
            m_coordsFlash.Color = Color.White.Faded(alpha);
            yield return null;
        }
        m_coordsFlash.Enabled = false;
    }

    bool Jump()
    {
        if (m_coordinates.Tile is not { } tile)
        {
            m_coordinates.OfferWrong();
            m_helpFullText.Color = Theme.Negative;
            // Two numbers off the map get the first message; an empty or unreadable field gets the
            // second.
            m_helpFullText.Value = UiTextTools.Localize(m_coordinates.HoldsNumbers ? "base.errors.wm_invalid_coords" : "base.errors.wm_invalid_coords_msg");
            return false;
        }
        JumpToOperationStartedSignal.Dispatch();
        CameraJumpTo2dPositionAnimatedSignal.Dispatch(tile, WmGridPointType.LowerLeft, false);
        // Must be set before CloseCurrent, since closing calls OnCloseDialog, which would
        // otherwise report the jump as cancelled.
        m_closedByButtonPress = true;
        DialogManager?.CloseCurrent(DialogType.JumpToLocation);
        return true;
    }

    void OnCloseDialog()
    {
        if (!m_closedByButtonPress) JumpToOperationCanceledSignal.Dispatch();
    }
}
