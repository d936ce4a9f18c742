using Tarvenor.Frame.Application;
using Tarvenor.Model.Teleports;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Teleports;

/// Base class for the teleport screens. It tells the map when teleport mode ends, and whether the city moves.
public abstract class UiTeleportDialogBase : UiServerDrivenView
{
    [Authored] public GameSound m_teleportSound = GameSound.Teleport;

    /// True once the map has been told that the city moves.
    protected bool m_confirmedTeleportation;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public MapDataDeactivateTeleportSignal DeactivateTeleportSignal { get; set; }
    [Inject] public TeleportOrders Orders { get; set; }

    protected abstract bool OnTeleportCanceled(UiButton button);

    /// Must come before the map learns of the move, which it then plays as a departure and an arrival.
    protected void ConfirmTeleportation()
    {
        m_confirmedTeleportation = true;
        DeactivateTeleportSignal.Dispatch(false);
    }

    /// Ends the departure that the map is waiting for.
    protected void RevokeTeleportation()
    {
        m_confirmedTeleportation = false;
        DeactivateTeleportSignal.Dispatch(true);
    }

    protected override void AddListeners() => m_confirmedTeleportation = false;

    protected override void RemoveListeners()
    {
        if (ApplicationModel.OnMap && !m_confirmedTeleportation) DeactivateTeleportSignal.Dispatch(true);
    }
}
