/*
 * Builds the overlay of an opened chest: rays and treasure on top, then title, rewards and a claim
 * button. Rewards prepares the grid and a single entry, which UiRewardList uses for each reward it
 * is given. UiUnboxingDialog is added last, because it takes the title, list, button and flash
 * animator made before it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// Builds the open chest with what was in it.
[SceneBuilder("Overlay.Unboxing")]
sealed class UnboxingScene : WindowScene
{
    const float RAYS = 1500, PICTURE = 128, NAME = 56, BUTTON = 264;

    protected override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var room = window.Box("Frame");
        room.Plate(Looks.Dimmer);           // taps go through it to the catcher of the stack
        room.Add<VerticalLayout>(l => (l.Spacing, l.ChildAlign) = (Theme.Pad, Align.MiddleCenter));
        var chest = room.Box("Chest").Sized(height: 240);
        // The rays measure 1500 while the chest's box is 240 high, so they reach far beyond it.
        // Middle sets their place and size directly.
        Middle(chest.Rays().SceneObject, RAYS);
        Middle(chest.Treasure().SceneObject, 240);
        var stage = room.Stage();
        var title = stage.Text("", Theme.Title with { Size = 56, Line = 64 }, Align.MiddleCenter, "Title");
        var list = Rewards(stage);
        var foot = room.Line(align: Align.MiddleCenter, name: "Foot");
        var take = foot.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"), height: Theme.FootButton);
        take.SceneObject.Sized(width: BUTTON);
        var (flash, button) = (take.SceneObject.CanFlash(), take.Add<UiButton>());
        window.Add<UiUnboxingDialog>(d => (d.m_contentTitle, d.m_list, d.m_takeBtn, d.m_flashAnimator) = (title, list, button, flash));
    }

    /// <summary>
    /// A fixed set of two resources and two items, which gives the list both kinds of reward to
    /// show.
    /// </summary>
    protected override IDialogContext OpenWith() => new UiUnboxingData(UiTextTools.GetItemName("ITEM_CHEST_WELCOME"),
    [
        new() { category = "RESOURCE", type = "ANKHS", amount = 50 }, new() { category = "RESOURCE", type = "GOLD", amount = 12_000 },
        new() { category = "ITEM", type = "ITEM_SPEEDUP_3600", amount = 4 }, new() { category = "ITEM", type = "ITEM_FOOD_10000", amount = 1 },
    ], Amount: 3);

    static UiRewardList Rewards(SceneObject stage)
    {
        var rewards = stage.Box("Rewards");
        var grid = rewards.Add<GridLayout>(g =>
        {
            (g.Cell, g.Spacing, g.ChildAlign, g.Constraint) = (new(PICTURE + 2 * Theme.Pad, PICTURE + Theme.Tight + NAME), new(0, Theme.Gap), Align.UpperCenter, GridConstraint.Columns);
            g.Padding = new(0, 0, Theme.Gap, 0);
        });
        var entry = rewards.Column(Theme.Tight, name: "Reward");
        var place = entry.Line(align: Align.MiddleCenter, name: "Picture");
        var icon = place.GameIcon(PICTURE);
        // The pill hangs on the picture's own object, not in the column, so it takes no row of its
        // own in the cell.
        var amount = icon.SceneObject.AmountPill();
        var name = entry.Lines("", Theme.Strong, 2, Align.UpperCenter, "Name");
        var row = entry.Add<UiRewardListEntry>(e => (e.m_icon, e.m_name, e.m_amount) = (icon, name, amount));
        // The limit of 7 in a line and the 0.3 seconds per entry keep the defaults of
        // UiRewardList.
        return rewards.Add<UiRewardList>(l => (l.m_entry, l.m_grid) = (row, grid));
    }

    /// <summary>
    /// The object must have a rect. Every point given is the middle and the offset is zero, so a
    /// square of the given size sits centred.
    /// </summary>
    static void Middle(SceneObject o, float size) => o.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
}
