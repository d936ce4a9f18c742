/*
 * Places the events floater among the floaters of the HUD and gives it a scale animation.
 */
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Adds the floater for running events.</summary>
sealed class EventFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 20;

    public void AddTo(SceneObject parent)
    {
        var floater = parent.Floater<UiEventFloater>("action/m_affairsEvents", "Events");
        floater.m_showWhenDialogOpen = false;
        // The animation starts disabled, and the floater keeps the reference through which it can
        // be enabled.
        floater.m_scaleAnim = floater.Add<UiScaleAnim>(a => (a.m_strength, a.Enabled) = (new(0.05f), false));
    }
}
