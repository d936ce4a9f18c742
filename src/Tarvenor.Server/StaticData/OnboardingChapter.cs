using static Tarvenor.Server.StaticData.TutorialScript;

namespace Tarvenor.Server.StaticData;

/// <summary>The onboarding of new players. Each block begins in the city or on the map, because a player may return to it after a break.</summary>
static class OnboardingChapter
{
    /// <summary>A building slot on the lowest terrace, beside the first farm.</summary>
    const string FARM_PLACE = "26";
    /// <summary>New players have the material to summon this guardian.</summary>
    const string FIRST_GUARDIAN = "monster_assassin_crocodile";

    public static void Write(Resp.TutorialData data)
    {
        Add("TUTO_BLOCK_BUILD",
            Say("WELCOME", "welcome_1", Do("SystemResetCamera")),
            // The bars would lead away from the city, which the next step needs.
            Step("TURN_CITY", Do("UserClickAnywhere"), [Do("SystemHideTopBar"), Do("SystemHideBottomBar"), .. Above("turn_city")]),
            Step("CHOOSE_PLACE", Do("UserSelectBuildingSlot", FARM_PLACE), [Do("SystemResetCamera"), .. Above("build_place"), .. PointAtPlace(FARM_PLACE)]),
            Step("CHOOSE_FARM", Do("UserSelectButton", "buildingtype_farm"),
                [Speak("build_farm"), .. Point("ConstructionEntry", "BuildingType_FARM", LEFT, maySkip: true)]),
            ClickIfThere("BUILD_FARM", "construct_btn", BELOW));
        Add("TUTO_BLOCK_UPGRADE",
            Say("PALACE", "upgrade_palace", Do("SystemResetCamera")),
            ClickIfThere("PALACE_ACTION", "action_btn_upgradebuilding", LEFT, Do("SystemSelectBuilding", "BuildingType_PALACE")),
            ClickIfThere("PALACE_UPGRADE", "building_upgrade_btn", BELOW),
            ClickIfThere("PALACE_FINISH", "speed_up_btn", BELOW, Speak("build_done")),
            ClickIfThere("PALACE_LEVEL", "palace_confirm_btn", RIGHT, Do("SystemPalaceLevelUpgrade", "", "", "", "", "true")));
        Add("TUTO_BLOCK_MISSION",
            Click("MISSIONS", "action_btn_affairs", ABOVE, [Do("SystemResetCamera"), .. Above("claim_mission")]),
            ClickIfThere("CLAIM_MISSION", "claim_btn", ABOVE, Do("SystemOpenDialog", "Affairs", "Missions")));
        Add("TUTO_BLOCK_TRAIN",
            Say("TRAIN", "train_1", Do("SystemResetCamera")),
            ClickIfThere("TRAIN_ACTION", "action_btn_visitbuilding", LEFT, Do("SystemSelectBuilding", "BuildingType_BARRACKS")),
            Step("TRAIN_CHOOSE", Do("UserSelectButton", "troop_t1_damager"), Point("TroopEntry", "TROOP_T1_DAMAGER", LEFT, maySkip: true)),
            ClickIfThere("TRAIN_START", "train_btn", BELOW));
        Add("TUTO_BLOCK_SUMMON",
            Say("SUMMON", "summon_guardian", Do("SystemResetCamera")),
            ClickIfThere("SUMMON_VISIT_PIT", "action_btn_visitbuilding", LEFT, Do("SystemSelectBuilding", "BuildingType_PIT")),
            Step("SUMMON_CHOOSE", Do("UserSelectButton", FIRST_GUARDIAN), Point("Guardian", FIRST_GUARDIAN, ABOVE, maySkip: true)),
            ClickIfThere("SUMMON_GUARDIAN", "summon_btn", BELOW),
            Step("SUMMON_WATCH", Do("UserWait", "9")),
            Say("SUMMONED", "summoned"));
        Add("TUTO_BLOCK_HUNT",
            ClickIfThere("GO_TO_MAP", "action_btn_map", ABOVE, [Do("SystemResetCamera"), .. Above("go_to_map")]),
            Say("MAP", "map_1"),
            Say("HUNT", "hunt_1"),
            ClickIfThere("HUNT_GOTO_HUNT", "hunt_monster", ABOVE, Do("SystemOpenDialog", "Watchtower")),
            ClickIfThere("HUNT_ATTACK", "monster_attack_btn", ABOVE),
            ClickIfThere("HUNT_SELECT_GUARDIAN", FIRST_GUARDIAN, RIGHT, Speak("monster_2")),
            SendArmy("HUNT_START", Speak("monster_1")),
            Step("HUNT_WATCH", Do("UserWait", "8"), Do("SystemHideRecommendedMissionBar"), Speak("hunt_2")));
        // Choosing a name gives the troops time to return before they gather.
        Add("TUTO_BLOCK_NAME",
            Say("ASK_NAME", "choose_name", Do("SystemResetCamera")),
            Step("CHOOSE_NAME", Do("UserCloseDialogs"), Do("SystemUseChangeNameItem")));
        Add("TUTO_BLOCK_GATHER",
            Say("GATHER", "gather_1", Do("SystemResetCamera")),
            ClickIfThere("GATHER_FIELDS", "hunt_resource", ABOVE, Do("SystemOpenDialog", "Watchtower")),
            ClickIfThere("GATHER_GOTO_FIELD", "hunt_resource_any_but_worship", ABOVE),
            ClickIfThere("GATHER_CLAIM", "farmingground_attack_btn", ABOVE),
            SendArmy("GATHER_START", Speak("gather_2")),
            Say("FINISH", "finish"));

        void Add(string id, params Resp.TutorialStep[] steps) => data.blocks.Add(new() { id = id, order = data.blocks.Count + 1, steps = [.. steps] });
    }

    /// <summary>The troops may still be away. So the player can click elsewhere, and leaving the dialog also completes the step.</summary>
    static Resp.TutorialStep SendArmy(string id, params Resp.TutorialAction[] systemActions) =>
        Step(id, Do("UserOpenAnyDialog"), [.. systemActions, Point("Button", "setup_army_attack_btn", ABOVE, maySkip: true)[0]]);
}
