/*
 * Builds the trunk, legs and simple armour of four-legged animals from the measurements in
 * Physique, and places the joints that FourLeggedMotion animates. Z points forward, with the hips
 * at -Front and the front legs near +Front. A subclass should call TrunkAndLegs before it adds
 * parts to the head, because OnHead, Ears and Snout read the head joint that Trunk sets. Armour
 * and Saddle repeat some proportions of the body, so changes to the legs or the waist must be
 * carried over to them.
 */
using Tarvenor.Content.Figures.Rigs;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for animals that walk on four legs.</summary>
abstract class FourLeggedFigure(int look, Palette palette, Physique body) : Figure(look, palette, body, new FourLeggedMotion())
{
    protected Vector3 TailRoot => new(0, Body.Hip + Body.Rump * 0.4f, -Front - Body.Rump * 0.8f);

    float Front => Body.Length / 2;

    protected void TrunkAndLegs(Feet feet)
    {
        Trunk();
        foreach (int side in BothSides())
        {
            FrontLeg(side, feet);
            HindLeg(side, feet);
        }
    }

    /// <summary>Anklets from the second look on, and shoulder plates in the third.</summary>
    protected void Armour()
    {
        // The front leg's tube is centred at 1.1 times its joint's x of Chest * 0.66, which gives
        // the 0.726 here. If FrontLeg changes either factor or its z, the anklet no longer
        // encloses the leg.
        if (Look > 1)
            OnBoth(HandR, () => Band(Trim, new(Body.Chest * 0.726f, Body.Leg * 1.8f, Front - 0.05f), Body.Leg * 1.12f, Body.Leg * 1.12f, Body.Leg * 0.6f, 7));
        if (Look < 3) return;
        OnBoth(ArmR, () =>
        {
            using var _ = At(new(Body.Chest * 0.92f, Body.Shoulder + 0.12f, Front - 0.05f), turnZ: 14);
            Blob(Gold, default, new(0.16f, 0.38f, 0.42f), 7, 4);
            Blob(Cloth, new(0.07f, -0.05f, 0), new(0.14f, 0.22f, 0.25f));
        });
    }

    /// <summary>A cloth over the back, from the second look on.</summary>
    protected void Saddle()
    {
        if (Look == 1) return;
        // Build sets Underside to Belly for the whole drawing. It is cleared so that the cloth and
        // its trims are made without a belly colour, and restored below for the parts that follow.
        Underside = null;
        Girth(Cloth, -0.42f, 0.3f, 0.075f);
        // The trims are 0.025 thicker than the cloth and overlap its ends by 0.02, so that they
        // stand out and leave no gap.
        Girth(Trim, -0.5f, -0.4f, 0.1f);
        Girth(Trim, 0.28f, 0.38f, 0.1f);
        Underside = Belly;

        void Girth(Paint paint, float from, float to, float thickness)
        {
            // Follows the waist ring of Trunk, slightly higher and wider, and is bound to the same
            // bone, so that the cloth moves with the back.
            float y = (Body.Hip + Body.Shoulder) / 2 + 0.03f, w = Body.Waist * 1.03f + thickness, h = Body.Waist * Body.Depth + thickness;
            Tube(paint, 8, (0, y, from, w, h, Chest), (0, y, to, w, h, Chest));
        }
    }

    void Trunk()
    {
        var s = Body;
        var head = new Vector3(0, s.Shoulder + s.NeckUp, Front + s.Chest * 0.5f + s.NeckOut);
        Rig[Hips] = new(0, s.Hip, -Front);
        Rig[Chest] = new(0, s.Shoulder, 0);
        Rig[Neck] = new(0, s.Shoulder + 0.05f, Front + s.Chest * 0.3f);
        Rig[Head] = head;
        // Rings run from the rump to the head. Neighbouring rings with different bones let the
        // skin bend between them, so each ring's bone should suit the joint that is near it.
        Tube(Skin, 8,
            (0, s.Hip + 0.05f, -Front - s.Rump * 0.95f, s.Rump * 0.42f, s.Rump * 0.5f, Hips),
            (0, s.Hip + 0.02f, -Front - s.Rump * 0.45f, s.Rump * 0.9f, s.Rump * 0.92f * s.Depth, Hips),
            (0, s.Hip, -Front + s.Rump * 0.5f, s.Rump, s.Rump * s.Depth, Hips),
            (0, (s.Hip + s.Shoulder) / 2, 0.05f, s.Waist, s.Waist * s.Depth, Chest),
            (0, s.Shoulder, Front - 0.1f, s.Chest, s.Chest * s.Depth, Chest),
            (0, s.Shoulder + 0.06f, Front + s.Chest * 0.5f, s.Chest * 0.76f, s.Chest * 0.86f * s.Depth, Chest),
            (0, (s.Shoulder + head.Y) / 2 + 0.05f, Front + s.Chest * 0.6f + s.NeckOut * 0.5f, s.NeckGirth, s.NeckGirth * 1.15f, Neck),
            (0, head.Y, head.Z, s.NeckGirth * 0.85f, s.NeckGirth * 0.9f, Head));
    }

    void FrontLeg(int side, Feet feet)
    {
        float x = Body.Chest * 0.66f, y = Body.Shoulder - Body.Chest * 0.2f, z = Front - 0.05f, w = Body.Leg;
        float bulge = feet == Feet.Columns ? 1.25f : 1.7f, ankle = w * (feet == Feet.Columns ? 1.08f : 0.78f);
        // Limb mirrors the joints for the left side itself, while BothSides mirrors the shapes.
        // All positions here are therefore those of the right leg in both passes.
        var (arm, fore, hand) = Limb(side, ArmR, new(x, y, z), new(x, y * 0.52f, z - 0.05f), new(x, w * 0.9f, z));
        Tube(Skin, 7,
            (x * 0.8f, y + w, z, w * 1.2f, w * 1.5f, arm), (x * 1.05f, y - w * 0.4f, z, w * 1.25f, w * bulge, arm),
            (x * 1.1f, y * 0.52f, z - 0.04f, w, w * 1.1f, fore),
            (x * 1.1f, w * 1.1f, z, ankle, ankle, hand), (x * 1.1f, 0.02f, z + 0.03f, ankle * 1.15f, ankle * 1.15f, hand));
        // Uses the x and z of the tube's centre line rather than the joint's, which lies further
        // inwards; the foot would otherwise sit beside the leg.
        using (On(hand)) Foot(new(x * 1.1f, 0, z), feet);
    }

    void HindLeg(int side, Feet feet)
    {
        float x = Body.Rump * 0.68f, y = Body.Hip - Body.Rump * 0.1f, z = -Front, w = Body.Leg;
        // The bend shifts the middle joint forwards and the end joint backwards by 0.6 of its
        // value: 0.156 each way for paws and hooves, but only 0.03 for columns, whose legs stay
        // almost straight.
        float bulge = feet == Feet.Columns ? 1.56f : 2.1f, ankle = w * (feet == Feet.Columns ? 1.08f : 0.78f), bend = feet == Feet.Columns ? 0.05f : 0.26f;
        var (leg, shin, foot) = Limb(side, LegR, new(x, y, z), new(x, y * 0.52f, z + bend * 0.6f), new(x, y * 0.25f, z - bend * 0.6f));
        Tube(Skin, 7,
            (x * 0.8f, y + w * 1.1f, z, w * 1.3f, w * 1.6f, leg), (x * 1.08f, y * 0.82f, z + 0.04f, w * 1.35f, w * bulge, leg),
            (x * 1.14f, y * 0.5f, z + bend * 0.5f, w, w * 1.25f, shin),
            (x * 1.14f, y * 0.25f, z - bend, ankle * 0.9f, ankle, foot), (x * 1.14f, 0.02f, z - bend * 0.55f, ankle * 1.1f, ankle * 1.1f, foot));
        // The z repeats that of the lowest ring, so that the foot stays under the leg whatever the
        // bend.
        using (On(foot)) Foot(new(x * 1.14f, 0, z - bend * 0.55f), feet);
    }

    void Foot(Vector3 at, Feet feet)
    {
        // Sizes below are multiples of the leg's thickness. The caller has already selected the
        // bone, so the foot moves with the end of the limb.
        using var _ = At(at, scale: Body.Leg);
        if (feet == Feet.Hooves) Tube(Dark, 6, (0, 0, 0.2f, 1.25f, 1.35f), (0, 1.1f, 0, 0.86f));
        if (feet == Feet.Paws) Tube(Skin, 6, (0, 0.5f, -0.9f, 0.8f, 0.5f), (0, 0.62f, 0.7f, 1.25f, 0.62f), (0, 0.42f, 1.75f, 0.95f, 0.4f));
        for (int toe = -1; toe <= 1; toe++)
        {
            // The square sets the outer nails back on both sides: z is 1.15 in the middle and 0.9
            // for toes -1 and 1. Hooves get nothing from this loop.
            if (feet == Feet.Columns) Blob(Ivory, new(toe * 0.6f, 0.28f, 1.15f - 0.25f * toe * toe), new(0.3f, 0.36f, 0.22f), 4, 2);
            if (feet == Feet.Paws) Spike(Ivory, new(toe * 0.6f, 0.42f, 1.5f), new(toe * 0.72f, 0.05f, 2.35f), 0.2f, 3);
        }
    }
}
