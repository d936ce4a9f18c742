namespace Tarvenor.CityScene.Feedback;

/// On a model: what shows that the building is in use.
public sealed class BuildingFeedback : Component
{
    /// People, smoke and goods. They are away while a scaffold stands here.
    [Authored] public SceneObject m_life;
}
