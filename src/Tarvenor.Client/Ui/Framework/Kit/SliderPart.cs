namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a slider. It marks the part of the range that the player cannot afford.</summary>
public sealed class SliderPart : Component, IControlLook
{
    /// <summary>How far the track extends beyond the travel of the knob's centre.</summary>
    const float BeyondWay = 17;

    [field: Authored] public Plate Fill { get; set; }
    [field: Authored] public Plate Knob { get; set; }
    [field: Authored] public RectTransform TooMuch { get; set; }

    public Slider Control => Get<Slider>()!;

    /// <summary>The affordable fraction of the range, 0 to 1.</summary>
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

    public void Show(ControlState state, bool instant)
    {
        bool off = state == ControlState.Disabled;
        Fill.Look = off ? Looks.TrackFillOff : Looks.TrackFill;
        Knob.Look = off ? Looks.KnobOff : Looks.Knob;
    }
}
