using Tarvenor.Core.Picking;

namespace Tarvenor.Ui.Framework.SceneImages;

/// Finds what the player taps in the picture of the scene.
public sealed class UiScenePicker : ScenePicker
{
    /// How far the ray goes, as a part of the way from the camera to the middle of the scene.
    [Authored] public float m_maxRayLengthPercent = 0.9f;

    public Action? CallbackTapSkipped { get; set; }
    /// None for a tap beside everything, and for a drag.
    public Action<SceneObject?>? CallbackScenodePicked { get; set; }

    protected override void PickSceneObject(PointerEvent e)
    {
        if (UiManager.GetSceneCamera() is not { } camera) return;
        var ray = CreateRayFromCameraThroughPosition(camera, e.Position);
        float length = ray.Origin.Length() * m_maxRayLengthPercent;
        CallbackScenodePicked?.Invoke(Picking.Cast(ray, length, out var hit) ? hit.Collider.SceneObject : null);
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

    void OnDragThresholdOverrideReached(PointerEvent e) => CallbackScenodePicked?.Invoke(null);
}
