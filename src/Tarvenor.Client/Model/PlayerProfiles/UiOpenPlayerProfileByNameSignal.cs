namespace Tarvenor.Model.PlayerProfiles;

/// <summary>Opens the profile of the player with this name.</summary>
public sealed class UiOpenPlayerProfileByNameSignal : Signal<string>;
