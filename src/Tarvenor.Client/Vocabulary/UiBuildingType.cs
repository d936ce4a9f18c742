/*
 * Numbers the city buildings in two runs, 1 to 9 and 20 to 32, with Invalid as the default.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Kinds of city buildings.</summary>
public enum UiBuildingType
{
    Invalid = 0,
    Palace = 1,
    TempleOfWar = 2,
    TempleOfProtection = 3,
    TempleOfWealth = 4,
    Obelisk = 5,
    Sanctuary = 6,
    Stronghold = 7,
    Pit = 8,
    Watchtower = 9,
    /// <summary>
    /// Numbers 10 to 19 have no member, so a loop from Palace to Embassy must skip them.
    /// </summary>
    BrickMaker = 20,
    Residence = 21,
    Farm = 22,
    Barracks = 23,
    Storehouse = 24,
    Forge = 25,
    Treasury = 26,
    AllianceHall = 27,
    Hospital = 28,
    Marketplace = 29,
    Cage = 30,
    Library = 31,
    Embassy = 32,
}
