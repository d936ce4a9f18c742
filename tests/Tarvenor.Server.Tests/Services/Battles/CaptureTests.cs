/*
 * Checks what battles do to guardians: they gain experience, return with the army, fall into
 * captivity and are freed. Each test fixes the outcome by the number of spears on both sides,
 * sends the attack and moves the clock to the arrival. It then compares the state and reports of
 * both players. AttackWithGuardian supplies the guardian for the attacking side.
 */
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Response.GuardianState;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Battles;

/// <summary>Tests the capture of guardians. A modifier makes every possible capture certain.</summary>
public sealed class CaptureTests : BattleTest
{
    const string TREE = "MONSTER_HEALER_TREE";

    /// <summary>
    /// Both players get the modifier, so it works whichever side wins. It lasts 100000, far longer
    /// than the 640 that the longest test lets pass.
    /// </summary>
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        foreach (long player in new[] { Me, Them })
            await Change(world => world.Table<ModifierRow>().Add(player, "test",
                new() { Target = Shr.ModifierTarget.ModifierTarget_CAPTURING_CHANCE, Factor = 9, ExpiresAt = (long)START + 100_000 }));
    }

    [Fact]
    public async Task A_marching_guardian_learns_from_a_victory_and_comes_home()
    {
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 50));
        var guardian = await AttackWithGuardian(100);
        Clock.Advance(THERE);
        var fought = (await ReportOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!.attacker!.guardians.Single();
        int gained = fought.xpGained;
        // The report shows the experience from before the battle and the gain separately. Their
        // sum must appear on the guardian once it is home.
        Assert.Equal(guardian.xp, fought.guardian!.xp);
        Clock.Advance(BACK);
        var after = (await State()).guardian.Single();
        Assert.Equal((guardian.xp + gained, 0, GuardianState_SUMMONED), (after.xp, after.marchId, after.state));
        // Without this check, the sum above would also hold if nothing had been learned.
        Assert.True(gained > 0);
    }

    /// <summary>
    /// Here the defender wins, with 100 spears against 50, and the guardian belongs to the city
    /// instead of the army.
    /// </summary>
    [Fact]
    public async Task Who_is_attacked_hears_at_once_what_his_city_guardian_has_learned()
    {
        await Garrison(Me, (SPEARS, 50));
        await Garrison(Them, (SPEARS, 100));
        await Server.Developer.Run(Them, "guardians/give", ("guardianId", TREE), ("level", 1), ("evolution", 0));
        await Other.Ask("guardians/update_city_guardian", new Req.GuardianId { id = (await TheirState()).guardian.Single().id });
        await Send(Attack(TheirCity, (SPEARS, 50)));
        Clock.Advance(THERE);
        Resp.Guardian? learned = null;
        // Giving the guardian and placing it in the city can also cause pushes about it, so those
        // without experience are passed over.
        while (learned == null)
            learned = (await Other.HearPush()).Select(push => push.Message).OfType<Resp.Guardian>().FirstOrDefault(guardian => guardian.xp > 0);
        Assert.Equal((await TheirState()).guardian.Single().xp, learned.xp);
    }

    [Fact]
    public async Task A_beaten_army_loses_its_guardian_to_the_city_and_a_later_victory_frees_it()
    {
        await Garrison(Me, (SPEARS, 1010));
        await Garrison(Them, (SPEARS, 100));
        // Ten spears against a hundred lose for certain, and the guardian is taken.
        await AttackWithGuardian(10);
        Clock.Advance(THERE);
        Assert.Equal(GuardianState_CAPTURED, (await State()).guardian.Single().state);
        Assert.Equal(Them, Assert.Single((await TheirState()).capturedGuardians).capturedBy!.id);
        Assert.Equal((int)Me, (await ReportOf(Other, ReportType_GUARDIAN_CAPTURED_REPORT)).report!.guardianReport!.owner!.id);
        Assert.Equal(TREE, (await ReportOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!.capturedGuardian!.guardianId);

        // The sides are reversed: 100 spears meet an empty city, so the attacker wins and frees
        // the guardian.
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them);
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        Assert.Empty((await TheirState()).capturedGuardians);
        // This report type is asked for because the player has fought twice by now, and ReportOf
        // needs a type that occurs once.
        Assert.Equal((int)Me, (await ReportOf(Player, ReportType_GUARDIAN_RESCUED_REPORT)).report!.guardianReport!.rescuer!.id);
        Clock.Advance(600);
        Assert.Equal(GuardianState_SUMMONED, (await State()).guardian.Single().state);
    }

    /// <summary>
    /// Call it once per test, for a player without guardians, since Single expects just the new
    /// one. The returned guardian is a snapshot from before the march, which callers use to measure
    /// the gain.
    /// </summary>
    async Task<Resp.Guardian> AttackWithGuardian(int spears)
    {
        await Server.Developer.Run(Me, "guardians/give", ("guardianId", TREE), ("level", 1), ("evolution", 0));
        var guardian = (await State()).guardian.Single();
        var order = Attack(TheirCity, (SPEARS, spears));
        order.army!.guardians = [new() { id = guardian.id }];
        await Send(order);
        return guardian;
    }
}
