/*
 * Carries four scroll values through a scene switch: the base class calls OnSwitchedToCity at once
 * in the city, otherwise two frames after the switch, and not at all if another scene is shown
 * then.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Switches to the city and turns it to a building slot.</summary>
public sealed class UiSwitchToCityAndScrollToBuildingSlotCommand : UiSwitchToCityAndDoSthCommand
{
    [Inject] public int SlotId { get; set; }
    [Inject] public float CameraDeviation { get; set; }
    [Inject] public bool ShowIndicator { get; set; }
    [Inject] public UiScrollToSlotAction ScrollToSlotAction { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSlotSignal { get; set; }

    protected override void OnSwitchedToCity() => ScrollToBuildingSlotSignal.Dispatch(SlotId, CameraDeviation, ShowIndicator, ScrollToSlotAction);
}
