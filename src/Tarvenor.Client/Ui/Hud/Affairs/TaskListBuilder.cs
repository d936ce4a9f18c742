using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud.Affairs;

/// Builds the list of works on the left of the screen.
sealed class TaskListBuilder : IHudPiece
{
    const float WIDTH = 328, TOP = 136, BESIDE = 24, QUEUE_TIME = 44;

    static readonly Look s_frame = new(Looks.Edge(12, 2, Theme.Gold700));

    public HudSlot Slot => HudSlot.OverScene;
    public int Order => 20;

    public void AddTo(SceneObject parent) => Build(parent);

    public static UiTaskOverlay Build(SceneObject screen)
    {
        var overlay = screen.Box("Works");
        var column = overlay.Column(Theme.Tight);
        column.Get<VerticalLayout>()!.FillsBreadth = false;
        column.Rect!.Hang(new(0, 1), new(0, 1), new(0, 1), new(BESIDE, -TOP), new(WIDTH, 0));
        column.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        AttackWarning(column);
        var list = column.Scroll(Theme.Tight);
        list.Name = "List";
        var viewport = list.Transform.Parent!.Parent!.SceneObject.Sized(width: WIDTH).Get<LayoutElement>()!;
        var entry = Entry(list);
        var more = column.Button(ButtonKind.DarkBlue, "+1");
        more.SceneObject.Sized(width: 72);
        var button = more.Add<UiButton>();
        list.Add<UiTaskList>(l =>
        {
            l.m_entry = entry;
            l.m_moreLessButton = button;
            l.m_moreAmount = more;
            l.m_viewport = viewport;
        });
        NextMission(column);
        return overlay.Add<UiTaskOverlay>(o =>
        {
            o.m_animationTarget = column.Rect;
            o.m_showWhenDialogOpen = false;
            o.m_showDuringTutorial = true;
            // a little more than its width, because it stands beside the edge
            o.m_tween = overlay.Add<UiFloatTween>(t =>
            {
                t.m_durationSec = 0.2f;
                t.m_maxValue = 1.2f;
            });
        });
    }

    static UiTask Entry(SceneObject list)
    {
        var row = Framed(list.Row<Button>(Theme.Row72, "Work"));
        var icon = row.SceneObject.Icon("task/Construct", Theme.Row56);
        var running = row.SceneObject.Column(0, name: "Running").Flexible();
        running.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        var name = running.Text("", Theme.Strong, name: "Name");
        var bar = running.Bar(0, Theme.Gold400);
        var call = row.SceneObject.Lines("", Theme.Strong, align: Align.MiddleLeft, name: "Call");
        call.SceneObject.Flexible();
        var queue = row.SceneObject.Text("", Theme.Strong.In(Theme.Gold400), Align.MiddleRight, "Queue");
        queue.SceneObject.Sized(width: QUEUE_TIME);
        var button = row.Add<UiButton>();
        return row.Add<UiTask>(t =>
        {
            t.m_button = button;
            t.m_categoryImage = icon;
            t.m_running = running;
            t.m_text = name;
            t.m_premiumTime = queue;
            t.m_progress = bar;
            t.m_call = call;
        });
    }

    static void AttackWarning(SceneObject column)
    {
        var row = Framed(column.Row(Theme.Row72, "Warning")).SceneObject.Sized(width: WIDTH);
        row.Get<RowPart>()!.Mark = Theme.Of(Relation.Hostile);
        row.Icon("symbol/warning", Theme.Row56);
        row.Lines(UiTextTools.Localize("base.affairs.indicator_attack_a"), Theme.Strong, align: Align.MiddleLeft, name: "Words").SceneObject.Flexible();
        column.Add<UiIncomingMarchOverlay>(o => o.m_warning = row);
    }

    static void NextMission(SceneObject column)
    {
        var guide = column.Column(0, name: "Next mission").Sized(width: WIDTH);
        var row = Framed(guide.Row<Button>(Theme.Row72, "Mission"));
        var icon = row.SceneObject.Icon("action/m_affairs", Theme.Row56);
        var name = row.SceneObject.Lines("", Theme.Strong, align: Align.MiddleLeft, name: "Name");
        name.SceneObject.Flexible();
        var button = row.Add<UiButton>();
        guide.Add<UiNextMissionOverlay>(o =>
        {
            o.m_root = row;
            o.m_missionIcon = icon;
            o.m_name = name;
            o.m_button = button;
        });
    }

    /// Without a panel around it, a row needs an edge of its own.
    static RowPart Framed(RowPart row)
    {
        row.SceneObject.Box("Frame").Free().Plate(s_frame);
        return row;
    }
}
