/*
 * Turns the basic soldier into a robber by swapping the helmet for a hood and adding a blade and a
 * sack.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>Hooded, with a full sack on the back and a curved blade.</summary>
sealed class Plunderer : Soldier
{
    /// <summary>
    /// Soldier calls this after Skull in the head's coordinates, so the hood goes around the
    /// finished face.
    /// </summary>
    protected override void Helmet() => Hood();

    protected override void Equipment()
    {
        Rig.Carry = 25;
        InRightHand(
            () => Plate(Steel, 0.05f, (-0.05f, -0.1f), (0.05f, -0.1f), (0.08f, 0.3f), (0.26f, 0.5f), (0.24f, 0.78f), (0.06f, 0.62f), (-0.06f, 0.34f)),
            turnX: 40);
        // Opened after the blade is drawn, so that the sack follows the chest and the blade only
        // the hand.
        using var _ = On(Chest);
        Blob(Paint.Hex("#C99A5B"), new(0.05f, 1.2f, -0.46f), new(0.36f, 0.42f, 0.32f), 7, 4, 0.06f);
        Tube(Lining, 6, (0.05f, 1.52f, -0.42f, 0.12f), (0.05f, 1.72f, -0.4f, 0.18f, 0.16f));
        Blob(Gold, new(0.14f, 1.58f, -0.3f), new(0.1f, 0.08f, 0.1f), 5);
    }
}
