using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Finds the places of the interface that lie over places of the 3D scene.
public static class UiOverlay3DHelper
{
    /// The cosine of 37 degrees: so far to either side of the view everything shows in full.
    public const float FULL_ALIGNMENT = 0.8f;
    const float LEAST_MOVE = 1;

    public static bool HasSceneImage => SceneImage != null;
    /// Without a new picture of the scene, what hangs over it stays where it is.
    public static bool SkipUpdate => SceneImage is { HasRendered: false };

    static UiSceneImage? SceneImage => UiManager.InstanceExists ? UiManager.Instance!.SceneImage.OrNone() : null;

    /// Puts the rectangle where the player sees the place. Its anchors must meet in the middle of a parent that lies over the whole scene.
    /// <param name="reference">With `camera`: where the scene is seen while the game's own picture of it is not there.</param>
    public static void ApplyToRectTransform(RectTransform target, RectTransform? reference, Vector3 worldPos, Camera? camera)
    {
        if (Locate(reference, worldPos, camera) is not { } seen) return;
        if (Vector2.DistanceSquared(target.AnchoredPosition, seen) >= LEAST_MOVE * LEAST_MOVE) target.AnchoredPosition = seen;
    }

    /// How much is shown of what hangs over a place of the city: all on the camera's side, nothing on the far side or behind the camera.
    public static float GetVisibility(Vector3 worldPos, float preferredAlignment = FULL_ALIGNMENT, float fadeOutFactor = FULL_ALIGNMENT)
    {
        if (!HasSceneImage) return 1;
        return UiManager.Instance!.GetSceneCamera() is { } camera ? GetVisibility(worldPos, camera.Transform.Position, preferredAlignment, fadeOutFactor) : 0;
    }

    internal static float GetVisibility(Vector3 worldPos, Vector3 camera, float preferredAlignment, float fadeOutFactor)
    {
        float alignment = Vector3.Dot(Maths.Normalize(worldPos), Maths.Normalize(camera));
        if (alignment < 0 || worldPos.LengthSquared() > camera.LengthSquared()) return 0;
        return alignment > preferredAlignment ? 1 : alignment / fadeOutFactor;
    }

    static Vector2? Locate(RectTransform? reference, Vector3 worldPos, Camera? camera)
    {
        if (SceneImage is { } image) return image.ConvertWorldPosToUiPos(out var seen, worldPos) ? seen : null;
        return reference != null && (camera ?? Camera.Main) is { } lens ? UiSceneImage.ConvertWorldPosToUiPos(reference, lens, worldPos) : null;
    }
}
