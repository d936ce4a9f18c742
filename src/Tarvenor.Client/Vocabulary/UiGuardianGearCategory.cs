namespace Tarvenor.Vocabulary;

/// What a piece of gear is good for.
public enum UiGuardianGearCategory
{
    None = 0,
    Battle = 1,
    March = 2,
    Production = 3,
}
