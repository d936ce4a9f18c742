/*
 * Loads a saved world with three marches under way and lets the clock run until they are home.
 */
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Of 100 troops, 40 are on their way to a beast, 10 are gathering gold, and 30 return from a hunt, one of them wounded.</summary>
public sealed class OldMarchTests() : SavedWorldTest("marches.sql", SAVED_AT)
{
    const long SAVED_AT = 1_800_000_030;
    const int BEAST = 1574;

    [Fact]
    public async Task Marches_of_a_saved_world_go_on_and_come_home()
    {
        var state = await State();
        Assert.Equal(
            [MarchType_RETURNING_MONSTERATTACK, MarchType_OCCUPIER, MarchType_MONSTERATTACK], state.ownMarches.Select(march => march.march!.marchType));
        Assert.Equal(1575, state.guardian.Single().marchId);
        Assert.Equal("Hunters", Assert.Single((await Player.Ask<Shr.MarchPresetList>("marchpreset/list")).marchPreset).name);

        // Advances to a fixed moment, 80 seconds after the save, however far the clock has already
        // moved. By then the beast must be beaten.
        Clock.Advance(SAVED_AT + 80 - Clock.Exact);
        Assert.Equal(0, await Server.Run(_ => Server.Get<MapBook>().Find(BEAST)!.Health));
        Clock.Advance(100);
        state = await State();
        Assert.Empty(state.ownMarches);
        Assert.Equal((0, 5), (state.guardian.Single().marchId, state.reportCount!.count));
        // The wounded soldier is counted in the hospital, so the sum shows that no troops were
        // lost or doubled on the way home.
        Assert.Equal(100, state.cityTroops.Sum(troop => troop.amount + troop.inHospitalAmount));
    }
}
