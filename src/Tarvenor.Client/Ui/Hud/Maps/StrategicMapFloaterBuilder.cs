/*
 * Adds a UiStrategicMapFloater to the floaters and sets its flags; the caption given here is
 * replaced by a localized one when it is enabled on the map.
 */
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Adds the button that opens the strategic map.</summary>
sealed class StrategicMapFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 90;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.Floater<UiStrategicMapFloater>("action/m_map", "Overview");
        floater.m_activeInCity = false;
        floater.m_showWhenTeleportButtonVisible = true;
        floater.m_unselectPotentialSelectionOnWorldmap = true;
    }
}
