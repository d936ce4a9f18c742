/*
 * Leads the player from a daily reward task to the place where it can be done. Execute maps the
 * injected task type to a building, a dialog, the inventory, a hunt or a divine power. Much of the
 * work is passed on by signal: ScheduledEventCallToActionCommand handles gathering, monsters and
 * the fallback for building, and UiGoToBuildingCommand handles the visits. Values in the selection
 * model are set before the signal that opens the matching screen.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Missions;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Shows where a task of the daily rewards is done.</summary>
public sealed class DailyRewardsExcuteActionCommand : Command
{
    /// <summary>
    /// The order is the priority in FindPower: with research running in both War and Protection,
    /// the one in War is chosen.
    /// </summary>
    static readonly UiDivinePowerGroup[] s_temples = [UiDivinePowerGroup.Wealth, UiDivinePowerGroup.War, UiDivinePowerGroup.Protection];

    [Inject] public DailyRewardsTaskType ActionType { get; set; }
    [Inject] public ScheduledEventCallToActionSignal ScheduledEventAction { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiSwitchToWorldmapAndInitiateHuntSignal SwitchToWorldmapAndInitiateHuntSignal { get; set; }
    [Inject] public IMissionsDataProvider MissionDataProvider { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowersDataProvider { get; set; }
    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiGoToDivinePowerSignal GoToDivinePowerSignal { get; set; }

    public override void Execute()
    {
        // A task type without a case here does nothing.
        switch (ActionType)
        {
            case DailyRewardsTaskType.UpgradeBuilding:
                GoToBuildMission();
                break;
            // The four resources are not told apart. Each leads to the same search for farming
            // grounds.
            case DailyRewardsTaskType.FarmGold or DailyRewardsTaskType.FarmBricks or DailyRewardsTaskType.FarmFood or DailyRewardsTaskType.FarmWorship:
                ScheduledEventAction.Dispatch(UiScheduledEventStageActionButtonType.Gather);
                break;
            case DailyRewardsTaskType.GiveAllianceHelp:
                OpenAlliance(AllianceSubScreenType.AllianceHelp);
                break;
            case DailyRewardsTaskType.TradeResources:
                OpenAlliance(AllianceSubScreenType.AllianceMembers);
                break;
            case DailyRewardsTaskType.KillMonster:
                ScheduledEventAction.Dispatch(UiScheduledEventStageActionButtonType.KillMonsters);
                break;
            case DailyRewardsTaskType.KillApostate:
                // Set before the dispatch, so that the hunt looks for dungeons and not for
                // whatever was selected last. The event command has no case for dungeons, so this
                // is done here.
                SelectionModel.SelectedWatchtowerMode = WmEntityType.Dungeon;
                SwitchToWorldmapAndInitiateHuntSignal.Dispatch();
                break;
            case DailyRewardsTaskType.TrainTroops:
                Visit(UiBuildingType.Barracks);
                break;
            case DailyRewardsTaskType.ClaimCeremonies:
                Visit(UiBuildingType.Sanctuary);
                break;
            case DailyRewardsTaskType.FinishResearch:
                // FindPower gives null when no temple has research running or a power left to
                // start. The player is then taken to the Temple of Wealth.
                if (FindPower() is { } power) GoToDivinePowerSignal.Dispatch(power);
                else Visit(UiBuildingType.TempleOfWealth);
                break;
            case DailyRewardsTaskType.HealTroops:
                Visit(UiBuildingType.Hospital);
                break;
            case DailyRewardsTaskType.BuyInBazar:
                DialogType.IngameSales.OpenDialog(closeOthers: true);
                break;
            case DailyRewardsTaskType.OpenChestInInventory:
                // The category is chosen first, so that it is in place when the inventory opens.
                SelectionModel.ItemCategory = UiItemCategory.Chest;
                OpenInventorySignal.Dispatch(UiInventoryContext.Invalid, UiResourceType.Invalid, false, 0);
                break;
            case DailyRewardsTaskType.UseBoostItem:
                DialogType.TimeBoosts.OpenDialog(closeOthers: true);
                break;
            case DailyRewardsTaskType.CreateFortifications:
                Visit(UiBuildingType.Stronghold);
                break;
        }
    }

    void GoToBuildMission()
    {
        // Recommended or not, a startable mission will do. Without one the event command takes
        // over, which can also scroll to an upgradable building or an empty slot.
        var mission = MissionDataProvider.GetStartableBuildMission(recommendedOnly: false, UiBuildingRestriction.None);
        if (mission != null) GoToMissionSignal.Dispatch(mission, false);
        else ScheduledEventAction.Dispatch(UiScheduledEventStageActionButtonType.Build);
    }

    static void OpenAlliance(AllianceSubScreenType page) => DialogType.Alliances.OpenDialog(new AllianceContext(page), closeOthers: true);

    /// <summary>
    /// With VisitBuilding, UiGoToBuildingCommand falls back to an empty slot when the player has no
    /// such building, so a missing Hospital leads to where it can be built.
    /// </summary>
    void Visit(UiBuildingType building) => GoToBuildingSignal.Dispatch(building, UiActionButtonType.VisitBuilding);

    /// <summary>The running research, else a power that can be researched.</summary>
    string? FindPower()
    {
        var powers = DivinePowersDataProvider;
        // The query is lazy and stops at the first usable id. All three temples are asked for
        // running research before any is asked for an unlocked power, so research in Protection
        // wins over an idle Wealth. Temples with everything researched are left out of the second
        // round, and null results if neither round finds an id.
        return s_temples.Select(powers.GetResearchingDivinePowerId)
            .Concat(s_temples.Where(t => !powers.AllDivinePowersResearched(t)).Select(powers.GetHighestUnlockedDivinePower))
            .FirstOrDefault(id => !string.IsNullOrEmpty(id));
    }
}
