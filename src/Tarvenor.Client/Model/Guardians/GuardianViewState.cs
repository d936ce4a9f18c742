namespace Tarvenor.Model.Guardians;

/// What the guardian screen does when it opens next.
public enum GuardianViewState
{
    Invalid = 0,
    OpenTab = 1,
    BindGuardianOverlay = 2,
}
