using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// What the questions about items have in common: the item at their head, and the buttons at their foot.
static class ItemHead
{
    const float PICTURE = 120;

    public static UiItemSlot Build(SceneObject content)
    {
        var head = content.Line(24, name: "Item").Sized(height: PICTURE);
        var icon = head.Icon("item/icon_missing", PICTURE);
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Subtitle, name: "Name");
        var description = texts.Text(" ", Theme.Small, name: "Description");
        var count = texts.Text(" ", Theme.Value, name: "Count");
        return head.Add<UiItemSlot>(s => (s.m_icon, s.m_name, s.m_description, s.m_itemCount, s.m_countFormat) = (icon, name, description, count, "× {0}"));
    }

    /// It flashes when somebody taps beside the question.
    public static UiButton FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        look.SceneObject.Share();
        look.SceneObject.CanFlash();
        return look.Add<UiButton>(b => b.m_isSubmitButton = kind != ButtonKind.DarkBlue);
    }
}
