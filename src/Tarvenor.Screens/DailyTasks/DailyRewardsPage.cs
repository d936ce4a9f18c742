/*
 * Lays out the page from top to bottom: a head with points and time left, the chests, the bar, and
 * a scrolling grid of tasks. Tiers and Tasks each build a single entry and give it to a list
 * component, which makes its rows from it. The texts and the bar go to a UiDailyRewardsDialog,
 * which fills them later, as most texts start empty here. That view must exist before the tasks,
 * because each task row keeps a reference to it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Affairs;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.LayoutRules;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>Builds the page of daily tasks: chests along a bar of points, and below them the tasks in two columns.</summary>
sealed class DailyRewardsPage : IAffairsPage
{
    /// <summary>
    /// CHEST is the side of the chest picture and also sets the height of its line and the place of
    /// the points below it. STATE is the width kept free at the end of a task row.
    /// </summary>
    const float CHEST = 88, STATE = 88;

    public AffairsSubscreen Type => AffairsSubscreen.DailyRewards;

    public void Fill(SceneObject panel, UiDialog dialog)
    {
        var content = panel.Column(name: "Daily tasks").Flexible();
        var head = content.Line(name: "Head").Sized(height: Theme.Subtitle.Line);
        var points = head.Text("", Theme.Subtitle, name: "Points");
        head.Space();
        head.Text(UiTextTools.Localize("base.dailyrewards.next_day"), Theme.Quiet, Align.MiddleRight, "Next day");
        var time = head.Text("", Theme.Value.In(Theme.Gold400), Align.MiddleRight, "Time left");
        Tiers(content);
        var progress = content.Bar(0, Theme.Gold400, thin: true);
        // Added only now because it takes the widgets made above, and before Tasks, which passes
        // it on to the rows.
        var view = content.Add<UiDailyRewardsDialog>(d => (d.m_dialog, d.m_points, d.m_resetTime, d.m_progress) = (dialog, points, time, progress));
        Tasks(content, view);
    }

    static void Tiers(SceneObject content)
    {
        var line = content.Box("Chests").Sized(height: CHEST + Theme.Strong.Line);
        // Shares the width among the chests by their FlexibleWidth, which UiDailyRewardsTier sets
        // from the points between two tiers.
        line.Add<HorizontalLayout>();
        var tier = line.Box("Chest").Share();
        tier.Add<EmptyGraphic>();
        tier.Add<Button>();
        var button = tier.Add<UiButton>();
        var place = tier.Box("Place");
        // Pins the chest to the right edge of its cell, since a cell ends where its tier is
        // reached on the bar.
        place.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, Vector2.Zero, new(CHEST));
        var rays = place.Rays();
        rays.SceneObject.Rect!.Stretch(-Theme.Pad, -Theme.Pad, -Theme.Pad, -Theme.Pad);
        var chest = place.Icon("reward/daily_1_closed", CHEST);
        var points = tier.Text("", Theme.Strong, Align.MiddleCenter, "Points");
        // Centres the points under the chest: the middle lies 88 / 2 = 44 to the left of the
        // cell's right edge.
        points.SceneObject.Rect!.Hang(new(1, 0), new(1, 0), new(0.5f, 0), new(-CHEST / 2, 0), new(CHEST + Theme.Pad, Theme.Strong.Line));
        var entry = tier.Add<UiDailyRewardsTier>(t =>
        {
            t.m_chestButton = button;
            t.m_chestImage = chest;
            t.m_claimableContainer = rays.SceneObject;
            // UiDailyRewardsTier changes the width of the whole cell, so it gets the layout
            // element of the cell and not that of the picture.
            t.m_layoutElement = tier.Get<LayoutElement>()!;
            t.m_points = points;
        });
        line.Add<UiDailyRewardsTierList>(list => list.m_entry = entry);
    }

    static void Tasks(SceneObject content, UiDailyRewardsDialog dialog)
    {
        var grid = content.Scroll().Box("Tasks");
        grid.Add<UiGridLayoutGroupAutoCellSize>(g =>
        {
            (g.Constraint, g.ConstraintCount) = (GridConstraint.Columns, 2);
            (g.Cell, g.Spacing) = (new(0, Theme.Row88), new(Theme.Gap));
            g.Padding = new(0, Theme.Gap, 0, 0);        // the scroll area is that much wider than its content
        });
        var entry = Task(grid, dialog);
        grid.Add<UiDailyRewardsTaskList>(list => list.m_entry = entry);
    }

    static UiDailyRewardsTask Task(SceneObject rows, UiDailyRewardsDialog dialog)
    {
        var row = rows.Row<Button>(name: "Task");
        var o = row.SceneObject;
        var picture = o.Icon("action/m_affairsDailyRewards", Theme.Row88 - Theme.Gap);
        var (name, description) = o.Pair("", "");
        name.Transform.Parent!.SceneObject.Flexible();
        var points = o.Text("", Theme.Strong, Align.MiddleRight, "Points");
        points.Get<LayoutElement>()!.MinWidth = -1;
        // The check mark, the time and the button share this fixed width. UiDailyRewardsTask shows
        // at most one of them, so the points before them keep their place when the state changes.
        var state = o.Line(0, align: Align.MiddleRight, name: "State").Sized(width: STATE);
        var completed = state.Sign(Sign.Check, Theme.Positive).SceneObject;
        var time = state.Text("", Theme.Strong, Align.MiddleRight, "Time left");
        var go = state.Tool(Sign.Next, ButtonKind.LightBlue).Add<UiButton>();
        return o.Add<UiDailyRewardsTask>(task =>
        {
            task.m_dialog = dialog;
            task.m_row = row;
            task.m_image = picture;
            (task.m_task, task.m_description, task.m_points) = (name, description, points);
            task.m_completedContainer = completed;
            task.m_remainingTime = time;
            task.m_btGoTo = go;
            // Makes the whole row clickable for the tooltip, apart from the button that leads to
            // the task.
            task.m_clickArea = o.Add<UiButton>();
        });
    }
}
