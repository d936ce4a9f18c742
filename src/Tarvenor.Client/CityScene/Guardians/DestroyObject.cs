namespace Tarvenor.CityScene.Guardians;

/// Lets an animation or a control end an object.
public sealed class DestroyObject : Component
{
    [Authored] public SceneObject? m_target;

    public void Destroy() => Life.Destroy(m_target);
}
