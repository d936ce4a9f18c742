/*
 * Offers one of three actions for a running task and carries it out on a click.
 * `SetInventoryContext` names the task and `SetTargetTime` its end, in this order, since only the
 * latter asks for a redraw. `State` is derived from these, the server time and the data providers
 * whenever it is read; `UpdateContent` turns it into colours and captions, and `OnClick` into a
 * signal. Before using an item or opening the inventory, `NameTheWork` writes the task into the
 * shared `SelectionModel`.
 */
using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Widgets.Pictures.UiImageBySpeedUpState;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Speeds up a task in the cheapest way: for free in its last minutes, else with the help of the alliance, else with items.</summary>
public sealed class UiSpeedUpButton : UiServerDrivenView
{
    /// <summary>Tasks with less time left, in seconds, ignore the button.</summary>
    const int SHORTEST = 2;

    /// <summary>
    /// Needs an entry for each value that `State` can return, because the lookups throw on a
    /// missing key.
    /// </summary>
    static readonly Dictionary<SpeedUpState, (ButtonKind Kind, string Caption, UiGenericProgressBar.Color Bar, GameSound Sound)> s_looks = new()
    {
        [SpeedUpState.CanInstantFinish] = (ButtonKind.Green, "base.label.finish_free", UiGenericProgressBar.Color.CanInstantFinish, GameSound.FreeFinish),
        [SpeedUpState.CanRequestHelp] = (ButtonKind.LightBlue, "base.label.get_help", UiGenericProgressBar.Color.CanRequestHelp, GameSound.AskForHelp),
        [SpeedUpState.CanBuySpeedUp] = (ButtonKind.Yellow, "base.label.speed_up", UiGenericProgressBar.Color.CanBuySpeedUp, GameSound.Open),
    };

    /// <summary>
    /// Zero or less means that the task has no building slot; see `NameTheWork`.
    /// </summary>
    int m_buildingSlotId;
    string m_divinePowerId = "";
    UiTroopId m_troopId = UiTroopId.INVALID;
    long m_targetTime;
    UiButton.CbClick? m_clickCallback;

    [Inject] public UiUseItemSignal UseItemSignal { get; set; }
    [Inject] public UiRequestHelpSignal RequestHelpSignal { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;
    /// <summary>Optional displays of what a click would do.</summary>
    [Authored] public UiImageBySpeedUpState? m_linkedImage;
    [Authored] public UiGenericProgressBar? m_linkedProgressBar;
    /// <summary>Sparkles while the city guardian extends the time that is free.</summary>
    [Authored] public UiBoostedButton? m_boostedButton;
    [Authored] public ParticleSystem[] m_clickEffectsFreeFinish = [];

    /// <summary>The kind of task.</summary>
    public UiInventoryContext InventoryContext { get; set; } = UiInventoryContext.Invalid;

    /// <summary>
    /// Seconds until the end, negative once the end has passed.
    /// </summary>
    long Rest => m_targetTime - Data.ServerTimeModel.CurrentTime;
    /// <summary>
    /// The order is the priority. If 300 seconds are free, a task with 240 left is finished for
    /// free even if help could be requested; with 301 left, help comes first and items last.
    /// </summary>
    SpeedUpState State => IsFree ? SpeedUpState.CanInstantFinish : CanRequestHelp ? SpeedUpState.CanRequestHelp : SpeedUpState.CanBuySpeedUp;
    /// <summary>
    /// The limit itself still counts as free: 300 seconds left with 300 free.
    /// </summary>
    bool IsFree => Data.ItemsDataProvider.CanUseFreeSpeedup(InventoryContext) && Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() >= Rest;

    /// <summary>
    /// Other kinds of task cannot ask for help and go straight from items to free.
    /// </summary>
    bool CanRequestHelp => InventoryContext switch
    {
        UiInventoryContext.SpeedUpBuilding => Data.HelpRequestsDataProvider.CanRequestBuildingHelp(m_buildingSlotId),
        UiInventoryContext.SpeedUpTrain => Data.HelpRequestsDataProvider.CanRequestTroopCreationHelp(),
        UiInventoryContext.SpeedUpHeal => Data.HelpRequestsDataProvider.CanRequestTroopHealingHelp(),
        UiInventoryContext.SpeedUpDivinePower => Data.HelpRequestsDataProvider.CanRequestDivinePowerHelp(m_divinePowerId),
        _ => false,
    };

    /// <summary>Sets the task. The display follows with the next `SetTargetTime`.</summary>
    public void SetInventoryContext(UiInventoryContext context, int buildingSlotId = 0, string divinePowerId = "", UiTroopId troopId = UiTroopId.INVALID)
    {
        // All four values are replaced together. An argument that is left out falls back to its
        // default, so no slot, power or troop of an earlier task stays behind.
        InventoryContext = context;
        m_buildingSlotId = buildingSlotId;
        m_divinePowerId = divinePowerId;
        m_troopId = troopId;
    }

    /// <summary>Sets the server time at which the task ends.</summary>
    public void SetTargetTime(long targetTime)
    {
        m_targetTime = targetTime;
        NotifyDirty();
    }

    /// <summary>Called before the click has any effect. Its result is ignored.</summary>
    public void AddClickCallback(UiButton.CbClick callback) => m_clickCallback += callback;
    public void RemoveClickCallback(UiButton.CbClick callback) => m_clickCallback -= callback;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var state = State;
        var look = s_looks[state];
        m_look.Kind = look.Kind;
        // Set again at each update because the key depends on the context and slot, which change
        // when the button is given another task.
        m_button.SetOrder(ItemOrders.KeyOfFreeFinish(InventoryContext, m_buildingSlotId));
        m_look.Caption!.Value = UiTextTools.Localize(look.Caption);
        m_linkedImage?.State = state;
        m_linkedProgressBar?.SetColor(look.Bar);
        // `Invalid` is passed in the other states, so that the boost is shown only for a free
        // finish.
        m_boostedButton?.SetTargetType(state == SpeedUpState.CanInstantFinish ? UiModifierTarget.FreeSpeedUpTime : UiModifierTarget.Invalid);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.m_isSubmitButton = true;
        m_button.SetClickCallback(OnClick);
        // The update each second is needed because time alone can move a task into the free range,
        // without any other event.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.HelpRequestsData);
    }

    bool OnClick(UiButton button)
    {
        // With 1 second left the click does nothing, not even the callbacks; with 2 it still
        // counts.
        if (Rest < SHORTEST) return true;
        m_clickCallback?.Invoke(button);
        // Read after the callbacks, which may have changed the task, and only once, so that sound
        // and action belong to the same state even if the time limit is crossed meanwhile.
        var state = State;
        m_button.m_clickPositive = s_looks[state].Sound;
        if (state == SpeedUpState.CanInstantFinish) FinishForFree();
        else if (state == SpeedUpState.CanRequestHelp) RequestHelpSignal.Dispatch(InventoryContext, m_buildingSlotId);
        else OpenInventory();
        return true;
    }

    void FinishForFree()
    {
        foreach (var effect in m_clickEffectsFreeFinish) effect.Play();
        NameTheWork();
        Data.StateModel.InventoryContext = InventoryContext;        // items are used on what the inventory is open for
        UseItemSignal.Dispatch(UiUseItemCommand.NOT_OWNED, Data.ItemsDataProvider.GetFreeSpeedUpId(), 0);
        // The context is set just for the dispatch. Afterwards it becomes `Invalid`, whatever it
        // was before.
        Data.StateModel.InventoryContext = UiInventoryContext.Invalid;
    }

    void OpenInventory()
    {
        // The selection must be in place before the signal goes out, as the signal carries only
        // the context and not the slot, power or troop.
        NameTheWork();
        OpenInventorySignal.Dispatch(InventoryContext, UiResourceType.Invalid, false, 0);
    }

    void NameTheWork()
    {
        if (InventoryContext == UiInventoryContext.SpeedUpDivinePower) SelectionModel.SelectedDivinePowerId = m_divinePowerId;
        // `ItemTargetId` is written here for a troop and again below for a building slot, so the
        // slot wins: with a troop and slot 7 it ends as "7".
        if (m_troopId != UiTroopId.INVALID) SelectionModel.ItemTargetId = m_troopId.ToString();
        // Without a slot the earlier `BuildingSlotId` in the selection is left as it is.
        if (m_buildingSlotId <= 0) return;
        SelectionModel.BuildingSlotId = m_buildingSlotId;
        SelectionModel.ItemTargetId = m_buildingSlotId.ToString(CultureInfo.InvariantCulture);
    }
}
