/*
 * Builds a table whose header and level rows both come from Cells, which keeps their columns
 * aligned. The header lies outside the scroll area and stays in place while the levels move. The
 * single row built here goes to the list as its entry, and the dialog component receives the list,
 * the header cells, the title and the description.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the table of a building's levels.</summary>
[SceneBuilder("Dialog.BuildingModifierList")]
sealed class BuildingModifierListScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        const int lines = 3;
        var panel = screen.SidePanel("");
        panel.Panel.Flexible(height: 1);
        panel.Content.Flexible(height: 1);
        var description = panel.Content.Lines("", Theme.Quiet, lines, name: "Description");
        var heads = Cells(panel.Content.Line(Theme.Tight, new(Theme.Tight, Theme.Gap, 0, 0), name: "Headlines"), isHead: true);
        var scroll = panel.Content.List(Theme.Tight);
        var rows = scroll.Content!.SceneObject;
        var row = rows.Row(Theme.Row56, "Level");
        var cells = Cells(row.SceneObject, isHead: false);
        // The boost style is tied to the text of the main effect only; the other columns keep
        // their plain look.
        var boost = row.Add<UiBoostStyleBehaviour>(b => b.m_valueSkin = cells.m_effect1.Skin());
        var entry = row.Add<UiBuildingModifierListEntry>(e =>
        {
            e.m_currentLevelSelection = row;
            e.m_cells = cells;
            e.m_effect1BoostStyleBehaviour = boost;
        });
        var list = rows.Add<UiBuildingModifierList>(l =>
        {
            l.m_entry = entry;
            l.m_parentScrollRect = scroll;
        });
        screen.Add<UiBuildingModifierListDialog>(d =>
        {
            d.m_dialog = dialog;
            d.m_headline = panel.Title;
            d.m_description = description;
            d.m_heads = heads;
            d.m_list = list;
        });
    }

    /// <summary>
    /// Header cells use the label style and values use larger or plainer ones, but the order and
    /// the widths must be the same for both, or the columns would drift apart.
    /// </summary>
    static LevelCells Cells(SceneObject line, bool isHead)
    {
        TextKind first = isHead ? Theme.Label : Theme.Value, others = isHead ? Theme.Label : Theme.Body;
        const float level = 80, wide = 2;
        const int lines = 2;
        var number = line.Text("", first, Align.MiddleCenter, "Level");
        // The level column has a fixed width, and the remaining columns divide what is left.
        number.SceneObject.Sized(width: level);
        var main = Cell("Main effect");
        var second = line.Lines("", isHead ? Theme.Label : Theme.Small.In(Theme.Sand100), lines, Align.MiddleRight, "Second effect");      // may hold words
        // Assigned after Share, so that this wider weight is the one that remains.
        second.SceneObject.Share().Get<LayoutElement>()!.FlexibleWidth = wide;
        // Each call adds a cell to the line, so the order of the calls is the order of the
        // columns.
        var (production, power) = (Cell("Production"), Cell("Power"));
        return line.Add<LevelCells>(c =>
        {
            c.m_level = number;
            c.m_effect1 = main;
            c.m_effect2 = second;
            c.m_production = production;
            c.m_power = power;
        });

        Text Cell(string name)
        {
            // Headlines may take two lines, while values stay on one.
            var cell = isHead ? line.Lines("", others, lines, Align.MiddleRight, name) : line.Text("", others, Align.MiddleRight, name);
            cell.SceneObject.Share();
            return cell;
        }
    }
}
