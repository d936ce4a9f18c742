namespace Tarvenor.Vocabulary;

/// <summary>Which tasks a queue takes.</summary>
public enum UiTaskQueueType
{
    Invalid = 0,
    Building = 1,
    Training = 2,
    Research = 3,
}
