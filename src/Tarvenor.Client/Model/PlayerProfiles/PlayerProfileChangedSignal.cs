namespace Tarvenor.Model.PlayerProfiles;

/// <summary>The profile of a player arrived.</summary>
public sealed class PlayerProfileChangedSignal : Signal;
