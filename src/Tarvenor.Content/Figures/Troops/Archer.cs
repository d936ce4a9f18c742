/*
 * Adds the archer's equipment to the figure that Soldier draws: a bow bound to the left hand, and
 * a quiver with arrows bound to the chest.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>Carries a bow, and a quiver on the back.</summary>
sealed class Archer : Soldier
{
    protected override void Equipment()
    {
        Rig.Carry = 35;
        InLeftHand(() =>
        {
            Tube(Wood, 4, (-0.2f, -0.78f, 0.1f, 0.03f), (0.14f, -0.46f, 0.1f, 0.07f), (0.06f, 0, 0.1f, 0.07f), (0.14f, 0.46f, 0.1f, 0.07f),
                (-0.2f, 0.78f, 0.1f, 0.03f));
            // The string runs straight between the two ends of the bow, so its end points must
            // match those of the wood.
            Tube(White, 3, (-0.2f, -0.78f, 0.1f, 0.016f), (-0.2f, 0.78f, 0.1f, 0.016f));
        });
        using var chest = On(Chest);
        using var quiver = At(new(0.12f, 1, -0.34f), turnZ: -22);
        Tube(Lining, 6, (0, 0, 0, 0.12f, 0.1f), (0, 0.6f, 0, 0.14f, 0.12f));
        // The arrows start at 0.55, just below the quiver's rim at 0.6, which hides their lower
        // ends.
        foreach (var (x, z) in new[] { (-0.06f, 0f), (0.06f, 0.03f), (0, -0.05f) }) Spike(Steel, new(x, 0.55f, z), new(x, 0.92f, z), 0.05f);
    }
}
