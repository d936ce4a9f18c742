/*
 * Builds the game definitions without a server and tests them with the checker that reports faults
 * as texts. One test expects no faults and another damages the data to prove that the checker
 * notices. The temple test compares two parts of the data that must agree.
 */
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Tests.Services;

public sealed class StaticDataTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void Definitions_hold_all_that_clients_rely_on(int pace)
    {
        var data = StaticDataBuilder.Build(new(pace));
        Assert.Equal([], StaticDataCheck.Faults(data));
        Assert.Equal(data.ToBytes(), StaticDataBuilder.Build(new(pace)).ToBytes());       // otherwise each start would log out all players
    }

    [Fact]
    public void Temples_promise_new_powers_for_the_levels_that_unlock_some()
    {
        var data = StaticDataBuilder.Build(new(1));
        AssertPromises(Shr.BuildingType.BuildingType_TEMPLE_OF_WAR, data.templeOfWarTree!);
        AssertPromises(Shr.BuildingType.BuildingType_TEMPLE_OF_PROTECTION, data.templeOfProtectionTree!);
        AssertPromises(Shr.BuildingType.BuildingType_TEMPLE_OF_WEALTH, data.templeOfWealthTree!);

        void AssertPromises(Shr.BuildingType temple, Resp.TempleTreeInfo tree)
        {
            var levels = data.buildingData.Where(level => level.buildingType == temple).OrderBy(level => level.level).ToList();
            // Levels must start at 1 without gaps, because level n sits at index n - 1 and its
            // predecessor at n - 2: level 5 is compared with index 3. Level 1 has no predecessor
            // and is skipped.
            var promising = levels.Skip(1).Where(level => level.additional!.additionalValue != levels[level.level - 2].additional!.additionalValue);
            // The first row of the tree is left out for the same reason; the rest must match in
            // order too.
            Assert.Equal(tree.entries.Skip(1).Select(row => row.templeLevel), promising.Select(level => level.level));
        }
    }

    /// <summary>Each of these errors would make a feature unavailable without a message.</summary>
    [Fact]
    public void The_check_finds_what_is_missing()
    {
        (string Fault, Action<Resp.StaticStartupData> Break)[] cases =
        [
            ("gaps in its levels", d => d.buildingData.RemoveAt(5)),
            ("numbers of the troops", d => d.troopData.RemoveAt(3)),
            ("is for sale", d => d.itemData.RemoveAll(i => i.effectMetadata!.effectType == Shr.EffectType.EffectType_CHANGE_NICKNAME)),
            ("is no item", d => d.itemData.RemoveAll(i => i.itemId == "ITEM_KEY_SILVER")),
            ("comes later or never", d => d.templeOfWarTree!.entries[0].divinePowerList.Clear()),
            ("its layer", d => d.modifierData.RemoveAt(0)),
            ("an unknown event", d => d.events.RemoveAt(0)),
        ];
        foreach (var (fault, damage) in cases)
        {
            // Each case damages data of its own, so faults do not add up. The match is on part of
            // the text, and other faults may appear beside it.
            var data = StaticDataBuilder.Build(new(1));
            damage(data);
            Assert.Contains(StaticDataCheck.Faults(data), f => f.Contains(fault, StringComparison.Ordinal));
        }
    }
}
