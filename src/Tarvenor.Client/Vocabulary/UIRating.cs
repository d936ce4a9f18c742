namespace Tarvenor.Vocabulary;

/// <summary>Whether a value is good or bad news.</summary>
public enum UIRating
{
    Neutral = 0,
    Positive = 1,
    Negative = 2,
}
