/*
 * Puts the chest button that VisitorParts builds among the HUD floaters, with its flags for the
 * world map and open dialogs turned off.
 */
namespace Tarvenor.Ui.Hud.Visitors;

/// <summary>Adds the button for the visitor's chest.</summary>
sealed class VisitorFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 20;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.VisitorChest();
        floater.m_activeOnWorldmap = false;
        floater.m_showWhenDialogOpen = false;
    }
}
