namespace Tarvenor.Vocabulary;

/// <summary>How a divine power works.</summary>
public enum UiDivinePowerType
{
    Invalid = 0,
    Absolute = 1,
    Percentage = 2,
    Unlock = 3,
    Improve = 4,
}
