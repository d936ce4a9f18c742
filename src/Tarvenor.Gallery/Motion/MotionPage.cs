/*
 * Lays out three columns of running samples: curves that drive a dot, stepped and flying
 * animations, and transitions of layout and text. Fill gives each column to one method, which
 * builds the objects and attaches the animation components. Most samples start by themselves,
 * through looping clips, the controller's auto start, or Again, which calls an action on its first
 * frame and then at its interval. The Tool buttons play, stop or repeat the samples of the middle
 * column.
 */
using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Gallery.Motion;

/// <summary>All kinds of animations: curves and clips of the engine, sequences of steps, and transitions of screen elements.</summary>
[SceneBuilder("Gallery.Motion")]
sealed class MotionPage() : KitPage("Motion")
{
    const float LANE = 56, DOT = 32, THING = 96;

    /// <summary>
    /// Each curve leads from 0, 0 to 1, 1, so that one clip can serve them all. Only "Beyond and
    /// back" has a key above 1: at 1.12 the dot passes the end of its way by 12 percent of the
    /// way's length.
    /// </summary>
    static readonly (string Name, Curve Curve)[] s_curves =
    [
        ("Linear", Curve.Linear(0, 0, 1, 1)),
        ("Slow at both ends", Curve.EaseInOut(0, 0, 1, 1)),
        ("Slow at the end", new(new(0, 0, 2, 2), new(1, 1))),
        ("Slow at the start", new(new(0, 0), new(1, 1, 2, 2))),
        ("Beyond and back", new(new(0, 0, 3, 3), new(0.6f, 1.12f), new(1, 1))),
        ("In steps", new(new(0, 0), new(0.3f, 0.5f), new(0.6f, 0.5f), new(1, 1))),
    ];

    protected override void Fill(SceneObject page)
    {
        var columns = page.Shares(944, Theme.Pad);
        Curves(columns.Column().Share());
        Steps(columns.Column().Share());
        Transitions(columns.Column().Share());
    }

    static void Curves(SceneObject column)
    {
        column.Section("Curves, played as clips");
        foreach (var (name, curve) in s_curves)
        {
            column.Text(name, Theme.Small);
            var lane = column.Box("Lane").Sized(height: LANE);
            lane.Plate(Looks.Trough);
            var way = lane.Box("Way");
            // The way ends 28 short of the lane on both sides. The dot is 32 wide and centred on
            // its anchor, so at 0 and 1 it stays 12 inside the lane.
            way.Rect!.Stretch(LANE / 2, 0, LANE / 2, 0);
            var dot = way.Box("Dot");
            dot.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0.5f), Vector2.Zero, new(DOT));
            dot.Plate(Looks.Knob);
            // The clip finds the dot by the path Way/Dot below the lane, so the names of the boxes
            // must match it.
            lane.Add<ClipPlayer>(p => p.Clips = [ThereAndBack(curve)]);
        }
    }

    /// <summary>Pauses at both ends.</summary>
    static AnimationClip ThereAndBack(Curve curve) => new AnimationClip("Slide", 4, loop: true).Track<RectTransform>("Way/Dot",
        Curve.Linear(0, 0, 4, 4), (dot, time) =>
    {
        // The track's curve passes the time through unchanged, 0 to 4. The dot goes out from 0 to
        // 1 and rests until 2.5, since 3.5 - 2 = 1.5 is still cut to 1. It comes back until 3.5
        // and rests until 4. The way back plays the curve in reverse.
        float share = curve.Evaluate(Maths.Clamp01(time < 2 ? time : 3.5f - time));
        (dot.AnchorMin, dot.AnchorMax) = (new(share, 0.5f), new(share, 0.5f));
    });

    static void Steps(SceneObject column)
    {
        column.Section("Steps of an animation");
        var stage = column.Card().Sized(height: 216);
        // With the layout on, the card would arrange its children itself and override the position
        // set in Thing.
        stage.Get<VerticalLayout>()!.Enabled = false;
        var thing = Thing(stage, "resource/m_ankh", new(0, 0));
        thing.Add<UiAnimationConfig>(c =>
        {
            c.m_duration = 0.6f;
            c.m_scale = new(new(0, 0, 3, 3), new(0.7f, 1.2f), new(1, 1));
            c.m_alpha = Curve.Linear(0, 0, 0.5f, 1);
        });
        // Swings to 14, over to -14 and back to 0, so the next step starts upright.
        thing.Add<UiAnimationConfig>(c =>
        {
            c.m_isStep = true;
            c.m_duration = 0.8f;
            c.m_useRotation = true;
            c.m_rotationZ = new(new(0, 0), new(0.25f, 14), new(0.75f, -14), new(1, 0));
        });
        // Begins at scale 1 and alpha 1, where the first config ends, so the thing does not jump
        // before it grows and fades.
        thing.Add<UiAnimationConfig>(c =>
        {
            c.m_isStep = true;
            c.m_duration = 0.5f;
            c.m_scale = Curve.EaseInOut(0, 1, 1, 1.5f);
            c.m_alpha = Curve.EaseInOut(0, 1, 1, 0);
        });
        var steps = thing.Add<UiAnimationController>(c =>
        {
            c.m_autoStart = true;
            c.m_autoRestart = true;
        });

        var tools = column.Shares(Theme.Button);
        Tool(tools, "Play", () => steps.Play());
        Tool(tools, "Stop", () => steps.Stop(restore: false));

        column.Section("Copies that fly");
        var yard = column.Card().Sized(height: 216);
        yard.Get<VerticalLayout>()!.Enabled = false;
        var from = Thing(yard, "resource/m_gold", new(-180, 0));
        var to = Thing(yard, "resource/m_storageGold", new(180, 0));
        var flight = yard.Add<UiMoveToAnimation>(m =>
        {
            m.m_source = from.Rect!;
            m.m_target = to.Rect!;
            m.m_parent = yard.Rect!;
            m.m_speed = 0.8f;
            m.m_alphaEnd = 0.3f;
        });
        // An infinite interval leaves just the run on the first frame; the Fly button starts more.
        yard.Add<Again>(a => (a.Seconds, a.Act) = (float.PositiveInfinity, flight.StartAnimation));
        Tool(tools, "Fly", flight.StartAnimation);
        column.Section("Effects of styles");
        var texts = column.Line(Theme.Pad);
        texts.Text("Shadow", Theme.Title).Skin().SetStyle(new UiTextStyle { ShadowColor = Theme.Turquoise400.Faded(0.6f), ShadowDistance = new(4, -4) });
        texts.Text("Outline", Theme.Title).Skin().SetStyle(new UiTextStyle { OutlineColor = Theme.Face(ButtonKind.Red), OutlineSize = new(2, 2) });
        texts.Text("Glow", Theme.Title).Skin().SetStyle(new UiTextStyle { GlowColor = Theme.Turquoise400, GlowSize = 8, Material = Art.Glow });
        column.Text("A gradient in capitals", Theme.Title).Skin().SetStyle(new UiTextStyle { UpperCase = true, GradientColorBottom = Theme.Gold700 });
    }

    static void Transitions(SceneObject column)
    {
        column.Section("A part that folds");
        var part = column.Card().Sized(height: 120);
        // Cuts off the text where the folding card no longer covers it.
        part.Add<RectMask>();
        part.Text("There is more to say about it", Theme.Body);
        var fold = part.Add<UiLayoutElementScaleAnimation>(f => f.m_layoutElement = part.Get<LayoutElement>()!);
        column.Add<Again>(a => (a.Seconds, a.Act) = (1.6f, fold.ToggleExpand));

        column.Section("A part that slides");
        var room = column.Box("Room").Sized(height: Theme.Button);
        var slider = room.Box("Sliding");
        slider.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(200, Theme.Button));
        slider.Plate(Looks.RowChosen);
        slider.Text("There and back", Theme.Strong, Align.MiddleCenter).SceneObject.Rect!.Stretch();
        var slide = slider.Add<UiSimpleTranslationAnimation>(s => s.m_targetTranslation = new(260, 0));
        // Any state but PrimaryPosition leads back to the primary position, so the part only sets
        // out when it is fully at its start.
        room.Add<Again>(a => (a.Seconds, a.Act) = (1.2f, () =>
        {
            if (slide.State == UiSimpleTranslationAnimation.AnimationState.PrimaryPosition) slide.AnimateToSecondaryPosition();
            else slide.AnimateToPrimaryPosition();
        }
        ));

        column.Section("Texts that flash, blink and fade");
        var flash = column.Text("Not enough gold", Theme.Heading);
        var flasher = flash.Add<UiFlasher>(f =>
        {
            f.m_text = flash;
            f.m_textStyle = AmountStyles.Plain;
            f.m_toColor = Theme.Negative;
            f.m_stayInFlashedState = false;
        });
        flash.Add<Again>(a => (a.Seconds, a.Act) = (2, () => flasher.Enabled = true));
        // Created empty, because Initialize supplies both texts.
        var blink = column.Text("", Theme.Heading);
        var formatter = blink.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
        blink.Add<UiSimpleTextBlinker>(b =>
        {
            b.m_text = blink;
            b.m_textFormatter = formatter;
        }).Initialize("Your ally needs help", "Press to see who");
        // The trigger on becoming visible is off, so that Again alone starts the fade, every 2
        // seconds.
        var fade = column.Text("Saved", Theme.Heading.In(Theme.Positive)).Add<UiAlphaAnim>(f => f.m_triggerOnBecameVisible = false);
        fade.Add<Again>(a => (a.Seconds, a.Act) = (2, () => fade.FadeOut(1.5f)));
    }

    /// <summary>
    /// The parent of the glyph's picture is the object that is placed, returned and animated, not
    /// the picture itself. The position counts from the centre of the stage, so -180 and 180 put
    /// two things 360 apart.
    /// </summary>
    static SceneObject Thing(SceneObject stage, string icon, Vector2 at)
    {
        var thing = stage.Glyph(icon, THING).Transform.Parent!.SceneObject;
        thing.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), at, new(THING));
        return thing;
    }

    static void Tool(SceneObject tools, string caption, Action act)
    {
        var button = tools.Button(ButtonKind.LightBlue, caption);
        button.SceneObject.Share();
        button.Get<Button>()!.Clicked += act;
    }
}
