namespace Tarvenor.Ui.Widgets.Pictures;

/// Spins its object about the view axis at a constant speed.
public sealed class UiImageRotate : Component
{
    /// Degrees per second.
    [Authored] public float m_speed;

    protected override void OnFrame() => Transform.LocalRotation = Quaternion.Normalize(
        Transform.LocalRotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(m_speed * Time.Delta)));
}
