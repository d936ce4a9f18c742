using static Tarvenor.Proto.Response.TutorialType;
using static Tarvenor.Server.StaticData.TutorialScript;

namespace Tarvenor.Server.StaticData;

/// What the speaker explains when the player meets it for the first time. Clients know when, by the names of these blocks.
static class TutorialChapter
{
    /// Begins when the city has lost its first shield.
    public const string OBELISK = "TUTO_BLOCK_OBELISK";

    public static void Write(Resp.StaticStartupData data)
    {
        data.tutorialData = new();
        OnboardingChapter.Write(data.tutorialData);
        // The first one has the order after the onboarding, which tells clients where that ends.
        Add("TUTO_BLOCK_MAP", Say("MAP_AGAIN", "map_1"));
        Add("TUTO_BLOCK_ALLIANCE", Say("ALLIANCE", "alliance_1"));
        Add("TUTO_BLOCK_MONSTER", Say("MONSTER_POWER", "monster_1"), Say("MONSTER_GUARDIAN", "monster_2"));
        Add("TUTO_BLOCK_FARM", Say("FARM", "farm_1"));
        Add("TUTO_BLOCK_ATTACK_FARM", Say("ATTACK_FARM", "attack_farm_1"));
        Add("TUTO_BLOCK_WAR", Say("WAR", "war_1"));
        Add("TUTO_BLOCK_PRESENT_SPY", Say("PRESENT_SPY", "spy_1"));
        Add("TUTO_BLOCK_EXPLAIN_SPY", Say("EXPLAIN_SPY", "spy_2"));
        Add("TUTO_BLOCK_PALACE_ENTERED", Say("PALACE_ENTERED", "palace_1"));
        Add("TUTO_BLOCK_BARRACKS_ENTERED", Say("BARRACKS_ENTERED", "barracks_1"));
        Add(OBELISK,
            Say("OBELISK", "obelisk_1", Do("SystemResetCamera")),
            // Whether he pays for it is up to the player.
            Step("OBELISK_SHIELD", Do("UserClickAnywhere"),
                Do("SystemSelectBuilding", "BuildingType_OBELISK"), Point("Button", "obelisk_shield_btn", ABOVE, maySkip: true)[0]));
        Add("TUTO_BLOCK_FORGE_ENTERED",
            Say("FORGE", "forge_1"),
            ClickIfThere("FORGE_BOOK", "action_btn_craftingbook", ABOVE),
            Say("CRAFTING_WELCOME", "forge_2"),
            ClickIfThere("CRAFTING_PLAN", "crafting_book_gear_open_btn", ABOVE));
        Add("TUTO_BLOCK_CLAIM_AND_EQUIP_ITEM", Say("CLAIM_WELCOME", "forge_3"));

        void Add(string id, params Resp.TutorialStep[] steps) =>
            data.tutorialData.blocks.Add(new() { id = id, order = data.tutorialData.blocks.Count + 1, tutorialType = TutorialType_IN_GAME,
                steps = [.. steps] });
    }
}
