namespace Tarvenor.Vocabulary;

/// Why an event has changed.
public enum UiContinuousEventUpdateSource
{
    Invalid = 0,
    PointsEarned = 1,
    AllianceJoined = 2,
}
