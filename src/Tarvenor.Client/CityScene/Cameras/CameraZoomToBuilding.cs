using Tarvenor.CityScene.Buildings;
using Tarvenor.Core;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Cameras;

/// Flies to what the player has chosen in the city, and back to the circle around it. Meanwhile the orbital camera rests.
[LateOrder(20)]
public sealed class CameraZoomToBuilding : UiView
{
    const float ARRIVED = 0.999f, FASTER_BACK = 3;
    /// A side panel with its distance from the edge covers so much of the picture.
    const float PANEL = Theme.SideWidth + Theme.Gap;

    readonly LowPassFilter m_interpolator = new(0, 0);
    CityPointOfInterest? m_building;
    Pose m_overview, m_closeUp;
    Camera? m_camera;
    /// Only buildings have one beside them.
    float m_panel;
    bool m_lerping, m_returnToOverview = true;

    /// The part of the remaining way that each sixtieth of a second goes.
    [Authored] public float m_speed = 0.2f;
    /// Keeps a close-up aimed at something that moves.
    [Authored] public CameraLookAt? m_cameraLookAt;

    readonly record struct Pose(Vector3 Position, Quaternion Rotation, float FieldOfView)
    {
        public static Pose Of(Camera camera) => new(camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView);
    }

    public bool InOverview => !m_lerping && m_returnToOverview;

    /// None leads back.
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

    /// The orbital one.
    public static void EnableCamera(bool enable) => CameraOrbital.Instance?.Enabled = enable;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_returnToOverview = true;
    }

    /// After the orbital camera, which is on its place again while this one flies back to it.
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

    /// The orbital camera turns meanwhile, so that it faces the building when it takes over again.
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
