using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.Affairs;

/// The work that goes on, beside the city. Folded up, it shows only the first things.
public sealed class UiTaskList : UiList
{
    const UiLogicEventType EVENTS = UiLogicEventType.CityResources | UiLogicEventType.BuildingData | UiLogicEventType.MissionsData
        | UiLogicEventType.ModifiersData | UiLogicEventType.TaskQueueData | UiLogicEventType.NewFinishableTask;

    readonly List<CityTaskInformationStruct> m_tasks = [];

    [Inject] public SceneSwitchedSignal SceneSwitched { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    [Authored] public int m_collapsedNonPremiumEntryCount = 2;
    [Authored] public UiButton m_moreLessButton;
    [Authored] public ButtonPart m_moreAmount;

    public bool Collapsed
    {
        get => TvPlayerPrefs.TaskListIsCollapsed;
        set
        {
            if (value == Collapsed) return;
            TvPlayerPrefs.TaskListIsCollapsed = value;
            NotifyDirty();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_tasks.Clear();
        if (Ingame?.TutorialStepActive != true) Data.AffairCityDataProvider.AddActiveTasks(m_tasks);
        int collapsed = m_tasks.Count(task => task.m_isPremium) + m_collapsedNonPremiumEntryCount;
        int shown = Collapsed ? Math.Min(m_tasks.Count, collapsed) : m_tasks.Count;
        m_moreLessButton.SceneObject.SetActive(collapsed < m_tasks.Count);
        m_moreAmount.Caption!.Value = shown < m_tasks.Count ? $"+{m_tasks.Count - shown}" : "–";
        BeginRefill();
        for (int i = 0; i < shown; i++) ((UiTask)AddEntry()).Initialize(m_tasks[i]);
        EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(EVENTS);
        m_moreLessButton.SetClickCallback(OnBtnMoreLess);
    }

    protected override void AddListeners() => SceneSwitched.AddListener(Refresh);
    protected override void RemoveListeners() => SceneSwitched.RemoveListener(Refresh);

    void Refresh() => NotifyDirty();

    bool OnBtnMoreLess(UiButton button)
    {
        Collapsed = !Collapsed;
        return true;
    }
}
