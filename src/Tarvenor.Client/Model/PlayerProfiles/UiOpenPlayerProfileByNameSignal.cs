namespace Tarvenor.Model.PlayerProfiles;

/// Opens the profile of the player with this name.
public sealed class UiOpenPlayerProfileByNameSignal : Signal<string>;
