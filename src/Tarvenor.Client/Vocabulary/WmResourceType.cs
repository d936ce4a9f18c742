namespace Tarvenor.Vocabulary;

/// <summary>What can be gathered on the world map, numbered as on the wire.</summary>
public enum WmResourceType
{
    Invalid = 0,
    Gold = 1,
    Brick = 2,
    Food = 3,
    Energy = 4,
    Ankhs = 5,
    CurrentTrain = 6,
    CurrentHeal = 7,
    Worship = 8,
    Daggers = 9,
    Stamina = 10,
    WarScroll = 11,
    AllianceCoin = 12,
    AllianceToken = 13,
}
