namespace Tarvenor.Vocabulary;

/// <summary>Kinds of buildings that an alliance raises on the world map, numbered as on the wire.</summary>
public enum AllianceBuildingType
{
    Invalid = 0,
    Citadel = 1,
    FoodMill = 2,
    ClayPit = 3,
    GoldMine = 4,
}
