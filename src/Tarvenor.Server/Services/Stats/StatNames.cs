namespace Tarvenor.Server.Services.Stats;

/// Statistics that several features use. Clients know them by these names.
static class StatNames
{
    public const string HIGHEST_MONSTER_LEVEL_KILLED = "HIGHEST_MONSTER_LEVEL_KILLED", MONSTERS_KILLED = "MONSTERS_KILLED",
        ALLIANCES_JOINED = "ALLIANCES_JOINED", ALLIANCE_HELP_GIVEN = "ALLIANCE_HELP_GIVEN", RESOURCES_TRADED = "RESOURCES_TRADED";
}
