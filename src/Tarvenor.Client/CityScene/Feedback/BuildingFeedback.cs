namespace Tarvenor.CityScene.Feedback;

/// <summary>The moving parts of a building's model.</summary>
public sealed class BuildingFeedback : Component
{
    /// <summary>Workers, smoke and goods. Hidden during building work.</summary>
    [Authored] public SceneObject m_life;
}
