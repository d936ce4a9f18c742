using Tarvenor.CityScene.Buildings;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>The lock symbol on a building that the palace level does not allow yet. It is hidden while another building covers it, because it would seem to
/// belong to that one.</summary>
[LateOrder(40)]
public sealed class UiOverlay3DLockSymbol : Component
{
    const float FADE_SECONDS = 0.15f;

    Building? m_building;

    [Authored] public CanvasGroup m_lock;
    [Authored] public UiOverlay3DAlignment m_alignment;
    [Authored] public UiOverlay3DVisibility m_visibility;

    public void Set(Building building, bool locked)
    {
        m_building = building;
        m_lock.SceneObject.SetActive(locked);
        Enabled = m_alignment.Enabled = m_visibility.Enabled = locked;
        if (locked) m_alignment.SetTargetPos(m_visibility.m_targetPos = building.GetTransform().ToWorld(building.GetLockedPosition()));
    }

    protected override void OnEnabled() => m_lock.Alpha = 0;

    protected override void OnLateFrame()
    {
        if (!m_visibility.IsVisible || UiManager.Instance?.GetSceneCamera() is not { } camera) return;
        m_lock.Alpha += (IsCovered(camera.Transform.Position) ? -Time.Delta : Time.Delta) / FADE_SECONDS;
    }

    bool IsCovered(Vector3 eye)
    {
        var way = m_alignment.m_targetPos - eye;
        return Picking.Cast(new(eye, way), way.Length(), out var hit) && hit.Collider.GetInParents<Building>() != m_building;
    }
}
