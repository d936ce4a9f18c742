/*
 * Lays out a full panel with a scrolling table of levels on the left and the power's column on the
 * right. `Fill` builds the head, then a single row as the entry, and gives both to a
 * `UiDivinePowerModifierList`, which becomes the `m_list` of the column's view. Head and row get
 * their texts from `Cell` with the same widths, so their columns line up.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Builds the table of all levels of a power, with the power's column beside it.</summary>
[SceneBuilder("Dialog.DivinePower")]
sealed class DivinePowerScene : FullScreenScene
{
    const float LEVEL = 88, NUMBER = 144;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Sphinx);
        var table = panel.Column(Theme.Tight, name: "Levels").Flexible();
        var head = table.Line(padding: new(Theme.Tight, Theme.Gap, 0, 0), name: "Head");
        Cell(head, Theme.Small, LEVEL, Align.MiddleCenter).Value = UiTextTools.Localize("base.label.level");
        // This cell has no width and takes what the three fixed ones leave: the free width less 88
        // + 144 + 144 and the spacing.
        var modifier = Cell(head, Theme.Small, align: Align.MiddleLeft).Add<UiModifierValue>(value => value.m_dataType = UiModifierValue.DataType.Name);
        Cell(head, Theme.Small, NUMBER).Value = UiTextTools.Localize("base.label.power");
        Cell(head, Theme.Small, NUMBER).Value = UiTextTools.Localize("base.label.duration");

        var rows = table.Scroll(Theme.Tight);
        var entry = Level(rows);
        // The tools line is discarded because this screen adds no button beside the power's name.
        panel.PowerColumn(dialog, out _).m_list = rows.Add<UiDivinePowerModifierList>(list =>
        {
            list.m_entry = entry;
            list.m_modifierName = modifier;
        });
    }

    /// <summary>
    /// Cells must be created in the order of the head: level, modifier value, power, duration.
    /// </summary>
    static UiDivinePowerModifierLevel Level(SceneObject rows)
    {
        var row = rows.Row(Theme.Row72, "Level");
        return row.Add<UiDivinePowerModifierLevel>(level =>
        {
            level.m_row = row;
            level.m_level = Cell(row.SceneObject, Theme.Heading, LEVEL, Align.MiddleCenter);
            level.m_value = Cell(row.SceneObject, Theme.Value, align: Align.MiddleLeft);
            level.m_power = Cell(row.SceneObject, Theme.Value, NUMBER);
            level.m_duration = Cell(row.SceneObject, Theme.Body, NUMBER);
        });
    }

    /// <summary>Preferred width; 0 lets the cell take the free width.</summary>
    static Text Cell(SceneObject line, TextKind kind, float width = 0, Align align = Align.MiddleRight)
    {
        var text = line.Text("", kind, align, "Cell");
        if (width > 0) text.SceneObject.Sized(width: width);
        else text.SceneObject.Flexible();
        return text;
    }
}
