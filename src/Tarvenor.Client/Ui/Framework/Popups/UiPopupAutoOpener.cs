using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Framework.Popups;

/// <summary>Opens dialogs that bring news by themselves: one at a time, the most important first, and only when the player looks at nothing else.</summary>
public class UiPopupAutoOpener : IPostConstruct
{
    static readonly WaitEndOfFrame s_endOfFrame = new();

    /// <summary>By priority: there is room for one of each.</summary>
    readonly SortedDictionary<int, Data> m_pending = [];
    bool m_tutorialInactive = true, m_isChecking;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiTutorialActiveSignal TutorialActiveSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosedSignal { get; set; }
    [Inject] public AllUiJobsFinishedSignal AllUiJobsFinishedSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel MapTasks { get; set; }
    [Inject] public WmBuildModeModel BuildMode { get; set; }

    readonly record struct Data(DialogType Type, Action? ExecuteBefore, Func<bool>? IsConditionExpired, Action? Dropped);

    static DialogType OpenDialog => UiView.DialogManager?.GetCurrentDialogType() ?? DialogType.Invalid;

    /// <summary>True while the player looks at nothing but the city or the map, and moves no building.</summary>
    public bool CanOpen => m_tutorialInactive && !StateModel.HasUiJobsRunning() && !SelectionModel.IsValidSlot && !SelectionModel.IsInMoveMode
        && !ApplicationModel.OnStrategicMap && UiView.OverlayStack?.IsEmpty != false && UiView.DialogManager is { HasOpenDialogs: false };

    public void PostConstruct()
    {
        AllDialogsClosedSignal.AddListener(CheckOpenOverlay);
        AllUiJobsFinishedSignal.AddListener(CheckOpenOverlay);
        OverlayClosedSignal.AddListener(_ => CheckOpenOverlay());
        TutorialActiveSignal.AddListener(AllowPopups);
        EnableStrategicMapSignal.AddListener(OnStrategicMapSwitched);
    }

    /// <param name="executeBefore">Runs right before the dialog opens.</param>
    /// <param name="isConditionExpired">Asked when its turn has come: true if nobody wants it any more.</param>
    /// <param name="dropped">Runs if it will never open: it is open already, it has expired, or a newer one of the same priority took its place.</param>
    public virtual void Enqueue(DialogType type, Action? executeBefore = null, Func<bool>? isConditionExpired = null, Action? dropped = null)
    {
        if (type == OpenDialog)
        {
            dropped?.Invoke();
            return;
        }
        int priority = AutoPopupPriorities.Of(type);
        m_pending.TryGetValue(priority, out var replaced);
        m_pending[priority] = new(type, executeBefore, isConditionExpired, dropped);
        replaced.Dropped?.Invoke();
        CheckOpenOverlay();
    }

    void AllowPopups(bool allow)
    {
        m_tutorialInactive = allow;
        if (allow) CheckOpenOverlay();
    }

    void OnStrategicMapSwitched(WmMinimapEnableParams map)
    {
        if (!map.m_enable) CheckOpenOverlay();
    }

    void CheckOpenOverlay()
    {
        if (m_pending.Count == 0 || m_isChecking) return;
        m_isChecking = UiBehaviour.StartCoroutineInRoutineRunner(OpenNext()) != null;
    }

    /// <summary>At the end of a frame, when all who want something have told so. Not on the way to a place of the map, whose card would not open then,
    /// not on the way into the strategic map, which would take the top bar from the dialog,
    /// and not while the place of a building is chosen, which any dialog ends.</summary>
    IEnumerator OpenNext()
    {
        yield return s_endOfFrame;
        while (ApplicationModel.InSceneTransition || MapTasks.HasTask || BuildMode.IsActive || SelectionModel.IsInMoveMode
            || UiManager.IsCatchingClicks || UiView.DialogManager?.Initialized != true) yield return null;
        m_isChecking = false;
        while (CanOpen && m_pending.Count > 0)
        {
            var (priority, next) = m_pending.Last();
            m_pending.Remove(priority);
            if (next.IsConditionExpired?.Invoke() == true)
            {
                next.Dropped?.Invoke();
                continue;
            }
            next.ExecuteBefore?.Invoke();
            UiView.DialogManager!.OpenByType(next.Type, closeOthers: true, overrideAddToHistory: false);
        }
    }
}
