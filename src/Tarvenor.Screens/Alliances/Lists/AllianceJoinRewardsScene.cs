/*
 * Builds a list with a single template row for rewards and hands it to the overlay's view on the
 * window. The row's item slot gets its icon, name and number texts here, while their content is
 * left empty for the slot to fill.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Builds the overlay with the gifts for a player's first alliance.</summary>
[SceneBuilder("Overlay.AllianceJoinRewards")]
sealed class AllianceJoinRewardsScene() : OverlayScene("base.title.AllianceJoinRewards")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var rows = panel.Content.Column(Theme.Tight, name: "Rewards");
        var entry = rows.Row(name: "Reward").SceneObject.Add<UiAllianceJoinRewardListEntry>();
        var icon = entry.SceneObject.GameIcon(Theme.Row72);
        var name = entry.SceneObject.Text("", Theme.Heading, name: "Name");
        // The name takes the spare width, so the numbers stand at the right edge.
        name.SceneObject.Flexible();
        // Created after the name, because the order of creation is the order in the row.
        var (count, amount) = (Number("Count"), Number("Amount"));
        entry.m_itemSlot = entry.SceneObject.Add<UiItemSlot>(slot =>
        {
            slot.m_icon = icon;
            slot.m_name = name;
            slot.m_itemCount = count;
            slot.m_resourceAmount = amount;
            // A count of 5 reads "× 5".
            slot.m_countFormat = "× {0}";
        });
        var list = rows.Add<UiList>(l => l.m_entry = entry);
        window.Add<UiAllianceJoinRewardsOverlay>(overlay => overlay.m_list = list);

        // Uses the entry from above, so it can be called only once that is assigned. The kind
        // becomes the object's name.
        Text Number(string kind) => entry.SceneObject.Text("", Theme.Value, Align.MiddleRight, kind);
    }
}
