namespace Tarvenor.Ui.Framework.Kit;

/// What stands on the river's bank in the background of a full panel.
public enum Landmark
{
    /// The player's own city, and everything without a landmark of its own.
    Town,
    /// Armies and battles.
    Camp,
    /// The alliance.
    Citadel,
    /// Items and offers.
    Market,
    /// Guardians and powers.
    Sphinx,
}
