namespace Tarvenor.Model.Guardians;

/// <summary>What the guardian screen does when it opens next.</summary>
public enum GuardianViewState
{
    Invalid = 0,
    OpenTab = 1,
    BindGuardianOverlay = 2,
}
