/*
 * Builds a city on a base in the owner's colour. Looks 1 and 2 are a village around a mud-brick
 * house, and higher looks a walled town around a stepped pyramid. Both use Walls, which also adds
 * the gate at the front.
 */
using static Tarvenor.Content.Places.PlaceParts;

namespace Tarvenor.Content.Places;

/// <summary>The five looks of a city, from a mud-brick village to a white city with a golden roof. Roofs and base have the owner's colour.</summary>
static class Cities
{
    /// <summary>The distance from the centre to the walls.</summary>
    const float Wall = 0.36f;

    public static void Draw(MeshBuilder b, int look)
    {
        b.Drum(DarkOwner, default, 0.54f, 0.5f, 0.075f, 8, Limestone);
        if (look <= 2) Village(b, isWalled: look == 2);
        else Town(b, look);
    }

    static void Village(MeshBuilder b, bool isWalled)
    {
        // Walls leave less room, so the houses move inwards and become narrower: their outer edge
        // is at 0.2 + 0.07 = 0.27, while the inner face of the wall is at 0.325.
        float height = isWalled ? 0.42f : 0.34f, spread = isWalled ? 0.2f : 0.24f;
        b.Around(() => b.House(Stone, Owner, spread, spread, isWalled ? 0.14f : 0.18f, 0.2f));
        b.Box(Mud, 0, 0, 0.02f, 0.32f, height, 0.32f, taper: 0.8f);
        b.Box(Doorway, 0, 0.07f, -0.13f, 0.09f, 0.13f, 0.04f);
        b.Box(Owner, 0, height, 0.02f, 0.3f, 0.13f, 0.3f, taper: 0.2f);
        b.Banner(new(0, height + 0.1f, 0.02f), 0.3f);
        if (!isWalled) return;
        Walls(b, Mud, 0.14f);
        b.Around(() => b.Box(Mud, Wall, 0, Wall, 0.14f, 0.24f, 0.14f, taper: 0.85f, top: Owner));
    }

    static void Town(MeshBuilder b, int look)
    {
        Walls(b, Stone, 0.17f);
        b.Around(() => b.Tower(Wall, Wall, 0.085f, 0.27f + (look - 3) * 0.05f));
        // Looks 3, 4 and 5 have 3 steps of 0.16, 4 of 0.16 and 4 of 0.18. The returned height and
        // width carry the roof, so it follows these values.
        var (height, width) = b.Steps(z: 0.07f, width: 0.46f, count: look == 3 ? 3 : 4, rise: look == 5 ? 0.18f : 0.16f, inset: 0.1f);
        b.Box(DarkStone, 0, 0, -0.15f, 0.1f, height * 0.55f, 0.12f, taper: 0.8f, top: Stone);
        b.Box(look == 3 ? Owner : Gold, 0, height, 0.07f, width, look == 3 ? 0.13f : 0.2f, width, taper: 0.08f);
        b.Banner(new(0, height + 0.1f, 0.07f), 0.27f);
        foreach (int side in new[] { -1, 1 })
        {
            if (look < 5) b.House(Stone, Owner, side * 0.22f, -0.21f, 0.12f, 0.15f);
            else b.Obelisk(Gold, side * 0.19f, -0.24f, 0.46f);
        }
        // The second step ends at 2 * 0.18 = 0.36, and this plate from 0.34 to 0.375 gilds its
        // top.
        if (look == 5) b.Box(Gold, 0, 0.34f, 0.07f, 0.36f, 0.035f, 0.36f);
    }

    static void Walls(MeshBuilder b, Paint paint, float height)
    {
        b.Around(() => b.Box(paint, 0, 0, Wall, Wall * 2, height, 0.07f, top: DarkStone));
        // The gate stands out 0.01 from the wall and is 0.01 lower, so that it is visible without
        // coinciding surfaces.
        b.Box(Doorway, 0, 0, -Wall - 0.02f, 0.17f, height - 0.01f, 0.05f);
        b.Box(Owner, 0, height - 0.02f, -Wall, 0.25f, 0.06f, 0.11f);
    }
}
