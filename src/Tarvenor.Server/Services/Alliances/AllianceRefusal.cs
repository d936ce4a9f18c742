/*
 * Builds the refusals of the alliance code by pairing one shared group number with a code for the
 * reason. Most callers throw them at once, but JoinConflicts returns one, so that its caller can
 * either throw it or just decline an application.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Refusals with codes that the alliance screens handle.</summary>
static class AllianceRefusal
{
    const int GROUP = 6;

    public static Refusal RankTooLow() => new(GROUP, RefusalCode.NOT_ALLOWED);
    public static Refusal NameTaken() => new(GROUP, RefusalCode.ALLIANCE_NAME_TAKEN);
    public static Refusal TagTaken() => new(GROUP, RefusalCode.ALLIANCE_TAG_TAKEN);
    public static Refusal Full() => new(GROUP, RefusalCode.ALLIANCE_FULL);
    public static Refusal Gone() => new(GROUP, RefusalCode.ALLIANCE_GONE);
    public static Refusal HasCaptive() => new(GROUP, RefusalCode.HAS_CAPTIVE);
    public static Refusal IsAttacking() => new(GROUP, RefusalCode.IS_ATTACKING);
    public static Refusal SoldOut() => new(GROUP, RefusalCode.SOLD_OUT);
}
