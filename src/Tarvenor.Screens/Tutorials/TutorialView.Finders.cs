/*
 * Turns the id in a tutorial step into the scene object to point at. GetButton first handles the
 * tutorial's own button, then the changing elements, which are searched anew on every call, and
 * then the steady ones, which are kept in m_buttonsCache. Exact ids are found in the two tables,
 * families of ids by their prefix or suffix. A new id therefore belongs in the table that fits how
 * long its object stays valid. Null means that there is nothing to show yet, so callers may ask
 * again.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Core.StringExtensions;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Finds the element that a step refers to, by the id that the server sends.</summary>
public sealed partial class TutorialView
{
    const string TUTORIAL_BUTTON = "tutorial_btn", ACTION_BUTTON = "action_btn_", GUARDIAN = "monster_";

    /// <summary>Elements that can be cached while their dialog is open. Ids are not case-sensitive.</summary>
    static readonly Dictionary<string, Func<TutorialView, SceneObject?>> s_steadyElements = new(StringComparer.OrdinalIgnoreCase)
    {
        ["palace_confirm_btn"] = view => view.IsPalaceUpgradeLoaded()?.GetConfirmButton(),
        ["farmingground_attack_btn"] = view => ButtonOf(view.FarmingGroundDialog?.m_buttonClaim),
        ["monster_attack_btn"] = view => ButtonOf(view.MonsterInfoDialog?.m_buttonAttack),
        ["monster_material"] = view => view.GetMaterialIcon(),
        ["speed_up_btn"] = view => ButtonOf(view.InDialog<UiSpeedUpButton>()?.m_button),
        ["building_upgrade_btn"] = view => view.GetUpgradeButton(),
        ["train_btn"] = view => view.GetBuyButton(),
        ["summon_btn"] = view => ButtonOf(view.GuardianInfo?.SummonButton),
        ["obelisk_shield_btn"] = view => view.GetShieldButton(),
        ["ceremony_btn"] = view => view.CeremoniesList?.GetCeremony(0)?.SceneObject,
        ["claim_btn"] = view => view.GetClaimButton(),
        ["setup_army_attack_btn"] = view => ButtonOf(view.MarchSetup?.GetStartMarchButton()),
        ["setup_army_default_btn"] = view => ButtonOf(view.MarchSetup?.GetDefaultSetupButton()),
        ["set_city_guardian_btn"] = view => ButtonOf(view.GuardianQuickSelection?.SetButton),
        ["compass_btn"] = view => ButtonOf(view.Locator?.m_centerOnCityButton),
        ["crafting_book_armor_btn"] = view => view.GetArmorButton(),
        ["crafting_book_ability_btn"] = _ => Named("Category Filter"),
        ["crafting_book_march_btn"] = view => view.GetMarchFilter(),
        ["crafting_book_gear_open_btn"] = _ => Named("Open Button"),
        ["crafting_plan_modifier_btn"] = view => view.GetGearModifiers(),
        ["crafting_plan_cost_btn"] = view => view.GetGearCost(),
        ["crafting_plan_craft_btn"] = _ => Named("StartCraftingButton"),
        ["equip_gear_btn"] = _ => Named("EquipButton"),
        ["gear_btn"] = view => view.GetNewestGear(),
        ["alliance_btn"] = view => ButtonOf(view.InDialog<UiAllianceEntry>()),
    };

    /// <summary>Elements that depend on the current selection or on open windows, and cannot be cached.</summary>
    static readonly Dictionary<string, Func<TutorialView, SceneObject?>> s_changingElements = new(StringComparer.OrdinalIgnoreCase)
    {
        ["buy_btn"] = view => view.GetBuyButton(),
        ["close_btn"] = _ => ButtonOf(TopBar?.m_button),
        ["construct_btn"] = view => view.GetConstructButton(),
        ["recommended_missions_bar"] = view => view.NextMissionOverlay?.Root,
        ["recommended_missions_btn"] = view => view.GetRecommendedMission(),
        ["building_cost"] = view => view.GetBrickCost(),
        ["building_built_amount"] = view => view.GetBuildingAmount(),
        ["building_max_amount"] = view => view.GetBuildingAmount(),
        ["guardian_skill_locked"] = view => view.GetGuardianSkill(isLocked: true),
        ["guardian_skill_unlocked"] = view => view.GetGuardianSkill(isLocked: false),
        ["select_info_tab_btn"] = view => view.GetGuardianTabButton(UiGuardianTabType.Info),
    };

    /// <summary>
    /// Filled by GetButton under the id as it was sent. An entry is not removed when its object
    /// disappears; it is replaced by the next successful search.
    /// </summary>
    readonly Dictionary<string, UiObjectAndCanvas> m_buttonsCache = [];

    /// <summary>Returns null if the element does not exist or is not visible. The first parameter is its id.</summary>
    public SceneObject? GetButton(IReadOnlyList<string> parameters)
    {
        string id = parameters.ElementAtOrDefault(0) ?? "";
        if (id.OrdinalCompareIgnoreCase(TUTORIAL_BUTTON))
        {
            // The lookup itself switches this button on, so asking for it has a visible effect,
            // and no check of visibility follows.
            m_tutorialDialogButton.SetActive(true);
            return m_tutorialDialogButton;
        }
        // An id of this kind ends here even if nothing was found, so a changing element does not
        // get into the cache.
        if (TryGetUncachableButton(id, out var element)) return element != null && UiObjectAndCanvas.Of(element).IsSeen ? element : null;
        // A cached object counts only while it is seen. Otherwise the search runs again, because
        // the dialog may have been rebuilt with new objects.
        if (m_buttonsCache.TryGetValue(id, out var known) && known.IsSeen) return known.Object;
        if (GetCachableButton(id, parameters) is not { } found) return null;
        // Stored even if it is not visible yet, so a later call can return it without a search as
        // soon as it is seen.
        m_buttonsCache[id] = UiObjectAndCanvas.Of(found);
        return m_buttonsCache[id].IsSeen ? found : null;
    }

    /// <summary>Returns false if the id belongs to an element that can be cached.</summary>
    bool TryGetUncachableButton(string id, out SceneObject? element)
    {
        element = null;
        // Exact ids come before prefixes. The steady table must be asked before the guardian
        // prefix, since monster_attack_btn and monster_material also start with monster_ and would
        // otherwise be searched for as guardians.
        if (s_changingElements.TryGetValue(id, out var find)) element = find(this);
        else if (s_steadyElements.ContainsKey(id)) return false;
        else if (StartsWith(id, ACTION_BUTTON)) element = GetActionButton(id);
        else if (StartsWith(id, "troop_")) element = GetTroopEntry(id);
        else if (StartsWith(id, GUARDIAN)) element = GetGuardianEntryButton(id);
        else return false;
        // True tells what kind of id it is, not that something was found; the element may still be
        // null.
        return true;
    }

    /// <summary>
    /// The order matters for ids that start with "hunt": those that end in "floater" must be taken
    /// out before the last line, which treats the rest as tabs or targets of the watchtower.
    /// </summary>
    SceneObject? GetCachableButton(string id, IReadOnlyList<string> parameters)
    {
        if (s_steadyElements.TryGetValue(id, out var find)) return find(this);
        if (id.OrdinalCompareIgnoreCase("crafting_book_gear_btn")) return GetCraftingBookGearBtn(parameters);
        if (StartsWith(id, "buildingtype_")) return GetBuildingTypeEntry(id);
        if (StartsWith(id, "dp_")) return ButtonOf(DivinePowerList?.GetDivinePowerEntry(id.ToUpperInvariant())?.m_button);
        if (EndsWith(id, "missions_btn")) return ButtonOf(GetMissionButton(id));
        if (EndsWith(id, "missions_goto_btn")) return ButtonOf(GetMissionButton(id)?.m_gotoButton);
        if (EndsWith(id, "floater")) return GetFloater(id);
        return StartsWith(id, "hunt") ? GetHuntEntry(id) : null;
    }

    /// <summary>Returns the object that handles clicks, because the tutorial forwards them to exactly this object.</summary>
    static SceneObject? ButtonOf(Component? part) =>
        part.OrNone()?.SceneObject is { ActiveInHierarchy: true } seen ? seen.GetInChildren<Button>()?.SceneObject : null;

    /// <summary>
    /// Unlike ButtonOf, this falls back to the named object itself if there is no button in it. The
    /// names must match those in the scene, so renaming an object there breaks the step.
    /// </summary>
    static SceneObject? Named(string name) => Life.FindActive(name) is { } named ? named.GetInChildren<Button>()?.SceneObject ?? named : null;

    /// <summary>
    /// Searches anew on each call and keeps nothing, in contrast to Part, so it suits components
    /// that come and go within a dialog.
    /// </summary>
    T? InDialog<T>() where T : Component => GetCurrentDialog()?.SceneObject.GetInChildren<T>();

    /// <summary>
    /// Without a current dialog the list is empty rather than null, so callers can search it
    /// directly.
    /// </summary>
    List<T> AllInDialog<T>() where T : Component
    {
        var all = new List<T>();
        GetCurrentDialog()?.SceneObject.GetAllInChildren(all);
        return all;
    }
}
