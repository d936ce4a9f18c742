namespace Tarvenor.CityScene.Buildings;

/// On a model: the parts that show what the building does.
public sealed class BuildingFeedback : Component
{
    /// Only while it produces.
    [Authored] public SceneObject m_productive;
    /// Only while the city's guardian makes it better.
    [Authored] public SceneObject m_boosted;
}
