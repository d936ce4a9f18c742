/*
 * Shows four totals of the selected guardian while crafting is disabled. UiSelectedGuardianPower
 * tests the same flag the other way round, so the two panels do not apply together. A single
 * GetStats call delivers all four values for UpdateContent to hand out.
 */
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Power, damage and protection, in a game without crafting.</summary>
public sealed class UiSelectedGuardianStats : UiSelectedGuardianInfo
{
    [Authored] public UiGuardianStat m_power, m_fieldDamage, m_protection, m_siegeDamage;

    public override bool ShouldShow() => !Data.FeatureFlagDataProvider.IsCraftingEnabled();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Guardians.GetStats(UniqueId, GuardianId, out float power, out float fieldDamage, out float protection, out float siegeDamage);
        m_power.SetTotalValue(power);
        m_fieldDamage.SetTotalValue(fieldDamage);
        m_protection.SetTotalValue(protection);
        m_siegeDamage.SetTotalValue(siegeDamage);
    }
}
