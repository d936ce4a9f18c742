namespace Tarvenor.Vocabulary;

/// Whether a value is good or bad news.
public enum UIRating
{
    Neutral = 0,
    Positive = 1,
    Negative = 2,
}
