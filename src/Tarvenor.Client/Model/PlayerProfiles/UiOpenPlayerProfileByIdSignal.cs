namespace Tarvenor.Model.PlayerProfiles;

/// <summary>Opens the profile of the player with this id.</summary>
public sealed class UiOpenPlayerProfileByIdSignal : Signal<int>;
