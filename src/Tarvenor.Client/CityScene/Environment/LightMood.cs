/*
 * Describes sun, sky, water, exposure and lamps for one look of the city as a plain value, with
 * two fixed looks and a way to mix them.
 */
namespace Tarvenor.CityScene.Environment;

/// <param name="SunTurn">Degrees to the left of the camera.</param>
/// <param name="SunHeight">Degrees above the horizon.</param>
/// <param name="Lamps">0 by day, 1 in the evening.</param>
public readonly record struct LightMood(float SunTurn, float SunHeight, float SunPower, Color Horizon,
    Color Zenith, Color Shallow, Color Deep, float Exposure, float Lamps)
{
    public static readonly LightMood
        Noon = new(40, 44, 2.3f, Color.Hex("#A4E0FC"), Color.Hex("#1C74E0"), Color.Hex("#35D8CC"), Color.Hex("#0C7C9E"), 0.66f, 0),
        Evening = new(68, 21, 2.7f, Color.Hex("#FFC08A"), Color.Hex("#8A86CE"), Color.Hex("#4FC6C4"), Color.Hex("#27508E"), 0.68f, 1);

    /// <summary>
    /// Share 0 gives a and 1 gives b; halfway from Noon to Evening the sun stands at (44 + 21) / 2
    /// = 32.5 degrees. Angles are mixed as plain numbers, so turns of 350 and 10 would meet at 180,
    /// not at 0.
    /// </summary>
    public static LightMood Lerp(in LightMood a, in LightMood b, float share) => new(
        Maths.Lerp(a.SunTurn, b.SunTurn, share), Maths.Lerp(a.SunHeight, b.SunHeight, share), Maths.Lerp(a.SunPower, b.SunPower, share),
        Color.Lerp(a.Horizon, b.Horizon, share), Color.Lerp(a.Zenith, b.Zenith, share),
        Color.Lerp(a.Shallow, b.Shallow, share), Color.Lerp(a.Deep, b.Deep, share),
        Maths.Lerp(a.Exposure, b.Exposure, share), Maths.Lerp(a.Lamps, b.Lamps, share));
}
