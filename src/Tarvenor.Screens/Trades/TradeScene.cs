/*
 * Lays out the trade overlay from top to bottom: the goods, the amount, the fee, limit and
 * duration, a hint, the error line and the two buttons. Fill adds a UiTradeDialog to the window
 * and hands it each widget that it must update later. The builder itself only sets captions and
 * pictures; stock, range and errors are written by UiTradeDialog and UiTradeResource.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Trades;

/// <summary>Builds the question what to send to an ally.</summary>
[SceneBuilder("Overlay.Trade")]
sealed class TradeScene() : OverlayScene("base.title.Trade")
{
    const float PICTURE = 56;

    /// <summary>The server sends these and no others.</summary>
    static readonly UiResourceType[] s_goods = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food];

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var goods = panel.Content.Shares(Theme.Row72, name: "Goods");
        // Added before the rows of goods, since each of them keeps a reference to it. Its OnWake
        // uses the slider and both buttons, so it must not run before Fill has set them.
        var dialog = window.Add<UiTradeDialog>();
        dialog.m_resources = [.. s_goods.Select(good => Resource(goods, good, dialog))];
        panel.Content.Section(UiTextTools.Localize("base.label.how_many"));
        // UiTradeDialog.UpdateRange replaces this range with one worked out from stock, fee and
        // trade limit.
        dialog.m_slider = panel.Content.Amount(1, 1);
        var values = panel.Content.Column(0, name: "Values");
        dialog.m_tradeFee = values.Stat(UiTextTools.Localize("base.trade.fee"), "", "symbol/m_allianceDivinPowerDonation");
        dialog.m_maximum = values.Stat(UiTextTools.Localize("base.trade.maximum"), "", "symbol/load");
        dialog.m_marchDuration = values.Stat(UiTextTools.Localize("base.trade.duration"), "", "symbol/m_time");
        panel.Content.Lines(UiTextTools.Localize("base.trade.hint"), Theme.Small, name: "Hint");
        dialog.m_error = panel.Content.Lines("", Theme.Small.In(Theme.Warning), name: "Error");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        dialog.m_btCancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        dialog.m_btSend = ItemHead.FootButton(foot, ButtonKind.Green, "base.trade.send");
        dialog.m_flashAnimators = [dialog.m_btCancel.Get<Animator>()!, dialog.m_btSend.Get<Animator>()!];
    }

    static UiTradeResource Resource(SceneObject goods, UiResourceType type, UiTradeDialog dialog)
    {
        var row = goods.Row<Button>(Theme.Row72, type.ToString());
        row.SceneObject.Share();
        row.SceneObject.Icon(Art.Of(type), PICTURE);
        var value = row.SceneObject.Text("", Theme.Value, name: "Stock");
        value.SceneObject.Flexible();
        // The resource's OnWake wires m_button to m_dialog, so both have to be set by then.
        return row.Add<UiTradeResource>(resource =>
        {
            resource.ResourceType = type;
            resource.m_value = value;
            resource.m_style = row;
            // Sits on the row itself, so a click on the row chooses the resource.
            resource.m_button = row.Add<UiButton>();
            resource.m_dialog = dialog;
        });
    }
}
