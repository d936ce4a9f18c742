/*
 * Builds the cost list and the bonus list of the crafting plan dialog. Each of the two public
 * methods adds a column, builds a single row in it and gives that row to the list component as the
 * template for its entries. The private methods build that row and connect its texts, icons and
 * buttons to the entry component, which fills them later.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Builds the lists of the crafting plan dialog.</summary>
static class PlanParts
{
    /// <summary>
    /// Disabled stands for a missing material here, matching the type that UiCraftingPlanCostEntry
    /// sets when the stock is too low.
    /// </summary>
    static readonly UiStyleSelector.Styles s_amountStyles = new(AmountStyles.Plain, Disabled: AmountStyles.Missing);

    public static UiCraftingPlanCostList PlanCosts(this SceneObject column)
    {
        var list = column.Column(Theme.Tight, name: "Costs");
        var entry = Cost(list);
        return list.Add<UiCraftingPlanCostList>(costs => costs.m_entryTemplate = entry);
    }

    public static UiGuardianGearModifierRangeList ModifierRanges(this SceneObject column)
    {
        var list = column.Column(Theme.Tight, name: "Bonuses");
        var entry = Range(list);
        return list.Add<UiGuardianGearModifierRangeList>(ranges => ranges.m_entryTemplate = entry);
    }

    static UiCraftingPlanCostEntry Cost(SceneObject list)
    {
        var row = list.Row<Button>(Theme.Row72, "Cost");
        var o = row.SceneObject;
        var icon = o.GameIcon(Theme.Row56);
        var name = o.Text("", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        var current = o.Text("", Theme.Value, Align.MiddleRight, "Current");
        o.Text(UiTextTools.Localize("base.ui.x_of_y_separator"), Theme.Label, name: "Of");
        var needed = o.Text("", Theme.Value.In(Theme.Sand300), name: "Needed");
        // The slot shares the icon and the name text with the row, so a single SetResource call on
        // it can serve both.
        var slot = o.Add<UiItemSlot>(s => (s.m_icon, s.m_name) = (icon, name));
        var style = current.Add<UiStyleSelector>(s =>
        {
            s.m_target = current.Skin();
            s.m_styles = s_amountStyles;
        });
        // The button has to exist before the tooltip component, which takes it as its m_btn.
        var explains = o.Add<UiButton>();
        var tooltip = o.Add<UiTooltipButton>(t => t.m_btn = explains);
        return o.Add<UiCraftingPlanCostEntry>(cost =>
        {
            cost.m_itemSlot = slot;
            cost.m_currentAmountText = current;
            cost.m_neededAmountText = needed;
            cost.m_currentAmountTextStyle = style;
            // The entry keeps the row itself too, because it marks the whole row when the material
            // is missing.
            cost.m_row = row;
            cost.m_tooltipButton = tooltip;
        });
    }

    static UiGuardianGearModifierRange Range(SceneObject list)
    {
        var o = list.Row<Button>(Theme.Row88, "Bonus").SceneObject;
        var icon = o.GameIcon(Theme.Row72, UiIcon.DataType.Modifier);
        var (name, description) = o.Pair("", "");
        // The free width goes to the parent of the name and not to the name itself, so the block
        // with the texts grows and the range stays at the right.
        name.Transform.Parent!.SceneObject.Flexible();
        var range = o.Text("", Theme.Value.In(Theme.Positive), Align.MiddleRight, "Range");
        range.Get<LayoutElement>()!.MinWidth = -1;
        var explains = o.Add<UiButton>();
        return o.Add<UiGuardianGearModifierRange>(r =>
        {
            r.m_icon = icon;
            r.m_modifierName = name;
            r.m_descriptionText = description;
            r.m_rangeValues = range;
            r.m_btToolTip = explains;
        });
    }
}
