namespace Tarvenor.CityScene.Guardians;

/// <summary>Destroys an object when an animation or a control calls it.</summary>
public sealed class DestroyObject : Component
{
    [Authored] public SceneObject? m_target;

    public void Destroy() => Life.Destroy(m_target);
}
