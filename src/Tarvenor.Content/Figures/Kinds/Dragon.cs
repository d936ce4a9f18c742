/*
 * Models a winged figure whose wing skin is made of triangles stretched between bones, unlike its
 * other parts, which are solids. TrunkLegsAndWingBones comes first, since Membrane reads the
 * wing's points and bones. Head, spines and tail follow, and a chest scope opened near the end of
 * Draw holds the belly plates and shoulder guards.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Red, with leathery wings and fire in its mouth, on its chest and on its tail.</summary>
sealed class Dragon(int look) : WingedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#C2382E", "#FFC46A", "#5A2634", "#8A2A2A", Palette.Fire, "#FFE36A");
    static readonly Physique s_body =
        new() { Length = 1.8f, Hip = 1.1f, Shoulder = 1.6f, Depth = 1, NeckOut = 0.55f, NeckUp = 0.85f, NeckGirth = 0.3f, Leg = 0.15f, Span = 2.8f };

    protected override void Draw()
    {
        TrunkLegsAndWingBones();
        foreach (int side in BothSides()) Membrane(side);
        OnHead(1.5f, DrawHead);
        Spines();
        var tip = Tail(new(0, 1.05f, -0.8f), length: 2.9f, girth: 0.3f, rise: 0.6f, tip: 0.2f);
        using (On(Tail3))
        using (At(tip, turnX: -40, scale: Grown(0.7f, 1.1f))) Flame(0.1f);

        using var chest = On(Chest);
        // Three glowing plates go down the chest from y 1.62 to 1.2, and their half-width shrinks
        // from 0.2 to 0.14.
        for (int i = 0; i < 3; i++)
            using (At(new(0, 1.62f - i * 0.21f, 0.55f + i * 0.06f), turnX: -16)) Plate(Glow, 0.1f, (-0.2f + i * 0.03f, 0), (0.2f - i * 0.03f, 0), (0, -0.14f));
        // Only the shoulder guards may follow this return, as the first look skips the rest of the
        // method.
        if (Look == 1) return;
        foreach (int _ in BothSides()) Blob(Trim, new(0.44f, 1.6f, 0.2f), new(0.16f, 0.26f, 0.26f));
    }

    /// <summary>
    /// Covers one wing with three panels between the arm's joints and the trailing edge. Corners
    /// carry their own bones, so the skin stretches as the wing folds.
    /// </summary>
    void Membrane(int side)
    {
        var at = WingPoints;
        float depth = Grown(0.8f, 1), y = at[0].Y;
        Vector3[] ends = [new(0.3f, y, -0.9f * depth), new(at[1].X + 0.05f, y, -1.25f * depth), new(at[2].X + 0.15f, y, -1.2f * depth), at[3]];
        for (int i = 0; i < 3; i++)
        {
            var paint = Paint.Hex("#F08A3A").Mixed(Paint.Hex("#D85A34"), i * 0.4f);
            // The last panel has no further joint to start from, so it shares the root at[2] with
            // the second. The notch is the midpoint of two edge points moved forward, which gives
            // the wing its scalloped edge.
            Vector3 root = at[Math.Min(i + 1, 2)], below = root - Vector3.UnitY, notch = (ends[i] + ends[i + 1]) / 2 + new Vector3(0, 0, i < 2 ? 0.26f : 0.12f);
            // Neighbouring panels meet at ends[i + 1]. This panel binds it to its outer bone and
            // the next one to its inner bone, which is the same WingBone(side, i + 1), so the seam
            // stays closed in motion.
            var (inner, outer) = (WingBone(side, i), WingBone(side, i + 1));
            Face(paint, below, [root, ends[i], notch], [outer, inner, inner]);
            Face(paint.Shaded(0.94f), below, [root, notch, ends[i + 1]], [outer, inner, outer]);
            // Fills the triangle between two successive joints and the edge. In the last panel
            // at[i] and root are the same point, and the triangle would have no area.
            if (i < 2) Face(paint, below, [at[i], ends[i], root], [inner, inner, outer]);
            Tube(Dark, 4, new Knot(root, 0.05f, 0.05f, outer), new Knot(ends[i], 0.015f, 0.015f, inner));
        }
        using (On(WingBone(side, 2))) Spike(Ivory, at[2], at[2] + new Vector3(0, 0.1f, 0.34f), 0.07f);
    }

    void DrawHead()
    {
        Snout(new(0.28f, 0.25f), new(0.16f, 0.11f, 0.5f), drop: 0.07f);
        Eyes(new(0.2f, 0.12f, 0.14f), 0.085f, turn: 44, tilt: 24);
        using (On(Jaw)) Tube(Glow, 5, (0, -0.1f, 0.2f, 0.13f, 0.05f), (0, -0.13f, 0.6f, 0.09f, 0.04f));
        float horn = Grown(0.6f, 1.15f);
        foreach (int _ in BothSides())
        {
            Spike(Skin, new(0.09f, 0, 0.6f), new(0.1f, 0.15f, 0.52f), 0.05f);
            Tube(Ivory, 5, (0.15f, 0.2f, -0.08f, 0.09f), (0.2f, 0.34f, -0.08f - 0.34f * horn, 0.07f), (0.2f, 0.34f + 0.22f * horn, -0.08f - 0.66f * horn, 0));
            Spike(Dark, new(0.24f, 0, -0.05f), new(0.42f * horn + 0.1f, -0.02f, -0.3f), 0.08f);
        }
    }

    void Spines()
    {
        for (int i = 0; i < 11; i++)
        {
            // Three runs follow neck, back and tail, each counted from its own start. Spine 8, for
            // example, is the second of the tail run and stands at y 1.22, z -1.29. The bone
            // choice below splits at the same 3 and 7, so both must change together.
            Vector3 foot = i switch
            {
                < 3 => new(0, 2.4f - i * 0.22f, 0.42f - i * 0.08f),
                < 7 => new(0, 1.9f - (i - 3) * 0.12f, 0.06f - (i - 3) * 0.25f),
                _ => new(0, 1.28f - (i - 7) * 0.06f, -0.95f - (i - 7) * 0.34f),
            };
            using (On(i < 3 ? Neck : i < 5 ? Chest : i < 7 ? Hips : i < 9 ? Tail1 : Tail2)) Spike(Dark,
                foot, foot + new Vector3(0, 0.3f - i * 0.01f, -0.22f), 0.1f);
        }
    }
}
