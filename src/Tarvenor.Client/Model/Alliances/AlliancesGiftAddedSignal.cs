namespace Tarvenor.Model.Alliances;

/// The alliance has a new gift for the player.
public sealed class AlliancesGiftAddedSignal : Signal;
