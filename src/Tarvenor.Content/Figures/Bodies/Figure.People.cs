namespace Tarvenor.Content.Figures.Bodies;

// The parts of human figures: soldiers, riders and merchants. Positions are relative to the head's joint.
abstract partial class Figure
{
    protected static readonly Paint
        Uniform = Paint.Hex("#FFFFFF", Surface.Owned), Lining = Paint.Hex("#A8A8A8", Surface.Owned),
        Steel = Paint.Hex("#AEB4C6", Surface.Metal), Leather = Paint.Hex("#6A4A34"), Tan = Paint.Hex("#D39C6C");

    /// <summary>A flat front, because details would be too small to recognise.</summary>
    protected void Face()
    {
        Tube(Tan, 8, (0, -0.12f, 0.02f, 0.18f, 0.19f), (0, 0.06f, 0, 0.26f), (0, 0.3f, 0, 0.25f), (0, 0.4f, 0, 0.14f));
        Spike(Tan.Shaded(0.9f), new(0, 0.14f, 0.2f), new(0, 0.03f, 0.3f), 0.045f, 3);
        foreach (int _ in BothSides()) Box(Ink, new(0.08f, 0.1f, 0.23f), new(0.055f, 0.09f, 0.02f));
    }

    /// <summary>A pointed cap with a neck cloth and a crest.</summary>
    protected void SteelHelmet()
    {
        Tube(Steel, 8, (0, 0.2f, 0, 0.285f), (0, 0.34f, -0.01f, 0.24f), (0, 0.52f, -0.02f, 0));
        Box(Uniform, new(0, -0.1f, -0.2f), new(0.46f, 0.34f, 0.14f), 0.9f);
        foreach (int _ in BothSides()) Box(Uniform, new(0.24f, -0.14f, 0.02f), new(0.1f, 0.36f, 0.2f), 0.8f);
        Plate(Uniform, 0.07f, (-0.1f, 0.42f), (0.1f, 0.42f), (0.16f, 0.78f), (0, 0.88f), (-0.16f, 0.78f));
    }

    protected void Hood()
    {
        Tube(Uniform, 8, (0, -0.06f, -0.05f, 0.3f, 0.27f), (0, 0.2f, -0.05f, 0.3f, 0.28f), (0, 0.42f, -0.1f, 0.14f), (0, 0.5f, -0.24f, 0));
        Box(Lining, new(0, -0.08f, 0.16f), new(0.42f, 0.15f, 0.2f), 0.9f);
    }
}
