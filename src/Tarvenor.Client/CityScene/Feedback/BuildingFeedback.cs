namespace Tarvenor.CityScene.Feedback;

/// The moving parts of a building's model.
public sealed class BuildingFeedback : Component
{
    /// Workers, smoke and goods. Hidden during building work.
    [Authored] public SceneObject m_life;
}
