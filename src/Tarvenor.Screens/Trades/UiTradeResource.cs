/*
 * Shows the stock of one resource in its row, renews it with the clock and the city's resources,
 * and passes a click on to UiTradeDialog.SelectResource, which in turn sets Selected on all rows.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Trades;

/// <summary>One of the goods that can be sent, with the player's stock.</summary>
public sealed class UiTradeResource : UiServerDrivenView
{
    [Authored] public Text m_value;
    [Authored] public UiButton m_button;
    [Authored] public RowPart m_style;
    [Authored] public UiTradeDialog m_dialog;

    [field: Authored] public UiResourceType ResourceType { get; set; }
    /// <summary>
    /// Has no field of its own; the look of the row holds the state.
    /// </summary>
    public bool Selected { get => m_style.Chosen; set => m_style.Chosen = value; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The cast cuts off the fraction, so a stock of 1234.9 counts as 1234 and is not rounded
        // up.
        m_value.Value = UiTextTools.FormatResourceValue((long)Data.CityResourcesDataProvider.GetValue(ResourceType));
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
        m_button.SetClickCallback(_ =>
        {
            m_dialog.SelectResource(ResourceType);
            return true;
        });
    }
}
