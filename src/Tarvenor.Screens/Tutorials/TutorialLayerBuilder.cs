/*
 * Creates the objects of the tutorial layer in code and hands them to one `TutorialView`, through
 * which `TutorialController` reaches them. `Build` adds the touch notifier, the click catcher, the
 * speaker, the text box and the arrow in this order, which also decides what lies above what. The
 * click catcher and the text parts start inactive, so a new layer leaves the screen usable. The
 * catcher has to exist before the speaker, whose bubble passes its clicks on to it.
 */
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Scrolling;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Builds the tutorial's layer above the in-game screen. Message boxes are above this layer, so that they can be answered during a step.</summary>
sealed class TutorialLayerBuilder : IHudPiece
{
    /// <summary>
    /// The bubble starts at x = 208, right of the figure, so both together are 208 + 432 = 640
    /// wide.
    /// </summary>
    const float SPEAKER = 208, BUBBLE = 432, ABOVE_BAR = 112, TEXT_WIDTH = 720, SHADE = 420;
    const int LINES = 7;

    static readonly Look s_shade = new(Looks.Fill(0, Paint.Down(Theme.Night900.Faded(0), Theme.Night900.Faded(0.75f))));

    public HudSlot Slot => HudSlot.OverBars;
    public int Order => 100;

    public void AddTo(SceneObject parent) => Build(parent);

    public static TutorialView Build(SceneObject screen)
    {
        var layer = screen.Box("Tutorial");
        layer.Add<Canvas>();
        var touches = layer.Box("Touches").Add<TouchNotifier>();
        touches.SceneObject.SetActive(false);
        // The picker, the 3D overlay and the notification manager belong to the screen and not to
        // this layer, so they must already exist when `Build` runs. Inactive ones are found too.
        var picker = screen.GetInChildren<UiScenePicker>(inactive: true)!;
        var catcher = ClickCatcher(layer, picker);
        var (dialog, text, next) = Speaker(layer, catcher);
        var textBox = layer.Column(Theme.Tight, new(Theme.Gap), "Text box");
        textBox.Plate(Looks.Tooltip);
        textBox.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f), Vector2.Zero, new(TEXT_WIDTH, 0));
        // Horizontal fitting is off, so the width stays at 720 however long the words are.
        textBox.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var words = textBox.Lines("", Theme.Strong, LINES, Align.MiddleCenter, "Words");
        textBox.SetActive(false);
        var arrow = IndicatorArrowBuilder.Build(layer);
        return layer.Add<TutorialView>(v =>
        {
            v.m_group = layer.Add<CanvasGroup>();
            v.m_touchNotifier = touches;
            v.m_clickCatcher = catcher;
            v.m_tutorialDialog = dialog;
            v.m_tutorialDialogText = text;
            v.m_tutorialDialogButton = next;
            v.m_tutorialTextBox = textBox.Rect;
            v.m_tutorialText = words;
            v.m_tutorialIndicator = arrow;
            v.m_scrollToObject = layer.Add<UiScrollToListObject>(s => s.m_speed = 0);
            v.m_scenePicker = picker;
            v.m_overlay3D = screen.GetInChildren<UiOverlay3DView>(inactive: true);
            // `IsHuntWatched` tests this for null before it looks for news.
            v.m_news = screen.GetInChildren<UiNotificationManager>(inactive: true);
        });
    }

    static TutorialClickCatcher ClickCatcher(SceneObject layer, UiScenePicker picker)
    {
        var place = layer.Box("Click catcher");
        // Starts inactive, because `IsEverythingBlocked` takes an active catcher without a
        // highlight as a sign of blocked input.
        place.SetActive(false);
        var image = place.Add<TutorialClickSurface>(i => i.Color = Color.Clear);
        return place.Add<TutorialClickCatcher>(c =>
        {
            c.m_image = image;
            c.m_color = new UiImageStyle { Color = Theme.Night900.Faded(0.4f) };
            c.m_scenePicker = picker;
        });
    }

    /// <summary>Placed above the bottom bar on the left, because side panels are on the right.</summary>
    static (TutorialCharacterDialog Dialog, Text Text, SceneObject Next) Speaker(SceneObject layer, TutorialClickCatcher catcher)
    {
        var place = layer.Box("Speaker");
        place.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, new(Theme.Gap, ABOVE_BAR), new(SPEAKER + BUBBLE, SPEAKER));
        var all = place.Box("All");
        var shade = layer.Box("Shade");
        shade.Rect!.Hang(Vector2.Zero, new(1, 0), Vector2.Zero, Vector2.Zero, new(0, SHADE));
        // The shade is created after the speaker's place but must lie beneath it, so it becomes
        // the first child of the layer.
        shade.Transform.SetFirst();
        shade.Plate(s_shade);
        var figure = all.Icon("avatar/avatar_5", SPEAKER);
        figure.Transform.Parent!.SceneObject.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero, new(SPEAKER));
        var bubble = all.Column(Theme.Tight, new(Theme.Gap), "Bubble");
        bubble.Plate(Looks.Tooltip, stopsPointer: true);
        // The bubble stops the pointer, so a click on it would not reach the catcher below unless
        // it is forwarded.
        bubble.Add<ClickCatcher>().OnClick += catcher.OnPointerClick;
        bubble.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), new(SPEAKER, 0), new(BUBBLE, 0));
        bubble.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var text = bubble.Lines("", Theme.Body, LINES, Align.MiddleLeft, "Words");
        var next = bubble.Button(ButtonKind.Green, "", Sign.Next);
        next.Get<Button>()!.IsDefault = true;
        next.SceneObject.SetActive(false);
        // Hides the figure and the bubble but leaves `place` active, because the
        // `TutorialCharacterDialog` that receives `all` sits there.
        all.SetActive(false);
        var dialog = place.Add<TutorialCharacterDialog>(d =>
        {
            d.m_tutorialDialog = all;
            d.m_speechBubble = bubble.Add<CanvasGroup>();
            // The shade is a child of the layer and not of `all`, so hiding `all` does not hide
            // it. It starts invisible through alpha 0 and lets the pointer through.
            d.m_background = shade.Add<CanvasGroup>(g => (g.Alpha, g.BlocksPointer) = (0, false));
        });
        return (dialog, text, next.SceneObject);
    }
}
