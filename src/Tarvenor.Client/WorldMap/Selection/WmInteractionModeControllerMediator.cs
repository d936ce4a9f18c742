/*
 * Listens to five signals between OnRegister and OnRemove and turns them into SetMode calls on the
 * view. Build mode comes in through WmInteractionModeChange alone; the other four signals lead to
 * SetDefaultMode. A request for Build therefore has to come after the dialogs have closed, because
 * their closing resets the mode.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Selection;

/// <summary>Switches the interaction mode on request. Entering the map or the overview, and every change of dialog bring back the default mode.</summary>
public sealed class WmInteractionModeControllerMediator : UiMediator<WmInteractionModeControllerMediator, WmInteractionModeController>
{
    [Inject] public WmInteractionModeChange WmInteractionModeChange { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        WmInteractionModeChange.AddListener(OnWmInteractionModeChanged);
        SceneSwitchedSignal.AddListener(OnSceneLoaded);
        AllDialogsClosedSignal.AddListener(SetDefaultMode);
        OpenedDialogChangedSignal.AddListener(OnOpenDialogChanged);
        EnableStrategicMapSignal.AddListener(OnStrategicMapSwitched);
    }

    public override void OnRemove()
    {
        WmInteractionModeChange.RemoveListener(OnWmInteractionModeChanged);
        SceneSwitchedSignal.RemoveListener(OnSceneLoaded);
        AllDialogsClosedSignal.RemoveListener(SetDefaultMode);
        OpenedDialogChangedSignal.RemoveListener(OnOpenDialogChanged);
        EnableStrategicMapSignal.RemoveListener(OnStrategicMapSwitched);
        base.OnRemove();
    }

    /// <summary>
    /// With a dialog open, a request for Build yields Default, so taps go on selecting instead of
    /// placing.
    /// </summary>
    void OnWmInteractionModeChanged(WmInteractionMode mode) =>
        View.SetMode(UiView.DialogManager is { HasOpenDialogs: true } ? WmInteractionMode.Default : mode);

    void OnSceneLoaded()
    {
        // Connects the pointer components to the scene picture before the default mode enables one
        // of them. Off the map, both steps are skipped.
        if (ApplicationModel.OnMap) View.Initialize();
        SetDefaultMode();
    }

    void OnOpenDialogChanged(DialogType dialog)
    {
        // A change to Invalid leaves the mode alone; the closing of all dialogs has a listener of
        // its own.
        if (dialog != DialogType.Invalid) SetDefaultMode();
    }

    void OnStrategicMapSwitched(WmMinimapEnableParams change) => SetDefaultMode();

    void SetDefaultMode()
    {
        if (ApplicationModel.OnMap) View.SetMode(WmInteractionMode.Default);
    }
}
