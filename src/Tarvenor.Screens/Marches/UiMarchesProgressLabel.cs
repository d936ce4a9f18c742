namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What the progress bar of a march measures.</summary>
public enum UiMarchesProgressLabel
{
    Arriving = 0,
    Returning = 1,
    Loading = 2,
    Waiting = 3,
    Constructing = 4,
    Repairing = 5,
    Destructing = 6,
    Garrison = 7,
}
