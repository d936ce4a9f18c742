using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Builds the task list on the left of the screen. The texts are not loaded yet at that time, so the views fill them in.</summary>
sealed class TaskListBuilder : IHudPiece
{
    /// <summary>The right edge of the list, measured from the left of the screen.</summary>
    public const float RIGHT_EDGE = BESIDE + WIDTH;
    const float WIDTH = 432, TOP = 136, BESIDE = 24, BUTTON = 144;
    /// <summary>The picture of a suggestion.</summary>
    const float PICTURE = 72;

    /// <summary>Where the remaining time of a temporary queue stands: on the lower edge of the picture.</summary>
    static readonly Vector2 s_tagOfRow = new(36, -22), s_tagOfSquare = new(FloaterParts.WIDTH / 2, -12);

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
        NextMission(column);            // above the list, whose length changes all the time
        var list = column.Scroll<TaskListLayout>(l => l.Spacing = Theme.Tight);
        list.Name = "List";
        var viewport = list.Transform.Parent!.Parent!.SceneObject.Sized(width: WIDTH).Get<LayoutElement>()!;
        viewport.Get<UiScrollRectGradients>()!.Enabled = false;         // they would darken the scene, which shows between the entries
        viewport.Get<EmptyGraphic>()!.PointerTarget = false;            // and takes the clicks there
        var entry = Entry(list);
        var more = list.Button(ButtonKind.DarkBlue, "+1");
        more.SceneObject.Sized(PICTURE, PICTURE);
        var button = more.Add<UiButton>();
        list.Add<UiTaskList>(l =>
        {
            l.m_entry = entry;
            l.m_moreLessButton = button;
            l.m_moreAmount = more;
            l.m_viewport = viewport;
        });
        return overlay.Add<UiTaskOverlay>(o =>
        {
            o.m_animationTarget = column.Rect;
            o.m_showWhenDialogOpen = false;
            o.m_showDuringTutorial = true;
            // more than 1, because of the gap between the list and the edge of the screen
            o.m_tween = overlay.Add<UiFloatTween>(t =>
            {
                t.m_durationSec = 0.2f;
                t.m_maxValue = 1.2f;
            });
        });
    }

    /// <summary>Makes the entry a row for running work, or a square for a suggestion.</summary>
    public static void Shape(UiTask entry, bool isSuggestion)
    {
        // Setting both at once would also move the entry to the middle of the list, where it would stay until the next change of the layout.
        entry.SceneObject.Sized(width: isSuggestion ? FloaterParts.WIDTH : WIDTH).Sized(height: isSuggestion ? PICTURE + Theme.Strong.Line : Theme.Row72);
        entry.m_premiumTimeParent.Rect!.AnchoredPosition = isSuggestion ? s_tagOfSquare : s_tagOfRow;
        entry.m_row.SetActive(!isSuggestion);
        entry.m_square.SetActive(isSuggestion);
    }

    static UiTask Entry(SceneObject list)
    {
        var task = list.Box("Work").Sized(WIDTH, Theme.Row72);
        var row = task.Row<Button>(Theme.Row72);
        var frame = Frame(row, TaskLooks.Plain);
        var icon = row.SceneObject.Icon("task/Construct", Theme.Row56);
        var area = TextArea(row);
        var name = area.Lines("", Theme.Strong, align: Align.MiddleLeft, name: "Name");
        var bar = area.Bar(0, Theme.Gold400, thin: true);
        var look = RowButton(row, ButtonKind.Yellow, Sign.Speedup);
        // The button colours its caption. The time has colours of its own, so it takes that text over and the button gets a new one, which may wrap.
        var time = look.Caption!;
        look.Caption = look.Content.SceneObject.Lines("", Theme.Strong, align: Align.MiddleCenter, name: "Words");
        var square = task.PictureButton("task/Construct", "Suggestion", PICTURE, out var picture, out var caption);
        var queue = task.FootTag("", Theme.Gold400, s_tagOfRow);
        return task.Add<UiTask>(t =>
        {
            t.m_row = row.SceneObject;
            t.m_square = square;
            t.m_squareButton = square.Get<UiButton>()!;
            t.m_squarePicture = picture.Transform.Parent!.Add<UiIcon>(i => i.m_image = picture);
            t.m_squareCaption = caption;
            t.m_textAreaButton = row.Add<UiButton>();
            t.m_button = look.Add<UiButton>();
            t.m_buttonType = look;
            t.m_buttonText = look.Caption;
            t.m_timeFormatter = time.Add<UiTimeFormatter>(f =>
            {
                f.m_valueA = time;
                f.m_valueStyleHighlight = TaskLooks.HighlightedTime;
                f.m_unitStyleHighlight = TaskLooks.HighlightedTime;
            });
            t.m_clickEffects = [Glitter.BurstOn(look.SceneObject, new(BUTTON / 2, Theme.Gap))];
            t.m_frame = frame;
            t.m_categoryImage = icon;
            t.m_text = name;
            t.m_progress = bar;
            t.m_premiumTime = queue;
            t.m_premiumTimeParent = queue.Transform.Parent!.SceneObject;
        });
    }

    static void AttackWarning(SceneObject column)
    {
        var row = column.Row<Button>(Theme.Row72, "Warning").SceneObject.Sized(width: WIDTH);
        Frame(row.Get<RowPart>()!, TaskLooks.Plain);
        row.Get<RowPart>()!.Mark = Theme.Of(Relation.Hostile);
        row.Icon("symbol/warning", Theme.Row56);
        var words = row.Lines("", Theme.Strong, align: Align.MiddleLeft, name: "Words");
        words.SceneObject.Flexible();
        column.Add<UiIncomingMarchOverlay>(o =>
        {
            o.m_warning = row;
            o.m_words = words;
            o.m_button = row.Add<UiButton>();
        });
    }

    static void NextMission(SceneObject column)
    {
        var guide = column.Column(0, name: "Next mission").Sized(width: WIDTH);
        var row = guide.Row<Button>(Theme.Row88, "Mission");
        Frame(row, TaskLooks.Mission);
        var icon = row.SceneObject.Icon("action/m_affairs", Theme.Row56);
        var area = TextArea(row);
        var heading = area.Text("", Theme.Small.In(Theme.Gold400), name: "Heading");
        var name = area.Lines("", Theme.Strong, align: Align.MiddleLeft, name: "Name");
        var rewards = UiAffairsMissionRewards.Build(area, count: 2, Theme.Sign, Theme.Strong);
        var claim = RowButton(row, ButtonKind.Yellow, sign: null);
        guide.Add<UiNextMissionOverlay>(o =>
        {
            o.m_root = row;
            o.m_missionIcon = icon;
            o.m_heading = heading;
            o.m_name = name;
            o.m_rewards = rewards;
            o.m_button = row.Add<UiButton>();
            o.m_claimText = claim.Caption!;
            o.m_claimButton = claim.Add<UiButton>();
        });
    }

    static SceneObject TextArea(RowPart row)
    {
        row.Content.Spacing = Theme.Tight;
        row.Content.Padding = row.Content.Padding with { Top = 0, Bottom = 0 };
        var area = row.SceneObject.Column(0, name: "Text area").Sized(width: 0).Flexible();
        area.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        return area;
    }

    static ButtonPart RowButton(RowPart row, ButtonKind kind, Sign? sign)
    {
        var look = row.SceneObject.Button(kind, "", sign);
        look.SceneObject.Sized(BUTTON, Theme.Button);
        look.Frame.Padding = new(Theme.Tight, Theme.Tight, 0, 0);
        return look;
    }

    /// <summary>Adds a border, because these rows have no panel around them.</summary>
    static Plate Frame(RowPart row, Look look) => row.SceneObject.Box("Frame").Free().Plate(look);
}
