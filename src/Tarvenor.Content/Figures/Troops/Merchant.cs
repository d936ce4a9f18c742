/*
 * Loads a small mount with a trader and his goods, all placed relative to the saddle's centre that
 * Mount sets before it calls Rider.
 */
namespace Tarvenor.Content.Figures.Troops;

/// <summary>A trader on a donkey, between bags, rugs and a jar.</summary>
sealed class Merchant() : Mount("#A79C94", "#6A5F5C", size: 0.84f)
{
    protected override void Rider()
    {
        // The braces limit the shift to the trader; the goods below keep the saddle's own origin.
        using (At(new(0, 0, 0.1f))) Sit(Uniform, Tan, Turban);
        foreach (int _ in BothSides())
        {
            Blob(Paint.Hex("#C98A4B"), new(0.46f, -0.28f, -0.14f), new(0.22f, 0.28f, 0.3f));
            Box(Lining, new(0.48f, -0.06f, -0.14f), new(0.3f, 0.08f, 0.44f));
        }
        Tube(Paint.Hex("#B5442E"), 6, (-0.42f, 0.16f, -0.46f, 0.14f), (0.42f, 0.16f, -0.46f, 0.14f));
        Tube(Paint.Hex("#C9713A"), 6, (0.02f, 0.26f, -0.48f, 0.08f), (0.02f, 0.4f, -0.48f, 0.17f), (0.02f, 0.56f, -0.48f, 0.07f),
            (0.02f, 0.62f, -0.48f, 0.11f));
    }

    /// <summary>
    /// Sit calls this after drawing the face, inside its scaled head position, so the coordinates
    /// are relative to the head and not to the saddle.
    /// </summary>
    void Turban()
    {
        Tube(Uniform, 8, (0, 0.2f, 0, 0.28f), (0, 0.3f, -0.02f, 0.34f, 0.32f), (0, 0.48f, -0.04f, 0.2f));
        Gem(new(0, 0.32f, 0.33f), 0.05f, 0.08f);
    }
}
