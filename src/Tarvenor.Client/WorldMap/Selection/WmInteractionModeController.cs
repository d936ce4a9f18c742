using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Selection;

/// Holds the components that handle taps on the map, one for each interaction mode.
// STAND-IN(alliances): the move mode, which places alliance buildings, is the component of the build mode.
public sealed class WmInteractionModeController : View
{
    [Authored] public WmScenePicker m_wmScenePicker;

    /// Connects the components to the taps on the picture of the scene.
    public void Initialize()
    {
        if (UiView.UiManagerExists && UiView.UiManager.SceneImage.OrNone() is { } image) m_wmScenePicker.SetDragAndTapHandler(image.DragAndTapHandler);
    }

    public void SetMode(WmInteractionMode mode) => m_wmScenePicker.Enabled = mode == WmInteractionMode.Default;
}
