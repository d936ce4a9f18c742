/*
 * Creates the widgets first, keeps them in locals, and adds `UiInventoryUseMultipleItems` last
 * with a callback that assigns them all. The view then fills them and decides which optional ones
 * are visible.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the window in which the player chooses how many items to use.</summary>
[SceneBuilder("Overlay.UseMultipleItems")]
sealed class UseMultipleItemsScene() : OverlayScene("base.title.UseMultipleItems")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var item = ItemHead.Build(panel.Content);
        var values = panel.Content.Column(0, name: "Values");
        var total = values.Stat(UiTextTools.Localize("base.label.total"), "");
        // The label is only a space here; the view fills this line through `ShowOutcome`.
        var present = values.Stat(" ", "");
        // Built for every item, like the guardian preview below. The view switches both on or off
        // in `UpdateItemCount`.
        var untilFree = values.Stat(UiTextTools.Localize("base.inventory.remaining_time_until_free"), "");
        var guardian = panel.Content.ExperiencePreview();
        panel.Content.Section(UiTextTools.Localize("base.label.how_many"));
        // The view replaces this range in `UpdateSliderMaximum` as soon as it knows the item.
        var amount = panel.Content.Amount(1, 1);
        panel.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var use = ItemHead.FootButton(foot, ButtonKind.Yellow, "base.ui.use_item_btn");
        window.Add<UiInventoryUseMultipleItems>(u =>
        {
            u.m_item = item;
            u.m_slider = amount;
            u.m_total = total;
            u.m_present = present;
            u.m_untilFree = untilFree;
            u.m_guardianProgress = guardian;
            u.m_btCancel = cancel;
            u.m_btOk = use;
            // Both buttons must already have an animator, because the view registers these with
            // the overlay stack.
            u.m_flashAnimators = [cancel.Get<Animator>()!, use.Get<Animator>()!];
        });
    }
}
