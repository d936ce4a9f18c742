/*
 * Builds a column with one row, a gem and a name, which serves as the template for a guardian's
 * roles. The row's colours come from a style selector that a switcher controls, and
 * GuardianPurposeComponent holds that switcher and the name. The set of colours is static, so
 * lists built here share it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the list of a guardian's roles.</summary>
static class PurposeParts
{
    /// <summary>Common guardians have no colour of their own.</summary>
    static readonly UiStyleSelector.Styles s_colours = new(
        new UiTextStyle { Color = Theme.Sand100 },
        Selected: new UiTextStyle { Color = Theme.Of(UiRarity.Epic) },
        Disabled: new UiTextStyle { Color = Theme.Of(UiRarity.Legendary) },
        Boosted: new UiTextStyle { Color = Theme.Turquoise400 });

    public static GuardianPurposeListComponent Purposes(this SceneObject parent)
    {
        const float gem = 16;
        var list = parent.Column(Theme.Tight, name: "Purposes");
        var line = list.Line(Theme.Tight, name: "Purpose");
        var sign = line.Sign(Sign.Gem, Theme.Gold400, gem);
        var name = line.Text("", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        // The gem is an additional target beside the name, so one change of style colours both and
        // they cannot differ.
        var colours = line.Add<UiStyleSelector>(selector =>
        {
            selector.m_target = name.Skin();
            selector.m_additionalTargets = [sign.Skin()];
            selector.m_styles = s_colours;
        });
        var switcher = line.Add<UiStyleSwitcher>(s => s.m_selectors = [colours]);
        var entry = line.Add<GuardianPurposeComponent>(purpose =>
        {
            purpose.m_name = name;
            purpose.m_styleSwitcher = switcher;
        });
        // The template is a child of the object that gets the list component.
        return list.Add<GuardianPurposeListComponent>(l => l.m_entryTemplate = entry);
    }
}
