namespace Tarvenor.CityScene.Stages;

/// <summary>The root of a 3D scene inside a dialog. It keeps its own place in the world, whatever the canvas above it does.</summary>
public sealed class StageRoot : Component
{
    [Authored] public Vector3 m_position;

    protected override void OnEnabled() => Place();
    /// <summary>The canvas above is scaled while the dialog opens.</summary>
    protected override void OnLateFrame() => Place();

    void Place()
    {
        var above = Transform.Parent?.WorldScale ?? Vector3.One;
        if (Transform.Position == m_position && Transform.LocalScale * above == Vector3.One) return;
        Transform.LocalScale = Vector3.One / above;
        Transform.Position = m_position;
        Transform.Rotation = Quaternion.Identity;
    }
}
