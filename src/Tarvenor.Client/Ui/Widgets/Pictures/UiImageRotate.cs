namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Spins its object about the view axis at a constant speed.</summary>
public sealed class UiImageRotate : Component
{
    /// <summary>Degrees per second.</summary>
    [Authored] public float m_speed;

    protected override void OnFrame() => Transform.LocalRotation = Quaternion.Normalize(
        Transform.LocalRotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(m_speed * Time.Delta)));
}
