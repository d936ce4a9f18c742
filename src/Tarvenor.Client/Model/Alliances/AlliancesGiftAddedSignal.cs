namespace Tarvenor.Model.Alliances;

/// <summary>The alliance has a new gift for the player.</summary>
public sealed class AlliancesGiftAddedSignal : Signal;
