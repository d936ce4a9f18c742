namespace Tarvenor.Engine;

/// <summary>The way in which a filled image grows.</summary>
public enum FillMethod
{
    Horizontal,
    Vertical,
    /// <summary>Rotates around a corner.</summary>
    Radial90,
    /// <summary>Rotates around the middle of an edge.</summary>
    Radial180,
    /// <summary>Rotates around the centre.</summary>
    Radial360,
}
