/*
 * Draws the trunk, neck and arms that upright figures share, and the clothes that fit them. Torso
 * places the joints and must run before anything that reads the hand joint, such as Fist and
 * Cuffs. The clothes take their sizes from Body, so they follow a change of proportions. Each part
 * is bound to bones, either by its knots or by an enclosing scope.
 */
using Tarvenor.Content.Figures.Rigs;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for upright figures, with their upper body and clothes.</summary>
abstract class UprightFigure(int look, Palette palette, Physique body, Motion motion) : Figure(look, palette, body, motion)
{
    /// <summary>The centre of the right hand.</summary>
    protected Vector3 Fist => Rig[HandR] + new Vector3(0, -0.09f, 0.03f) * Body.ArmLength;

    protected void Torso()
    {
        var s = Body;
        // The waist lies 42% of the way from hip to shoulder: with Hip at 1.5 and Shoulder at 2.45
        // it is at 1.899.
        float y = s.Shoulder, waist = s.Hip + (y - s.Hip) * 0.42f;
        Rig[Hips] = new(0, s.Hip, 0);
        Rig[Chest] = new(0, waist, s.Lean * 0.4f);
        Rig[Neck] = new(0, y + 0.05f, s.Lean);
        Rig[Head] = new(0, y + s.NeckUp, s.Lean + s.NeckOut);
        // Each knot names its bone, so this one tube bends at the waist and neck. Its last ring is
        // centred on the Head joint.
        Tube(Skin, 8,
            (0, s.Hip - s.Waist * 0.55f, 0, s.Waist * 0.7f, s.Waist * 0.6f, Hips),
            (0, s.Hip, 0, s.Waist * 1.05f, s.Waist * 0.85f, Hips),
            (0, waist, s.Lean * 0.5f, (s.Waist + s.Chest) * 0.49f, s.Waist * 0.88f, Chest),
            (0, y - s.Chest * 0.45f, s.Lean, s.Chest * 1.02f, s.Chest * s.Depth, Chest),
            (0, y + 0.04f, s.Lean * 0.95f, s.Chest * 0.72f, s.Chest * s.Depth * 0.75f, Chest),
            (0, y + s.NeckUp * 0.55f, s.Lean + s.NeckOut * 0.5f, s.NeckGirth, s.NeckGirth, Neck),
            (0, y + s.NeckUp, s.Lean + s.NeckOut, s.NeckGirth * 0.9f, s.NeckGirth * 0.9f, Head));
        foreach (int side in BothSides()) Arm(side);
    }

    /// <summary>A kilt with a belt and an apron.</summary>
    protected void Kilt(float length)
    {
        float y = Body.Hip, w = Body.Waist;
        // Face mixes Underside into plain paint on faces that point down. Without this, the kilt
        // could pick up the belly colour.
        Underside = null;
        using (On(Hips))
        {
            Tube(Cloth, 8, (0, y - length, 0.02f, w * 1.35f, w * 1.2f), (0, y + 0.06f, 0, w * 1.12f, w * 0.98f));
            Band(Trim, new(0, y + 0.08f, 0), w * 1.18f, w * 1.02f, 0.13f);
            // The apron overlaps the belt and hangs below the hem: a length of 0.5 makes it reach
            // from 0.525 below the hip to 0.025 above it, while the belt starts at 0.015 above.
            Box(Trim, new(0, y - length * 1.05f, w * 1.08f), new(w * 0.62f, length * 1.1f, 0.07f), 0.7f);
        }
        // Sets Belly whatever the value was before, so parts drawn after the kilt are tinted with
        // it.
        Underside = Belly;
    }

    /// <summary>A broad collar over the shoulders.</summary>
    protected void Collar()
    {
        float y = Body.Shoulder, z = Body.Lean, w = Body.Chest, d = Body.Chest * Body.Depth;
        using var _ = On(Chest);
        Tube(Cloth, 8, (0, y - w * 0.42f, z, w * 1.12f, d * 1.12f), (0, y + 0.06f, z, w * 0.72f, d * 0.74f));
        Tube(Trim, 8, (0, y - w * 0.55f, z, w * 1.1f, d * 1.12f), (0, y - w * 0.4f, z, w * 1.14f, d * 1.14f));
    }

    /// <summary>
    /// The callback gets no side, so it works with the coordinates of the right hand.
    /// </summary>
    protected void Cuffs(Paint paint) => OnBoth(HandR, () =>
    {
        using (At(Rig[HandR] + new Vector3(0, Body.Arm * 0.5f, -0.02f), turnX: 18)) Band(paint,
            default, Body.Arm * 1.15f, Body.Arm * 1.15f, Body.Arm * 1.4f, 7);
    });

    protected void ShoulderPlates(Paint paint, float radius) => OnBoth(ArmR, () =>
    {
        // The scale turns the sizes below into multiples of radius: at 0.34 the plate is 0.272
        // high from its centre.
        using var _ = At(new(Body.Breadth + 0.04f, Body.Shoulder - 0.02f, Body.Lean), turnZ: -24, scale: radius);
        Blob(paint, default, new(1, 0.8f, 1), 7, 4);
        Band(Trim, new(0, -0.3f, 0), 1.04f, 1.04f, 0.22f, 7);
    });

    void Arm(int side)
    {
        float x = Body.Breadth, y = Body.Shoulder, z = Body.Lean, w = Body.Arm, r = Body.ArmLength, wrist = x + r * 0.14f;
        var (arm, fore, hand) = Limb(side, ArmR, new(x, y - w, z), new(x + r * 0.13f, y - r * 0.48f, z), new(wrist, y - r * 0.9f, z + r * 0.17f));
        Tube(Skin, 7,
            (x * 0.75f, y - w * 0.4f, z, w * 1.1f, w * 1.2f, arm), (x + w * 0.3f, y - w * 1.1f, z, w * 1.25f, w * 1.3f, arm),
            (x + r * 0.13f, y - r * 0.48f, z - 0.02f, w * 0.86f, w * 0.95f, fore), (wrist, y - r * 0.66f, z + r * 0.06f, w * 1.02f, w * 1.08f, fore),
            (wrist, y - r * 0.92f, z + r * 0.17f, w * 0.7f, w * 0.74f, hand));
        // Fist is the right hand's centre on both passes; on the second, the mirror of BothSides
        // takes it to the left.
        using (On(hand))
        using (At(Fist, scale: Body.Hand))
        {
            Blob(Skin, default, new(0.85f, 1, 0.95f));
            Blob(Skin, new(-0.7f, 0.05f, 0.5f), new(0.35f, 0.45f, 0.35f), 4, 2);
        }
    }
}
