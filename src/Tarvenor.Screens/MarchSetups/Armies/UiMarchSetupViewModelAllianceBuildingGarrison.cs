namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Troops that defend a building of the alliance.
public sealed class UiMarchSetupViewModelAllianceBuildingGarrison : UiMarchSetupViewModelAllianceBuildingConstruction
{
    static readonly UiTroopStat[] s_relevantTroopStats = [UiTroopStat.BattleDamage, UiTroopStat.Defense];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingGarrison;
    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => s_relevantTroopStats;
}
