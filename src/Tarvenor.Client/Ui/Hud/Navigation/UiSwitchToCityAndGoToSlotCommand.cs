using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Switches to the city and opens a building slot.</summary>
public sealed class UiSwitchToCityAndGoToSlotCommand : UiSwitchToCityAndDoSthCommand
{
    [Inject] public int SlotId { get; set; }
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }

    protected override void OnSwitchedToCity() => GoToSlotSignal.Dispatch(SlotId, Action);
}
