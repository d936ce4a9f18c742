using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>The rewards of hunts, from the loot table of the beast's kind and level.</summary>
sealed class HuntRewards(World world, GuardianBook guardians, DeedBook deeds, StaticDataBook definitions)
{
    /// <summary>The number of entries from the table per kill, in addition to the beast's material.</summary>
    const int FINDS = 2;
    const int GOLD_PER_LEVEL = 100, XP_PER_LEVEL = 25;

    /// <summary>Adds the beast's material and some entries of the loot table.</summary>
    public void AddKill(MapThingRow beast, MarchRow march)
    {
        var table = definitions.Data.monsterAttackLootByMonster.Find(kind => kind.monsterType == beast.Type)!.lootTable[beast.Level - 1];
        var dice = world.Dice();
        var kind = guardians.Kind(beast.Type)!;
        string material = GuardianBook.Material(kind).ToString()["ResourceName_".Length..];
        int amount = table.materialAmount[dice.Next(table.materialAmount.Count)];
        march.Take("RESOURCE", material, amount);
        deeds.FindMaterial(march.Owner, kind.rarity, amount);
        Resp.Reward[] finds = [.. table.loot.Where(reward => reward.type != material)];
        dice.Shuffle(finds);
        foreach (var find in finds.Take(FINDS)) march.Take(find.category, find.type, (long)find.amount);
    }

    /// <summary>Adds a little gold for a wounded beast.</summary>
    /// <param name="damage">In percent of its health.</param>
    public static void AddTrail(MapThingRow beast, double damage, MarchRow march) =>
        march.Take("RESOURCE", "GOLD", (long)(GOLD_PER_LEVEL * beast.Level * damage / 100));

    /// <summary>Returns the experience of the guardian for the fight.</summary>
    public static int Experience(MapThingRow beast, double damage) => (int)Math.Ceiling(XP_PER_LEVEL * beast.Level * damage / 100);
}
