namespace Tarvenor.Vocabulary;

/// <summary>Landscapes of the world map.</summary>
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
