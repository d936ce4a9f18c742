namespace Tarvenor.Vocabulary;

/// <summary>Quality steps of troops and gear.</summary>
public enum UiTier
{
    None = -1,
    T1 = 0,
    T2 = 1,
    T3 = 2,
    T4 = 3,
}
