namespace Tarvenor.Vocabulary;

/// <summary>Why an event has changed.</summary>
public enum UiContinuousEventUpdateSource
{
    Invalid = 0,
    PointsEarned = 1,
    AllianceJoined = 2,
}
