using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>Builds the buttons that open the gear filters.</summary>
static class GearFilterParts
{
    static readonly UiStyleSelector.Styles s_styles = new(new UiTextStyle { Color = Theme.Sand100 }, new UiTextStyle { Color = Theme.Gold400 });

    /// <summary>A button whose caption is the current option.</summary>
    public static UiButton FilterButton(this SceneObject parent, string name, out Text option)
    {
        var row = parent.Row<Button>(Theme.Row56, name).SceneObject;
        row.Box("Side").Sized(0, 0);
        option = row.Text("", Theme.Value, name: "Option");
        option.SceneObject.Flexible();
        row.Sign(Sign.Filter, Theme.Gold400, Theme.SmallSign);
        return row.Add<UiButton>();
    }

    /// <summary>Highlights the text while its filter is set.</summary>
    public static UiStyleSelector FilterStyle(this Text option) => option.Add<UiStyleSelector>(style =>
    {
        style.m_target = option.Skin();
        style.m_styles = s_styles;
    });
}
