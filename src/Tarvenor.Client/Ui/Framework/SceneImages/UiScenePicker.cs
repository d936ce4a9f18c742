using Tarvenor.CityScene.Buildings;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>The scene picker of the interface's scene image.</summary>
public sealed class UiScenePicker : ScenePicker, IPointerShape
{
    /// <summary>The ray's length, as a multiple of the distance from the camera to the centre of the scene.</summary>
    [Authored] public float m_maxRayLengthPercent = 0.9f;

    public Action? CallbackTapSkipped { get; set; }
    /// <summary>The argument is null for drags and for taps that hit nothing.</summary>
    public Action<SceneObject?>? CallbackScenodePicked { get; set; }

    /// <summary>Converts the position, because the camera's picture may differ in size from the rectangle that shows it.</summary>
    public static Vector2 ConvertPointerPosToCameraPos(RectTransform rect, Camera sceneCamera, PointerEvent e)
    {
        Rects.ScreenToLocal(rect, e.Position, camera: null, out var local);
        return (local - rect.Rect.Min) / rect.Size * new Vector2(sceneCamera.PixelWidth, sceneCamera.PixelHeight);
    }

    /// <summary>Null if there is no scene.</summary>
    public Ray? GetSceneCameraRay(PointerEvent e) =>
        UiManager.GetSceneCamera() is { } camera ? camera.ScreenRay(ConvertPointerPosToCameraPos((RectTransform)Transform, camera, e)) : null;

    public PointerShape ShapeAt(PointerEvent e) => GetSceneCameraRay(e) is { } ray && Pick(ray) != null ? PointerShape.Hand : PointerShape.Arrow;

    protected override void PickSceneObject(PointerEvent e)
    {
        if (GetSceneCameraRay(e) is { } ray) CallbackScenodePicked?.Invoke(Pick(ray));
    }

    protected override void OnTapSkipped(PointerEvent e) => CallbackTapSkipped?.Invoke();

    protected override void OnWake()
    {
        base.OnWake();
        m_dragAndTapHandler.UseEventSystemDragThresholdAsOverride = true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_dragAndTapHandler.OnDragOverrideTresholdReached += OnDragThresholdOverrideReached;
    }

    protected override void OnDisabled()
    {
        m_dragAndTapHandler.OnDragOverrideTresholdReached -= OnDragThresholdOverrideReached;
        base.OnDisabled();
    }

    /// <summary>Of the far side of a city, only the signs above its buildings can be picked.</summary>
    SceneObject? Pick(Ray ray) =>
        Picking.Cast(ray, float.PositiveInfinity, out var hit)
        && (hit.Distance <= ray.Origin.Length() * m_maxRayLengthPercent || hit.Collider == hit.Collider.Get<TapBoxes>()?.m_sign)
            ? hit.Collider.SceneObject : null;

    void OnDragThresholdOverrideReached(PointerEvent e) => CallbackScenodePicked?.Invoke(null);
}
