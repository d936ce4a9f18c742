/*
 * Constructs a bird whose wings and tail are made of single feather plates. TrunkLegsAndWingBones
 * runs first because Feathers takes its positions from WingPoints and its bones from WingBone.
 * Feathers is called twice per wing, once for the long row and once for the covering row, and
 * TailFan sets up its own tail joint. The last two scopes in Draw hold the chest pendant.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>A bird of red and gold with a fan of tail feathers.</summary>
sealed class Phoenix(int look) : WingedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#E8502E", "#FFC24A", "#B02E3A", "#2F8F6A", Palette.Healer, "#FFF2B0");
    static readonly Physique s_body =
        new()
        {
            Length = 1.3f,
            Hip = 0.95f,
            Shoulder = 1.65f,
            Chest = 0.46f,
            Rump = 0.42f,
            NeckOut = 0.2f,
            NeckUp = 0.66f,
            NeckGirth = 0.22f,
            Leg = 0.085f,
            Span = 2.1f,
        };
    static readonly Paint s_orange = Paint.Hex("#FF9A2E"), s_yellow = Paint.Hex("#FFC84A");

    protected override void Draw()
    {
        TrunkLegsAndWingBones();
        Underside = null;
        foreach (int side in BothSides())
        {
            Feathers(side, count: 11, isCover: false);
            Feathers(side, count: 8, isCover: true);
        }
        TailFan();
        OnHead(1.45f, DrawHead);
        using var chest = On(Chest);
        using var pendant = At(new(0, 1.48f, 0.53f), turnX: -22);
        Plate(Trim, 0.08f, (-0.24f, 0.16f), (0.24f, 0.16f), (0, -0.26f));
        Gem(new(0, 0.02f, 0.06f), 0.1f, 0.14f);
    }

    /// <summary>Adds a row of feathers along a wing: the long flight feathers, or the short ones that cover their base.</summary>
    void Feathers(int side, int count, bool isCover)
    {
        var points = WingPoints;
        for (int i = 0; i < count; i++)
        {
            // The half step keeps along strictly between 0 and 1, so part is 0, 1 or 2 and
            // points[part + 1] stays within the four points of the wing. Flight feathers get
            // longer toward the tip.
            float along = (i + 0.5f) / count, length = (isCover ? 0.6f : 1 + 0.5f * along) * Grown(0.85f, 1.1f);
            int part = (int)(along * 3);
            // The remainder after taking off part is the position within that section: feather 5
            // of 11 has along 0.5, part 1, and lies halfway between points 1 and 2. Covers are
            // lifted by 0.05 so that they lie on top of the flight feathers.
            var root = Vector3.Lerp(points[part], points[part + 1], along * 3 - part) + new Vector3(0, isCover ? 0.05f : 0, 0);
            using (On(WingBone(side, part)))
            using (At(root, turnX: 90, turnY: 90 - 62 * along * along, scale: length))
                Plate(isCover ? Skin : i % 2 == 0 ? s_orange : s_yellow, 0.05f, (0, -0.12f), (0.6f, -0.15f), (1, 0), (0.6f, 0.15f), (0, 0.12f));
        }
    }

    void TailFan()
    {
        // Tail is not called for this figure, so the joint is placed here, at the root of the fan,
        // before the feathers are bound to it.
        Rig[Tail1] = new(0, 0.9f, -0.6f);
        using var _ = On(Tail1);
        for (int i = 0; i < 7; i++)
        {
            // The middle feather keeps its full length and the outermost two get 0.79 of it, which
            // rounds the fan.
            float l = Grown(1.2f, 1.9f) * (1 - Math.Abs(i - 3) * 0.07f);
            // In this frame x runs along the feather. The extra quarter turn below applies to the
            // plate alone, so the gem can be placed by its distance l * 0.96 from the root.
            using var feather = At(new(0, 0.92f, -0.5f), turnY: 90 + (i - 3) * 17, turnZ: 48);
            using (At(default, turnX: 90))
                Plate(i % 2 == 0 ? Skin : s_orange, 0.05f, (0, -0.05f), (l * 0.7f, -0.11f),
                    (l, -0.16f), (l * 1.1f, 0), (l, 0.16f), (l * 0.7f, 0.11f), (0, 0.05f));
            // The first two looks have gems on feathers 1, 3 and 5, the third on all seven.
            if (i % 2 == 1 || Look == 3) Gem(new(l * 0.96f, 0.05f, 0), 0.11f, 0.1f);
        }
    }

    void DrawHead()
    {
        Blob(Skin, new(0, 0.04f, 0.02f), new(0.2f, 0.2f, 0.24f), 7, 4);
        Eyes(new(0.14f, 0.08f, 0.14f), 0.07f, turn: 46, tilt: 12);
        Tube(s_yellow, 5, (0, 0.03f, 0.2f, 0.1f, 0.09f), (0, 0, 0.4f, 0.065f, 0.07f), (0, -0.13f, 0.5f, 0));
        // The head has no snout, so the lower beak needs its joint set by hand before it is bound
        // to it.
        Rig[Jaw] = Rig[Head];
        using (On(Jaw)) Spike(Paint.Hex("#E0902E"), new(0, -0.06f, 0.18f), new(0, -0.12f, 0.38f), 0.06f);
        // The looks give 4, 5 or 6 plumes. The angle grows by 0.3 radians from nearly upright, so
        // each one leans further back and is 0.04 shorter than the last: with a base of 0.4, plume
        // 0 ends near y 0.58, z -0.12.
        for (int i = 0; i < 3 + Look; i++)
        {
            var (sin, cos) = MathF.SinCos(0.3f + i * 0.3f);
            float length = Grown(0.4f, 0.72f) - i * 0.04f;
            Spike(i % 2 == 0 ? s_orange : Glow, new(0, 0.18f - i * 0.03f, 0.08f - i * 0.08f), new(0, 0.2f + cos * length, -sin * length), 0.075f);
        }
    }
}
