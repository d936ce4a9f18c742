/*
 * Resolves tutorial ids to the building offers, troops, missions and action buttons of the city's
 * screens. GetButton reaches these finders through its tables and id prefixes; they read the
 * component properties and the current selection, and a missing component gives null. Looking up
 * the upgrade or construct button is more than a query, because both first ask for free tasks to
 * be finished.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Obelisks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Finds elements of the city's screens.</summary>
public sealed partial class TutorialView
{
    UiBuildingOffer? BuildingOffer => Part<UiBuildingOffer>(DialogType.CreateBuilding);

    /// <summary>Returns true if the click that a step requires is no longer necessary.</summary>
    public bool AlreadyCompleted(string elementId) => elementId.ToLowerInvariant() switch
    {
        "action_btn_affairs" => IsOpen(DialogType.Affairs),
        "action_btn_affairsmissions" => IsOpen(DialogType.Affairs) && SelectionModel.SelectedAffairsSubscreen == AffairsSubscreen.Missions,
        "speed_up_btn" => (IsOpen(DialogType.Info) || IsOpen(DialogType.ProductionInfo)) && Data.BuildingDataProvider.GetNonIdleCount() == 0,
        _ => false,
    };

    /// <summary>
    /// The target depends on the open building: the first ceremony in the sanctuary, the troop page
    /// in the barracks, elsewhere the first buy button in the current dialog.
    /// </summary>
    SceneObject? GetBuyButton()
    {
        if (IsInBuilding(UiBuildingType.Sanctuary))
        {
            // With this VIP unlock the ceremony's auto-claim button is the target, otherwise its
            // start button.
            bool isFree = Data.ModifierDataProvider.IsUnlocked(
                Shr.ModifierTarget.ModifierTarget_CEREMONY_FREE_SPEED_UP_TIME, Shr.ModifierSource.ModifierSource_VIP);
            var ceremony = CeremoniesList?.GetCeremony(0);
            return isFree ? ButtonOf(ceremony?.m_btAutoClaim) : ButtonOf(ceremony?.m_btStart);
        }
        return ButtonOf(IsInBuilding(UiBuildingType.Barracks) ? TroopInfo?.m_btBuy : InDialog<UiBuyButton>());
    }

    SceneObject? GetUpgradeButton()
    {
        // The result is cached by GetButton, so this request is not repeated while the cached
        // button stays visible.
        FreeBuilder();
        return GetBuyButton();
    }

    /// <summary>Finishes running tasks that can be finished for free, so that the new one can start.</summary>
    void FreeBuilder()
    {
        if (Data.BuildingDataProvider.GetNonIdleCount() > 0) FinishFreeFinishableTasksSignal.Dispatch();
    }

    SceneObject? GetConstructButton()
    {
        // This element is not cached, so every lookup sends the request again while a building is
        // still busy.
        FreeBuilder();
        return GetChosenBuilding() != null && BuildingOffer?.m_buyButton is { m_button.Enabled: true } button ? ButtonOf(button) : null;
    }

    /// <summary>The selected entry in the list of buildings.</summary>
    SceneObject? GetChosenBuilding() => BuildingList?.GetSelectedEntry()?.SceneObject;

    SceneObject? GetBuildingAmount() => (BuildingList?.GetSelectedEntry() as UiBuildingEntry)?.m_amount.SceneObject;

    SceneObject? GetBrickCost()
    {
        // The position of brick in PaidWith also serves as the index into m_costs, so both must
        // keep the same order.
        int bricks = Array.FindIndex(UiBuildingOffer.PaidWith, paid => paid.Resource == UiResourceType.Brick);
        return GetChosenBuilding() != null ? BuildingOffer?.m_costs[bricks].SceneObject : null;
    }

    /// <summary>
    /// The whole id, prefix included, has to match a member name of the enum, apart from case.
    /// </summary>
    SceneObject? GetBuildingTypeEntry(string id) => Enum.TryParse<Shr.BuildingType>(id, ignoreCase: true, out var type)
        ? BuildingList?.GetEntryIfVisible(UiEnumHelper.Convert(type))?.SceneObject
        : null;

    SceneObject? GetTroopEntry(string id) =>
        Enum.TryParse<UiTroopId>(id, ignoreCase: true, out var troop) ? TroopList?.GetTroopEntryByTroopId(troop)?.SceneObject : null;

    SceneObject? GetShieldButton() => IsInBuilding(UiBuildingType.Obelisk) ? ButtonOf(InDialog<UiObeliskInfo>()?.GetShieldButton()) : null;

    /// <summary>Returns a button of the bottom bar, or of the open dialog's actions.</summary>
    SceneObject? GetActionButton(string id)
    {
        // The text after the prefix names the action, so action_btn_affairs is parsed as
        // "affairs"; an id that is no longer than the prefix is refused.
        if (id.Length <= ACTION_BUTTON.Length || !Enum.TryParse<UiActionButtonType>(id[ACTION_BUTTON.Length..], ignoreCase: true, out var type)) return null;
        bool IsMeant(UiActionButton button) => button.GetAction() == type && button.SceneObject.ActiveInHierarchy;
        return ButtonOf(ActionBar?.GetActionButtons().FirstOrDefault(IsMeant) ?? AllInDialog<UiActionButton>().Find(IsMeant));
    }

    SceneObject? GetRecommendedMission()
    {
        // With no dialog open the target is in the overlay; under any dialog but Affairs there is
        // none.
        if (DialogManager is { HasOpenDialogs: false }) return ButtonOf(NextMissionOverlay?.m_button);
        return IsOpen(DialogType.Affairs) ? ButtonOf(GetMissionButton("recommended")) : null;
    }

    SceneObject? GetClaimButton() => ButtonOf((Missions?.m_completedMissions.GetEntry(0) as UiAffairsMissionsEntry)?.m_claimButton);

    /// <summary>
    /// The start of the id picks the list, whose first entry is returned: building_missions_btn
    /// leads to the first building mission. An unknown start gives null.
    /// </summary>
    UiAffairsMissionsEntry? GetMissionButton(string id)
    {
        if (Missions is not { } missions) return null;
        if (id.StartsWith("recommended", StringComparison.Ordinal)) return missions.m_recommendedMissionEntry;
        var list = id switch
        {
            _ when id.StartsWith("building", StringComparison.Ordinal) => missions.m_buildingMissions,
            _ when id.StartsWith("army", StringComparison.Ordinal) => missions.m_armyMissions,
            _ when id.StartsWith("research", StringComparison.Ordinal) => missions.m_researchMissons,
            _ => null,
        };
        return list?.GetEntry(0) as UiAffairsMissionsEntry;
    }

    static bool IsInBuilding(UiBuildingType type) => IsOpen(DialogType.Building) && SelectionModel.BuildingType == type;
}
