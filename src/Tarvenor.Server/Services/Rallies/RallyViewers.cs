using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Determines who can see a rally: the members of its alliance and, after the departure, the alliance whose building it attacks.</summary>
sealed class RallyViewers(RallyBook rallies, AllianceBook alliances, AllianceNews members, Landlords landlords)
{
    public List<long> PlayersOf(RallyRow rally) =>
        [.. (alliances.Find(rally.AllianceId) is { } alliance ? members.PlayersOf(alliance) : []).Union(VictimsOf(rally))];

    public IEnumerable<RallyRow> VisibleTo(long player) => rallies.All.Where(rally => IsAlly(player, rally) || VictimsOf(rally).Contains(player));

    public bool IsAlly(long player, RallyRow rally) => alliances.MemberOf(player)?.AllianceId == rally.AllianceId;

    IReadOnlyList<long> VictimsOf(RallyRow rally) =>
        rallies.LeaderOf(rally) is { Stage: MarchStage.OnTheWay, TargetType: Shr.TargetType.TargetType_ALLIANCE_BUILDING } leader
            ? landlords.ThreatenedBy(leader) : [];
}
