namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>The reward for the first beast of a level.</summary>
public sealed class ReportDataMonsterFirstKill : ReportDataT<Shr.MonsterLevelFirstKillReport>
{
    public override IReadOnlyList<Resp.Reward> GetRewards() => Data.reward;

    public override bool GetMonsterInfo(ref ReportMonster monster)
    {
        monster.level = Data.monsterLevel;
        return true;
    }
}
