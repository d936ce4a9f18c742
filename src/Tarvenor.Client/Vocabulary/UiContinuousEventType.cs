namespace Tarvenor.Vocabulary;

/// Who takes part in an event.
public enum UiContinuousEventType
{
    None = 0,
    Solo = 1,
    Alliance = 2,
    Global = 3,
}
