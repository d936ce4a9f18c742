/*
 * Turns a troop id into asset paths, from which TroopTemplate loads its mesh and clips, and picks
 * the id for a troop attribute.
 */
namespace Tarvenor.WorldMap.Figures;

/// <summary>The figures that march beside guardians: their ids, and where they lie in their bundle.</summary>
public static class TroopAssets
{
    public const string Bundle = "troops";
    public const string Swordman = "SWORDMAN", Archer = "ARCHER", Rider = "RIDER", Plunderer = "PLUNDERER", Sapper = "SAPPER", Undead = "UNDEAD",
        Raven = "RAVEN", Merchant = "MERCHANT";

    public static string Mesh(string type) => $"troops/{type}.mesh";
    /// <summary>
    /// The enum member's name enters the path, as in troops/ARCHER_Walk.poses, so renaming one
    /// changes what is loaded.
    /// </summary>
    public static string Clip(string type, FigureClip clip) => $"troops/{type}_{clip}.poses";
    public static string Template(string type) => $"Assets/Content/Troops/{type}";

    /// <summary>
    /// An attribute without its own case falls back to Swordman; Raven and Merchant are never
    /// returned.
    /// </summary>
    public static string Of(UiTroopAttribute attribute) => attribute switch
    {
        UiTroopAttribute.Ranged => Archer,
        UiTroopAttribute.Cavalry => Rider,
        UiTroopAttribute.Plunderer => Plunderer,
        UiTroopAttribute.Siege => Sapper,
        UiTroopAttribute.Undead => Undead,
        _ => Swordman,
    };
}
