using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Builds lists of rewards.</summary>
static class RewardParts
{
    const float NAME = 60, LEAST_WIDTH = 156;
    /// <summary>Below the kit's limit, because some languages have names of one long word, which would break in the middle.</summary>
    const float SMALLEST_NAME = 16;

    /// <summary>A grid of rewards with their names, which fly to their stocks when the window closes.</summary>
    public static UiRewardList GainedRewards(this SceneObject parent, float picture = 128)
    {
        var list = parent.RewardList(picture);
        list.m_fliesWhenClosed = true;
        return list;
    }

    /// <summary>A grid of rewards with their names.</summary>
    public static UiRewardList RewardList(this SceneObject parent, float picture = 128)
    {
        var rewards = parent.Box("Rewards");
        var grid = rewards.Add<GridLayout>(g =>
        {
            g.Cell = new(Math.Max(picture + 2 * Theme.Pad, LEAST_WIDTH), picture + Theme.Tight + NAME);
            g.Spacing = new(0, Theme.Gap);
            g.ChildAlign = Align.UpperCenter;
            g.Constraint = GridConstraint.Columns;
            g.Padding = new(0, 0, Theme.Gap, 0);
        });
        var entry = rewards.Column(Theme.Tight, name: "Reward");
        var place = entry.Line(align: Align.MiddleCenter, name: "Picture");
        var icon = place.GameIcon(picture);
        var amount = icon.SceneObject.AmountPill();
        var contents = icon.Contents();
        var name = entry.Lines("", Theme.Strong, 3, Align.UpperCenter, "Name");
        (name.BestFit, name.MinSize, name.MaxSize) = (true, SMALLEST_NAME, Theme.Strong.Size);
        entry.Add<EmptyGraphic>();
        entry.Add<Button>();
        var button = entry.Add<UiButton>();
        var row = entry.Add<UiRewardListEntry>(e =>
        {
            e.m_icon = icon;
            e.m_name = name;
            e.m_amount = amount;
            e.m_contents = contents;
            e.m_uiButton = button;
        });
        return rewards.Add<UiRewardList>(l =>
        {
            l.m_entry = row;
            l.m_grid = grid;
        });
    }
}
