/*
 * Connects the list, its two sets of tabs and the bar with the player's own rank. A selected tab
 * calls SetContext or SetLeaderboardType, which go through Show to reload the list and mark the
 * dialog dirty, and UpdateContent then redraws the bar. The chosen category and context are kept
 * in the list, and this dialog reads them from there. When listeners are added, Reinitialize picks
 * the leaderboard to show, while the profile and list signals merely mark the dialog dirty.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Leaderboards;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The leaderboards of the world's players and alliances, with the player's own rank below.</summary>
public sealed class UiLeaderboardsDialog : UiServerDrivenView
{
    [Authored] public UiDialog m_dialog;
    [Authored] public UiLeaderboardsList m_list;
    [Authored] public UiLeaderboardContextList m_context;
    [Authored] public UiLeaderboardsCategoryList m_categoryList;
    [Authored] public UiLeaderboardEntryNameScore m_ownNameScoreEntry;
    [Authored] public Color m_ownPlayerEntryFontColor, m_ownAllianceEntryFontColor;
    [Authored] public SceneObject m_bottomBarWrapper;
    /// <summary>Replaces the bottom bar for players without an alliance.</summary>
    [Authored] public UiButton m_findAllianceButton;

    /// <summary>The player's alliance when the list was requested.</summary>
    int m_allianceId;

    [Inject] public IAlliancesService AllianceService { get; set; }
    [Inject] public PlayerProfileReceivedSignal PlayerProfileReceivedSignal { get; set; }
    [Inject] public LeaderboardsDataModelListChangedSignal LeaderboardsDataModelListChangedSignal { get; set; }

    RankingContext Current => new(m_list.CurrentLeaderboardType, m_list.CurrentLeaderboardContext);
    bool ShowsAlliances => m_list.CurrentLeaderboardContext == UiLeaderboardContext.Alliance;

    public void SetLeaderboardType(UiLeaderboardType type)
    {
        // A tab for the category already shown requests nothing. Reinitialize relies on this,
        // because it marks the tabs after Show has stored the same values.
        if (type != m_list.CurrentLeaderboardType) Show(type, m_list.CurrentLeaderboardContext);
    }

    public void SetContext(UiLeaderboardContext context)
    {
        if (context != m_list.CurrentLeaderboardContext) Show(m_list.CurrentLeaderboardType, context);
    }

    public bool OnBottomBarClicked(UiButton button) =>
        ShowsAlliances && !Data.PlayerDataProvider.InAlliance() && DialogType.Alliances.OpenDialog(closeOthers: true);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var player = Data.PlayerDataProvider;
        // A changed alliance makes the ids differ, so the alliance leaderboard is requested again.
        // Show stores the new id, so the next update finds them equal and the reload does not
        // repeat.
        if (ShowsAlliances && player.GetAllianceId() != m_allianceId) Show(Current.Type, Current.Ranked);
        bool isHomeless = ShowsAlliances && !player.InAlliance();
        m_bottomBarWrapper.SetActive(!isHomeless);
        m_findAllianceButton.SceneObject.SetActive(isHomeless);
        if (isHomeless) return;
        Data.LeaderboardsDataProvider.GetOwnEntryData(m_list.CurrentLeaderboardType, m_list.CurrentLeaderboardContext, out int rank, out long score);
        if (rank < 0 || score < 0) return;
        string name = ShowsAlliances ? player.GetAllianceName() : player.GetName();
        var color = ShowsAlliances ? m_ownAllianceEntryFontColor : m_ownPlayerEntryFontColor;
        // The tag is passed for the player's own line as well as for the alliance's. A score of 0
        // stays visible here.
        m_ownNameScoreEntry.Set(rank, name, score, color, player.InAlliance() ? player.GetAllianceTag() : "", hideScoreIfNull: false);
        m_ownNameScoreEntry.SceneObject.SetActive(true);
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
        m_findAllianceButton.SetClickCallback(OnBottomBarClicked);
        // A function instead of a value, so the page is worked out when it is asked for and
        // follows the tabs.
        m_dialog.GetCurrentPage = () => Current;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Reinitialize();
        PlayerProfileReceivedSignal.AddListener(OnProfileReceived);
        LeaderboardsDataModelListChangedSignal.AddListener(OnListChanged);
        LuminaAnswers.LogShowLeaderboards();
    }

    protected override void RemoveListeners()
    {
        PlayerProfileReceivedSignal.RemoveListener(OnProfileReceived);
        LeaderboardsDataModelListChangedSignal.RemoveListener(OnListChanged);
        base.RemoveListeners();
    }

    /// <summary>Shows the requested leaderboard, or else the last one. For a player who returns to it, the list stays unchanged.</summary>
    void Reinitialize()
    {
        // Without a RankingContext this falls back to the list's own state, which starts as
        // ByPower and Players.
        var wanted = LocalContext as RankingContext ?? Current;
        // An empty list is loaded even when the player is going back, since there would be nothing
        // to keep.
        if (DialogManager is { GoingBack: true } && wanted == Current && m_list.GetEntryCount() > 0) return;
        Show(wanted.Type, wanted.Ranked);
        m_context.SetSelectedContext(wanted.Ranked);
        m_categoryList.SetSelectedCategory(wanted.Type);
    }

    void Show(UiLeaderboardType type, UiLeaderboardContext context)
    {
        // The list must take the new context first, because ShowsAlliances below reads it from the
        // list.
        m_list.SetData(type, context);
        m_allianceId = Data.PlayerDataProvider.GetAllianceId();
        if (ShowsAlliances && m_allianceId != -1) AllianceService.Detail(m_allianceId);
        NotifyDirty();
    }

    void OnProfileReceived(Resp.PlayerProfile profile) => NotifyDirty();
    void OnListChanged(int first, int last) => NotifyDirty();
}
