namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Enemy spies were seen in the player's city. They have told nothing.</summary>
public sealed class ReportDataSpyDetected : ReportDataT<Shr.SpyDetectedReport>
{
    public override Resp.AllianceBuildingInfo? GetAllianceBuildingInfo() => Data.allianceBuildingInfo;
    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker) => attacker ? Data.attackingPlayer : Data.defendingPlayer;

    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) =>
        GetCoordinates(attacker ? Data.attackerCoordinates : Data.defenderCoordinates, ref x, ref y);
}
