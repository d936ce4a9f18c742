using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Alliances;

/// Nobody becomes the ally of somebody with whom there is a quarrel.
sealed class JoinConflicts(AllianceBook alliances, GuardianBook guardians, MarchBook marches)
{
    /// True if one of the two sides holds the other's guardian captive, or has an army under way against the other.
    public bool Exist(long person, AllianceRow alliance)
    {
        return guardians.CaptivesOf(person).Any(captive => IsMember(captive.Owner))
            || guardians.Of(person).Any(guardian => IsMember(guardian.Captor))
            || marches.All.Any(march => march is { IsHostile: true, Stage: not MarchStage.Returning }
                && (march.Owner == person && IsMember(march.TargetPlayer) || march.TargetPlayer == person && IsMember(march.Owner)));

        bool IsMember(long other) => other != 0 && alliances.MemberOf(other)?.AllianceId == alliance.Id;
    }
}
