using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Adds the button that counts the marches and opens their list. While an attack comes, it counts down to it.</summary>
sealed class MarchesFloaterBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 5;

    public void AddTo(SceneObject parent) => parent.MarchesFloater().m_showWhenDialogOpen = false;
}
