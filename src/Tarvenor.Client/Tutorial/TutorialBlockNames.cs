namespace Tarvenor.Tutorial;

/// <summary>Blocks that the client starts by itself, once the player meets what they explain. All other names are known to the server only.</summary>
public static class TutorialBlockNames
{
    public const string
        JOIN_ALLIANCE = "TUTO_BLOCK_ALLIANCE",
        WORLD_MAP = "TUTO_BLOCK_MAP",
        MONSTER = "TUTO_BLOCK_MONSTER",
        FARMING_GROUND = "TUTO_BLOCK_FARM",
        ATTACK_FARMING_GROUND = "TUTO_BLOCK_ATTACK_FARM",
        ATTACK_CITY = "TUTO_BLOCK_WAR",
        PRESENT_SPY = "TUTO_BLOCK_PRESENT_SPY",
        EXPLAIN_SPY = "TUTO_BLOCK_EXPLAIN_SPY",
        PALACE_ENTERED = "TUTO_BLOCK_PALACE_ENTERED",
        BARRACKS_ENTERED = "TUTO_BLOCK_BARRACKS_ENTERED",
        OBELISK = "TUTO_BLOCK_OBELISK",
        FORGE_ENTERED = "TUTO_BLOCK_FORGE_ENTERED",
        CRAFTING_CLAIM_AND_EQUIP = "TUTO_BLOCK_CLAIM_AND_EQUIP_ITEM";
}
