namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Headlines that do not follow from the type of a march alone.</summary>
public enum UiMarchesHeadline
{
    Unknown = 0,
    PendingRallyAttack = 1,
    PendingRallySupport = 2,
    IncomingAttack = 3,
    ReturningGuardian = 4,
}
