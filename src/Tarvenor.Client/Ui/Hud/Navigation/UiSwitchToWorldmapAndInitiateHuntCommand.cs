using Tarvenor.Core;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// Leads to the map and opens the watchtower, which knows where beasts are.
public sealed class UiSwitchToWorldmapAndInitiateHuntCommand : UiSwitchToWorldmapAndDoSthCommand
{
    protected override void OnSwitchedToWorldmap() => DialogType.Watchtower.OpenDialog(closeOthers: true);
}
