using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Buildings;

/// Goods beside a building that rise as the player's stock fills.
public sealed class BuildingFeedbackFillstate : UiServerDrivenView
{
    [Authored] public UiResourceType m_resource;
    /// How high they lie when nothing more goes in. They sink into the ground by as much as is missing.
    [Authored] public float m_height;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        double most = Data.CityResourcesDataProvider.GetMaximum(m_resource);
        float fill = most > 0 ? Maths.Clamp01((float)(Data.CityResourcesDataProvider.GetValue(m_resource) / most)) : 0;
        Transform.LocalPosition = Transform.LocalPosition with { Y = (fill - 1) * m_height };
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.OneSecondUpdate);
    }
}
