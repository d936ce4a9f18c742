/*
 * Builds the trunk, legs and wing arms of winged figures, whose body lies along z with the rump at
 * the back. TrunkLegsAndWingBones draws the trunk once and then a leg and a wing arm per side, the
 * left ones through the mirror of BothSides. WingPoints and WingBone give the same joints and
 * bones to subclasses, so that what they attach can follow the wing.
 */
using Tarvenor.Content.Figures.Rigs;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for figures with wings, which are modelled in a spread position.</summary>
abstract class WingedFigure(int look, Palette palette, Physique body) : Figure(look, palette, body, new WingedMotion())
{
    /// <summary>The three joints of the right wing, and its tip.</summary>
    protected Vector3[] WingPoints
    {
        get
        {
            // The points share one height and lie on the right side. With Span at 2.4 they are 0,
            // 0.72, 1.488 and 2.4 out from the shoulder joint.
            float x = Body.Chest * 0.6f, y = Body.Shoulder - 0.1f, r = Body.Span;
            return [new(x, y, 0.05f), new(x + r * 0.3f, y, 0.2f), new(x + r * 0.62f, y, 0.12f), new(x + r, y, -0.22f)];
        }
    }

    /// <summary>The bone for one of the <see cref="WingPoints"/>.</summary>
    protected static Bone WingBone(int side, int point) => Rig.OnSide(side, ArmR) + Math.Min(point, 2);

    /// <summary>Subclasses add the feathers or membranes.</summary>
    protected void TrunkLegsAndWingBones()
    {
        Trunk();
        var at = WingPoints;
        foreach (int side in BothSides())
        {
            Leg(side);
            Limb(side, ArmR, at[0], at[1], at[2]);
            // Radii shrink from 0.13 to 0.04 over the four points. The tip has no joint of its
            // own, so WingBone gives it the third bone; this needs the three arm bones to have
            // consecutive values.
            Tube(Skin, 5, [.. at.Select((point, i) => new Knot(point, 0.13f - i * 0.03f, 0.125f - i * 0.025f, WingBone(side, i)))]);
        }
    }

    void Trunk()
    {
        var s = Body;
        float y = s.Hip, top = s.Shoulder, neck = s.NeckGirth;
        // The joints are set before the tube because its last knot reads the Head joint.
        Rig[Hips] = new(0, y, -0.1f);
        Rig[Chest] = new(0, (y + top) / 2, 0.1f);
        Rig[Neck] = new(0, top, 0.3f);
        Rig[Head] = new(0, top + s.NeckUp, 0.3f + s.NeckOut);
        Tube(Skin, 8,
            (0, y - s.Rump * 0.3f, -s.Length * 0.5f, s.Rump * 0.4f, s.Rump * 0.4f, Hips),
            (0, y, -s.Length * 0.25f, s.Rump * 0.85f, s.Rump * 0.9f, Hips),
            (0, (y + top) / 2, 0, s.Chest, s.Chest * s.Depth, Chest),
            (0, top - 0.05f, 0.28f, s.Chest * 0.72f, s.Chest * 0.75f, Chest),
            (0, top + s.NeckUp * 0.4f, 0.42f + s.NeckOut * 0.35f, neck, neck, Neck),
            (0, top + s.NeckUp * 0.75f, 0.36f + s.NeckOut * 0.6f, neck * 0.8f, neck * 0.85f, Neck),
            new Knot(Rig[Head], neck * 0.85f, neck * 0.85f, Head));
    }

    void Leg(int side)
    {
        float x = Body.Rump * 0.6f, y = Body.Hip, w = Body.Leg;
        // The knee is 0.2 in front of the hip joint, and the shin then runs back, which gives the
        // leg its bend.
        var (leg, shin, foot) = Limb(side, LegR, new(x, y - 0.1f, 0), new(x, y * 0.52f, 0.2f), new(x, w, 0));
        Tube(Skin, 6,
            (x * 0.75f, y + w, -0.12f, w * 2, w * 2.6f, leg), (x * 1.1f, y * 0.74f, 0.06f, w * 2.1f, w * 2.5f, leg),
            (x * 1.1f, y * 0.46f, 0.2f, w * 1.1f, w * 1.2f, shin), (x, y * 0.24f, -0.12f, w * 0.75f, w * 0.75f, shin),
            (x, w * 0.6f, 0, w * 0.7f, w * 0.7f, foot));
        // Sizes are multiples of the leg radius, and y = 0 is the ground. The toe tips end there
        // with radius 0, and with Leg at 0.2 they reach 0.68 forward.
        using (On(foot))
        using (At(new(x, 0, 0), scale: w))
        {
            for (int toe = -1; toe <= 1; toe++) Tube(Dark, 4, (0, 0.7f, 0, 0.5f), (toe * 1.4f, 0.5f, 2.4f, 0.4f), (toe * 1.7f, 0, 3.4f, 0));
            Spike(Dark, new(0, 0.6f, 0), new(0, 0, -2.2f), 0.45f);
        }
    }
}
