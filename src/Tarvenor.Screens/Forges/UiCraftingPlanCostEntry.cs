/*
 * Shows one cost of the open plan and keeps the stock beside it up to date. SetNeededResource
 * stores the resource and the amount and fills the fixed parts; UpdateContent then reads the stock
 * and compares it with the stored amount.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>A material that a plan costs, beside the city's stock of it.</summary>
public sealed class UiCraftingPlanCostEntry : UiServerDrivenView
{
    UiResourceType m_resourceType;
    long m_neededAmount;

    [Authored] public UiItemSlot m_itemSlot;
    [Authored] public Text m_currentAmountText, m_neededAmountText;
    [Authored] public UiStyleSelector m_currentAmountTextStyle;
    [Authored] public RowPart m_row;
    [Authored] public UiTooltipButton m_tooltipButton;

    public void SetNeededResource(UiResourceType resource, long amount)
    {
        (m_resourceType, m_neededAmount) = (resource, amount);
        m_neededAmountText.Value = UiTextTools.FormatResourceValue(amount);
        m_itemSlot.SetResource(resource, 0);
        m_tooltipButton.SetKey($"CRAFTING_{resource}");
        // The stock, its style and the row's mark still belong to the previous resource, so an
        // update is requested without delay.
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        long current = (long)Data.CityResourcesDataProvider.GetValue(m_resourceType);
        bool isMissing = current < m_neededAmount;
        m_currentAmountText.Value = UiTextTools.FormatResourceValue(current);
        m_currentAmountTextStyle.SetType(isMissing ? UiStyleType.Disabled : UiStyleType.None);
        // Null takes the mark away again once the stock suffices.
        m_row.Mark = isMissing ? Theme.Negative : null;
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Subscribes to stock changes, on which the comparison depends.
        UpdateEventType(UiLogicEventType.CityResources);
    }
}
