namespace Tarvenor.CityScene.Feedback;

/// <summary>Animations that play while buildings of a type are productive, each with a random speed and phase.</summary>
public sealed class BuildingFeedbackAnimationGroup() : BuildingFeedbackView(UiLogicEventType.BuildingData | UiLogicEventType.TroopData)
{
    [Authored] public UiBuildingType m_buildingType = UiBuildingType.Barracks;
    [Authored] public ClipPlayer[] m_animations = [];
    [Authored] public float m_minSpeed = 0.9f, m_maxSpeed = 1.1f;

    protected override void Show()
    {
        bool isBusy = IsProductive(m_buildingType);
        foreach (var animation in m_animations)
        {
            animation.SceneObject.SetActive(isBusy);
            if (!isBusy) continue;
            foreach (var track in animation.Tracks) (track.Speed, track.NormalizedTime) = (Rng.Shared.Range(m_minSpeed, m_maxSpeed), Rng.Shared.Next());
        }
    }
}
