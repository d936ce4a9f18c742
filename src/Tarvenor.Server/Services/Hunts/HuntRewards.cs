using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Hunts;

/// What hunters bring home, by the loot table of the beast's kind and level.
sealed class HuntRewards(World world, GuardianBook guardians, DeedBook deeds, StaticDataBook definitions)
{
    /// How many entries of the table a kill yields, apart from the beast's material.
    const int FINDS = 2;
    const int GOLD_PER_LEVEL = 100, XP_PER_LEVEL = 25;

    /// A killed beast yields its material and some of the loot.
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

    /// A wounded beast yields a little gold.
    /// <param name="damage">In percent of its health.</param>
    public static void AddTrail(MapThingRow beast, double damage, MarchRow march) =>
        march.Take("RESOURCE", "GOLD", (long)(GOLD_PER_LEVEL * beast.Level * damage / 100));

    /// What the guardian learns from the fight.
    public static int Experience(MapThingRow beast, double damage) => (int)Math.Ceiling(XP_PER_LEVEL * beast.Level * damage / 100);
}
