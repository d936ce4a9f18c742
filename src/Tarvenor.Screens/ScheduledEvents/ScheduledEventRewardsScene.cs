/*
 * Builds the overlay that lists rewards: a description above a scrolling list, both inside the
 * panel's content. Fill creates one row with a headline part and a reward part, makes it the
 * list's entry, and then hands title, description, list and scroller to
 * UiScheduledEventRewardsOverlay, which supplies the data. Slot builds the inside of the reward
 * part.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the list of all rewards of a stage or of the daily tasks.</summary>
[SceneBuilder("Overlay.ScheduledEventRewards")]
sealed class ScheduledEventRewardsScene() : OverlayScene("base.title.ScheduledEventRewards")
{
    const int MOST_HEIGHT = 600;
    const float ICON = 40;

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var description = panel.Content.Lines("", Theme.Quiet, name: "Description");
        var rows = panel.Content.ScrollFrom(MOST_HEIGHT, Theme.Tight);
        var row = rows.Column(0, name: "Entry").Sized(height: Theme.Row56);
        var headline = row.Line(name: "Headline").Flexible(height: 1);
        var reward = row.Row(Theme.Row56, "Reward").SceneObject;
        // One entry type serves for tier headlines and for rewards. Both containers are handed
        // over, so that the entry can show the one it needs.
        var entry = row.Add<UiScheduledEventRewardListEntry>(e =>
        {
            e.m_headlineContainer = headline;
            e.m_headline = headline.Text("", Theme.Heading, name: "Tier");
            e.m_headline.SceneObject.Flexible();
            e.m_points = headline.Text("", Theme.Value, Align.MiddleRight, "Points");
            e.m_rewardContainer = reward;
            e.m_itemSlot = Slot(reward);
        });
        var list = rows.Add<UiList>(l => l.m_entry = entry);
        // The scroll view lies above the rows, so it is searched for among the parents. Inactive
        // ones are included, because otherwise it could be missed while the overlay is hidden.
        var scroll = rows.Add<UiScrollToListObject>(s =>
            (s.m_scrollRect, s.m_verticalAlignment) = (rows.GetInParents<ScrollView>(inactive: true)!, UiScrollToListObject.VerticalAlignment.Top));
        window.Add<UiScheduledEventRewardsOverlay>(overlay =>
        {
            overlay.m_headline = panel.Title;
            overlay.m_description = description;
            overlay.m_list = list;
            overlay.m_scrollToTier = scroll;
        });
    }

    /// <summary>
    /// The name takes the spare width, which keeps the amounts aligned at the right edge whatever
    /// the length of the names.
    /// </summary>
    static UiItemSlot Slot(SceneObject row)
    {
        var icon = row.GameIcon(ICON);
        var name = row.Text("", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        var amount = row.Text("", Theme.Value, Align.MiddleRight, "Amount");
        return row.Add<UiItemSlot>(slot => (slot.m_icon, slot.m_name, slot.m_itemCount) = (icon, name, amount));
    }
}
