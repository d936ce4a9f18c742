namespace Tarvenor.CityScene.Cameras;

/// <summary>Turns its object smoothly towards a target. It can also move a camera to a position and field of view.</summary>
[LateOrder(30)]
public sealed class CameraLookAt : Component
{
    Camera? m_camera;
    /// <summary>In the local space of the camera's parent.</summary>
    Vector3 m_cameraPosition;
    float m_fieldOfView;

    [Authored] public Transform? m_lookAtTarget;
    /// <summary>The share of the remaining way that is covered per second.</summary>
    [Authored] public float m_dampen = 0.6f;
    [Authored] public float m_maxDistance = 100;
    /// <summary>The distance to keep from the target; 0 for none.</summary>
    [Authored] public float m_distance;

    public Vector3 TargetOffset { get; set; }

    float Step => Maths.Clamp01(Time.Delta * m_dampen);

    /// <summary>Takes over the camera's present position and field of view as targets.</summary>
    public void SetCamera(Camera camera)
    {
        m_camera = camera;
        m_cameraPosition = camera.Transform.LocalPosition;
        m_fieldOfView = camera.FieldOfView;
    }
    public void SetFieldOfView(float degrees) => m_fieldOfView = degrees;
    public void SetCameraPosition(Vector3 position) => m_cameraPosition = position;

    /// <param name="fallback">Used if the target is farther away than `m_maxDistance`.</param>
    public Quaternion GetNewRotationValue(Transform turning, Quaternion fallback)
    {
        if (m_lookAtTarget.OrNone() is not { } target) return turning.Rotation;
        var way = target.Position + TargetOffset - turning.Position;
        return Quaternion.Slerp(turning.Rotation, way.Length() <= m_maxDistance ? Maths.LookRotation(way) : fallback, Step);
    }

    public void UpdateValues()
    {
        if (m_lookAtTarget.OrNone() is { } target) Follow(target.Position + TargetOffset);
        if (m_camera.OrNone() is not { } camera) return;
        camera.Transform.LocalPosition = Maths.Slerp(camera.Transform.LocalPosition, m_cameraPosition, Step);
        camera.FieldOfView = Maths.Lerp(camera.FieldOfView, m_fieldOfView, Step);
    }

    protected override void OnLateFrame() => UpdateValues();

    void Follow(Vector3 point)
    {
        Transform.Rotation = GetNewRotationValue(Transform, Transform.Rotation);
        if (m_distance != 0) Transform.Position = point - Maths.Normalize(point - Transform.Position) * m_distance;
    }
}
