using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>Shows the chosen page of the affairs dialog. Each page refreshes itself.</summary>
public sealed class UiAffairsScreen : UiServerDrivenView
{
    /// <summary>In the order of the bottom bar. The first page opens if none was chosen.</summary>
    static readonly (AffairsSubscreen Page, UiActionButtonType Button)[] s_pages =
    [
        (AffairsSubscreen.Events, UiActionButtonType.AffairsEvents),
        (AffairsSubscreen.Missions, UiActionButtonType.AffairsMissions),
        (AffairsSubscreen.DailyRewards, UiActionButtonType.AffairsDailyRewards),
    ];

    /// <summary>The page that was shown when the dialog was closed last. It opens again until all dialogs are closed.</summary>
    AffairsSubscreen m_lastOpenDialog;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteBottomBarActionSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public SceneObject? m_missions, m_events, m_dailyRewards;

    public void OpenSubscreen(AffairsSubscreen page)
    {
        SelectionModel.SelectedAffairsSubscreen = page;
        // The others are hidden first, so that the new page has the last word on the bars.
        foreach (var (other, _) in s_pages)
            if (other != page) PageOf(other)?.SetActive(false);
        PageOf(page)?.SetActive(true);
    }

    public void ResetLastSelectedDialog() => m_lastOpenDialog = AffairsSubscreen.None;

    public void SetActionButtons(UiDialog dialog) => dialog.SetActionButtons([.. s_pages.Where(entry => IsOffered(entry.Page)).Select(entry => entry.Button)]);

    public override void PostConstruct()
    {
        m_dialog.GetCurrentPage = () => new AffairsContext(SelectionModel.SelectedAffairsSubscreen);
        base.PostConstruct();
        AllDialogsClosedSignal.AddListener(ResetLastSelectedDialog);
    }

    protected override void PreDestruct()
    {
        AllDialogsClosedSignal.RemoveListener(ResetLastSelectedDialog);
        base.PreDestruct();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SetActionButtons(m_dialog);
        OpenAppropriateSubscreen();
        ExecuteBottomBarActionSignal.AddListener(ExecuteAction);
    }

    /// <summary>The page itself stays visible while the dialog fades out.</summary>
    protected override void RemoveListeners()
    {
        ExecuteBottomBarActionSignal.RemoveListener(ExecuteAction);
        m_lastOpenDialog = SelectionModel.SelectedAffairsSubscreen;
        SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.None;
        base.RemoveListeners();
    }

    void OpenAppropriateSubscreen()
    {
        var page = (LocalContext as AffairsContext)?.Page ?? m_lastOpenDialog;
        OpenSubscreen(IsOffered(page) ? page : Array.Find(s_pages, entry => IsOffered(entry.Page)).Page);
    }

    void ExecuteAction(UiActionButtonType action)
    {
        if (Array.Find(s_pages, entry => entry.Button == action) is { Page: not AffairsSubscreen.None } found) OpenSubscreen(found.Page);
    }

    bool IsOffered(AffairsSubscreen page) =>
        PageOf(page) != null && (page != AffairsSubscreen.DailyRewards || Data.FeatureFlagDataProvider.DailyRewardsSupported());

    SceneObject? PageOf(AffairsSubscreen page) => page switch
    {
        AffairsSubscreen.Missions => m_missions,
        AffairsSubscreen.Events => m_events,
        AffairsSubscreen.DailyRewards => m_dailyRewards,
        _ => null,
    };
}
