namespace Tarvenor.Ui.Data.Powers;

/// <summary>Whether a power can be researched now, and all that is in the way.</summary>
[Flags]
public enum DivinePowerState
{
    Invalid = 0,
    /// <summary>No level is left.</summary>
    Finished = 1,
    CanStartResearch = 2,
    /// <summary>Needs other powers.</summary>
    LockedByDependency = 4,
    /// <summary>Needs a higher temple, or a higher level of the alliance.</summary>
    LockedByLevel = 8,
    InResearch = 16,
    DonationNeeded = 32,
    DonationFinished = 64,
    OtherInResearch = 128,
    /// <summary>For the premium currency, also beside other research.</summary>
    CanInstantResearch = 256,
}
