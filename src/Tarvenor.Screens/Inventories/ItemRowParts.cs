using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the rows of item lists.</summary>
static class ItemRowParts
{
    public const float BUTTON = 172;
    const float PICTURE = 72, SMALLEST_CONTENTS = 16;

    /// <summary>An item with its amount, and a button that uses it or, if the player has none, buys it.</summary>
    public static T ItemRow<T>(this SceneObject list) where T : UiInventoryItemEntry, new()
    {
        var row = list.Row<Button>(name: "Item").SceneObject;
        var entry = row.Add<UiButton>();
        var icon = row.GameIcon(PICTURE);
        var texts = row.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Heading, name: "Name");
        var description = texts.Lines(" ", Theme.Small, name: "Description");
        var count = row.Text("", Theme.Value, Align.MiddleRight, "Count");
        count.Get<LayoutElement>()!.MinWidth = -1;
        var use = row.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.ui.use_item_btn"));
        use.SceneObject.Sized(width: BUTTON).Name = "Use";
        var useButton = use.Add<UiButton>(b => b.m_isSubmitButton = true);
        var buy = ItemHead.InstantButton(row, "");
        buy.SceneObject.Sized(width: BUTTON);
        var slot = row.Add<UiItemSlot>(s =>
        {
            s.m_icon = icon;
            s.m_name = name;
            s.m_description = description;
            s.m_itemCount = count;
            s.m_countFormat = "× {0}";
            s.m_resourceAmount = icon.Contents();
        });
        return row.Add<T>(e =>
        {
            e.m_icon = slot;
            e.m_btEntry = entry;
            e.m_btUse = useButton;
            e.m_btUseLook = use;
            e.m_btInstant = buy;
        });
    }

    /// <summary>How much one item gives, across the lower edge of its picture, or across the upper one.
    /// "15min" is shrunk to the width of a small picture.</summary>
    public static Text Contents(this UiIcon icon, bool above = false)
    {
        float edge = above ? 1 : 0;
        var amount = icon.SceneObject.Text("", Theme.Strong, Align.MiddleRight, "Contents");
        amount.SceneObject.Rect!.Hang(new(0, edge), new(1, edge), new(1, edge), new(4, above ? 2 : -2), new(8, Theme.Strong.Line));
        (amount.BestFit, amount.MinSize) = (true, SMALLEST_CONTENTS);
        (amount.Outline, amount.OutlineColor) = (2.5f, Theme.Night900);
        return amount;
    }
}
