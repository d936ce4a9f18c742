namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Keeps a marker or label at its size on the screen while the picture under it is zoomed.</summary>
public sealed class StrategicMapFixedSize : Component
{
    [Authored] public Transform m_picture;

    protected override void OnLateFrame() => Transform.LocalScale = Vector3.One / m_picture.LocalScale;
}
