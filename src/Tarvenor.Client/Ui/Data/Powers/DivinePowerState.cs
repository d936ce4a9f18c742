namespace Tarvenor.Ui.Data.Powers;

/// Whether a power can be researched now, and all that is in the way.
[Flags]
public enum DivinePowerState
{
    Invalid = 0,
    /// No level is left.
    Finished = 1,
    CanStartResearch = 2,
    /// Needs other powers.
    LockedByDependency = 4,
    /// Needs a higher temple, or a higher level of the alliance.
    LockedByLevel = 8,
    InResearch = 16,
    DonationNeeded = 32,
    DonationFinished = 64,
    OtherInResearch = 128,
    /// For the premium currency, also beside other research.
    CanInstantResearch = 256,
}
