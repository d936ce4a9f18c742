/*
 * Assigns a picture to every power in the power trees and to every troop, and resolves the paths
 * through MadeAssets. IconOf chooses the picture of a power, while IdOf builds the id of a troop's
 * power from the enum name. Both feed one dictionary, so an id that is reached both ways yields a
 * single record.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Content.Databases;

/// <summary>The icons of divine powers: a picture of their own, or that of the value that they improve. A power that unlocks troops uses the troops' picture on
/// all screens.</summary>
static class PowerRecords
{
    /// <summary>
    /// Keys are the names of power kinds, not power ids, so all powers of one kind share a picture.
    /// </summary>
    static readonly Dictionary<string, string> s_drawn = new()
    {
        ["TROOP_ATTACK"] = "war_damage",
        ["TRAIN_SPEED"] = "war_training",
        ["MARCH_SIZE"] = "war_size",
        ["ARMY_SPEED"] = "war_speed",
        ["SIEGE_ATTACK"] = "war_siege",
        ["LOOT_CAPACITY"] = "war_loot",
        ["ELEMENTAL_FORCE"] = "war_element",
        ["RISING_DEAD"] = "protection_undead",
        ["TROOP_DEFENSE"] = "protection_defence",
        ["HOSPITAL"] = "protection_revival",
        ["HEAL_SPEED"] = "protection_healing",
        ["FORTIFICATION_DEFENSE"] = "protection_wall",
        ["FORTIFICATION_ATTACK"] = "protection_trap",
        ["SHIELD_DURATION"] = "protection_peace",
        ["SPY_DETECTION"] = "protection_spies",
        ["FOOD_PRODUCTION"] = "wealth_food",
        ["BRICK_PRODUCTION"] = "wealth_brick",
        ["GOLD_PRODUCTION"] = "wealth_gold",
        ["CONSTRUCTION_SPEED"] = "wealth_building",
        ["RESEARCH_SPEED"] = "wealth_research",
        ["ENERGY"] = "wealth_energy",
        ["TRADE_LOAD"] = "wealth_trade",
        ["ALLIANCE_HELP"] = "alliance_help",
        ["ALLIANCE_MEMBERS"] = "alliance_members",
        ["ALLIANCE_RALLY_SIZE"] = "alliance_rally",
        ["AB_CONSTRUCTION_SPEED"] = "alliance_building_construction",
        ["AB_REPAIR_SPEED"] = "alliance_building_repair",
        ["AB_GARRISON"] = "alliance_building_garrison",
        ["AB_GATHERING_SPEED"] = "alliance_building_plunder",
    };

    /// <summary>
    /// Keys are the values of Power.Unlocks that stand for alliance buildings, and values are file
    /// names. An unlocked value that is absent here is treated as a troop.
    /// </summary>
    static readonly Dictionary<string, string> s_allianceBuildings =
        new() { ["CITADEL"] = "Citadel", ["FOOD_MILL"] = "FoodMill", ["CLAY_PIT"] = "ClayPit", ["GOLD_MINE"] = "GoldMine" };

    public static List<DivinePowerAsset> All(MadeAssets made)
    {
        var icons = new Dictionary<string, string>();
        // Runs before the troops, whose entries replace those with the same id.
        foreach (var power in PowerTable.Trees.Values.SelectMany(tree => tree)) icons[power.Id] = IconOf(power);
        // first-tier troops and the undead require no research, but also need their picture here
        foreach (var troop in Enum.GetValues<UiTroopId>().Except([UiTroopId.INVALID])) icons[IdOf(troop)] = $"icons/troop/{IdOf(troop)}";
        return [.. icons.Select(i => new DivinePowerAsset { Id = i.Key, IconLocation = made.Find(i.Value) })];
    }

    static string IconOf(Power power)
    {
        // The order matters: a drawn picture takes precedence even if the power unlocks something.
        // HOSPITAL, for example, gives icons/power/protection_revival.
        if (s_drawn.TryGetValue(power.Kind.Name, out string? drawn)) return $"icons/power/{drawn}";
        // A power that unlocks nothing falls back on the icon of the value that it improves.
        if (power.Unlocks is not { } unlocked) return ModifierRecords.IconOf(UiEnumHelper.Convert(power.Kind.Target));
        // FOOD_MILL gives icons/alliancebuilding/FoodMill. For troops the file is named after the
        // power's id, so that id must have the form that IdOf produces.
        return s_allianceBuildings.TryGetValue(unlocked, out string? building) ? $"icons/alliancebuilding/{building}" : $"icons/troop/{power.Id}";
    }

    static string IdOf(UiTroopId troop)
    {
        string name = troop.ToString();
        // Moves the undead mark to the end: UNDEAD_X becomes DP_TROOP_X_UNDEAD, whereas any other
        // name X becomes DP_X.
        return name.StartsWith("UNDEAD_", StringComparison.Ordinal) ? $"DP_TROOP_{name["UNDEAD_".Length..]}_UNDEAD" : $"DP_{name}";
    }
}
