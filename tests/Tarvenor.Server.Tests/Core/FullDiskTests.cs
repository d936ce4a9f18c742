/*
 * Tests the server while its database cannot grow. Orders fail without effect, and finished
 * building work is held back until there is room again.
 */
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Tests.Core;

public sealed class FullDiskTests : ServerTest
{
    const int FARM = 25;

    [Fact]
    public async Task Orders_are_refused_as_unsaved_and_due_work_waits_for_room()
    {
        await Player.Enter();
        await Player.Ask("buildings/upgrade", new Req.Building { slotId = FARM });
        // Takes the push of the upgrade's start, so that the later HearPush returns the one of its
        // end.
        await Player.HearPush();
        await FullDisk.Begin(Server);

        var refusal = await Player.Ask<Resp.GameError>("items/buy", new Req.ItemBuy { itemId = "ITEM_SPEEDUP_60" });
        Assert.Equal((1, 1001), (refusal.errorGroup, refusal.errorCode));
        Assert.Equal("DiskFull", (await Player.DirectPlay()).GetProperty("error").GetString());
        for (int i = 0; i < 3; i++) Clock.Advance(60);
        var state = await State();
        // The refused purchase has cost nothing, and the farm keeps level 1 although its time is
        // over.
        Assert.Equal((500, 1), (Amount(state, "ANKHS"), state.building.Single(b => b.slotId == FARM).level));

        await FullDisk.End(Server);
        Assert.Contains(await Player.HearPush(), p => p.Message is Resp.Building { slotId: FARM, level: 2 });
        // The three are the purchase, the direct play and the waiting job.
        Assert.Equal(3, Failures.Count);        // the waiting job is logged only once, however often it is retried
        Assert.All(Failures, failure => Assert.True(failure is StorageException { IsDiskFull: true }));
        Failures.Clear();
    }
}
