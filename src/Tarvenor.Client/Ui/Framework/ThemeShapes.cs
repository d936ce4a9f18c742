namespace Tarvenor.Ui.Framework;

/// <summary>The shapes that boxes are made of. Add a new one here; the content tool draws all of them.</summary>
public static partial class Theme
{
    static readonly HashSet<Shape> s_shapes =
    [
        .. new float[] { 0, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 15, 16, 18, 20, 28, 36, 60 }.Select(radius => new Shape(radius)),
        new(8, 1.5f), new(8, 2), new(9, 2), new(11, 1), new(11, 1.5f), new(12, 1.5f), new(12, 2),
        new(12, 3), new(13, 2), new(15, 2), new(16, 1.5f), new(16, 2), new(16, 3),
        new(17, 3), new(18, 2), new(19, 2), new(20, 1.5f), new(20, 2), new(28, 3), new(28, MarkerRing), new(33, 3), new(36, 3), new(60, 3),
        new(12, 0, 13), new(16, 0, 3), new(16, 0, 16), new(20, 0, 4),
    ];

    public static IReadOnlyCollection<Shape> Shapes => s_shapes;

    /// <summary>A filled box with round corners; half of its height makes a disc or a pill.</summary>
    public static Shape Filled(float radius) => Known(new(radius));
    public static Shape Outline(float radius, float width) => Known(new(radius, width));
    public static Shape Shadow(float radius, float blur) => Known(new(radius, 0, blur));

    static Shape Known(Shape shape) => s_shapes.Contains(shape) ? shape : throw new ArgumentException($"the theme does not list {shape}");
}
