using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Panels and cards that frame a screen's content.</summary>
public static partial class Parts
{
    const float FrameWidth = 3;

    /// <summary>The panel of a `FullScreenScene`, between the bars. Its children stand side by side; one of them is usually `Theme.Column` wide.</summary>
    /// <param name="tabs">Leaves room for the tabs below.</param>
    /// <param name="landmark">Tells in the background what the screen is about.</param>
    public static SceneObject FullPanel(this SceneObject screen, bool tabs = true, Landmark landmark = Landmark.Town)
    {
        if (screen.GetInParents<UiOpenCloseAnimator>(inactive: true) is { IsFullscreen: false })
            throw new InvalidOperationException($"The scene of a full panel has to be a {nameof(FullScreenScene)}");
        float height = tabs ? Theme.HeightAboveTabs : Theme.HeightWithoutTabs;
        var room = screen.Box("Frame");
        room.Add<HorizontalLayout>(l =>
            (l.Padding, l.ChildAlign) = (new(Theme.Pad, Theme.Pad, Theme.FrameTopY, Theme.CanvasHeight - Theme.FrameTopY - height), Align.UpperCenter));
        var panel = room.Panel(landmark: landmark);
        panel.Sized(width: Theme.FullWidth).Get<LayoutElement>()!.MinWidth = 0;
        panel.Add<HorizontalLayout>(l => (l.Padding, l.Spacing) = (new(Theme.Pad), Theme.Pad));
        return panel;
    }

    /// <summary>Darkens the scene behind a full screen and blocks clicks on it.</summary>
    public static SceneObject Veil(this SceneObject screen, float bottom = 0, float top = 0)
    {
        var veil = screen.Box("Veil");
        veil.Rect!.Stretch(bottom: bottom, top: top);
        veil.Plate(Looks.Plain(Theme.Night900.Faded(0.45f)), stopsPointer: true);
        return veil;
    }

    /// <summary>The part of the veil behind the bottom bar.</summary>
    public static SceneObject FootVeil(this SceneObject screen) => screen.Veil(top: Theme.CanvasHeight - Theme.BottomBar);

    /// <summary>The panel on the right of a scene, as high as its content.</summary>
    public static PanelPart SidePanel(this SceneObject screen, string title)
    {
        var room = screen.Box("Frame");
        room.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-Theme.Gap, -Theme.FrameTopY), new(Theme.SideWidth, Theme.HeightAboveTabs));
        room.Add<VerticalLayout>(l => l.ChildAlign = Align.UpperRight);
        return room.TitledPanel(title);
    }

    /// <summary>A panel in the centre of a darkened screen, with a cross that closes its window.</summary>
    /// <param name="closable">False for a panel that is only left by one of its own buttons.</param>
    /// <param name="stopsPointer">False lets clicks beside the panel through to a click catcher behind it.</param>
    public static PanelPart QuestionPanel(this SceneObject screen, string title, bool closable = true, bool stopsPointer = true)
    {
        var room = screen.Box("Frame");
        room.Plate(Looks.Dimmer, stopsPointer: stopsPointer);
        room.Add<VerticalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.MiddleCenter, false));
        ClickCatcher? beside = null;
        if (stopsPointer)
        {
            var outside = room.Box("Outside").Free();
            outside.Add<EmptyGraphic>();
            beside = outside.Add<ClickCatcher>();
        }
        var panel = room.TitledPanel(title, Align.MiddleCenter) with { Beside = beside };
        if (closable) panel.Cross().Add<UiCloseWindowButton>();
        return panel;
    }

    /// <summary>Calls attention to the buttons of a modal panel when the player clicks beside it.</summary>
    public static void FlashesWhenMissed(this PanelPart panel, params Component[] buttons) => panel.Beside!.Add<UiFlashButtons>(flash =>
    {
        flash.m_clickCatcher = panel.Beside!;
        flash.m_flashAnimatorsWhenTabbed = [.. buttons.Select(button => button.Get<Animator>() ?? button.SceneObject.CanFlash())];
    });

    /// <summary>Adds a cross to the right end of the title bar. The title stays centred. If the panel is modal, clicks beside it flash the cross.</summary>
    public static ButtonPart Cross(this PanelPart panel)
    {
        const float room = Theme.Tool + Theme.Tight;
        panel.Head.Get<HorizontalLayout>()!.Padding = new(room, room, 0, 0);
        var cross = panel.Head.Tool(Framework.Sign.Close);
        cross.SceneObject.Free().Rect!.Hang(new(1, 0.5f), new(1, 0.5f), new(1, 0.5f), Vector2.Zero, new(Theme.Tool));
        cross.Add<UiButton>();
        panel.Beside?.Add<DialogButtonFlasher>(flasher => (flasher.ClickCatcher, flasher.m_flashAnimators) = (panel.Beside, [cross.SceneObject.CanFlash()]));
        return cross;
    }

    /// <summary>The card of an object on the map, directly above the bottom bar.</summary>
    public static SceneObject MapCard(this SceneObject screen)
    {
        const float most = 320;
        var room = screen.Box("Frame");
        room.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, Theme.BottomBar + Theme.Gap), new(Theme.CardWidth, most));
        room.Add<VerticalLayout>(l => l.ChildAlign = Align.LowerCenter);
        var panel = room.Panel();
        panel.Add<VerticalLayout>(l => (l.Padding, l.Spacing) = (new(Theme.Pad), Theme.Gap));
        return panel;
    }

    /// <summary>A framed box without a layout of its own.</summary>
    /// <param name="landmark">If set, the river with this landmark is behind the content.</param>
    public static SceneObject Panel(this SceneObject parent, string name = "Panel", Landmark? landmark = null)
    {
        var panel = parent.Box(name);
        panel.Plate(Looks.Panel, stopsPointer: true);
        if (landmark is { } mark) panel.AddRiverside(mark);
        panel.AddCorners();
        return panel;
    }

    /// <summary>A framed box with a title bar and a column for its content.</summary>
    public static PanelPart TitledPanel(this SceneObject parent, string title, Align align = Align.MiddleLeft)
    {
        var panel = parent.Box(title).Sized(width: Theme.SideWidth);
        var size = panel.Get<LayoutElement>()!;
        (size.MinHeight, size.FlexibleHeight) = (0, 0);
        panel.Plate(Looks.PanelWithHead, stopsPointer: true);
        panel.Add<VerticalLayout>(l => l.Padding = new(Theme.Pad, Theme.Pad, Theme.PanelHead + 24, Theme.Pad));
        panel.AddHeadLine();
        panel.AddCorners();
        var head = panel.Line(Theme.Tight, name: "Head").Free();
        head.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -Theme.Tight), new(-2 * Theme.Pad, Theme.Button));
        var text = head.Text(title, Theme.Title, align, "Title");
        text.SceneObject.Flexible();
        return new(panel, head, text, panel.Column(name: "Content").Flexible(height: 1));
    }

    /// <summary>A recessed box that groups related content.</summary>
    public static SceneObject Card(this SceneObject parent, Color? accent = null)
    {
        var card = parent.Column(padding: new(Theme.Gap), name: "Card");
        card.Plate(accent is { } color ? Looks.AccentCard(color) : Looks.Card);
        return card;
    }

    static void AddHeadLine(this SceneObject panel)
    {
        const float teeth = 8;
        var band = panel.Ornament("teeth", Theme.Gold400.Faded(0.24f));
        band.Type = ImageType.Tiled;
        Hang(band.SceneObject, Theme.PanelHead + 2, teeth);
        var line = panel.Box("Head line").Free();
        line.Plate(Looks.HeadLine);
        Hang(line, Theme.PanelHead, 2);

        static void Hang(SceneObject o, float top, float height) =>
            o.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -top), new(-2 * FrameWidth, height));
    }

    static void AddRiverside(this SceneObject panel, Landmark landmark)
    {
        const float frame = 7;      // the width of the panel's border with its thin inner line
        var land = panel.Box("Riverside").Free();
        land.Rect!.Stretch(frame, frame, frame, frame);
        land.Add<Riverside>(r =>
        {
            r.River = Art.Ornament("river");
            r.Landmark = Art.Of(landmark);
            r.Mirrored = landmark is Landmark.Camp or Landmark.Citadel;     // Their screens have more room on the right.
            r.PointerTarget = false;
        });
    }

    static void AddCorners(this SceneObject panel)
    {
        var corners = panel.Box("Corners").Free();
        corners.Rect!.Stretch(10, 10, 10, 10);
        corners.Add<Corners>(c =>
        {
            c.Sprite = Art.Ornament("corner");
            c.Color = Theme.Gold400.Faded(0.78f);
            c.PointerTarget = false;
        });
    }
}
