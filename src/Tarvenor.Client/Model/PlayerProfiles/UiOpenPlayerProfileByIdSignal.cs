namespace Tarvenor.Model.PlayerProfiles;

/// Opens the profile of the player with this id.
public sealed class UiOpenPlayerProfileByIdSignal : Signal<int>;
