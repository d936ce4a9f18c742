namespace Tarvenor.Vocabulary;

/// <summary>What a mission asks for.</summary>
public enum UiMissionType
{
    None = 0,
    Build = 1,
    Research = 2,
    Train = 3,
    Hunt = 4,
}
