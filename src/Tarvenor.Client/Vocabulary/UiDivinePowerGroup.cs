namespace Tarvenor.Vocabulary;

/// <summary>The trees that divine powers stand in.</summary>
public enum UiDivinePowerGroup
{
    Invalid = -1,
    Wealth = 0,
    War = 1,
    Protection = 2,
    Alliance = 3,
    AllianceBuilding = 4,
}
