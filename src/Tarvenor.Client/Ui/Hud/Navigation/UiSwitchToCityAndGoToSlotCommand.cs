using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// Leads home and then to a building place.
public sealed class UiSwitchToCityAndGoToSlotCommand() : UiSwitchToSceneAndDoSthCommand(GameConfig.SCENE_ORBIT)
{
    [Inject] public int SlotId { get; set; }
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }

    protected override void OnSwitchedToScene() => GoToSlotSignal.Dispatch(SlotId, Action);
}
