/*
 * Adds a spear to the right hand and a shield to the left, each drawn in the coordinates of its
 * hand so that it moves with it.
 */
namespace Tarvenor.Content.Figures.Troops;

/// <summary>Carries a spear and a large shield.</summary>
sealed class Infantry : Soldier
{
    protected override void Equipment()
    {
        Rig.Carry = 45;
        InRightHand(() =>
        {
            Tube(Wood, 4, (0, -0.66f, 0, 0.04f), (0, 1.35f, 0, 0.04f));
            // The spearhead overlaps the shaft, which ends at 1.35, widens to 0.14 at 1.42 and
            // closes to a point at 1.82.
            Tube(Steel, 4, (0, 1.3f, 0, 0.05f, 0.03f), (0, 1.42f, 0, 0.14f, 0.05f), (0, 1.82f, 0, 0));
        });
        InLeftHand(() =>
        {
            using var _ = At(new(0.1f, 0.06f, 0.16f));
            Plate(Uniform, 0.07f, (-0.28f, -0.55f), (0.28f, -0.55f), (0.31f, 0.33f), (0.16f, 0.55f), (-0.16f, 0.55f), (-0.31f, 0.33f));
            Tube(Steel, 6, (0, 0, 0.02f, 0.15f), (0, 0, 0.14f, 0.05f));
        }, turnY: 24);
    }
}
