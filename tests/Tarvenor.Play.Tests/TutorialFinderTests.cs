/*
 * Walks through the screens with one PlayRig and looks up each element id through the tutorial's
 * own TutorialView. Find, FindButtons and Click go through TryFind, which notes failures in
 * _missing instead of stopping, so that one run reports them together at the end. The sections run
 * in a fixed order, because they build on each other: the young city comes before the command that
 * completes it, and the guardian given in AmongGuardians is needed again on the map.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Tutorials;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that each element that the server's tutorial refers to can be found on the real screens, in narrow and in wide windows.</summary>
public sealed class TutorialFinderTests
{
    /// <summary>
    /// Must be a slot without a building in a new city, because clicking it has to open the dialog
    /// for construction.
    /// </summary>
    const int PLACE = 26;
    const string GUARDIAN = "MONSTER_ASSASSIN_CROCODILE", GEAR = "GEAR_RING_COMMON_T4";

    readonly List<string> _missing = [];
    PlayRig _play = null!;

    TutorialView View => _play.Rig.FindAll<TutorialView>().Single();

    [Theory]
    [InlineData(1440, 1080)]
    [InlineData(2520, 1080)]
    public void Every_element_is_found(int width, int height)
    {
        // The field lets the helpers use the rig, while the local variable disposes of it at the
        // end of the test, even if an assertion fails.
        using var play = _play = new PlayRig(width, height);
        play.PlayUntilCity();
        InYoungCity();
        AmongGuardians();
        // Comes only after the sections that need an empty slot and a palace that can still be
        // upgraded.
        play.Command("city/max_city");
        InBuildings();
        InForge();
        OnMap();
        Assert.True(_missing.Count == 0, string.Join(", ", _missing));
    }

    void InYoungCity()
    {
        FindButtons("tutorial_btn", "recommended_missions_btn", "action_btn_affairs");
        Find("recommended_missions_bar");
        _play.ClickBuilding(PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        FindButtons("buildingtype_farm", "construct_btn", "buy_btn", "close_btn");
        Find("building_cost", "building_built_amount", "building_max_amount");

        // Each of these clicks needs the one before: the upgrade must run before it can be sped
        // up, and its confirmation is looked for back in the city.
        GoTo(UiBuildingType.Palace, UiActionButtonType.UpgradeBuilding);
        Click("building_upgrade_btn");
        Click("speed_up_btn");
        _play.LookAtCity();
        Click("palace_confirm_btn");
        Open(DialogType.Alliances);
        FindButtons("alliance_btn");
        _play.LookAtCity();
        Open(DialogType.Affairs, new AffairsContext(AffairsSubscreen.Missions));
        FindButtons("claim_btn", "recommended_missions_btn", "buildingmissions_btn", "armymissions_btn", "researchmissions_btn", "buildingmissions_goto_btn");
    }

    void AmongGuardians()
    {
        GoTo(UiBuildingType.Pit, UiActionButtonType.BuildingInfo);
        Click("action_btn_visitbuilding");
        Click(GUARDIAN.ToLowerInvariant());
        FindButtons("summon_btn", "select_info_tab_btn");
        Find("monster_material");

        _play.LookAtCity();
        // The button for summoning has been checked by now; from here on the player owns the
        // guardian. At level 5 and evolution 0 it must show both an unlocked and a locked skill,
        // which are looked for below.
        _play.Command("guardians/give", ("guardianId", GUARDIAN), ("level", 5), ("evolution", 0));
        GoTo(UiBuildingType.Pit, UiActionButtonType.BuildingInfo);
        FindButtons(GUARDIAN.ToLowerInvariant());
        Click(GUARDIAN.ToLowerInvariant());
        FindButtons("set_city_guardian_btn");
        Find("guardian_skill_unlocked");
        Click("action_btn_visitbuilding");
        Click(GUARDIAN.ToLowerInvariant());
        Click("guardian_skill_unlocked");
        Find("guardian_skill_locked");
    }

    void InBuildings()
    {
        GoTo(UiBuildingType.Barracks, UiActionButtonType.VisitBuilding);
        Click("troop_t1_damager");
        FindButtons("train_btn", "buy_btn");
        GoTo(UiBuildingType.Obelisk, UiActionButtonType.VisitBuilding);
        FindButtons("obelisk_shield_btn");
        GoTo(UiBuildingType.Sanctuary, UiActionButtonType.VisitBuilding);
        FindButtons("buy_btn");
        Find("ceremony_btn");
        GoTo(UiBuildingType.TempleOfWealth, UiActionButtonType.VisitBuilding);
        FindButtons("dp_food_production_1");
    }

    void InForge()
    {
        // The finished piece is for the equip button at the end, the materials are for the craft
        // button of the plan.
        _play.Command("gear/add", ("plan", GEAR), ("amount", 1));
        _play.Command("gear/add_materials", ("plan", GEAR), ("amount", 1));
        _play.LookAtCity();
        Open(DialogType.CraftingBook);
        FindButtons("crafting_book_armor_btn");
        // Clicks by the visible caption, not by a tutorial id, to reach the rings, to which GEAR
        // belongs.
        _play.Click("Ring");
        Click("crafting_book_ability_btn");
        Click("crafting_book_march_btn");
        FindButtons("crafting_book_gear_btn");
        Click("crafting_book_gear_open_btn");
        FindButtons("crafting_plan_craft_btn");
        Find("crafting_plan_modifier_btn", "crafting_plan_cost_btn");

        _play.LookAtCity();
        _play.Get<UiOpenGuardianScreenSignal>().Dispatch(UiGuardianTabType.Equipment);
        _play.WaitFor(DialogType.Guardian);
        _play.Run(1);
        Click("gear_btn");
        FindButtons("equip_gear_btn");
    }

    void OnMap()
    {
        _play.LookAtCity();
        var map = new MapPlayer(_play);
        map.Enter();
        FindButtons("hunt_floater", "compass_btn");
        Click("hunt_floater");
        FindButtons("hunt_beast", "hunt_dungeon", "hunt_resource");
        Click("hunt_monster");
        Click("monster_attack_btn");
        FindButtons("setup_army_attack_btn", "setup_army_default_btn", GUARDIAN.ToLowerInvariant());
        _play.LookAtCity();
        Open(DialogType.Watchtower);
        Click("hunt_resource");
        Click("hunt_resource_any_but_worship");
        FindButtons("farmingground_attack_btn");
    }

    /// <summary>
    /// Waits for no particular dialog, since that depends on building and action. A slow screen is
    /// covered by the repeated attempts in TryFind.
    /// </summary>
    void GoTo(UiBuildingType building, UiActionButtonType action)
    {
        _play.LookAtCity();
        _play.Get<UiGoToBuildingSignal>().Dispatch(building, action);
        _play.Run(2);
    }

    void Open(DialogType dialog, IDialogContext? context = null)
    {
        View.OpenScreen(dialog, context);
        _play.WaitFor(dialog);
    }

    void Find(params string[] ids)
    {
        foreach (string id in ids) TryFind(id);
    }

    /// <summary>The tutorial forwards clicks to exactly the element that was found.</summary>
    void FindButtons(params string[] ids)
    {
        // An id that was not found has already been noted by TryFind, so only elements without a
        // Button are added here.
        foreach (string id in ids)
            if (TryFind(id) is { } found && found.Get<Button>() == null) _missing.Add($"{id} takes no clicks");
    }

    void Click(string id)
    {
        // The failure is already noted. The walk goes on from the wrong screen, so later entries
        // may only follow from this one, and the first in the message deserves the first look.
        if (TryFind(id) is not { } found) return;
        _play.Rig.Click(found);
        _play.Run(2);
    }

    SceneObject? TryFind(string id)
    {
        SceneObject? found = null;
        // Tries up to 20 times with Run(0.2) after each failure, so Run(4) in total. An element
        // found at the third attempt has cost 0.4.
        for (int i = 0; i < 20 && found == null; i++)
        {
            found = View.GetButton([id, "", GEAR]);
            if (found == null) _play.Run(0.2);
        }
        // An element that was found is noted too if no part of it is visible, unless a ScrollView
        // could bring it into view. Without a Rect the comparison with false fails, and nothing is
        // noted. In both cases the element is still returned and can be clicked.
        if (found == null) _missing.Add($"{id} in {UiView.DialogManager!.GetCurrentDialogType()}");
        else if (found.Rect?.IsVisible(partial: true) == false && found.GetInParents<ScrollView>() == null) _missing.Add($"{id} is off the screen");
        return found;
    }
}
