namespace Tarvenor.Ui.Framework.SceneImages;

/// Finds what the player taps in the picture of the scene.
public sealed class UiScenePicker : ScenePicker, IPointerShape
{
    /// How far the ray goes, as a part of the way from the camera to the middle of the scene.
    [Authored] public float m_maxRayLengthPercent = 0.9f;

    public Action? CallbackTapSkipped { get; set; }
    /// None for a tap beside everything, and for a drag.
    public Action<SceneObject?>? CallbackScenodePicked { get; set; }

    /// The camera may draw a picture of another size than the rectangle that shows it.
    public static Vector2 ConvertPointerPosToCameraPos(RectTransform rect, Camera sceneCamera, PointerEvent e)
    {
        Rects.ScreenToLocal(rect, e.Position, camera: null, out var local);
        return (local - rect.Rect.Min) / rect.Size * new Vector2(sceneCamera.PixelWidth, sceneCamera.PixelHeight);
    }

    /// None without a scene.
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

    SceneObject? Pick(Ray ray) => Picking.Cast(ray, ray.Origin.Length() * m_maxRayLengthPercent, out var hit) ? hit.Collider.SceneObject : null;

    void OnDragThresholdOverrideReached(PointerEvent e) => CallbackScenodePicked?.Invoke(null);
}
