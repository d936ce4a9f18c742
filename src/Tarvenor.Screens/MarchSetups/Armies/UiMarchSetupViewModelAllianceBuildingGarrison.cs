/*
 * Fills and limits the army as the construction march does, but leaves construction points out of
 * the shown stats, so just the battle values remain.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that defend a building of the alliance.</summary>
public sealed class UiMarchSetupViewModelAllianceBuildingGarrison : UiMarchSetupViewModelAllianceBuildingConstruction
{
    static readonly UiTroopStat[] s_relevantTroopStats = [UiTroopStat.BattleDamage, UiTroopStat.Defense];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingGarrison;
    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => s_relevantTroopStats;
}
