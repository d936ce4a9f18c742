using static Tarvenor.Proto.Response.TutorialType;
using static Tarvenor.Server.StaticData.TutorialScript;

namespace Tarvenor.Server.StaticData;

/// <summary>Explanations that appear when the player first meets a feature. Clients start these blocks by name.</summary>
static class TutorialChapter
{
    /// <summary>Begins when the city's first shield has ended.</summary>
    public const string OBELISK = "TUTO_BLOCK_OBELISK";

    const string START_MARCH = "setup_army_attack_btn";

    public static void Write(Resp.StaticStartupData data)
    {
        data.tutorialData = new();
        OnboardingChapter.Write(data.tutorialData);
        // The first block has the order after the onboarding, from which clients know where the onboarding ends.
        Add("TUTO_BLOCK_MAP", Show("MAP_HOME", "map_2", "compass_btn", BELOW), Show("MAP_HUNT", "map_3", "hunt_floater", BELOW));
        Add("TUTO_BLOCK_ALLIANCE", Suggest("ALLIANCE", "alliance_1", "alliance_btn", RIGHT));
        Add("TUTO_BLOCK_MONSTER", Show("MONSTER", "monster_3", START_MARCH, ABOVE));
        Add("TUTO_BLOCK_FARM", Show("FARM", "farm_2", START_MARCH, ABOVE));
        Add("TUTO_BLOCK_ATTACK_FARM", Show("ATTACK_FARM", "attack_farm_1", START_MARCH, ABOVE));
        Add("TUTO_BLOCK_WAR", Say("WAR", "war_1"), Show("WAR_BACK", "war_2", "close_btn", BELOW));
        Add("TUTO_BLOCK_PRESENT_SPY", Show("PRESENT_SPY", "spy_send", "buy_btn", BELOW));
        Add("TUTO_BLOCK_EXPLAIN_SPY", Say("EXPLAIN_SPY", "spy_2"));
        Add("TUTO_BLOCK_PALACE_ENTERED", Show("PALACE_ENTERED", "palace_1", "action_btn_upgradebuilding", LEFT));
        Add("TUTO_BLOCK_BARRACKS_ENTERED",
            Say("BARRACKS_ENTERED", "barracks_1"),
            Step("BARRACKS_CHOOSE", Do("UserSelectButton", "troop_t1_defender"), Point("TroopEntry", "TROOP_T1_DEFENDER", LEFT, maySkip: true)),
            Suggest("BARRACKS_TRAIN", "barracks_2", "train_btn", BELOW));
        Add(OBELISK,
            Say("OBELISK", "obelisk_1", Do("SystemResetCamera")),
            // The player decides whether to pay for the shield.
            Show("OBELISK_SHIELD", "obelisk_2", "obelisk_shield_btn", BELOW, Do("SystemSelectBuilding", "BuildingType_OBELISK")));
        // This block can be triggered at any moment. It waits until the player is in the city with no dialog open.
        data.tutorialData.blocks[^1].requirements.Add(new() { requirement = "IN_CITY" });
        Add("TUTO_BLOCK_FORGE_ENTERED",
            Say("FORGE", "forge_1"),
            ClickIfThere("FORGE_BOOK", "action_btn_craftingbook", LEFT),
            Say("CRAFTING_WELCOME", "forge_2"),
            ClickIfThere("CRAFTING_PLAN", "crafting_book_gear_open_btn", ABOVE),
            Show("CRAFTING_MODIFIERS", "forge_4", "crafting_plan_modifier_btn", LEFT),
            Show("CRAFTING_COST", "forge_5", "crafting_plan_cost_btn", LEFT));
        Add("TUTO_BLOCK_CLAIM_AND_EQUIP_ITEM",
            Say("CLAIM_WELCOME", "forge_3"),
            ClickIfThere("CLAIM_EQUIP", "equip_gear_btn", ABOVE),
            ClickIfThere("EQUIP_CHOOSE", "gear_btn", ABOVE, Speak("equip_1")),
            // Binding the piece to a guardian has a price, so the player may skip it.
            Step("EQUIP", Do("UserClickAnywhere"), Point("Button", "equip_gear_btn", ABOVE, maySkip: true)));

        void Add(string id, params Resp.TutorialStep[] steps) =>
            data.tutorialData.blocks.Add(new() { id = id, order = data.tutorialData.blocks.Count + 1, tutorialType = TutorialType_IN_GAME,
                steps = [.. steps] });
    }
}
