namespace Tarvenor.CityScene.Buildings;

/// Which marker floats over which building while it waits for an order or works.
public sealed class BuildingFeedbackData : Component
{
    public readonly record struct FeedbackObject(UiBuildingType type, SceneObject gameObject);

    [Authored] public FeedbackObject[] m_productive = [], m_idle = [];

    public SceneObject? GetBuildingIdleFeedbackObject(UiBuildingType type) => Find(m_idle, type);
    public SceneObject? GetBuildingProductiveFeedbackObject(UiBuildingType type) => Find(m_productive, type);

    static SceneObject? Find(FeedbackObject[] table, UiBuildingType type) => Array.Find(table, f => f.type == type).gameObject;
}
