/*
 * Tells what spies found out about another player: goods, guardians, troops, fortifications and an
 * alliance building. The spied player takes the defender's part, and the spy the attacker's, who
 * has no troops to show. Troops and fortifications are both read through GetSpied, for their
 * amounts as well as for their accuracy.
 */
namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>What the player's spies have brought home.</summary>
public sealed class ReportDataSpy : ReportDataTroopsT<Shr.SpyReport>
{
    /// <summary>
    /// Place of the spied player in GetTroopOwners. It holds because he is added there first.
    /// </summary>
    const int SPIED_PLAYER = 0;

    /// <summary>Stands for a spied player whom the report does not name.</summary>
    static readonly Shr.PlayerInfo s_dummyPlayerInfo = new() { id = 1 };
    /// <summary>
    /// Static, so it is shared by all instances. It holds the spied player and, if known, the spy.
    /// </summary>
    static readonly List<Shr.PlayerInfo> s_troopOwners = new(2);

    public override Resp.AllianceBuildingInfo? GetAllianceBuildingInfo() => Data.allianceBuildingInfo;
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => Data.resources?.item ?? [];

    /// <summary>
    /// The defender is never null, thanks to the dummy; GetTroopOwners relies on that.
    /// </summary>
    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker) => attacker ? base.GetLeaderInternal(attacker) : Data.defendingPlayer ?? s_dummyPlayerInfo;

    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) =>
        GetCoordinates(attacker ? Data.attackerCoordinates : Data.defenderCoordinates, ref x, ref y);

    /// <summary>
    /// A playerId below 1 takes all guardians, and one without an owner is listed for any player.
    /// </summary>
    public override List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) =>
        type != ReportGuardianType.Defender || Data.guardians is not { } spied ? null
        : [.. spied.guardians.Where(guardian => playerId < 1 || guardian.owner == null || guardian.owner.id == playerId)
            .Select(ReportDataConverters.ConvertGuardian)];

    public override bool HasGuardians(ReportGuardianType type, long playerId) =>
        type == ReportGuardianType.Defender && Data.guardians is { } spied
            && spied.guardians.Exists(guardian => playerId < 1 || guardian.owner?.id == playerId);

    /// <summary>The list changes with the next call.</summary>
    public override IReadOnlyList<Shr.PlayerInfo> GetTroopOwners()
    {
        s_troopOwners.Clear();
        s_troopOwners.Add(GetLeaderInternal(attacker: false)!);
        if (GetLeaderInternal(attacker: true) is { } spy) s_troopOwners.Add(spy);
        return s_troopOwners;
    }

    public override bool GetTroops(List<ReportTroop> result, long playerId)
    {
        AddSpyTroops(result, GetTroopOwnerIndex(playerId));
        return true;
    }

    public override bool GetTroops(List<ReportTroop> result, bool attacker)
    {
        if (attacker) return false;
        AddSpyTroops(result, -1);
        return true;
    }

    /// <summary>
    /// A tolerance of 0.25 gives an accuracy of 75. A negative tolerance, or a type that was not
    /// spied on, gives -1.
    /// </summary>
    public override int GetAccuracy(ReportTroopType type) => GetSpied(type) is { tolerance: >= 0 and var tolerance }
        ? 100 - (int)MathF.Round(tolerance * 100)
        : -1;

    Shr.SpiedTroops? GetSpied(ReportTroopType type) => type switch
    {
        ReportTroopType.SpiedTroops => Data.troops,
        ReportTroopType.SpiedFortifications => Data.fortifications,
        _ => null,
    };

    void AddSpyTroops(List<ReportTroop> result, int troopOwnerIndex)
    {
        foreach (var type in new[] { ReportTroopType.SpiedTroops, ReportTroopType.SpiedFortifications })
        {
            if (GetSpied(type) is not { } spied) continue;
            // If spies learned no kinds, the bare total is added as one troop of invalid kind, for
            // the spied player. It is capped at int.MaxValue before the cast, and a total of 0
            // adds nothing, since AddTroop skips it.
            if (spied.troops.Count > 0) AddTroops(result, spied.troops, type, troopOwnerIndex);
            else if (troopOwnerIndex == SPIED_PLAYER)
                AddTroop(result, UiTroopId.INVALID, (int)Math.Min(spied.totalAmount, int.MaxValue), type, UiTroopAttribute.None);
        }
    }
}
