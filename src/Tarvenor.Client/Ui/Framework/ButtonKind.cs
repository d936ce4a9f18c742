namespace Tarvenor.Ui.Framework;

/// What a button does, which decides its colour, so that players know it before they read the caption. The values are the indices of the button styles.
public enum ButtonKind
{
    /// Takes or uses what the player owns: claim, open, use, speed up.
    Yellow,
    /// Attacks, or destroys something. In a question, it is the last answer.
    Red,
    /// Does what the screen is for: build, train, send, confirm.
    Green,
    /// Leads elsewhere: details, go there, shop, profile.
    LightBlue,
    /// Goes back, or does nothing that matters yet: cancel, close, call back, choose.
    DarkBlue,
    /// Rewards of events and of VIPs.
    Purple,
    /// Costs ankhs.
    Instant,
    GetEnergy,
}
