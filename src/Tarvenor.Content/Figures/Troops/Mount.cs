/*
 * Draws a saddled animal and leaves the rider to subclasses. Draw makes the trunk, head, mane and
 * tail, lays a cloth over the chest bone, then moves the origin to the saddle and calls Rider
 * there. Rider usually starts with Sit, which draws a body and calls back for the headgear. The
 * animal's measurements are multiplied by size, but the rider's are not.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>A rider on a saddled animal.</summary>
/// <param name="size">1 is a horse.</param>
abstract class Mount(string coat, string mane, float size)
    : FourLeggedFigure(look: 1, new(coat, coat, mane, "#FFFFFF", Palette.Underworld, "#FFFFFF"), BodyOf(size))
{
    protected override void Draw()
    {
        TrunkAndLegs(Feet.Hooves);
        OnHead(size, Head);
        using (On(Neck))
            for (int i = 0; i < 4; i++)
                Box(Dark, new Vector3(0, 1.26f + i * 0.17f, 0.5f + i * 0.09f) * size, new Vector3(0.1f / size, 0.25f, 0.26f) * size, 0.7f);
        HangingTail();
        // The trunk, head, mane and tail are drawn before this is cleared, the cloth and the rider
        // after it.
        Underside = null;
        Tube(Uniform, 8, (0, 1.12f * size, -0.42f * size, 0.42f * size, 0.44f * size, Chest),
            (0, 1.12f * size, 0.26f * size, 0.42f * size, 0.44f * size, Chest));
        using (On(Chest))
        using (At(new(0, 1.5f * size, 0))) Rider();
    }

    /// <summary>Adds the rider, relative to the centre of the saddle.</summary>
    protected abstract void Rider();

    /// <summary>Adds a sitting body with hanging legs and hands that hold the reins.</summary>
    protected void Sit(Paint coat, Paint trousers, Action head)
    {
        Tube(coat, 8, (0, 0, 0, 0.24f, 0.2f), (0, 0.4f, 0, 0.3f, 0.22f), (0, 0.58f, 0, 0.16f, 0.13f));
        using (At(new(0, 0.66f, 0), scale: 1.15f))
        {
            // The face comes first, and the headgear is drawn in the same position and scale of
            // 1.15.
            Face();
            head();
        }
        foreach (int _ in BothSides())
        {
            Tube(trousers, 5, (0.14f, 0.02f, 0.02f, 0.11f), (0.36f, -0.2f, 0.18f, 0.09f), (0.38f, -0.5f, 0.06f, 0.07f));
            Tube(Tan, 5, (0.26f, 0.46f, 0, 0.09f), (0.4f, 0.2f, 0.08f, 0.075f), (0.3f, 0.14f, 0.32f, 0.07f));
        }
    }

    /// <summary>
    /// Static because the base constructor's arguments need it before the instance can be used.
    /// Each length grows in proportion: at 0.84 the shoulder is at about 0.94.
    /// </summary>
    static Physique BodyOf(float k) => new()
    {
        Length = 1.15f * k,
        Shoulder = 1.12f * k,
        Hip = 1.1f * k,
        Chest = 0.4f * k,
        Waist = 0.37f * k,
        Rump = 0.38f * k,
        NeckOut = 0.26f * k,
        NeckUp = 0.6f * k,
        NeckGirth = 0.24f * k,
        Leg = 0.125f * k,
    };

    void HangingTail()
    {
        // The bones get their positions before the tube reads them back as knots. The last two
        // knots share Tail3, so the tip follows the third bone and needs none of its own.
        Rig[Tail1] = TailRoot;
        Rig[Tail2] = TailRoot + new Vector3(0, -0.1f, -0.14f) * size;
        Rig[Tail3] = TailRoot + new Vector3(0, -0.38f, -0.2f) * size;
        var end = TailRoot + new Vector3(0, -0.72f, -0.16f) * size;
        Tube(Dark, 6, new Knot(Rig[Tail1], 0.07f * size, 0.07f * size, Tail1), new Knot(Rig[Tail2], 0.1f * size, 0.1f * size, Tail2),
            new Knot(Rig[Tail3], 0.12f * size, 0.12f * size, Tail3), new Knot(end, 0.04f * size, 0.04f * size, Tail3));
    }

    /// <summary>
    /// Within this class the name Head means this method, which hides the bone of the same name
    /// from the static import.
    /// </summary>
    void Head()
    {
        Tube(Skin, 7, (0, 0.06f, -0.14f, 0.17f, 0.2f), (0, 0.03f, 0.12f, 0.18f, 0.22f), (0, -0.16f, 0.48f, 0.125f, 0.14f), (0, -0.22f, 0.6f, 0.1f));
        foreach (int _ in BothSides())
        {
            // Animals smaller than a horse get long ears: the tip is at 0.56 instead of 0.38, from
            // a base at 0.17.
            Spike(Skin, new(0.09f, 0.17f, -0.04f), new(0.13f, size < 1 ? 0.56f : 0.38f, -0.06f), 0.06f);
            Box(Ink, new(0.15f, 0.03f, 0.13f), new(0.05f, 0.07f, 0.08f));
        }
    }
}
