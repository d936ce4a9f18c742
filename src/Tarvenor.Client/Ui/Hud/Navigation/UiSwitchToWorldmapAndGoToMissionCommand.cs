using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Switches to the world map and shows where a mission is done.</summary>
public sealed class UiSwitchToWorldmapAndGoToMissionCommand : UiSwitchToWorldmapAndDoSthCommand
{
    [Inject] public Resp.MissionData MissionData { get; set; }
    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }

    protected override void OnSwitchedToWorldmap() => GoToMissionSignal.Dispatch(MissionData, false);
}
