/*
 * Shows the selected guardian's total power while crafting is enabled. The base class tracks the
 * selection and hides the panel, and UpdateContent writes the number.
 */
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The guardian's power, including its gear.</summary>
public sealed class UiSelectedGuardianPower : UiSelectedGuardianInfo
{
    [Authored] public UiGuardianStat m_power;

    public override bool ShouldShow() => Data.FeatureFlagDataProvider.IsCraftingEnabled();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_power.SetTotalValue(Guardians.GetPower(UniqueId));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Names the base class's event again together with gear data, because gear counts towards
        // the power.
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.GuardianGearData);
    }
}
