/*
 * Shows two buttons at the selected tile as long as no dialog is open. Selection and dialog
 * signals all lead to UpdateVisibility, which reads the shared SelectionModel afresh, places the
 * buttons and announces changes of visibility. The click handlers read the same selection again
 * and open the matching dialog. Listeners are added in OnEnabled and removed in OnDisabled, so the
 * two must be kept in step.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Floats over a selected bare tile and offers to move the city there or to bookmark it.</summary>
public sealed class UiMapPositionOverlay : UiView
{
    [Authored] public SceneObject m_visibilityContainer;
    [Authored] public UiButton m_teleportBtn, m_bookmarkBtn;
    [Authored] public Text m_teleportCaption, m_bookmarkCaption;
    [Authored] public UiOverlay3DAlignment m_uiOverlay3DAlignment;

    /// <summary>
    /// The visibility last announced, kept so that the signal goes out on changes only.
    /// </summary>
    bool m_lastVisibility;

    [Inject] public WmTileSelectedSignal TileSelectedSignal { get; set; }
    [Inject] public WmSelectionClearedSignal SelectionClearedSignal { get; set; }
    [Inject] public WmTeleportButtonVisibilityChangedSignal TeleportButtonVisibilityChangedSignal { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChanged { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_teleportBtn.SetClickCallback(OnTeleport);
        m_bookmarkBtn.SetClickCallback(OnBookmark);
        // Signals sent while the view was disabled were not heard, so the state is read once here.
        UpdateVisibility();
        TileSelectedSignal.AddListener(OnTileSelected);
        SelectionClearedSignal.AddListener(UpdateVisibility);
        OpenedDialogChanged.AddListener(OnOpenedDialogChanged);
    }

    protected override void OnDisabled()
    {
        TileSelectedSignal.RemoveListener(OnTileSelected);
        SelectionClearedSignal.RemoveListener(UpdateVisibility);
        OpenedDialogChanged.RemoveListener(OnOpenedDialogChanged);
        base.OnDisabled();
    }

    void OnTileSelected(int x, int y) => UpdateVisibility();
    void OnOpenedDialogChanged(DialogType dialog) => UpdateVisibility();

    void UpdateVisibility()
    {
        // The pattern also holds when DialogManager is null, so a missing manager does not hide
        // the buttons.
        var visible = SelectionModel.SelectedWmEntityType == WmEntityType.Tile && DialogManager is not { HasOpenDialogs: true };
        m_visibilityContainer.SetActive(visible);
        if (visible) ShowAt(SelectionModel.SelectedMapPosition);
        // Comes after ShowAt, because going from one tile to another leaves the visibility
        // unchanged but must still move the buttons.
        if (visible == m_lastVisibility) return;
        m_lastVisibility = visible;
        TeleportButtonVisibilityChangedSignal.Dispatch(visible);
    }

    /// <summary>The captions are set here because this view is built before any language is loaded.</summary>
    void ShowAt(IntVector2 tile)
    {
        m_teleportCaption.Value = UiTextTools.Localize("base.label.teleport_here");
        m_bookmarkCaption.Value = UiTextTools.Localize("base.title.CreateBookmark");
        // Uses the same test as OnTeleport, so the look of the button and the result of a click
        // agree; change both together.
        m_teleportBtn.Get<ButtonPart>()!.Closed = Data.ThroneWarsDataProvider.IsReservedGround(tile);
        // The height at the tile's grid point is logical and must be converted to render height,
        // or the buttons would not line up with the ground.
        var level = WmCameraUtils.GetGridPointHeight(SectorManagerModel, tile.x, tile.y);
        m_uiOverlay3DAlignment.SetTargetPos(WmCameraUtils.GetTileCenter(tile, WmUnitConverter.ConvertLogicalToRenderHeight(level)));
    }

    static bool OnTeleport(UiButton button)
    {
        // The selection is read at the time of the click. Reserved ground gets an explanation
        // instead of the dialog, and the click then reports false.
        if (!Data.ThroneWarsDataProvider.IsReservedGround(SelectionModel.SelectedMapPosition)) return Open(DialogType.Teleport);
        MessageBox?.ShowInfo("base.errors.5-19-headline", "base.map.teleport_reserved_ground");
        return false;
    }

    static bool OnBookmark(UiButton button)
    {
        // Set before the dialog opens, so that the context is already there when the dialog comes
        // up.
        Data.StateModel.BookmarkContext = UiBookmarkContext.Create;
        return Open(DialogType.CreateBookmark);
    }

    /// <summary>
    /// Closes other dialogs first, and returns false if there is no dialog manager.
    /// </summary>
    static bool Open(DialogType dialog) => DialogManager?.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false) ?? false;
}
