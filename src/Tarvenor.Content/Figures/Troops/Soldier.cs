using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>Base class for soldiers in their owner's colours. Large heads and simple shapes keep them recognisable at their small size on the map.</summary>
abstract class Soldier(float girth = 1) : TwoLeggedFigure(look: 2, s_palette, BodyOf(girth))
{
    static readonly Palette s_palette = new("#D39C6C", "#D39C6C", "#4A3430", "#FFFFFF", Palette.Underworld, "#FFFFFF");

    protected override void Draw()
    {
        TorsoAndLegs(Leather);
        Underside = null;
        Clothes();
        OnHead(1.25f, () =>
        {
            Skull();
            Helmet();
        });
        Equipment();
    }

    protected abstract void Equipment();

    protected virtual void Clothes()
    {
        float waist = Body.Waist, chest = Body.Chest;
        using (On(Hips))
        {
            Tube(Uniform, 8, (0, 0.4f, 0.01f, waist * 1.5f, waist * 1.35f), (0, 0.84f, 0, waist * 1.14f, waist));
            Band(Steel, new(0, 0.84f, 0), waist * 1.22f, waist * 1.06f, 0.1f);
        }
        using (On(Chest))
        {
            Tube(Steel, 8, (0, 0.92f, 0, waist * 1.12f, waist * 0.98f), (0, 1.2f, 0, chest * 1.08f, chest * 0.82f), (0, 1.47f, 0, chest * 0.7f, chest * 0.56f));
            Tube(Uniform, 8, (0, 1.3f, 0, chest * 1.1f, chest * 0.84f), (0, 1.5f, 0, chest * 0.66f, chest * 0.54f));
        }
    }

    protected virtual void Skull() => Face();
    protected virtual void Helmet() => SteelHelmet();

    /// <summary>Adds parts relative to the centre of the right hand.</summary>
    protected void InRightHand(Action draw, float turnX = 0)
    {
        using (On(HandR))
        using (At(Fist, turnX)) draw();
    }

    /// <summary>Adds parts relative to the centre of the left hand, with an outward x axis.</summary>
    protected void InLeftHand(Action draw, float turnX = 0, float turnY = 0)
    {
        foreach (int side in BothSides())
        {
            if (side > 0) continue;
            using (On(HandL))
            using (At(Fist, turnX, turnY)) draw();
        }
    }

    static Physique BodyOf(float girth) => new()
    {
        Hip = 0.78f,
        Shoulder = 1.42f,
        Chest = 0.36f * girth,
        Waist = 0.27f * girth,
        Depth = 0.74f,
        Breadth = 0.38f * girth,
        Arm = 0.105f * girth,
        ArmLength = 0.8f,
        Hand = 0.115f,
        Leg = 0.125f,
        NeckOut = 0.02f,
        NeckUp = 0.16f,
        NeckGirth = 0.13f,
    };
}
