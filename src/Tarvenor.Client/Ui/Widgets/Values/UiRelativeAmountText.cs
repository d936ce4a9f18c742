/*
 * Fills two labels around a separator from a pair of numbers, formatting each as a resource
 * amount. `Build` creates the labels in code, after which `SetOwnedRequired` can be called as
 * often as the amounts change.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows an owned amount beside a required one, as "5/10".</summary>
public sealed class UiRelativeAmountText : Component
{
    [Authored] public Text m_owned, m_requried, m_separator;

    /// <summary>Marks the owned amount while it is short.</summary>
    [Authored] public bool m_colorize = true;

    /// <summary>
    /// Writes the text only; the color is decided in `SetOwnedRequired`.
    /// </summary>
    public string Owned { get => m_owned.Value; set => m_owned.Value = value; }
    public string Required { get => m_requried.Value; set => m_requried.Value = value; }

    public static UiRelativeAmountText Build(SceneObject parent, TextKind kind, bool colorize = true)
    {
        var line = parent.Line(0, name: "Amount");
        return line.Add<UiRelativeAmountText>(amount =>
        {
            amount.m_owned = line.Text("", kind, name: "Owned");
            amount.m_separator = line.Text(UiTextTools.Localize("base.ui.x_of_y_separator"), kind, name: "Separator");
            amount.m_requried = line.Text("", kind, name: "Required");
            amount.m_colorize = colorize;
        });
    }

    public void SetOwnedRequired(long owned, long required)
    {
        Owned = UiTextTools.FormatResourceValue(owned);
        Required = UiTextTools.FormatResourceValue(required);
        // Equal amounts count as enough: 5 of 10 is negative, 10 of 10 takes the color of the
        // required label, which also removes the mark left by an earlier call.
        if (m_colorize) m_owned.Color = owned < required ? Theme.Negative : m_requried.Color;
    }
}
