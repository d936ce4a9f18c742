/*
 * Puts two players into one alliance before a derived test starts. The base class has to run first
 * because it sets up both players, and Other can only join with the id that the creation returned.
 */
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Tests.Services.Battles;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>Base class for server tests with two allies, whose cities are ten tiles apart.</summary>
public abstract class AlliedMarchTest : BattleTest
{
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        var alliance = await Player.Ask<Shr.AllianceInfo>("alliance/management/create",
            new Req.Alliance { name = "River-Kings", tag = "RIV", providedAnkhsCost = 200 });
        await Other.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = alliance.id });
    }

    /// <summary>
    /// Writes to the building book through Change, not by a client request.
    /// </summary>
    protected Task Build(long player, int slot, Shr.BuildingType type, int level) => Change(_ =>
    {
        Server.Get<BuildingBook>().Add(player, slot, type, level);
    });
}
