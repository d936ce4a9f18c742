/*
 * Sets up the layer, the number label and the animation settings that a
 * `UiItemAnimationController` plays. `Build` makes the curves into `UiAnimationConfig` components
 * through `Scale` and `Move`, groups them by purpose and hands them to the controller. The layer
 * lets the pointer through, so flying pictures do not block the screen below.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// <summary>Builds the layer in which pictures fly over the screen.</summary>
static class FlightsBuilder
{
    const float FlightSeconds = 0.7f;

    /// <summary>
    /// Curve times run from 0 to 1, as a share of the duration, so one curve serves animations of
    /// different lengths.
    /// </summary>
    static readonly Curve s_slowEnd = new(new(0, 0, 2, 2), new(1, 1)), s_slowStart = new(new(0, 0), new(1, 1, 2, 2));
    /// <summary>
    /// Swells to 1.3 at 40% of the time, which is 0.14 of 0.35 seconds, and ends at 1, so that the
    /// target is left at its normal size.
    /// </summary>
    static readonly Curve s_pop = new(new(0, 1, 4, 4), new(0.4f, 1.3f), new(1, 1));
    static readonly Curve s_dip = new(new(0, 1, -3, -3), new(0.4f, 0.8f), new(1, 1));
    /// <summary>
    /// `s_vanish` stays opaque for 80% of the time, 0.56 of 0.7 seconds, and ends at 0.2, not at 0.
    /// </summary>
    static readonly Curve s_flight = new(new(0, 1, 2, 2), new(0.3f, 1.25f), new(1, 0.45f)), s_vanish = new(new(0, 1), new(0.8f, 1), new(1, 0.2f));

    public static UiItemAnimationController Build(SceneObject screen, UiTopBar topBar)
    {
        var layer = screen.Box("Flights");
        layer.Add<CanvasGroup>(g => g.BlocksPointer = false);
        var number = layer.Text("", Theme.Heading.In(Theme.Negative), Align.MiddleCenter, "Amount");
        (number.Outline, number.OutlineColor) = (2.5f, Theme.Night900);
        number.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(240, Theme.Heading.Line));
        number.SceneObject.SetActive(false);

        var (pop, dip) = (Scale(layer, s_pop), Scale(layer, s_dip));
        // first up, then across
        var flight = Move(layer, FlightSeconds, s_slowStart, s_slowEnd, s_flight, s_vanish);
        // Moves just like `flight`, but has to be a separate component because its sounds differ.
        var toInventory = Move(layer, FlightSeconds, s_slowStart, s_slowEnd, s_flight, s_vanish);
        // Tied to the length of the flight: 0.7 - 0.1 = 0.6 seconds, shortly before the arrival.
        flight.m_sounds = [new(GameSound.Goods, FlightSeconds - 0.1f)];
        toInventory.m_sounds = [new(GameSound.Item)];
        // The movement curves are swapped against the flights, so x runs ahead and y catches up.
        // The size stays constant.
        var fall = Move(layer, 0.9f, s_slowEnd, s_slowStart, Curve.Constant(1), s_vanish);
        return layer.Add<UiItemAnimationController>(c =>
        {
            c.m_topBar = topBar;
            c.m_fallOutTextField = number;
            c.m_numberScaleUpAnimation = pop;
            c.m_numberScaleDownAnimation = dip;
            c.m_resourceAnimation = layer.Add<UiResourceAnimationConfig>(r =>
            {
                r.m_movement = flight;
                r.m_sourceHighlight = pop;
                r.m_targetHighlight = pop;
            });
            c.m_spendResourceAnimation = layer.Add<UiResourceAnimationConfig>(r =>
            {
                r.m_movement = fall;
                r.m_sourceHighlight = dip;
                r.m_targetHighlight = pop;
            });
            c.m_itemToInventoryAnimation = layer.Add<UiItemToInventoryAnimationConfig>(i => i.m_moveAnimation = toInventory);
        });
    }

    /// <summary>
    /// Changes only the scale. The layer holds several components of this type, so they are passed
    /// on by reference and not looked up by type.
    /// </summary>
    static UiAnimationConfig Scale(SceneObject layer, Curve scale) =>
        layer.Add<UiAnimationConfig>(a =>
        {
            a.m_duration = 0.35f;
            a.m_usePosition = false;
            a.m_useAlpha = false;
            a.m_scale = scale;
        });

    static UiAnimationConfig Move(SceneObject layer, float seconds, Curve x, Curve y, Curve scale, Curve alpha) =>
        layer.Add<UiAnimationConfig>(a =>
        {
            a.m_duration = seconds;
            a.m_movementX = x;
            a.m_movementY = y;
            a.m_scale = scale;
            a.m_alpha = alpha;
        });
}
