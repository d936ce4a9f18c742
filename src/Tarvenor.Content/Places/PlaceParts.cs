namespace Tarvenor.Content.Places;

/// <summary>The paints and parts that the models on the world map share. One unit equals one tile, and fronts face the camera, towards -z.</summary>
static class PlaceParts
{
    public static readonly Paint
        Stone = Paint.Hex("#FFF0CE"), DarkStone = Paint.Hex("#DDC096"), Limestone = Paint.Hex("#FFFAEA"), Mud = Paint.Hex("#EEB672"),
        Paving = Paint.Hex("#FFE6B0"), Gold = Paint.Hex("#FFC02E"), Wood = Paint.Hex("#8A5A36"), Plank = Paint.Hex("#B98450"),
        Doorway = Paint.Hex("#3A2A2E"), Linen = Paint.Hex("#FFFFFF"),
        Owner = new(Color.White, Surface.Owned), DarkOwner = Owner.Shaded(0.7f);

    /// <summary>A tapered prism whose top can have a different paint. With a top radius of 0 it is a cone.</summary>
    public static void Drum(this MeshBuilder b, Paint paint, Vector3 foot, float radius, float topRadius, float height, int sides = 6, Paint? top = null)
    {
        Vector3[] low = Ring(foot, radius, sides), high = Ring(foot + new Vector3(0, height, 0), topRadius, sides);
        b.Skin(paint, low, high);
        if (topRadius > 0) b.Face(top ?? paint, foot, high);
    }

    public static void Tower(this MeshBuilder b, float x, float z, float radius, float height)
    {
        b.Drum(Stone, new(x, 0, z), radius * 1.15f, radius, height);
        b.Drum(Owner, new(x, height, z), radius * 1.35f, 0, radius * 2.4f);
    }

    public static void House(this MeshBuilder b, Paint wall, Paint roof, float x, float z, float width, float height)
    {
        b.Box(wall, x, 0, z, width, height, width);
        b.Box(roof, x, height, z, width * 1.2f, height * 0.55f, width * 1.2f, taper: 0.25f);
    }

    /// <summary>A pole with a flag in the owner's colour.</summary>
    public static void Banner(this MeshBuilder b, Vector3 foot, float height)
    {
        b.Box(Wood, foot.X, foot.Y, foot.Z, 0.022f, height, 0.022f);
        b.Sheet(Owner, litFromAbove: true, foot + new Vector3(0, 1, 0) * height, foot + new Vector3(0, 0.55f, 0) * height,
            foot + new Vector3(0.62f, 0.78f, -0.05f) * height);
    }

    public static void Obelisk(this MeshBuilder b, Paint tip, float x, float z, float height)
    {
        b.Box(Limestone, x, 0, z, 0.085f, height, 0.085f, taper: 0.65f);
        b.Box(tip, x, height, z, 0.06f, 0.07f, 0.06f, taper: 0);
    }

    /// <summary>A stepped pyramid. Returns the height and the width of its top.</summary>
    public static (float Height, float Width) Steps(this MeshBuilder b, float z, float width, int count, float rise, float inset)
    {
        for (int i = 0; i < count; i++)
            b.Box(i % 2 == 0 ? Stone : Limestone, 0, i * rise, z, width - i * inset, rise, width - i * inset, 0.93f, top: Limestone);
        return (count * rise, width - (count - 1) * inset);
    }

    /// <summary>Repeats the action in four rotations around the origin.</summary>
    public static void Around(this MeshBuilder b, Action draw)
    {
        for (int i = 0; i < 4; i++) b.At(0, 0, 0, i * 90, draw);
    }

    static Vector3[] Ring(Vector3 centre, float radius, int sides) =>
        [.. Enumerable.Range(0, sides).Select(i => MathF.SinCos((i + 0.5f) * MathF.Tau / sides)).Select(a => centre + new Vector3(a.Sin, 0, a.Cos) * radius)];
}
