namespace Tarvenor.Vocabulary;

/// <summary>Buttons of a city on the map.</summary>
public enum UiCityButtonType
{
    Plunder = 0,
    Spy = 1,
    IsAllied = 2,
    Function1 = 3,
    Function2 = 4,
    Function3 = 5,
}
