using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Boosts;

/// <summary>Adds the button that opens the list of boosts.</summary>
sealed class BoostsFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 30;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.TimeBoostsFloater();
        floater.m_activeOnWorldmap = false;
        floater.m_showWhenDialogOpen = false;
    }
}
