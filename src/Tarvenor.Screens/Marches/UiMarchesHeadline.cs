namespace Tarvenor.Ui.Screens.Marches;

/// Headlines that do not follow from the type of a march alone.
public enum UiMarchesHeadline
{
    Unknown = 0,
    PendingRallyAttack = 1,
    PendingRallySupport = 2,
    IncomingAttack = 3,
    ReturningGuardian = 4,
}
