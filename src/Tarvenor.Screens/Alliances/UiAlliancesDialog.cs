/*
 * Runs the alliance dialog as a set of pages, of which OpenSubScreen shows one and hides the
 * others. AddListeners picks the first page through OpenMainScreen, and UpdateContent picks again
 * when membership has changed. The chosen page and the flag that suppresses the back button live
 * in the SelectionModel, outside this view, while m_currentOpenedSubscreen holds what the dialog
 * itself shows. A page change clears that flag, so code that wants to keep it must put it back
 * afterwards.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>The alliance dialog, which shows one page at a time. It changes its page when the player joins or leaves an alliance.</summary>
public sealed partial class UiAlliancesDialog : UiServerDrivenView
{
    [Authored] public UiDialog m_uiDialog;
    [Authored] public AllianceSubScreen[] m_subScreens = [];

    Dictionary<AllianceSubScreenType, AllianceSubScreen> m_subScreenDict = [];
    /// <summary>
    /// Null until the first page is shown; afterwards the buttons of the page shown last.
    /// </summary>
    List<UiActionButtonType>? m_currentActionButtons;
    /// <summary>
    /// The membership last acted upon. UpdateContent compares it with the current one to notice
    /// joining and leaving.
    /// </summary>
    bool m_partOfAlliance;
    AllianceSubScreenType m_backButtonTarget, m_currentOpenedSubscreen;

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public RallyOrders RallyOrders { get; set; }
    [Inject] public RallyModel RallyModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteBottomBarActionSignal { get; set; }
    [Inject] public RallyShowDetailScreenSignal RallyShowDetailScreenSignal { get; set; }

    public void OpenSubScreen(AllianceSubScreenType type)
    {
        if (type == AllianceSubScreenType.AllianceRally) RallyOrders.RequestAllDetails();
        foreach (var screen in m_subScreens) screen.m_screenRoot.SetActive(false);
        // Must run before the next line, because SetScreenActive compares the new type with
        // m_currentOpenedSubscreen to detect a page change. A type without a page of its own shows
        // the first page in m_subScreens.
        SetScreenActive(type, m_subScreenDict.GetValueOrDefault(type) ?? m_subScreens[0]);
        m_currentOpenedSubscreen = type;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isInAlliance = Data.AllianceDataProvider.IsPartOfAlliance();
        if (isInAlliance != m_partOfAlliance)
        {
            // Without this, a selection still standing at AllianceList would let
            // GetInsideTargetScreen choose a page by its news instead of the overview.
            if (isInAlliance) SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.AllianceOverview;
            OpenMainScreen(isInAlliance);
        }
        m_partOfAlliance = isInAlliance;
        // Comes last, since OpenMainScreen may just have changed the page whose back target is
        // read.
        SetUpBackButton();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // Two pages of the same type would make this throw.
        m_subScreenDict = m_subScreens.ToDictionary(screen => screen.m_screenType);
        // The context holds the same two values that AddListeners takes from LocalContext, so a
        // dialog opened with it returns to this page and keeps its close button.
        m_uiDialog.GetCurrentPage = () =>
            new AllianceContext(SelectionModel.SelectedAllianceSubScreen, SelectionModel.SelectedAllianceSubScreenForceCloseButton);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceSearchData | UiLogicEventType.PlayerData | UiLogicEventType.AllianceData);
        TvPlayerPrefs.HasVisitedAllianceScreen = true;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteBottomBarActionSignal.AddListener(OnExecuteBottomBarAction);
        RallyShowDetailScreenSignal.AddListener(OnRallyShowDetailScreenSignal);
        // Set before a page opens, so that the next UpdateContent does not take existing
        // membership for a change and open a page again.
        m_partOfAlliance = Data.AllianceDataProvider.IsPartOfAlliance();
        if (LocalContext is AllianceContext wanted)
            (SelectionModel.SelectedAllianceSubScreen, SelectionModel.SelectedAllianceSubScreenForceCloseButton) = (wanted.Page, wanted.NeverLeadsBack);
        OpenMainScreen(m_partOfAlliance);
    }

    protected override void RemoveListeners()
    {
        ExecuteBottomBarActionSignal.RemoveListener(OnExecuteBottomBarAction);
        RallyShowDetailScreenSignal.RemoveListener(OnRallyShowDetailScreenSignal);
        base.RemoveListeners();
    }

    void OpenMainScreen(bool isInAlliance)
    {
        // SetScreenActive clears the flag when the page changes, so it is saved and put back. For
        // a context with NeverLeadsBack true, the flag is therefore still true when
        // SetUpBackButton reads it, and goes false once the player moves to another page.
        bool closes = SelectionModel.SelectedAllianceSubScreenForceCloseButton;
        OpenSubScreen(isInAlliance ? GetInsideTargetScreen() : AllianceSubScreenType.AllianceList);
        SelectionModel.SelectedAllianceSubScreenForceCloseButton = closes;
    }

    /// <summary>Returns the page that was open or selected last, or else the first one with news. Only for members of an alliance.</summary>
    AllianceSubScreenType GetInsideTargetScreen()
    {
        // Invalid and AllianceList count as no choice. Then gifts come before help requests, and
        // these before rallies: 0 gifts, 3 requests and 1 unseen rally give AllianceHelp.
        var last = SelectionModel.SelectedAllianceSubScreen;
        var target = last is not (AllianceSubScreenType.Invalid or AllianceSubScreenType.AllianceList) ? last
            : Data.AllianceDataProvider.GetClaimableGiftCount() > 0 ? AllianceSubScreenType.AllianceGifts
            : Data.HelpRequestsDataProvider.GetIncomingHelpRequestCount() > 0 ? AllianceSubScreenType.AllianceHelp
            : Data.RallyInfoDataProvider.GetUnseenRallyCount() > 0 ? AllianceSubScreenType.AllianceRally
            : AllianceSubScreenType.AllianceOverview;
        return m_subScreenDict.ContainsKey(target) ? target : AllianceSubScreenType.AllianceOverview;
    }

    void SetScreenActive(AllianceSubScreenType type, AllianceSubScreen screen)
    {
        screen.m_screenRoot.SetActive(true);
        UpdateActionBar(screen);
        ActionBar?.SelectedAction = screen.m_selectedActionBarItem;
        if (type != m_currentOpenedSubscreen)
        {
            m_uiDialog.SetTopBarTitle($"base.alliances.screen_{type}", localize: true);
            SelectionModel.SelectedAllianceSubScreenForceCloseButton = false;
        }
        SelectionModel.SelectedAllianceSubScreen = type;
    }

    /// <summary>Pages with the same buttons share one list of them.</summary>
    void UpdateActionBar(AllianceSubScreen screen)
    {
        // With no earlier list the comparison yields null, which is not true, so the first page
        // sets its buttons. Later, lists with the same buttons in the same order leave the bar
        // alone.
        if (m_currentActionButtons?.SequenceEqual(screen.m_actionBarItems) != true) m_uiDialog.SetActionButtons(screen.m_actionBarItems);
        m_currentActionButtons = screen.m_actionBarItems;
    }

    void SetUpBackButton()
    {
        // For a type without a page, the back button stays as it was.
        if (!m_subScreenDict.TryGetValue(m_currentOpenedSubscreen, out var screen)) return;
        if (screen.m_backButtonTarget == AllianceSubScreenType.Invalid || SelectionModel.SelectedAllianceSubScreenForceCloseButton)
        {
            m_uiDialog.EnableBackButton(null, useBackImage: false);
            return;
        }
        // Kept in a field because OnBackClicked runs later and has no other way to learn the
        // target.
        m_backButtonTarget = screen.m_backButtonTarget;
        m_uiDialog.EnableBackButton(OnBackClicked, useBackImage: true);
    }

    /// <summary>Returns false to keep the dialog open.</summary>
    bool OnBackClicked(UiButton button)
    {
        OpenSubScreen(m_backButtonTarget);
        return false;
    }
}
