namespace Tarvenor.WorldMap.Entities;

/// Base class of the signs above the map: a canvas that faces the camera and keeps its size on the screen at every distance.
public abstract class WmMarker : Component
{
    [Authored] public Camera m_camera;

    public virtual void Initialize(Vector3 position) => SetPosition(position);

    public virtual void SetPosition(Vector3 position)
    {
        Transform.LocalPosition = position;
        FaceCamera();
    }

    public void SetVisible(bool visible) => SceneObject.SetActive(visible);

    protected override void OnLateFrame() => FaceCamera();

    /// One unit of the canvas becomes as large on the screen as a unit of the interface.
    void FaceCamera()
    {
        var eye = m_camera.Transform;
        float depth = MathF.Max(Vector3.Dot(Transform.LocalPosition - eye.Position, eye.Forward), m_camera.Near);
        Transform.LocalRotation = eye.Rotation;
        Transform.LocalScale = new(2 * depth * MathF.Tan(m_camera.FieldOfView * Maths.DegreesToRadians / 2) / Canvas.WorldHeight);
    }
}
