/*
 * Assembles scene controls and wires them to the components that drive them: an item header with
 * picture, name, description and count, and buttons for the foot of a window or for a price in
 * ankhs. Each method creates the visible parts first and then fills the component's fields in the
 * callback given to Add. InstantButton builds on PriceButton and picks up the UiButton that
 * PriceButton has added. Names, counts and prices start as placeholders, for the caller to
 * replace.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the controls that the item screens share.</summary>
static class ItemHead
{
    const float PICTURE = 120;

    public static UiItemSlot Build(SceneObject content)
    {
        const int lines = 2;
        var head = content.Line(24, name: "Item").Sized(height: PICTURE);
        var icon = head.GameIcon(PICTURE);
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Subtitle, name: "Name");
        var description = texts.Lines(" ", Theme.Small, lines, name: "Description");
        var count = texts.Text(" ", Theme.Value, name: "Count");
        return head.Add<UiItemSlot>(s =>
        {
            s.m_icon = icon;
            s.m_name = name;
            s.m_description = description;
            s.m_itemCount = count;
            // The count takes the place of {0}, so 12 reads "× 12".
            s.m_countFormat = "× {0}";
        });
    }

    /// <summary>A button that can flash after a click beside the window.</summary>
    public static UiButton FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var look = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        look.SceneObject.Share();
        look.SceneObject.CanFlash();
        // DarkBlue is the one kind that does not submit; a new kind would submit unless it is
        // excluded here too.
        return look.Add<UiButton>(b => b.m_isSubmitButton = kind != ButtonKind.DarkBlue);
    }

    /// <summary>A button with a price in ankhs. An empty caption is hidden.</summary>
    public static UiInstantButton InstantButton(SceneObject parent, string caption, float height = Theme.Button)
    {
        var look = PriceButton(parent, caption, height);
        // PriceButton has already added this component to the same part, which is what the !
        // relies on.
        var button = look.Get<UiButton>()!;
        return look.Add<UiInstantButton>(b =>
        {
            b.m_button = button;
            b.m_look = look;
        });
    }

    public static ButtonPart PriceButton(SceneObject parent, string caption, float height = Theme.Button)
    {
        var look = parent.Button(ButtonKind.Instant, caption, price: "0", height: height, glyph: "resource/m_ankh");
        look.SceneObject.Name = "Buy";
        look.Caption!.SceneObject.SetActive(caption != "");
        look.Add<UiButton>(b => b.m_isSubmitButton = true);
        return look;
    }
}
