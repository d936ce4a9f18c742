/*
 * Equips a broad soldier with a maul in the right hand, and a boulder on a wooden board bound to
 * the chest.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>Broad, with a maul for walls and a boulder on the back.</summary>
sealed class Sapper() : Soldier(girth: 1.22f)
{
    protected override void Equipment()
    {
        Rig.Carry = 30;
        InRightHand(() =>
        {
            Tube(Wood, 4, (0, -0.4f, 0, 0.05f), (0, 1.1f, 0, 0.05f));
            Tube(Steel, 6, (0, 1.16f, -0.36f, 0.2f), (0, 1.16f, 0.36f, 0.2f));
            // The coloured band has a radius of 0.22 against 0.2 for the steel head, so it stays
            // visible around it.
            Tube(Uniform, 6, (0, 1.16f, -0.08f, 0.22f), (0, 1.16f, 0.08f, 0.22f));
        }, turnX: 12);
        using var _ = On(Chest);
        Box(Wood, new(0, 0.86f, -0.44f), new(0.56f, 0.12f, 0.34f));
        Blob(Paint.Hex("#9A8F88"), new(0, 1.2f, -0.46f), new(0.32f, 0.3f, 0.28f), 6, 4, 0.1f);
    }
}
