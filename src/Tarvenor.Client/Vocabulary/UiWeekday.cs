namespace Tarvenor.Vocabulary;

/// <summary>Days of the week, from Monday.</summary>
public enum UiWeekday
{
    Invalid = 0,
    Monday = 1,
    Tuesday = 2,
    Wednesday = 3,
    Thursday = 4,
    Friday = 5,
    Saturday = 6,
    Sunday = 7,
}
