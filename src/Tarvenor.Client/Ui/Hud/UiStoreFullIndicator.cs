using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud;

/// Marks a stock in the top bar while its store is full, because production stops then.
public sealed class UiStoreFullIndicator : UiServerDrivenView
{
    [Authored] public UiResourceType m_resource;
    [Authored] public SceneObject m_mark;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var resources = Data.CityResourcesDataProvider;
        m_mark.SetActive(resources.GetMaximum(m_resource) > 0 && resources.IsStorageFull(m_resource));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }
}
