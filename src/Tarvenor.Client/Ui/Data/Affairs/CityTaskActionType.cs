namespace Tarvenor.Ui.Data.Affairs;

/// <summary>What the player can do about a work in the city. The most welcome comes first.</summary>
public enum CityTaskActionType
{
    None = 0,
    Finish = 1,
    Claim = 2,
    RequestHelp = 3,
    SpeedUp = 4,
    GoToBuilding = 5,
}
