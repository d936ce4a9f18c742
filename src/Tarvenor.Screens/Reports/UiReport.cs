/*
 * Shows one report at a time, with an overview that suits its type, a column of modules and
 * buttons for a popup. A new id leads to `OnReportIdChanged`, which waits for the data or marks
 * the view dirty, and `UpdateContent` then builds everything. Disabling the view takes it all down
 * and sets the id to -1, while `m_left` keeps the scroll position for a return to the same report.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Screens.Reports.Overviews;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>The content of an opened report: a headline and modules with the details. Reports never change, so it is refreshed only
/// until the report has been loaded.</summary>
public sealed partial class UiReport : UiReportView
{
    [Inject] public UiReportViewModel ViewModel { get; set; }

    [Authored] public UiReportOverviewImage m_overviewImage;
    /// <summary>One view for each family of reports, of which at most one is shown.</summary>
    [Authored] public UiReportTypeFarming m_overviewFarming;
    [Authored] public UiReportTypeBattle m_overviewBattle;
    [Authored] public UiReportTypeRallyCancelled m_overviewRallyCancelled;
    [Authored] public UiReportTypeSpy m_overviewSpy;
    [Authored] public UiReportTypeMonster m_overviewMonster;
    [Authored] public UiReportTypeGuardian m_overviewGuardian;
    [Authored] public UiReportTypeAllianceBuilding m_overviewAllianceBuilding;
    [Authored] public UiReportOverview m_overviewReward;
    [Authored] public UiReportModuleInstance m_modules;
    [Authored] public UiResetScrollbar m_scrollerResetter;
    [Authored] public UiButton m_viewLossesButton, m_moreInfoButton, m_modifierButton;
    [Authored] public UiReportMoreInfo m_moreInfo;

    /// <summary>The report from which the player has gone to another screen, and where he had scrolled it. He finds it there when he comes back.</summary>
    (long Report, float Position) m_left = (-1, 1);

    UiReportOverview[] Overviews =>
    [
        m_overviewFarming, m_overviewBattle, m_overviewRallyCancelled, m_overviewSpy,
        m_overviewMonster, m_overviewGuardian, m_overviewAllianceBuilding, m_overviewReward,
    ];

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An update may come before the data is there. The view then stays subscribed, and a later
        // event builds it.
        if (!ReportData.HasBeenRetrieved(ReportId)) return;
        UpdateEventType(UiLogicEventType.None);
        m_overviewImage.ReportId = ReportId;
        Show(GetOverview(Type));
        // The id can change while the view stays enabled, and the modules of the previous report
        // would then remain above the new ones.
        m_modules.RemoveAllModules();
        CreateModules();
        UpdateMoreInfoButtons();
        // The saved position counts only for the report it was taken from; any other starts at 1.
        // The next line uses it up, so a later build does not jump there again.
        m_scrollerResetter.ResetDelayed(ReportId == m_left.Report ? m_left.Position : 1);
        m_left = (-1, 1);
    }

    protected override void OnReportIdChanged()
    {
        // A report that is already loaded has no event to wait for, so it is marked dirty
        // directly.
        if (!ReportData.HasBeenRetrieved(ReportId)) UpdateEventType(UiLogicEventType.ReportData);
        else NotifyDirty();
        if (!ReportData.HasBeenRead(ReportId)) GameSounds.Play(ReportData.IsPositiveReport(ReportId) ? GameSound.ReportWon : GameSound.ReportLost);
        m_moreInfo.Close();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The callbacks read `ReportId` at the time of the click, so setting them once is enough
        // for all later reports.
        m_viewLossesButton.SetClickCallback(_ => m_moreInfo.Toggle(ReportId, UiReportMoreInfo.Mode.Participants));
        m_moreInfoButton.SetClickCallback(_ => m_moreInfo.Toggle(ReportId, UiReportMoreInfo.Mode.MoreInfo));
        m_modifierButton.SetClickCallback(_ => m_moreInfo.Toggle(ReportId, UiReportMoreInfo.Mode.Modifiers));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The position survives only when the player is going back. A missing `DialogManager`
        // counts as a fresh opening.
        if (DialogManager?.GoingBack != true) m_left = (-1, 1);
        m_moreInfo.Close();
    }

    /// <summary>Forgets the report, so that it is built again when it is reopened.</summary>
    protected override void OnDisabled()
    {
        // This has to come first, while the modules are still in place and `ReportId` still names
        // the report; further down it becomes -1.
        m_left = (ReportId, m_scrollerResetter.m_target.VerticalPosition);
        m_modules.RemoveAllModules();
        m_moreInfo.Close();
        Show(null);
        ShowButtons(hasMoreInfo: false, hasLosses: false);
        ReportId = -1;
        base.OnDisabled();
    }

    /// <summary>
    /// A type that no arm names and that is not about guardians gives null, and `Show` then hides
    /// all overviews.
    /// </summary>
    UiReportOverview? GetOverview(UiMailType type) => type switch
    {
        UiMailType.BattleReport => m_overviewBattle,
        UiMailType.RallyCancelReport => m_overviewRallyCancelled,
        UiMailType.FarmingReport or UiMailType.TradeReport => m_overviewFarming,
        UiMailType.SpyReport or UiMailType.DetectedSpyReport => m_overviewSpy,
        UiMailType.MonsterReport or UiMailType.MonsterFirstKillReport => m_overviewMonster,
        UiMailType.RewardReport => m_overviewReward,
        UiMailType.AllianceBuildingReport => m_overviewAllianceBuilding,
        _ => IsGuardianReport(type) ? m_overviewGuardian : null,
    };

    void Show(UiReportOverview? shown)
    {
        // The overview gets its report before it is switched on, so it does not become active with
        // an old id. For null nothing is assigned.
        shown?.ReportId = ReportId;
        foreach (var overview in Overviews) overview.SceneObject.SetActive(overview == shown);
    }

    void UpdateMoreInfoButtons() => ShowButtons(
        hasMoreInfo: Type == UiMailType.BattleReport && ReportData.HasSurvivors(ReportId),
        hasLosses: Type == UiMailType.AllianceBuildingReport && ReportData.HasLosses(ReportId));

    void ShowButtons(bool hasMoreInfo, bool hasLosses)
    {
        m_moreInfoButton.SceneObject.SetActive(hasMoreInfo);
        m_modifierButton.SceneObject.SetActive(hasMoreInfo);
        m_viewLossesButton.SceneObject.SetActive(hasLosses);
    }
}
