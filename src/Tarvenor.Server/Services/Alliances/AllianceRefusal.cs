using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Alliances;

/// Refusals with codes that the alliance screens handle.
static class AllianceRefusal
{
    const int GROUP = 6;

    public static Refusal NameTaken() => new(GROUP, 4);
    public static Refusal TagTaken() => new(GROUP, 16);
    public static Refusal Full() => new(GROUP, 700);
    public static Refusal Gone() => new(GROUP, 701);
    public static Refusal HasCaptive() => new(GROUP, 702);
    public static Refusal IsAttacking() => new(GROUP, 703);
    public static Refusal SoldOut() => new(GROUP, 704);
}
