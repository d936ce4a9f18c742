/*
 * Shows the battle stats as rows, of which the view model chooses the visible ones. Initialize
 * activates the rows for RelevantTroopStats; UpdateContent then visits the active rows and fills
 * each through ShowStat, so a hidden row costs no calculation.
 */
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>What an army can do in a battle, or at a building.</summary>
public sealed class UiMarchSetupStatsBarContentAttack : UiMarchSetupStatsBarContent
{
    /// <summary>
    /// Kept so that the delegate is created once and not at each update.
    /// </summary>
    Action<UiTroopStat>? m_statProcessingAction;

    [Authored] public UiMappingTroopStatToStatsBarAttribute m_statsMapping;
    [Authored] public UiTroopStat[] m_statsInSeconds = [];

    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        m_statsMapping.ActivateStatsHideOthers(viewModel.RelevantTroopStats);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ViewModel != null) m_statsMapping.CallForAllActive(m_statProcessingAction ??= ShowStat);
    }

    void ShowStat(UiTroopStat stat)
    {
        double value = ViewModel!.GetTotalStatValue(stat, out bool isBoosted);
        var attribute = m_statsMapping.GetValue(stat)!;
        // Loot takes its amount from GetTotalLoot, but its boost mark still comes from the stat
        // query above.
        attribute.SetAmountAsResourceFormat(stat == UiTroopStat.Loot ? ViewModel.GetTotalLoot() : value, m_statsInSeconds.Contains(stat));
        attribute.IsBoosted = isBoosted;
    }
}
