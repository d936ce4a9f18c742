/*
 * Builds the panel of the menu in code: a grid layout, one tile with its separator, and the
 * UiMoreOptionsGrid that receives both. The tile is wired before the menu because the menu needs
 * it as its entry, and the layout is handed over so that the menu can read the number of columns
 * from it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Menus;

/// <summary>Builds the menu behind "More".</summary>
[SceneBuilder("Dialog.MoreOptions")]
sealed class MoreOptionsScene : DialogScene
{
    /// <summary>
    /// Sets cell width, tile width and column limit together: with 4, each cell takes a quarter of
    /// Theme.Column, and the horizontal spacing of 0 lets a row fill it exactly.
    /// </summary>
    const int COLUMNS = 4;
    const float LINE = 2;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var grid = screen.QuestionPanel(UiTextTools.Localize("base.title.MoreOptions")).Content.Box("Options");
        var layout = grid.Add<GridLayout>(layout =>
        {
            layout.Cell = new(Theme.Column / COLUMNS, Theme.BottomBar);
            layout.Spacing = new(0, Theme.Gap);
            layout.Constraint = GridConstraint.Columns;
            layout.ConstraintCount = COLUMNS;
        });
        var look = grid.Action<Button>("action/m_settings", "", Theme.Column / COLUMNS);
        look.Add<UiButton>();
        var separator = look.SceneObject.Box("Separator").Plate(Looks.Plain(Theme.Line.Faded(0.35f))).SceneObject;
        separator.Rect!.Hang(new(1, 0), Vector2.One, new(0.5f), Vector2.Zero, new(LINE, -2 * Theme.Gap));
        var entry = look.Add<UiMoreOptionsGridEntry>(tile =>
        {
            tile.m_look = look;
            tile.m_separator = separator;
        });
        grid.Add<UiMoreOptionsGrid>(menu =>
        {
            menu.m_entry = entry;
            menu.m_optionsDefinition = new();
            menu.m_gridLayout = layout;
        });
    }
}
