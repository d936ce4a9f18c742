using Tarvenor.CityScene.Buildings;
using Tarvenor.Core;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Moves the camera to a close-up of the selected object and back. The orbital camera is disabled meanwhile.</summary>
[LateOrder(20)]
public sealed class CameraZoomToBuilding : UiView
{
    const float ARRIVED = 0.999f, FASTER_BACK = 3;
    /// <summary>The width that a side panel and its margin cover.</summary>
    const float PANEL = Theme.SideWidth + Theme.Gap;

    readonly LowPassFilter m_interpolator = new(0, 0);
    CityPointOfInterest? m_building;
    Pose m_overview, m_closeUp;
    Camera? m_camera;
    /// <summary>The width of the panel beside the close-up; 0 for objects without one.</summary>
    float m_panel;
    bool m_lerping, m_returnToOverview = true;

    /// <summary>The share of the remaining way that is covered per 1/60 second.</summary>
    [Authored] public float m_speed = 0.2f;
    /// <summary>Follows moving targets during a close-up.</summary>
    [Authored] public CameraLookAt? m_cameraLookAt;

    readonly record struct Pose(Vector3 Position, Quaternion Rotation, float FieldOfView)
    {
        public static Pose Of(Camera camera) => new(camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView);
    }

    public bool InOverview => !m_lerping && m_returnToOverview;

    /// <summary>Null returns to the overview.</summary>
    public void NotifySelectedBuildingChanged(SceneObject? chosen)
    {
        m_camera ??= Get<Camera>();
        var next = chosen?.GetInParents<CityPointOfInterest>();
        if (m_camera == null || (next == null && m_returnToOverview)) return;
        if (InOverview) m_overview = Pose.Of(m_camera);
        ShowFlag(true);
        m_building = next;
        if (m_building is { } building) FlyTo(building);
        else FlyBack();
        m_interpolator.Set(0);
        m_interpolator.TargetValue = 1;
        m_lerping = true;
    }

    /// <summary>Enables or disables the orbital camera.</summary>
    public static void EnableCamera(bool enable) => CameraOrbital.Instance?.Enabled = enable;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_returnToOverview = true;
    }

    /// <summary>Runs after the orbital camera, whose position is the target of the flight back.</summary>
    protected override void OnLateFrame()
    {
        if (InOverview || m_camera.OrNone() is not { } camera) return;
        float way = m_interpolator.Process();
        if (m_returnToOverview) m_overview = Pose.Of(camera) with { FieldOfView = m_overview.FieldOfView };
        float near = m_returnToOverview ? 1 - way : way, turn = near * near;
        camera.Transform.Position = Maths.Lerp(m_overview.Position, m_closeUp.Position, near);
        camera.Transform.Rotation = GetTargetRotation(camera.Transform, turn);
        camera.FieldOfView = Maths.Lerp(m_overview.FieldOfView, m_closeUp.FieldOfView, turn);
        camera.LensShift = new(turn * m_panel / (Theme.CanvasHeight * camera.Aspect), 0);
        if (m_returnToOverview ? near <= 1 - ARRIVED : near >= ARRIVED) m_lerping = false;
    }

    Quaternion GetTargetRotation(Transform camera, float turn) => turn > ARRIVED && m_cameraLookAt?.m_lookAtTarget != null
        ? m_cameraLookAt.GetNewRotationValue(camera, m_closeUp.Rotation)
        : Quaternion.Normalize(Quaternion.Lerp(m_overview.Rotation, m_closeUp.Rotation, turn));

    /// <summary>Also turns the orbital camera, so that it faces the building when it is enabled again.</summary>
    void FlyTo(CityPointOfInterest building)
    {
        ShowFlag(false);
        if (m_cameraLookAt != null) m_cameraLookAt.m_lookAtTarget = building.m_dynamicLookTarget?.Target;
        var pose = CloseUp.Of(building);
        m_closeUp = new(pose.m_position, pose.m_rotation, pose.m_fieldOfView);
        m_panel = building is Building ? PANEL : 0;
        if (building.GetInChildren<Collider>() is { } collider) CameraOrbital.Instance?.LookAt(collider.Bounds.Center, 0);
        EnableCamera(false);
        m_interpolator.Speed = m_speed;
        m_returnToOverview = false;
    }

    void FlyBack()
    {
        EnableCamera(true);
        if (m_cameraLookAt != null) m_cameraLookAt.m_lookAtTarget = null;
        m_interpolator.Speed = m_speed * FASTER_BACK;
        m_returnToOverview = true;
    }

    void ShowFlag(bool on)
    {
        if (m_building.OrNone() is Building { IsBuilding: true } building) building.EnableFlag(on);
    }
}
