using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Finds the places of the interface that lie over places of the 3D scene.
static class UiOverlay3DHelper
{
    const float LEAST_MOVE = 1;
    /// The cosine of 70 degrees: as far to either side as buildings can be tapped.
    const float PREFERRED_ALIGNMENT = 0.34f;

    /// Without a new picture of the scene, what hangs over it stays where it is.
    public static bool SkipUpdate => SceneImage is { HasRendered: false };

    static UiSceneImage? SceneImage => UiManager.InstanceExists ? UiManager.Instance!.SceneImage.OrNone() : null;

    /// Puts the rectangle where the player sees the place. Its anchors must meet in the middle of a parent that lies over the whole scene.
    public static void ApplyToRectTransform(RectTransform target, Vector3 worldPos)
    {
        if (SceneImage?.ConvertWorldPosToUiPos(out var seen, worldPos) != true) return;
        if (Vector2.DistanceSquared(target.AnchoredPosition, seen) >= LEAST_MOVE * LEAST_MOVE) target.AnchoredPosition = seen;
    }

    public static float GetVisibility(Vector3 worldPos) =>
        SceneImage == null ? 1 : UiManager.Instance!.GetSceneCamera() is { } camera ? GetVisibility(worldPos, camera.Transform.Position) : 0;

    /// How much is shown of what hangs over a place of the city: all on the camera's side, nothing on the far side or behind the camera.
    internal static float GetVisibility(Vector3 worldPos, Vector3 camera)
    {
        float alignment = Vector3.Dot(Maths.Normalize(worldPos), Maths.Normalize(camera));
        if (alignment < 0 || worldPos.LengthSquared() > camera.LengthSquared()) return 0;
        return Math.Min(1, alignment / PREFERRED_ALIGNMENT);
    }
}
