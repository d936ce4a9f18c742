namespace Tarvenor.Ui.Framework;

/// What a button is for. The numbers are those of the buttons' styles.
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
