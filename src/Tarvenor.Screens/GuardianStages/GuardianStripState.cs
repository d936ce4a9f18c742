using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.StrategicMaps;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Keeps level, material and state on the cards of the guardian dialog up to date.</summary>
public sealed class GuardianStripState : UiServerDrivenView
{
    [Authored] public StrategicMapBeastsSelector m_selector;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_selector.UpdateStates();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.CityResources);
    }
}
