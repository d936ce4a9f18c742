/*
 * Fills the rows of the task list and fits its visible height. Each update rebuilds the view
 * model's sorted list, limits it if the player has collapsed it, and refills the entries, which
 * then keep their own times current. Changes reach it as data events, as two signals, through the
 * more/less button, or from an entry that found itself outdated; the last three only mark the list
 * dirty and leave the work to UpdateContent.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>The task list beside the city. When collapsed, it shows only its first entries.</summary>
public sealed class UiTaskList : UiList
{
    /// <summary>
    /// Must cover the data that the view model and FitViewport read; IncomingReportsData is here
    /// because an incoming attack lowers the height. OneSecondUpdate is absent because the entries
    /// listen to it themselves.
    /// </summary>
    const UiLogicEventType EVENTS = CityResources | BuildingData | TroopData | GuardianGearData | CeremonyData | DivinePowersData | HelpRequestsData
        | GuardianData | ExtendedMarchData | MissionsData | ModifiersData | RallyData | TaskQueueData | NewFinishableTask | AllianceBuildingData
        | IncomingReportsData;

    [Inject] public SceneSwitchedSignal SceneSwitched { get; set; }
    [Inject] public TutorialStepActiveSignal TutorialStepActive { get; set; }
    [Inject] public UiTaskListViewModel ViewModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    /// <summary>
    /// Premium entries are not counted in this number; they stay visible in addition to it.
    /// </summary>
    [Authored] public int m_collapsedNonPremiumEntryCount = 2;
    [Authored] public UiButton m_moreLessButton;
    [Authored] public ButtonPart m_moreAmount;
    [Authored] public LayoutElement m_viewport;
    /// <summary>A longer list scrolls. The warning of an attack takes its row from this height, so that the list does not reach the chat.</summary>
    [Authored] public float m_viewportMaxHeight = 640;

    public bool Collapsed
    {
        get => TvPlayerPrefs.TaskListIsCollapsed;
        set
        {
            // Setting the present value again neither writes the preference nor causes a refill.
            if (value == Collapsed) return;
            TvPlayerPrefs.TaskListIsCollapsed = value;
            NotifyDirty();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // During a tutorial step the list is emptied. The view model is then left as it was, so
        // its old tasks must not be counted.
        bool isHidden = Ingame?.TutorialStepActive == true;
        if (!isHidden) ViewModel.ReInitialize();
        var tasks = ViewModel.TaskList;
        int count = isHidden ? 0 : tasks.Count, collapsed = ViewModel.GetPremiumTasksCount() + m_collapsedNonPremiumEntryCount;
        // With 7 tasks, 1 of them premium, and 2 others allowed, a collapsed list shows 3 and the
        // button says "+4". With 3 tasks or fewer the button is hidden.
        int shown = Collapsed ? Math.Min(count, collapsed) : count;
        m_moreLessButton.SceneObject.SetActive(collapsed < count);
        m_moreAmount.Caption!.Value = shown < count ? $"+{count - shown}" : "–";
        BeginRefill();
        for (int i = 0; i < shown; i++) ((UiTask)AddEntry()).Initialize(tasks[i]);
        EndRefill();
        // Comes after EndRefill because the height depends on the rows that are now in the list.
        FitViewport();
    }

    protected override void OnRectChanged() => FitViewport();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(EVENTS);
        m_moreLessButton.SetClickCallback(OnBtnMoreLess);
    }

    protected override void AddListeners()
    {
        SceneSwitched.AddListener(Refresh);
        TutorialStepActive.AddListener(OnTutorialStepActive);
    }

    protected override void RemoveListeners()
    {
        SceneSwitched.RemoveListener(Refresh);
        TutorialStepActive.RemoveListener(OnTutorialStepActive);
    }

    /// <summary>Shows the whole list, or as much of it as there is room for.</summary>
    void FitViewport()
    {
        const float warning = Theme.Row72 + Theme.Tight;
        float room = Data.IncomingReportsDataProvider.IsAttackIncoming(isTargeted: true) ? m_viewportMaxHeight - warning : m_viewportMaxHeight;
        m_viewport.PreferredHeight = Math.Min(SceneObject.Rect!.Size.Y, room);
    }

    void Refresh() => NotifyDirty();
    void OnTutorialStepActive(bool active) => NotifyDirty();

    bool OnBtnMoreLess(UiButton button)
    {
        Collapsed = !Collapsed;
        return true;
    }
}
