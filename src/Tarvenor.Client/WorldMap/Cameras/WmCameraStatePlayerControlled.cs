/*
 * Connects the player's mover with the selection in both directions: its zoom event dispatches the
 * unselect signal, and the selected signal halts it. Initialize supplies the signals, and
 * StopListening ends the listening when the state machine is destroyed.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The player drags and zooms. Zooming ends the selection, and a selection ends the glide.</summary>
public sealed class WmCameraStatePlayerControlled : WmCameraStateTouchBase<WmMoveCamera>
{
    WmEntitySelectedSignal? m_entitySelectedSignal;
    WmUnselectSelectedEntityAndCloseAllDialogsSignal? m_unselectSelectedEntityAndCloseAllDialogsSignal;

    /// <summary>
    /// Subscribed once, as the mover lives as long as the state. CloseAllDialogs reads the signal
    /// only when a zoom happens, so it may still be null here.
    /// </summary>
    public WmCameraStatePlayerControlled() => m_moveCamera.OnZooming += CloseAllDialogs;

    public void Initialize(IWmCameraControllerExtended controller, WmEntitySelectedSignal? entitySelected,
        WmUnselectSelectedEntityAndCloseAllDialogsSignal? unselect)
    {
        Initialize(controller);
        m_unselectSelectedEntityAndCloseAllDialogsSignal = unselect;
        m_entitySelectedSignal = entitySelected;
        entitySelected?.AddListener(OnEntitySelected);
    }

    public void StopListening() => m_entitySelectedSignal?.RemoveListener(OnEntitySelected);

    void CloseAllDialogs() => m_unselectSelectedEntityAndCloseAllDialogsSignal?.Dispatch();
    void OnEntitySelected(int x, int y) => m_moveCamera.Halt();
}
