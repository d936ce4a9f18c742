using Tarvenor.Frame.Application;
using Tarvenor.Model.Teleports;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>Base class for the teleport screens. It tells the map when teleport mode ends, and whether the city moves.</summary>
public abstract class UiTeleportDialogBase : UiServerDrivenView
{
    [Authored] public GameSound m_teleportSound = GameSound.Teleport;

    /// <summary>True once the map has been told that the city moves.</summary>
    protected bool m_confirmedTeleportation;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public MapDataDeactivateTeleportSignal DeactivateTeleportSignal { get; set; }
    [Inject] public TeleportOrders Orders { get; set; }

    protected abstract bool OnTeleportCanceled(UiButton button);

    /// <summary>Must come before the map learns of the move, which it then plays as a departure and an arrival.</summary>
    protected void ConfirmTeleportation()
    {
        m_confirmedTeleportation = true;
        DeactivateTeleportSignal.Dispatch(false);
    }

    /// <summary>Ends the departure that the map is waiting for.</summary>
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
