using Tarvenor.Content.Figures.Rigs;
using Tarvenor.WorldMap.Figures;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for guardian figures, with the parts that all body types share. Horns, cloth and armour grow with the look.</summary>
abstract partial class Figure(int look, Palette palette, Physique body, Motion motion) : SkinBuilder
{
    protected static readonly Paint
        Gold = Paint.Hex("#E08E1C", Surface.Metal), Bronze = Paint.Hex("#B9743A", Surface.Metal),
        Ink = Paint.Hex("#20182C"), Ivory = Paint.Hex("#FFF0D0"), Wood = Paint.Hex("#8A5A34"), White = Paint.Hex("#FFF6E4");

    protected static readonly (float, float)[] FlameOutline =
        [(-0.12f, 0), (0.12f, 0), (0.2f, 0.3f), (0.06f, 0.8f), (0, 0.5f), (-0.12f, 0.62f), (-0.18f, 0.28f)];

    protected readonly Paint
        Skin = Paint.Hex(palette.Skin), Belly = Paint.Hex(palette.Belly), Dark = Paint.Hex(palette.Dark), Cloth = Paint.Hex(palette.Cloth),
        Glow = Paint.Hex(palette.Glow, Surface.Glow), Trim = look == 1 ? Bronze : Gold;

    /// <summary>From 1 to 3.</summary>
    protected int Look => look;
    protected Physique Body => body;
    protected Rig Rig { get; } = new();

    /// <summary>Also positions the joints, which are the same in all looks.</summary>
    public Mesh Build()
    {
        Underside = Belly;
        Draw();
        return ToMesh();
    }

    /// <summary>Call this after <see cref="Build"/>.</summary>
    public PoseClip Bake(FigureClip clip) => motion.Bake(Rig, clip);
    /// <summary>Call this after <see cref="Build"/>.</summary>
    public float WalkSpeed() => motion.WalkSpeed(Rig);

    protected abstract void Draw();

    /// <summary>Interpolates a value between the first and the last look.</summary>
    protected float Grown(float first, float last) => Maths.Lerp(first, last, (look - 1f) / (FigureAssets.Looks - 1));

    /// <summary>Binds the parts to the head, relative to its joint.</summary>
    protected void OnHead(float scale, Action draw)
    {
        using (On(Head))
        using (At(Rig[Head], scale: scale)) draw();
    }

    protected void Gem(Vector3 at, float radius, float height) =>
        Tube(Glow, 5, (at.X, at.Y - height, at.Z, 0), (at.X, at.Y, at.Z, radius, radius * 0.7f), (at.X, at.Y + height, at.Z, 0));

    /// <summary>Two crossed plates, so that it is visible from every side.</summary>
    protected void Flame(float thickness)
    {
        Plate(Glow, thickness, FlameOutline);
        using (At(default, turnY: 90)) Plate(Glow, thickness, FlameOutline);
    }

    /// <summary>A skull with a muzzle and a lower jaw. Sizes are half widths and half heights, and the muzzle's z is its length.</summary>
    protected void Snout(Vector2 skull, Vector3 muzzle, float drop, Paint? jaw = null, float jawThickness = 0.5f)
    {
        float w = skull.X, h = skull.Y, face = w * 0.55f;
        Tube(Skin, 8,
            (0, 0.02f, -w * 0.75f, w * 0.62f, h * 0.62f), (0, 0.06f, -0.02f, w, h), (0, 0.05f, face, w * 0.94f, h * 0.9f),
            (0, 0.05f - drop * 0.6f, face + muzzle.Z * 0.35f, muzzle.X * 1.12f, muzzle.Y * 1.25f), (0, 0.02f - drop, face + muzzle.Z, muzzle.X, muzzle.Y),
            (0, -drop, face + muzzle.Z * 1.08f, muzzle.X * 0.6f, muzzle.Y * 0.55f));
        Rig[Jaw] = Rig[Head] + new Vector3(0, -h * 0.55f, w * 0.37f);
        using (On(Jaw))
            Tube(jaw ?? Belly, 6,
                (0, -h * 0.55f, w * 0.2f, w * 0.62f, h * jawThickness * 0.7f),
                (0, -drop - muzzle.Y * 0.95f, w * 0.5f + muzzle.Z * 0.45f, muzzle.X * 0.95f, muzzle.Y * jawThickness),
                (0, -drop - muzzle.Y * 0.9f, w * 0.5f + muzzle.Z * 0.98f, muzzle.X * 0.7f, muzzle.Y * jawThickness * 0.7f));
    }

    /// <param name="turn">The outward rotation in degrees.</param>
    /// <param name="tilt">The angle in degrees by which the outer corners are raised. Higher values look fiercer.</param>
    protected void Eyes(Vector3 right, float radius, float turn, float tilt, Paint? lid = null)
    {
        foreach (int _ in BothSides())
            using (At(right, turnY: turn, turnZ: tilt, scale: radius))
            {
                Blob(Ink, default, new(1.35f, 1, 0.55f));
                Blob(Paint.Hex(palette.Eye), new(0, -0.05f, 0.26f), new(0.92f, 0.72f, 0.5f));
                Blob(Ink, new(0.06f, 0, 0.62f), new(0.3f, 0.5f, 0.2f), 4, 2);
                Box(lid ?? Skin.Shaded(0.82f), new(0, 0.42f, 0.05f), new(2.6f, 0.55f, 1.3f), 0.8f);
            }
    }

    /// <summary>Adds both ears on their bones, relative to the ear's base.</summary>
    protected void Ears(Vector3 right, Action draw)
    {
        foreach (int side in BothSides())
        {
            var ear = side > 0 ? EarR : EarL;
            Rig[ear] = Rig[Head] + right with { X = right.X * side };
            using (On(ear))
            using (At(right)) draw();
        }
    }

    /// <summary>A beard of five spikes on the jaw.</summary>
    protected void Beard(Paint paint, float top, float front)
    {
        using var _ = On(Jaw);
        for (int i = -2; i <= 2; i++)
            Spike(paint, new(i * 0.145f, top, front), new(i * 0.165f, -0.62f + Math.Abs(i) * 0.17f, front + 0.12f), 0.135f, 4, 0.8f);
    }

    /// <summary>Returns the position of the tip, where many figures have an ornament.</summary>
    /// <param name="rise">0 for a hanging tail, 1 for a raised one.</param>
    /// <param name="tip">The thickness of the end, relative to the base.</param>
    protected Vector3 Tail(Vector3 root, float length, float girth, float rise, float tip = 0.6f)
    {
        float part = length / 3;
        Rig[Tail1] = root;
        Rig[Tail2] = root + new Vector3(0, -part * 0.25f * (1 - rise), -part);
        Rig[Tail3] = root + new Vector3(0, part * (rise * 0.7f - 0.5f * (1 - rise)), -part * 1.9f);
        var end = Rig[Tail3] + new Vector3(0, part * rise, -part * (1 - 0.55f * rise));
        Tube(Skin, 6,
            new Knot(root + new Vector3(0, -girth * 0.3f, girth), girth, girth, Tail1), new Knot(Rig[Tail2], girth * 0.85f, girth * 0.85f, Tail2),
            new Knot(Rig[Tail3], girth * 0.68f, girth * 0.68f, Tail3), new Knot(end, girth * tip, girth * tip, Tail3));
        return end;
    }

    /// <summary>Positions the three joints of an arm or leg, given for the right side, and returns its bones.</summary>
    protected (Bone Top, Bone Middle, Bone End) Limb(int side, Bone right, Vector3 top, Vector3 middle, Vector3 end)
    {
        var first = Rig.OnSide(side, right);
        var mirror = new Vector3(side, 1, 1);
        Rig[first] = top * mirror;
        Rig[first + 1] = middle * mirror;
        Rig[first + 2] = end * mirror;
        return (first, first + 1, first + 2);
    }

    /// <summary>Adds parts to a bone of the right arm or leg, and mirrored parts to the left one.</summary>
    protected void OnBoth(Bone right, Action draw)
    {
        foreach (int side in BothSides())
            using (On(Rig.OnSide(side, right))) draw();
    }
}
