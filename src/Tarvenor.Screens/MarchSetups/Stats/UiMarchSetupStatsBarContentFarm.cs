using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// How much the army carries away, of how much there is.
public sealed class UiMarchSetupStatsBarContentFarm : UiMarchSetupStatsBarContent
{
    [Authored] public UiMarchSetupStatsBarAttribute m_lootAttribute;

    static long Available => SelectionModel.SelectedWmEntityType == WmEntityType.AllianceBuilding
        ? Data.AllianceBuildingsDataProvider.GetPlunderResourcesAmount(SelectionModel.SelectedAllianceBuilding?.Id ?? -1)
        : Data.FarmingGroundDataProvider.GetCurrentAmount();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ViewModel == null) return;
        string loot = UiTextTools.FormatValueWithDigitGrouping((long)ViewModel.GetTotalLoot(), asIncrement: false);
        long available = Available;
        m_lootAttribute.SetFormattedAmount(available < 1
            ? loot : UiTextTools.FormatXofY(loot, UiTextTools.FormatValueWithDigitGrouping(available, asIncrement: false)));
        m_lootAttribute.IsBoosted = ViewModel.IsGuardianBoosted;
    }

    protected override UiLogicEventType AdditionalRequiredLogicEvents() => UiLogicEventType.FarmingGroundData;
}
