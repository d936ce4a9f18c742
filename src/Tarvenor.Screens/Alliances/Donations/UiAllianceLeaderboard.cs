/*
 * Switches one dialog between two tabs and leads over to the temple. A context and the two
 * leaderboard buttons both end in OpenTab, which stores the tab that the dialog later reads back
 * through GetCurrentPage. The other two buttons replace the dialog with the temple. Alliance and
 * player data trigger UpdateContent, which tidies the dialog history and closes the dialog once
 * the player has no alliance.
 */
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>The leaderboard of the members who donate to the alliance's powers, and its rewards. The temple's trees are further tabs beside it.</summary>
public sealed class UiAllianceLeaderboard : UiServerDrivenView
{
    public enum AllianceLeaderboardTabType
    {
        /// <summary>
        /// The value of m_selectedTab until OpenTab has run, as it is the enum's default.
        /// </summary>
        Invalid = 0,
        Rankings = 1,
        Rewards = 2,
    }

    /// <summary>The same buttons as in the alliance's temple.</summary>
    public static readonly UiActionButtonType[] m_actionButtonsWithBuildings =
    [
        UiActionButtonType.AllianceDivinePowers, UiActionButtonType.AllianceBuildingsDivinePowers,
        UiActionButtonType.AllianceLeaderBoard, UiActionButtonType.AllianceLeaderBoardRewards,
    ];

    [Authored] public UiDialog m_dialog;
    [Authored] public SceneObject m_tabRankings, m_tabRewards;

    AllianceLeaderboardTabType m_selectedTab;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The steps below act on the current dialog and its history, so they must not run while
        // another dialog is in front: CloseCurrent would close that one. The loop then drops
        // temple and leaderboard entries from the end of the history, so that switching back and
        // forth between the two does not pile up steps to go back through.
        if (DialogManager is not { } dialogs || dialogs.GetCurrentDialogType() != DialogType.AllianceLeaderboard) return;
        while (dialogs.GetLastDialogType() is DialogType.AllianceTemple or DialogType.AllianceLeaderboard) dialogs.RemovePreviousFromHistoryEntry();
        // Alliance ids start at 1, so a player who leaves or is removed while the dialog is open
        // ends up here.
        if (Data.PlayerDataProvider.GetAllianceId() < 1) dialogs.CloseCurrent();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The lambda reads the field when it is called, so it yields the tab that is open then and
        // not the one at waking.
        m_dialog.GetCurrentPage = () => new AllianceLeaderboardContext(m_selectedTab);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.PlayerData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteAction.AddListener(OnExecuteActionButton);
        m_dialog.SetActionButtons(m_actionButtonsWithBuildings);
    }

    protected override void RemoveListeners()
    {
        ExecuteAction.RemoveListener(OnExecuteActionButton);
        base.RemoveListeners();
    }

    protected override void OnContextChanged()
    {
        base.OnContextChanged();
        // A context of another type, or none, leaves the open tab as it is.
        if (LocalContext is AllianceLeaderboardContext context) OpenTab(context.m_tabToShow);
    }

    void OpenTab(AllianceLeaderboardTabType tab)
    {
        // Whatever is not Rewards counts as Rankings. A context with Invalid therefore shows the
        // rankings, and m_selectedTab becomes Rankings too, so that GetCurrentPage does not hand
        // Invalid on.
        bool showsRewards = tab == AllianceLeaderboardTabType.Rewards;
        ActionBar?.SelectedAction = showsRewards ? UiActionButtonType.AllianceLeaderBoardRewards : UiActionButtonType.AllianceLeaderBoard;
        m_selectedTab = showsRewards ? tab : AllianceLeaderboardTabType.Rankings;
        m_tabRankings.SetActive(!showsRewards);
        m_tabRewards.SetActive(showsRewards);
        m_dialog.SetTopBarTitle($"base.allianceleaderboard.topbar_title_{(showsRewards ? "rewards" : "rankings")}", localize: true);
    }

    /// <summary>
    /// Actions other than these four fall through without effect.
    /// </summary>
    void OnExecuteActionButton(UiActionButtonType action)
    {
        switch (action)
        {
            case UiActionButtonType.AllianceDivinePowers: OpenTemple(UiDivinePowerGroup.Alliance); break;
            case UiActionButtonType.AllianceBuildingsDivinePowers: OpenTemple(UiDivinePowerGroup.AllianceBuilding); break;
            case UiActionButtonType.AllianceLeaderBoard: OpenTab(AllianceLeaderboardTabType.Rankings); break;
            case UiActionButtonType.AllianceLeaderBoardRewards: OpenTab(AllianceLeaderboardTabType.Rewards); break;
        }
    }

    static void OpenTemple(UiDivinePowerGroup group) => DialogType.AllianceTemple.OpenDialog(new UiTempleContext(group), closeOthers: true);
}
