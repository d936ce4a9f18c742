/*
 * Checks the visitor at each change and every second, and keeps at most one current ship. A new id
 * sends the old ship off, which then destroys itself at the end of its departure.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Visitors;

/// <summary>Creates a ship in time for each visitor, and lets it leave when the chest has been claimed.</summary>
public sealed class UiMysteryChestShipController : UiServerDrivenView
{
    VisitorShip? m_ship;
    long m_visitorId;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var visitor = Data.VisitorDataProvider;
        if (visitor.GetVisitorId() != m_visitorId)
        {
            m_visitorId = visitor.GetVisitorId();
            m_ship?.Leave();
            m_ship = null;
        }
        // The approach lasts 20 s, so with 35 s remaining nothing is built until a later update
        // finds 20 or less. Id 0 gets no ship.
        if (m_ship != null || m_visitorId == 0 || visitor.GetRemainingTime() > VisitorShip.GetRequiredTimeForArrival()) return;
        m_ship = ShipVoyage.BuildShip(SceneObject);
        m_ship.Arrive(visitor.GetRemainingTime());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.VisitorChanged | UiLogicEventType.OneSecondUpdate);
    }
}
