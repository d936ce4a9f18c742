using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Thrones;

/// Refusals of marches to the throne.
static class ThroneRefusal
{
    public static Refusal NoWar() => new(3, 1085);
    public static Refusal OutsideBattleground() => new(3, 1086);
}
