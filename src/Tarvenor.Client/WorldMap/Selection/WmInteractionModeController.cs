using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Placements;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Holds the components that handle the pointer on the map, one for each interaction mode.</summary>
public sealed class WmInteractionModeController : View
{
    [Authored] public WmScenePicker m_wmScenePicker;
    [Authored] public WmMoveMode m_wmMoveMode;

    /// <summary>Connects the components to the taps on the picture of the scene.</summary>
    public void Initialize()
    {
        if (!UiView.UiManagerExists || UiView.UiManager.SceneImage.OrNone() is not { } image) return;
        m_wmScenePicker.SetDragAndTapHandler(image.DragAndTapHandler);
        m_wmMoveMode.SetDragAndTapHandler(image.DragAndTapHandler);
    }

    public void SetMode(WmInteractionMode mode)
    {
        m_wmScenePicker.Enabled = mode == WmInteractionMode.Default;
        m_wmMoveMode.Enabled = mode == WmInteractionMode.Build;
    }
}
