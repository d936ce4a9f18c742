using static Tarvenor.Proto.Shared.AllianceRank;
using static Tarvenor.Rules.Alliances.AllianceAction;

namespace Tarvenor.Rules.Alliances;

/// <summary>The permissions of alliance ranks. Clients use this table to show buttons, and the server to refuse requests.</summary>
public static class AllianceRights
{
    /// <summary>The lowest rank with the permission. Actions on another member also depend on that member's rank.</summary>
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

    /// <param name="target">The rank of the affected member, if there is one.</param>
    public static bool May(Shr.AllianceRank own, AllianceAction action, Shr.AllianceRank target = AllianceRank_INVALID)
    {
        if (Height(own) == 0 || Height(own) < Height(s_lowestRanks[action])) return false;
        return action switch
        {
            Promote => Height(target) > 0 && Height(own) > Height(target) + 1,      // members cannot be promoted to the own rank
            Demote => Height(target) > 1 && Height(own) > Height(target),
            Kick => Height(target) > 0 && Height(own) > Height(target),
            TransferLeadership => Height(target) > 0 && target != AllianceRank_LEADER,
            LeaveAlliance => own != AllianceRank_LEADER,
            _ => true,
        };
    }

    /// <summary>Returns the rank above (+1) or below (-1).</summary>
    public static Shr.AllianceRank Next(Shr.AllianceRank rank, int steps) => rank - steps;

    /// <summary>Returns 1 for the lowest rank to 5 for the leader, and 0 for none. The message enum has the opposite order.</summary>
    public static int Height(Shr.AllianceRank rank) => rank == AllianceRank_INVALID ? 0 : AllianceRank_RANK_1 - rank + 1;
}
