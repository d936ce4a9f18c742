using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Converts positions of the 3D scene to positions in the interface.</summary>
public static class UiOverlay3DHelper
{
    /// <summary>The cosine of 37 degrees. Markers within this angle of the camera's direction are fully visible.</summary>
    public const float FULL_ALIGNMENT = 0.8f;
    const float LEAST_MOVE = 1;

    public static bool HasSceneImage => SceneImage != null;
    /// <summary>True in frames in which the scene was not rendered; markers then keep their positions.</summary>
    public static bool SkipUpdate => SceneImage is { HasRendered: false };

    static UiSceneImage? SceneImage => UiManager.InstanceExists ? UiManager.Instance!.SceneImage.OrNone() : null;

    /// <summary>Moves the rectangle over the position. Its anchors must be in the centre of a parent that covers the whole scene.</summary>
    /// <param name="reference">The rectangle that shows the camera's picture, used if there is no scene image.</param>
    public static void ApplyToRectTransform(RectTransform target, RectTransform? reference, Vector3 worldPos, Camera? camera)
    {
        if (Locate(reference, worldPos, camera) is not { } seen) return;
        if (Vector2.DistanceSquared(target.AnchoredPosition, seen) >= LEAST_MOVE * LEAST_MOVE) target.AnchoredPosition = seen;
    }

    /// <summary>The opacity of a marker over the city: 1 on the camera's side, 0 on the far side and behind the camera.</summary>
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
