namespace Tarvenor.Ui.Framework.Kit;

/// <summary>What stands on the river's bank in the background of a full panel.</summary>
public enum Landmark
{
    /// <summary>The player's own city, and everything without a landmark of its own.</summary>
    Town,
    /// <summary>Armies and battles.</summary>
    Camp,
    /// <summary>The alliance.</summary>
    Citadel,
    /// <summary>Items and offers.</summary>
    Market,
    /// <summary>Guardians and powers.</summary>
    Sphinx,
}
