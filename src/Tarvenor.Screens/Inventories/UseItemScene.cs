/*
 * Builds the item head, the amounts, the texts and the buttons, and assigns them to the fields of
 * `UiUseItemConfirmationOverlay`. The empty texts are filled by that view's `UpdateContent`, which
 * uses the fields without null checks, so a widget left out here would fail there.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the confirmation before items are used.</summary>
[SceneBuilder("Overlay.UseItem")]
sealed class UseItemScene() : OverlayScene("base.title.UseItem")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var content = panel.Content;
        var view = window.Add<UiUseItemConfirmationOverlay>();
        view.m_headline = panel.Title;
        view.m_item = ItemHead.Build(content);
        view.m_statusText = content.Lines("", Theme.Body, name: "Status");

        var amounts = content.Column(0, name: "Amounts");
        view.m_requiredAmount = amounts.Stat(UiTextTools.Localize("base.label.required"), "");
        // The value component is added to the text's own object, because the view gets the `Text`
        // from it to colour a shortage.
        view.m_availableAmount = amounts.Stat(UiTextTools.Localize("base.label.owned"), "").Value.Add<UiItemValue>(value =>
            value.m_dataType = UiItemValue.DataType.Amount);
        view.m_itemsMissingText = content.Text("", Theme.Strong.In(Theme.Negative), name: "Missing");
        view.m_hint = content.Lines("", Theme.Label, name: "Hint");
        view.m_hint.RichText = true;

        var foot = content.Shares(Theme.PriceButton, name: "Foot");
        view.m_cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        view.m_confirm = ItemHead.FootButton(foot, ButtonKind.Yellow, "base.ui.use_item_btn");
        // Shares the foot with the confirm button, but the view activates only one of them at a
        // time.
        view.m_instantButton = ItemHead.InstantButton(foot, UiTextTools.Localize("base.ceremonies.buy_and_use"), Theme.PriceButton);
        // The first two buttons must already have an animator, whereas `CanFlash` provides the one
        // for the instant button.
        view.m_buttonFlashAnimators = [view.m_cancel.Get<Animator>()!, view.m_confirm.Get<Animator>()!, view.m_instantButton.SceneObject.Share().CanFlash()];
    }
}
