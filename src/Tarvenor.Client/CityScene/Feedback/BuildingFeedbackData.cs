namespace Tarvenor.CityScene.Feedback;

/// <summary>The signs over idle and productive buildings, by building type.</summary>
public sealed class BuildingFeedbackData : Component
{
    public readonly record struct FeedbackObject(UiBuildingType type, SceneObject gameObject);

    [Authored] public FeedbackObject[] m_productive = [], m_idle = [];

    /// <summary>Returns the template; null if the type has no such sign.</summary>
    public SceneObject? GetBuildingIdleFeedbackObject(UiBuildingType type) => Find(m_idle, type);
    public SceneObject? GetBuildingProductiveFeedbackObject(UiBuildingType type) => Find(m_productive, type);

    static SceneObject? Find(FeedbackObject[] signs, UiBuildingType type)
    {
        foreach (var sign in signs)
            if (sign.type == type) return sign.gameObject;
        return null;
    }
}
