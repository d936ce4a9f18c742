namespace Tarvenor.Model.PlayerProfiles;

/// Asks to open the profile of the player with this id.
// STAND-IN(alliances): no command opens the profile dialog yet.
public sealed class UiOpenPlayerProfileByIdSignal : Signal<int>;
