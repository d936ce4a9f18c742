using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Models.Buildings;

/// <summary>The materials of a building: first mud brick, then painted sandstone, and finally limestone with gold.</summary>
/// <param name="Look">From 1 to 3.</param>
/// <param name="Band">The colour of the band below the roof, which depends on the kind of building.</param>
/// <param name="Cap">The paint for the tops of towers.</param>
readonly record struct BuildingStyle(int Look, float Size, Paint Wall, Paint Foot, Paint Trim, Paint Band, Paint Cap)
{
    public const int Looks = 3;

    public static BuildingStyle Of(UiBuildingType type, int look) => look switch
    {
        1 => new(1, 0.91f, Paint.Hex("#E6B880"), Paint.Hex("#B27C54"), Paint.Hex("#A9754A"), BandOf(type), Paints.Thatch),
        2 => new(2, 1, Paint.Hex("#E9C289"), Paint.Hex("#B98860"), Paint.Hex("#F7DAA2"), BandOf(type), BandOf(type)),
        _ => new(3, 1.09f, Paint.Hex("#F4E6CB"), Paint.Hex("#CDA67C"), Paints.Linen, BandOf(type), Paints.Gold),
    };

    static Paint BandOf(UiBuildingType type) => type switch
    {
        UiBuildingType.TempleOfWar or UiBuildingType.Barracks or UiBuildingType.Stronghold or UiBuildingType.Forge => Paints.Red,
        UiBuildingType.TempleOfProtection or UiBuildingType.Library or UiBuildingType.Embassy or UiBuildingType.Watchtower => Paints.Blue,
        UiBuildingType.TempleOfWealth or UiBuildingType.Hospital or UiBuildingType.Farm => Paints.Green,
        UiBuildingType.Pit or UiBuildingType.Cage or UiBuildingType.AllianceHall => Paints.Purple,
        _ => Paints.Teal,
    };
}
