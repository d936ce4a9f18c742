/*
 * Fills the grid with effects that run by themselves, answer a click or fit a graphic to the
 * screen. AddCards calls one method for each group, and the order of these calls is the order of
 * the cards. The shaking chests share Shaker, which builds an animator with a resting and a
 * shaking state, while particles come from Sparks when they run by themselves and from AddBurst
 * when they wait for a button. Effects are handed their targets explicitly, so a graphic, animator
 * or button has to exist before the effect that refers to it.
 */
using Tarvenor.Gallery.Motion;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.LayoutRules;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Materials;
using Tarvenor.Ui.Widgets.Triggers;

namespace Tarvenor.Gallery.Effects;

[SceneBuilder("Gallery.EffectLoops")]
sealed class LoopEffectsPage() : EffectPage("Loops, triggers and screen fitting")
{
    /// <summary>
    /// Names the clip, its state and the trigger that starts it, so the click trigger and the
    /// controller built in Shaker have to agree on it.
    /// </summary>
    const string SHAKE = "shake";

    /// <summary>
    /// Ends on the value it starts with, so that a loop repeats without a jump.
    /// </summary>
    static readonly Curve s_swing = new(new(0, -1), new(0.5f, 1), new(1, -1));
    /// <summary>
    /// Degrees over half a second, in swings that grow weaker. The last key is 0, so the picture
    /// stands upright again when the shake ends.
    /// </summary>
    static readonly Curve s_shake = new(new(0, 0), new(0.1f, 12), new(0.25f, -12), new(0.4f, 8), new(0.5f, 0));

    protected override void AddCards()
    {
        AddPulses();
        AddReflex();
        AddAnimators();
        AddParticles();
        AddTriggers();
        AddTilt();
        AddScreenFitting();
    }

    void AddPulses()
    {
        PictureCard("Alpha pulse", GOLD).Add<UiAlphaPulse>(pulse => pulse.m_min = 0.3f);
        PictureCard("Scale pulse", GOLD).Add<UiScaleAnim>();
        PictureCard("Swell every 2 seconds", GOLD).Add<UiTimedScaleHalfSineAnimation>(swell => swell.m_repeatDuration = 2);
        var warning = Card("Colour wave").Text("Under attack", Theme.Value, Align.MiddleCenter);
        warning.Add<UiColorAnim>(wave =>
        {
            wave.m_color1 = Theme.Sand100;
            wave.m_color2 = Theme.Negative;
            wave.m_targets = [warning];
        });
        var wheel = PictureCard("Loading", "action/m_settings");
        wheel.Add<LoadingImage>(spinner =>
        {
            spinner.m_image = wheel;
            spinner.m_isLoading = true;
        });
    }

    void AddReflex()
    {
        var portrait = PictureCard("Reflex", PORTRAIT).SceneObject;
        portrait.Add<ShapeMask>();
        // The light is a child of the masked portrait and has the same size, so the mask can cut
        // it off at the portrait's edge.
        var light = Centred(portrait);
        light.Add<Image>(image => image.Color = Color.White.Faded(0.5f));
        light.Add<UiShearEffect>(shear =>
        {
            shear.m_shearingAxis = UiShearingAxis.Y;
            shear.m_shear = new(0.3f, 0);
        });
        light.Add<UiSetupArmyReflexAnim>(reflex =>
        {
            // Both pivots lie outside 0 to 1. Taken across a box 150 wide that hangs on the
            // centre, 1.7 puts it from -255 to -105 and -0.7 from 105 to 255, while the portrait
            // only reaches from -75 to 75. The light is thus out of sight at both ends of its way.
            reflex.m_pivotA = 1.7f;
            reflex.m_pivotB = -0.7f;
            reflex.m_pauseDuration = 0.3f;
        });
    }

    void AddAnimators()
    {
        var shaker = Shaker(PictureCard("Chest that shakes", CHEST));
        var chest = shaker.Add<UiChestAnimation>(animation => animation.m_animator = shaker);
        chest.Add<Again>(once =>
        {
            // An interval that never runs out leaves no repeat, so the chest animation is started
            // a single time.
            once.Seconds = float.PositiveInfinity;
            once.Act = chest.StartAnimation;
        });

        // The curve runs between -1 and 1, which turns the pictures between -20 and 20 degrees.
        var clip = new AnimationClip("sway", 1, loop: true).Track<Transform>("", s_swing, static (transform, value) => Turn(transform, 20 * value));
        var sway = new AnimatorController("Sway").Add("sway", clip);
        var stage = Card("Random start");
        foreach (float x in (float[])[-70, 0, 70])
        {
            // The three animators share one controller. Without different starting points they
            // would sway in step, so each gets a random start within the whole clip; the name
            // given below has to be that of the state.
            var animator = Picture(Centred(stage, 70, 70, x), CHEST).Add<Animator>(a => a.Controller = sway);
            animator.Add<PlayRandomAnimStart>(start =>
            {
                start.m_animator = animator;
                start.m_name = "sway";
                start.m_end = 1;
            });
        }

        Picture(Centred(Centred(Card("Curves"), 0, 0), 100, 100), GOLD).Add<RectAnimator>(curves =>
        {
            curves.m_animSpeed = 0.4f;
            // Only the sideways position and the turn in the plane follow the swing, the other
            // curves are held at 0. With scales of 50 and -60, a curve value of 1 stands for a
            // shift of 50 and a turn of -60, so the two have opposite signs.
            curves.m_positionCurveX = curves.m_rotationCurveZ = s_swing;
            curves.m_positionCurveY = curves.m_rotationCurveX = curves.m_rotationCurveY = Curve.Constant(0);
            curves.m_positionScale = 50;
            curves.m_rotationScale = -60;
        });
    }

    void AddParticles()
    {
        // The steady rate is 0, which leaves the emission to the curve: 70 at both ends and none
        // halfway.
        Sparks(Card("Emission curve"), 0).Add<ParticleAnimator>(rate =>
        {
            rate.m_emitCurve = new(new(0, 70), new(0.5f, 0), new(1, 70));
            rate.m_animSpeed = 0.3f;
        });
        var window = Centred(Card("Clipped particles"), 140, 70);
        window.Add<Image>(image => image.Color = Theme.Night600);
        var sparks = Sparks(window, 90);
        sparks.Add<UiParticleMask>(mask =>
        {
            mask.m_renderer = sparks;
            mask.m_sourceMask = window.Rect;
        });
    }

    void AddTriggers()
    {
        var stage = Card("Shake, then dim by callback");
        var chest = Picture(Centred(stage, 110, 110, y: 50), CHEST);
        var darkener = chest.Add<UiSpriteDarkener>(d => d.m_targets = [chest]);
        // The clip from Shaker calls the callback at its end, so the picture dims only after the
        // shake. The brightness then flips: from 1 it goes to 0.4, and the next shake brings it
        // back to 1.
        chest.Add<UiAnimationCallback>().m_callback = () => darkener.SetBrightness(darkener.m_brightness < 1 ? 1 : 0.4f);
        stage.Add<UiPlayAnimationOnButtonClick>(trigger =>
        {
            trigger.m_button = AddButton(stage, "Shake");
            trigger.m_buttonAnimator = Shaker(chest);
            trigger.m_triggerName = SHAKE;
        });

        AddBurst<UiPlayParticleOnButtonClick>(AddButton(Card("Particles on click"), "Sparkle"));
        // HideForASecond switches the button off one frame after the click and on again a second
        // later. Particles that depend on the button would disappear with it, which is why this
        // card takes the persistent trigger.
        var vanishing = AddButton(Card("Particles outlive the button"), "Vanish");
        AddBurst<UiPlayPersistentOneShotParticleOnButtonClick>(vanishing);
        vanishing.Add<HideForASecond>(hide => hide.Button = vanishing);
    }

    void AddTilt()
    {
        var window = Centred(Card("Tilt: move the mouse"), 200, 160);
        // Cuts the city off at the window's edges while the effect moves it.
        window.Add<RectMask>();
        var city = window.Box("City");
        city.Add<RawImage>(image => image.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        window.Add<UiAccelerometerImageModifier>(tilt =>
        {
            tilt.m_target = city.Rect!;
            tilt.m_range = new(60, 20);
            tilt.m_scale = new(4);
            tilt.m_damping = new(0.05f);
        });
    }

    void AddScreenFitting()
    {
        var screen = Centred(Card("Safe area"), 120, 200);
        // Added before the content and therefore drawn behind it, so the gold shows wherever the
        // safe area pulls the content in, here by 24 at the top and 12 at the bottom.
        var strips = screen.Box("Strips").Add<Image>(image => image.Color = Theme.Gold700);
        var content = screen.Box("Content").Add<Image>(image => image.Color = Theme.Night600);
        screen.Add<UiSafeArea>(area =>
        {
            area.m_enabled = true;
            area.m_pixelsTop = 24;
            area.m_pixelsBottom = 12;
            area.m_target = content.SceneObject.Rect;
            area.m_decorators = strips.SceneObject;
            area.m_canvasScaler = screen.Add<CanvasScaler>();
        });
        PictureCard("As wide as the window is", PORTRAIT).Add<ScaleWithScreenWidth>(scale => scale.m_referenceAspectRatio = 16f / 9);

        var spot = Centred(Card("Invisible, but clickable"));
        var found = Picture(spot.Box("Gold"), GOLD);
        // Only the picture is switched, not the object with the button, so the spot still takes
        // clicks while there is nothing to see.
        found.Enabled = false;
        spot.Add<UIInvisible>();
        spot.Add<Button>().Clicked += () => found.Enabled = !found.Enabled;
    }

    static Button AddButton(SceneObject stage, string caption)
    {
        var part = Centred(stage, 180, 72, y: -60).Line(align: Align.MiddleCenter).Button(ButtonKind.LightBlue, caption);
        part.SceneObject.Flexible();
        return part.Get<Button>()!;
    }

    /// <summary>
    /// The constraint also admits the persistent trigger, which takes the same two settings. The
    /// burst sits on the button's own object.
    /// </summary>
    static void AddBurst<T>(Button button) where T : UiPlayParticleOnButtonClick, new() => button.Add<T>(trigger =>
    {
        trigger.m_button = button;
        trigger.m_particleSystem = Glitter.BurstOn(button.SceneObject, new(80, 30));
    });

    static ParticleSystem Sparks(SceneObject parent, float perSecond)
    {
        var sparks = Glitter.On(parent, perSecond, new(70, 40));
        // Starts without a click, unlike the bursts, which wait for their trigger.
        sparks.PlayOnWake = true;
        return sparks;
    }

    static Animator Shaker(Image picture)
    {
        // Turns the picture for the length of the curve, 0.5 seconds, and calls the callback at
        // the last moment. A caller who wants to hear of the end adds a UiAnimationCallback to the
        // same picture.
        var clip = new AnimationClip(SHAKE, s_shake.Length).Track<Transform>("", s_shake, Turn)
            .At<UiAnimationCallback>(s_shake.Length, static callback => callback.InvokeCallback());
        // The trigger leads into the shake from any state, and the end of the shake leads back to
        // rest, from where the next trigger can start it again.
        var controller = new AnimatorController("Chest").Add("rest").Add(SHAKE, clip).GoFromAny(SHAKE, When.Trigger(SHAKE)).GoAtEnd(SHAKE, "rest");
        return picture.Add<Animator>(animator => animator.Controller = controller);
    }

    static void Turn(Transform transform, float degrees) => transform.LocalAngles = new(0, 0, degrees);
}
