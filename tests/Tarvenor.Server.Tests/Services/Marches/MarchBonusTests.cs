/*
 * Measures how boosts, a guardian and gear change a march's speed, capacity, size and power. The
 * tests give the player a bonus by item or developer command, send an army and compare the result
 * with a value worked out from the plain ones. Travel times that don't come out even are rounded
 * up to whole seconds.
 */
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>Without bonuses, troops need 40 seconds for 20 tiles and carry 10 each, and a march is limited to 100 troops.</summary>
public sealed class MarchBonusTests : MarchTest
{
    [Fact]
    public async Task Boosts_make_marches_faster_and_larger_and_let_them_carry_more()
    {
        await Give(RIDERS, 150);
        await Player.Ask("items/consume", Consume("ITEM_BOOST_ARMY_SPEED_8"));
        // The boost makes the army a quarter faster: 40 / 1.25 = 32.
        Assert.Equal(At(32), (await Send(Gather(await PlaceGround(20), 10))).march!.arrivalAt);
        await Player.Ask("items/consume", Consume("ITEM_BOOST_LOOT_CAPACITY_8"));
        Clock.Advance(32);
        // 10 spears carry 100, and the boost raises this to 125 although it was used after the
        // departure.
        Assert.Equal(125, (await OnlyMarch()).lootCapacity);
        await Player.Ask("items/consume", Consume("ITEM_BOOST_MARCH_SIZE_8"));
        long beast = await PlaceBeast(19);
        // The limit has risen from 100 to 120, so 121 are one too many. The city has riders enough
        // for both orders, so only the size can be the reason.
        await Refused(ARMY_TOO_LARGE, "march/send", Order(Shr.TargetType.TargetType_MONSTER, beast, (RIDERS, 121)));
        await Send(Order(Shr.TargetType.TargetType_MONSTER, beast, (RIDERS, 120)));
    }

    /// <summary>At level 20 and the second evolution, the crocodile's skill increases an army's speed by 10 %.</summary>
    [Fact]
    public async Task A_guardian_helps_the_army_that_he_leads_and_no_other()
    {
        await Server.Developer.Run(Me, "guardians/give", ("guardianId", CROCODILE), ("level", 20), ("evolution", 2));
        long guardian = (await State()).guardian.Single().id;
        await Player.Ask("guardians/update_city_guardian", new Req.GuardianId { id = guardian });
        long beast = await PlaceBeast(20);
        // The guardian stays in the city here, so his skill doesn't count and the army needs the
        // plain 40 seconds.
        Assert.Equal(At(40), (await Send(Hunt(beast, 10))).march!.arrivalAt);
        var led = Hunt(beast, 10);
        led.army!.guardians.Add(new() { id = guardian });
        // 40 / 1.1 is 36.4, rounded up to 37.
        Assert.Equal(At(37), (await Send(led)).march!.arrivalAt);
    }

    [Fact]
    public async Task The_power_of_an_army_counts_its_guardian_and_the_gear()
    {
        const string TRINKET = "GEAR_TRINKET_COMMON_T1";
        await Server.Developer.Run(Me, "guardians/give", ("guardianId", CROCODILE), ("level", 1), ("evolution", 0));
        await Server.Developer.Run(Me, "gear/add", ("plan", TRINKET), ("amount", 1));
        var equip = new Req.EquipGear
        {
            guardianId = (await State()).guardian.Single().id,
            gearId = (await Player.Ask<Resp.GuardianGearList>("guardians/gear/list_unequipped")).gear.Single().uniqueId,
        };
        await Player.Ask<Resp.GuardianGear>("guardians/gear/bind_equip", equip);
        // Read after the gear is on, so that the comparison at the end shows that the departure
        // alone leaves the player's power unchanged.
        long before = (await State()).playerInfo!.power;
        var order = Hunt(await PlaceBeast(), 10);
        order.army!.guardians.Add(new() { id = equip.guardianId });
        await Send(order);
        long power = await Server.Run(world => Server.Get<ArmyRules>().Power(world.Table<MarchRow>().Of(Me).Single()));
        var definitions = Server.Get<StaticData.StaticDataBook>().Data;
        long gearPower = definitions.guardianGearDefinitions.Single(plan => plan.gearId == TRINKET).equipPower;
        long guardianPower = definitions.guardian.Single(kind => kind.guardianId == CROCODILE).stats[0].power;
        // Each spear counts 2. The shares of guardian and gear are looked up in the static data,
        // not written down here.
        Assert.Equal((10 * 2 + guardianPower + gearPower, before), (power, (await State()).playerInfo!.power));
    }
}
