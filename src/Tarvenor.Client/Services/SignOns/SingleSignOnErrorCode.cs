namespace Tarvenor.Services.SignOns;

/// <summary>Why a sign-in failed. The number is shown to the player.</summary>
public enum SingleSignOnErrorCode
{
    None = 0,
    Unknown = 1,
    Cancelled = 2,
    CommunicationsFailure = 3,
    SignInFailed = 4,
    AppMisconfigured = 5,
    AuthenticationInProgress = 6,
    RestrictedAccess = 7,
    VersionUpdateRequired = 8,
    ResolutionRequired = 9,
    ServiceNotSupported = 10,
    ServiceIsMissing = 11,
    ServiceLacksPermissions = 12,
    ServiceIsUpdating = 13,
    Disabled = 14,
    SilentSignInNotPossible = 15,
    SignOutNeeded = 16,
}
