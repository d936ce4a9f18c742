/*
 * Seats an armoured rider at the origin Mount has set on the saddle, then adds a tilted lance with
 * a pennant.
 */
namespace Tarvenor.Content.Figures.Troops;

/// <summary>A lancer on a horse.</summary>
sealed class Cavalry() : Mount("#A8683E", "#4A3430", size: 1)
{
    protected override void Rider()
    {
        Sit(Steel, Uniform, SteelHelmet);
        using var lance = At(new(0.32f, 0.16f, 0.3f), turnX: 24);
        Tube(Wood, 4, (0, -0.5f, 0, 0.04f), (0, 1.15f, 0, 0.04f));
        // The tip starts 0.03 below the shaft's end, which leaves no gap.
        Spike(Steel, new(0, 1.12f, 0), new(0, 1.56f, 0), 0.1f);
        Box(Uniform, new(0, 0.74f, -0.17f), new(0.03f, 0.32f, 0.32f), 0.8f);
    }
}
