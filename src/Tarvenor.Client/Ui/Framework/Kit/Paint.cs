namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A solid colour, or a vertical or horizontal gradient.</summary>
public sealed class Paint
{
    readonly (float At, Color Color)[] _stops;

    Paint(bool across, params (float At, Color Color)[] stops) => (IsAcross, _stops) = (across, stops);

    public bool IsAcross { get; }
    /// <summary>The gradient's stops, at positions from 0 to 1.</summary>
    public ReadOnlySpan<(float At, Color Color)> Stops => _stops;

    public static implicit operator Paint(Color color) => new(false, (0, color));

    public static Paint Down(Color top, Color foot) => new(false, (0, top), (1, foot));
    public static Paint Down(params (float At, Color Color)[] stops) => new(false, stops);
    public static Paint Across(params (float At, Color Color)[] stops) => new(true, stops);
    /// <summary>A horizontal gradient with one colour in the middle and another at both ends.</summary>
    public static Paint Band(Color middle, Color ends) => new(true, (0, ends), (0.5f, middle), (1, ends));

    public Color At(float share)
    {
        for (int i = 1; i < _stops.Length; i++)
        {
            var (from, to) = (_stops[i - 1], _stops[i]);
            if (share <= to.At) return Color.Lerp(from.Color, to.Color, (share - from.At) / (to.At - from.At));
        }
        return _stops[^1].Color;
    }
}
