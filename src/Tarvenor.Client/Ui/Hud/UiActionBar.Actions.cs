/*
 * Carries out the actions of the bar's buttons. ExecuteAction is the way in for all of them: it
 * tries the special cases first, then the scenes in s_scenes, then the dialogs in s_dialogs. A
 * dialog's Prepare step writes to the shared selection or state model before the dialog opens. A
 * type that matches nothing only closes the message box.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Hud;

/// The actions of the buttons. Dialogs listen to the same signal and handle their own actions.
public sealed partial class UiActionBar
{
    /// The dialogs that actions open, with the selection that each needs before.
    static readonly Dictionary<UiActionButtonType, (DialogType Dialog, Action? Prepare)> s_dialogs = new()
    {
        [UiActionButtonType.Inventory] = (DialogType.Inventory, () => Data.StateModel.ResetContext()),
        [UiActionButtonType.Mails] = (DialogType.Mail, ChooseMailScreen),
        [UiActionButtonType.Affairs] = (DialogType.Affairs, ChooseAffairsScreen),
        [UiActionButtonType.Alliances] = (DialogType.Alliances, null),
        [UiActionButtonType.Settings] = (DialogType.Options, () => SelectionModel.SelectedOptionsSection = OptionsSectionMode.Options),
        [UiActionButtonType.ModifierOverview] = (DialogType.Modifiers, null),
        [UiActionButtonType.Leaderboards] = (DialogType.Leaderboards, null),
        [UiActionButtonType.MoreOptions] = (DialogType.MoreOptions, null),
        [UiActionButtonType.PlayerProfile] = (DialogType.PlayerProfile, () => SelectionModel.SelectedPlayerId = Data.PlayerDataProvider.GetId()),
        [UiActionButtonType.ParadeGround] = (DialogType.ParadeGround, null),
        [UiActionButtonType.CraftingBook] = (DialogType.CraftingBook, null),
    };

    /// <summary>
    /// Types that change the scene instead of opening a dialog. The values are the scene names that
    /// SwitchSceneSignal carries.
    /// </summary>
    static readonly Dictionary<UiActionButtonType, string> s_scenes = new()
    {
        [UiActionButtonType.Map] = GameConfig.SCENE_WORLDMAP,
        [UiActionButtonType.City] = GameConfig.SCENE_ORBIT,
    };

    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    public void ExecuteAction(UiActionButtonType type)
    {
        // Actions during a scene change are dropped, not queued.
        if (ApplicationModel.InSceneTransition) return;
        MessageBox?.Close();
        switch (type)
        {
            case UiActionButtonType.BuildingInfo or UiActionButtonType.VisitBuilding:
                Visit(type);
                break;
            case UiActionButtonType.CreateBuilding:
                // A new building takes the same path as a visit, just as a click on an empty slot
                // does.
                Visit(UiActionButtonType.VisitBuilding);
                break;
            // Without a valid slot the guard fails, and since neither dictionary has this type,
            // nothing opens.
            case UiActionButtonType.UpgradeBuilding when SelectionModel.IsValidSlot:
                OpenDialog(IsSelectedBuildingAtWork ? DialogType.Upgrading : DialogType.Upgrade);
                break;
            case UiActionButtonType.DestroyBuilding when SelectionModel.IsValidSlot:
                ExecuteActionDestroyBuilding();
                break;
            case UiActionButtonType.MoveBuilding:
                ToggleMoveMode();
                break;
            // Must stay above the dictionary lookups: s_dialogs has this type too, but would open
            // the dialog without choosing a tab.
            case UiActionButtonType.ParadeGround:
                OpenParadeGround();
                break;
            case var _ when s_scenes.TryGetValue(type, out string? scene):
                SwitchSceneSignal.Dispatch(scene);
                break;
            case var _ when s_dialogs.TryGetValue(type, out var screen):
                // Runs before the dialog opens, so that the dialog finds its selection already
                // made.
                screen.Prepare?.Invoke();
                OpenDialog(screen.Dialog);
                break;
        }
    }

    /// The tab with unread messages, reports first; else the one that has any. Null keeps the present tab.
    internal static UiMailType? GetMailScreen(int unreadReports, int unreadMails, int reports, int mails) =>
        unreadReports > 0 ? UiMailType.FarmingReport
        : unreadMails > 0 ? UiMailType.Mail
        : mails == 0 ? UiMailType.FarmingReport
        : reports == 0 ? UiMailType.Mail
        : null;

    /// Opens the tab that fits the selected building.
    static void OpenParadeGround()
    {
        // Buildings other than these two, or none at all, give None, so no particular tab is
        // requested.
        var tab = SelectionModel.BuildingType switch
        {
            UiBuildingType.Barracks => ParadeGroundTabType.Main,
            UiBuildingType.Stronghold => ParadeGroundTabType.Siege,
            _ => ParadeGroundTabType.None,
        };
        DialogManager?.OpenWithParameters(DialogType.ParadeGround, new ParadeGroundContext { m_tabType = tab }, closeOthers: true, overrideAddToHistory: false);
    }

    static void ChooseMailScreen()
    {
        var (reports, mails) = (Data.ReportDataProvider, Data.MailDataProvider);
        // With no unread reports and 2 unread mails this picks Mail. With nothing unread and both
        // lists empty it picks FarmingReport, because the mails are tested first. With nothing
        // unread and entries in both, the result is null and the player's last tab stays.
        if (GetMailScreen(reports.GetUnreadCount(), mails.GetUnreadCount(), reports.GetCount(), mails.GetCount()) is { } screen)
            SelectionModel.SelectedMailScreen = screen;
    }

    static void ChooseAffairsScreen()
    {
        bool hasRewards = Data.DailyRewardsDataProvider.GetClaimableTierCount() > 0;
        // The mission is deselected only when the Missions screen is about to open. With rewards
        // to claim, the earlier choice is kept.
        if (!hasRewards) SelectionModel.SelectedMissionId = "";
        SelectionModel.SelectedAffairsSubscreen = hasRewards ? AffairsSubscreen.DailyRewards : AffairsSubscreen.Missions;
    }

    /// <summary>
    /// Without a DialogManager the request is silently dropped.
    /// </summary>
    static void OpenDialog(DialogType dialog) => DialogManager?.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false);
}
