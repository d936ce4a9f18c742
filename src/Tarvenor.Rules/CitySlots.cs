namespace Tarvenor.Rules;

/// <summary>The building slots of a city, in three rings around the pyramid.
/// The numbers 12, 24 and 44 are unused, so that each ring's range has an end.</summary>
public static class CitySlots
{
    /// <summary>The number of ruin models, one of which stands on each empty slot outside the inner ring.</summary>
    public const int RuinModels = 3;

    /// <summary>Angles are in degrees, clockwise from the front as seen from above. Lengths are in metres.</summary>
    public readonly record struct Slot(int Id, CityRing Ring, float Angle, float Radius, float Height);

    /// <summary>`End` is the first number after the ring's range.</summary>
    static readonly (CityRing Ring, int First, int End, float Radius, float Height)[] s_rings =
    [
        (CityRing.Inner, 1, 12, 48, 12),
        (CityRing.Middle, 13, 24, 71, 6),
        (CityRing.Outer, 25, 44, 94, 1),
    ];
    /// <summary>The angles of slots 1 to 11. The pyramid's stairs are at 300°.</summary>
    static readonly float[] s_innerAngles = [0, 90, 180, 270, 30, 330, 60, 210, 150, 120, 240];

    public static IReadOnlyList<Slot> All { get; } =
    [
        .. s_rings.SelectMany(r =>
            Enumerable.Range(r.First, r.End - r.First).Select(id => new Slot(id, r.Ring, Angle(r.Ring, id, r.First, r.End), r.Radius, r.Height))),
    ];

    /// <summary>Occupies the twelfth position of the middle ring, where nothing can be built.</summary>
    public static Slot ParadeGround { get; } = All.First(slot => slot.Ring == CityRing.Middle) with { Id = 0, Angle = 345 };

    public static (int First, int End) Range(CityRing ring)
    {
        var found = Array.Find(s_rings, r => r.Ring == ring);
        return (found.First, found.End);
    }

    static float Angle(CityRing ring, int id, int first, int end) => ring switch
    {
        CityRing.Inner => s_innerAngles[id - first],
        CityRing.Middle => 15 + 30 * (id - first),
        _ => (id - first) * 360f / (end - first),
    };
}

public enum CityRing
{
    /// <summary>For the palace, the temples and the other buildings that every city has.</summary>
    Inner,
    Middle,
    Outer,
}
