namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>A rectangle that converts points to and from shares of its size. An extent may be negative, which flips that axis.</summary>
public readonly record struct BoundsData(Vector2 MinSize, Vector2 Extends)
{
    /// <summary>0 on an axis without extent, so that degenerate geometry yields no NaN.</summary>
    public Vector2 InvExtends { get; } = new(Extends.X == 0 ? 0 : 1 / Extends.X, Extends.Y == 0 ? 0 : 1 / Extends.Y);

    public static BoundsData FromBottomLeft(Rect area) => new(area.Min, area.Size);
    public static BoundsData FromTopLeft(Rect area) => new(new(area.X, area.Max.Y), new(area.Width, -area.Height));

    public Vector2 Normalize(Vector2 point) => (point - MinSize) * InvExtends;
    public Vector2 Denormalize(Vector2 share) => MinSize + share * Extends;
}
