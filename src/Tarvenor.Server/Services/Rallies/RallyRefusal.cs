using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Rallies;

/// Refusals of rallies.
static class RallyRefusal
{
    const int GROUP = 15;

    public static Refusal Duplicate() => new(GROUP, 800);
    public static Refusal Gone() => new(GROUP, 801);
    public static Refusal AlreadyJoined() => new(GROUP, 802);
    public static Refusal Full() => new(GROUP, 805);
    public static Refusal TooManyTroops() => new(GROUP, 806);
    public static Refusal DungeonClosesBefore() => new(GROUP, 808);
}
