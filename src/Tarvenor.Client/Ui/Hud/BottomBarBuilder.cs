using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud;

/// Builds the bar below the game.
static class BottomBarBuilder
{
    public static UiBottomBar Build(SceneObject screen)
    {
        var bar = screen.Box("Bottom");
        var band = bar.BottomBar();
        var first = ActionButton(band.Line(0, align: Align.MiddleCenter, name: "Actions"));
        var actions = bar.Add<UiActionBar>(b => (b.m_actionButton, b.m_band) = (first, band));
        return bar.Add<UiBottomBar>(b => b.m_actionBar = actions);
    }

    /// One button of a row. The row makes the others from it.
    public static UiActionButton ActionButton(SceneObject row, float width = 176)
    {
        var look = row.Action<Button>("action/m_map", "", width);
        var button = look.Add<UiButton>();
        return look.Add<UiActionButton>(a => (a.m_look, a.m_button) = (look, button));
    }
}
