namespace Tarvenor.Vocabulary;

/// <summary>What a piece of gear is good for.</summary>
public enum UiGuardianGearCategory
{
    None = 0,
    Battle = 1,
    March = 2,
    Production = 3,
}
