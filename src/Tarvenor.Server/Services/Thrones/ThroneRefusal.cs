/*
 * Builds the refusals that ThroneAttack throws when no war is running or the city is out of reach.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Refusals of marches to the throne.</summary>
static class ThroneRefusal
{
    public static Refusal NoWar() => new(3, RefusalCode.NO_WAR);
    public static Refusal OutsideBattleground() => new(3, RefusalCode.OUTSIDE_BATTLEGROUND);
}
