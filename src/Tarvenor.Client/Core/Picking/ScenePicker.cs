using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Core.Picking;

/// Finds what of a scene the player taps.
public abstract class ScenePicker : UiView
{
    /// The camera may draw into a picture of another size than the screen's.
    public static Ray CreateRayFromCameraThroughPosition(Camera camera, Vector2 screenPosition)
    {
        var scale = new Vector2((float)camera.PixelWidth / Screen.Width, (float)camera.PixelHeight / Screen.Height);
        return camera.ScreenRay(screenPosition * scale) with { Origin = camera.Transform.Position };
    }
}
