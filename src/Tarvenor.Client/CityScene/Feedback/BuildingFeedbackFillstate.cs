using Tarvenor.Rules;

namespace Tarvenor.CityScene.Feedback;

/// <summary>Goods beside a building whose height shows how full the player's storage is.</summary>
public sealed class BuildingFeedbackFillstate() : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources)
{
    /// <summary>If both are set, the mean of the two is shown.</summary>
    [Authored] public UiResourceType m_resource, m_secondResource = UiResourceType.Invalid;
    [Authored] public SceneObject m_gameObject;
    /// <summary>The height of the goods in a full storage. The missing part is hidden below the ground, so the goods keep their shape.</summary>
    [Authored] public float m_height;

    protected override void Show()
    {
        float fill = m_secondResource == UiResourceType.Invalid ? FillOf(m_resource) : (FillOf(m_resource) + FillOf(m_secondResource)) / 2;
        m_gameObject.Transform.LocalPosition = m_gameObject.Transform.LocalPosition with { Y = (fill - 1) * m_height };
    }

    static float FillOf(UiResourceType resource) =>
        Share.Of(Data.CityResourcesDataProvider.GetValue(resource), Data.CityResourcesDataProvider.GetMaximum(resource));
}
