/*
 * Replaces a player's ceremonies with newly drawn ones and plans the next replacement. Follow
 * triggers the first draw once the sanctuary is unlocked; after that the planned job keeps the
 * cycle going, and an item or a request can bring it forward. Every path ends in Reshuffle, which
 * also restarts the waiting time. NextCeremonies on the city holds the end of that time, and 0
 * means that nothing was drawn yet.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Services.Ceremonies;

/// <summary>Creates the ceremonies that a sanctuary offers: when it is unlocked, every few hours, and for a reshuffle item.</summary>
sealed class CeremonyOffers(World world, BuildingBook buildings, CityBook cities, StaticDataBook definitions) : IPlayerPart, IFollowUp, IItemEffect
{
    const string JOB = "ceremony_offers";

    public int Rank => 4;
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_RESHUFFLE_CEREMONIES];

    public void Tell(long player, Resp.DynamicStartupData state) => state.ceremony = [.. world.Table<CeremonyRow>().Of(player).Select(row => row.ToMessage())];

    public void Follow(long player, PushQueue push)
    {
        // Reshuffle sets NextCeremonies, so this condition holds only until the first draw.
        if (cities.Get(player).NextCeremonies == 0 && !buildings.IsLocked(player, BuildingType_SANCTUARY)) Reshuffle(player, push);
    }

    /// <summary>Refuses more than one item, because the others would have no effect.</summary>
    public void Apply(ItemUse use)
    {
        if (use.Amount > 1) throw Refusal.LimitReached();
        Reshuffle(use.Player, use.Push);
    }

    public void Reshuffle(long player, PushQueue push)
    {
        if (buildings.IsLocked(player, BuildingType_SANCTUARY)) throw Refusal.RequirementMissing();
        var table = world.Table<CeremonyRow>();
        // Open and claimed ceremonies go, while one under way stays beside the new offers. The
        // copy is needed because rows are removed during the loop.
        foreach (var old in table.Of(player).Where(row => !row.IsUnderWay).ToArray())
        {
            table.Remove(old);
            push.Delete(player, old.ToMessage());
        }
        foreach (var drawn in Draw(player)) push.Save(player, table.Add(player, drawn.Id, drawn).ToMessage());

        var city = world.Table<CityRow>().Edit(player)!;
        city.NextCeremonies = world.Now + new Pace(world.Pace).Seconds(CeremonyTable.OFFER_SECONDS);
        // Each player has a single timer under the empty key. The old one is dropped first, or an
        // early reshuffle would leave it to replace the new offers too soon.
        world.Unplan(JOB, player, "");
        world.Plan(city.NextCeremonies, JOB, player, "");
        push.Save(player, cities.Message(player).city!);
    }

    [Job(JOB)]
    void Expire(JobRow job, PushQueue push) => Reshuffle(job.Player, push);

    /// <summary>The sanctuary's level determines the number, rarity and effects. All names are different.</summary>
    IEnumerable<CeremonyRow> Draw(long player)
    {
        var sanctuary = definitions.Building(BuildingType_SANCTUARY, buildings.Highest(player, BuildingType_SANCTUARY))!;
        var dice = world.Dice();
        var kinds = CeremonyTable.All.ToArray();
        // Shuffling the kinds and taking the first few keeps the drawn names different. If the
        // amount exceeds the number of kinds, all are offered.
        dice.Shuffle(kinds);
        foreach (var (name, minutes) in kinds.Take(sanctuary.supported!.amount))
        {
            var rarity = Pick(sanctuary.rarityChance, dice.NextSingle());
            yield return new()
            {
                Id = world.NextId(),
                Name = name,
                Rarity = rarity,
                Worship = CeremonyTable.Worship(minutes, rarity, sanctuary.level),
                Seconds = (int)new Pace(world.Pace).Seconds(minutes * 60),
            };
        }
    }

    /// <summary>
    /// Subtracts the chances in turn until the roll falls below 0. With chances 0.7, 0.2 and 0.1, a
    /// roll of 0.75 leaves 0.05 and then -0.15, which picks the second. If the chances add up to
    /// less than the roll, the first rarity is used.
    /// </summary>
    static Shr.Rarity Pick(List<Shr.RarityChance> chances, float roll)
    {
        foreach (var chance in chances)
        {
            roll -= chance.chance;
            if (roll < 0) return chance.rarity;
        }
        return chances[0].rarity;
    }
}
