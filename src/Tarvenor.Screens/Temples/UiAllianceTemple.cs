/*
 * Drives the alliance temple, which switches between two trees and shares its action bar with the
 * leaderboard. Tabs arrive through `ExecuteAction`: a leaderboard tab opens that dialog, and the
 * other tree's tab goes through `SelectNextTemple`. `UpdateContent` then brings the tab, the arrow
 * buttons and the dialog history in line with the shown group. Opening the screen also requests
 * the alliance's details.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The alliance's two research trees, as tabs beside its donation leaderboard. It closes when the player has no alliance.</summary>
public sealed class UiAllianceTemple : UiTemple
{
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public OrderSender Orders { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }

    protected override UiDivinePowerGroup DefaultGroup => UiDivinePowerGroup.Alliance;
    protected override UiLogicEventType EventUpdateType =>
        UiLogicEventType.DivinePowersData | UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData;

    /// <summary>
    /// Every group other than `Alliance` counts as the buildings' tree.
    /// </summary>
    UiActionButtonType ShownTab =>
        PowerGroup == UiDivinePowerGroup.Alliance ? UiActionButtonType.AllianceDivinePowers : UiActionButtonType.AllianceBuildingsDivinePowers;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Does nothing while there is no action bar.
        ActionBar?.SelectedAction = ShownTab;
        // There are only two trees, so both buttons would lead to the same one.
        Show(m_btSwipeLeft, PowerGroup == UiDivinePowerGroup.AllianceBuilding);
        Show(m_btSwipeRight, PowerGroup == UiDivinePowerGroup.Alliance);
        // The steps below act on whichever dialog is current, so they must not run while another
        // one is on top. Dropping earlier temple and leaderboard entries lets the player go back
        // past the tabs instead of through each one visited.
        if (DialogManager is not { } dialogs || dialogs.GetCurrentDialogType() != DialogType.AllianceTemple) return;
        while (dialogs.GetLastDialogType() is DialogType.AllianceTemple or DialogType.AllianceLeaderboard) dialogs.RemovePreviousFromHistoryEntry();
        if (Data.PlayerDataProvider.GetAllianceId() < 1) dialogs.CloseCurrent();
    }

    protected override string GetTitleKey(UiDivinePowerGroup group) => $"base.alliances.skilltree_headline_{group}";

    /// <summary>
    /// The direction does not matter: with two trees, both ways lead to the other one.
    /// </summary>
    protected override UiDivinePowerGroup GetNextDivineGroup(SwipeDirection direction) =>
        PowerGroup == UiDivinePowerGroup.Alliance ? UiDivinePowerGroup.AllianceBuilding : UiDivinePowerGroup.Alliance;

    /// <summary>
    /// Stays out of the history, so switching trees adds no step to go back through.
    /// </summary>
    protected override void OpenNextTemple(UiDivinePowerGroup group) =>
        DialogManager?.OpenWithParameters(DialogType.AllianceTemple, new UiTempleContext(group), closeOthers: true, overrideAddToHistory: false);

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteAction.AddListener(OnExecuteAction);
        m_dialog.SetActionButtons(UiAllianceLeaderboard.m_actionButtonsWithBuildings);
        int alliance = Data.AllianceDataProvider.GetAllianceId();
        // Without an alliance there is nothing to ask for, and `UpdateContent` closes the dialog.
        if (alliance >= 1) Orders.Send(new("alliance detail"), AlliancesService, () => AlliancesService.Detail(alliance));
    }

    /// <summary>
    /// Undoes `AddListeners` in reverse order.
    /// </summary>
    protected override void RemoveListeners()
    {
        ExecuteAction.RemoveListener(OnExecuteAction);
        base.RemoveListeners();
    }

    /// <summary>A hidden button keeps its room, so that the level stays in the middle.</summary>
    static void Show(UiButton button, bool isShown)
    {
        // Updates call this repeatedly, so an existing group is reused. Alpha 0 alone would leave
        // an invisible button that still takes clicks.
        var group = button.SceneObject.GetOrAdd<CanvasGroup>();
        (group.Alpha, group.BlocksPointer) = (isShown ? 1 : 0, isShown);
    }

    /// <summary>
    /// Ignores the tab already shown, since selecting it would switch to the other tree. `Right` is
    /// arbitrary here, as `GetNextDivineGroup` ignores it.
    /// </summary>
    void OnExecuteAction(UiActionButtonType action)
    {
        if (action == UiActionButtonType.AllianceLeaderBoard) OpenLeaderboard(UiAllianceLeaderboard.AllianceLeaderboardTabType.Rankings);
        else if (action == UiActionButtonType.AllianceLeaderBoardRewards) OpenLeaderboard(UiAllianceLeaderboard.AllianceLeaderboardTabType.Rewards);
        else if (UiAllianceLeaderboard.m_actionButtonsWithBuildings.Contains(action) && action != ShownTab) SelectNextTemple(SwipeDirection.Right);
    }

    static void OpenLeaderboard(UiAllianceLeaderboard.AllianceLeaderboardTabType tab) =>
        DialogType.AllianceLeaderboard.OpenDialog(new AllianceLeaderboardContext(tab), closeOthers: true);
}
