using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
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
        // beside the band: where it has the whole width, nobody sees it
        var edge = band.Box("Edge").Free();
        edge.Rect!.Hang(Vector2.Zero, new(0, 1), new(1, 0.5f), Vector2.Zero, new(2, 0));
        edge.Plate(Looks.Plain(Theme.Gold700));
        var first = ActionButton(band.Line(0, align: Align.MiddleCenter, name: "Actions"));
        var actions = bar.Add<UiActionBar>(b => (b.m_actionButton, b.m_band) = (first, band.Add<ActionBand>()));
        return bar.Add<UiBottomBar>(b => b.m_actionBar = actions);
    }

    /// One button of a row. The row makes the others from it.
    public static UiActionButton ActionButton(SceneObject row, float width = 176)
    {
        var look = row.Action<Button>("action/m_map", "", width);
        var button = look.Add<UiButton>();
        var beat = look.Badge.SceneObject.CanFlash();
        return look.Add<UiActionButton>(a => (a.m_look, a.m_button, a.m_beat) = (look, button, beat));
    }
}
