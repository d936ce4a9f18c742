using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// Goods beside a building that rise as the player's stock fills.
public sealed class BuildingFeedbackFillstate() : BuildingFeedbackView(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources)
{
    /// Of two, the mean counts.
    [Authored] public UiResourceType m_resource, m_secondResource = UiResourceType.Invalid;
    [Authored] public SceneObject m_gameObject;
    /// How high they lie when nothing more goes in. They sink into the ground by as much as is missing, and so keep their shape.
    [Authored] public float m_height;

    protected override void Show()
    {
        float fill = m_secondResource == UiResourceType.Invalid ? FillOf(m_resource) : (FillOf(m_resource) + FillOf(m_secondResource)) / 2;
        m_gameObject.Transform.LocalPosition = m_gameObject.Transform.LocalPosition with { Y = (fill - 1) * m_height };
    }

    static float FillOf(UiResourceType resource) =>
        Share.Of(Data.CityResourcesDataProvider.GetValue(resource), Data.CityResourcesDataProvider.GetMaximum(resource));
}
