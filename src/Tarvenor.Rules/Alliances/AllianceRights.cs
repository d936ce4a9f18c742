using static Tarvenor.Proto.Shared.AllianceRank;
using static Tarvenor.Rules.Alliances.AllianceAction;

namespace Tarvenor.Rules.Alliances;

/// What the ranks of an alliance may do. Clients show their buttons by this table, and the server refuses by it.
public static class AllianceRights
{
    /// The lowest rank that may do it. Actions on another member also depend on that member's rank.
    static readonly Dictionary<AllianceAction, Shr.AllianceRank> s_lowestRanks = new()
    {
        [Promote] = AllianceRank_RANK_3,
        [Demote] = AllianceRank_RANK_3,
        [Kick] = AllianceRank_RANK_3,
        [TransferLeadership] = AllianceRank_LEADER,
        [DisbandAlliance] = AllianceRank_LEADER,
        [LeaveAlliance] = AllianceRank_RANK_1,
        [EditName] = AllianceRank_LEADER,
        [EditTag] = AllianceRank_LEADER,
        [EditLanguage] = AllianceRank_LEADER,
        [EditJoinType] = AllianceRank_LEADER,
        [EditInfo] = AllianceRank_COUNCIL,
        [EditInternalDescription] = AllianceRank_COUNCIL,
        [ProcessInviteRequests] = AllianceRank_COUNCIL,
        [StartDivinePowerResearch] = AllianceRank_COUNCIL,
        [SetDivinePowerAsFavorite] = AllianceRank_COUNCIL,
        [SupplyShop] = AllianceRank_COUNCIL,
        [PlaceAllianceBuilding] = AllianceRank_COUNCIL,
        [DemolishAllianceBuilding] = AllianceRank_COUNCIL,
        [DismissAllianceBuildingMarches] = AllianceRank_COUNCIL,
        [DisbandAllAllianceBuildingMarches] = AllianceRank_COUNCIL,
    };

    /// <param name="target">The rank of the member concerned, if there is one.</param>
    public static bool May(Shr.AllianceRank own, AllianceAction action, Shr.AllianceRank target = AllianceRank_INVALID)
    {
        if (Height(own) == 0 || Height(own) < Height(s_lowestRanks[action])) return false;
        return action switch
        {
            Promote => Height(target) > 0 && Height(own) > Height(target) + 1,      // nobody raises others to his own rank
            Demote => Height(target) > 1 && Height(own) > Height(target),
            Kick => Height(target) > 0 && Height(own) > Height(target),
            TransferLeadership => Height(target) > 0 && target != AllianceRank_LEADER,
            LeaveAlliance => own != AllianceRank_LEADER,
            _ => true,
        };
    }

    /// The rank above (+1) or below (-1).
    public static Shr.AllianceRank Next(Shr.AllianceRank rank, int steps) => rank - steps;

    /// From 1 for the lowest rank to 5 for the leader; 0 for none. The wire counts the other way round.
    public static int Height(Shr.AllianceRank rank) => rank == AllianceRank_INVALID ? 0 : AllianceRank_RANK_1 - rank + 1;
}
