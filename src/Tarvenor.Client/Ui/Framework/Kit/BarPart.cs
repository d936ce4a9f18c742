namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A progress bar with an optional preview of added progress.</summary>
public sealed class BarPart : Component
{
    /// <summary>Fills shorter than this show no highlight.</summary>
    const float LeastForShine = 24;

    [field: Authored] public RectTransform Fill { get; set; }
    [field: Authored] public RectTransform More { get; set; }
    [field: Authored] public SceneObject? Shine { get; set; }
    [field: Authored] public Text? Caption { get; set; }

    /// <summary>The colour of the fill.</summary>
    public Color Color { set => Fill.Get<Plate>()!.Look = Looks.BarFill(value, thin: Shine == null); }

    /// <summary>The filled fraction, 0 to 1.</summary>
    [field: Authored] public float Value { get; set => Set(ref field, value); }
    /// <summary>The previewed additional fraction, 0 to 1.</summary>
    [field: Authored] public float Added { get; set => Set(ref field, value); }

    protected override void OnEnabled() => Place();
    protected override void OnRectChanged() => Place();

    void Set(ref float field, float value)
    {
        field = Maths.Clamp01(value);
        if (Fill != null) Place();
    }

    void Place()
    {
        var room = Fill.Outer!.Size;
        Stretch(Fill, Value, room);
        Stretch(More, Added > 0 ? Math.Min(1, Value + Added) : 0, room);
        Shine?.SetActive(Fill.Size.X > LeastForShine);
    }

    /// <summary>A fill is at least as wide as it is high, so that its ends stay round.</summary>
    static void Stretch(RectTransform part, float share, Vector2 room)
    {
        part.SceneObject.SetActive(share > 0);
        part.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, new(Math.Max(room.Y, room.X * share), 0));
    }
}
