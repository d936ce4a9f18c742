/*
 * Creates the refusals that rally requests throw, each with the same group and its own code, so
 * that callers need not know either.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Refusals of rallies.</summary>
static class RallyRefusal
{
    const int GROUP = 15;

    public static Refusal Duplicate() => new(GROUP, RefusalCode.RALLY_DUPLICATE);
    /// <summary>
    /// Also thrown by RallyCommands for a rally that exists but is in the wrong stage.
    /// </summary>
    public static Refusal Gone() => new(GROUP, RefusalCode.RALLY_GONE);
    public static Refusal AlreadyJoined() => new(GROUP, RefusalCode.RALLY_ALREADY_JOINED);
    public static Refusal Full() => new(GROUP, RefusalCode.RALLY_FULL);
    public static Refusal TooManyTroops() => new(GROUP, RefusalCode.RALLY_TOO_LARGE);
    public static Refusal DungeonClosesBefore() => new(GROUP, RefusalCode.DUNGEON_CLOSES_BEFORE);
}
