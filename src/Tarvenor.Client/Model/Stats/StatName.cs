namespace Tarvenor.Model.Stats;

/// <summary>What the server counts over the player's life. The names are its own, in its own spelling.</summary>
public enum StatName
{
    Invalid = 0,
    troops_kill_death_ratio = 1,
    battles_won_lost_ratio = 2,
    BATTLES_WON = 3,
    BATTLES_LOST = 4,
    ATTACKS_WON = 5,
    ATTACKS_LOST = 6,
    DEFENSES_WON = 7,
    DEFENSES_LOST = 8,
    TROOPS_KILLED = 9,
    TROOPS_LOST = 10,
    MONSTERS_KILLED = 11,
    HIGHEST_MONSTER_LEVEL_KILLED = 12,
    RESOURCES_TRADED = 13,
    CITIES_DEFEATED = 14,
    OWN_CITY_DEFEATED = 15,
    GUARDIANS_CAPTURED = 16,
    OWN_GUARDIANS_CAPTURED = 17,
    GUARDIANS_SACRIFICED = 18,
    OWN_GUARDIANS_SACRIFICED = 19,
    ALLIANCE_HELP_GIVEN = 20,
    APOSTATES_KILLED = 21,
    ALLIANCES_JOINED = 22,
}
