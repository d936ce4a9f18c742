using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Switches to the world map and opens the watchtower's list of targets.</summary>
public sealed class UiSwitchToWorldmapAndInitiateHuntCommand : UiSwitchToWorldmapAndDoSthCommand
{
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }

    protected override void OnSwitchedToWorldmap()
    {
        if (ApplicationModel.OnStrategicMap) EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: true));
        DialogType.Watchtower.OpenDialog(closeOthers: true);
    }
}
