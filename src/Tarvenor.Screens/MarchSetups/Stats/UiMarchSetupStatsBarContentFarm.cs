/*
 * Shows the loot that the army can carry against what the target holds, and marks it when the
 * guardian boosts it. Without a farming view model the row is left as it is.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>How much the army carries away, of how much there is.</summary>
public sealed class UiMarchSetupStatsBarContentFarm : UiMarchSetupStatsBarContent
{
    [Authored] public UiMarchSetupStatsBarAttribute m_lootAttribute;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ViewModel is not UiMarchSetupViewModelFarming army) return;
        string loot = UiTextTools.FormatValueWithDigitGrouping((long)army.GetTotalLoot(), asIncrement: false);
        long available = (long)army.GetTargetLootAmount();
        // With 0 available, the loot stands alone; from 1 upwards both numbers are shown.
        m_lootAttribute.SetFormattedAmount(available < 1
            ? loot : UiTextTools.FormatXofY(loot, UiTextTools.FormatValueWithDigitGrouping(available, asIncrement: false)));
        m_lootAttribute.IsBoosted = army.IsGuardianBoosted;
    }

    /// <summary>
    /// The ground's data feeds the available amount, which can change while the army stays the
    /// same.
    /// </summary>
    protected override UiLogicEventType AdditionalRequiredLogicEvents() => UiLogicEventType.FarmingGroundData;
}
