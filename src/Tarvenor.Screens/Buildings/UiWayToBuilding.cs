/*
 * Turns a click on its button into a GoToBuildingSignal that carries the building type set on this
 * component and the VisitBuilding action; the callback is registered when the view wakes.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>A button that leads to a kind of building.</summary>
public sealed class UiWayToBuilding : UiView
{
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public UiBuildingType m_building;

    protected override void OnWake()
    {
        base.OnWake();
        m_button.SetClickCallback(_ =>
        {
            GoToBuildingSignal.Dispatch(m_building, UiActionButtonType.VisitBuilding);
            return true;
        });
    }
}
