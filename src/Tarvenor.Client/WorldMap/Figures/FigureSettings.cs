namespace Tarvenor.WorldMap.Figures;

/// Tells the builder of a figure's template which figure is meant.
public sealed record FigureSettings(string Type, int Look)
{
    public FigureSettings() : this("", 1) { }
}
