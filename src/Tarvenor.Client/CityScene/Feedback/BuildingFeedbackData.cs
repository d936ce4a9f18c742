namespace Tarvenor.CityScene.Feedback;

/// Which sign hangs over which kind of building while it waits for an order, and which while it works.
public sealed class BuildingFeedbackData : Component
{
    public readonly record struct FeedbackObject(UiBuildingType type, SceneObject gameObject);

    [Authored] public FeedbackObject[] m_productive = [], m_idle = [];

    /// The template; none for a kind without such a sign.
    public SceneObject? GetBuildingIdleFeedbackObject(UiBuildingType type) => Find(m_idle, type);
    public SceneObject? GetBuildingProductiveFeedbackObject(UiBuildingType type) => Find(m_productive, type);

    static SceneObject? Find(FeedbackObject[] signs, UiBuildingType type)
    {
        foreach (var sign in signs)
            if (sign.type == type) return sign.gameObject;
        return null;
    }
}
