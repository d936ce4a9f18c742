namespace Tarvenor.Ui.Framework;

/// <summary>What a button does, which decides its colour, so that players know it before they read the caption.
/// The values are the indices of the button styles.</summary>
public enum ButtonKind
{
    /// <summary>Takes or uses what the player owns: claim, open, use, speed up.</summary>
    Yellow,
    /// <summary>Attacks, or destroys something. In a question, it is the last answer.</summary>
    Red,
    /// <summary>Does what the screen is for: build, train, send, confirm.</summary>
    Green,
    /// <summary>Leads elsewhere: details, go there, shop, profile.</summary>
    LightBlue,
    /// <summary>Goes back, or does nothing that matters yet: cancel, close, call back, choose.</summary>
    DarkBlue,
    /// <summary>Rewards of events and of VIPs.</summary>
    Purple,
    /// <summary>Costs ankhs.</summary>
    Instant,
    GetEnergy,
}
