using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Buildings;

/// What the panels of buildings have in common.
static class BuildingParts
{
    public static UiBuildingImprovementValues Improvements(SceneObject content)
    {
        var group = content.Column(0, name: "Improvements");
        group.Section(UiTextTools.Localize("base.label.improves"));
        group.Box("Gap").Sized(height: Theme.Tight);
        var row = group.Stat("", "", "symbol/power");
        return group.Add<UiBuildingImprovementValues>(v => v.m_row = row);
    }

    /// In the foot of a panel. It sends something, so it takes no second press before the answer.
    public static ButtonPart Button(SceneObject foot, string name, ButtonKind kind, string key, Sign? sign = null, string glyph = "", string? price = null, float height = Theme.FootButton)
    {
        var button = foot.Button(kind, UiTextTools.Localize(key), sign, price, height, glyph);
        button.SceneObject.Share();
        button.SceneObject.Name = name;
        button.Add<UiButton>(b => b.m_isSubmitButton = true);
        return button;
    }
}
