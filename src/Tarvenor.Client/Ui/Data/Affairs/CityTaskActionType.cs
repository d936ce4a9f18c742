namespace Tarvenor.Ui.Data.Affairs;

/// What the player can do about a work in the city. The most welcome comes first.
public enum CityTaskActionType
{
    None = 0,
    Finish = 1,
    Claim = 2,
    RequestHelp = 3,
    SpeedUp = 4,
    GoToBuilding = 5,
}
