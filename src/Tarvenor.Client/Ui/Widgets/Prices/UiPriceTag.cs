/*
 * Attaches itself to a button and keeps its unaffordable mark in step with the city's stock. Show
 * reuses or adds the tag, stores the price and applies the mark at once; later updates repeat the
 * comparison.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Prices;

/// <summary>Writes a price on a button, and marks the button for as long as the player cannot pay it.</summary>
public sealed class UiPriceTag : UiServerDrivenView
{
    UiResourceType m_resource = UiResourceType.Invalid;
    long m_amount;

    public static void Show(ButtonPart button, UiResourceType resource, long amount)
    {
        var tag = button.SceneObject.GetOrAdd<UiPriceTag>();
        tag.m_resource = resource;
        tag.m_amount = amount;
        button.Price?.Value = UiTextTools.FormatResourceValue(amount);
        tag.UpdateLook();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateLook();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }

    void UpdateLook()
    {
        // With a price of 500, a stock of 499 is short and 500 is enough. A price of 0 is not
        // short, whatever the stock.
        bool isShort = m_amount > 0 && Data.CityResourcesDataProvider.GetValue(m_resource) < m_amount;
        var button = Get<ButtonPart>()!;
        if (button.Unaffordable != isShort) button.Unaffordable = isShort;
    }
}
