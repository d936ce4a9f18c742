namespace Tarvenor.Vocabulary;

/// <summary>Who takes part in an event.</summary>
public enum UiContinuousEventType
{
    None = 0,
    Solo = 1,
    Alliance = 2,
    Global = 3,
}
