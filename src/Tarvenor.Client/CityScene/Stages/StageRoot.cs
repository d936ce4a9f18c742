namespace Tarvenor.CityScene.Stages;

/// The root of a 3D scene inside a dialog. It keeps its own place in the world, whatever the canvas above it does.
public sealed class StageRoot : Component
{
    [Authored] public Vector3 m_position;

    protected override void OnEnabled()
    {
        Transform.Position = m_position;
        Transform.Rotation = Quaternion.Identity;
        Transform.LocalScale = Vector3.One / (Transform.Parent?.WorldScale ?? Vector3.One);
    }
}
