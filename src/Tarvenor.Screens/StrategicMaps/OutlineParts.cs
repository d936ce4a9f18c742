using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>A rounded line around an object, as an image that can be tinted and faded.</summary>
static class OutlineParts
{
    public static Image Outline(this SceneObject o, Color color) => o.Box("Outline").Free().Add<Image>(i =>
    {
        i.Sprite = Art.Of(Theme.Outline(12, 3));
        i.Type = ImageType.Sliced;
        i.Color = color;
        i.PointerTarget = false;
    });
}
