namespace Tarvenor.Ui.Framework.Kit;

/// Dresses a slider, and marks how much of its range cannot be paid for.
public sealed class SliderPart : Component, IControlLook
{
    /// The track is longer than the way of the knob's middle.
    const float BeyondWay = 17;

    [field: Authored] public Plate Fill { get; set; }
    [field: Authored] public Plate Knob { get; set; }
    [field: Authored] public RectTransform TooMuch { get; set; }

    public Slider Control => Get<Slider>()!;

    /// The share of the range that can be had, 0..1.
    [field: Authored]
    public float Limit
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            TooMuch.SceneObject.SetActive(field < 1);
            TooMuch.Hang(new(field, 0), Vector2.One, new(0, 0.5f), Vector2.Zero, new(BeyondWay, 0));
        }
    } = 1;

    public void Show(ControlState state, bool focused, bool instant)
    {
        bool off = state == ControlState.Disabled;
        Fill.Look = off ? Looks.TrackFillOff : Looks.TrackFill;
        Knob.Look = off ? Looks.KnobOff : focused ? Looks.KnobFocused : Looks.Knob;
    }
}
