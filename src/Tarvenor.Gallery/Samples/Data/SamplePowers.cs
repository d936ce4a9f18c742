/*
 * Puts fakes in place of the services for divine powers and ceremonies, then fills both models.
 * Power and Ceremony build idle entries, and Fill changes one of each to make it run.
 * StartupDataModel has to be bound by then, because the powers are initialized with it. SetCity is
 * not called by Fill: it is there for previews that need a city with a shield of their choice, and
 * it fixes the next ceremony reshuffle at 9,100 seconds from now.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Cities;
using Tarvenor.Model.DivinePowers;
using static Tarvenor.Proto.Response.CeremonyStatus;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.Rarity;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's research and ceremonies: one of each is under way.</summary>
sealed class SamplePowers : ISampleData
{
    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IDivinePowersService, FakeDivinePowersService>();
        binder.Substitute<ICeremoniesService, FakeCeremoniesService>();
    }

    public void Fill(Binder binder, long now)
    {
        var running = Power("DP_CONSTRUCTION_SPEED_1", DivinePowerGroup_WEALTH, 3);
        // The power stays at level 3 while the change to 4 is under way. Of its 6,530 seconds
        // 4,000 have passed.
        running.levelChange = new() { value = 4, startedAt = now - 4_000, doneAt = now + 2_530 };
        List<Resp.ActiveDivinePower> powers =
        [
            Power("DP_FOOD_PRODUCTION_1", DivinePowerGroup_WEALTH, 5), Power("DP_BRICK_PRODUCTION_1", DivinePowerGroup_WEALTH, 2), running,
            Power("DP_GATHERING_SPEED_1", DivinePowerGroup_WEALTH, 2), Power("DP_TROOP_ATTACK_1", DivinePowerGroup_WARFARE, 5),
            Power("DP_TRAIN_SPEED_1", DivinePowerGroup_WARFARE, 2), Power("DP_INFANTRY_ATTACK_1", DivinePowerGroup_WARFARE, 3),
            Power("DP_TROOP_T2_DAMAGER", DivinePowerGroup_WARFARE, 1),
        ];
        binder.Get<DivinePowersModel>().Initialize(powers, null, binder.Get<StartupDataModel>(), null);

        var held = Ceremony(1, "LANTERN_NIGHT", Rarity_EPIC, 3_456, 7_200);
        // Ceremony makes each one open, so the running one needs its status changed here.
        held.status = CeremonyStatus_RUNNING;
        // The two spans add up to the 7,200 seconds of celebrating time given above; change them
        // together.
        held.worshipProduction = new() { startedAt = now - 3_000, doneAt = now + 4_200 };
        binder.Get<CeremoniesModel>().Initialize(
        [
            held, Ceremony(2, "SUNRISE_SONG", Rarity_COMMON, 36, 180), Ceremony(3, "GREAT_PROCESSION", Rarity_LEGENDARY, 11_520, 14_400),
            Ceremony(4, "FLOWER_OFFERING", Rarity_UNCOMMON, 78, 300),
        ]);
    }

    /// <summary>Sets the city's shield and the time until new ceremonies, in seconds from now.</summary>
    public static void SetCity(PlayerCityModel city, long now, long shield) =>
        city.Initialize(new() { city = new() { id = 1, shieldActiveUntil = now + shield, nextCeremonyReshuffle = now + 9_100 } }, now);

    /// <summary>
    /// Without a levelChange the power is not being researched.
    /// </summary>
    static Resp.ActiveDivinePower Power(string id, Shr.DivinePowerGroup group, int level) => new() { id = id, divinePowerGroup = group, currentLevel = level };

    /// <summary>
    /// The name gets its CEREMONY_ prefix here, so callers pass only the rest.
    /// </summary>
    static Resp.Ceremony Ceremony(long id, string name, Shr.Rarity rarity, int worship, int seconds) =>
        new() { id = id, name = $"CEREMONY_{name}", rarity = rarity, amount = worship, celebratingTime = seconds, status = CeremonyStatus_OPEN };
}
