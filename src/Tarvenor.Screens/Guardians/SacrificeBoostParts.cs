/*
 * Builds a text for the case without boosts and, below it, a column with one row for a boost. The
 * row gets a UiSacrificeBoostEntry with its icon, texts, bar and button, and the returned list
 * holds both that entry and the text.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the list of boosts from sacrificed guardians.</summary>
static class SacrificeBoostParts
{
    public static UiSacrificeBoostsList SacrificeBoosts(this SceneObject column)
    {
        const float time = 240;
        // This text is a sibling of the rows and not a child, so the list can switch it separately
        // from them.
        var none = column.Text(UiTextTools.Localize("base.modifiers.no_sacrifice_boosts_available"), Theme.Quiet).SceneObject;
        var rows = column.Column(Theme.Tight, name: "Boosts");
        var row = rows.Row<Button>(Theme.Row72, "Boost").SceneObject;
        var icon = row.GameIcon(Theme.Row56, UiIcon.DataType.GuardianSkill);
        var (name, effect) = row.Pair(" ", " ");
        // The parent of the name is the box around both texts of the pair. Making it flexible
        // leaves value and bar at the right.
        name.Transform.Parent!.SceneObject.Flexible();
        var value = row.Text("", Theme.Value.In(Theme.Positive), Align.MiddleRight, "Value");
        // A negative minimum counts as not set, so a short value reserves no extra width.
        value.Get<LayoutElement>()!.MinWidth = -1;
        var bar = row.Bar(0, Theme.Positive);
        bar.SceneObject.Sized(width: time);
        var entry = row.Add<UiSacrificeBoostEntry>(e =>
        {
            e.m_icon = icon;
            e.m_modifierName = name;
            e.m_effect = effect;
            e.m_value = value;
            e.m_progress = bar.Add<UiModifiersProgress>(p => p.m_progressBar = bar);
            e.m_btToolTip = row.Add<UiButton>();
        });
        return rows.Add<UiSacrificeBoostsList>(list => (list.m_entry, list.m_infoTxtWrapper) = (entry, none));
    }
}
