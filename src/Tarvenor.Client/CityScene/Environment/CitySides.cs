/*
 * Holds the fog, ambient light and sun colours for four viewing directions, together with the
 * light mood of each. Pieces and Lights are both drawn from s_sides in the same order, so one
 * section index fits both, and CityLight relies on that. Burning is a set of the same kind that
 * belongs to no direction.
 */
namespace Tarvenor.CityScene.Environment;

/// <summary>The environments of the city's four sides: noon in front of the palace, afternoon, morning, and evening.</summary>
static class CitySides
{
    /// <summary>
    /// The middles are 90 degrees apart, so 60 leaves gaps of 30 for blending: noon ends at 30 and
    /// afternoon starts at 60.
    /// </summary>
    const float Width = 60;

    static readonly EnvironmentParams s_noon = Air("#9FD4F8", "#FFE0B0", "#B3ADD8", "#86B4FF", "#DDA36C", 0.56f);
    static readonly EnvironmentParams s_evening = Air("#E9A58F", "#FFAA66", "#B08CC4", "#8E92E6", "#B0766C", 0.62f);
    static readonly EnvironmentParams s_afternoon = Air("#C8BFC0", "#FFC68C", "#B29DCE", "#8AA3F2", "#C88D6C", 0.58f);
    static readonly EnvironmentParams s_morning = Air("#B4DCF4", "#FFE6C4", "#B0B4DC", "#8CBCFF", "#CFA27C", 0.58f);

    public static EnvironmentParams Burning { get; } = Air("#C9694A", "#FF9A5C", "#B0776C", "#9A6A7C", "#B0665C", 0.6f);

    /// <summary>
    /// Keep the entries in ascending order, since the following one is taken as the neighbour, and
    /// below the fields they use, since static fields are initialised from top to bottom.
    /// </summary>
    static readonly (float Middle, EnvironmentParams Air, LightMood Light)[] s_sides =
    [
        (0, s_noon, LightMood.Noon),
        (90, s_afternoon, LightMood.Lerp(LightMood.Noon, LightMood.Evening, 0.5f) with { Lamps = 0 }),
        (180, s_morning, LightMood.Noon with { SunTurn = 52, SunHeight = 36 }),
        (270, s_evening, LightMood.Evening),
    ];

    public static OrbitalPiePiece[] Pieces =>
        [.. s_sides.Select(s => new OrbitalPiePiece { m_start = s.Middle - Width / 2, m_end = s.Middle + Width / 2, m_params = s.Air })];
    public static LightMood[] Lights => [.. s_sides.Select(s => s.Light)];

    static EnvironmentParams Air(string fog, string sun, string equator, string sky, string ground, float ambient) => new()
    {
        m_skyBottomColor = Color.Hex(fog) with { A = 0.95f },
        m_sunColor = Color.Hex(sun),
        m_ambientColor = Color.Hex(equator),
        m_ambientColorSky = Color.Hex(sky),
        m_ambientColorGround = Color.Hex(ground),
        m_fogStartDistance = 225,
        m_fogEndDistance = 1725,
        m_IBLBrightness = ambient,
    };
}
