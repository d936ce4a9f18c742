namespace Tarvenor.WorldMap.Figures;

/// <summary>Tells the builder of a figure's template which figure is meant.</summary>
/// <param name="WalkSpeed">How far the walking clip carries the full-grown figure in a second. 0 for one that flies or floats.</param>
public sealed record FigureSettings(string Type, int Look, float WalkSpeed)
{
    public FigureSettings() : this("", 1, 0) { }
}
