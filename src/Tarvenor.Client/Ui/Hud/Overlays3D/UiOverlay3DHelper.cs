using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Finds the places of the interface that lie over places of the 3D scene.
static class UiOverlay3DHelper
{
    const float LEAST_MOVE = 1;

    /// Without a new picture of the scene, what hangs over it stays where it is.
    public static bool SkipUpdate => SceneImage is { HasRendered: false };

    static UiSceneImage? SceneImage => UiManager.InstanceExists ? UiManager.Instance!.SceneImage.OrNone() : null;

    /// Puts the rectangle where the player sees the place. Its anchors must meet in the middle of a parent that lies over the whole scene.
    public static void ApplyToRectTransform(RectTransform target, Vector3 worldPos)
    {
        if (SceneImage?.ConvertWorldPosToUiPos(out var seen, worldPos) != true) return;
        if (Vector2.DistanceSquared(target.AnchoredPosition, seen) >= LEAST_MOVE * LEAST_MOVE) target.AnchoredPosition = seen;
    }

    /// How much is shown of what hangs over a place of the city: all on the camera's side, nothing on the far side or behind the camera.
    public static float GetVisibility(Vector3 worldPos, float preferredAlignment, float fadeOutFactor)
    {
        if (SceneImage == null) return 1;
        if (UiManager.Instance!.GetSceneCamera() is not { } camera) return 0;
        var from = camera.Transform.Position;
        float alignment = Vector3.Dot(Maths.Normalize(worldPos), Maths.Normalize(from));
        if (alignment < 0 || worldPos.LengthSquared() > from.LengthSquared()) return 0;
        return alignment > preferredAlignment ? 1 : alignment / fadeOutFactor;
    }
}
