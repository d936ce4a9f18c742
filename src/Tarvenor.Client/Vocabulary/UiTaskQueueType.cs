namespace Tarvenor.Vocabulary;

/// Which tasks a queue takes.
public enum UiTaskQueueType
{
    Invalid = 0,
    Building = 1,
    Training = 2,
    Research = 3,
}
