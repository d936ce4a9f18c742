using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Moves the camera when a card opens over the tile that it is about.</summary>
public sealed class UiSelectionAboveCard : UiServerDrivenView
{
    /// <summary>The upper edge of the highest card, as a fraction of the screen's height.</summary>
    const float CARD_TOP = 0.42f;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmCameraJumpTo2dPositionAnimatedSignal CameraJumpTo2dPositionAnimatedSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!ApplicationModel.OnMap || !SelectionModel.EntitySelected || UiManager.GetSceneCamera() is not { } camera) return;
        var tile = SelectionModel.SelectedMapPosition;
        float height = WmUnitConverter.ConvertLogicalToRenderHeight(WmCameraUtils.GetGridPointHeight(SectorManagerModel, tile.x, tile.y));
        if (camera.ToViewport(WmCameraUtils.GetTileCenter(tile, height)).Y < CARD_TOP)
            CameraJumpTo2dPositionAnimatedSignal.Dispatch(tile, WmGridPointType.LowerLeft, true);
    }
}
