using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Prevents players in a conflict from joining the same alliance.</summary>
sealed class JoinConflicts(AllianceBook alliances, GuardianBook guardians, MarchBook marches)
{
    /// <summary>Returns the reason why the person cannot join now: one side holds a guardian of the other captive, or has an army on its way against the other.
    /// Null if there is none.</summary>
    public Refusal? Between(long person, AllianceRow alliance)
    {
        if (guardians.CaptivesOf(person).Any(captive => IsMember(captive.Owner)) || guardians.Of(person).Any(guardian => IsMember(guardian.Captor)))
            return AllianceRefusal.HasCaptive();
        return marches.All.Any(march => WarMarches.Contains(march.Type, march.TargetType)
            && (march.Owner == person && IsMember(march.TargetPlayer) || march.TargetPlayer == person && IsMember(march.Owner)))
            ? AllianceRefusal.IsAttacking()
            : null;

        bool IsMember(long other) => other != 0 && alliances.MemberOf(other)?.AllianceId == alliance.Id;
    }
}
