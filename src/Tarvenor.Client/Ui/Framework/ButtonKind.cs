namespace Tarvenor.Ui.Framework;

/// The purpose of a button, which decides its colour. The values are the indices of the button styles.
public enum ButtonKind
{
    /// Speed up, use, claim.
    Yellow,
    /// Attack, dismiss, destroy.
    Red,
    /// Start, confirm, train.
    Green,
    /// Details, go to, help.
    LightBlue,
    /// Cancel, back, neutral.
    DarkBlue,
    /// Rewards of events and of VIPs.
    Purple,
    /// Pay with ankhs.
    Instant,
    GetEnergy,
}
