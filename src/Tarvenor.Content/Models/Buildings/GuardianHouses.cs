/*
 * Draws the two round buildings for guardians, each with steps at the front. Pit turns one Claw
 * around the centre, while Cage takes the positions of its bars from Around. Both arrangements
 * leave the front open for the steps.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The buildings for guardians.</summary>
sealed class GuardianHouses(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    /// <summary>The city guardian stands in the centre.</summary>
    public void Pit()
    {
        // The profile rises on the outside, crosses the edge and falls to 0.3 on the inside, which
        // leaves a hollow for the glowing ring and the pedestal.
        B.Lathe(Foot, 0, 0, 0, 14, (9.2f, 0), (8.8f, 1.7f), (6.6f, 1.9f), (5.8f, 0.3f));
        B.Lathe(Paint.Hex("#8A4DFF", Surface.Glow), 0, 0.35f, 0, 14, (5.8f, 0), (5, 0.1f));
        B.Lathe(Paint.Hex("#4A3F5C"), 0, 0, 0, 9, (4.4f, 0), (3.8f, 1.8f));
        B.Lathe(Paints.Gold, 0, 1.7f, 0, 9, (3.9f, 0), (3.9f, 0.3f));
        // Seven of eight places are used, from 45 to 315 degrees. The place at 0 is left out,
        // because the steps are there.
        for (int i = 0; i < 7; i++) B.At(0, 1.6f, 0, i * 45 + 45, Claw);
        Steps(0, 0, 8.6f, 3.4f, 1.8f, 2.4f);
    }

    /// <summary>Curves over the pit from its edge.</summary>
    void Claw()
    {
        B.Box(Wall, 0, 0, 7.6f, 2, 4.2f, 1.8f, 0.72f, 0.15f);
        B.Beam(Trim, new(0, 4, 7.6f), new(0, 7.6f, 6.2f), 0.9f);
        B.Beam(Paints.Gold, new(0, 7.5f, 6.2f), new(0, 9.4f, 4.2f), 0.5f);
    }

    public void Cage()
    {
        B.Lathe(Foot, 0, 0, 0, 12, (8.8f, 0), (8.4f, 1.8f));
        B.Lathe(Paint.Hex("#5A4A78"), 0, 1.75f, 0, 12, (7, 0), (7, 0.1f));
        Steps(0, 0, 8.8f, 3.4f, 1.8f, 2.2f);
        foreach (var (x, z) in Around(14, 6.6f))
        {
            // The neck is at 60 % of the radius, 3.96 instead of 6.6, so the bars bend inwards
            // before they meet at 13.2 under the golden top.
            Vector3 knee = new(x, 8.4f, z), neck = new(x * 0.6f, 11.8f, z * 0.6f);
            B.Beam(Paints.Bronze, new(x, 1.8f, z), knee, 0.42f);
            B.Beam(Paints.Bronze, knee, neck, 0.42f);
            B.Beam(Paints.Bronze, neck, new(0, 13.2f, 0), 0.42f);
        }
        // Slightly wider than the bars, this ring spans 8 to 8.7 and so covers their bends at 8.4.
        B.Lathe(Paints.Gold, 0, 8, 0, 14, (6.9f, 0), (6.9f, 0.7f));
        B.Lathe(Paints.Gold, 0, 13, 0, 6, (1, 0), (0.8f, 1), (0, 2.6f));
        B.Lathe(Paint.Hex("#7BFFB0", Surface.Glow), 0, 2, 0, 5, (1, 0), (1.7f, 2), (0, 4.4f));
    }
}
