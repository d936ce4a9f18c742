namespace Tarvenor.Vocabulary;

/// Landscapes of the world map.
public enum UiTerrainType
{
    Invalid = 0,
    Jungle = 1,
    Green = 2,
    Desert = 3,
    Ice = 4,
    Lava = 5,
    Wonder = 6,
}
