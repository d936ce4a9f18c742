namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Draws the river at the foot of a panel, and a landmark that is reflected in it. They grow with the panel's width.</summary>
public sealed class Riverside : Graphic
{
    /// <summary>The widths of the two pictures, and the distance of the landmark's foot from the river's lower and left edges.</summary>
    public const int Width = 1584, LandmarkWidth = 600, Bank = 128, LandmarkX = 170;

    public const float ReflectionHeight = 0.5f, ReflectionStrength = 0.35f;

    /// <summary>Pixels per unit in the pictures. With this number they take half the memory, and the silhouettes are still sharp.</summary>
    public const float Detail = 0.75f;

    [field: Authored] public Sprite? River { get => field.OrNone(); set => Change(ref field, value); }
    [field: Authored] public Sprite? Landmark { get => field.OrNone(); set => Change(ref field, value); }
    /// <summary>Moves the landmark to the right side.</summary>
    [field: Authored] public bool Mirrored { get; set => Change(ref field, value); }

    public override Texture? MainTexture => River?.Texture;

    protected override void Build(VertexBuilder v)
    {
        if (River is not { } river || Landmark is not { } landmark) return;
        Add(river, Vector2.Zero, 1, Color);
        Add(landmark, new(LandmarkX, Bank), 1, Color);
        Add(landmark, new(LandmarkX, Bank), -ReflectionHeight, Color.Faded(ReflectionStrength));

        void Add(Sprite sprite, Vector2 from, float height, Color color)
        {
            float scale = Area.Width / Width;
            var (uv, to) = (sprite.OuterUv, from + sprite.Size * new Vector2(1, height) / Detail);
            if (Mirrored) (from.X, to.X) = (Width - from.X, Width - to.X);
            v.AddQuad(Area.Min + from * scale, Area.Min + to * scale, uv.Min, uv.Max, color);
        }
    }
}
