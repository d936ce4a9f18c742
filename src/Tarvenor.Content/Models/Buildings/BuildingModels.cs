/*
 * Builds the complete mesh of a building from its type and look. Make chooses the style, paves the
 * plot, runs the drawing method that the table holds for the type, and bakes the result. Types
 * returns the keys of that table, so a new entry also reaches callers that go through the list.
 */
using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Models.Buildings;

/// <summary>The models of all buildings, each with its paved plot of 20 × 20 units, in three looks for different levels.</summary>
static class BuildingModels
{
    /// <summary>
    /// The height at which the body starts. It is just above the slab of the plot, which ends at
    /// 0.4.
    /// </summary>
    const float PLOT = 0.5f;

    /// <summary>
    /// Each call creates a new family object, because the builder and the style belong to one
    /// model. Make throws for a type that has no entry.
    /// </summary>
    static readonly Dictionary<UiBuildingType, Action<MeshBuilder, BuildingStyle>> s_bodies = new()
    {
        [UiBuildingType.Palace] = (b, s) => new Palaces(b, s).Palace(),
        [UiBuildingType.TempleOfWar] = (b, s) => new Temples(b, s).War(),
        [UiBuildingType.TempleOfProtection] = (b, s) => new Temples(b, s).Protection(),
        [UiBuildingType.TempleOfWealth] = (b, s) => new Temples(b, s).Wealth(),
        [UiBuildingType.Obelisk] = (b, s) => new Temples(b, s).Obelisk(),
        [UiBuildingType.Sanctuary] = (b, s) => new Temples(b, s).Sanctuary(),
        [UiBuildingType.Stronghold] = (b, s) => new Fortresses(b, s).Stronghold(),
        [UiBuildingType.Pit] = (b, s) => new GuardianHouses(b, s).Pit(),
        [UiBuildingType.Watchtower] = (b, s) => new Fortresses(b, s).Watchtower(),
        [UiBuildingType.BrickMaker] = (b, s) => new Homesteads(b, s).BrickMaker(),
        [UiBuildingType.Residence] = (b, s) => new Homesteads(b, s).Residence(),
        [UiBuildingType.Farm] = (b, s) => new Homesteads(b, s).Farm(),
        [UiBuildingType.Barracks] = (b, s) => new Fortresses(b, s).Barracks(),
        [UiBuildingType.Storehouse] = (b, s) => new TownHouses(b, s).Storehouse(),
        [UiBuildingType.Forge] = (b, s) => new Fortresses(b, s).Forge(),
        [UiBuildingType.Treasury] = (b, s) => new Palaces(b, s).Treasury(),
        [UiBuildingType.AllianceHall] = (b, s) => new Palaces(b, s).AllianceHall(),
        [UiBuildingType.Hospital] = (b, s) => new TownHouses(b, s).Hospital(),
        [UiBuildingType.Marketplace] = (b, s) => new TownHouses(b, s).Marketplace(),
        [UiBuildingType.Cage] = (b, s) => new GuardianHouses(b, s).Cage(),
        [UiBuildingType.Library] = (b, s) => new TownHouses(b, s).Library(),
        [UiBuildingType.Embassy] = (b, s) => new Palaces(b, s).Embassy(),
    };

    public static IEnumerable<UiBuildingType> Types => s_bodies.Keys;

    public static MeshBuilder Make(UiBuildingType type, int look)
    {
        var style = BuildingStyle.Of(type, look);
        // Looks go up to 3, which is less than 7, so no two pairs of type and look share a number:
        // type 2 with look 3 gives 17.
        var b = new MeshBuilder((int)type * 7 + look);
        // The plot comes first and uses the same random numbers as the body. Another order, or
        // another bush, would change the random details of the building.
        Plot(b, look);
        // The size of the style applies to the body alone, so the plot stays the same in all
        // looks. In look 3, a radius of 8.8 grows to about 9.59, close to the plot's limit of 10.
        b.At(0, PLOT, 0, 0, () => s_bodies[type](b, style), style.Size);
        b.Bake();
        return b;
    }

    /// <summary>Paved in the centre and in front of the door, with grass and bushes around.</summary>
    static void Plot(MeshBuilder b, int look)
    {
        Paint stone = look == 3 ? Paint.Hex("#F3DDB4") : Paint.Hex("#E6C08A"),
            old = look == 1 ? Paint.Hex("#D2A76F") : Paint.Hex("#D9AF78"), grass = Paint.Hex("#86AE4C");
        b.Box(Paint.Hex("#C99C66"), 0, -0.6f, 0, 19.6f, 1, 19.6f, 0.985f, 0.3f);
        // Grass starts 7.6 from the centre, except in a strip up to 2.6 on both sides of the
        // middle: (5, 8) is grass and (0, 8) is paved.
        b.Floor((x, z) => MathF.Max(MathF.Abs(x), MathF.Abs(z)) > 7.6f && MathF.Abs(x) > 2.6f ? grass : b.Random.Next() < 0.3f ? old : stone,
            0.45f, 18.6f, 18.6f, 12);
        // The front corner at -x is left without a bush.
        foreach (var (x, z) in new[] { (8.4f, 8.4f), (-8.4f, -8.4f), (8.4f, -8.4f) }) b.Bush(x, z, b.Random.Range(0.7f, 1.1f));
    }
}
